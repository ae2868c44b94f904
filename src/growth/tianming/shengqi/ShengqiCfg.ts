import { GlobalUtil } from '../../../common/GlobalUtil';
import type { AttrPair } from '../../../common/growth/fcSums';
import { rowByThreshold } from '../../../common/rowBy';
import { single } from '../../../platform/single';
import { LingzhuCfg } from './LingzhuCfg';

const TABLE = 'tm_shengqi';
const LEVELS = 'tm_shengqi_upgrade';
const SKILLS = 'tm_shengqi_skill';
const SKILL_LEVELS = 'tm_shengqi_skill_level';
const SHENGHE = 'tm_shenghe';
const KEYIN = 'tm_keyin';
const ATTR_MAXIMA = 'tm_keyin_xilian';
const GRADES = 'tm_keyin_xilian_color';
const LOCKS = 'tm_keyin_xilian_lock';
const COMPOSE = 'tm_shengqi_compose';
const MAX_ATTRS = 4;

export type Cost = readonly [itemId: number, count: number];
/** The price of a missing step; `isCovered` never takes it as paid. */
const NO_COST: Cost = [0, 0];
interface LevelRow {
  exp?: number;
  /** What each step inside the level gives. */
  per_attrs?: readonly AttrPair[];
}
interface ShengheRow extends LevelRow {
  cost?: Cost;
  break_cost?: Cost;
  /** The level that the artifact needs for the break. */
  need_lv?: number;
  /** A share in ten thousandths. */
  ratio?: number;
}
interface SkillRow {
  desc?: string;
  /** The level that the artifact needs. */
  need_lv?: number;
}

/** The holy artifacts (shengqi) with their skills, their cores (shenghe) and engravings (keyin). Levels past the last one cost nothing that could be paid. */
export class ShengqiCfg extends LingzhuCfg {
  static ins = single(() => new ShengqiCfg());

  getShengqiIds(): number[] {
    return this.ids(TABLE);
  }
  getShengqiName(id: number): string {
    return this.col(TABLE, id, 'name', '');
  }
  getShengqiQuality(id: number): number {
    return this.col(TABLE, id, 'quality', 1);
  }
  getShengqiIconUrl(id: number): string {
    return this.image('item', this.col(TABLE, id, 'icon'));
  }
  getShengqiResKey(id: number): string {
    const resId = this.col<number>(TABLE, id, 'res_id', 0);
    return resId ? `shengqi_${resId}` : '';
  }
  /** The item that activates the artifact and breaks through the levels of its core. */
  getShengqiActiveItemId(id: number): number {
    return this.col(TABLE, id, 'act_item_id', 0);
  }
  /** The fragment that raises the core. */
  getShengqiFragId(id: number): number {
    return this.col(TABLE, id, 'frag_item_id', 0);
  }
  getShengqiActiveAttrs(id: number): AttrPair[] {
    return this.given(this.row(TABLE, id));
  }

  getShengqiUpgradeItemId(): number {
    return GlobalUtil.ins().getValue('shengqi_upgrade_item_id');
  }
  getShengqiUpgradeMinLv(_id: number): number {
    return 1;
  }
  getShengqiUpgradeMaxLv(id: number): number {
    return this.top(LEVELS, { type: id }, 'lv');
  }
  getShengqiUpgradeExp(id: number, lv: number): number {
    return this.level(id, lv)?.exp ?? 0;
  }
  getShengqiUpgradeCost(id: number, lv: number): number {
    return this.level(id, lv)?.cost ?? 0;
  }
  /** What the artifact gives from the moment when it has reached the level. */
  getShengqiUpgradeAttrs(id: number, lv: number): AttrPair[] {
    return this.given(this.level(id, lv));
  }
  getShengqiUpgradePerAttrs(id: number, lv: number): readonly AttrPair[] {
    return this.level(id, lv)?.per_attrs ?? [];
  }
  private level(type: number, lv: number): (LevelRow & { cost?: number }) | undefined {
    return this.at(LEVELS, { type, lv });
  }

  getShengqiSkillIds(id: number): readonly number[] {
    return this.col<readonly number[]>(TABLE, id, 'skills', []);
  }
  getShengqiSkillName(skillId: number): string {
    return this.col(SKILLS, skillId, 'name', '');
  }
  getShengqiSkillIconUrl(skillId: number): string {
    return this.image('skill', this.col(SKILLS, skillId, 'icon'));
  }
  getShengqiSkillQualityLv(skillId: number): number {
    return this.col(SKILLS, skillId, 'quality', 1);
  }
  getShengqiSkillMaxLv(skillId: number): number {
    return this.top(SKILL_LEVELS, { skill_id: skillId }, 'lv');
  }
  getShengqiSkillDesc(skillId: number, skillLv: number): string {
    return this.skillLevel(skillId, skillLv)?.desc ?? '';
  }
  getShengqiSkillAttrs(skillId: number, skillLv: number): AttrPair[] {
    return this.given(this.skillLevel(skillId, skillLv));
  }
  /** The level that the skill has by that of its artifact; nothing while it is locked. */
  getShengqiUpgradeSkillInfo(_id: number, lv: number, skillId: number): readonly [] | readonly [skillId: number, skillLv: number] {
    let skillLv = 0;
    while ((this.skillLevel(skillId, skillLv + 1)?.need_lv ?? Infinity) <= lv) skillLv++;
    return skillLv ? [skillId, skillLv] : [];
  }
  /** The level of the artifact that activates the skill. */
  getShengqiSkillActiveLv(id: number, skillId: number): number {
    return this.getShengqiSkillNextUnlockLv(id, skillId, 0);
  }
  getShengqiSkillNextUnlockLv(_id: number, skillId: number, skillLv: number): number {
    return this.skillLevel(skillId, skillLv + 1)?.need_lv ?? 0;
  }
  private skillLevel(skillId: number, lv: number): SkillRow | undefined {
    return this.at(SKILL_LEVELS, { skill_id: skillId, lv });
  }

  getShengheUpgradeMinLv(_id: number): number {
    return 0;
  }
  getShengheUpgradeMaxLv(id: number): number {
    return this.top(SHENGHE, { type: id }, 'lv');
  }
  getShengheUpgradeExp(id: number, lv: number): number {
    return this.shenghe(id, lv)?.exp ?? 0;
  }
  getShengheUpgradeCost(id: number, lv: number): Cost {
    return this.shenghe(id, lv)?.cost ?? NO_COST;
  }
  getShengheBreakCost(id: number, lv: number): Cost {
    return this.shenghe(id, lv)?.break_cost ?? NO_COST;
  }
  getShengheBreakLimitLv(id: number, lv: number): number {
    return this.shenghe(id, lv)?.need_lv ?? 0;
  }
  getShengheUpgradeAttrs(id: number, lv: number): AttrPair[] {
    return this.given(this.shenghe(id, lv));
  }
  getShengheUpgradePerAttrs(id: number, lv: number): readonly AttrPair[] {
    return this.shenghe(id, lv)?.per_attrs ?? [];
  }
  getShengheRatio(id: number, lv: number): number {
    return this.shenghe(id, lv)?.ratio ?? 0;
  }
  private shenghe(type: number, lv: number): ShengheRow | undefined {
    return this.at(SHENGHE, { type, lv });
  }

  getKeyinUpgradeItemId(): number {
    return GlobalUtil.ins().getValue('keyin_upgrade_item_id');
  }
  getKeyinUpgradeMaxLv(): number {
    return this.top(KEYIN, {}, 'lv');
  }
  getKeyinUpgradeCost(lv: number): number {
    return this.at<{ cost?: number }>(KEYIN, { lv })?.cost ?? 0;
  }
  /** By how much the engraving raises the artifact's attributes, in ten thousandths. */
  getKeyinUpgradeRatio(lv: number): number {
    return this.at<{ ratio?: number }>(KEYIN, { lv })?.ratio ?? 0;
  }
  getKeyinXilianItemId(): number {
    return GlobalUtil.ins().getValue('keyin_xilian_item_id');
  }
  getXilianMaxAttrVal(attrType: number): number {
    return this.col(ATTR_MAXIMA, attrType, 'max', 0);
  }
  getXilianAttrColor(percent: number): number {
    return rowByThreshold(GRADES, 'from', percent)?.id ?? 1;
  }
  getXilianGoldCost(): number {
    return GlobalUtil.ins().getValue('keyin_xilian_gold');
  }
  /** Gold for keeping so many rows; nothing if that many can't be kept. */
  getXilianCost(locked: number): number | undefined {
    return this.at<{ gold?: number }>(LOCKS, { count: locked })?.gold;
  }
  /** The percentage of the highest value with which a grade begins. */
  getXilainRadom(grade: number): readonly number[] {
    const from = this.col<number>(GRADES, grade, 'from');
    return from === undefined ? [] : [from];
  }

  /** Items of artifacts that can be made, and taken apart again. */
  getShengqiComposeIds(): number[] {
    return this.ids(COMPOSE);
  }
  getShengqiComposeItemId(composeId: number): number {
    return this.col(COMPOSE, composeId, 'item_id', 0);
  }
  getShengqiComposeItemCount(composeId: number): number {
    return this.col(COMPOSE, composeId, 'count', 0);
  }
  /** Items that taking one apart gives back, fewer than it took to make. */
  getShengqiDecomposeItemCount(composeId: number): number {
    return this.col(COMPOSE, composeId, 'back', 0);
  }
  getShengqiComposeItemSrc(composeId: number): number {
    return this.col(COMPOSE, composeId, 'src', 0);
  }

  private given(row: object | undefined): AttrPair[] {
    return this.attrs(row, MAX_ATTRS).filter(([attrType]) => attrType);
  }
}
