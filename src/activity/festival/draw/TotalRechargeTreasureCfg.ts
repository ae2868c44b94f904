import type { RewardList } from '../../../common/item/records';
import { Activity_FestivalTotalRechargeTreasure, Activity_WonderfulTotalRechargeTreasure } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { act } from '../../base/act';
import { SLOTS } from '../../base/draw/wheelSlots';
import { PlanTable } from '../../base/PlanTable';

interface PrizeRow {
  item_id: number;
  item_count: number;
  /** 1 for prizes that sparkle. */
  effect: number;
}
interface StepRow {
  /** What must be recharged in all, in yuan. */
  rmb: number;
  /** The draws that the step adds. */
  count1: number;
}
const twins = [Activity_FestivalTotalRechargeTreasure, Activity_WonderfulTotalRechargeTreasure] as const;

/** A wheel that turns for those who recharge during a festival. */
export class TotalRechargeTreasureCfg extends PlanTable<PrizeRow> {
  static ins = single(() => new TotalRechargeTreasureCfg());
  private readonly steps = new PlanTable<StepRow>('guoqing_leichong_zhuanpan_count', twins);

  constructor() {
    super('guoqing_leichong_zhuanpan', twins);
  }
  getRmbArray(plan: number): [rmb: number, draws: number][] {
    return this.steps.getAllIdsByPlan(plan).map((id) => [this.steps.cell(id, 'rmb') ?? Infinity, this.steps.cell(id, 'count1') ?? 0]);
  }
  getIds = (plan: number, activityId: number): number[] => this.getAllIds(plan, act(activityId).day());
  getItemIdById = (id: number): number => this.cell(id, 'item_id') ?? 0;
  getItemCountById = (id: number): number => this.cell(id, 'item_count') ?? 0;
  getRewardEffect = (id: number): number => this.cell(id, 'effect') ?? 0;

  /** What the wheel shows: its prizes in the order of the table, and the places that sparkle, from 0. */
  getWheel(activityId: number): { rewardData: RewardList; effectArr: number[] } {
    const ids = this.getIds(act(activityId).plan(), activityId).slice(0, SLOTS);
    return {
      rewardData: ids.map((id) => [this.getItemIdById(id), this.getItemCountById(id)]),
      effectArr: ids.flatMap((id, slot) => (this.getRewardEffect(id) ? [slot] : [])),
    };
  }
}
