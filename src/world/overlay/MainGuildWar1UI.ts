import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

export class MainGuildWar1UI extends SpecialMapOverlay {
  readonly pskinName = 'mainGuildWar1UISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
