import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** Over the map of the cross-server boss. pending */
export class MainKuafuBossUI extends SpecialMapOverlay {
  readonly pskinName = 'mainKuafuBossUISkin';
  protected groups(): OverlayGroups {
    return { hidden: [] };
  }
}
