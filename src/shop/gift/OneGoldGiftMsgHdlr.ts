/*
 * Sends the purchase of the one-gold gift to the server, and passes the bought gifts and recharged
 * yuan that the server pushes to OneGoldGiftMgr, replacing its state whole.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { NetMsg_ONEGOLDGIFT_Buy, NetMsg_ONEGOLDGIFT_onOneGoldNty } from '../../ids/netMessages';
import { OneGoldGiftMgr } from './OneGoldGiftMgr';

/** The gift for one gold. */
export class OneGoldGiftMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_ONEGOLDGIFT_Buy]: request('OnegoldgiftBuyReq', (p: { id: number }) => p),
  };
  static override pushes = {
    [NetMsg_ONEGOLDGIFT_onOneGoldNty]: push('OneGoldNty', ({ gifts, rmb }) => OneGoldGiftMgr.ins().initData(gifts, rmb)),
  };
}
