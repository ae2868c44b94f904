/*
 * Connects the network messages of the lucky purchase with LuckyPurchaseNewMgr. Requests turn a
 * caller's parameters into a message, and pushes write the server's data into the manager and name
 * the dot event that goes with it.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_LPNBuyInfo, DotEvent_LPNRechargeInfo } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { LuckyPurchaseNewMgr } from './LuckyPurchaseNewMgr';

/**
 * Looks the manager up at each call, so that loading this module does not create it.
 */
const mgr = (): LuckyPurchaseNewMgr => LuckyPurchaseNewMgr.ins();

export class LuckyPurchaseNewMsgHdlr extends MsgHdlr {
  /**
   * Only the log request stores something from its reply; what a purchase brings is handled by the
   * callback in reqBuy.
   */
  static override requests = {
    [Net.NetMsg_LUCKYPURCHASENEW_Buy]: request('WonderfulLuckyBuyReq', (p: { buyId: number }) => p),
    [Net.NetMsg_LUCKYPURCHASENEW_Log]: request('WonderfulLuckyBuyLinkReq', undefined, ({ LuckBuyBigAwardLog }) =>
      mgr().initSuperBigRewardLog(LuckBuyBigAwardLog),
    ),
    [Net.NetMsg_LUCKYPURCHASENEW_RechargeGet]: request('WonderfulLuckyBuyPrivilegeReq', (p: { id: number }) => p),
    [Net.NetMsg_LUCKYPURCHASENEW_BuyTimesGet]: request('WonderfulLuckyBuyFeedbackReq', (p: { id: number }) => p),
  };
  /**
   * Two of the pushes share DotEvent_LPNBuyInfo because both change the purchase count.
   */
  static override pushes = {
    [Net.NetMsg_LUCKYPURCHASENEW_onInfoNty]: push('WonderfulLuckyBuyNty', (data) => mgr().updateInfo(data), [[DotEvent_LPNBuyInfo]]),
    [Net.NetMsg_LUCKYPURCHASENEW_onRechargeInfoNty]: push('WonderfulLuckyPrivilegeNty', (data) => mgr().updateRechargeInfo(data), [
      [DotEvent_LPNRechargeInfo],
    ]),
    [Net.NetMsg_LUCKYPURCHASENEW_onBuyInfoNty]: push('WonderfulLuckyFeedbackNty', (data) => mgr().updateBuyInfo(data), [[DotEvent_LPNBuyInfo]]),
  };
}
