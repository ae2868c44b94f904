/*
 * Ties the king fight's messages to KingFightMgr: replies and pushes are written into the manager,
 * and most of them then have badge dots worked out again. The panels read the manager afterwards
 * instead of the messages.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_KingFightInfo, DotEvent_KingFightWorship } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { KingFightMgr } from './KingFightMgr';

/**
 * This is the accessor and not the instance, so each handler looks the manager up when its message
 * arrives.
 */
const mgr = KingFightMgr.ins;

/** The messages of the king fight. */
export class KingFightMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_KINGFIGHT_BuyKingFightCnt]: request(
      'BuyKingFightCntReq',
      undefined,
      ({ currentAvaiableCount, challengeBuy }) => {
        mgr().setCurrentAvaiableCount(currentAvaiableCount);
        mgr().setChallengeBuy(challengeBuy);
      },
      [[DotEvent_KingFightInfo]],
    ),
    /** The fight against the opponent starts by itself. */
    [Net.NetMsg_KINGFIGHT_KingFightMatch]: request('KingFightMatchReq', undefined, (reply) => mgr().initOpponentInfo(reply), {
      // Runs before the search: the former opponent is dropped so that he is not taken for the new
      // one, and the flag goes up at once.
      before: () => {
        mgr().initOpponentInfo(undefined);
        mgr().setIsBattleFlag(true);
      },
      // A refused search leads to no fight, so the flag must come down here. After a successful
      // match it stays up, and no handler in this class lowers it.
      refused: () => mgr().setIsBattleFlag(false),
      dots: [[DotEvent_KingFightInfo]],
    }),
    [Net.NetMsg_KINGFIGHT_KingFightRank]: request(
      'KingFightRankReq',
      ({ isCurRank }: { isCurRank: boolean }) => ({ isCurRank }),
      (reply) => (reply.isCurRank ? mgr().initRankInfo(reply) : mgr().initLastWeekRankInfo(reply)),
    ),
    /** The push that follows says that the king was worshipped. */
    [Net.NetMsg_KINGFIGHT_KingFightWorship]: request('KingFightWorshipReq'),
  };
  static override pushes = {
    [Net.NetMsg_KINGFIGHT_onKingFightInfoNty]: push('KingFightInfoNty', (info) => mgr().initKingFightInfo(info), [[DotEvent_KingFightInfo]]),
    [Net.NetMsg_KINGFIGHT_KingFightWorshipNty]: push(
      'KingFightWorshipNty',
      ({ king, isWorship, segment, segmentLv }) => {
        // A missing king is stored as undefined, which the worship panel takes as nobody to
        // worship.
        mgr().initKuafuKingInfo(king);
        mgr().setIsWorship(isWorship);
        mgr().setLastWeekLv(segment);
        mgr().setLastWeekGradeLv(segmentLv);
      },
      [[DotEvent_KingFightWorship]],
    ),
    [Net.NetMsg_KINGFIGHT_KingFightStateNty]: push('KingFightStateNty', ({ state }) => mgr().setKingFightState(state), [[DotEvent_KingFightInfo]]),
  };
}
