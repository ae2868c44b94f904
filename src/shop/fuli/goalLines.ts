/*
 * Describes four lists of welfare rewards in one common form: which entries there are, what state
 * each is in, what it gives and how it is claimed. The lines keep no state of their own; they read
 * the config tables, the managers and the role's level whenever they are asked. Claiming goes to
 * the server, and an entry counts as taken once its manager says so.
 */
import { SN } from '../../boot/SN';
import { claimBy, goal, type GoalLine } from '../../common/claim/GoalLine';
import { confirm } from '../../common/tip/confirm';
import { Item_Exp, Item_Gold } from '../../ids/moneyItems';
import * as Net from '../../ids/netMessages';
import { RoleMgr } from '../../role/RoleMgr';
import { RechargeMgr } from '../recharge/RechargeMgr';
import { VipUtil } from '../recharge/VipUtil';
import { FuliLvGiftCfg } from './FuliLvGiftCfg';
import { FuliLvGiftMgr } from './FuliLvGiftMgr';
import { FuliOnlineGiftCfg } from './FuliOnlineGiftCfg';
import { FuliOnlineGiftMgr } from './FuliOnlineGiftMgr';
import { FuliSigninCfg } from './FuliSigninCfg';
import { FuliSigninMgr } from './FuliSigninMgr';
import { FuliWorldLvCfg } from './FuliWorldLvCfg';
import { FuliWorldLvMgr, WORLD_LV_REWARDS } from './FuliWorldLvMgr';

/** Taken rewards sink below the others. */
export const TAKEN_LAST = { taken: 10000 };

/** Kinds of sign-in. */
export const Signin_Login = 1;
/**
 * Not among the ids of `signinLine` and without an entry in `signinRewards`, so asking that line
 * for its reward gives an empty list.
 */
export const Signin_Accumulated = 2;
export const Signin_Vip = 3;
export const Signin_Recharge = 4;

const cfg = (): FuliSigninCfg => FuliSigninCfg.ins();
const lv = (): number => RoleMgr.ins().getLv();
/**
 * Functions rather than values, so that the reward follows the level of the moment.
 */
const signinRewards: Readonly<Record<number, () => ReturnType<GoalLine['reward']>>> = {
  [Signin_Login]: () => cfg().getWelfareSigninLoginRewardByLv(lv()),
  [Signin_Vip]: () => cfg().getWelfareSigninVipRewardByLv(lv()),
  [Signin_Recharge]: () => cfg().getWelfareSigninPayRewardByLv(lv()),
};
/** Rewards for signing in, by kind. Whether the role's VIP level suffices is for the server to say. */
export const signinLine: GoalLine = {
  ids: () => [Signin_Login, Signin_Vip, Signin_Recharge],
  // There is no 'locked' here: whatever is not taken can be tapped, even if the claim may be
  // refused.
  state: (type) => (FuliSigninMgr.ins().hasRewardDraw(type) ? 'taken' : 'ready'),
  reward: (type) => signinRewards[type]?.() ?? [],
  claim: (type) => {
    // The sum paid today is read when the action is made, not when it runs, so rows have to be
    // built again after a recharge.
    if (type !== Signin_Recharge || RechargeMgr.ins().getDailyRmb() > 0) return claimBy(Net.NetMsg_WELFARE_WelfareSignInRwd, { signInType: type });
    // Nothing is sent in this case; confirming the question opens the recharge panel.
    return () => confirm({ msg: SN.GS('fuli_signin_recharge_tip'), confirmFunc: VipUtil.openRechargeUI });
  },
};

/** Rewards for the time online, in seconds. */
export const onlineGiftLine: GoalLine = {
  ids: () => FuliOnlineGiftCfg.ins().getIds(),
  // Progress, target, taken: with 328 of 330 seconds the gift is locked, with 330 it is ready.
  state: (id) => goal(FuliOnlineGiftMgr.ins().getOnlineTime(), FuliOnlineGiftCfg.ins().getDrawTime(id), FuliOnlineGiftMgr.ins().hasRewardDraw(id)),
  reward: (id) => FuliOnlineGiftCfg.ins().getReward(id),
  text: (id) => FuliOnlineGiftCfg.ins().getTitleStr(id),
  claim: (id) => claimBy(Net.NetMsg_WELFARE_WelfareOnlineGift, { id }),
  weights: TAKEN_LAST,
};

export const lvGiftLine: GoalLine = {
  ids: () => FuliLvGiftCfg.ins().getIds(),
  // Reaching the level exactly is enough: at level 30 the gift for 30 is ready.
  state: (id) => goal(lv(), FuliLvGiftCfg.ins().getLevel(id), FuliLvGiftMgr.ins().hasRewardDraw(id)),
  reward: (id) => FuliLvGiftCfg.ins().getReward(id),
  text: (id) => SN.GS('fuli_lv_gift_title').replace('PARAM', String(FuliLvGiftCfg.ins().getLevel(id))),
  claim: (id) => claimBy(Net.NetMsg_WELFARE_WelfareLevelGiftRwd, { id }),
  weights: TAKEN_LAST,
};

const worldLv = (): FuliWorldLvMgr => FuliWorldLvMgr.ins();
/** Rewards for practice, one after the other. */
export const worldLvLine: GoalLine = {
  ids: () => Array.from({ length: WORLD_LV_REWARDS }, (_, i) => i + 1),
  state: (nth) => {
    // The index names the last reward taken. With an index of 1 the first is taken, the second is
    // ready if `canDrawReward()` agrees, and the third stays locked.
    if (nth <= worldLv().getRwdIdx()) return 'taken';
    return nth === worldLv().getRwdIdx() + 1 && worldLv().canDrawReward() ? 'ready' : 'locked';
  },
  reward: (nth) => {
    const gold = FuliWorldLvCfg.ins().getWorldLvGold(nth);
    const exp = FuliWorldLvCfg.ins().getWorldLvExpByLv(nth, lv());
    // A level without experience to give leaves the entry out instead of showing a zero. Gold
    // comes first in both cases.
    return exp > 0
      ? [
          [Item_Gold, gold],
          [Item_Exp, exp],
        ]
      : [[Item_Gold, gold]];
  },
  // Without a practice value the text gets an empty string, not the word "undefined".
  text: (nth) => SN.GS('fuli_world_lv_practice').replace('NUM', String(FuliWorldLvCfg.ins().getWorldLvPracticeValue(nth) ?? '')),
  // This message calls its field `idx`, unlike the `id` of the other gifts.
  claim: (nth) => claimBy(Net.NetMsg_WELFARE_WelfareWorldLevelRwd, { idx: nth }),
};
