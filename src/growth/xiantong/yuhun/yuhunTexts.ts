/*
 * Holds the wording and drawing that the soul jade panels share, so that names, values and
 * capacity look alike in them. The functions keep no state and take what they need from their
 * arguments and the configuration. yuhunValue is the common base: both the attribute columns and
 * the suit lines format their numbers with it.
 */
import { SN } from '../../../boot/SN';
import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import { draw, drawQuality, write } from '../../../common/item/cellParts';
import type { ItemCellLike } from '../../../common/item/records';
import * as UIUtil from '../../../common/UIUtil';
import type { Label } from '../../../platform/ui/controls';
import { type AttrVal, toAttrPairs } from '../../aux2/attrVals';
import { XiantongYuhunCfg } from './XiantongYuhunCfg';

/**
 * Level 0 adds nothing to the name, while level 9 adds +9.
 */
export const yuhunName = (itemId: number, lv: number): string => XiantongYuhunCfg.ins().getYuhunName(itemId) + (lv > 0 ? `+${lv}` : '');
/**
 * The quality is looked up just when the caller leaves it out.
 */
export function showYuhunCell(cell: ItemCellLike, itemId: number, quality = XiantongYuhunCfg.ins().getYuhunQuality(itemId)): void {
  draw(cell, { icon: XiantongYuhunCfg.ins().getYuhunIconUrl(itemId) });
  drawQuality(cell, quality);
  // Empties both labels, so a caller that wants a count there has to write it afterwards.
  write(cell.cntLabel, '');
  write(cell.lvLabel, '');
}

/** Shares are kept in hundredths of a per cent. */
export const yuhunValue = (attrType: number, value: number): string =>
  UIUtil.checkAttrTypeProportion(attrType) ? `+${Math.round(value * 0.01)}%` : `+${Math.round(value)}`;
/** Names and values in columns of their own. */
export function fillYuhunAttrs(names: readonly Label[], values: readonly Label[], attrs: readonly AttrVal[]): void {
  // Labels past the last attribute are emptied, and attributes past the last label are not shown.
  names.forEach((label, i) => (label.text = attrs[i] ? UIUtil.attrName(attrs[i].attrType) : ''));
  values.forEach((label, i) => (label.text = attrs[i] ? yuhunValue(attrs[i].attrType, attrs[i].attrVal) : ''));
}
/** Shares add nothing. */
export const yuhunFc = (attrs: readonly AttrVal[]): number =>
  fcOfEach(toAttrPairs(attrs).filter(([attrType]) => !UIUtil.checkAttrTypeProportion(attrType)));

/** What two pieces of a suit give, and what six do; `mark` is put around that. */
export function suitLines(suitId: number, mark = (text: string): string => text): readonly [two: string, six: string] {
  const cfg = XiantongYuhunCfg.ins();
  const attr = ([attrType, value]: AttrPair): string => UIUtil.attrName(attrType) + yuhunValue(attrType, value);
  // Fills the number into the first NUM of the translated text, and marks the effect alone.
  const line = (pieces: number, effect: string): string => SN.GS('xiantong_yuhun_suit_effect').replace('NUM', String(pieces)) + mark(effect);
  // The effect of two pieces is a list of attributes, that of six the description of a skill.
  return [line(2, cfg.getYuhunTwoSuit(suitId).map(attr).join(',')), line(6, cfg.getYuhunSuitSkillDesc(cfg.getYuhunSuitSkillId(suitId)))];
}
