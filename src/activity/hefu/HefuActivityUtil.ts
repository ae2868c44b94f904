/*
 * Answers, by activity id, how a value turns into points and what a place asks for. The lookup
 * tables hold functions, so a config reader is fetched only when its activity is asked about. The
 * rows of the rankings take their condition texts from here, and the score breakdown takes its
 * list of activities and its points.
 */
import { SN } from '../../boot/SN';
import * as Activity from '../../ids/activities';
import { dayOf, planOf } from '../base/ActivityTimes';
import { FestivalConsumeRankCfg } from '../festival/consume/FestivalConsumeRankCfg';
import { FestivalRechargeRankCfg } from '../festival/rank/FestivalRechargeRankCfg';
import { StrongestFaxiangRankCfg } from '../wonderful/goals/StrongestFaxiangRankCfg';
import { HefuArenaRankCfg } from './HefuArenaRankCfg';
import { HefuConsumeRankCfg } from './HefuConsumeRankCfg';
import { HefuLianyaoRankCfg } from './HefuLianyaoRankCfg';
import { HefuMasterRankCfg } from './HefuMasterRankCfg';
import type { HefuRankTable } from './HefuRankTable';
import { HefuRechargeRankCfg } from './HefuRechargeRankCfg';
import { hefuTabOf } from './hefuTabs';
import { HefuContinuousRechargeCfg } from './lists/HefuContinuousRechargeCfg';

/** The activities that make up the player's score after a merge of servers. */
export const HefuScoreActivityList: readonly number[] = [
  Activity.Activity_HefuRechargeRank,
  Activity.Activity_HefuFestivalConsumeRank,
  Activity.Activity_HefuTotalLogin,
  Activity.Activity_HefuContinuousRecharge,
  Activity.Activity_HefuActiveTask_7003,
  Activity.Activity_HefuArenaRank,
  Activity.Activity_HefuTreasure,
  Activity.Activity_HefuFightSprint,
  Activity.Activity_HefuSingleRecharge,
  Activity.Activity_HefuBoss,
  Activity.Activity_HefuGift,
  Activity.Activity_HefuRechargeHaoli,
];
/** The score of a place or of a number of days; activities without a line here tell their points. */
const scores: Readonly<Record<number, (value: number) => number>> = {
  // A place that no row covers scores 0. rank2Score keeps that 0, because its fallback to the
  // plain value applies only where a lookup gives null or undefined; an activity without an entry
  // turns 40 into 40.
  [Activity.Activity_HefuRechargeRank]: (place) => HefuRechargeRankCfg.ins().getScoreByRank(place),
  [Activity.Activity_HefuFestivalConsumeRank]: (place) => HefuConsumeRankCfg.ins().getScoreByRank(place),
  // Arena rows state only their worst place, and the first row that is reached counts. With rows
  // for 1 and 10 in that order, place 7 gets the score of the second.
  [Activity.Activity_HefuArenaRank]: (place) => HefuArenaRankCfg.ins().getScoreByRank(place),
  [Activity.Activity_HefuContinuousRecharge]: (days) => HefuContinuousRechargeCfg.ins().getScoreByDay(days),
};
/** The condition of a place, and the text that tells it. */
const conditions: Readonly<Record<number, readonly [cfg: () => HefuRankTable, key: string]>> = {
  [Activity.Activity_HefuRechargeRank]: [HefuRechargeRankCfg.ins, 'hefu_need_recharge'],
  [Activity.Activity_HefuFestivalConsumeRank]: [HefuConsumeRankCfg.ins, 'hefu_need_consume'],
  [Activity.Activity_HefuScoreRank]: [HefuMasterRankCfg.ins, 'hefu_need_score'],
  [Activity.Activity_HefuLianyaoRank]: [HefuLianyaoRankCfg.ins, 'hefu_need_lianyao'],
  [Activity.Activity_FestivalRechargeRank]: [FestivalRechargeRankCfg.ins, 'hefu_need_recharge'],
};

/**
 * Both consumption rankings share the festival's reader, which builds the whole text itself.
 */
const consumeRanks: readonly number[] = [Activity.Activity_FestivalConsumeRank, Activity.Activity_WonderfulConsumeRank];

export class HefuActivityUtil {
  /**
   * A plain function reference, so it can be handed to map without its class.
   */
  static getHefuActivitySubLayerIds = hefuTabOf;
  /** `value` is what `getHefuDetailRank` tells of the activity. */
  static rank2Score = (activityId: number, value: number): number => scores[activityId]?.(value) ?? value;
  /** Empty where a place asks for nothing. */
  static getRankTop3CondStr(activityId: number, place: number): string {
    // These activities have no entry in conditions, so they must be answered before the lookup;
    // below it they would come out empty.
    if (consumeRanks.includes(activityId)) return FestivalConsumeRankCfg.ins().getCondStr(place);
    if (activityId === Activity.Activity_WonderfulStrongestFaxiangRank) return StrongestFaxiangRankCfg.ins().getNeedStr(place);
    // An unknown activity leaves both undefined. The next line then skips the whole call, id stays
    // undefined, and the result is empty.
    const [cfg, key] = conditions[activityId] ?? [];
    // The reader decides which row counts: the refining pot's picks today's, while the plain table
    // searches the whole plan. Place 0 is covered by no row.
    const id = cfg?.().getId(planOf(activityId), place);
    // An id exists only if cfg did, which is why the assertion holds.
    const cond = id === undefined ? 0 : cfg!().getCond(id);
    // A condition of 500 puts 500 where the text has NUM, at its first occurrence only. A
    // condition of 0 means there is nothing to tell.
    return cond ? SN.GS(key!).replace('NUM', String(cond)) : '';
  }
  /** The day of the activity: 1 on its first. */
  static getCurActivityOpenDay = dayOf;
}
