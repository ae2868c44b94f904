import { PanelUILayer } from '../../../app/PanelUILayer';

/** The spirit veins. pending: all */
export class SubLingmaiUI extends PanelUILayer<{ lastBattleMountainCount?: number }> {
  readonly pskinName = 'pendingPageSkin';
}
