import * as Activity from '../../ids/activities';
import type { Messages } from '../../ids/messages';
import { NetMsg_HEFUACTIVITY_CommonCrossRank, NetMsg_HEFUACTIVITY_ViewHefuRank } from '../../ids/netMessages';
import { HefuActivityMgr } from './HefuActivityMgr';

/** Places that a ranking lists. */
export const PLACES = 100;

export interface Ranking {
  /** Asks for it, with the activity. */
  ask: typeof NetMsg_HEFUACTIVITY_ViewHefuRank | typeof NetMsg_HEFUACTIVITY_CommonCrossRank;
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
/** By activity, where its ranking comes from. */
export const rankings: Readonly<Record<number, Ranking>> = {
  [Activity.Activity_HefuRechargeRank]: ofServer,
  [Activity.Activity_HefuFestivalConsumeRank]: ofServer,
  [Activity.Activity_HefuScoreRank]: ofServer,
  [Activity.Activity_HefuLianyaoRank]: common,
  [Activity.Activity_FestivalRechargeRank]: common,
  [Activity.Activity_WonderfulStrongestFaxiangRank]: common,
};
