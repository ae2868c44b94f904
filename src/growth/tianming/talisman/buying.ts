import { SN } from '../../../boot/SN';
import { BagMgr } from '../../../common/item/BagMgr';
import { Shop_Gold, Shop_GoldBind } from '../../../ids/shops';
import { RoleMgr } from '../../../role/RoleMgr';
import { ShopMgr } from '../../../shop/base/ShopMgr';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { VipUtil } from '../../../shop/recharge/VipUtil';

interface Purchase {
  itemId: number;
  need: number;
  /** The player has ticked that missing items be bought. */
  autoBuy: boolean;
  /** Bound gold may pay as well. */
  orBound?: boolean;
  /** Nobody asked just now: no place to get the items is offered. */
  quiet?: boolean;
}

/** Whether the server is to buy what is missing. Nothing when the step can't be paid, and the player sees why. */
export function autoCostOf({ itemId, need, autoBuy, orBound = false, quiet = false }: Purchase): boolean | undefined {
  const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
  if (missing <= 0) return false;
  const gold = ShopMgr.getCfg(Shop_Gold).getGoldCostByItemId(itemId);
  const bound = orBound ? ShopMgr.getCfg(Shop_GoldBind).getGoldbindCostByItemId(itemId) : undefined;
  if (!autoBuy || !(gold ?? bound)) {
    if (!quiet) ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    return undefined;
  }
  const canPay = (price: number | undefined, purse: number): boolean => price !== undefined && price * missing <= purse;
  if (canPay(gold, RoleMgr.ins().getGold()) || canPay(bound, RoleMgr.ins().getGoldbind())) return true;
  if (gold === undefined) SN.AMTK('role_goldbind_not_enough');
  else VipUtil.openGoldNotEnougthTip();
  return undefined;
}
