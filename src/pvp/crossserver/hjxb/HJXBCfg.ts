import { ScoreRewardCfg } from '../../../common/ScoreRewardCfg';
import { single } from '../../../platform/single';

/** pending: all but the score rewards and the guides between the floors */
export class HJXBCfg extends ScoreRewardCfg {
  static ins = single(() => new HJXBCfg());
  protected readonly scoreTable = 'huanjing_score_reward';
  getNpcIds(): number[] {
    return this.ids('map_npc');
  }
}
