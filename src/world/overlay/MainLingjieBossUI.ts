import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** Over the map of the lingjie boss. pending */
export class MainLingjieBossUI extends SpecialMapOverlay {
  readonly pskinName = 'mainLingjieBossUISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
