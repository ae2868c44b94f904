import { PanelUILayer } from '../../../app/PanelUILayer';

/** The cycle of the six paths. pending: all */
export class SubLiudaolunhuiUI extends PanelUILayer<{ guanqia_id?: number }> {
  readonly pskinName = 'pendingPageSkin';
}
