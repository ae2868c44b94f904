import { SN } from '../boot/SN';
import * as Attr from '../ids/attrTypes';
import type { BitmapLabel, Label } from '../platform/ui/controls';

/** From an attribute type to the type of the same attribute as a share. */
export const ATTRTYPE_BASE_TO_PROP = 100;
const LAST_BASE_ATTR = 60;
/** Attributes that are percentages by themselves. */
const PERCENT_ATTRS = new Set([
  Attr.AttrType_DmgAdd,
  Attr.AttrType_DmgDel,
  Attr.AttrType_CritAdd,
  Attr.AttrType_CritDel,
  Attr.AttrType_PvpAdd,
  Attr.AttrType_PvpDel,
  Attr.AttrType_PveAdd,
  Attr.AttrType_PveDel,
]);

/** Rounded down to at most two decimals, none that are zero; a number that is none shows as 0. */
function short(value: number, decimals = 2): string {
  const scaled = Number(((value || 0) * 10 ** decimals).toPrecision(15)); // 1.15 * 100 is a little less than 115
  return String(Math.floor(scaled) / 10 ** decimals);
}
/** Four digits are enough beside a unit. */
const inUnit = (value: number, unit: string): string => short(value, Math.abs(value) < 100 ? 2 : Math.abs(value) < 1000 ? 1 : 0) + SN.GS(unit);

/** 12345 is 1.23 of the unit for ten thousand; from a hundred million on in that unit. */
function inUnits(value: number, from: number): string {
  if (!Number.isFinite(value)) return '0';
  if (Math.abs(value) < from) return String(Math.floor(value));
  return Math.abs(value) < 1e8 ? inUnit(value / 1e4, 'wan') : inUnit(value / 1e8, 'yi');
}

/** Fighting capacity stays whole up to a million. */
export const getFcValueStr = (fc: number): string => inUnits(fc, 1e6);
export const getShortFcValueStr = (fc: number, threshold = 1e5): string => inUnits(fc, threshold);
export const getValueStr = (value: number): string => inUnits(value, 1e5);
/** For costs and scores, where the last digits matter longer. */
export const getValueStr2 = (value: number): string => inUnits(value, 1e6);

/** Tenths of the old price, as shops write it: 8 for 80 per cent. */
export function getShopDiscountStr(originalPrice: number, price: number): string {
  return originalPrice > 0 ? String(Math.max(Math.round((price / originalPrice) * 100) / 10, 0.1)) : '10';
}
/** A figure of a text: with up to two decimals, if it needs them. */
export const decimalStr = (value: number): string => short(value);
/** 0.125 is 12.5%. */
export const percentStr = (ratio: number): string => `${Math.round((ratio || 0) * 10000) / 100}%`;

/** Whether its values are ten thousandths: a percentage attribute, or a share of a plain one. */
export function checkAttrTypeProportion(attrType: number): boolean {
  if (PERCENT_ATTRS.has(attrType)) return true;
  return attrType > ATTRTYPE_BASE_TO_PROP && attrType <= ATTRTYPE_BASE_TO_PROP + LAST_BASE_ATTR;
}
export const attrName = (attrType: number): string => SN.GS(`attr_type_${attrType}`);
export function toAttrValStr(attrType: number, value: number): string {
  return checkAttrTypeProportion(attrType) ? `${short(value / 100)}%` : String(Math.floor(value || 0));
}

interface TypedValue {
  type: number;
  val: number;
}
/** One entry for each type, in the order in which the types first come. */
export function getCompAttrListArr(attrs: readonly TypedValue[]): TypedValue[] {
  const sums = new Map<number, number>();
  for (const { type, val } of attrs) sums.set(type, (sums.get(type) ?? 0) + val);
  return [...sums].map(([type, val]) => ({ type, val }));
}
export function attrList2Str(attrs: readonly (readonly number[])[], separator: string): string {
  return attrs.map(([type, value]) => `${attrName(type)}+${toAttrValStr(type, value)}`).join(separator);
}

/** A title word of the skins is a key of the texts. */
export const getTitleStr = (word: string): string => SN.GS(word);

export interface FcComp {
  fcLabel?: Label | BitmapLabel;
}
export function setFcComp(comp: FcComp | undefined, fc: number): void {
  if (comp?.fcLabel) comp.fcLabel.text = String(Math.floor(fc || 0));
}
/** For the narrow component, where large values are shortened. */
export function setFcComp2(comp: FcComp | undefined, fc: number): void {
  if (comp?.fcLabel) comp.fcLabel.text = getFcValueStr(fc);
}
