/*
 * Turns the total level of the god equipment into a number of draws. Beside the inherited table it
 * keeps a second one, `steps`, whose rows pair a level with the draws reached by then. The lookups
 * go through `tiers` and rely on its rows coming in ascending order of level.
 */
import { WheelTable } from '../../../activity/base/draw/WheelTable';
import { PlanTable } from '../../../activity/base/PlanTable';
import { Activity_KaifuGodEquipFeedBack } from '../../../ids/activities';
import { single } from '../../../platform/single';

/** Draws that the total level of the god equipment earns. */
export class GodEquipFeedBackCfg extends WheelTable {
  static ins = single(() => new GodEquipFeedBackCfg());
  private readonly steps = new PlanTable<{ lv: number; times: number }>('shenzhuang_feedback_times', [Activity_KaifuGodEquipFeedBack]);

  constructor() {
    super('shenzhuang_feedback', [Activity_KaifuGodEquipFeedBack]);
  }
  private tiers(plan: number): { lv: number; times: number }[] {
    // A row without a level gets Infinity and so is not reached by a finite total.
    return this.steps.getAllIds(plan).map((id) => ({ lv: this.steps.cell(id, 'lv') ?? Infinity, times: this.steps.cell(id, 'times') ?? 0 }));
  }
  /** What each total level adds. */
  getSteps(plan: number): { lv: number; draws: number }[] {
    const tiers = this.tiers(plan);
    // The table holds running totals, so the tier before is subtracted: times of 2, 5 and 9 give
    // draws of 2, 3 and 4.
    return tiers.map(({ lv, times }, i) => ({ lv, draws: times - (tiers[i - 1]?.times ?? 0) }));
  }
  /** The total level that earns more draws; 0 when there are no more. */
  getLotteryCond(plan: number, totalLv: number): number {
    // The comparison is strict: a total equal to a tier's level has reached it, and the next tier
    // is returned.
    return this.tiers(plan).find(({ lv }) => lv > totalLv)?.lv ?? 0;
  }
  getLotteryTotalCnt(plan: number, totalLv: number): number {
    const tiers = this.tiers(plan);
    // With tiers at 10, 20 and 30 and a total of 20, `missed` is 2 and the tier of 20 counts. -1
    // means that all are reached, so the last row counts; 0 leaves an empty slice and the result
    // is 0.
    const missed = tiers.findIndex(({ lv }) => lv > totalLv);
    return (missed < 0 ? tiers : tiers.slice(0, missed)).at(-1)?.times ?? 0;
  }
}
