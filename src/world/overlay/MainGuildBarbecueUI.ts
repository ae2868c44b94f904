import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

export class MainGuildBarbecueUI extends SpecialMapOverlay {
  readonly pskinName = 'mainGuildBarbecueUISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
