import { ShopUtil } from '../../../shop/base/ShopUtil';
import { dot, type DotRow } from '../rows';

/** All shops with a badge; that of the thanksgiving shop hangs under its festival tab. */
const shops = [1, 2, 3, 4, 5, 6, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 30, 38, 58, 59, 60, 61, 48, 7, 25, 26, 32, 34, 39, 44, 55, 57];

export const reg_allBaseShopUI = (): DotRow[] => shops.flatMap(reg_baseShopUI);
export const reg_baseShopUI = (shopId: number): DotRow[] => [dot('Dot_subShopBaseUI_buy', ShopUtil.shopId2DotType(shopId), shopId)];
