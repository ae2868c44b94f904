import type { RewardList } from '../../../common/item/records';
import { Activity_KaifuRebateGift } from '../../../ids/activities';
import { Item_Gold } from '../../../ids/moneyItems';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  reward: RewardList;
  recharge_id: number;
  /** Yuan. */
  price: number;
  original_price: number;
  /** The day of the activity from which the pack is sold. */
  open_day: number;
  /** Per cent of the gold in the pack that comes back. */
  multiple: number;
}

/** Packs for money, a part of whose gold comes back. */
export class RebateGiftCfg extends PlanTable<Row> {
  static ins = single(() => new RebateGiftCfg('kaifu_rebate_gift', [Activity_KaifuRebateGift]));

  /** The packs of a plan, those of later days too. */
  override getAllIds(plan = this.getPlan()): number[] {
    return this.getAllIdsByPlan(plan);
  }
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getRechargeId = (id: number): number | undefined => this.cell(id, 'recharge_id');
  getPrice = (id: number): number => this.cell(id, 'price') ?? 0;
  getOldPrice = (id: number): number => this.cell(id, 'original_price') ?? 0;
  getOpenDay = (id: number): number | undefined => this.cell(id, 'open_day');
  getRebate = (id: number): number => this.cell(id, 'multiple') ?? 0;
  getRebateGold(id: number): number {
    const [, gold] = this.getReward(id).find(([itemId]) => itemId === Item_Gold) ?? [0, 0];
    return (this.getRebate(id) * gold) / 100;
  }
}
