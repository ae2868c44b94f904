import { PanelUILayer } from '../../../app/PanelUILayer';

/** The fight for the mines. pending: all */
export class MineFightUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
