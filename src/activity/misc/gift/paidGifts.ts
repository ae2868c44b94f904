/*
 * Describes packs bought with money as claim lines, so that claiming one starts a payment instead
 * of asking the server for a reward. A pack is taken once its manager lists it as bought, ready on
 * its days and locked otherwise. Both lines share the helpers for state and purchase and differ in
 * their tables and texts.
 */
import { SN } from '../../../boot/SN';
import type { Claim, ClaimState, GoalLine } from '../../../common/claim/GoalLine';
import { fillMarkup } from '../../../common/fillMarkup';
import { Activity_KaifuRebateGift } from '../../../ids/activities';
import { payRecharge } from '../../../shop/pay';
import { dayOf } from '../../base/ActivityTimes';
import { QiguoCfg } from './QiguoCfg';
import { QiguoMgr } from './QiguoMgr';
import { RebateGiftCfg } from './RebateGiftCfg';
import { RebateGiftMgr } from './RebateGiftMgr';
import { RebateGiftUtil } from './RebateGiftUtil';

/** Packs that money buys once each, on their days. */
export interface PaidGifts extends GoalLine {
  /** Yuan. */
  price(id: number): number;
}
const weights = { taken: 100_000 };
/**
 * Taken is asked first, so a bought pack stays taken when its days are over.
 */
const stateOf = (taken: boolean, isSold: boolean): ClaimState => (taken ? 'taken' : isSold ? 'ready' : 'locked');
const buy =
  (rechargeId: number | undefined): Claim =>
  () =>
    payRecharge(rechargeId);

export const rebateGifts: PaidGifts = {
  ids: () => RebateGiftCfg.ins().getAllIds(),
  // A pack without an opening day counts as day 0 and is never locked; the others stay on sale
  // from their day on.
  state: (id) => stateOf(RebateGiftMgr.ins().getGifts().includes(id), (RebateGiftCfg.ins().getOpenDay(id) ?? 0) <= dayOf(Activity_KaifuRebateGift)),
  reward: (id) => RebateGiftCfg.ins().getReward(id),
  price: (id) => RebateGiftCfg.ins().getPrice(id),
  text(id) {
    const cfg = RebateGiftCfg.ins();
    const util = RebateGiftUtil;
    const prices = `${util.getOldPriceStr(cfg.getOldPrice(id))}  ${util.getNowPriceStr(cfg.getPrice(id))}`;
    // The opening day is shown only while the pack still waits for it.
    const day = rebateGifts.state(id) === 'locked' ? `  ${util.getOpenDayStr(cfg.getOpenDay(id) ?? 0)}` : '';
    return `${prices}${day}<br>${util.getRebateStr(cfg.getRebate(id))}  ${util.getGoldStr(cfg.getRebateGold(id))}`;
  },
  claim: (id) => buy(RebateGiftCfg.ins().getRechargeId(id)),
  weights,
};

export const treeGifts: PaidGifts = {
  ids: () => QiguoCfg.ins().getAllIdsBayPlan(),
  state: (id) => stateOf(QiguoMgr.ins().isGot(id), QiguoCfg.ins().isOn(id)),
  reward: (id) => QiguoCfg.ins().getReward(id),
  price: (id) => QiguoCfg.ins().getPrice(id),
  text(id) {
    // Wrapping and flattening accept a list as well as a single day: 1 to 3 fills in 1 and 3, a
    // lone 5 fills both places, and a missing value leaves the text empty.
    const days = [QiguoCfg.ins().getOpenDay(id) || []].flat();
    const when = days.length ? fillMarkup(SN.GS('qiguo_open_days'), [days[0]!, days.at(-1)!]) : '';
    return `${QiguoCfg.ins().getDes(id)}<br>${when}`;
  },
  claim: (id) => buy(QiguoCfg.ins().getRechargeId(id)),
  weights,
};
