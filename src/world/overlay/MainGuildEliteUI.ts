import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

export class MainGuildEliteUI extends SpecialMapOverlay {
  readonly pskinName = 'mainGuildEliteUISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
