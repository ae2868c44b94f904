import type { MapLayerImpl } from '../map/MapLayerImpl';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** Over the map of the fishery. pending */
export class MainKuafuFisheryUI extends SpecialMapOverlay<MapLayerImpl> {
  readonly pskinName = 'mainKuafuFisheryUISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
