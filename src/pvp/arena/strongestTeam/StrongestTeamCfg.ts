import type { RewardList } from '../../../common/item/records';
import { rowByRange, rowByThreshold } from '../../../common/rowBy';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const GRADES = 'strongest_team_dan_rules';
const PLACES = 'strongest_team_season_rank_reward';
const FLOORS = 'strongest_team_battle_result';

/** What a team's score is worth: its grade, its floor on the map of the event, and rewards. */
export class StrongestTeamCfg extends TableCfg {
  static ins = single(() => new StrongestTeamCfg());
  /** All grades, the lowest first. */
  getSeasonRewardAllIds = (): number[] => this.ids(GRADES);
  /** The least score of a grade. */
  getDanScoreById = (dan: number): number => this.col(GRADES, dan, 'score', 0);
  getSeasonRewardById = (dan: number): RewardList => this.col(GRADES, dan, 'season_reward', []);
  getDayRewardById = (dan: number): RewardList => this.col(GRADES, dan, 'day_reward', []);
  /** The highest grade that a score reaches. */
  getDanId = (score: number): number => rowByThreshold(GRADES, 'score', score)?.id ?? 1;
  getDanDesc = (score: number): string => rowByThreshold<{ dan?: string }>(GRADES, 'score', score)?.dan ?? '';

  getRankRewardByRank = (place: number): RewardList => rowByRange<{ season_reward: RewardList }>(PLACES, 'rank', place)?.season_reward ?? [];

  getCengByScore = (score: number): number | undefined => rowByRange(FLOORS, 'score', score, { toBelongs: false })?.id;
  getMaxCeng = (): number => this.ids(FLOORS).at(-1) ?? 0;
  /** The score that leads on from a floor, 0 for none. */
  getNextCengScore = (floor: number): number => this.col<readonly number[]>(FLOORS, floor, 'score')?.[1] ?? 0;
}
