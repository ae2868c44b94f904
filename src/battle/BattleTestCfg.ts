import { single } from '../platform/single';
import { PSkillTableCfg } from './PSkillTableCfg';
import type { ActiveSkillRow } from './skillSources';

/** Skills that only try out battles. */
export class BattleTestCfg extends PSkillTableCfg {
  static ins = single(() => new BattleTestCfg());
  protected readonly passive = 'test_passiveskill';

  getActSkillCnf = (id: number): ActiveSkillRow | undefined => this.row('test_actskill', id);
}
