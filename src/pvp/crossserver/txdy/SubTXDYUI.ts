import { PanelUILayer } from '../../../app/PanelUILayer';

/** The tournament of all servers, in the arena hall. pending: all */
export class SubTXDYUI extends PanelUILayer<{ tabType?: number } | void> {
  readonly pskinName = 'pendingPageSkin';
}
