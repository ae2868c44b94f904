import { SN } from '../../boot/SN';
import { askWhile, type Question } from '../../common/tip/confirm';
import { attrName } from '../../common/uiFormat';
import { AttrType_Gold, AttrType_GoldBind } from '../../ids/attrTypes';
import type { SceneNode } from '../../platform/SceneNode';
import { payMoney } from '../pay';
import { type Goods, leftOf } from './goods';
import type { ShopBaseCfg } from './ShopBaseCfg';

interface Sale {
  cfg: Pick<ShopBaseCfg, 'getPrice' | 'getAttrType'>;
  /** What the shop offers at this moment. */
  goods: () => readonly Goods[];
  buy: (goods: Goods) => void;
}
/** By attribute types. */
type Sums = ReadonlyMap<number, number>;

/** Asks whether the player takes all that is left. */
export function buyAll(asker: SceneNode, sale: Sale): void {
  askWhile(asker, () => questionOf(sale));
}
function questionOf({ cfg, goods, buy }: Sale): Question | void {
  const left = goods().filter((one) => leftOf(one) > 0);
  const sums = new Map<number, number>();
  for (const one of left) {
    const money = cfg.getAttrType(one.id) || AttrType_Gold;
    sums.set(money, (sums.get(money) ?? 0) + cfg.getPrice(one.id) * leftOf(one));
  }
  if (![...sums.values()].some(Boolean)) return;
  return { msg: textOf(sums), confirmFunc: () => payAll(sums, () => left.forEach(buy)) };
}
/** `send` runs if there is enough of each currency. */
const payAll = (sums: Sums, send: () => void): void =>
  [...sums].reduce(
    (next, [money, sum]) =>
      () =>
        payMoney(money, sum, next),
    send,
  )();

const names: Readonly<Record<number, string>> = { [AttrType_Gold]: 'gold', [AttrType_GoldBind]: 'goldBind2' };
/** The text speaks of gold; where the goods cost something else too, each sum has its name. */
function textOf(sums: Sums): string {
  const text = SN.GS('resident_mystery_all_buy_tip');
  const [[money, sum]] = sums;
  if (sums.size === 1 && money === AttrType_Gold) return text.replace('GOLD', String(sum));
  const nameOf = (type: number): string => (names[type] ? SN.GS(names[type]) : attrName(type));
  const parts = [...sums].map(([type, amount]) => amount + nameOf(type));
  return text.replace(`GOLD${nameOf(AttrType_Gold)}`, 'GOLD').replace('GOLD', parts.join('、'));
}
