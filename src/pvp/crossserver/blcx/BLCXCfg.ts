/*
 * Reads the tables of the siege: the preview of its rewards, the rank rewards of attackers and
 * defenders, and positions in the town. Callers take the ids of a table first and then look up
 * reward and words by id. The score rewards are left to ScoreRewardCfg, which only needs the name
 * of their table.
 */
import type { RewardList } from '../../../common/item/records';
import { ScoreRewardCfg } from '../../../common/ScoreRewardCfg';
import { single } from '../../../platform/single';

const PREVIEW = 'blcx_activity_reward';
const ATTACKERS = 'blcx_reward_atk_rank';
const DEFENDERS = 'blcx_reward_def_rank';
const TOWN = 'blcx_town_position';

/** What the siege brings, and where the wall and the gate stand. */
export class BLCXCfg extends ScoreRewardCfg {
  static ins = single(() => new BLCXCfg());
  protected readonly scoreTable = 'blcx_score_reward';

  getActivityRewardIds = (): number[] => this.ids(PREVIEW);
  getActivityReward = (id: number): RewardList => this.rewardOf(PREVIEW, id);
  getActivityRewardDesc = (id: number): string => this.col(PREVIEW, id, 'reward_desc', '');
  /**
   * The double negation makes a plain boolean of whatever the column holds; a row without the
   * column counts as visible.
   */
  isActivityRewardInVisible = (id: number): boolean => !!this.col(PREVIEW, id, 'invisible', false);

  /**
   * Attackers and defenders have tables of their own, so an id from one list must not be used with
   * the getters of the other.
   */
  getActRankRewardIds = (): number[] => this.ids(ATTACKERS);
  getActRankReward = (id: number): RewardList => this.rewardOf(ATTACKERS, id);
  getActRankRewardDesc = (id: number): string => this.col(ATTACKERS, id, 'reward_desc', '');
  getDefRankRewardIds = (): number[] => this.ids(DEFENDERS);
  getDefRankReward = (id: number): RewardList => this.rewardOf(DEFENDERS, id);
  getDefRankRewardDesc = (id: number): string => this.col(DEFENDERS, id, 'reward_desc', '');

  getTownPosX = (id: number): number => this.col(TOWN, id, 'pos_x', 0);
  getTownPosY = (id: number): number => this.col(TOWN, id, 'pos_y', 0);

  /**
   * The one place that names the reward column and its fallback, an empty list, so callers can
   * loop over the result without a check.
   */
  private rewardOf(table: string, id: number): RewardList {
    return this.col<RewardList>(table, id, 'reward', []);
  }
}
