import { attrLine } from '../../../common/growth/attrLines';
import { type AttrPair, type AttrPairs, sumAttrs } from '../../../common/growth/fcSums';
import { MagicDeviceCfg } from './MagicDeviceCfg';
import { attrCoefficient } from './values';

/** As the server tells it: a type above `attrCoefficient` is a percentage of the attribute. */
export interface Enchant {
  attrType: number;
  attrVal: number;
}
const Kind_Flat = 1;
const Kind_Percent = 2;
const isPercent = ({ attrType }: Enchant): boolean => attrType > attrCoefficient;
const typeOf = (enchant: Enchant): number => enchant.attrType - (isPercent(enchant) ? attrCoefficient : 0);
const toPair = (enchant: Enchant): AttrPair => [typeOf(enchant), enchant.attrVal];

export const flatOf = (enchants: readonly Enchant[]): AttrPair[] => enchants.filter((one) => !isPercent(one)).map(toPair);
export const percentsOf = (enchants: readonly Enchant[]): AttrPair[] => enchants.filter(isPercent).map(toPair);

/** One entry for each attribute. A percentage of something that is not there adds nothing. */
export function withPercents(attrs: AttrPairs, percents: AttrPairs): AttrPair[] {
  const added = new Map(sumAttrs(percents));
  return sumAttrs(attrs).map(([type, value]) => {
    const percent = added.get(type);
    return [type, percent ? Math.floor((value * (100 + percent)) / 100) : value];
  });
}

export const enchantText = (enchant: Enchant): string =>
  attrLine(toPair(enchant), { sep: '+', ...(isPercent(enchant) && { valueText: (_, value) => `${value}%` }) });
/** The grade of an enchantment, from 1 to 5. */
export const enchantGrade = (enchant: Enchant): number =>
  MagicDeviceCfg.ins().getAttrQualityByTypeAndVal(typeOf(enchant), isPercent(enchant) ? Kind_Percent : Kind_Flat, enchant.attrVal);
