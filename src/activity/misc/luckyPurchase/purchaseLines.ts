import { SN } from '../../../boot/SN';
import { claimBy, goal, type GoalLine } from '../../../common/claim/GoalLine';
import { fillMarkup } from '../../../common/fillMarkup';
import { NetMsg_LUCKYPURCHASENEW_BuyTimesGet, NetMsg_LUCKYPURCHASENEW_RechargeGet } from '../../../ids/netMessages';
import { LuckyPurchaseNewCfg } from './LuckyPurchaseNewCfg';
import { LuckyPurchaseNewMgr } from './LuckyPurchaseNewMgr';

const mgr = (): LuckyPurchaseNewMgr => LuckyPurchaseNewMgr.ins();
/** Sort weights beyond all row ids: rewards that can be claimed first, taken ones last. */
const weights = { ready: -1e6, taken: 1e6 };

/** Rewards for the number of purchases. */
export const buyRewards: GoalLine = {
  ids: () => LuckyPurchaseNewCfg.ins().getBRIds(),
  state: (id) => goal(mgr().getBuyTimes(), LuckyPurchaseNewCfg.ins().buyRewards.cell(id, 'count'), mgr().isGotBR(id)),
  reward: (id) => LuckyPurchaseNewCfg.ins().buyRewards.cell(id, 'reward') ?? [],
  text(id) {
    const need = LuckyPurchaseNewCfg.ins().buyRewards.cell(id, 'count') ?? 0;
    return fillMarkup(SN.GS('lucky_purchase_buy_goal'), [Math.min(mgr().getBuyTimes(), need), need]);
  },
  claim: (id) => claimBy(NetMsg_LUCKYPURCHASENEW_BuyTimesGet, { id }),
  below: () => {}, // the greyed button is still heard
  weights,
};
const rmbOf = (id: number): number | undefined => LuckyPurchaseNewCfg.ins().rechargeRewards.cell(id, 'count');
/** Rewards for what was recharged on this day. */
export const rechargeRewards: GoalLine & { shortDesc(id: number): string } = {
  ids: () => LuckyPurchaseNewCfg.ins().getRRIds(),
  state: (id) => goal(mgr().getRechargeNum(), rmbOf(id), mgr().isGotRR(id)),
  reward: (id) => LuckyPurchaseNewCfg.ins().rechargeRewards.cell(id, 'reward') ?? [],
  text: (id) => fillMarkup(SN.GS('lucky_purchase_recharge_goal'), [rmbOf(id) ?? 0]),
  /** What is still missing, in words. */
  shortDesc: (id) => fillMarkup(SN.GS('lucky_purchase_recharge_missing'), [(rmbOf(id) ?? 0) - mgr().getRechargeNum()]),
  claim: (id) => claimBy(NetMsg_LUCKYPURCHASENEW_RechargeGet, { id }),
  weights,
};
