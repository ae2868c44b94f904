import { SN } from '../../../boot/SN';
import type { Claim, ClaimState, GoalLine } from '../../../common/claim/GoalLine';
import { Activity_KaifuQiguo, Activity_KaifuRebateGift } from '../../../ids/activities';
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
const stateOn = (day: number, [from, to = Infinity]: readonly number[], taken: boolean): ClaimState =>
  taken ? 'taken' : from <= day && day <= to ? 'ready' : 'locked';
const buy =
  (rechargeId: number | undefined): Claim =>
  () =>
    payRecharge(rechargeId);

export const rebateGifts: PaidGifts = {
  ids: () => RebateGiftCfg.ins().getAllIds(),
  state: (id) =>
    stateOn(dayOf(Activity_KaifuRebateGift), [RebateGiftCfg.ins().getOpenDay(id) ?? Infinity], RebateGiftMgr.ins().getGifts().includes(id)),
  reward: (id) => RebateGiftCfg.ins().getReward(id),
  price: (id) => RebateGiftCfg.ins().getPrice(id),
  text(id) {
    const cfg = RebateGiftCfg.ins();
    const util = RebateGiftUtil;
    const prices = `${util.getOldPriceStr(cfg.getOldPrice(id))}  ${util.getNowPriceStr(cfg.getPrice(id))}`;
    const day = rebateGifts.state(id) === 'locked' ? `  ${util.getOpenDayStr(cfg.getOpenDay(id) ?? 0)}` : '';
    return `${prices}${day}<br>${util.getRebateStr(cfg.getRebate(id))}  ${util.getGoldStr(cfg.getRebateGold(id))}`;
  },
  claim: (id) => buy(RebateGiftCfg.ins().getRechargeId(id)),
  weights,
};

export const treeGifts: PaidGifts = {
  ids: () => QiguoCfg.ins().getAllIdsBayPlan(),
  state: (id) => stateOn(dayOf(Activity_KaifuQiguo), QiguoCfg.ins().getOpenDay(id) ?? [Infinity], QiguoMgr.ins().isGot(id)),
  reward: (id) => QiguoCfg.ins().getReward(id),
  price: (id) => QiguoCfg.ins().getPrice(id),
  text(id) {
    const [from, to] = QiguoCfg.ins().getOpenDay(id) ?? [0, 0];
    const days = SN.GS('qiguo_open_days').replace('PARAM1', String(from)).replace('PARAM2', String(to));
    return `${QiguoCfg.ins().getDes(id)}<br>${days}`;
  },
  claim: (id) => buy(QiguoCfg.ins().getRechargeId(id)),
  weights,
};
