import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** Over the map of the second XLSL map. pending */
export class MainXLSL2UI extends SpecialMapOverlay {
  readonly pskinName = 'mainXLSL2UISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
