/*
 * Builds the goal lines that the tabs of wonderful activities draw. Config classes supply the
 * rows, their needs and rewards, managers supply the player's progress, and withProgress joins the
 * two into a GoalLine. Lines of a fixed activity are constants made when the module loads; those
 * that can belong to one of several activities are functions of the activity id. Their callbacks
 * look up config and managers only when called, so a line shows the state of that moment.
 */
import type { GoalLine } from '../../../common/claim/GoalLine';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { AuxMgr } from '../../../growth/aux1/AuxMgr';
import { Aux2Mgr } from '../../../growth/aux2/Aux2Mgr';
import * as Activity from '../../../ids/activities';
import { AuxType_xiantong } from '../../../ids/auxTypes';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { act, type ActivityHandle } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { planOf } from '../../base/ActivityTimes';
import { goToLine } from '../../kaifu/growthRoutes';
import { WonderfulActivityMgr } from '../WonderfulActivityMgr';
import { XilianCarnivalCfg } from '../XilianCarnivalCfg';
import { LimitTargetCfg } from './LimitTargetCfg';
import { LoginRewardCfg } from './LoginRewardCfg';
import { PowerOfFateCfg } from './PowerOfFateCfg';
import { PowerOfFateMgr } from './PowerOfFateMgr';
import { StrongestFaXiangCfg } from './StrongestFaXiangCfg';
import { WonderfulContinueRechCfg } from './WonderfulContinueRechCfg';
import { WonderfulContinueRechMgr } from './WonderfulContinueRechMgr';
import { XilianCarnivalMgr } from './XilianCarnivalMgr';

interface Goals extends Pick<GoalLine, 'ids' | 'reward' | 'below'> {
  /**
   * Takes the row's id because limitTarget measures each row by the growth type that the row
   * names; the other lines ignore it.
   */
  have(id: number): number;
  need(id: number): number | undefined;
  /**
   * loginReward and limitTarget leave this out, so activityLine gets no taken from them.
   */
  taken?(id: number): boolean;
  desc(id: number): string;
}
/** A line whose rows tell how far the player is; taken ones stand last. */
const withProgress = (activity: ActivityHandle, { desc, ...goals }: Goals, taken = 100_000): GoalLine =>
  activityLine(activity, {
    ...goals,
    // A need that the table lacks counts as 0 in the text only; activityLine still gets need
    // itself, which may give undefined.
    text: (id) => desc(id) + RewardItemUtil.getProgressText(goals.have(id), goals.need(id) ?? 0),
    weights: { taken },
  });

/**
 * A function, so that the config is fetched when a row is asked for and not while this module
 * loads.
 */
const logins = (): LoginRewardCfg => LoginRewardCfg.ins();
export const loginReward = withProgress(act(Activity.Activity_WonderfulLoginReward), {
  ids: () => logins().getAllIds(),
  have: () => WonderfulActivityMgr.ins().getLoginDay(),
  need: (id) => logins().getDays(id),
  reward: (id) => logins().getReward(id),
  desc: (id) => logins().getDesc(id),
});

/** The level of a growth line; 0 for one that this client does not know. */
function levelOf(auxType: number): number {
  // This type is kept by Aux2Mgr and measured by getMaxLv, not getLv. It must be tested first,
  // since the line below asks AuxMgr alone.
  if (auxType === AuxType_xiantong) return Aux2Mgr.ins().getMgr(auxType).getMaxLv();
  return AuxMgr.ins().has(auxType) ? AuxMgr.ins().getMgr(auxType).getLv() : 0;
}
const limits = (): LimitTargetCfg => LimitTargetCfg.ins();
/** Levels of growth systems, at a festival or among the wonderful activities. */
export function limitTarget(activityId: number): GoalLine {
  const activity = act(activityId);
  return withProgress(activity, {
    // Plan and day are read at each call, so the rows can change while the line itself is kept.
    ids: () => limits().getAllIds(activity.plan(), activity.day(), activityId),
    have: (id) => levelOf(limits().getFirstType(id)),
    need: (id) => limits().getCondition(id),
    reward: (id) => limits().getReward(id),
    desc: (id) => limits().getDesc(id),
    below: (id) => goToLine(limits().getFirstType(id)),
  });
}

const streak = (): WonderfulContinueRechCfg => WonderfulContinueRechCfg.ins();
export const continueRecharge = withProgress(act(Activity.Activity_WonderfulContinueRecharge), {
  ids: () => streak().getIdsByPlanId(planOf(Activity.Activity_WonderfulContinueRecharge)),
  // The longest run counts, not getDay: with a longest run of 5 and a getDay of 1, a row that
  // needs 3 is measured against 5.
  have: () => WonderfulContinueRechMgr.ins().getMaxDay(),
  need: (id) => streak().getDay(id),
  taken: (id) => WonderfulContinueRechMgr.ins().isGot(id),
  reward: (id) => streak().getReward(id),
  desc: (id) => streak().getDesc(id),
  below: VipUtil.openRechargeUI,
});

const rerolls = (): XilianCarnivalCfg => XilianCarnivalCfg.ins();
/** Rerolls of pet skills, at a festival or among the wonderful activities. */
export function xilianCarnival(activityId: number): GoalLine {
  const activity = act(activityId);
  return withProgress(activity, {
    ids: () => rerolls().getIdsByPlanId(activity.plan(), activityId),
    have: () => XilianCarnivalMgr.ins().getParam(),
    need: (id) => rerolls().getParam(id),
    taken: (id) => XilianCarnivalMgr.ins().isGot(id),
    reward: (id) => rerolls().getReward(id),
    desc: (id) => rerolls().getDesc(id),
  });
}

const fates = (): PowerOfFateCfg => PowerOfFateCfg.ins();
/**
 * The 1000 after the goals takes the place of the default 100_000 as the weight of taken rows.
 */
export const powerOfFate = withProgress(
  act(Activity.Activity_WonderfulPowerOfFate),
  {
    ids: () => fates().getAllIds(),
    have: () => PowerOfFateMgr.ins().getMingGeFighting(),
    need: (id) => fates().getFight(id),
    taken: (id) => PowerOfFateMgr.ins().isHasGiftDraw(id),
    reward: (id) => fates().getReward(id),
    desc: (id) => fates().getDesc(id),
  },
  1000,
);

const strongest = (): StrongestFaXiangCfg => StrongestFaXiangCfg.ins();
export const strongestFaXiang = withProgress(
  act(Activity.Activity_WonderfulStrongestFaXiang),
  {
    ids: () => strongest().getAllIds(),
    have: () => WonderfulActivityMgr.ins().getStrongestFaXiangCondition(),
    need: (id) => strongest().getCondition(id),
    taken: (id) => WonderfulActivityMgr.ins().getHasStrongestFaXiangGifts().includes(id),
    reward: (id) => strongest().getReward(id),
    desc: (id) => strongest().getDesc(id),
  },
  1000,
);
