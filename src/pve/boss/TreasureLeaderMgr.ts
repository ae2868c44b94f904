import { SN } from '../../boot/SN';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

type Nty = Messages['TreasureLeaderInfoNty'];

export const TreasureLeader_Ready = 1;
/** Beaten; its treasure opens at `openTick`. */
export const TreasureLeader_Opening = 2;

/** The treasure leaders and what they have left. */
export class TreasureLeaderMgr {
  static ins = singleState(() => new TreasureLeaderMgr());
  private nty: Nty | null = null;

  init(nty: Nty): void {
    this.nty = nty;
  }
  clear(): void {
    this.nty = SN.PBMSG('TreasureLeaderInfoNty');
  }
  isValid = (): boolean => !!this.nty;
  getInfo = (treasureId: number): Messages['TreasureLeaderInfo'] | undefined => this.nty?.infos.find((info) => info.treasureId === treasureId);
  getState = (treasureId: number): number => this.getInfo(treasureId)?.state ?? TreasureLeader_Ready;
  /** Server second, 0 for a treasure that the player does not have. */
  getOpenTick = (treasureId: number): number => this.getInfo(treasureId)?.openTick ?? 0;
}
