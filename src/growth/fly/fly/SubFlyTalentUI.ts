import { PanelUILayer } from '../../../app/PanelUILayer';

/** Talents, a page of `FlyUI`. pending: all */
export class SubFlyTalentUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
