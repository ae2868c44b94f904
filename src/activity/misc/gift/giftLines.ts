/*
 * Brings gifts with different tables and messages into one form, so that panels and dots can treat
 * them alike: which rows there are, their state, their reward and how to claim them. Amounts and
 * texts come from the Cfg tables, progress from the Mgr classes that the server's messages fill.
 * Both are looked up on every call, so a line holds no progress itself and shows a new push at the
 * next read.
 */
import { SN } from '../../../boot/SN';
import { claimBy, type ClaimState, goal, type GoalLine } from '../../../common/claim/GoalLine';
import { Activity_KaifuRedPhoenix } from '../../../ids/activities';
import {
  NetMsg_CREATEACTIVITY_CreateLoginGiftGet,
  NetMsg_DIMENSITYCOME_MoShiBefall,
  NetMsg_THANKSGIVINGRECHARGE_GanenEveryDayRecharge,
} from '../../../ids/netMessages';
import { act } from '../../base/act';
import { singleRecharge, type SingleRechargeLine } from '../../base/singleRecharge';
import { DimensityComeCfg } from './DimensityComeCfg';
import { DimensityComeMgr } from './DimensityComeMgr';
import { LoginGiftCfg } from './LoginGiftCfg';
import { LoginGiftMgr } from './LoginGiftMgr';
import { RedPhoenixCfg } from './RedPhoenixCfg';
import { RedPhoenixMgr } from './RedPhoenixMgr';
import { SingleRechargeCfg } from './SingleRechargeCfg';
import { SingleRechargeMgr } from './SingleRechargeMgr';
import { ThanksGivingRechargeCfg } from './ThanksGivingRechargeCfg';
import { ThanksGivingRechargeMgr } from './ThanksGivingRechargeMgr';

const weights = { taken: 100_000 };

/** Rewards for single payments; they are claimed under one of two activities. */
export const singleRechargeGifts = (activityId: number): SingleRechargeLine => ({
  ...singleRecharge(act(activityId), {
    ids: () => SingleRechargeCfg.ins().getAllIdsByPlan(),
    rmb: (id) => SingleRechargeCfg.ins().getRmb(id),
    // A limit of 9999 in the table arrives here as 0, for no limit, and a row without a limit
    // counts as 1.
    times: (id) => SingleRechargeCfg.ins().getTimes(id),
    reward: (id) => SingleRechargeCfg.ins().getReward(id),
    // Together with rewarded this decides what waits: paid 1 and rewarded 0 is ready, while 3 and
    // 3 without a limit is locked until the next payment.
    paid: (id) => SingleRechargeMgr.ins().getRechargeTime(id),
    rewarded: (id) => SingleRechargeMgr.ins().getRewardTimes(id),
  }),
  // Must stand after the spread, or an ids from there would win.
  ids: () => SingleRechargeCfg.ins().getAllIdsByPlan(), // also amounts that the recharge panel does not list
});

/**
 * A status outside this table, or none at all, ends as locked in redPhoenixGifts.
 */
const phoenixStates: Readonly<Record<number, ClaimState>> = { 0: 'taken', 1: 'ready' };
/** Rewards for recharging; the server says which are reached. */
export const redPhoenixGifts: GoalLine = {
  ids: () => RedPhoenixCfg.ins().getAllIdsByPlan(),
  state: (id) => phoenixStates[RedPhoenixMgr.ins().getStatusById(id)] ?? 'locked',
  reward: (id) => RedPhoenixCfg.ins().getReward(id),
  claim: (id) => act(Activity_KaifuRedPhoenix).claim(id),
};

/** Rewards for the days since the role was made; a row's id is its day. */
export const loginGifts: GoalLine = {
  ids: () => LoginGiftCfg.ins().getAllIds(),
  // On the third day since the role was made, day 3 is ready unless taken and day 4 is locked.
  state: (day) => goal(LoginGiftMgr.ins().getCreateDays(), day, LoginGiftMgr.ins().isInLoginGift(day)),
  reward: (day) => LoginGiftCfg.ins().getReward(day),
  claim: (cfgId) => claimBy(NetMsg_CREATEACTIVITY_CreateLoginGiftGet, { cfgId }),
  weights,
};

export const dimensityCome: GoalLine = {
  ids: () => DimensityComeCfg.ins().getAllIds(),
  state: (id) => goal(DimensityComeMgr.ins().getRmb(), DimensityComeCfg.ins().getMoney(id), !DimensityComeMgr.ins().isHasGiftDraw(id)),
  reward: (id) => DimensityComeCfg.ins().getReward(id),
  // The brackets are needed: without them the word would be joined to the 0 alone, and a known
  // amount would stand there bare.
  text: (id) => (DimensityComeCfg.ins().getMoney(id) ?? 0) + SN.GS('yuan'),
  claim: (cfgId) => claimBy(NetMsg_DIMENSITYCOME_MoShiBefall, { cfgId }),
  weights,
};

/** The reward of today alone. */
export const thanksGivingRecharge: GoalLine = {
  // While the activity does not run the day is 0, and a day without a row gives id 0. The filter
  // then leaves an empty list, so no reward 0 is offered.
  ids: () => [ThanksGivingRechargeCfg.ins().getId(ThanksGivingRechargeMgr.ins().getActivityDay())].filter((id) => id > 0),
  state(id) {
    const mgr = ThanksGivingRechargeMgr.ins();
    // The manager remembers one taken id, which is enough as only today's row is asked about: with
    // row 2 taken before, today's row 1 is still open.
    return goal(mgr.getRechargeMoney(), ThanksGivingRechargeCfg.ins().getMoney(id), mgr.isHasGiftDraw(id));
  },
  reward: (id) => ThanksGivingRechargeCfg.ins().getReward(id),
  text: (id) => ThanksGivingRechargeCfg.ins().getDesc(id),
  // The message handler sends cfgId under the name rechargeAwardId.
  claim: (cfgId) => claimBy(NetMsg_THANKSGIVINGRECHARGE_GanenEveryDayRecharge, { cfgId }),
};
