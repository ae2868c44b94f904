import { PanelUILayer } from '../../app/PanelUILayer';

/** The demon tower. pending: all */
export class SubDemonUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
