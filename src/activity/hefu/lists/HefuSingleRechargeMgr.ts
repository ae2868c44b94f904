import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

type Entry = Messages['SingleRechargeEntry'];

/** What was recharged at once after a merge of servers, and how often each amount was rewarded. */
export class HefuSingleRechargeMgr {
  static ins = singleState(() => new HefuSingleRechargeMgr());
  private infos: readonly Entry[] = [];

  clear(): void {
    this.infos = [];
  }
  initHefuSingleRechargeInfo(infos: readonly Entry[]): void {
    this.infos = infos;
  }
  getRechargeTime = (id: number): number => this.entryOf(id)?.rechargeTime ?? 0;
  getRewardTimes = (id: number): number => this.entryOf(id)?.rewardTime ?? 0;
  private entryOf(id: number): Entry | undefined {
    return this.infos.find((entry) => entry.id === id);
  }
}
