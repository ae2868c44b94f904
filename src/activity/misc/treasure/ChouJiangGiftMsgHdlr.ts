/*
 * Sends the purchase of a gift with its giftId unchanged, and passes the pushed gifts and draws on
 * to ChouJiangGiftMgr. Buying changes nothing locally; the push does.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { NetMsg_CHOUJIANGGIFT_ChouJiangBuyNty, NetMsg_CHOUJIANGGIFT_onLotteryGiftNty } from '../../../ids/netMessages';
import { ChouJiangGiftMgr } from './ChouJiangGiftMgr';

export class ChouJiangGiftMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_CHOUJIANGGIFT_ChouJiangBuyNty]: request('BuyLotteryGiftReq', (p: { giftId: number }) => p),
  };
  static override pushes = {
    [NetMsg_CHOUJIANGGIFT_onLotteryGiftNty]: push('LotteryGiftNty', (data) => ChouJiangGiftMgr.ins().setLotteryGift(data)),
  };
}
