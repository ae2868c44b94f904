/*
 * Ties the four lucky purchase requests and the sale push to the state in LuckyPurchaseMgr.
 * Replies to the info and buy requests both go to setBoughtCount, while the history and log
 * replies are kept by no callback here.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Net from '../../../ids/netMessages';
import { LuckyPurchaseMgr } from './LuckyPurchaseMgr';

/**
 * Looked up inside the callbacks, so the manager is fetched when a message comes and not when this
 * module loads.
 */
const mgr = (): LuckyPurchaseMgr => LuckyPurchaseMgr.ins();

export class LuckyPurchaseMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_LUCKYPURCHASE_Info]: request('LuckypurchaseInfoReq', undefined, (reply) => mgr().setBoughtCount(reply)),
    [Net.NetMsg_LUCKYPURCHASE_History]: request('LuckypurchaseHistoryReq'),
    [Net.NetMsg_LUCKYPURCHASE_Buy]: request(
      'LuckypurchaseBuyReq',
      (p: { count: number }) => p,
      (reply) => mgr().setBoughtCount(reply),
    ),
    [Net.NetMsg_LUCKYPURCHASE_Log]: request('LuckypurchaseLogReq'),
  };
  static override pushes = {
    [Net.NetMsg_LUCKYPURCHASE_onLuckyPurchaseInfoNty]: push('LuckyPurchaseInfoNty', (data) => mgr().initLuckBuyInfos(data)),
  };
}
