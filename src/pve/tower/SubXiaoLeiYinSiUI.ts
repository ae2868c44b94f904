import { PanelUILayer } from '../../app/PanelUILayer';

/** The temple. pending: all */
export class SubXiaoLeiYinSiUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
