/*
 * Turns neidans, attributes and prices into the texts and pictures that the panels share. Some
 * functions return strings, others write straight into the labels and cells they are given.
 * Strings that went through gain() carry colour markup, so they belong in htmlText and not in
 * text.
 */
import { SN } from '../../boot/SN';
import type { AttrPair } from '../../common/growth/fcSums';
import type { Price } from '../../common/growth/Line';
import { showHeld } from '../../common/growth/showHeld';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { draw, drawQuality, show } from '../../common/item/cellParts';
import type { ItemCellLike } from '../../common/item/records';
import * as UIUtil from '../../common/UIUtil';
import type { Image, Label } from '../../platform/ui/controls';
import type { Neidan, NeidanBaseCfg } from './NeidanBaseCfg';
import { GAIN_COLOUR } from './values';

/**
 * Stage 2 is written as +2 after the name; stage 0 adds nothing.
 */
export const neidanName = (cfg: NeidanBaseCfg, { itemId, stage }: Neidan): string => cfg.getNeidanName(itemId) + (stage > 0 ? `+${stage}` : '');
export function showNeidan(cell: ItemCellLike, cfg: NeidanBaseCfg, itemId: number): void {
  draw(cell, { icon: cfg.getNeidanIconUrl(itemId) });
  drawQuality(cell, cfg.getNeidanQuality(itemId));
}

/** Markup. */
export const gain = (text: string): string => UIUtil.fontTag(GAIN_COLOUR, text);
/**
 * Pairs whose attribute type is 0 are left out.
 */
export const attrLines = (attrs: readonly AttrPair[]): string[] =>
  attrs.filter(([attrType]) => attrType).map(([attrType, value]) => `${UIUtil.attrName(attrType)}+${gain(UIUtil.toAttrValStr(attrType, value))}`);
/** Writes the lines one below the other; without any, "none" stands there. */
export function fillLines(labels: readonly Label[], lines: readonly string[]): void {
  // Lines that are all empty count as none. Labels left over are emptied, so no text of an earlier
  // neidan remains.
  const shown = lines.some(Boolean) ? lines : [SN.GS('wu')];
  labels.forEach((label, i) => (label.htmlText = shown[i] ?? ''));
}
/** Shows what the player has of each item, and how much the step takes. */
export function showPrice(imgs: readonly Image[], labels: readonly Label[], price: Price): void {
  // The labels lead, not the price: with three labels and a price of two items, the third is
  // hidden. A label without a picture of its own still gets its numbers.
  labels.forEach((label, i) => {
    show(!!price[i], imgs[i], label);
    if (!price[i]) return;
    const [itemId, need] = price[i];
    if (imgs[i]) imgs[i].source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(label, BagMgr.ins().getItemCountByItemId(itemId), need);
  });
}
