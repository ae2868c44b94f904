import type { RewardList } from '../../../common/item/records';
import { rowByThreshold } from '../../../common/rowBy';
import { ScoreRewardCfg } from '../../../common/ScoreRewardCfg';
import { single } from '../../../platform/single';

const TOWN = 'kuafufight_town_position';
const INCOME = 'kuafufight_get_score';
const PERSONAL = 'kuafufight_reward_personal_rank';
const CAMP = 'kuafufight_reward_camp_rank';
const TITLE = 'kuafufight_fight_title';
/** A rectangle of the map: left, top, right and bottom, in map pixels. */
export type Area = readonly [number, number, number, number];

/** The tables of the cross-server fight. */
export class KuafuFightCfg extends ScoreRewardCfg {
  static ins = single(() => new KuafuFightCfg());
  protected readonly scoreTable = 'kuafufight_score_reward';
  getTownIds = (): number[] => this.ids(TOWN);
  getTownPosX = (town: number): number => this.col(TOWN, town, 'pos_x', 0);
  getTownPosY = (town: number): number => this.col(TOWN, town, 'pos_y', 0);
  getTownName = (town: number): string => this.col(TOWN, town, 'name', '');
  /** The score for holding a town. `kind`: 1 on the border, 2 the royal city. */
  getOccupyTownScore = (kind: number): number => this.col(INCOME, kind, 'existScore', 0);
  /** Seconds after which it is earned again. */
  getOccupyTownScoreTime = (kind: number): number => this.col(INCOME, kind, 'scoreInterval', 0);
  /** The area where the dead of a camp come back. */
  getRevivalPoint = (camp: number): readonly Area[] => this.col('kuafufight_revival_point', camp, 'rand_born_pos', []);

  /** The last row is for who has no such place, and not listed. */
  getPersonalRankRewardIds = (): number[] => this.ids(PERSONAL).slice(0, -1);
  getMaxPersonalRankId = (): number => this.ids(PERSONAL).at(-1) ?? 0;
  getPersonalRankReward = (id: number): RewardList => this.col(PERSONAL, id, 'reward', []);
  /** The places that win the reward, in words. */
  getPersonalRankRewardDesc = (id: number): string => this.col(PERSONAL, id, 'reward_desc', '');
  getCampRankRewardIds = (): number[] => this.ids(CAMP);
  getCampRankReward = (place: number): RewardList => this.col(CAMP, place, 'reward', []);
  getCampRankRewardDesc = (place: number): string => this.col(CAMP, place, 'reward_desc', '');

  /** The highest title of the camp that the points reach, 0 for none. */
  getSceneTitleId(camp: number, points: number): number {
    const ids = this.ids(TITLE).filter((id) => this.col(TITLE, id, 'camp') === camp);
    return rowByThreshold<{ title_id: number }>(TITLE, 'points_request', points, { ids })?.title_id ?? 0;
  }
}
