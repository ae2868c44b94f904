/*
 * Describes the two reward lists of the egg hunt as sets of small functions, which the shared
 * claim and recharge code calls with a row id. Fixed values come from CDLRCfg, the player's
 * progress from CDLRMgr and ActivityMgr. Both are read at each call, so a redraw after a notice
 * sees the new state.
 */
import { SN } from '../../../boot/SN';
import type { GoalLine } from '../../../common/claim/GoalLine';
import { Activity_KaifuCDLR_1154, Activity_KaifuCDLRRecharge } from '../../../ids/activities';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { ActivityMgr } from '../../base/ActivityMgr';
import { singleRecharge } from '../../base/singleRecharge';
import { CDLRCfg } from './CDLRCfg';
import { CDLRMgr } from './CDLRMgr';

/** Sort weight beyond all row ids: puts rows last. */
const LAST = 1e6;

/** Rewards for the eggs that were broken. */
export const eggGoals: GoalLine = activityLine(act(Activity_KaifuCDLR_1154), {
  ids: () => CDLRCfg.ins().getGoalIds(),
  // Progress is kept by goal type, not by row: goals of one type share one count and differ in
  // what they need.
  have: (id) => CDLRMgr.ins().getGoalVal(CDLRCfg.ins().getGoalType(id)),
  need: (id) => CDLRCfg.ins().getGoalCount(id),
  reward: (id) => CDLRCfg.ins().getGoalReward(id),
  text: (id) => CDLRMgr.ins().getGoalDesc(id),
  below: () => SN.AMTK('festivalboss_challenge_cnt_not_enough'),
  weights: { ready: -LAST, taken: LAST },
});

const recharges = act(Activity_KaifuCDLRRecharge);
/** Rewards for single payments: the hammers. */
export const eggRecharges = singleRecharge(recharges, {
  // The plan is asked for at each call, so the rows follow the plan in force.
  ids: () => CDLRCfg.ins().getIdsByPlanId(recharges.plan()),
  rmb: (id) => CDLRCfg.ins().getRmb(id),
  times: (id) => CDLRCfg.ins().getTimes(id),
  reward: (id) => CDLRCfg.ins().getReward(id),
  paid: (id) => ActivityMgr.ins().getCommonRechargeTimes(recharges.id, id),
  rewarded: (id) => ActivityMgr.ins().getCommonRewardTimes(recharges.id, id),
});
