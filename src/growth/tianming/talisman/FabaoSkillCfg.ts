/*
 * Reads skill rows from two tables, one for active and one for passive skills, and puts a default
 * in place of a missing column so that callers get a plain number or string. The text of an active
 * skill at a level comes from TalismanCfg, which fills in its numbers.
 */
import type { ActiveSkillRow } from '../../../battle/skillSources';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { TalismanCfg } from './TalismanCfg';

const PASSIVE = 'fabao_passiveskill';
const ACTIVE = 'fabao_actskill';

/** The skills of talismans, as a fight reads them. */
export class FabaoSkillCfg extends TableCfg {
  static ins = single(() => new FabaoSkillCfg());

  getActSkillCnf(id: number): ActiveSkillRow | undefined {
    return this.row(ACTIVE, id);
  }
  getActSkillBattleNameUrl(id: number): string {
    return this.image('battlename', this.col(ACTIVE, id, 'battlename'));
  }
  getPSkillBattleNameUrl(id: number): string {
    return this.image('battlename', this.col(PASSIVE, id, 'battlename'));
  }
  getPSkillPassiveType(id: number): number {
    return this.col(PASSIVE, id, 'passive_type', 0);
  }
  getActSkillName(id: number): string {
    return this.col(ACTIVE, id, 'name', '');
  }
  getActSkillTarget(id: number): number {
    return this.col(ACTIVE, id, 'target', 1);
  }
  getActSkillActId(id: number): number {
    return this.col(ACTIVE, id, 'skill_act_id', 0);
  }
  getActSkillDescByFabaoLv(id: number, lv: number): string {
    return TalismanCfg.ins().getActSkillDescByLv(id, lv) ?? '';
  }
  getActSkillAtkBuffId(id: number): number {
    // The id is the second entry of the pair; a missing row, column or entry gives 0, which counts
    // as no buff.
    return this.getActSkillCnf(id)?.atk_buff?.[1] ?? 0;
  }
  getActSkillDefendBuffId(id: number): number {
    return this.getActSkillCnf(id)?.defend_buff?.[1] ?? 0;
  }
  /**
   * An attack buff wins: the defend buff is looked up when the attack one is 0.
   */
  getActSkillBuffId(id: number): number {
    return this.getActSkillAtkBuffId(id) || this.getActSkillDefendBuffId(id);
  }
  getPSkillName(id: number): string {
    return this.col(PASSIVE, id, 'name', '');
  }
  getPSkillDescByFabaoLv(id: number): string {
    return this.col(PASSIVE, id, 'desc', '');
  }
}
