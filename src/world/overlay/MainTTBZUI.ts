import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

export class MainTTBZUI extends SpecialMapOverlay {
  readonly pskinName = 'mainTTBZUISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
