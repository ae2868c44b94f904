import { SN } from '../../../boot/SN';
import type { AttrPair } from '../../../common/growth/fcSums';
import { isCovered } from '../../../common/growth/Line';
import { BagMgr } from '../../../common/item/BagMgr';
import { askWhile } from '../../../common/tip/confirm';
import type { SceneNode } from '../../../platform/SceneNode';
import { RoleMgr } from '../../../role/RoleMgr';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import type { RowLocks } from './RowLocks';

const BEST_GRADE = 5;

/** What a reader knows of attributes that are rolled. */
export interface XilianTable {
  getXilianMaxAttrVal(attrType: number): number;
  /** The grade of a value, by its percentage of the highest one. */
  getXilianAttrColor(percent: number): number;
  /** From and to which percentage a grade goes. */
  getXilainRadom(grade: number): readonly number[];
  /** Gold for keeping so many rows. */
  getXilianCost(locked: number): number | undefined;
}

/** A thing whose attributes can be rolled anew; the player keeps the old ones or takes the new. */
export interface XilianLine {
  table: XilianTable;
  locks: () => RowLocks;
  /** By which the locks know it. */
  id: () => number;
  attrs: () => readonly AttrPair[];
  /** Of the last roll, until the player takes them. */
  newAttrs: () => readonly AttrPair[];
  itemId: () => number;
  itemCost: () => number;
  goldCost: () => number;
  /** The key of the question before a good new row is rolled away. */
  lossTip: string;
  /** Tells the player why not. */
  canRoll?: () => boolean;
  /** Sends the request; the locked rows ascend. */
  roll: (byGold: boolean, lockIndexes: number[]) => void;
}

/** The whole percentage of the highest value, rounded up. */
export function percentOf(table: XilianTable, [attrType, value]: AttrPair): number {
  return Math.ceil((100 * value) / (table.getXilianMaxAttrVal(attrType) || Infinity));
}

/** One more roll, for items or for gold, if the player can pay for it and for the locks. `asker`: the panel. */
export function rollAgain(asker: SceneNode, line: XilianLine, byGold: boolean): void {
  const gold = RoleMgr.ins().getGold() - (line.table.getXilianCost(line.locks().count) ?? Infinity);
  if (gold < 0 || (byGold && gold < (line.goldCost() || Infinity))) return VipUtil.openGoldNotEnougthTip();
  const itemId = line.itemId();
  const need = line.itemCost();
  if (!byGold && !isCovered([[itemId, need]]))
    return ShopUtil.openItemSrcOrBuyUI(itemId, Math.max(need - BagMgr.ins().getItemCountByItemId(itemId), 1));
  if (line.canRoll?.() === false) return;
  const send = (): void => line.roll(byGold, line.locks().rows);
  if (losesGoodRow(line)) askWhile(asker, () => ({ msg: SN.GS(line.lossTip), confirmFunc: send }), line.lossTip);
  else send();
}
function losesGoodRow({ table, locks, newAttrs }: XilianLine): boolean {
  const good = table.getXilainRadom(BEST_GRADE)[0] ?? Infinity;
  return newAttrs().some((attr, row) => !locks().has(row) && percentOf(table, attr) >= good);
}
