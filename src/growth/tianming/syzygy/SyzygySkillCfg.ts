import type { ActiveSkillRow } from '../../../battle/skillSources';
import { TableCfg } from '../../../common/TableCfg';

const MAIN = 'heti_actskill';
const PASSIVE = 'heti_passiveskill';
const SKIN_MAIN = 'heti_skin_actskill';
const SKIN_PASSIVE = 'heti_skin_passiveskill';
const SCORES = 'heti_skill_score';

/** The skills of fusion beasts and of their skins. Icons are told by their names. */
export abstract class SyzygySkillCfg extends TableCfg {
  getZSkillName(skillId: number): string {
    return this.col(MAIN, skillId, 'name', '');
  }
  /** With PARAM1 to PARAM3, whose values change with the level. */
  getZSkillDesc(skillId: number): string {
    return this.col(MAIN, skillId, 'desc', '');
  }
  getZSkillIcon(skillId: number): string {
    return this.icon(MAIN, skillId);
  }
  getZSkillParam1(skillId: number): readonly number[] {
    return this.byLv(skillId, 'param1');
  }
  getZSkillParam2(skillId: number): readonly number[] {
    return this.byLv(skillId, 'param2');
  }
  getZSkillParam3(skillId: number): readonly number[] {
    return this.byLv(skillId, 'param3');
  }
  /** How probably it is used in a round, in hundredths of a percent. */
  getZSkillRoundRate(skillId: number): readonly number[] {
    return this.byLv(skillId, 'round_rate');
  }
  private byLv(skillId: number, column: string): readonly number[] {
    return this.col<readonly number[]>(MAIN, skillId, column, []);
  }
  /** Points of the supporters that a level of the main skill takes; nothing past the last one. */
  getZSkillLvScore(lv: number): number | undefined {
    return this.col(SCORES, lv, 'need');
  }
  /** Points for a passive skill of a supporter. */
  getZhuzhanBDSkillScore(skillLv: number): number {
    return this.col(SCORES, skillLv, 'passive', 0);
  }

  getBSkillName(skillId: number): string {
    return this.col(PASSIVE, skillId, 'name', '');
  }
  getBSkillDesc(skillId: number): string {
    return this.col(PASSIVE, skillId, 'desc', '');
  }
  getBSkillIcon(skillId: number): string {
    return this.icon(PASSIVE, skillId);
  }

  /** The icon of a skin's passive skill. */
  getSkinZSkillIcon(skillId: number): string {
    return this.icon(SKIN_PASSIVE, skillId);
  }
  getSkinZhudongSkillIcon(skillId: number): string {
    return this.icon(SKIN_MAIN, skillId);
  }
  getSkinSkillName(skillId: number, isZhudong: boolean): string {
    return this.col(isZhudong ? SKIN_MAIN : SKIN_PASSIVE, skillId, 'name', '');
  }
  getSkinSkillDesc(skillId: number, isZhudong: boolean): string {
    return this.col(isZhudong ? SKIN_MAIN : SKIN_PASSIVE, skillId, 'desc', '');
  }

  getActSkillCnf(skillId: number): ActiveSkillRow | undefined {
    return this.row(MAIN, skillId);
  }
  getPSkillPassiveType(pskillId: number): number {
    return this.col(PASSIVE, pskillId, 'passive_type', 0);
  }
  getPSkillBattleNameUrl(pskillId: number): string {
    return this.image('battlename', this.col(PASSIVE, pskillId, 'battlename'));
  }
  getSkinActSkillCnf(skillId: number): ActiveSkillRow | undefined {
    return this.row(SKIN_MAIN, skillId);
  }
  getSkinPSkillPassiveType(pskillId: number): number {
    return this.col(SKIN_PASSIVE, pskillId, 'passive_type', 0);
  }
  getSkinPSkillBattleNameUrl(pskillId: number): string {
    return this.image('battlename', this.col(SKIN_PASSIVE, pskillId, 'battlename'));
  }
  private icon(table: string, skillId: number): string {
    return String(this.col<number | string>(table, skillId, 'icon', ''));
  }
}
