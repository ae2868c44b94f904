/*
 * Reads skill data of one companion line from tables whose names are built from the line's `stem`.
 * `init` has to run before the getters, because it sets that stem. The private helpers at the end
 * each fix one table, and the public getters add a column and a fallback value. Skill ids come
 * from the companion's own row and are then looked up in the table of their kind, so an id must
 * stay with the getters of the table it belongs to.
 */
import type { ActiveSkillRow } from '../../battle/skillSources';
import { decimalStr, percentStr } from '../../common/uiFormat';
import { TableCfg } from '../../common/TableCfg';
import { auxType2Str } from '../aux1/auxTypes';

/** The skills of one companion line: active ones, two tables of passive ones, and those of the fly looks. */
export abstract class Aux2SkillCfg extends TableCfg {
  aux_type = 0;
  /** The names of all tables of the line begin with it. */
  protected stem = '';

  /**
   * Both fields are set together, so the stem always belongs to the stored aux type once this has
   * run.
   */
  init(auxType: number): void {
    this.aux_type = auxType;
    this.stem = auxType2Str(auxType);
  }

  getActSkillId(typeId: number): number {
    // The fallback 0 stands for a companion without such a skill, and the list getter below falls
    // back to an empty list, so callers can loop over it without a check.
    return this.kind(typeId, 'act_skill', 0);
  }
  /** The passive skill that stands apart from the list. */
  getPassiveSkillId(typeId: number): number {
    return this.kind(typeId, 'passive_skill', 0);
  }
  getPassiveSkillId2(typeId: number): number {
    return this.kind(typeId, 'passive_skill2', 0);
  }
  getPassiveSkillList(typeId: number): readonly number[] {
    return this.kind(typeId, 'passive_skills', []);
  }

  /** The skill's row as a fight reads it. */
  getActSkillCnf(skillId: number): ActiveSkillRow | undefined {
    // Hands over the whole row, so unlike the column getters it has no fallback and callers must
    // cope with undefined.
    return this.row(`${this.stem}_actskill`, skillId);
  }
  getActSkillName(skillId: number): string {
    return this.act(skillId, 'name', '');
  }
  getActSkillIconUrl(skillId: number): string {
    return this.image('skill', this.act(skillId, 'icon', ''));
  }
  getActSkillDesc(skillId: number): string {
    return this.act(skillId, 'desc', '');
  }
  getActSkillTarget(skillId: number): number {
    // Falls back to 1 here, not to 0 as the damage columns do.
    return this.act(skillId, 'target', 1);
  }
  getActSkillDmgRate(skillId: number): number {
    return this.act(skillId, 'dmg_rate', 0);
  }
  getActSkillDmgAdd(skillId: number): number {
    return this.act(skillId, 'dmg_add', 0);
  }
  getActSkillDmgRateByLv(skillId: number, lv: number): number {
    // Works the rate out from a formula column with the level put in. `getActSkillDmgRate` reads a
    // separate flat column, so a change to one does not move the other.
    return this.formula(`${this.stem}_actskill`, skillId, 'dmg_rate_formula', lv);
  }
  getActSkillDmgAddByLv(skillId: number, lv: number): number {
    return this.formula(`${this.stem}_actskill`, skillId, 'dmg_add_formula', lv);
  }
  /** The description with the values of that level. */
  getActSkillDescByStarLv(skillId: number, lv: number): string {
    // The description contains the column names as placeholders. Each `replace` fills the first
    // occurrence only, so a text that names `dmg_rate` twice would keep the second one. Both
    // numbers come from the formula columns, the rate as a percentage and the addition as a
    // decimal.
    return this.getActSkillDesc(skillId)
      .replace('dmg_rate', percentStr(this.getActSkillDmgRateByLv(skillId, lv)))
      .replace('dmg_add', decimalStr(this.getActSkillDmgAddByLv(skillId, lv)));
  }

  getPassiveSkillName(skillId: number): string {
    // The empty first argument selects the first passive table. The getters ending in 2 pass '2'
    // and read the same columns from the second one.
    return this.passive('', skillId, 'name', '');
  }
  /** The grade that gives its frame and the colour of its name. */
  getPassiveSkillLv(skillId: number): number {
    // A missing grade counts as 1, the lowest, so the skill still gets a frame and a colour.
    return this.passive('', skillId, 'lv', 1);
  }
  getPassiveSkillIconUrl(skillId: number): string {
    return this.image('skill', this.passive('', skillId, 'icon', ''));
  }
  getPassiveSkillDesc(skillId: number): string {
    return this.passive('', skillId, 'desc', '');
  }
  getPSkillPassiveType(skillId: number): number {
    return this.passive('', skillId, 'passive_type', 0);
  }
  getPSkillBattleNameUrl(skillId: number): string {
    // Uses the 'battlename' image group, whereas the icons come from 'skill'.
    return this.image('battlename', this.passive('', skillId, 'battlename', ''));
  }

  getPassiveSkillName2(skillId: number): string {
    // From here to `getPSkillBattleNameUrl2` the second passive table is read. Keep each getter in
    // step with its twin above, fallbacks included.
    return this.passive('2', skillId, 'name', '');
  }
  getPassiveSkillLv2(skillId: number): number {
    return this.passive('2', skillId, 'lv', 1);
  }
  getPassiveSkillIconUrl2(skillId: number): string {
    return this.image('skill', this.passive('2', skillId, 'icon', ''));
  }
  getPassiveSkillDesc2(skillId: number): string {
    return this.passive('2', skillId, 'desc', '');
  }
  getPSkillPassiveType2(skillId: number): number {
    return this.passive('2', skillId, 'passive_type', 0);
  }
  getPSkillBattleNameUrl2(skillId: number): string {
    return this.image('battlename', this.passive('2', skillId, 'battlename', ''));
  }

  getFlyActSkillCnf(skillId: number): ActiveSkillRow | undefined {
    // Skills of the fly looks have two tables of their own, one active and one passive, apart from
    // the companions' ordinary skills.
    return this.row(`${this.stem}_flyactskill`, skillId);
  }
  getFlyActSkillName(skillId: number): string {
    return this.col(`${this.stem}_flyactskill`, skillId, 'name', '');
  }
  getFlyActSkillDesc(skillId: number): string {
    return this.col(`${this.stem}_flyactskill`, skillId, 'desc', '');
  }
  getFlyActSkillIconUrl(skillId: number): string {
    return this.image('skill', this.col(`${this.stem}_flyactskill`, skillId, 'icon', ''));
  }
  getFlyPassiveSkillName(skillId: number): string {
    return this.flyPassive(skillId, 'name', '');
  }
  getFlyPassiveSkillDesc(skillId: number): string {
    return this.flyPassive(skillId, 'desc', '');
  }
  getFlyPassiveSkillIconUrl(skillId: number): string {
    return this.image('skill', this.flyPassive(skillId, 'icon', ''));
  }
  getFlyPassiveSkillLv(skillId: number): number {
    return this.flyPassive(skillId, 'lv', 1);
  }
  getFlyPSkillPassiveType(skillId: number): number {
    return this.flyPassive(skillId, 'passive_type', 0);
  }
  getFlyPSkillBattleNameUrl(skillId: number): string {
    return this.image('battlename', this.flyPassive(skillId, 'battlename', ''));
  }

  /** A column of the table with a row for each companion. */
  protected kind<T>(typeId: number, column: string, none: T): T {
    return this.col(this.stem, typeId, column, none);
  }
  private act<T>(skillId: number, column: string, none: T): T {
    return this.col(`${this.stem}_actskill`, skillId, column, none);
  }
  private passive<T>(second: '' | '2', skillId: number, column: string, none: T): T {
    // The suffix goes straight onto the table name: '' gives the stem plus `_passiveskill`, and
    // '2' gives the stem plus `_passiveskill2`.
    return this.col(`${this.stem}_passiveskill${second}`, skillId, column, none);
  }
  private flyPassive<T>(skillId: number, column: string, none: T): T {
    return this.col(`${this.stem}_flypassiveskill`, skillId, column, none);
  }
}
