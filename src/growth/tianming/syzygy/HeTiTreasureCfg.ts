/*
 * Reads the rows of a prize wheel by their id and decides which plan of the wheel is in force. A
 * plan chosen through `setPlanId` stays on the shared instance until another is set; 0 hands the
 * decision back to the base class.
 */
import { type WheelRow, WheelTable } from '../../../activity/base/draw/WheelTable';
import { Activity_KaifuHeTiTreasure, Activity_WonderfulHeTiTreasure } from '../../../ids/activities';
import { single } from '../../../platform/single';

interface Row extends WheelRow {
  plan: number;
  reward_effect: number;
}

/** The wheel of the fusion beasts. */
export class HeTiTreasureCfg extends WheelTable<Row> {
  static ins = single(() => new HeTiTreasureCfg());
  /** The plan that `setPlanId` has chosen; 0 for the one that runs. */
  private plan = 0;

  constructor() {
    super('heti_xunbao', [Activity_WonderfulHeTiTreasure, Activity_KaifuHeTiTreasure], { effect: 'reward_effect', last: Infinity });
  }
  override getPlan(): number {
    // 0 counts as no choice, so it can not be forced as a plan.
    return this.plan || super.getPlan();
  }
  setPlanId(plan: number): void {
    this.plan = plan;
  }
  override getAllIds(): number[] {
    // A row without a position reads as 0 and is left out here, though its id can still be asked
    // for.
    return this.getAllIdsByPlan().filter((id) => this.getRewardPosition(id) > 0);
  }

  getPlanId(id: number): number {
    return this.cell(id, 'plan') ?? 0;
  }
  getRewardItemId(id: number): number {
    return this.cell(id, 'item_id') ?? 0;
  }
  getRewardItemCount(id: number): number {
    return this.cell(id, 'item_count') ?? 0;
  }
  getRewardPosition(id: number): number {
    return this.cell(id, 'position') ?? 0;
  }
  getRewardEffect(id: number): number {
    return this.cell(id, 'reward_effect') ?? 0;
  }
  /** Coin that comes with so many draws. */
  getCoin(draws: number): number {
    // Gives 0 coin for a number of draws without an entry.
    return this.col('heti_xunbao_consume', draws, 'coin', 0);
  }
}
