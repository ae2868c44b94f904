/*
 * Turns two kinds of recharge into lines of rewards: single payments of a given amount, and days
 * in a row. Both lines are made of callbacks, so the tables and the player's progress are read
 * when a line is asked, not copied here. The first is made by a function for each activity id, the
 * second is one constant made as the module loads.
 */
import { SN } from '../../../boot/SN';
import type { GoalLine } from '../../../common/claim/GoalLine';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { fillMarkup } from '../../../common/fillMarkup';
import { Activity_FestivalContinuousRecharge } from '../../../ids/activities';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { ActivityMgr } from '../../base/ActivityMgr';
import { singleRecharge, type SingleRechargeLine } from '../../base/singleRecharge';
import { FestivalContinuousRchgCfg } from './FestivalContinuousRchgCfg';
import { FestivalSingleRechargeCfg } from './FestivalSingleRechargeCfg';

/** Rewards for single payments, at the festival or among the wonderful activities. */
export function festivalSingleRecharge(activityId: number): SingleRechargeLine {
  const activity = act(activityId);
  const cfg = FestivalSingleRechargeCfg.ins();
  return singleRecharge(activity, {
    // The rows follow the plan that the activity has at the time of the call, so a change of plan
    // needs no new line.
    ids: () => cfg.getAllIdsByPlanId(activity.plan()),
    rmb: (id) => cfg.getRmb(id),
    times: (id) => cfg.getTimes(id),
    reward: (id) => cfg.getReward(id, activityId),
    // Both counts are asked for by activity as well as by row, since the same rows can serve more
    // than one activity.
    paid: (id) => ActivityMgr.ins().getRechargeTime(id, activityId),
    rewarded: (id) => ActivityMgr.ins().getRewardTimes(id, activityId),
  });
}

/**
 * A function and not a constant, so that loading the module does not yet fetch the table.
 */
const days = (): FestivalContinuousRchgCfg => FestivalContinuousRchgCfg.ins();
const bestStreak = (): number => ActivityMgr.ins().getMaxContinuousDay();
/** Rewards for days in a row with enough of a recharge; the longest row of them counts. */
export const festivalStreak: GoalLine = activityLine(act(Activity_FestivalContinuousRecharge), {
  ids: () => days().getAllIdsByPlan(),
  have: bestStreak,
  need: (id) => days().getDrawDay(id),
  reward: (id) => days().getReward(id),
  text(id) {
    // A missing number of days is told as 0. The streak is not capped: with 7 days needed, a
    // streak of 3 ends the text in （3/7） and one of 9 in （9/7）.
    const need = days().getDrawDay(id) ?? 0;
    const rmb = GlobalUtil.ins().getValue('holiday_continuous_recharge_rmb');
    return `${fillMarkup(SN.GS('festival_continuous_recharge_tip'), [String(need), String(rmb)])}（${bestStreak()}/${need}）`;
  },
  weights: { taken: 100000 },
});
