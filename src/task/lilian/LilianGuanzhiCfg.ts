import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const LEVELS = 'lilianguanzhi_level';
const OFFICES = 'lilianguanzhi_office';
const ACTIVITIES = 'lilianguanzhi_huodong';
export const Reward_Promotion = 1;
export const Reward_Daily = 2;

/** Offices: levels that practice points buy, their pay, and the activities that earn the points. */
export class LilianGuanzhiCfg extends TableCfg {
  static ins = single(() => new LilianGuanzhiCfg());

  /** Practice points for a level; nothing reaches one without a row. */
  getExp = (level: number): number | undefined => this.col(LEVELS, level, 'exp');
  getMaxLv = (): number => Math.max(0, ...this.ids(LEVELS));
  getDailyReward = (level: number): RewardList => this.col<RewardList>(LEVELS, level, 'daily_reward', []);
  getGuanZhiReward(rewardType: number, guanzhiId: number): RewardList {
    return this.col<RewardList>(OFFICES, guanzhiId, rewardType === Reward_Promotion ? 'up_reward' : 'daily_reward', []);
  }
  getAllGuanzhiIds = (): number[] => this.ids(OFFICES);
  getNameByGuanzhiId = (guanzhiId: number): string => this.col(OFFICES, guanzhiId, 'name', '');

  getHuodongIds = (): number[] => this.ids(ACTIVITIES);
  getHuodongName = (activityId: number): string => this.col(ACTIVITIES, activityId, 'name', '');
  /** Practice points each time. */
  getHuodongExp = (activityId: number): number => this.col(ACTIVITIES, activityId, 'exp', 0);
  getHuodongRewardTimesLimit = (activityId: number): number => this.col(ACTIVITIES, activityId, 'times', 0);
}
