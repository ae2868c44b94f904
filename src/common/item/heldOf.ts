import { Item_Gold, Item_GoldBind } from '../../ids/moneyItems';
import { RoleMgr } from '../../role/RoleMgr';
import { BagMgr } from './BagMgr';

/** How many of the item the player has, gold included. */
export function heldOf(itemId: number): number {
  if (itemId === Item_Gold) return RoleMgr.ins().getGold();
  return itemId === Item_GoldBind ? RoleMgr.ins().getGoldbind() : BagMgr.ins().getItemCountByItemId(itemId);
}
