import { PanelUILayer } from '../../../app/PanelUILayer';

/** The expedition. pending: all */
export class SubExpeditionUI extends PanelUILayer<{ guanqiaId?: number }> {
  readonly pskinName = 'pendingPageSkin';
}
