import type { MapLayerImpl } from '../map/MapLayerImpl';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** Over the map of HJXB. pending */
export class MainHJXBUI extends SpecialMapOverlay<MapLayerImpl> {
  readonly pskinName = 'mainHJXBUISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
