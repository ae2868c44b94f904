import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { GodEquipLuxuryGiftCfg } from './GodEquipLuxuryGiftCfg';

type Dial = Messages['KaifuGodRankLotteryNty'];
const noDial = (): Dial => ({ maxCnt: 0, laveCnt: 0, getCfgId: [] });

/** The luxury lottery: who turns the dial of the god equipment often enough earns chances in it, and each prize comes once. */
export class GodEquipLuxuryGiftMgr {
  static ins = singleState(() => new GodEquipLuxuryGiftMgr());
  private dial = noDial();

  clear(): void {
    this.dial = noDial();
  }
  initDialInfo(dial: Dial): void {
    this.dial = dial;
  }
  /** Turns of the dial that count, and chances that are left. */
  getGodEquipDialCount = (): number => this.dial.maxCnt;
  getLaveCount = (): number => this.dial.laveCnt;
  isInReward = (id: number): boolean => this.dial.getCfgId.includes(id);
  isInAllReward = (): boolean => GodEquipLuxuryGiftCfg.ins().getIds().every(this.isInReward);
  /** The prize of the latest draw. */
  getCurLotteryRewardId = (): number | undefined => this.dial.getCfgId.at(-1);

  /** All chances that the player has ever earned. */
  getEarned = (): number => GodEquipLuxuryGiftCfg.ins().getTreasureCount(this.dial.maxCnt);
  /** The step that the next draw is, from 1 on. */
  getNextStep = (): number => this.getEarned() - this.dial.laveCnt + 1;
  /** Turns of the dial that are missing for the next chance; 0 when all are earned. */
  getNextTreasureToDialCount(thresholds: readonly number[]): number {
    const next = thresholds.find((count) => count > this.dial.maxCnt);
    return next === undefined ? 0 : next - this.dial.maxCnt;
  }
  canDraw = (): boolean => this.dial.laveCnt > 0 && !this.isInAllReward();
}
