import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { FuliCashTreeCfg } from './FuliCashTreeCfg';

const untouched = (): Messages['WelfareCashTreeNty'] => ({ cfgId: 0, times: 0, totalTimes: 0, critical: 1 });

export class FuliCashTreeMgr {
  static ins = singleState(() => new FuliCashTreeMgr());
  private record = untouched();

  initCashTreeInfo(record: Messages['WelfareCashTreeNty']): void {
    this.record = record;
  }
  clear(): void {
    this.record = untouched();
  }
  /** The last chest that was opened, 0 for none. */
  getRewardId(): number {
    return this.record.cfgId;
  }
  /** Shakes that count for the chests. */
  getCurTimes(): number {
    return this.record.times;
  }
  getTotalTimes(): number {
    return this.record.totalTimes;
  }
  /** How many times the usual amount the last shake brought. */
  getCriticalTimes(): number {
    return this.record.critical;
  }
  /** The player has shaken often enough for the next chest. */
  canOpenChest(): boolean {
    const need = FuliCashTreeCfg.ins().getTimes(this.getRewardId() + 1);
    return need !== undefined && this.getCurTimes() >= need;
  }
}
