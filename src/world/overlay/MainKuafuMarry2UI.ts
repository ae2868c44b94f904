import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** Over the map of the second wedding hall. pending */
export class MainKuafuMarry2UI extends SpecialMapOverlay {
  readonly pskinName = 'mainKuafuMarry2UISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
