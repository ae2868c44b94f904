/*
 * Turns today's recharges into a line of claimable gifts, one for each tier that has a gift today.
 * `giftOf` picks between two sources, depending on whether the opening activity runs, and the
 * line's ids, state, reward and claim all go through it, so they agree on the source. Nothing is
 * cached here: each lookup asks the managers again.
 */
import { act } from '../../activity/base/act';
import { ActivityMgr } from '../../activity/base/ActivityMgr';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { SN } from '../../boot/SN';
import { type Claim, claimBy, type ClaimState, goal, type GoalLine } from '../../common/claim/GoalLine';
import type { RewardList } from '../../common/item/records';
import { Activity_KaifuDailyRecharge } from '../../ids/activities';
import { NetMsg_ACTIVITY_EverydayRechargeRwd } from '../../ids/netMessages';
import { RechargeMgr } from '../recharge/RechargeMgr';
import { VipUtil } from '../recharge/VipUtil';
import { DailyRechargeCfg } from './DailyRechargeCfg';
import { EverydayRechargeCfg } from './EverydayRechargeCfg';

/** Yuan recharged today, each with a reward of its own. */
export const TIERS: readonly number[] = [1, 48, 100];

interface Gift {
  reward: RewardList;
  taken: boolean;
  claim: Claim;
}
/** In the server's first days the gifts stand in a table, later the server names them. `undefined`: the tier has none today. */
function giftOf(tier: number): Gift | undefined {
  return act(Activity_KaifuDailyRecharge).isOpen() ? openingGift(tier) : everydayGift(tier);
}
function openingGift(tier: number): Gift | undefined {
  const day = KaifuActivityMgr.ins().getOpenServerDays();
  const id = DailyRechargeCfg.ins().getId(day, tier);
  if (id === undefined) return undefined;
  return {
    reward: DailyRechargeCfg.ins().getReward(day, tier) ?? [],
    taken: KaifuActivityMgr.ins().isInEverydayCharge(id),
    claim: act(Activity_KaifuDailyRecharge).claim(id),
  };
}
function everydayGift(tier: number): Gift | undefined {
  // The server's ids match `TIERS` by place: with [1, 2, 3], tier 48 stands at place 1 and gets
  // gift 2. A missing id or 0 means no gift.
  const giftId = ActivityMgr.ins().getEverydayRechargeGiftId()[TIERS.indexOf(tier)];
  if (!giftId) return undefined;
  return {
    reward: EverydayRechargeCfg.ins().getReward(giftId),
    taken: ActivityMgr.ins().isInEverydayRechargeGift(giftId),
    claim: claimBy(NetMsg_ACTIVITY_EverydayRechargeRwd, { giftId }),
  };
}

export const isTierTaken = (tier: number): boolean => !!giftOf(tier)?.taken;
/** The tiers of the daily recharge and their gifts. */
export const dailyRecharge: GoalLine = {
  ids: () => TIERS.filter(giftOf),
  state(tier): ClaimState {
    const gift = giftOf(tier);
    // Without a gift the amount needed is `undefined`, not the tier, which recharges could reach.
    return goal(RechargeMgr.ins().getDailyRmb(), gift && tier, !!gift?.taken);
  },
  reward: (tier) => giftOf(tier)?.reward ?? [],
  text: (tier) => SN.GS('daily_recharge_tier').replace('NUM', String(tier)),
  // A tier without a gift yields a function that does nothing, so callers can run the result in
  // either case.
  claim: (tier) => giftOf(tier)?.claim ?? (() => {}),
  below: VipUtil.openRechargeUI,
  weights: { taken: 1000 },
};
