import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** Over the map of the first XLSL map. pending */
export class MainXLSL1UI extends SpecialMapOverlay {
  readonly pskinName = 'mainXLSL1UISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
