import { PanelUILayer } from '../../../app/PanelUILayer';

/** The fly-up fight, in the arena hall. pending: all */
export class SubFlyUpFightUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
