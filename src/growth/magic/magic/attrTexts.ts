import { type AttrForm, attrLines } from '../../../common/growth/attrLines';
import type { AttrPair, AttrPairs } from '../../../common/growth/fcSums';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { checkAttrTypeProportion, toAttrValStr } from '../../../common/uiFormat';

/** Attribute pairs from a list that names type and value. */
export const pairsOf = (attrs: readonly { k: number; v: number }[]): AttrPair[] => attrs.map(({ k, v }) => [k, v]);

/** A sum without the tail of digits that binary fractions give it. */
export const exactly = (value: number): string => String(Number(value.toPrecision(12)));

/** Magic does not round what its levels give. */
export const exactForm = (sep: string): AttrForm => ({
  sep,
  colour: GREEN_COLOR1_STR,
  valueText: (attrType, value) => (checkAttrTypeProportion(attrType) ? toAttrValStr(attrType, value) : exactly(value)),
});
export const attrText = (attrs: AttrPairs): string => attrLines(attrs, exactForm('+'));
