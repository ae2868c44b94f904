import { ScoreRewardCfg } from '../../../common/ScoreRewardCfg';
import { single } from '../../../platform/single';

const BOSS = 'xiuluo_boss_guanqia';

/** pending: all but the score rewards and the boss */
export class XLSLCfg extends ScoreRewardCfg {
  static ins = single(() => new XLSLCfg());
  protected readonly scoreTable = 'xiuluo_score_reward';
  isBoss(monsterId: number): boolean {
    return this.ids(BOSS).some((row) => this.col(BOSS, row, 'monster_id') === monsterId);
  }
}
