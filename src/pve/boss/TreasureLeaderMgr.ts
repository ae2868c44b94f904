import { singleState } from '../../platform/single';

/** The chests of the treasure leaders. pending: the server's word on them */
export class TreasureLeaderMgr {
  static ins = singleState(() => new TreasureLeaderMgr());
  /** 2 while it is opening. */
  getState(_treasureId: number): number {
    return 1;
  }
  /** Server second at which it opens, 0 for a chest that the player does not have. */
  getOpenTick(_treasureId: number): number {
    return 0;
  }
  clear(): void {}
}
