import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

type Dial = Messages['KaifuGodRankLotteryNty'];
const noDial = (): Dial => ({ maxCnt: 0, laveCnt: 0, getCfgId: [] });

/** Prizes for turning the dial of god equipment. pending: all that its tables decide */
export class GodEquipLuxuryGiftMgr {
  static ins = singleState(() => new GodEquipLuxuryGiftMgr());
  private dial = noDial();

  clear(): void {
    this.dial = noDial();
  }
  initDialInfo(dial: Dial): void {
    this.dial = dial;
  }
  /** Turns of the dial that count, and draws that are left. */
  getGodEquipDialCount = (): number => this.dial.maxCnt;
  getLaveCount = (): number => this.dial.laveCnt;
  isInReward = (id: number): boolean => this.dial.getCfgId.includes(id);
  /** The latest draw. */
  getCurLotteryRewardId = (): number | undefined => this.dial.getCfgId.at(-1);
}
