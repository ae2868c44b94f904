import type { MapLayerImpl } from '../map/MapLayerImpl';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

export class MainBLCXUI extends SpecialMapOverlay<{ mapLayer: MapLayerImpl; layer: number }> {
  readonly pskinName = 'mainBLCXUISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
