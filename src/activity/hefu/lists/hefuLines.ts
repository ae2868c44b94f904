/*
 * Describes the rewards of each merge activity as a line: which ids there are, what the player
 * has, what a row needs, and its items and text. Pages draw rows from these lines and claim
 * through them. Apart from the activity handles, nothing is read at load; the small functions ask
 * tables and managers at each call, so a redraw after a message sees the new numbers. The guild
 * war has no number to reach and spells out its states itself, and the growth fund has a record of
 * its own kind.
 */
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { SN } from '../../../boot/SN';
import type { GoalLine } from '../../../common/claim/GoalLine';
import { getValueStr } from '../../../common/uiFormat';
import * as Act from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet } from '../../../ids/netMessages';
import type { GrowthFund } from '../../../shop/firstRecharge/growthFund';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { dayOf, planOf } from '../../base/ActivityTimes';
import { progressText } from '../../base/progress';
import { singleRecharge } from '../../base/singleRecharge';
import { HefuActivityMgr } from '../HefuActivityMgr';
import { HefuLoginUtil } from '../HefuLoginUtil';
import { HefuActiveTaskCfg } from './HefuActiveTaskCfg';
import { HefuContinuousRechargeCfg } from './HefuContinuousRechargeCfg';
import { HefuFightSprintCfg } from './HefuFightSprintCfg';
import { HefuGrowthFundCfg } from './HefuGrowthFundCfg';
import { HefuSingleRechargeCfg } from './HefuSingleRechargeCfg';
import { HefuSingleRechargeMgr } from './HefuSingleRechargeMgr';
import { HefuTotalLoginCfg } from './HefuTotalLoginCfg';
import { SubHefuGulidFightCfg } from './SubHefuGulidFightCfg';
import { SubHefuGulidFightMgr } from './SubHefuGulidFightMgr';
import { SubHefuRechargeHaoliCfg } from './SubHefuRechargeHaoliCfg';

/**
 * Fetched at each use, so that loading this module does not create the manager and no line holds
 * on to an instance.
 */
const mgr = (): HefuActivityMgr => HefuActivityMgr.ins();
/**
 * Sends taken rows to the end of the list; the log-in test finds row 1 last once it is claimed.
 */
const weights = { taken: 100_000 };

/** Rewards for days with a log-in. Two activities have them, each with days of its own. */
export const hefuLogin = (activityId: number): GoalLine =>
  activityLine(act(activityId), {
    ids: () => HefuTotalLoginCfg.ins().getIdsByPlanId(planOf(activityId), activityId),
    have: () => HefuLoginUtil.getLoginDay(activityId),
    need: (id) => HefuTotalLoginCfg.ins().getDrawDay(id, activityId),
    reward: (id) => HefuTotalLoginCfg.ins().getDisplayReward(id, activityId),
    text: (id) => HefuTotalLoginCfg.ins().getDesc(id, activityId),
    weights,
  });

/** Rewards for days in a row with a recharge. */
export const hefuContinuousRecharge = activityLine(act(Act.Activity_HefuContinuousRecharge), {
  ids: () => HefuContinuousRechargeCfg.ins().getAllIds(),
  have: () => mgr().getMaxContinuousDay(),
  need: (id) => HefuContinuousRechargeCfg.ins().getDrawDay(id),
  reward: (id) => HefuContinuousRechargeCfg.ins().getDisplayReward(id),
  // The fallback to 0 serves the text alone. The need above passes a missing number on as
  // undefined.
  text: (id) =>
    HefuContinuousRechargeCfg.ins().getDesc(id) + progressText(mgr().getMaxContinuousDay(), HefuContinuousRechargeCfg.ins().getDrawDay(id) ?? 0),
  weights,
});

/** Rewards for gold that is spent. */
export const hefuRechargeHaoli = activityLine(act(Act.Activity_HefuRechargeHaoli), {
  ids: () => SubHefuRechargeHaoliCfg.ins().getAllIds(),
  have: () => mgr().getConsumeGiftGold(),
  need: (id) => SubHefuRechargeHaoliCfg.ins().getConsume(id),
  reward: (id) => SubHefuRechargeHaoliCfg.ins().getReward(id),
  // Reads the same two numbers as have and need above; change them together, or the text will
  // contradict the state of the row.
  text: (id) => SN.GS('total_cost') + progressText(mgr().getConsumeGiftGold(), SubHefuRechargeHaoliCfg.ins().getConsume(id) ?? 0) + SN.GS('gold'),
  weights,
});

/** Rewards for fighting capacity that is gained. */
export const hefuFightSprint = activityLine(act(Act.Activity_HefuFightSprint), {
  ids: () => HefuFightSprintCfg.ins().getAllIds(),
  have: () => mgr().getFightSprintUpFc(),
  need: (id) => HefuFightSprintCfg.ins().getFc(id),
  reward: (id) => HefuFightSprintCfg.ins().getDisplayReward(id),
  text(id) {
    const need = HefuFightSprintCfg.ins().getFc(id) ?? 0;
    const desc = SN.GS('hefu_fight_sprint_desc').replace('FC', getValueStr(need));
    // getValueStr is handed on here too, so that the progress writes its numbers in the same form
    // as the description.
    return `${desc}  ${progressText(mgr().getFightSprintUpFc(), need, { cap: true, text: getValueStr })}`;
  },
  weights,
});

/** How often a task is done so far, and how often it is to be done today. */
const taskProgress = (id: number): [have: number, need: number | undefined] => {
  const cfg = HefuActiveTaskCfg.ins();
  // The count belongs to the task type, the need to the row and the day. Two rows of one type
  // therefore share their progress but may ask for different numbers. The need is undefined when
  // the table has none for today.
  return [mgr().getActiveTaskInfo(cfg.getTaskType(id)), cfg.getCondition(id, dayOf(Act.Activity_HefuActiveTask_7003))];
};
/** Rewards for the tasks of the day; a task without a number for this day is not asked for. */
export const hefuActiveTask = activityLine(act(Act.Activity_HefuActiveTask_7003), {
  // Compares with undefined and not for truth, so a need of 0 would keep its row. In the test, row
  // 4 has a number for day 1 only and is dropped on day 3.
  ids: () =>
    HefuActiveTaskCfg.ins()
      .getAllIds()
      .filter((id) => taskProgress(id)[1] !== undefined),
  have: (id) => taskProgress(id)[0],
  need: (id) => taskProgress(id)[1],
  reward: (id) => HefuActiveTaskCfg.ins().getDisplayReward(id, dayOf(Act.Activity_HefuActiveTask_7003)),
  text(id) {
    // The default applies when the need is missing. With 2 done of 3 and the description "NUM",
    // the text becomes "3 (2/3)".
    const [have, need = 0] = taskProgress(id);
    return `${HefuActiveTaskCfg.ins().getDesc(id).replace('NUM', String(need))} ${progressText(have, need)}`;
  },
  // Tapping an unfinished task leads to the place where it is done, in contrast to the guild war,
  // which only shows a message.
  below: (id) => SysFuncSkipUtil.skipBySource(HefuActiveTaskCfg.ins().getSkipId(id)),
  weights: { taken: 100_000, locked: 1000 },
});

const recharges = (): HefuSingleRechargeMgr => HefuSingleRechargeMgr.ins();
/**
 * Compares payments with rewards per row. In the test, a row that allows 3 is ready at 2 paid and
 * 1 rewarded; one that allows 2 is taken at 2 rewarded, though 3 were paid; and one with times of
 * 0 still waits after 3 rewards, so 0 sets no limit.
 */
export const hefuSingleRecharge = singleRecharge(act(Act.Activity_HefuSingleRecharge), {
  ids: () => HefuSingleRechargeCfg.ins().getAllIds(),
  rmb: (id) => HefuSingleRechargeCfg.ins().getRmb(id),
  times: (id) => HefuSingleRechargeCfg.ins().getTimes(id),
  reward: (id) => HefuSingleRechargeCfg.ins().getReward(id),
  paid: (id) => recharges().getRechargeTime(id),
  rewarded: (id) => recharges().getRewardTimes(id),
});

const guildFight = act(Act.Activity_HefuGuildFight);
/** Rewards for what the player's guild did in its war. */
export const hefuGuildFight: GoalLine = {
  // No weights are given here, and a taken row keeps its place: the test finds row 2 second both
  // before and after its claim.
  ids: () => SubHefuGulidFightCfg.ins().getAllIds(),
  // Taken has to be asked first. isCanGetRewardById is false for a taken reward as well as for one
  // not earned, so without this check a taken row would be shown as locked.
  state(id) {
    if (guildFight.isTaken(id)) return 'taken';
    return SubHefuGulidFightMgr.ins().isCanGetRewardById(id) ? 'ready' : 'locked';
  },
  reward: (id) => SubHefuGulidFightCfg.ins().getReward(id),
  text: (id) => SubHefuGulidFightCfg.ins().getCnfById(id)?.desc ?? '',
  claim: (id) => guildFight.claim(id),
  below: () => SN.AMTK('target_is_no_reach'),
};

export const hefuGrowthFund: GrowthFund = {
  activityId: Act.Activity_HefuGrowthFund,
  claim: NetMsg_ACTIVITY_ActivityGet,
  // A plan held by the manager goes before the plan of the running activity; 0 or none falls back
  // to the latter. The rows of a player with a plan on record thus do not depend on what runs now.
  ids: () => HefuGrowthFundCfg.ins().getIdsByPlanId(mgr().getGrowthFundPlan() || planOf(Act.Activity_HefuGrowthFund)),
  level: (id) => HefuGrowthFundCfg.ins().getLv(id),
  reward: (id) => HefuGrowthFundCfg.ins().getReward(id),
  isBought: () => mgr().getIsInvested(),
  isTaken: (id) => mgr().isInGrowthFundGift(id),
};
