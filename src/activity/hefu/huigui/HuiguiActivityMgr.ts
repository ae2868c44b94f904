import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** The activities for players who have come back. pending: all but what they recharge */
export class HuiguiActivityMgr {
  static ins = singleState(() => new HuiguiActivityMgr());
  private fromServer?: Messages['GenerateTotalRechargeNty'];

  clear(): void {
    delete this.fromServer;
  }
  initInfo(recharged: Messages['GenerateTotalRechargeNty']): void {
    this.fromServer = recharged;
  }
}
