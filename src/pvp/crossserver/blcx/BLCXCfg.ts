import { ScoreRewardCfg } from '../../../common/ScoreRewardCfg';
import { single } from '../../../platform/single';

const TOWN = 'blcx_town_position';

/** pending: rewards of the ranks */
export class BLCXCfg extends ScoreRewardCfg {
  static ins = single(() => new BLCXCfg());
  protected readonly scoreTable = 'blcx_score_reward';
  getTownPosX = (id: number): number => this.col(TOWN, id, 'pos_x', 0);
  getTownPosY = (id: number): number => this.col(TOWN, id, 'pos_y', 0);
}
