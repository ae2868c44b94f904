import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** Over the map of the strongest teams. pending */
export class MainZQZDUI extends SpecialMapOverlay {
  readonly pskinName = 'mainZQZDUISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
