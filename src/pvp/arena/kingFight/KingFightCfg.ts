import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const STAGES = 'kingfight_stagelv';
const CHALLENGE = 'kingfight_challenge_reward';

/** The tables of the king fight. A segment is higher the higher its number; its grades count down to 1. */
export class KingFightCfg extends TableCfg {
  static ins = single(() => new KingFightCfg());

  /** How many grades a segment has. */
  getMaxGradeLv = (segment: number): number => this.col(STAGES, segment, 'grade_lv', 0);
  /** The stars of each grade of a segment. */
  getMaxStarNum = (segment: number): number => this.col(STAGES, segment, 'star_lv', 0);
  /** The segments, the highest first. */
  getAllIds = (): number[] => this.ids(STAGES).toReversed();
  /** The reward for the segment in which the role ends the week. */
  getReward = (segment: number): RewardList => this.col('kingfight_rank_reward', segment, 'reward', []);
  /** The reward for a place at the end of the week. */
  getExtraReward = (rank: number): RewardList => this.col('kingfight_extra_rank_reward', rank, 'reward', []);
  getWorshipReward = (count: number): RewardList => this.col('kingfight_worship_reward', count, 'reward', []);
  /** The reward of each fight in a segment. */
  getChallengeReward(segment: number): RewardList | undefined {
    const row = this.ids(CHALLENGE).find((id) => this.col(CHALLENGE, id, 'stage_lv') === segment);
    return row === undefined ? undefined : this.col(CHALLENGE, row, 'reward');
  }
}
