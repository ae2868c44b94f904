import { PanelUILayer } from '../../../app/PanelUILayer';

/** The equipment of the ascension, a page of `FlyUI`. pending: all */
export class SubFlyEquipUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
