import type { CnfTable } from '../engine/CnfMgr';
import { getCnfIds, rowVal } from './cnfRows';

/** Rows of a plan; `open_day` limits them to days of an activity. */
type Window = readonly number[] | undefined;
const within = (window: Window, day: number): boolean => !(window && window.length >= 2) || (window[0] <= day && day <= window[1]);

export const getCnfIdsByPlan = (table: CnfTable | undefined, plan: number): number[] =>
  getCnfIds(table).filter((id) => rowVal(table!, id, 'plan') === plan);
export const getCnfIdByPlan = (table: CnfTable | undefined, plan: number): number | undefined => getCnfIdsByPlan(table, plan)[0];

/** With a flag column, of the rows that have a window only those whose flag is set, or is not. */
export function getCnfIdsByPlanAndServerDay(
  table: CnfTable | undefined,
  plan: number,
  serverDay: number,
  flagColumn?: string,
  flagWanted = false,
): number[] {
  return getCnfIdsByPlan(table, plan).filter((id) => {
    const window: Window = rowVal(table!, id, 'open_day');
    if (!within(window, serverDay)) return false;
    return !flagColumn || !window || window.length < 2 || !!rowVal(table!, id, flagColumn) === flagWanted;
  });
}
