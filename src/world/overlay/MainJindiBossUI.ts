import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** Over the map of the jindi boss. pending */
export class MainJindiBossUI extends SpecialMapOverlay {
  readonly pskinName = 'mainJindiBossUISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
