/*
 * Sends the claim for a red packet with its day and gear id passed on unchanged, and stores each
 * state push whole in RebateHongbaoMgr.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { NetMsg_REBATEHONGBAO_onRebateHongbaoNty, NetMsg_REBATEHONGBAO_RebateHongbao } from '../../../ids/netMessages';
import { RebateHongbaoMgr } from './RebateHongbaoMgr';

export class RebateHongbaoMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_REBATEHONGBAO_RebateHongbao]: request('RebateHongbaoReq', (p: { day: number; cfgId: number }) => p),
  };
  static override pushes = {
    [NetMsg_REBATEHONGBAO_onRebateHongbaoNty]: push('RebateHongbaoNty', (state) => RebateHongbaoMgr.ins().initData(state)),
  };
}
