import { getQualityColorLCBG, getQualityColorLCBGStr } from '../../../common/uiQuality';
import { fcOfMerged } from '../../../common/growth/fcSums';
import { RoleMgr } from '../../../role/RoleMgr';
import { Quality_Legend } from './tabs';
import { PSkill_Attr, TalismanCfg } from './TalismanCfg';
import { TalismanMgr } from './TalismanMgr';

/** From the lowest quality to the highest. */
const QUALITIES = ['putong', 'jingliang', 'xiyou', 'zhuoyue', 'wanmei', 'chuanshuo'];
/** By the kind of a tab. */
const TITLES = ['fabao', 'xilian', 'tunshi', 'dazao'];
/** By grade: the picture of a bar, whose numbers cross between the third and the fourth, and the colour of texts. */
const GRADES: readonly (readonly [bar: string, colour: number])[] = [
  ['88jindutiao1', 0x0fd900],
  ['88jindutiao2', 0x4fbcfb],
  ['88jindutiao4', 0xeb22f7],
  ['88jindutiao3', 0xfbaa29],
  ['88jindutiao5', 0xf91616],
];
const grade = (n: number): (typeof GRADES)[number] => GRADES[n - 1] ?? GRADES[0]!;

/** A base value with so many per cent added. */
export const raised = (base: number, percent: number): number => base + Math.round((base * percent) / 100);

/** How talismans are told and counted. */
export class TalismanUtil {
  /** The key of the word for a quality. */
  static quality2Str(quality: number): string {
    return QUALITIES[quality - 1] ?? '';
  }
  /** The frame of a quality. */
  static quality2StrImgName(quality: number): string {
    return QUALITIES[quality - 1] ? `88fabaodi${QUALITIES.length + 1 - quality}` : '';
  }
  /** A legendary talisman that has devoured shows its level. */
  static nameWithLv(itemId: number, engulfLv: number): string {
    const cfg = TalismanCfg.ins();
    return cfg.getFabaoName(itemId) + (engulfLv > 0 && cfg.getFabaoQuality(itemId) === Quality_Legend ? `+${engulfLv}` : '');
  }
  static talismanType2TitleStr(kind: number): string {
    return TITLES[kind - 1] ?? '';
  }

  /** The role has reached neither level that opens the slot. */
  static isBlock(slot: number): boolean {
    const cfg = TalismanCfg.ins();
    return RoleMgr.ins().getLv() < cfg.getJiesuoLv(slot) && RoleMgr.ins().getVip() < cfg.getJiesuoVipLv(slot);
  }
  /** What all levels up to this one add to the base attributes of what is worn. */
  static calcTotalPercentage(lv: number): number {
    let sum = 0;
    for (let i = 0; i < lv; i++) sum += TalismanCfg.ins().getUpPercentage(i);
    return sum;
  }
  /** Of what a slot has devoured. */
  static calcTunshiAttrFc(engulfLv: number, slot: number): number {
    return fcOfMerged(TalismanMgr.ins().getTunshiTotalAttrs(engulfLv, slot));
  }

  static hasSkill(id: number): boolean {
    return !!id && TalismanMgr.ins().getFabaoSkillIds(id).length > 0;
  }
  static getSkillName(id: number): string {
    return TalismanCfg.ins().getPSkillName(id) ?? TalismanCfg.ins().getActSkillName(id) ?? '';
  }
  static isAttrPSkill(id: number): boolean {
    return TalismanCfg.ins().getPSkillType(id) === PSkill_Attr;
  }
  static getSkillDescByLv(id: number, lv: number): string {
    return TalismanCfg.ins().getPSkillDescByLv(id, lv) ?? TalismanCfg.ins().getActSkillDescByLv(id, lv) ?? '';
  }
  static getSkillTypeDesc(id: number): string {
    return TalismanCfg.ins().getPSkillTypeDesc(id) ?? '';
  }
  private static skillQuality(id: number): number {
    return TalismanCfg.ins().getPSkillPassiveQuality(id) ?? TalismanCfg.ins().getActSkillQuality(id) ?? 1;
  }
  static getSkillQualityColor(id: number): number {
    return getQualityColorLCBG(this.skillQuality(id));
  }
  static getSkillQualityColorStr(id: number): string {
    return getQualityColorLCBGStr(this.skillQuality(id));
  }

  static getXilianValBarColorStr(n: number): string {
    return grade(n)[0];
  }
  static getXilianValColor(n: number): number {
    return grade(n)[1];
  }
}
