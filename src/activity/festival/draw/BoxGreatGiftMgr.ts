import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

type Info = Messages['HolidayBoxGiftNty'];
const empty = (): Info => ({ boxInfo: null, rechargeInfos: [] });

/** Boxes that keys open, and the recharges that bring the keys. pending: who reads them */
export class BoxGreatGiftMgr {
  static ins = singleState(() => new BoxGreatGiftMgr());
  private info = empty();

  clear(): void {
    this.info = empty();
  }
  initInfo(boxInfo: Info['boxInfo'], rechargeInfos: Info['rechargeInfos']): void {
    this.info = { boxInfo, rechargeInfos };
  }
  /** How often a box was opened. */
  getOpenTimes = (id: number): number => this.info.boxInfo?.openTimes.find(({ ck }) => ck === id)?.cv ?? 0;
  getRechargeTime = (id: number): number => this.rechargeOf(id)?.rechargeTime ?? 0;
  getRewardTimes = (id: number): number => this.rechargeOf(id)?.rewardTime ?? 0;
  private rechargeOf(id: number): Info['rechargeInfos'][number] | undefined {
    return this.info.rechargeInfos.find((entry) => entry.id === id);
  }
}
