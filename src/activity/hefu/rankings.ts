import { sameId } from '../../engine/ids';
import * as Activity from '../../ids/activities';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { RoleMgr } from '../../role/RoleMgr';
import { ActivityMgr } from '../base/ActivityMgr';
import { WeekendMonopolyMgr } from '../wonderful/weekend/WeekendMonopolyMgr';
import { HefuActivityMgr } from './HefuActivityMgr';

/** Places that a ranking lists. */
export const PLACES = 100;

export interface Ranking {
  /** Asks for the ranking; the request names the activity. */
  ask:
    | typeof Net.NetMsg_HEFUACTIVITY_ViewHefuRank
    | typeof Net.NetMsg_HEFUACTIVITY_CommonCrossRank
    | typeof Net.NetMsg_ACTIVITY_ViewHolidayRank
    | typeof Net.NetMsg_WEEKENDMONOPOLY_Rank;
  rows(activityId: number): readonly Messages['ActivityRankRow'][];
  /** The own place, 0 for none, and what it goes by. */
  own(activityId: number): readonly [place: number, value: number];
}
const ofServer: Ranking = {
  ask: Net.NetMsg_HEFUACTIVITY_ViewHefuRank,
  rows: (id) => HefuActivityMgr.ins().getRankList(id),
  own: (id) => [HefuActivityMgr.ins().getMyRank(id), HefuActivityMgr.ins().getMyScore(id)],
};
/** Rankings between servers. */
const common: Ranking = {
  ask: Net.NetMsg_HEFUACTIVITY_CommonCrossRank,
  rows: (id) => HefuActivityMgr.ins().getCommonCrossRankRanks(id),
  own: (id) => [HefuActivityMgr.ins().getCommonCrossRankMyRank(id), HefuActivityMgr.ins().getCommonCrossRankMyScore(id)],
};
/** The ranking of who spends most; the player finds himself in the list. */
const consumed: Ranking = {
  ask: Net.NetMsg_ACTIVITY_ViewHolidayRank,
  rows: (id) => ActivityMgr.ins().getRankList(id),
  own(id) {
    const row = ActivityMgr.ins()
      .getRankList(id)
      .find(({ roleId }) => sameId(roleId, RoleMgr.ins().getRoleId()));
    return [row?.rank ?? 0, row?.score ?? ActivityMgr.ins().getFestivalGold(id)];
  },
};
/** The ranking of who makes the most rounds. */
const rounds: Ranking = {
  ask: Net.NetMsg_WEEKENDMONOPOLY_Rank,
  rows: () => WeekendMonopolyMgr.ins().getRankRows(),
  own: () => [WeekendMonopolyMgr.ins().getMyRankInfo().myRank || 0, WeekendMonopolyMgr.ins().getLoop()],
};
/** The source of each activity's ranking. */
export const rankings: Readonly<Record<number, Ranking>> = {
  [Activity.Activity_HefuRechargeRank]: ofServer,
  [Activity.Activity_HefuFestivalConsumeRank]: ofServer,
  [Activity.Activity_HefuScoreRank]: ofServer,
  [Activity.Activity_HefuLianyaoRank]: common,
  [Activity.Activity_FestivalConsumeRank]: consumed,
  [Activity.Activity_WonderfulConsumeRank]: consumed,
  [Activity.Activity_FestivalRechargeRank]: common,
  [Activity.Activity_WonderfulStrongestFaxiangRank]: common,
  [Activity.Activity_PlayWeekendMonopoly]: rounds,
};
