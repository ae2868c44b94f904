import type { RewardList } from '../../../common/item/records';
import { ScoreRewardCfg } from '../../../common/ScoreRewardCfg';
import { single } from '../../../platform/single';

const BOSS = 'xiuluo_boss_guanqia';
const REACH = 'xiuluo_score_reward_reach';
const GROUP_RANK = 'xiuluo_reward_group_rank';
const TOTAL_RANK = 'xiuluo_reward_total_rank';

/** The boss of the XLSL event, and what scores and places bring. */
export class XLSLCfg extends ScoreRewardCfg {
  static ins = single(() => new XLSLCfg());
  protected readonly scoreTable = 'xiuluo_score_reward';

  /** The rewards that the event's page shows. */
  getRewardView = (id: number): RewardList => this.rewardOf('xiuluo_reward_view', id);

  // for a score that is reached by the end
  getRewardReachIds = (): number[] => this.ids(REACH);
  getRewardScore = (id: number): number => this.col(REACH, id, 'score', 0);
  getRewardReach = (id: number): RewardList => this.rewardOf(REACH, id);

  // for places in the role's group, and among all roles
  getGroupRewardIds = (): number[] => this.ids(GROUP_RANK);
  getGroupReward = (id: number): RewardList => this.rewardOf(GROUP_RANK, id);
  getGroupRewardDesc = (id: number): string => this.col(GROUP_RANK, id, 'reward_desc', '');
  getTotalRewardIds = (): number[] => this.ids(TOTAL_RANK);
  getTotalReward = (id: number): RewardList => this.rewardOf(TOTAL_RANK, id);
  getTotalRewardDesc = (id: number): string => this.col(TOTAL_RANK, id, 'reward_desc', '');

  getGuanqiaMonsterId = (id: number): number => this.col(BOSS, id, 'monster_id', 0);
  isBoss(monsterId: number): boolean {
    return this.ids(BOSS).some((id) => this.getGuanqiaMonsterId(id) === monsterId);
  }

  private rewardOf(table: string, id: number): RewardList {
    return this.col<RewardList>(table, id, 'reward', []);
  }
}
