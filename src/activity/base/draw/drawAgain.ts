import { HefuLianyaoCfg } from '../../hefu/draw/HefuLianyaoCfg';
import * as Activity from '../../../ids/activities';
import { DrawCost_Gold, DrawCost_GoldBind } from '../../../ids/drawCosts';
import { GodEquipDiscoutUtil } from '../treasure/GodEquipDiscoutUtil';
import { TreasureMgr } from '../treasure/TreasureMgr';

/** Buttons under the prizes that draw again. */
export const againButtons = [
  'nTreasure1Btn',
  'nTreasure10Btn',
  'treasure10Btn',
  'treasure50Btn',
  'lucky10Btn',
  'lucky50Btn',
  'lianyao9Btn',
  'lianyao99Btn',
] as const;
export type AgainButton = (typeof againButtons)[number];
/** The refining pot: its prizes stay longer, the best come first, and they wait in a bag of its own. */
const lianyao: readonly number[] = [Activity.Activity_HefuLianyao, Activity.Activity_WonderfulHefuLianyao, Activity.Activity_FestivalHefuLianyao];
export const isLianyao = (activityId: number): boolean => lianyao.includes(activityId);

interface Again {
  count: number;
  /** The price; nothing for a draw that is not sold. */
  price: number | undefined;
  /** The attribute type that pays; unless told, the one that has paid for the first draw. */
  currency?: number;
}
const many: readonly AgainButton[] = ['treasure50Btn', 'lucky50Btn', 'lianyao99Btn'];
const few: readonly AgainButton[] = ['treasure10Btn', 'lianyao9Btn'];

/** Gold for the dial of the god equipment is less while its discount runs; all other draws but those of the refining pot go by the prices of the treasure wheel. */
const pricesOf = (activityId: number, costType: number): typeof GodEquipDiscoutUtil | TreasureMgr =>
  activityId === Activity.Activity_TreasureGodEquipDial && costType === DrawCost_Gold && GodEquipDiscoutUtil.isOpenDiscountActivity()
    ? GodEquipDiscoutUtil
    : TreasureMgr.ins();
export function againBy(button: AgainButton, activityId: number, costType: number): Again {
  if (isLianyao(activityId) && few.includes(button)) return lianyaoDraw(9, 1);
  if (isLianyao(activityId) && many.includes(button)) return lianyaoDraw(99, 2);
  const prices = pricesOf(activityId, costType);
  if (button === 'treasure50Btn' || button === 'lucky50Btn') return { count: 50, price: prices.getTreasureFiftyTimesCost() || undefined };
  if (button === 'nTreasure1Btn') return { count: 1, price: prices.getTreasureOneTimeCost() || undefined };
  return { count: 10, price: prices.getTreasureTenTimesCost() || undefined };
}
function lianyaoDraw(count: number, place: number): Again {
  const cfg = HefuLianyaoCfg.ins();
  const [currency, price] = cfg.getLianyaoCost(cfg.getLianyaoCountIds()[place] ?? 0) ?? [];
  return { count, price, currency };
}

interface Offer {
  buttons: readonly AgainButton[];
  /** The item that pays for a draw in place of gold. */
  voucher?: () => number;
  /** The most draws that it pays for at once; any number if left out. */
  voucherDraws?: number;
}
const buttons: readonly AgainButton[] = ['treasure10Btn', 'treasure50Btn'];
const treasure: Offer = { buttons, voucher: () => TreasureMgr.ins().getTreasureVoucherId(), voucherDraws: 1 };
const lucky: Offer = { buttons: ['lucky10Btn', 'lucky50Btn'], voucher: () => TreasureMgr.ins().getShenyinVoucherId() };
const pot: Offer = { buttons: ['lianyao9Btn', 'lianyao99Btn'], voucher: () => HefuLianyaoCfg.ins().getLianyaoItemId() };
const offers: Readonly<Record<number, Offer>> = {
  [Activity.Activity_Treasure2001]: treasure,
  [Activity.Activity_WonderfulTreasure]: treasure,
  [Activity.Activity_TreasureLuckyDial]: lucky,
  [Activity.Activity_WonderfulLuckyDial]: { buttons: lucky.buttons },
  [Activity.Activity_TreasureGodEquipDial]: { buttons, voucher: () => TreasureMgr.ins().getGodEquipVoucherId() },
  ...Object.fromEntries(lianyao.map((id) => [id, pot])),
};

/** The draw that the list of prizes offers again: the one that was bought, if this list knows its price. */
export function offerOf(activityId: number, costType: number, count: number): Offer {
  const offer = offers[activityId];
  if (!offer || (costType !== DrawCost_Gold && costType !== DrawCost_GoldBind)) return { buttons: [] };
  if (isLianyao(activityId)) return offer;
  if (costType === DrawCost_GoldBind) return { buttons: offer.buttons.slice(0, 1) };
  return count === 1 ? { ...offer, buttons: ['nTreasure1Btn', 'nTreasure10Btn'] } : offer;
}
