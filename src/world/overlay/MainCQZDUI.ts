import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

export class MainCQZDUI extends SpecialMapOverlay {
  readonly pskinName = 'mainCQZDUISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
