import { PanelUILayer } from '../../../app/PanelUILayer';

/** The ranked contest, the first page of the arena hall. pending: all */
export class SubArenaUI extends PanelUILayer {
  readonly pskinName = 'pendingPageSkin';
}
