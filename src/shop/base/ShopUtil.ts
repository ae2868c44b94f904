import { UILayerMgr } from '../../app/UILayerMgr';
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import { AttrType_Gold, AttrType_GoldBind } from '../../ids/attrTypes';
import { Panel_ItemQuickBuy, Panel_ItemSource } from '../../ids/panels';
import { Shop_Gold, Shop_GoldBind } from '../../ids/shops';
import { ShopMgr } from './ShopMgr';

export const SOURCES_OF_GROWTH_ITEMS = 9;

/** What all shops share. pending: all but the badges and the way to a missing item */
export class ShopUtil {
  /** To where the item can be bought or found; the key's text floats when that is nowhere. */
  static openItemSrcOrBuyUI(itemId: number, buyCount = 1, stringKey = 'bag_item_not_enough'): void {
    const buy = (buyItemCostType: number): void => UILayerMgr.ins().loadUILayer(Panel_ItemQuickBuy, { itemId, buyCount, buyItemCostType });
    if (ShopMgr.getCfg(Shop_GoldBind).getIdByItemId(itemId)) buy(AttrType_GoldBind);
    else if (ShopMgr.getCfg(Shop_Gold).getIdByItemId(itemId)) buy(AttrType_Gold);
    else if (BagCfg.ins().getItemSrc(itemId).length) UILayerMgr.ins().loadUILayer(Panel_ItemSource, { itemId, itemSrcType: SOURCES_OF_GROWTH_ITEMS });
    else SN.AMTK(stringKey);
  }
  /** What the shops of the events sell, for their badges. */
  static reqAllPlayShopData(): void {}
  /** The badge of a shop's tab, -1 for a shop without one. */
  static shopId2DotType(shopId: number): number {
    return shopDots[shopId] ?? -1;
  }
}

// oxfmt-ignore
const shopDots: Readonly<Record<number, number>> = {
  1: 1028, 2: 1029, 3: 1030, 4: 1031, 5: 1032, 6: 1033, 7: 1034, 8: 1035, 9: 1036, 10: 1037, 11: 1038, 12: 1039, 13: 1040, 14: 1041,
  15: 1042, 16: 1043, 17: 1044, 18: 1045, 25: 1047, 26: 1048, 30: 1049, 32: 1050, 34: 1051, 38: 1052, 39: 1057, 44: 1058, 48: 1059,
  55: 1060, 57: 1061, 58: 1053, 59: 1054, 60: 1055, 61: 1056, 67: 980,
};
