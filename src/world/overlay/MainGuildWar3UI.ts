import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

export class MainGuildWar3UI extends SpecialMapOverlay {
  readonly pskinName = 'mainGuildWar3UISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
