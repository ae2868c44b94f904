import { PanelUILayer } from '../../../app/PanelUILayer';

/** The king fight, in the arena hall. pending: all */
export class SubKingFightUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
