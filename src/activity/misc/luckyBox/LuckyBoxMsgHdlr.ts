/*
 * Declares the request that opens a daily box, and copies the server's push about the day into
 * LuckyBoxMgr. Sending changes nothing here; the state moves when the push comes.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { NetMsg_LUCKYBOX_onXingyunbaoxiangNty, NetMsg_LUCKYBOX_Xingyunbaoxiang } from '../../../ids/netMessages';
import { LuckyBoxMgr } from './LuckyBoxMgr';

export class LuckyBoxMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_LUCKYBOX_Xingyunbaoxiang]: request('XingyunbaoxiangReq', (p: { place: number }) => p),
  };
  static override pushes = {
    [NetMsg_LUCKYBOX_onXingyunbaoxiangNty]: push('XingyunbaoxiangNty', ({ todayCount, hadIds }) => {
      // Count and places come from one push.
      LuckyBoxMgr.ins().setBoxNum(todayCount);
      LuckyBoxMgr.ins().setPos(hadIds);
    }),
  };
}
