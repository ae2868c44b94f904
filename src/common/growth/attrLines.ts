import type { Image, Label } from '../../platform/ui/controls';
import { attrName, toAttrValStr } from '../uiFormat';
import { fontTag } from '../uiRichText';
import type { AttrPair, AttrPairs } from './fcSums';

/** How a panel writes an attribute. */
export interface AttrForm {
  /** Between name and value: "+", ": ", "：" ... */
  sep: string;
  /** The value's own colour, as the six digits of a font tag; a plus has it too. */
  colour?: string;
  /** For values that are not written as `toAttrValStr` does. */
  valueText?: (attrType: number, value: number) => string;
}
/** One attribute as markup. */
export function attrLine([attrType, value]: AttrPair, { sep, colour, valueText = toAttrValStr }: AttrForm): string {
  const [between, text] = sep === '+' ? ['', `+${valueText(attrType, value)}`] : [sep, valueText(attrType, value)];
  return attrName(attrType) + between + (colour ? fontTag(colour, text) : text);
}
/** A line for each attribute, by type; markup. */
export const attrLines = (attrs: AttrPairs, form: AttrForm): string =>
  [...attrs]
    .toSorted(([a], [b]) => a - b)
    .map((attr) => attrLine(attr, form))
    .join('\n');

interface Column extends AttrForm {
  /** An entry without a type leaves its label empty; otherwise the next one moves up. */
  keepPlace?: boolean;
  /** Stands in the first label when there is no attribute: "无", or that the top is reached. */
  none?: string;
  /** A picture behind each label, hidden with it. */
  grounds?: readonly Image[];
}
/** Attributes below each other, a label each; labels that are left over are hidden. */
export function fillAttrs(
  labels: readonly (Label | undefined)[],
  attrs: readonly AttrPair[],
  { keepPlace, none = '', grounds = [], ...form }: Column,
): void {
  const shown = keepPlace ? attrs : attrs.filter(([attrType]) => attrType);
  const lines = shown.map((attr) => (attr[0] ? attrLine(attr, form) : ''));
  if (!lines.some(Boolean)) lines[0] = none;
  labels.forEach((label, i) => {
    if (!label) return;
    label.htmlText = lines[i] ?? '';
    label.visible = !!lines[i];
  });
  grounds.forEach((ground, i) => (ground.visible = !!lines[i]));
}
