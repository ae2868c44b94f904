import { PanelUILayer } from '../../app/PanelUILayer';

/** What fighters say. pending */
export class BattleDlgUI extends PanelUILayer {
  readonly pskinName = 'battleDlgUISkin';
}
