import { Activity_KaifuTurnTreasure } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../PlanTable';

interface Tier {
  /** A recharge in yuan, and the draws that it earns. */
  rmb: number;
  count: number;
}

/** The turn treasure: whoever recharges may turn its wheel. */
export class TurnTreasureCfg {
  static ins = single(() => new TurnTreasureCfg());
  private readonly steps = new PlanTable<Tier>('zhuanyizhuan_recharge', [Activity_KaifuTurnTreasure]);
  private readonly prizes = new PlanTable<{ item_id: number; position: number }>('zhuanyizhuan', [Activity_KaifuTurnTreasure]);

  private tiers(): Tier[] {
    return this.steps.getAllIdsByPlan().map((id) => ({ rmb: this.steps.cell(id, 'rmb') ?? 0, count: this.steps.cell(id, 'count') ?? 0 }));
  }
  /** The draws that a recharge has earned. */
  getAllCount(rmb: number): number {
    return this.tiers().reduce((sum, tier) => (tier.rmb <= rmb ? sum + tier.count : sum), 0);
  }
  /** The recharge that earns the next draws; past the top the highest. */
  getNextRmb(rmb: number): number {
    return this.tiers().find((tier) => tier.rmb > rmb)?.rmb ?? this.getMaxRmb();
  }
  getMaxRmb(): number {
    return Math.max(0, ...this.tiers().map(({ rmb }) => rmb));
  }
  /** The great prize: that of the first place. */
  getOnlyOneItem(): number | undefined {
    const id = this.prizes.getAllIdsByPlan().find((row) => this.prizes.cell(row, 'position') === 1);
    return id === undefined ? undefined : this.prizes.cell(id, 'item_id');
  }
}
