import { PanelUILayer } from '../../app/PanelUILayer';

/** The treasure leaders. pending: all */
export class SubTreasureLeaderUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
