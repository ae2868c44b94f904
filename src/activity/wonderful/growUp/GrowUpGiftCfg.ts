import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { Activity_KaifuGrowUpGift } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { planOf } from '../../base/ActivityTimes';

const GIFTS = 'growth_gift';
const REWARDS = 'growth_gift_reward';

/** Gifts that money buys and that then bring something day by day. A gift's id is the plan in which it is sold. */
export class GrowUpGiftCfg extends TableCfg {
  static ins = single(() => new GrowUpGiftCfg());
  private giftOf = (id: number): number => this.col(REWARDS, id, 'gift_id', 0);
  getAllIds = (plan: number): number[] => this.ids(REWARDS).filter((id) => this.giftOf(id) === plan);
  /** The rewards of the running plan. */
  getAllIdsByPlan = (): number[] => this.ids(REWARDS).filter((id) => this.col(REWARDS, id, 'plan') === planOf(Activity_KaifuGrowUpGift));
  getReward = (id: number): RewardList => this.col(REWARDS, id, 'reward', []);
  /** Counted from the day of the purchase, which is the first. */
  getGainDay = (id: number): number | undefined => this.col(REWARDS, id, 'gain_day');
  getRechargeId = (plan: number): number | undefined => this.col(GIFTS, plan, 'recharge_id');
  getMaxPlan = (): number => Math.max(0, ...this.ids(REWARDS).map(this.giftOf));
}
