/*
 * Keeps the server's latest word on the couple's conditions and answers from it. Until a push
 * arrives, and again after clear(), no condition counts as completed and the reward as not
 * received.
 */
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { PerfectPartnerCfg } from './PerfectPartnerCfg';

/** How far the player is on the way to a wedding. */
export class PerfectPartnerMgr {
  static ins = singleState(() => new PerfectPartnerMgr());
  private info: Messages['PerfectPartnerNty'] | undefined;

  clear(): void {
    this.info = undefined;
  }
  initPerfectPartnerInfo(info: Messages['PerfectPartnerNty']): void {
    this.info = info;
  }
  /**
   * An arrow field, so that every() below can take it as a bare function without losing this.
   */
  isConCompleted = (id: number): boolean => !!this.info?.conIds.includes(id);
  isAllConsCompleted = (): boolean => PerfectPartnerCfg.ins().getAllConIds().every(this.isConCompleted);
  isRewardReceived = (): boolean => !!this.info?.received;
}
