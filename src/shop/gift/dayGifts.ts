/*
 * Defines three lines of gifts that recharging opens: the gift of the day, the gift of the
 * server's current day, and a chain of gifts tied to products. The first two measure the yuan
 * recharged today; the third counts purchases per product and adds an order among them.
 */
import { act } from '../../activity/base/act';
import { activityLine } from '../../activity/base/activityLine';
import { ActivityMgr } from '../../activity/base/ActivityMgr';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { claimBy, goal, type GoalLine } from '../../common/claim/GoalLine';
import { GlobalUtil } from '../../common/GlobalUtil';
import { Activity_KaifuDirectUpgrade, Activity_KaifuExclusiveRechargeGift } from '../../ids/activities';
import { NetMsg_ACTIVITY_onDailyBigGiftRwd } from '../../ids/netMessages';
import { RechargeMgr } from '../recharge/RechargeMgr';
import { DirectUpgradeCfg } from './DirectUpgradeCfg';
import { EverydayBigGiftCfg } from './EverydayBigGiftCfg';
import { ExclusiveRechargeGiftCfg } from './ExclusiveRechargeGiftCfg';

const today = (): number => KaifuActivityMgr.ins().getOpenServerDays();
const dailyRmb = (): number => RechargeMgr.ins().getDailyRmb();

/** The gift of the day, which goes by the player's level. */
export const everydayBigGift: GoalLine = {
  // A missing id becomes an empty list and a single id a list of one, since `flat` dissolves the
  // inner empty array.
  ids: () => [EverydayBigGiftCfg.ins().getId() ?? []].flat(),
  state: () =>
    goal(dailyRmb(), GlobalUtil.ins().getValue('daily_big_gift_recharge_money') || undefined, ActivityMgr.ins().getIsGetDailyBigGift() === 1),
  reward: () => EverydayBigGiftCfg.ins().getReward(),
  claim: () => claimBy(NetMsg_ACTIVITY_onDailyBigGiftRwd, undefined),
};

/** The gifts of the server's first days, one on each. */
export const directUpgrade: GoalLine = activityLine(act(Activity_KaifuDirectUpgrade), {
  ids: () =>
    DirectUpgradeCfg.ins()
      .getAllIds()
      .filter((day) => day === today()),
  have: dailyRmb,
  need: (day) => DirectUpgradeCfg.ins().getMoney(day),
  reward: (day) => DirectUpgradeCfg.ins().getReward(day),
});

/**
 * The order of the chain goes by the size of these ids, not by their place in the list.
 */
const products = (): readonly number[] => ExclusiveRechargeGiftCfg.ins().getRechargeIds();
/** The gift is the next one: each waits for the one before it. */
const isNext = (id: number): boolean => products().every((one) => one >= id || RechargeMgr.ins().isInExclusiveRechargeGift(one));
/** A gift for each of certain products. */
export const exclusiveRecharge: GoalLine = {
  ids: products,
  // A gift whose turn has not come gets no goal at all, so its purchases don't help yet. With
  // products 5 and 6 both bought, 6 becomes ready only once the gift for 5 is taken.
  state: (id) => goal(RechargeMgr.ins().getExclusiveRechargeCnt(id), isNext(id) ? 1 : undefined, RechargeMgr.ins().isInExclusiveRechargeGift(id)),
  reward: (id) => ExclusiveRechargeGiftCfg.ins().getRewards(id),
  claim: (id) => act(Activity_KaifuExclusiveRechargeGift).claim(id),
};
