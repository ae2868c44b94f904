import { single } from '../platform/single';
import { PSkillTableCfg } from './PSkillTableCfg';
import type { ActiveSkillRow } from './skillSources';

export class MonsterSkillCfg extends PSkillTableCfg {
  static ins = single(() => new MonsterSkillCfg());
  protected readonly passive = 'monster_passiveskill';

  getActSkillCnf = (id: number): ActiveSkillRow | undefined => this.row('monster_actskill', id);
}
