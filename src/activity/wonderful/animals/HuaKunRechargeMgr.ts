import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** What was recharged for the kun, and which of its rewards are taken. pending: who reads it */
export class HuaKunRechargeMgr {
  static ins = singleState(() => new HuaKunRechargeMgr());
  private fromServer?: Messages['GenerateTotalRechargeNty'];

  clear(): void {
    delete this.fromServer;
  }
  initInfo(recharged: Messages['GenerateTotalRechargeNty']): void {
    this.fromServer = recharged;
  }
}
