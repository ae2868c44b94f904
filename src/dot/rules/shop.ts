import { rule } from '../../app/dot/rule';
import { GlobalUtil } from '../../common/GlobalUtil';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_MysteryShop } from '../../ids/functions';
import { heldFor, isUnlocked } from '../../shop/base/goods';
import { ResidentMysteryShopCfg } from '../../shop/base/ResidentMysteryShopCfg';
import { ResidentMysteryShopMgr } from '../../shop/base/ResidentMysteryShopMgr';
import { ShopMgr } from '../../shop/base/ShopMgr';

/** What tells that the player has more to spend in a shop. */
const currencyEvents: Readonly<Record<number, number>> = {
  7: Dot.DotEvent_ShopCurrency_7,
  12: Dot.DotEvent_ShopCurrency_12_13,
  13: Dot.DotEvent_ShopCurrency_12_13,
  32: Dot.DotEvent_ShopCurrency_32,
  58: Dot.DotEvent_ShopCurrency_58_61,
  59: Dot.DotEvent_ShopCurrency_58_61,
  60: Dot.DotEvent_ShopCurrency_58_61,
  61: Dot.DotEvent_ShopCurrency_58_61,
};

/** Goods of which only some may be bought, and which the player can buy now. */
function canBuyLimited(shopId: number): boolean {
  const cfg = ShopMgr.getCfg(shopId);
  const mgr = ShopMgr.getMgr(shopId);
  if (!mgr.isShopListValid()) return false;
  const wanted = (id: number): boolean => cfg.getVisible(id) && cfg.getCondCount(id) >= 0 && isUnlocked({ id, shopId }) && mgr.getLave(id) > 0;
  return cfg.getAllItemCnfIds().some((id) => wanted(id) && cfg.getGoldCost(id) > 0 && heldFor({ id, shopId }) >= cfg.getGoldCost(id));
}

/** `act`: the activity in whose hub the shop stands. */
export const Dot_subShopBaseUI_buy = rule((shopId: number, act?: number) => ({
  act,
  events: [Dot.DotEvent_ShopListChange, Dot.DotEvent_ShopCondChange, ...(currencyEvents[shopId] ? [currencyEvents[shopId]] : [])],
  own: [shopId],
  test: () => canBuyLimited(shopId),
}));

/** A refresh of the mystery shop costs nothing. */
export const Dot_mainTownUI_mysteryShopUI_free = rule(
  () => ({
    func: Func_MysteryShop,
    events: [Dot.DotEvent_mainTownUI_mysteryShopUI_free, Dot.DotEvent_KaifuTime],
    test: () => {
      const used = ResidentMysteryShopMgr.ins().getCurTimes();
      const free = GlobalUtil.ins().getValue('mystery_free_refresh_cnt');
      return used - free !== ResidentMysteryShopCfg.ins().getMaxRefreshCount() && used < free;
    },
  }),
  Badge.MysteryShopFree,
);
