import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

export class MainGuildWar2UI extends SpecialMapOverlay {
  readonly pskinName = 'mainGuildWar2UISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
