import type { Messages } from '../ids/messages';
import { single } from '../platform/single';

/** The cross-server fishery. pending: all but its tick */
export class KuafuFisheryMgr {
  static ins = single(() => new KuafuFisheryMgr());
  update_1s(_dt: number): void {}
  getSelfScore = (): number => 0;
  getSelfRank = (): number => 0;
  getIsFishing = (): boolean => false;
  getOtherIsFishing = (_roleId: number): boolean => false;
  /** How many roles are in each of its rooms. */
  initMapLayerInfo(_infos: readonly { layer: number; curCount: number }[]): void {}
  /** The end of an event that the player missed, until the HUD has shown it. */
  getKuafuFisheryEndNty(): Messages['FishingInfoEndNty'] | null {
    return null;
  }
  clearKuafuFisheryEndNty(): void {}
}
