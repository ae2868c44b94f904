import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'kaifu_challengeactivity';

/** A ladder of fights; its stages count from 1. */
export class ChallengeActivityCfg extends TableCfg {
  static ins = single(() => new ChallengeActivityCfg());
  getAllIds = (): number[] => this.ids(TABLE);
  getMaxGuanqia = (): number => this.getAllIds().length;
  getReward = (stage: number): RewardList => this.col(TABLE, stage, 'reward', []);
  /** The item that stands for its prize. */
  getShowId = (stage: number): number => this.col(TABLE, stage, 'show_id', 0);
  /** The stage that the server fights. */
  getGuanqiaId = (stage: number): number => this.col(TABLE, stage, 'guanqia_id', 0);
  getMonsterId = (stage: number): number => this.col(TABLE, stage, 'monster_id', 0);
  getWriting1 = (stage: number): string => this.col(TABLE, stage, 'writing1', '');
  getWriting2 = (stage: number): string => this.col(TABLE, stage, 'writing2', '');
}
