import { PlanTable } from '../../activity/base/PlanTable';
import type { RewardEntry } from '../../common/item/rewardCells';
import { Activity_KaifuDailyBuy } from '../../ids/activities';
import { single } from '../../platform/single';

interface DailyBuyRow {
  is_one_key: number;
  recharge_id: number;
  reward: readonly RewardEntry[];
  rand_display_reward: readonly RewardEntry[];
  btn_desc: string;
  old_price: number;
  gift_icon: string;
  reward_effect: readonly number[];
}

/** The gifts of the day, sold one by one or in one bundle. */
export class DailyBuyCfg extends PlanTable<DailyBuyRow> {
  static ins = single(() => new DailyBuyCfg('daily_major_gift', [Activity_KaifuDailyBuy]));

  /** The gifts without the bundle of all. */
  override getAllIds(): number[] {
    const bundle = this.getOneKeyId();
    return super.getAllIds().filter((id) => id !== bundle);
  }
  /** The bundle of the day; -1 for none. */
  getOneKeyId(): number {
    return super.getAllIds().find((id) => this.isOneKey(id)) ?? -1;
  }
  isOneKey = (id: number): boolean => !!this.cell(id, 'is_one_key');
  getRechargeId = (id: number): number => this.cell(id, 'recharge_id') ?? 0;
  /** A third number in a reward makes it sparkle. */
  getReward = (id: number): readonly RewardEntry[] => this.cell(id, 'reward') ?? [];
  /** The items of which the gift brings one by chance. */
  getRandDisplayReward = (id: number): readonly RewardEntry[] => this.cell(id, 'rand_display_reward') ?? [];
  getBtnDesc = (id: number): string => this.cell(id, 'btn_desc') ?? '';
  getOldPrice = (id: number): number => this.cell(id, 'old_price') ?? 0;
  getGiftIcon = (id: number): string => this.cell(id, 'gift_icon') ?? '';
  getAwardEff = (id: number): readonly number[] => this.cell(id, 'reward_effect') ?? [];
}
