import { Badge } from '../../../ids/badges';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { comp, dot, type DotRow } from '../rows';

/** Shops with a badge; the tabs of the equipment shops have one for what can be traded in, too; that of the thanksgiving shop hangs under its festival tab. */
const shops = [1, 2, 3, 4, 5, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 30, 38, 58, 59, 60, 61, 48, 7, 25, 26, 32, 34, 39, 44, 55, 57];

export const reg_allBaseShopUI = (): DotRow[] => [
  ...shops.flatMap(reg_baseShopUI),
  comp(Badge.EquipShop, [...reg_baseShopUI(6), dot('Dot_equipShopUI_subEquipShopUI_getSourceBtn')]),
  comp(Badge.AwakeEquipShop, [dot('Dot_equipShopUI_subAwakeEquipShopUI_getSourceBtn')]),
];
export const reg_baseShopUI = (shopId: number): DotRow[] => [dot('Dot_subShopBaseUI_buy', ShopUtil.shopId2DotType(shopId), shopId)];
