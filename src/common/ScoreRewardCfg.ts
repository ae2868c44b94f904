import type { RewardList } from './item/records';
import { TableCfg } from './TableCfg';

/** The base of an event's reader: rewards for a score, one row after the other. */
export abstract class ScoreRewardCfg extends TableCfg {
  protected abstract readonly scoreTable: string;

  getScoreRewardIds(): number[] {
    return this.ids(this.scoreTable);
  }
  getScore(id: number): number {
    return this.col(this.scoreTable, id, 'score', 0);
  }
  getScoreReward(id: number): RewardList {
    return this.col<RewardList>(this.scoreTable, id, 'reward', []);
  }
  getMaxScoreRewardId(): number {
    return this.ids(this.scoreTable).at(-1) ?? 0;
  }
}
