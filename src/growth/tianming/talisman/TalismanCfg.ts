/*
 * Answers questions about talismans from a set of tables: kinds, slots, levels, devouring, the
 * grades of rolled attributes, yields and skills. Most methods are single lookups, where a default
 * stands in for a missing value or undefined marks that there is none. The rest build on these
 * lookups: fight values start from the trimmed base attributes, and skill texts have placeholders
 * replaced by formula results for a level.
 */
import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import { TableCfg } from '../../../common/TableCfg';
import { checkAttrTypeProportion, decimalStr, percentStr } from '../../../common/uiFormat';
import { single } from '../../../platform/single';
import type { XilianTable } from '../xilian/XilianLine';
import { raised, TalismanUtil } from './TalismanUtil';

const TABLE = 'talisman';
const SLOTS = 'talisman_slot';
const LEVELS = 'talisman_lv';
const DEVOURING = 'talisman_tunshi';
const ATTR_MAXIMA = 'talisman_xilian';
const GRADES = 'talisman_xilian_color';
const LOCKS = 'talisman_xilian_lock';
const YIELDS = 'talisman_fenjie';
const PASSIVE = 'fabao_passiveskill';
const ACTIVE = 'fabao_actskill';
const MAX_ATTRS = 3;
export const PSkill_Attr = 1;
/** Happens by chance. */
const PSkill_Trigger = 5;
/**
 * Divisor for values kept in ten-thousandths: 2500 becomes 0.25 before it is formatted as a
 * percentage.
 */
const WHOLE = 10_000;

interface DevourRow {
  item_id?: number;
  item_cost?: number;
  exp?: number;
  /** Percentage of the base attributes. */
  attr_add?: number;
}

/** Talismans: their kinds by item id, the slots from 1, and what raises them. */
export class TalismanCfg extends TableCfg implements XilianTable {
  static ins = single(() => new TalismanCfg());

  getFabaoName(itemId: number): string {
    return this.col(TABLE, itemId, 'name', '');
  }
  getFabaoIconUrl(itemId: number): string {
    return this.image('item', this.col(TABLE, itemId, 'icon'));
  }
  getFabaoQuality(itemId: number): number {
    // A talisman without a quality counts as quality 1, here and in getFabaoIds.
    return this.col(TABLE, itemId, 'quality', 1);
  }
  getFabaoType(itemId: number): number {
    return this.col(TABLE, itemId, 'type', 0);
  }
  getFabaoIds(quality: number): number[] {
    return this.ids(TABLE).filter((id) => this.getFabaoQuality(id) === quality);
  }

  /** The base attributes, counted from the first that is there; one in the middle may be empty. */
  getBaseAttrs(itemId: number): AttrPair[] {
    // An attribute type of 0 marks an empty place. Types 0, 3, 0 give one pair, while 3, 0, 5 give
    // all three, so that the places between keep their numbers.
    const attrs = this.attrs(this.row(TABLE, itemId), MAX_ATTRS);
    const isThere = ([attrType]: AttrPair): boolean => attrType > 0;
    const first = attrs.findIndex(isThere);
    return first < 0 ? [] : attrs.slice(first, attrs.findLastIndex(isThere) + 1);
  }
  /**
   * Counts an empty place in the middle too, so it is the highest n worth asking for and not the
   * number of filled attributes.
   */
  getAttrvalCount(itemId: number): number {
    return this.getBaseAttrs(itemId).length;
  }
  /** Attributes count from 1. */
  getAttrtype(itemId: number, n: number): number {
    // Here n = 1 is the first attribute that is there, which may not be the first column of the
    // row. An n out of range gives 0.
    return this.getBaseAttrs(itemId)[n - 1]?.[0] ?? 0;
  }
  getAttrval(itemId: number, n: number): number {
    return this.getBaseAttrs(itemId)[n - 1]?.[1] ?? 0;
  }
  getFcVal(itemId: number, n: number): number {
    return this.getTotalFcVal(itemId, n, 0);
  }
  /** In a slot of this level. */
  getTotalFcVal(itemId: number, n: number, lv: number): number {
    // The value is raised by the percentage of the slot's level first and then turned into fight
    // value, as a list of one pair.
    return fcOfEach([[this.getAttrtype(itemId, n), raised(this.getAttrval(itemId, n), TalismanUtil.calcTotalPercentage(lv))]]);
  }

  /** Either level opens the slot; one without a row stays closed. */
  getJiesuoLv(slot: number): number {
    // Infinity as the default means that no player level can reach it.
    return this.col(SLOTS, slot, 'lv', Infinity);
  }
  getJiesuoVipLv(slot: number): number {
    return this.col(SLOTS, slot, 'vip', Infinity);
  }
  getMaxLv(): number {
    return this.top(LEVELS, {}, 'lv');
  }
  /** `undefined` at the last level. */
  getUpCostCount(lv: number): number | undefined {
    // Rows of this table are found by their lv column, not by row id.
    return this.at<{ item_cost?: number }>(LEVELS, { lv })?.item_cost;
  }
  getUpPercentage(lv: number): number {
    return this.at<{ attr_add?: number }>(LEVELS, { lv })?.attr_add ?? 0;
  }

  /**
   * The one lookup behind the devouring getters; it is undefined for a level without a row, and
   * each getter chooses its own fallback.
   */
  private devouring(lv: number): DevourRow | undefined {
    return this.at(DEVOURING, { lv });
  }
  getTunshiMaxLv(): number {
    return this.top(DEVOURING, {}, 'lv');
  }
  getTunshiItemId(lv: number): number {
    return this.devouring(lv)?.item_id ?? 0;
  }
  /** What one step costs; `undefined` at the last level. */
  getTunshiItemCost(lv: number): number | undefined {
    return this.devouring(lv)?.item_cost;
  }
  getTunshiExp(lv: number): number {
    return this.devouring(lv)?.exp ?? 0;
  }
  getTunshiAttrAdd(lv: number): number {
    return this.devouring(lv)?.attr_add ?? 0;
  }
  /** All that devouring gives at a level. */
  getTunshiAttrs(lv: number): AttrPair[] {
    return this.attrs(this.devouring(lv), MAX_ATTRS);
  }
  /**
   * These three are arrow functions held in fields, so they keep their instance when passed on as
   * plain functions.
   */
  getTunshiAttrType1 = (lv: number): number => this.getTunshiAttrs(lv)[0][0];
  getTunshiAttrType2 = (lv: number): number => this.getTunshiAttrs(lv)[1][0];
  getTunshiAttrType3 = (lv: number): number => this.getTunshiAttrs(lv)[2][0];

  getXilianMaxAttrVal(attrType: number): number {
    return this.col(ATTR_MAXIMA, attrType, 'max', 0);
  }
  /** The grade, 1 to 5, of so many per cent of the highest value. */
  getXilianAttrColor(percent: number): number {
    // Takes the last grade whose lower bound is reached, which relies on the ids coming in
    // ascending order. If grades began at 0, 20 and 40, then 30 per cent would be grade 2. A grade
    // without a range is passed over through Infinity, and a percentage below all bounds gives 1.
    return this.ids(GRADES).findLast((grade) => percent >= (this.getXilainRadom(grade)[0] ?? Infinity)) ?? 1;
  }
  /** From and to which percentage a grade goes. */
  getXilainRadom(grade: number): readonly number[] {
    return this.col<readonly number[]>(GRADES, grade, 'random', []);
  }
  /** Gold for keeping so many rows; `undefined` if that many can't be kept. */
  getXilianCost(locked: number): number | undefined {
    return this.at<{ gold?: number }>(LOCKS, { count: locked })?.gold;
  }
  /** Items that come of a talisman of this quality. */
  getFenjieCount(quality: number): number {
    return this.col(YIELDS, quality, 'talisman_item', 0);
  }

  /**
   * Has no default, unlike the method of the same name in FabaoSkillCfg, so a caller can tell a
   * missing name from an empty one.
   */
  getPSkillName(id: number): string | undefined {
    return this.col(PASSIVE, id, 'name');
  }
  getPSkillType(id: number): number | undefined {
    return this.col(PASSIVE, id, 'passive_type');
  }
  getPSkillTypeDesc(id: number): string | undefined {
    return this.col(PASSIVE, id, 'type_desc');
  }
  getPSkillPassiveQuality(id: number): number | undefined {
    return this.col(PASSIVE, id, 'color_quality');
  }
  getPSkillAttrType(id: number): number {
    return this.col(PASSIVE, id, 'param1', 0);
  }
  /**
   * Rounded down, so text and value agree on whole numbers; without a level it is the value at
   * level 1.
   */
  getPSkillAttrVal(id: number, lv = 1): number {
    return Math.floor(this.formula(PASSIVE, id, 'param2_formula', lv));
  }
  getPSkillDescByLv(id: number, lv: number): string | undefined {
    const kind = this.getPSkillType(id);
    const desc = this.col<string>(PASSIVE, id, 'desc');
    // A function, so that the formulas are worked out just for the two kinds whose text has a
    // number in it. The attribute kind shows its value, the other kind its chance, where 1500
    // becomes 0.15.
    const value = (): string => (kind === PSkill_Attr ? this.attrText(id, lv) : percentStr(this.invokeRate(id, lv) / WHOLE));
    // Other kinds return their text unchanged, and a missing text stays undefined. The replacement
    // touches the first PARAM1 alone.
    return kind === PSkill_Attr || kind === PSkill_Trigger ? desc?.replace('PARAM1', value()) : desc;
  }
  private attrText(id: number, lv: number): string {
    const value = this.getPSkillAttrVal(id, lv);
    // Proportional attributes are kept in ten-thousandths, so 250 is formatted from 0.025; others
    // are shown as the plain number.
    return checkAttrTypeProportion(this.getPSkillAttrType(id)) ? percentStr(value / WHOLE) : String(value);
  }
  private invokeRate(id: number, lv: number): number {
    return Math.floor(this.formula(PASSIVE, id, 'invoke_rate_formula', lv));
  }
  getActSkillName(id: number): string | undefined {
    return this.col(ACTIVE, id, 'name');
  }
  getActSkillQuality(id: number): number | undefined {
    return this.col(ACTIVE, id, 'quality');
  }
  getActSkillDescByLv(id: number, lv: number): string | undefined {
    // Unlike the passive chance, these results are neither rounded nor divided by WHOLE, so the
    // formula itself must yield the fraction that percentStr takes.
    const value = (column: string): number => this.formula(ACTIVE, id, column, lv);
    // Without a text the whole chain stops at undefined and no formula is evaluated. Each
    // placeholder is replaced once.
    return this.col<string>(ACTIVE, id, 'desc')
      ?.replace('dmg_rate', percentStr(value('dmg_rate_formula')))
      .replace('dmg_add', decimalStr(value('dmg_add_formula')));
  }
}
