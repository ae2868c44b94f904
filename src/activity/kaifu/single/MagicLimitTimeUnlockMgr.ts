import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** Magic that a recharge unlocks for a time. pending: all but what was recharged and taken */
export class MagicLimitTimeUnlockMgr {
  static ins = singleState(() => new MagicLimitTimeUnlockMgr());
  private fromServer?: Messages['GenerateTotalRechargeNty'];

  clear(): void {
    delete this.fromServer;
  }
  initRechargeInfo(recharged: Messages['GenerateTotalRechargeNty']): void {
    this.fromServer = recharged;
  }
  /** Recharged in this activity. */
  getRmb(): number {
    return this.fromServer?.rmb ?? 0;
  }
  /** The gift of this row has been taken. */
  isInRewards(id: number): boolean {
    return !!this.fromServer?.gifts.includes(id);
  }
}
