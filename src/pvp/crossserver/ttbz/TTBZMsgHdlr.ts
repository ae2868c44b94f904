import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Net from '../../../ids/netMessages';
import { TTBZMgr } from './TTBZMgr';

/** pending: the messages of the qualifying rounds */
export class TTBZMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_TTBZ_TiantingBet]: request('TiantingBetReq', (bet: { resultIdx: number; betUserIndex: number; betType: number }) => bet),
    [Net.NetMsg_TTBZ_TiantingRevive]: request('TiantingReviveReq'),
  };
  static override pushes = {
    [Net.NetMsg_TTBZ_TiantingInfoNty]: push('TiantingInfoNty', ({ isFinally }) => TTBZMgr.ins().setIsFinally(isFinally)),
    [Net.NetMsg_TTBZ_TiantingStateNty]: push('TiantingStateNty', (phase) => TTBZMgr.ins().setStateInfo(phase)),
    [Net.NetMsg_TTBZ_onTiantingInitNty]: push('TiantingInitNty', ({ memInfos }) => TTBZMgr.ins().initMemInfos(memInfos)),
    [Net.NetMsg_TTBZ_TiantingDetailedInfoNty]: push('TiantingDetailedInfoNty', (rounds) => TTBZMgr.ins().setResultInfos(rounds)),
    [Net.NetMsg_TTBZ_TiantingBetInfoNty]: push('TiantingBetInfoNty', ({ info }) => TTBZMgr.ins().setBatInfos(info)),
  };
}
