import { PanelUILayer } from '../../../app/PanelUILayer';

/** The fight of the two camps, in the arena hall. pending: all */
export class SubXianmoUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
