/*
 * Sends a purchase request with the given batch id and keeps no state, so clear has nothing to
 * reset.
 */
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { NetMsg_LUCKYPURCHASENEW_Buy } from '../../../ids/netMessages';
import { singleState } from '../../../platform/single';

/** pending: its messages and state */
export class LuckyPurchaseNewMgr {
  static ins = singleState(() => new LuckyPurchaseNewMgr());

  clear(): void {}
  /**
   * No price is checked here before the message is sent.
   */
  reqBuy(buyId: number): void {
    NetMsgHdlr.ins().requestMsg(NetMsg_LUCKYPURCHASENEW_Buy, { buyId });
  }
}
