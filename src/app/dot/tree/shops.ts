import { Badge } from '../../../ids/badges';
import * as Shop from '../../../ids/shops';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { comp, dot, type DotRow } from '../rows';

/** Shops with a badge for what the player can buy, besides the equipment shops. The one of the thanksgiving shop hangs below its tab in the festival hub. */
const shops = [
  Shop.Shop_Gold,
  Shop.Shop_GoldBind,
  Shop.Shop_Pet,
  Shop.Shop_Partner,
  Shop.Shop_Dress,
  Shop.Shop_Prestige,
  Shop.Shop_Escort,
  Shop.Shop_Quiz,
  Shop.Shop_Material,
  Shop.Shop_Arena,
  Shop.Shop_ArenaWelfare,
  Shop.Shop_XiaoLeiYinSi,
  Shop.Shop_Guild,
  Shop.Shop_GuildWelfare,
  Shop.Shop_DailyBoss,
  Shop.Shop_PublicBoss,
  Shop.Shop_Treasure,
  Shop.Shop_ShenyinDial,
  Shop.Shop_Faxiang,
  Shop.Shop_Xingjun,
  Shop.Shop_Xiantong,
  Shop.Shop_Tianxian,
  Shop.Shop_Fly,
  Shop.Shop_Friendship,
  Shop.Shop_TXDY,
  Shop.Shop_Demon,
  Shop.Shop_TSLX,
  Shop.Shop_XLSL,
  Shop.Shop_Expedition,
  Shop.Shop_Yaowangta,
  Shop.Shop_Yaoshendian,
  Shop.Shop_KFBZ,
];

export const reg_allBaseShopUI = (): DotRow[] => [
  ...shops.flatMap(reg_baseShopUI),
  comp(Badge.EquipShop, [...reg_baseShopUI(Shop.Shop_GoldEquip), dot('Dot_equipShopUI_subEquipShopUI_getSourceBtn')]),
  comp(Badge.AwakeEquipShop, [dot('Dot_equipShopUI_subAwakeEquipShopUI_getSourceBtn')]),
];
export const reg_baseShopUI = (shopId: number): DotRow[] => [dot('Dot_subShopBaseUI_buy', ShopUtil.shopId2DotType(shopId), shopId)];
