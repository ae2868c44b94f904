import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

type Info = Messages['TreasureLeaderInfo'];

/** The chests of the treasure leaders. */
export class TreasureLeaderMgr {
  static ins = singleState(() => new TreasureLeaderMgr());
  private infos = new Map<number, Info>();

  clear(): void {
    this.infos.clear();
  }
  init({ infos }: Messages['TreasureLeaderInfoNty']): void {
    this.infos = new Map(infos.map((info) => [info.treasureId, info]));
  }
  /** 1 while the leader can be fought, 2 while his chest is opening. */
  getState(treasureId: number): number {
    return this.infos.get(treasureId)?.state ?? 1;
  }
  /** Server second at which it opens, 0 for a chest that the player does not have. */
  getOpenTick(treasureId: number): number {
    return this.infos.get(treasureId)?.openTick ?? 0;
  }
}
