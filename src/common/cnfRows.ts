import { SN } from '../boot/SN';
import type { CnfTable } from '../engine/CnfMgr';
import { single } from '../platform/single';
import type { Untyped } from '../platform/untyped';

/** One cell of a table, plain or compact. Tables are data from outside, so the reader says what type it has. */
export const rowVal = (table: CnfTable | undefined, id: number | string, column: string): Untyped => table && SN.RCNFVAL(table, table[id], column);

/** A whole row as a record, whichever form the table has. */
export function rowRecord(table: CnfTable | undefined, id: number | string): Untyped {
  const columns: string[] | undefined = table?.tblkeys;
  const row = table?.[id];
  return row && columns ? Object.fromEntries(columns.map((column, i) => [column, row[i]])) : row;
}

/** The row ids of each table that was asked for them. */
const idLists = single(() => new WeakMap<CnfTable, readonly number[]>());
/** Another object after each change of rows. */
const state = single(() => ({ rows: {} }));

/** What a reader works out of its tables: made on first use, and anew after rows have changed. */
export function fromTables<T extends object>(make: () => T): () => T {
  let made: T | undefined;
  let madeOf: object | undefined;
  return () => {
    if (!made || madeOf !== state().rows) {
      madeOf = state().rows;
      made = make();
    }
    return made;
  };
}

/** Row ids, ascending; the keys that hold a compact table's column names are skipped. */
export function getCnfIds(table: CnfTable | undefined): readonly number[] {
  if (!table) return [];
  let ids = idLists().get(table);
  if (!ids) idLists().set(table, (ids = listIds(table)));
  return ids;
}
function listIds(table: CnfTable): number[] {
  const ids: number[] = [];
  for (const key in table) if (key !== 'tblkeys' && key !== 'tblkeyidxs') ids.push(parseInt(key, 10));
  return ids.sort((a, b) => a - b);
}
/** Rows have come or changed. */
export function forgetCnfIds(table: CnfTable): void {
  idLists().delete(table);
  state().rows = {};
}
/** 0 for an empty table. */
export const getCnfMaxId = (table: CnfTable | undefined): number => getCnfIds(table).at(-1) ?? 0;
export const getCnfMinId = (table: CnfTable | undefined): number => getCnfIds(table)[0] ?? 0;
export const getCnfCnt = (table: CnfTable | undefined): number => getCnfIds(table).length;
/** How many rows come before this id. */
export const getCnfCntById = (table: CnfTable | undefined, id: number): number => getCnfIds(table).filter((row) => row < id).length;

/** The rows in the order of their ids, each as a record with its `id`. */
export function sortCnfsById<Row = Untyped>(table: CnfTable | undefined): Row[] {
  return getCnfIds(table).map((id) => ({ ...rowRecord(table, id), id }));
}
export const sortCnfs = sortCnfsById;

/** Rank rewards: a row's id is the last place of its band. Fills the caller's map: place to row. */
export function initSortCnf(table: CnfTable | undefined, map: Record<number, Untyped>): void {
  let place = 1;
  for (const id of getCnfIds(table)) {
    if (id <= 0) map[id] = table![id]; // a row for those without a place
    for (; place <= id; place++) map[place] = table![id];
  }
}

/** The rows by the values of two columns. */
export function initUpgradeCnf(tableName: string, key1: string, key2: string): Record<number, Record<number, Untyped>> {
  const index: Record<number, Record<number, Untyped>> = {};
  const table = SN.CNF(tableName) ?? {};
  for (const id of getCnfIds(table)) (index[rowVal(table, id, key1)] ??= {})[rowVal(table, id, key2)] = table[id];
  return index;
}

export const getCnfIdsByKey = (table: CnfTable | undefined, value: unknown, column: string): number[] =>
  getCnfIds(table).filter((id) => rowVal(table, id, column) === value);

/** What the n-th purchase costs: the column of row n; past the table's end the last row holds. */
export function getCnfIdByKey(tableName: string, column: string, count: number): number {
  const last = getCnfMaxId(SN.CNF(tableName));
  return SN.CNFVAL(tableName, Math.min(count, last), column) ?? 0;
}
