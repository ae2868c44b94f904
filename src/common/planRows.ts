import type { CnfTable } from '../engine/CnfMgr';
import { getCnfIds, rowVal } from './cnfRows';

/** Tables of activities: each row belongs to a plan, and a window [from, to] can limit it to some days. */
type Table = CnfTable | undefined;

const hasWindow = (window: unknown): window is [number, number] => Array.isArray(window) && window.length >= 2;
const holds = (window: unknown, day: number): boolean => !hasWindow(window) || (window[0] <= day && day <= window[1]);

export const getCnfIdsByPlan = (table: Table, plan: number): number[] => getCnfIds(table).filter((id) => rowVal(table, id, 'plan') === plan);
export const getCnfIdByPlan = (table: Table, plan: number): number | undefined => getCnfIdsByPlan(table, plan)[0];

/** With a flag column, rows that have a window count only when their flag is set, or when it is not. */
export function getCnfIdsByPlanAndServerDay(table: Table, plan: number, serverDay: number, flagColumn?: string, flagWanted = false): number[] {
  return getCnfIdsByPlan(table, plan).filter((id) => {
    const window = rowVal(table, id, 'open_day');
    const flagFits = !flagColumn || !hasWindow(window) || !!rowVal(table, id, flagColumn) === flagWanted;
    return flagFits && holds(window, serverDay);
  });
}

/** With a column, the rows of that day in which it has the value; else those that are valid on both days. */
export function getCnfIdsByPlanAndServerDayOpenDay(table: Table, plan: number, day: number, value: number, column?: string): number[] {
  if (column) return getCnfIdsByPlanAndServerDay(table, plan, day).filter((id) => rowVal(table, id, column) === value);
  return getCnfIdsByPlanAndServerDay(table, plan, value).filter((id) => holds(rowVal(table, id, 'server_day'), day));
}

/** The largest value of a column among the rows of that key and day; 0 without rows. */
export function getCnfMaxValueDayByTwoKeyAndOpenday(table: Table, valueColumn: string, key: number, keyColumn: string, openDay: number): number {
  const ids = getCnfIds(table).filter((id) => rowVal(table, id, keyColumn) === key && holds(rowVal(table, id, 'open_day'), openDay));
  return Math.max(0, ...ids.map((id) => rowVal(table, id, valueColumn)));
}
