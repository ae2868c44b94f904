import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** How far the player is on the way to a wedding. pending: whether all conditions are met, by their table */
export class PerfectPartnerMgr {
  static ins = singleState(() => new PerfectPartnerMgr());
  private info: Messages['PerfectPartnerNty'] | undefined;

  clear(): void {
    this.info = undefined;
  }
  initPerfectPartnerInfo(info: Messages['PerfectPartnerNty']): void {
    this.info = info;
  }
  isConCompleted = (id: number): boolean => !!this.info?.conIds.includes(id);
  isRewardReceived = (): boolean => !!this.info?.received;
}
