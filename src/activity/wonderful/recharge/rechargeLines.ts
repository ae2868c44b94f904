/*
 * Describes five sets of rewards as goal lines, so that tabs and rows can list, judge and claim
 * them in one way. A line joins a config, which gives ids, goals and rewards, with a manager,
 * which knows the progress and what is taken. colorStones and growUpGift pass have, need and taken
 * to activityLine, while the other three spell out state and claim themselves. Ids and states are
 * worked out anew at each call, so a redraw is enough to show new data.
 */
import { SN } from '../../../boot/SN';
import { claimBy, goal, type GoalLine } from '../../../common/claim/GoalLine';
import * as Activity from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import { RechargeMgr } from '../../../shop/recharge/RechargeMgr';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { planOf } from '../../base/ActivityTimes';
import { WonderfulActivityMgr } from '../WonderfulActivityMgr';
import { AccumulateChargeCfg } from './AccumulateChargeCfg';
import { ColorStoneCfg } from './ColorStoneCfg';
import { ColorStoneMgr } from './ColorStoneMgr';
import { FestivalRebateCfg } from './FestivalRebateCfg';
import { SubDailyRechargeCfg } from './SubDailyRechargeCfg';
import { WonderfulGrowUpGiftCfg } from './WonderfulGrowUpGiftCfg';
import { WonderfulGrowUpGiftMgr } from './WonderfulGrowUpGiftMgr';

/**
 * These short functions ask for the instance on use, so that loading the module does not create
 * the managers and configs.
 */
const mgr = (): WonderfulActivityMgr => WonderfulActivityMgr.ins();
const charges = (): AccumulateChargeCfg => AccumulateChargeCfg.ins();
const rebates = (): FestivalRebateCfg => FestivalRebateCfg.ins();
const stones = (): ColorStoneCfg => ColorStoneCfg.ins();
const gifts = (): WonderfulGrowUpGiftCfg => WonderfulGrowUpGiftCfg.ins();
const targets = (): SubDailyRechargeCfg => SubDailyRechargeCfg.ins();

/** Rewards for recharging while the activity lasts. */
export const accumulateCharge: GoalLine = {
  ids: () => charges().getAllIds(),
  state: (id) => goal(mgr().getAccumulateRmb(), charges().getMoney(id), mgr().isInAccumulateChargeGift(id)),
  reward: (id) => charges().getReward(id),
  // A missing goal is shown as 0, whereas state() passes the undefined on to goal().
  text: (id) => (charges().getMoney(id) ?? 0) + SN.GS('yuan'),
  claim: (id) => claimBy(Net.NetMsg_WONDERFUL_onAccuRechargeRwd, { cfgId: id }),
  below: VipUtil.openRechargeUI,
  weights: { taken: 100_000 },
};

/**
 * Makes the function that sends the claim; nothing is sent until that function is called.
 */
const claimRebate = (cfgId: number): ReturnType<GoalLine['claim']> => claimBy(Net.NetMsg_WONDERFUL_onFestivalRebate, { cfgId });
/** Rewards for spending gold. */
export const festivalRebate: GoalLine = {
  ids: () => rebates().getAllIds(),
  state: (id) => goal(mgr().getFestivalCsmGold(), rebates().getGold(id), mgr().isInFestivalRebateGift(id)),
  reward: (id) => rebates().getReward(id),
  text: (id) => (rebates().getGold(id) ?? 0) + SN.GS('gold') + SN.GS('gift'),
  claim: claimRebate,
  // The second pair of brackets calls the function at once, so this sends the same request as a
  // claim.
  below: (id) => claimRebate(id)(), // the server says what is missing
  weights: { taken: 100_000 },
};

/** Rewards for recharging: a coloured stone for each. */
export const colorStones: GoalLine = activityLine(act(Activity.Activity_WonderfulTotalRecharge), {
  ids: () => stones().getAllIds(),
  have: () => ColorStoneMgr.ins().getRmb(),
  need: (id) => stones().getRechargeMoney(id),
  taken: (id) => ColorStoneMgr.ins().isGot(id),
  reward: (id) => stones().getReward(id),
  text: (id) => stones().getDesc(id),
  below: VipUtil.openRechargeUI,
});

/** Rewards for each day once the gift is bought, at a festival or among the wonderful activities. */
export function growUpGift(activityId: number): GoalLine {
  // Read at each call, so the line follows the activity if its plan changes.
  const giftId = (): number => planOf(activityId);
  const isBought = (): boolean => WonderfulGrowUpGiftMgr.ins().isBuyGift(giftId());
  return activityLine(act(activityId), {
    ids: () => gifts().getAllIds(giftId()),
    // Counts the days of the activity, not those since the purchase: bought on day 3, `have` is 3
    // at once, which covers the rewards of days 1 to 3. Before the purchase it is -1, which is
    // below day 1, so no reward for a day is reached.
    have: () => (isBought() ? WonderfulGrowUpGiftMgr.ins().getToday(activityId) : -1),
    need: (id) => gifts().getGainDay(id),
    // Until the gift is bought no reward counts as taken, whatever ids the manager holds for it.
    taken: (id) => isBought() && WonderfulGrowUpGiftMgr.ins().getGainGiftArr(giftId()).includes(id),
    reward: (id) => gifts().getReward(id),
    text: (id) => SN.GS('di') + (gifts().getGainDay(id) ?? 0) + SN.GS('day'),
    weights: { taken: 1000 },
  });
}

/** The activity of the daily recharge that runs; 0 for none. */
export const dailyRechargeActivity = (): number =>
  [Activity.Activity_WonderfulDailyRechargeSelectReward, Activity.Activity_KaifuDailyRechargeSelectReward].find((id) => act(id).isOpen()) ?? 0;
/** Rewards for the recharges of today, in the line that the player has chosen. */
export const dailyRecharge: GoalLine = {
  // No reward type is passed, so the config uses the line that the player has chosen. The choice
  // panel passes one instead, to list the targets of a line that is not confirmed yet.
  ids: () => targets().getAllTargetIdsByPlan(dailyRechargeActivity()),
  state(id) {
    // Asked before the check for drawing, so that a reward already drawn stays 'taken' even if its
    // goal is still met.
    if (RechargeMgr.ins().isDrawDailyRechargeReward(id)) return 'taken';
    return RechargeMgr.ins().isCanDrawDailyRechargeReward(id) ? 'ready' : 'locked';
  },
  reward: (id) => targets().getTargetRewards(id),
  text: (id) => targets().getTargetDesc(id),
  claim: (id) => claimBy(Net.NetMsg_RECHARGE_FreedomAccuRecharge, { cfgId: id }),
  below: VipUtil.openRechargeUI,
  weights: { locked: 100_000, taken: 10_000_000 },
};
