import { SN } from '../../boot/SN';
import { getCnfIds, rowVal } from '../../common/cnfRows';
import { TableCfg } from '../../common/TableCfg';
import { dayOf, planOf, runningOf } from './ActivityTimes';

export interface PlanRules {
  /** The column with the plan, which some tables call otherwise. */
  plan?: 'plan' | 'plan_id';
  /** Rows without a plan hold in each. */
  anyPlan?: true;
  /** Every row holds, whatever plan and day it has. */
  always?: true;
  /** A pair in "open_day" is its first and last day, or just two of its days. */
  pairs?: 'window' | 'days';
}

/**
 * A table whose rows belong to plans of an activity, and perhaps to days in "open_day": a reader extends it, a list asks it directly.
 * Of several activities the first that runs counts, as `act` has it.
 */
export class PlanTable<Row extends object> extends TableCfg {
  constructor(
    protected readonly table: string,
    protected readonly activities: readonly [number, ...number[]],
    private readonly rules: PlanRules = {},
  ) {
    super();
  }

  get activityId(): number {
    return runningOf(this.activities);
  }
  getPlan(): number {
    return planOf(this.activityId);
  }
  /** Readers whose rows go by another day say by which. */
  getDay(): number {
    return dayOf(this.activityId);
  }
  /** Row ids of that plan and day, ascending. */
  getAllIds(plan = this.getPlan(), day = this.getDay()): number[] {
    if (this.rules.always) return this.ids(this.table);
    return this.getAllIdsByPlan(plan).filter((id) => this.isOn(id, day));
  }
  /** Whether the row holds on that day of its activity; one without days holds on each. */
  isOn(id: number, day = this.getDay()): boolean {
    const days: unknown = rowVal(SN.CNF(this.table), id, 'open_day');
    if (typeof days === 'number') return !days || days === day;
    if (!Array.isArray(days) || days.length === 0) return true;
    const isWindow = days.length === 2 && this.rules.pairs !== 'days';
    return isWindow ? days[0] <= day && day <= days[1] : days.includes(day);
  }
  /** The rows of a plan, of all its days. */
  getAllIdsByPlan(plan = this.getPlan()): number[] {
    const table = SN.CNF(this.table);
    return getCnfIds(table).filter((id) => {
      const own = rowVal(table, id, this.rules.plan ?? 'plan');
      return this.rules.always || own === plan || (this.rules.anyPlan && !own);
    });
  }
  /** One cell; nothing without the row. */
  cell<Column extends keyof Row & string>(id: number, column: Column): Row[Column] | undefined {
    return this.col<Row[Column]>(this.table, id, column);
  }
  /** What the first row of the plan that has this column says: pictures and models stand in one row only. */
  first<Column extends keyof Row & string>(column: Column, plan = this.getPlan()): Row[Column] | undefined {
    const id = this.getAllIdsByPlan(plan).find((row) => this.cell(row, column));
    return id === undefined ? undefined : this.cell(id, column);
  }
}
