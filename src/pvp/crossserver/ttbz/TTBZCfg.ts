/*
 * Reads the tables of the event: its descriptions, the stakes of bets, and the rewards by place
 * for the role and for its team. The id getters give the rows of a table, and each id then goes
 * back into the getters for that row's reward and text.
 */
import type { RewardList } from '../../../common/item/records';
import { single } from '../../../platform/single';
import { CupCfg, type Stake } from '../bracket/CupCfg';

const BETS = 'tianting_bet';
const RANKS = 'tianting_reward_rank';
const TEAM_RANKS = 'tianting_reward_team_rank';

export class TTBZCfg extends CupCfg {
  static ins = single(() => new TTBZCfg());
  getTTBZDesc1 = (row: number): string => this.col('tianting_desc', row, 'desc1', '');
  getTTBZDesc2 = (row: number): string => this.col('tianting_desc', row, 'desc2', '');
  getRankRewardIds = (): number[] => this.ids(RANKS);
  getRankReward = (id: number): RewardList => this.col<RewardList>(RANKS, id, 'reward', []);
  /** The places that a row is for, in words. */
  getRankRewardDesc = (id: number): string => this.col(RANKS, id, 'reward_desc', '');
  /**
   * These ids belong to TEAM_RANKS alone. Pass them to the getTeamRank getters and not to
   * getRankReward, which looks the same number up in RANKS.
   */
  getTeamRankRewardIds = (): number[] => this.ids(TEAM_RANKS);
  getTeamRankReward = (id: number): RewardList => this.col<RewardList>(TEAM_RANKS, id, 'reward', []);
  getTeamRankRewardDesc = (id: number): string => this.col(TEAM_RANKS, id, 'reward_desc', '');
  getBetIds(): number[] {
    return this.ids(BETS);
  }
  /** What a bet costs and brings. Bets of this event can't be raised. */
  protected stake(betType: number, isAddBet: boolean): Stake | undefined {
    return isAddBet ? undefined : this.row(BETS, betType);
  }
}
