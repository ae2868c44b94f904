import { singleState } from '../platform/single';

/** How far the role is in the dungeons. pending: nearly all */
export class DungeonMgr {
  static ins = singleState(() => new DungeonMgr());
  /** The stage of the main line that the role has reached. */
  getCurGuanQiaId(): number {
    return 1;
  }
  getTempleCurLayer(): number {
    return 0;
  }
  clear(): void {}
}
