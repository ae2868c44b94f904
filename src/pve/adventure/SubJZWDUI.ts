import { PanelUILayer } from '../../app/PanelUILayer';

/** The tower of the nine provinces. pending: all */
export class SubJZWDUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
