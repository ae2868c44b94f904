import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { ups } from './happyTabs';

const tableOf = (activityId: number): string => ups[activityId]?.[0] ?? '';

/** Rewards for the stages of one growth line; each activity has a table of its own. */
export class HappyUpCfg extends TableCfg {
  static ins = single(() => new HappyUpCfg());
  getAllIds = (activityId: number): number[] => this.ids(tableOf(activityId));
  getReward = (activityId: number, id: number): RewardList => this.col(tableOf(activityId), id, 'reward', []);
  getLevel = (activityId: number, id: number): number | undefined => this.col(tableOf(activityId), id, 'level');
  getDescStr = (activityId: number, id: number): string => this.col(tableOf(activityId), id, 'descStr', '');
}
