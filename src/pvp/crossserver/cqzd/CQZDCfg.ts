import { BagCfg } from '../../../common/item/BagCfg';
import type { RewardList } from '../../../common/item/records';
import { rowByLastKey } from '../../../common/rowBy';
import { ScoreRewardCfg } from '../../../common/ScoreRewardCfg';
import { single } from '../../../platform/single';

/** Bands of places, named by their last one; row 0 is for who holds the summit. */
const RANKS = 'cqzd_rank_reward';

/** What places and scores of the CQZD event bring. */
export class CQZDCfg extends ScoreRewardCfg {
  static ins = single(() => new CQZDCfg());
  protected readonly scoreTable = 'cqzd_score_reward';

  getRankIds = (): number[] => this.ids(RANKS);
  getMaxRank = (): number => this.getRankIds().at(-1) ?? 0;
  getRankReward = (id: number): RewardList => this.col<RewardList>(RANKS, id, 'reward', []);
  /** Empty for a place that no band covers. */
  getRankRewardByRank = (rank: number): RewardList => rowByLastKey<{ reward: RewardList }>(RANKS, rank)?.reward ?? [];
  /** The title of who holds the summit, 0 without one. */
  getCQZDTitleId(): number {
    const [reward] = this.getRankReward(0);
    return reward ? BagCfg.ins().getAuxActItemAuxId(reward[0]) : 0;
  }
}
