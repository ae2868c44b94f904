import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

export class MainGuildBossUI extends SpecialMapOverlay {
  readonly pskinName = 'mainGuildBossUISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
