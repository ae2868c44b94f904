import type { RewardList } from '../../../common/item/records';
import { Activity_HefuGift } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

/** What a pack is paid with; anything else is money. */
export const HefuGiftType = { Gold: 1 } as const;

export interface HefuGiftRow {
  type: number;
  /** The number of its pictures. */
  type_id: number;
  old_price: number;
  price: number;
  recharge_id: number;
  reward: RewardList;
  display_reward: RewardList;
  /** The first and the last day of the sale. */
  open_days: number;
  close_days: number;
  order: number;
}
/** Packs after a merge of servers, each on sale for some days. */
export class HefuGiftCfg extends PlanTable<HefuGiftRow> {
  static ins = single(() => new HefuGiftCfg('hefu_gift', [Activity_HefuGift]));

  /** The rows of the current plan, by their ids. */
  getCnfsByPlanId = (): ReadonlyMap<number, HefuGiftRow> => new Map(this.getAllIdsByPlan().map((id) => [id, this.row<HefuGiftRow>(this.table, id)!]));
}
