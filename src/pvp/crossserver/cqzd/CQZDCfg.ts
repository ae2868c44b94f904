import { BagCfg } from '../../../common/item/BagCfg';
import type { RewardList } from '../../../common/item/records';
import { ScoreRewardCfg } from '../../../common/ScoreRewardCfg';
import { single } from '../../../platform/single';

/** pending: the ranks */
export class CQZDCfg extends ScoreRewardCfg {
  static ins = single(() => new CQZDCfg());
  protected readonly scoreTable = 'cqzd_score_reward';
  /** The title that the first one wins; 0 without one. */
  getCQZDTitleId(): number {
    const [reward] = this.col<RewardList>('cqzd_rank_reward', 0, 'reward', []);
    return reward ? BagCfg.ins().getAuxActItemAuxId(reward[0]) : 0;
  }
}
