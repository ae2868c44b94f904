import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const GOLD = 'welfare_world_level_gold';
const EXP = 'welfare_world_level_exp';

/** Rewards for practice, which help those behind the level of the world. */
export class FuliWorldLvCfg extends TableCfg {
  static ins = single(() => new FuliWorldLvCfg());

  /** The practice that the n-th reward needs. */
  getWorldLvPracticeValue(n: number): number | undefined {
    return this.col(GOLD, n, 'practiceValue');
  }
  getWorldLvGold(n: number): number {
    return this.col(GOLD, n, 'gold', 0);
  }
  /** The experience in the n-th reward, by the role's level. */
  getWorldLvExpByLv(n: number, lv: number): number {
    return this.col(EXP, lv, `exp${n}`, 0);
  }
}
