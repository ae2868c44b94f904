import { PanelUILayer } from '../../../app/PanelUILayer';

/** The beasts (qishou). pending: all of it */
export class SubQishouUI extends PanelUILayer {
  readonly pskinName = 'subQishouUISkin';
}
