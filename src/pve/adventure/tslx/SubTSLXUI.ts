import { PanelUILayer } from '../../../app/PanelUILayer';

/** The tower above the clouds. pending: all */
export class SubTSLXUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
