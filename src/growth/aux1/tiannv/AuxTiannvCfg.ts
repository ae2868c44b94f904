/*
 * Reads the one table of active skills that the four kinds share. Plain columns go through a
 * private helper that passes a fallback value along, while numbers that grow with the level come
 * from formula columns and texts from the base class's description lookup. The type column ties a
 * skill to its kind, so the skills of one kind are filtered out of the full list and keep its
 * order.
 */
import type { ActiveSkillRow } from '../../../battle/skillSources';
import { AuxBaseCfg } from '../AuxBaseCfg';

const SKILLS = 'tiannv_actskill';

/** The first of the four kinds. It also has the active skills of them all. */
export class AuxTiannvCfg extends AuxBaseCfg {
  getTNActSkillIds(): number[] {
    return this.ids(SKILLS);
  }
  getTNActSkillIdsByType(type: number): number[] {
    return this.getTNActSkillIds().filter((skillId) => this.getTNActSkillType(skillId) === type);
  }
  /** The kind of tiannv that has the skill, 1 to 4. */
  getTNActSkillType(skillId: number): number {
    return this.act(skillId, 'type', 0);
  }
  /** The role's level from which on she has it. */
  getTNActSkillUnlockLv(skillId: number): number {
    return this.act(skillId, 'unlock_lv', 0);
  }
  getTNActSkillName(skillId: number): string {
    return this.act(skillId, 'name', '');
  }
  getTNActSkillIconUrl(skillId: number): string {
    return this.image('skill', this.act(skillId, 'icon', ''));
  }
  getTNActSkillDescByLv(skillId: number, lv: number): string {
    return this.describe(SKILLS, skillId, lv);
  }

  hasTNActSkillCnf(skillId: number): boolean {
    return !!this.getTNActSkillCnf(skillId);
  }
  /**
   * Undefined for an id outside this table is what lets the skill source in feature.ts go on to
   * the table of skin skills.
   */
  getTNActSkillCnf(skillId: number): ActiveSkillRow | undefined {
    return this.row(SKILLS, skillId);
  }
  /**
   * The fallback here is 1, not 0, so that a skill without a target count still hits one target.
   */
  getTNActSkillTarCnt(skillId: number): number {
    return this.act(skillId, 'target', 1);
  }
  getTNActSkillDmgRateByLv(skillId: number, lv: number): number {
    return this.formula(SKILLS, skillId, 'dmg_rate_formula', lv);
  }
  getTNActSkillDmgAddByLv(skillId: number, lv: number): number {
    return this.formula(SKILLS, skillId, 'dmg_add_formula', lv);
  }
  getActSkillBattleNameUrl(skillId: number): string {
    return this.image('battlename', this.act(skillId, 'battlename', ''));
  }

  private act<T>(skillId: number, column: string, none: T): T {
    return this.col(SKILLS, skillId, column, none);
  }
}
