/*
 * Lights the buy dot of a shop and the dot for a free refresh of the mystery shop. The buy rule is
 * built per shop id: it works out which currencies the shop takes, adds the events of those
 * currencies to the two that concern the shop itself, and leaves the decision to a search through
 * the goods. The refresh rule compares the refreshes used with the free allowance.
 */
import { rule } from '../../app/dot/rule';
import { GlobalUtil } from '../../common/GlobalUtil';
import * as Attr from '../../ids/attrTypes';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_MysteryShop } from '../../ids/functions';
import { heldFor, isUnlocked } from '../../shop/base/goods';
import { ResidentMysteryShopCfg } from '../../shop/base/ResidentMysteryShopCfg';
import { ResidentMysteryShopMgr } from '../../shop/base/ResidentMysteryShopMgr';
import { isPaidIn, shopKinds, tokenItems } from '../../shop/base/shopKinds';
import { ShopMgr } from '../../shop/base/ShopMgr';

/** By currency, what tells that the player has more of it; of all others the shops hear by themselves. */
const moneyEvents: Readonly<Record<number, number>> = {
  [Attr.AttrType_Gold]: Dot.DotEvent_ActRechargeConsume,
  [Attr.AttrType_GuildContribute]: Dot.DotEvent_GuildContributeChange,
  [Attr.AttrType_BuddyPoints]: Dot.DotEvent_ShopCurrency_7,
  [Attr.AttrType_ArenaPoints]: Dot.DotEvent_ShopCurrency_12_13,
  [Attr.AttrType_XianYu]: Dot.DotEvent_ShopCurrency_32,
  [Attr.AttrType_FaxiangPoints]: Dot.DotEvent_ShopCurrency_58_61,
  [Attr.AttrType_XingjunPoints]: Dot.DotEvent_ShopCurrency_58_61,
  [Attr.AttrType_XiantongPoints]: Dot.DotEvent_ShopCurrency_58_61,
  [Attr.AttrType_TianxianPoints]: Dot.DotEvent_ShopCurrency_58_61,
};

/** Goods of which only some may be bought, and which the player can buy now. */
function canBuyLimited(shopId: number): boolean {
  // Config and manager are both picked by shop id; an invalid goods list ends the check before any
  // lave count is read from it.
  const cfg = ShopMgr.getCfg(shopId);
  const mgr = ShopMgr.getMgr(shopId);
  if (!mgr.isShopListValid()) return false;
  // A negative condition count rules an item out, while zero lets it pass.
  const wanted = (id: number): boolean => cfg.getVisible(id) && cfg.getCondCount(id) >= 0 && isUnlocked({ id, shopId }) && mgr.getLave(id) > 0;
  // Goods with a cost of zero never light the dot. Holding exactly the price is enough: at a cost
  // of 50, 50 held passes and 49 does not.
  return cfg.getAllItemCnfIds().some((id) => wanted(id) && cfg.getGoldCost(id) > 0 && heldFor({ id, shopId }) >= cfg.getGoldCost(id));
}

/** `act`: the activity in whose hub the shop stands. */
export const Dot_subShopBaseUI_buy = rule((shopId: number, act?: number) => {
  // A shop id without an entry falls back to money 0 instead of throwing on the destructuring.
  const { money = 0 } = shopKinds[shopId] ?? {};
  // Object.entries turns the numeric keys into strings, hence the Number. Several currencies share
  // one event, so a shop that takes two of those lists it twice.
  const paid = Object.entries(moneyEvents).filter(([attrType]) => isPaidIn(shopId, Number(attrType)));
  return {
    act,
    events: [Dot.DotEvent_ShopListChange, Dot.DotEvent_ShopCondChange, ...paid.map(([, event]) => event)],
    ...(money in tokenItems && { items: () => [GlobalUtil.ins().getValue(tokenItems[money]!)] }),
    own: [shopId],
    test: () => canBuyLimited(shopId),
  };
});

/** A refresh of the mystery shop costs nothing. */
export const Dot_mainTownUI_mysteryShopUI_free = rule(
  () => ({
    func: Func_MysteryShop,
    events: [Dot.DotEvent_mainTownUI_mysteryShopUI_free, Dot.DotEvent_KaifuTime],
    test: () => {
      const used = ResidentMysteryShopMgr.ins().getCurTimes();
      const free = GlobalUtil.ins().getValue('mystery_free_refresh_cnt');
      // With 3 free refreshes the dot can show at 2 used, and is off from 3 on.
      return used - free !== ResidentMysteryShopCfg.ins().getMaxRefreshCount() && used < free;
    },
  }),
  Badge.MysteryShopFree,
);
