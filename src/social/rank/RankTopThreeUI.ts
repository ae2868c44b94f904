import { PanelUILayer } from '../../app/PanelUILayer';

/** Over the field HUD: one of the three strongest has come online. pending: who, and its end */
export class RankTopThreeUI extends PanelUILayer {
  readonly pskinName = 'rankTopThreeUISkin';
}
