import type { CnfTable } from '../engine/CnfMgr';
import { single } from '../platform/single';
import { forgetCnfIds, getCnfIds, rowRecord, rowVal } from './cnfRows';

/** Key columns, each with the value that a row has there. */
export type RowKeys = Readonly<Record<string, number>>;
/** The values of the key columns to the ids of the rows that have them. */
type Index = Map<string, number[]>;

const indexes = single(() => new WeakMap<CnfTable, Map<string, Index>>());

function makeIndex(table: CnfTable, columns: readonly string[]): Index {
  const index: Index = new Map();
  for (const id of getCnfIds(table)) {
    const values = columns.map((column) => rowVal(table, id, column)).join();
    const ids = index.get(values);
    if (ids) ids.push(id);
    else index.set(values, [id]);
  }
  return index;
}
function idsByKeys(table: CnfTable, keys: RowKeys): readonly number[] {
  const columns = Object.keys(keys);
  const ofTable = indexes().get(table) ?? new Map<string, Index>();
  const index = ofTable.get(columns.join()) ?? makeIndex(table, columns);
  indexes().set(table, ofTable.set(columns.join(), index));
  return index.get(Object.values(keys).join()) ?? [];
}

/** The row that has these values; of several the last one. */
export function rowByKeys<Row extends object>(table: CnfTable | undefined, keys: RowKeys): Row | undefined {
  const id = table && idsByKeys(table, keys).at(-1);
  return id === undefined ? undefined : rowRecord(table, id);
}
/** The largest value of a column among the rows that have these values; 0 without rows. */
export const topByKeys = (table: CnfTable | undefined, keys: RowKeys, column: string): number =>
  table ? idsByKeys(table, keys).reduce((top, id) => Math.max(top, rowVal(table, id, column)), 0) : 0;
/** Rows have come or changed. */
export function forgetIndexes(table: CnfTable): void {
  forgetCnfIds(table);
  indexes().delete(table);
}
