/*
 * Ties the network messages of the event to TTBZMgr. Requests go out from the panels; each push
 * stores its content in the manager. Panels listen to the same message ids and read the manager
 * when they redraw, so a push has to be stored there before they do.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Net from '../../../ids/netMessages';
import type { Bet } from '../bracket/MatchBetUI';
import { TTBZMgr } from './TTBZMgr';

export class TTBZMsgHdlr extends MsgHdlr {
  /**
   * Only the bet has a body, and it is sent just as the bet panel built it.
   */
  static override requests = {
    [Net.NetMsg_TTBZ_TiantingViewRank]: request('TiantingViewRankReq'),
    [Net.NetMsg_TTBZ_TiantingStartMatch]: request('TiantingStartMatchReq'),
    [Net.NetMsg_TTBZ_TiantingEndMatch]: request('TiantingEndMatchReq'),
    [Net.NetMsg_TTBZ_TiantingBet]: request('TiantingBetReq', (bet: Bet) => bet),
    [Net.NetMsg_TTBZ_TiantingRevive]: request('TiantingReviveReq'),
  };
  /**
   * Most pushes replace what was stored, but the bets are merged by match. The push for a found
   * opponent carries nothing that is used here: its arrival alone raises the battle flag.
   */
  static override pushes = {
    [Net.NetMsg_TTBZ_TiantingInfoNty]: push('TiantingInfoNty', (info) => TTBZMgr.ins().setInfo(info)),
    [Net.NetMsg_TTBZ_TiantingStateNty]: push('TiantingStateNty', (phase) => TTBZMgr.ins().setStateInfo(phase)),
    [Net.NetMsg_TTBZ_TiantingViewRankNty]: push('TiantingViewRankNty', (ranking) => TTBZMgr.ins().setRankInfos(ranking)),
    [Net.NetMsg_TTBZ_TiantingPersonalInfoNty]: push('TiantingPersonalInfoNty', (own) => TTBZMgr.ins().initPersonalInfo(own)),
    [Net.NetMsg_TTBZ_onTiantingSucMatchNty]: push('TiantingSucMatchNty', () => TTBZMgr.ins().setIsBattleFlag(true)),
    [Net.NetMsg_TTBZ_onTiantingInitNty]: push('TiantingInitNty', ({ memInfos }) => TTBZMgr.ins().initMemInfos(memInfos)),
    [Net.NetMsg_TTBZ_TiantingDetailedInfoNty]: push('TiantingDetailedInfoNty', (rounds) => TTBZMgr.ins().setResultInfos(rounds)),
    [Net.NetMsg_TTBZ_TiantingBetInfoNty]: push('TiantingBetInfoNty', ({ info }) => TTBZMgr.ins().setBatInfos(info)),
    [Net.NetMsg_TTBZ_onTiantingEndNty]: push('TiantingEndNty', (end) => TTBZMgr.ins().initTTBZEndNty(end)),
  };
}
