import { singleState } from '../platform/single';

/** How far the role is in the dungeons. pending: nearly all */
export class DungeonMgr {
  static ins = singleState(() => new DungeonMgr());
  getTempleCurLayer(): number {
    return 0;
  }
  clear(): void {}
}
