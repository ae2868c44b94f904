/*
 * Asks for the fireworks and the wish rankings and stores each reply in the manager of its own
 * race. Both replies have the same fields, so one function unpacks them, and pages and detail
 * panels then read the managers.
 */
import { MsgHdlr, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import type { Messages } from '../../../ids/messages';
import { NetMsg_FESTIVALRANK_ViewCelebrationRank, NetMsg_FESTIVALRANK_ViewWishRank } from '../../../ids/netMessages';
import type { NationalRankMgr } from '../../base/NationalRankMgr';
import { CelebrateRankMgr } from './CelebrateRankMgr';
import { WishRankMgr } from './WishRankMgr';

type Ranking = Messages['ViewCelebrationRankRes'] | Messages['ViewWishTreeRankRes'];
function keep(mgr: NationalRankMgr, { ranks, myRank, myScore, myTimes, userInfo1st }: Ranking): void {
  // The roleId comes after the spread, so each stored row has 0 there whatever the reply held.
  const rows = ranks.map((row) => ({ ...row, roleId: 0 }));
  // A race without a leader gets an empty UserInfo, which spares readers a null check.
  mgr.setRankInfo(rows, myRank, myScore, myTimes, userInfo1st ?? SN.PBMSG('UserInfo'));
}

export class FestivalRankMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_FESTIVALRANK_ViewCelebrationRank]: request('ViewCelebrationRankReq', undefined, (reply) => keep(CelebrateRankMgr.ins(), reply)),
    [NetMsg_FESTIVALRANK_ViewWishRank]: request('ViewWishTreeRankReq', undefined, (reply) => keep(WishRankMgr.ins(), reply)),
  };
}
