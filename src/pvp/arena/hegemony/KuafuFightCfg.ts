import { ScoreRewardCfg } from '../../../common/ScoreRewardCfg';
import { single } from '../../../platform/single';

const TOWN = 'kuafufight_town_position';
/** Left, top, right and bottom, in map pixels. */
export type Area = readonly [number, number, number, number];

/** pending: ranks and titles */
export class KuafuFightCfg extends ScoreRewardCfg {
  static ins = single(() => new KuafuFightCfg());
  protected readonly scoreTable = 'kuafufight_score_reward';
  getTownIds = (): number[] => this.ids(TOWN);
  getTownPosX = (town: number): number => this.col(TOWN, town, 'pos_x', 0);
  getTownPosY = (town: number): number => this.col(TOWN, town, 'pos_y', 0);
  /** For holding a town of a kind: 1 on the border, 2 the royal city. */
  getOccupyTownScore = (kind: number): number => this.col('kuafufight_get_score', kind, 'existScore', 0);
  /** Where the dead of a camp come back. */
  getRevivalPoint = (camp: number): readonly Area[] => this.col('kuafufight_revival_point', camp, 'rand_born_pos', []);
  getTownName = (town: number): string => this.col(TOWN, town, 'name', '');
}
