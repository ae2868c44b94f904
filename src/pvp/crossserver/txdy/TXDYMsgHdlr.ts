/*
 * Ties the tournament's network messages to the state they change. Answers and pushes are written
 * to TXDYMgr, from which the panels read, while viewers' words go to TXDYNoticeMgr to fly over the
 * battle. Enrolment and bets store nothing from their own answers here.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_TXDYInfo } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { ChatUtil } from '../../../social/chat/ChatUtil';
import type { RaisableBet } from '../bracket/CupBetUI';
import { TXDYMgr } from './TXDYMgr';
import { TXDYNoticeMgr } from './TXDYNoticeMgr';

export class TXDYMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_TXDY_TXDYEnroll]: request('TXDYEnrollReq'),
    [Net.NetMsg_TXDY_TXDYEliminationGame]: request('TXDYEliminationGameReq'),
    [Net.NetMsg_TXDY_TXDYBet]: request('TXDYBetReq', (bet: RaisableBet) => bet),
    [Net.NetMsg_TXDY_TXDYChampionInfo]: request('TXDYChampionInfoReq', undefined, (champion) => TXDYMgr.ins().initChampionInfo(champion)),
    [Net.NetMsg_TXDY_TXDYSendBarrage]: request(
      'TXDYSendBarrageReq',
      (p: { msg: string }) => p,
      ({ end_time }) => TXDYMgr.ins().setChatEndTime(end_time),
    ),
  };
  static override pushes = {
    [Net.NetMsg_TXDY_onTXDYInfoNty]: push('TXDYInfoNty', (info) => TXDYMgr.ins().init(info), [[DotEvent_TXDYInfo]]),
    [Net.NetMsg_TXDY_onTXDYBetRoleInfoNty]: push('TXDYBetRoleInfoNty', ({ memInfos }) => TXDYMgr.ins().initMemInfos(memInfos)),
    [Net.NetMsg_TXDY_onTXDYEliminationGameNty]: push('TXDYEliminationGameNty', (games) => TXDYMgr.ins().initTXDYEliminationGameData(games)),
    [Net.NetMsg_TXDY_onTXDYBarrageNty]: push('TXDYBarrageNty', ({ msg }) => {
      // Face codes are replaced before queueing, because pushNotice expects markup. The queue
      // holds 30 texts and drops the oldest: 35 arriving at once on an empty queue leave the last
      // 30.
      for (const text of msg) TXDYNoticeMgr.ins().pushNotice(ChatUtil.replaceFaceStr(text));
    }),
  };
}
