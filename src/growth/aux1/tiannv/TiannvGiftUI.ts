import { PanelUILayer } from '../../../app/PanelUILayer';

/** Tells who has no heavenly maid yet from which VIP level on there is one; the bottom bar holds it. pending: all */
export class TiannvGiftUI extends PanelUILayer {
  readonly pskinName = 'tiannvGiftUISkin';
}
