import { ScoreRewardCfg } from '../../common/ScoreRewardCfg';
import { single } from '../../platform/single';

const TOWN = 'kuafufight_town_position';

/** pending: scores of the towns, revival areas, ranks and titles */
export class KuafuFightCfg extends ScoreRewardCfg {
  static ins = single(() => new KuafuFightCfg());
  protected readonly scoreTable = 'kuafufight_score_reward';
  getTownIds = (): number[] => this.ids(TOWN);
  getTownPosX = (town: number): number => this.col(TOWN, town, 'pos_x', 0);
  getTownPosY = (town: number): number => this.col(TOWN, town, 'pos_y', 0);
  getTownName = (town: number): string => this.col(TOWN, town, 'name', '');
}
