import { Component, type Label } from '../../../platform/ui/controls';
import { GlobalUtil } from '../../../common/GlobalUtil';
import * as Activity from '../../../ids/activities';
import type { SceneNode } from '../../../platform/SceneNode';
import { WonderfulGodEquipDiscountCfg } from '../../wonderful/WonderfulGodEquipDiscountCfg';
import { act } from '../act';
import { KaifuActivityMgr } from '../KaifuActivityMgr';

/** In tenths of the full price. */
const OPENING_DISCOUNT = 7;
const FULL_PRICE = 1;
const sizes: Readonly<Record<number, string>> = { 1: 'one', 10: 'ten', 50: 'fifty' };

/** The activity that makes draws for god equipment cheaper: the first that runs; 0 for none. */
function running(): number {
  const discounts = [
    Activity.Activity_KaifuGodEquipDiscount_1111,
    Activity.Activity_WonderfulGodEquipDiscount,
    Activity.Activity_FestivalGodEquipDiscount,
  ];
  return discounts.find((id) => act(id).isOpen()) ?? 0;
}
function cost(count: number): number {
  const id = running();
  if (id === Activity.Activity_KaifuGodEquipDiscount_1111) return GlobalUtil.ins().getValue(`god_equip_treasure_${sizes[count]}_times_cost_discount`);
  return id ? WonderfulGodEquipDiscountCfg.ins().getCost(act(id).plan(), count) : 0;
}

/** Prices of the god equipment's dial while an activity lowers them. */
export class GodEquipDiscoutUtil {
  static isOpenDiscountActivity = (): boolean => running() > 0;
  /** The price of one draw in gold; 0 without a discount. */
  static getTreasureOneTimeCost = (): number => cost(1);
  static getTreasureTenTimesCost = (): number => cost(10);
  static getTreasureFiftyTimesCost = (): number => cost(50);
  /** In tenths of the full price; 1 without a discount. */
  static getDiscount(): number {
    const id = running();
    if (!id) return FULL_PRICE;
    const isPlain =
      id === Activity.Activity_KaifuGodEquipDiscount_1111 && !KaifuActivityMgr.ins().isActivityOpen(Activity.Activity_KaifuGodEquipRank);
    return isPlain ? OPENING_DISCOUNT : WonderfulGodEquipDiscountCfg.ins().getDiscount(act(id).plan());
  }
  /** A mark with the discount on something that is sold. */
  static addDiscountObj(container: SceneNode, x = 0, y = 0, discount = 8): void {
    const mark = new Component();
    mark.skinName = 'discountCompUISkin';
    mark.x = x;
    mark.y = y;
    container.addChild(mark);
    (mark.children[1] as Label).text = String(discount);
  }
}
