/*
 * Answers what panels ask about books: which one a xiantong wears, which are spare, and how a book
 * or the gain of a set is written. Nothing is stored here; each call reads the managers and tables
 * again, so a panel has to call once more after a change. The ids of worn books come from
 * XianTongMiJiMgr and the books themselves from XianTongBagMgr.
 */
import { FuncUtil } from '../../../app/FuncUtil';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { EquipSrc_Miji } from '../../../common/item/equipSrc';
import type { ItemCell } from '../../../common/item/ItemCell';
import type { BagItem } from '../../../common/item/records';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { Func_MijiFight } from '../../../ids/functions';
import { Panel_XiantongMijiComposeUI } from '../../../ids/panels';
import type { Label } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { XianTongBagMgr } from '../XianTongBagMgr';
import { Miji_Attr } from '../XiantongCfg';
import { XianTongMiJiMgr } from '../XianTongMiJiMgr';
import { MijiFightMgr } from './MijiFightMgr';
import { XiantongMijiCfg } from './XiantongMijiCfg';
import { XiantongMijiJibanCfg } from './XiantongMijiJibanCfg';

/** Its name with its level, unless that is 0. */
export const bookName = ({ itemId, lv }: Pick<BagItem, 'itemId' | 'lv'>): string => XiantongMijiCfg.ins().getMijiName(itemId) + (lv ? `+${lv}` : '');

/** The book of that kind that the xiantong wears. */
export function wornBook(xiantongId: number, mijiType: number): BagItem | undefined {
  // A worn id without a book in the bag becomes an empty list, which flatMap drops, so the search
  // below meets real books only.
  const books = XianTongMiJiMgr.ins()
    .getEquipedIds(xiantongId)
    .flatMap((uid) => XianTongBagMgr.ins().getItemById(uid) ?? []);
  // Undefined when no worn book is of this kind; if several were, the first in the order of the
  // worn ids would win.
  return books.find(({ itemId }) => XiantongMijiCfg.ins().getMijiType(itemId) === mijiType);
}
/** Books that nobody wears; those to spend come first. */
export const spareBooks = (): BagItem[] =>
  XianTongBagMgr.ins()
    .getUpgradeItemList()
    .filter(({ equipSrc }) => equipSrc === EquipSrc_Miji);

interface WornBook {
  mijiComp: ItemCell;
  nameLabel: Label;
  fcComp: FcCell;
}
/** Only books of attributes have a capacity. */
export function showWornBook({ mijiComp, nameLabel, fcComp }: WornBook, book: BagItem | undefined): void {
  const cfg = XiantongMijiCfg.ins();
  // Visibility is set on every call, with or without a book, so controls that were hidden for an
  // empty place come back for the next book.
  show(!!book, nameLabel);
  show(!!book && cfg.getMijiType(book.itemId) === Miji_Attr, fcComp);
  // The label and the capacity keep their old contents here, which does not show because both were
  // hidden above.
  if (!book) return UIUtil.initXiantongMijiItem1(mijiComp);
  UIUtil.initXiantongMijiItem(mijiComp, book.itemId, book.lv);
  nameLabel.text = bookName(book);
  nameLabel.textColor = UIUtil.getQualityColorDCBG(cfg.getMijiQuality(book.itemId));
  UIUtil.setFcComp2(fcComp, cfg.getMijiFc(book.itemId, book.lv));
}

/** Books are made of fragments, which are won from others. */
export function openPlunder(): void {
  if (!FuncUtil.checkFuncOpen(Func_MijiFight)) return;
  if (!MijiFightMgr.ins().getMijiIds().length) SN.AMTK('xiantong_miji_have_not_frag');
  else openPanel(Panel_XiantongMijiComposeUI);
}

/** What a set of books gives. Shares are whole per cent in its table. */
export function jibanAttrs(jibanId: number): string[] {
  // A share of 4.6 becomes "5%", while a plain value of 4.6 stays "4.6".
  const valueOf = (attrType: number, value: number): string => (UIUtil.checkAttrTypeProportion(attrType) ? `${Math.round(value)}%` : String(value));
  return XiantongMijiJibanCfg.ins()
    .getMijiJibanAttrList(jibanId)
    .map(([attrType, value]) => `${UIUtil.attrName(attrType)}+${valueOf(attrType, value)}`);
}
/**
 * Two spaces follow each entry, the last one too; a set without attributes gives an empty text.
 */
export const jibanAttrText = (jibanId: number): string =>
  jibanAttrs(jibanId)
    .map((attr) => `${attr}  `)
    .join('');
