import type { RewardList } from '../../../common/item/records';
import { sortBy } from '../../../common/lists/sortBy';
import { Activity_TreasureQiShouTreasure } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { type WheelRow, WheelTable } from '../../base/draw/WheelTable';

interface BeastPrize extends WheelRow {
  reward_effect: number;
}

/** The wheel of the beasts. It keeps the plan of its first use until `getPlanId` is called. */
export class QiShouTreasureCfg extends WheelTable<BeastPrize> {
  static ins = single(() => new QiShouTreasureCfg());
  /** The plan, 0 until the server has told. */
  plan = 0;

  constructor() {
    super('resident_qishou_plate', [Activity_TreasureQiShouTreasure], { plan: 'plan_id', effect: 'reward_effect' });
  }

  /** Goes over to that plan, or to the one that runs. */
  getPlanId(plan = super.getPlan()): void {
    this.plan = plan;
  }
  override getPlan(): number {
    if (!this.plan) this.getPlanId();
    return this.plan;
  }
  /** The rows of the prizes on the wheel. */
  override getAllIds(): number[] {
    return this.getAllIdsByPlan().filter((id) => this.getRewardPosition(id) > 0);
  }
  /** All prizes; the wheel takes as many as it has places. */
  override getAllReward(): RewardList {
    return sortBy(this.getAllIds(), (id) => this.getRewardPosition(id)).map((id) => [this.getRewardItemId(id), this.getRewardItemCount(id)]);
  }
  getRewardItemId = (id: number): number => this.cell(id, 'item_id') ?? 0;
  getRewardItemCount = (id: number): number => this.cell(id, 'item_count') ?? 0;
  getRewardPosition = (id: number): number => this.cell(id, 'position') ?? 0;
  getRewardEffect = (id: number): number => this.cell(id, 'reward_effect') ?? 0;
  /** 0: there is no old price to strike out. */
  getOldCost = (): number => 0;
}
