import { PanelUILayer } from '../../../app/PanelUILayer';

/** Red packets that fall over the screen; the bottom bar holds it. pending: all */
export class FestivalRedPacketFlyUI extends PanelUILayer {
  readonly pskinName = 'festivalRedPacketFlyUISkin';
}
