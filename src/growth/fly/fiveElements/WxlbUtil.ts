import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { attrLine } from '../../../common/growth/attrLines';
import { type AttrPair, type AttrPairs, fcOfEach } from '../../../common/growth/fcSums';
import { lvNumToBitString } from '../../../common/numerals';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { fontTag } from '../../../common/uiRichText';
import { FiveElesCfg } from './FiveElesCfg';
import { HunyuanCfg } from './HunyuanCfg';

/** Values by attribute type. */
type AttrMap = Record<number, number>;

const green = (text: string): string => fontTag(GREEN_COLOR1_STR, text);
/** Ten thousandths as per cent. */
const percent = (addition: number): string => green(`+${addition / 100}%`);

/** Adds up attributes, and writes what the five elements give. */
export class WxlbUtil {
  /** A running value below zero counts as none. */
  static addAttrByArray1(sums: AttrMap, [attrType, value]: AttrPair): void {
    const sum = sums[attrType];
    sums[attrType] = sum >= 0 ? sum + value : value;
  }
  static addAttrByArray2(sums: AttrMap, pairs: AttrPairs): void {
    for (const pair of pairs) WxlbUtil.addAttrByArray1(sums, pair);
  }
  /** In the order of their types. */
  static obj2attrArr(sums: AttrMap): AttrPair[] {
    return Object.entries(sums)
      .map(([attrType, value]) => [Number(attrType), Number(value)] as const)
      .sort(([one], [other]) => one - other);
  }
  static mutipleArr1([attrType, value]: AttrPair, factor: number): AttrPair {
    return [attrType, value * factor];
  }
  static mutipleArr2(pairs: readonly AttrPair[], factor: number): AttrPair[] {
    return pairs.map((pair) => WxlbUtil.mutipleArr1(pair, factor));
  }
  /** The capacity of the attributes: each alone is rounded down, then they are added. */
  static calFc(pairs: AttrPairs): number {
    return fcOfEach(pairs);
  }
  /** The sums of several lists, one entry for each type. */
  static merge(lists: Iterable<AttrPairs>): AttrPair[] {
    const sums: AttrMap = {};
    for (const pairs of lists) WxlbUtil.addAttrByArray2(sums, pairs);
    return WxlbUtil.obj2attrArr(sums);
  }

  /** An attribute as text, without the fraction of its value. */
  static getAttrTextFlow(attrType: number, value: number): string {
    return attrLine([attrType, Math.floor(value)], { sep: '+', colour: GREEN_COLOR1_STR });
  }
  static getEleHunyuanAddTextFlow(addition: number): string {
    return StrUtil.ins().getParamStr('hunyuan_add_attr', percent(addition));
  }
  static getHunyuanAttrTextFlow(eleId: number, lv: number): string {
    return FiveElesCfg.ins().getEleInfoName(eleId) + percent(HunyuanCfg.ins().getAddition(eleId, lv));
  }
  /** The text of the way to the links, with the levels of all of them together. */
  static getHunyuanHrefTextFlow(lv: number): string {
    return StrUtil.ins().getParamStr('hunyuan_lianjie', green(`+${lv}`), '');
  }
  static getEleResoAddTextFlow(pairs: readonly AttrPair[]): string {
    return pairs.map((pair) => attrLine(pair, { sep: '+', colour: GREEN_COLOR1_STR })).join('<br>');
  }
  static readonly lvNumToBitString = lvNumToBitString;
}

/** A text about one element, which the text names by its sign. */
export const aboutElement = (key: string, eleId: number): string => StrUtil.ins().getParamStr(key, SN.GS('fiveele_name')[eleId - 1] ?? '');
