import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

export class MainKuafuMarry1UI extends SpecialMapOverlay {
  readonly pskinName = 'mainKuafuMarry1UISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
