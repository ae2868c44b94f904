import { sameId } from '../../engine/ids';
import * as Activity from '../../ids/activities';
import type { Messages } from '../../ids/messages';
import { NetMsg_ACTIVITY_ViewHolidayRank, NetMsg_HEFUACTIVITY_CommonCrossRank, NetMsg_HEFUACTIVITY_ViewHefuRank } from '../../ids/netMessages';
import { RoleMgr } from '../../role/RoleMgr';
import { ActivityMgr } from '../base/ActivityMgr';
import { HefuActivityMgr } from './HefuActivityMgr';

/** Places that a ranking lists. */
export const PLACES = 100;

export interface Ranking {
  /** Asks for it, with the activity. */
  ask: typeof NetMsg_HEFUACTIVITY_ViewHefuRank | typeof NetMsg_HEFUACTIVITY_CommonCrossRank | typeof NetMsg_ACTIVITY_ViewHolidayRank;
  rows(activityId: number): readonly Messages['ActivityRankRow'][];
  /** The own place, 0 for none, and what it goes by. */
  own(activityId: number): readonly [place: number, value: number];
}
const ofServer: Ranking = {
  ask: NetMsg_HEFUACTIVITY_ViewHefuRank,
  rows: (id) => HefuActivityMgr.ins().getRankList(id),
  own: (id) => [HefuActivityMgr.ins().getMyRank(id), HefuActivityMgr.ins().getMyScore(id)],
};
/** Between servers. */
const common: Ranking = {
  ask: NetMsg_HEFUACTIVITY_CommonCrossRank,
  rows: (id) => HefuActivityMgr.ins().getCommonCrossRankRanks(id),
  own: (id) => [HefuActivityMgr.ins().getCommonCrossRankMyRank(id), HefuActivityMgr.ins().getCommonCrossRankMyScore(id)],
};
/** Who spends most; the player finds himself in the list. */
const consumed: Ranking = {
  ask: NetMsg_ACTIVITY_ViewHolidayRank,
  rows: (id) => ActivityMgr.ins().getRankList(id),
  own(id) {
    const row = ActivityMgr.ins()
      .getRankList(id)
      .find(({ roleId }) => sameId(roleId, RoleMgr.ins().getRoleId()));
    return [row?.rank ?? 0, row?.score ?? ActivityMgr.ins().getFestivalGold(id)];
  },
};
/** By activity, where its ranking comes from. */
export const rankings: Readonly<Record<number, Ranking>> = {
  [Activity.Activity_HefuRechargeRank]: ofServer,
  [Activity.Activity_HefuFestivalConsumeRank]: ofServer,
  [Activity.Activity_HefuScoreRank]: ofServer,
  [Activity.Activity_HefuLianyaoRank]: common,
  [Activity.Activity_FestivalConsumeRank]: consumed,
  [Activity.Activity_WonderfulConsumeRank]: consumed,
  [Activity.Activity_FestivalRechargeRank]: common,
  [Activity.Activity_WonderfulStrongestFaxiangRank]: common,
};
