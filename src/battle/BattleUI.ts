import { PanelUILayer } from '../app/PanelUILayer';

/** The controls over a battle. pending */
export class BattleUI extends PanelUILayer {
  readonly pskinName = 'battleUISkin';
}
