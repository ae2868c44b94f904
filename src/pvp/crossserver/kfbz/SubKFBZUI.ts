import { PanelUILayer } from '../../../app/PanelUILayer';

/** The tournament of the overlords, in the arena hall. pending: all */
export class SubKFBZUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
