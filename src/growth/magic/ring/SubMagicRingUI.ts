import { PanelUILayer } from '../../../app/PanelUILayer';

/** The magic rings. pending: all of it */
export class SubMagicRingUI extends PanelUILayer {
  readonly pskinName = 'subMagicRingUISkin';
}
