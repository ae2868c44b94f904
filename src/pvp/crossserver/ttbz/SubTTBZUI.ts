import { PanelUILayer } from '../../../app/PanelUILayer';

/** The fight for the heavenly court, in the arena hall. pending: all */
export class SubTTBZUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
