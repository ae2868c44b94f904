import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'kaifu_challenge';

/** Rewards for getting far in one kind of fight; each kind has its activity. */
export class ChallengeGuanqiaCfg extends TableCfg {
  static ins = single(() => new ChallengeGuanqiaCfg());
  getAllIds = (activityId: number): number[] => this.ids(TABLE).filter((id) => this.getActivityId(id) === activityId);
  getActivityId = (id: number): number => this.col(TABLE, id, 'activityId', 0);
  getLimit = (id: number): number | undefined => this.col(TABLE, id, 'limit');
  getReward = (id: number): RewardList => this.col(TABLE, id, 'reward', []);
}
