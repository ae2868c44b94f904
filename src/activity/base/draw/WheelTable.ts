import type { RewardList } from '../../../common/item/records';
import { PlanTable } from '../PlanTable';
import { type WheelForm, type WheelSlots, wheelSlots } from './wheelSlots';

export interface WheelRow {
  item_id: number;
  item_count: number;
  /** The place on the wheel, from 1; 0 for prizes that the wheel does not show. */
  position: number;
}

/** The table of a wheel whose prizes change with the plan, and perhaps the day, of its activity. */
export class WheelTable<Row extends WheelRow = WheelRow> extends PlanTable<Row> {
  constructor(
    table: string,
    activities: readonly [number, ...number[]],
    private readonly form: WheelForm & { plan?: 'plan' | 'plan_id' } = {},
  ) {
    super(table, activities, form);
  }
  private slots(): WheelSlots {
    return wheelSlots(this.table, this.getAllIds(), this.form);
  }
  getAllReward(): RewardList {
    return this.slots().rewards;
  }
  /** The places whose prizes sparkle, from 0. */
  getEffect(): number[] {
    return this.slots().effects;
  }
  getDescKey(): string {
    return this.slots().descKey;
  }
}
