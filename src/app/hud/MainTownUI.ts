import { PanelUILayer } from '../PanelUILayer';

/** The town menu with all its hubs. pending */
export class MainTownUI extends PanelUILayer {
  readonly pskinName = 'mainTownUISkin';
}
