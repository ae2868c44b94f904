import { SN } from '../../../boot/SN';
import { fontTag } from '../../../common/uiRichText';
import { getCompAttrListArr, percentStr } from '../../../common/uiFormat';

const VALUE_COLOUR = '0fd900';

/** An attribute that a buff raises, as markup; the value is in ten thousandths. */
export const buffLine = (attrType: number, value: number): string =>
  `${SN.GS(`attr_type_${attrType}`)}+${fontTag(VALUE_COLOUR, percentStr(value / 10000))}`;
/** A line for each attribute, whatever buffs raise it; one that says so without any. */
export function buffLines(buffs: readonly { type: number; val: number }[]): string[] {
  const lines = getCompAttrListArr(buffs).map(({ type, val }) => buffLine(type, val));
  return lines.length ? lines : [SN.GS('zanwu')];
}
