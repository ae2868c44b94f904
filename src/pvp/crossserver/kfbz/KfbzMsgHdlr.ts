/*
 * Connects the messages of the KFBZ event with KfbzMgr. Answers to the ranking and to bought
 * battle times go straight into the manager; enrolment, bet and worship have no answer callback
 * here and rely on the pushes.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_arenaUI_subKfbzUI } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import type { RaisableBet } from '../bracket/CupBetUI';
import { KfbzMgr } from './KfbzMgr';

/**
 * The accessor itself, not its result: calling it for each message reaches the manager of the
 * current login.
 */
const mgr = KfbzMgr.ins;
/**
 * Given to the info and winner pushes, but not to the one with the games.
 */
const dots = [[DotEvent_arenaUI_subKfbzUI]] as const;

/** The pushes bring what enrolment, a bet and the worship have changed. */
export class KfbzMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_KFBZ_SignUp]: request('KfbzSignUpReq'),
    /** The fight against the opponent starts by itself. */
    [Net.NetMsg_KFBZ_Match]: request('KfbzMatchReq', undefined, undefined, {
      // Set before the answer, because KfbzMatchUI closes itself within a second when no challenge
      // is on.
      before: () => mgr().setIsChallenge(true),
      // Takes the flag back, or the role would count as searching after a refusal.
      refused: () => mgr().setIsChallenge(false),
    }),
    [Net.NetMsg_KFBZ_RankReward]: request('KfbzRankRewardReq', undefined, (ranking) => mgr().initRankInfo(ranking)),
    [Net.NetMsg_KFBZ_Bet]: request('KfbzBetReq', (bet: RaisableBet) => bet),
    [Net.NetMsg_KFBZ_Worship]: request('KfbzWorshipReq'),
    [Net.NetMsg_KFBZ_AddTimes]: request('KfbzAddTimesReq', undefined, (times) => mgr().initAddTimes(times)),
  };
  static override pushes = {
    [Net.NetMsg_KFBZ_onKfbzInfoNty]: push('KfbzInfoNty', (info) => mgr().init(info), dots),
    [Net.NetMsg_KFBZ_onCrossOverlordEliminationGameNty]: push('CrossOverlordEliminationGameNty', (games) => mgr().initEliminationGame(games)),
    [Net.NetMsg_KFBZ_onCrossOverlordWinnerInfoNty]: push('CrossOverlordWinnerInfoNty', ({ winner }) => mgr().initBzInfo(winner), dots),
  };
}
