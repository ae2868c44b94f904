import { PanelUILayer } from '../PanelUILayer';

/** The bottom bar. pending */
export class MainUI extends PanelUILayer {
  readonly pskinName = 'mainUISkin';
}
