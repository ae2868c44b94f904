import { PanelUILayer } from '../../app/PanelUILayer';

/** Over the field HUD: what the first recharge brings. pending: its two lines and the figure */
export class FiveTimesRchgTipsUI extends PanelUILayer {
  readonly pskinName = 'fiveTimesRchgTipsUISkin';
}
