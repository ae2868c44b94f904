import type { MapLayerImpl } from '../map/MapLayerImpl';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** Over the map of the cross-server fight. pending */
export class MainKuafuFightUI extends SpecialMapOverlay<MapLayerImpl> {
  readonly pskinName = 'mainKuafuFightUISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
