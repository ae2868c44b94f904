/*
 * Joins the config tables with the state that the server has pushed, and yields five goal lines
 * that tell for a row id whether its reward is taken, ready or locked, what it pays and how it
 * reads. Four of them hand an amount reached, an amount needed and a test for taken to
 * `activityLine`, bound to their activity. The score line decides its states itself and sends its
 * own claim.
 */
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { NetTimer } from '../../../app/NetTimer';
import { claimBy, type GoalLine } from '../../../common/claim/GoalLine';
import { getDiffDays } from '../../../common/dateTexts';
import { isInGifts } from '../../../common/idSets';
import * as Activity from '../../../ids/activities';
import { NetMsg_HUIGUIACTIVITY_RecKuanghuanScoreAwardReq } from '../../../ids/netMessages';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { progressText } from '../../base/progress';
import { HuiguiActiveTaskCfg } from './HuiguiActiveTaskCfg';
import { HuiguiActivityMgr } from './HuiguiActivityMgr';
import { HuiguiLoginRewardCfg } from './HuiguiLoginRewardCfg';
import { HuiguiRechargeCfg } from './HuiguiRechargeCfg';
import { ReturnInvestmentCfg } from './ReturnInvestmentCfg';

/**
 * Fetched at every call, since the lines below are built once at import and must follow later
 * pushes and a change of role.
 */
const mgr = (): HuiguiActivityMgr => HuiguiActivityMgr.ins();
const tasks = (): HuiguiActiveTaskCfg => HuiguiActiveTaskCfg.ins();

export const huiguiLogin: GoalLine = activityLine(act(Activity.Activity_HuiguiTotalLogin), {
  ids: () => HuiguiLoginRewardCfg.ins().getIdsByPlanId(),
  have: () => mgr().getHuiguiLoginRewardLoginDays(),
  need: (id) => HuiguiLoginRewardCfg.ins().getDay(id),
  taken: (id) => isInGifts(id, mgr().getHuiguiLoginRewardGifts()),
  reward: (id) => HuiguiLoginRewardCfg.ins().getReward(id),
  text: (id) => HuiguiLoginRewardCfg.ins().getDesc(id),
  weights: { taken: 1000 },
});

/**
 * Higher weights go further down the list, so ready rows lead, locked ones follow and taken ones
 * end it.
 */
export const huiguiRecharge: GoalLine = activityLine(act(Activity.Activity_HuiguiFestivalRecharge), {
  ids: () => HuiguiRechargeCfg.ins().getAllIdsByPlanId(),
  have: () => mgr().getHuiguiRechargeRmb(),
  need: (id) => HuiguiRechargeCfg.ins().getRechargeMoney(id),
  taken: (id) => isInGifts(id, mgr().getHuiguiRechargeGifts()),
  reward: (id) => HuiguiRechargeCfg.ins().getReward(id),
  text: (id) => HuiguiRechargeCfg.ins().getDesc(id),
  below: VipUtil.openRechargeUI,
  weights: { taken: 10_000_000, locked: 100_000 },
});

/** Days since the player has invested: 1 on the day of the purchase. */
const investedDays = (): number => getDiffDays(NetTimer.ins().getServerTime(), mgr().getReturnInvestmentBuytime()) + 1;
export const returnInvestment: GoalLine = activityLine(act(Activity.Activity_HuiguiInvestment), {
  ids: () => ReturnInvestmentCfg.ins().getIdsByPlanId(),
  have: investedDays,
  // Without a purchase the time is 0, and the days counted from it would exceed any goal. An
  // undefined need keeps the rows locked instead.
  need: (id) => (mgr().getReturnInvestmentBuytime() ? ReturnInvestmentCfg.ins().getDay(id) : undefined),
  taken: (id) => isInGifts(id, mgr().getReturnInvestmentGifts()),
  reward: (id) => ReturnInvestmentCfg.ins().getReward(id),
  text: (id) => ReturnInvestmentCfg.ins().getDesc(id),
  weights: { taken: 1000 },
});

/**
 * Progress is kept by task type, not by row: two tasks of one type share a count and differ only
 * in their goals.
 */
const doneOf = (id: number): number => mgr().getActiveTaskInfo(tasks().getTaskType(id));
/**
 * Puts the goal in place of the first "NUM" and appends the capped progress: with 7 done of 3 the
 * text ends in (3/3). A missing goal reads as 0 here, while the line itself gets undefined.
 */
function taskText(id: number): string {
  const need = tasks().getCondition(id) ?? 0;
  return `${tasks().getDesc(id).replace('NUM', String(need))} ${progressText(doneOf(id), need, { cap: true })}`;
}
export const huiguiTasks: GoalLine = activityLine(act(Activity.Activity_HuiguiNationalDouble), {
  ids: () => tasks().getIdsByOpenDay(),
  have: doneOf,
  need: (id) => tasks().getCondition(id),
  taken: (id) => mgr().isInTaskRewardList(id),
  reward: (id) => tasks().getReward(id),
  text: taskText,
  below: (id) => SysFuncSkipUtil.skipBySource(tasks().getSkipId(id)),
  weights: { taken: 100_000, ready: -100_000 },
});

/** A score reward wants more than its score. */
export const huiguiScores: GoalLine = {
  ids: () => tasks().getAllScoreIds(),
  // Taken is asked first, because the score stays above the mark after a claim and the row would
  // turn ready again. A row without a score falls back to Infinity and stays locked.
  state(id) {
    if (mgr().isInScoreRewardList(id)) return 'taken';
    return mgr().getRecScore() > (tasks().getScore2(id) ?? Infinity) ? 'ready' : 'locked';
  },
  reward: (id) => tasks().getReward2(id),
  text: (id) => tasks().getScoreDesc(id),
  claim: (id) => claimBy(NetMsg_HUIGUIACTIVITY_RecKuanghuanScoreAwardReq, { cfgId: id }),
};
