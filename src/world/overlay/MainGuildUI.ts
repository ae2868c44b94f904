import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

export class MainGuildUI extends SpecialMapOverlay {
  readonly pskinName = 'mainGuildUISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
