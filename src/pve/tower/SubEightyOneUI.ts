import { PanelUILayer } from '../../app/PanelUILayer';

/** The eighty-one trials. pending: all */
export class SubEightyOneUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
