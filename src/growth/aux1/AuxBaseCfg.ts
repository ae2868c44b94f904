/*
 * Reads the tables of one growth line: levels, skills, equipment, pills and skins. `init` has to
 * run first, because it turns the line's type into the stem from which the table names are built
 * at each read. Most getters go through a few small readers that take a fallback, so a missing row
 * gives a harmless number or text instead of undefined. Overridden getters at the end tell the
 * base class which skin table and clips belong to the line.
 */
import type { ActiveSkillRow } from '../../battle/skillSources';
import { decimalStr, percentStr } from '../../common/uiFormat';
import * as UIUtil from '../../common/uiQuality';
import { SkinTableCfg } from '../../common/growth/SkinTableCfg';
import { auxType2Str, skinsRise } from './auxTypes';

/** The tables of one growth line; all their names begin with the line's stem. */
export class AuxBaseCfg extends SkinTableCfg {
  auxType = 0;
  protected stem = '';

  /**
   * The stem is set before the hook runs, so an override can already read the line's tables.
   */
  init(auxType: number): void {
    this.auxType = auxType;
    this.stem = auxType2Str(auxType);
    this.initUpgradeCnfs();
  }
  /** A hook for lines that number their levels in another way. */
  protected initUpgradeCnfs(): void {}

  /**
   * Counts the rows, which equals the highest level as long as the ids run from 1 without gaps.
   */
  get max_lv(): number {
    return this.ids(this.stem).length;
  }
  get max_skill_lv(): number {
    return this.ids(`${this.stem}skillupcost`).length;
  }
  getMaxLv(): number {
    return this.max_lv;
  }
  getUpgradeExp(lv: number): number {
    return this.level(lv, 'upgradeExp');
  }
  getUpgradeItemCost(lv: number): number {
    return this.level(lv, 'cost_item');
  }
  getUpgradeCoinCost(lv: number): number {
    return this.level(lv, 'cost_coin');
  }

  getMaxSkillLv(): number {
    return this.max_skill_lv;
  }
  getSkillIds(): number[] {
    return this.ids(`${this.stem}skill`);
  }
  /**
   * A skill level without a row costs 0, so a caller has to check the maximum level and not the
   * price alone.
   */
  getSkillUpCost(skillLv: number): number {
    return this.col(`${this.stem}skillupcost`, skillLv, 'cost', 0);
  }
  getSkillName(skillId: number): string {
    return this.skill(skillId, 'name', '');
  }
  getSkillIconUrl(skillId: number): string {
    return this.image('skill', this.skill(skillId, 'icon', ''));
  }
  getSkillUnlockLv(skillId: number): number {
    return this.skill(skillId, 'unlock_lv', 0);
  }
  getSkillAttrType1(skillId: number): number {
    return this.skill(skillId, 'attr_type1', 0);
  }
  getSkillAttrType2(skillId: number): number {
    return this.skill(skillId, 'attr_type2', 0);
  }
  getSkillAttrType3(skillId: number): number {
    return this.skill(skillId, 'attr_type3', 0);
  }
  getSkillUpAttrVal1(skillId: number): number {
    return this.skill(skillId, 'attr_val1', 0);
  }
  getSkillUpAttrVal2(skillId: number): number {
    return this.skill(skillId, 'attr_val2', 0);
  }
  getSkillUpAttrVal3(skillId: number): number {
    return this.skill(skillId, 'attr_val3', 0);
  }

  /** The part that the piece is for, 1 to 4. */
  getEquipmentType(itemId: number): number {
    return this.piece(itemId, 'type', 0);
  }
  getEquipmentStage(itemId: number): number {
    return this.piece(itemId, 'stage', 0);
  }
  getEquipmentName(itemId: number): string {
    return this.piece(itemId, 'name', '');
  }
  getEquipmentTypeName(itemId: number): string {
    return this.piece(itemId, 'type_name', '');
  }
  getEquipmentIconUrl(itemId: number): string {
    return this.image('item', this.piece(itemId, 'icon', ''));
  }
  getEquipmentAttrType(itemId: number): number {
    return this.piece(itemId, 'attr_type', 0);
  }
  getEquipmentAttrVal(itemId: number): number {
    return this.piece(itemId, 'attr_val', 0);
  }
  getEquipmentAttrValPerLv(itemId: number): number {
    return this.piece(itemId, 'attr_val_lv', 0);
  }
  /**
   * The fallback is 1 because the factor is multiplied in: a quality without a row leaves the
   * attribute as it is, where 0 would wipe it out.
   */
  getQualityFactor(quality: number): number {
    return this.col(`${this.stem}equipment_quality`, quality, 'factor', 1);
  }
  getQualityImg(quality: number): string {
    return UIUtil.getQualityImg(quality);
  }
  getQualityColorLCBG(quality: number): number {
    return UIUtil.getQualityColorLCBG(quality);
  }

  /** What one pill gives. */
  getPillHp(): number {
    // The pill table is read at row 1 only; the manager multiplies the value by the number of
    // pills taken.
    return this.col(`${this.stem}pill`, 1, 'hp', 0);
  }
  getPillAtk(): number {
    return this.col(`${this.stem}pill`, 1, 'atk', 0);
  }
  /**
   * The column is spelt `defense` here, while the awakening table has `defence`.
   */
  getPillDef(): number {
    return this.col(`${this.stem}pill`, 1, 'defense', 0);
  }

  /** Movie clips of stage looks; `large` where the figure fills the panel. */
  getResKey(stage: number, large = false): string {
    return this.clip(this.level(stage, 'res_id'), large);
  }
  getResKeyXia(stage: number): string {
    return this.clip(this.level(stage, 'res_id_xia'), false);
  }
  /**
   * A missing row reads as 0 and so becomes false.
   */
  getStandAct2(stage: number): boolean {
    return !!this.level(stage, 'stand_act2');
  }
  getYOffset(stage: number): number {
    return this.level(stage, 'y_offset');
  }
  /**
   * `level` gives 0 for a missing row, and a figure scaled by 0 would vanish, so 0 turns into 1.
   * The scale of a skin passes 1 as its fallback instead.
   */
  getScale(stage: number): number {
    return this.level(stage, 'scale') || 1;
  }
  /**
   * Reads the column directly because `level` is for numbers and would fall back to 0 instead of
   * to text.
   */
  getName(stage: number): string {
    return this.col(this.stem, stage, 'name', '');
  }

  getSkinStandAct2(skinId: number): boolean {
    return !!this.skin(skinId, 'stand_act2', 0);
  }
  getSkinYOffset(skinId: number): number {
    return this.skin(skinId, 'y_offset', 0);
  }
  getSkinScale(skinId: number): number {
    return this.skin(skinId, 'scale', 1);
  }
  /** Per cent on top of the upgrade attributes. */
  getSkinUpgradePercentage(skinId: number): number {
    return this.skin(skinId, 'upgrade_percentage', 0);
  }
  getSkinActiveLv(skinId: number): number {
    return this.skin(skinId, 'active_lv', 0);
  }
  /** The active skill that the skin brings, 0 for none. */
  getSkinActskillId(skinId: number): number {
    return this.skin(skinId, 'act_skill_id', 0);
  }
  /**
   * Hands out the whole row, or undefined when the line has no such skill, so callers have to
   * check.
   */
  getTNActSkillSkinCnf(skillId: number): ActiveSkillRow | undefined {
    return this.row(this.skinSkills, skillId);
  }
  getTNActSkillSkinIconUrl(skillId: number): string {
    return this.image('skill', this.col(this.skinSkills, skillId, 'icon'));
  }
  getTNActSkillSkinName(skillId: number): string {
    return this.col(this.skinSkills, skillId, 'name', '');
  }
  /** Markup, with the values of that level. */
  getTNActSkillSkinDescByLv(skillId: number, lv: number): string {
    return this.describe(this.skinSkills, skillId, lv);
  }
  /** What an active skill does, with its values at that level. */
  protected describe(table: string, skillId: number, lv: number): string {
    // The formula columns are evaluated at the given level, so one description serves all levels.
    // The rate is written as a percentage, the added damage as a decimal number, and only the
    // first occurrence of each placeholder is replaced.
    const value = (column: string): number => this.formula(table, skillId, column, lv);
    return this.col(table, skillId, 'desc', '')
      .replace('dmg_rate', percentStr(value('dmg_rate_formula')))
      .replace('dmg_add', decimalStr(value('dmg_add_formula')));
  }

  /**
   * A getter and not a field, since a field would be filled during construction, before `init` has
   * set the stem.
   */
  private get skinSkills(): string {
    return `${this.stem}skin_actskill`;
  }
  protected override get skinTable(): string {
    return `${this.stem}skin`;
  }
  protected override get clipStem(): string {
    return this.stem;
  }
  /**
   * The bare name inside is the imported function, not this getter, so there is no recursion.
   */
  protected override get skinsRise(): boolean {
    return skinsRise(this.auxType);
  }
  /** A number of a level's row, 0 past the last level. */
  level(lv: number, column: string): number {
    // Open to other classes, because the manager sums whole columns of this table by name.
    return this.col(this.stem, lv, column, 0);
  }
  /**
   * The fallback also fixes the type of the result, so a text column needs a text fallback.
   */
  protected skill<T>(skillId: number, column: string, none: T): T {
    return this.col(`${this.stem}skill`, skillId, column, none);
  }
  protected piece<T>(itemId: number, column: string, none: T): T {
    return this.col(`${this.stem}equipment`, itemId, column, none);
  }
}
