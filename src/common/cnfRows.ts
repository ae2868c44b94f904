import { SN } from '../boot/SN';
import type { CnfTable } from '../engine/CnfMgr';

/** A column of a row in hand, plain or compact. */
export const rowVal = (table: CnfTable, id: number | string, column: string): any => SN.RCNFVAL(table, table[id], column);

/** Row ids, ascending; the column names of compact tables are no rows. */
export function getCnfIds(table: CnfTable | undefined): number[] {
  const ids: number[] = [];
  for (const key in table) if (key !== 'tblkeys' && key !== 'tblkeyidxs') ids.push(parseInt(key, 10));
  return ids.sort((a, b) => a - b);
}
/** 0 for an empty table. */
export const getCnfMaxId = (table: CnfTable | undefined): number => getCnfIds(table).at(-1) ?? 0;
export const getCnfMinId = (table: CnfTable | undefined): number => getCnfIds(table)[0] ?? 0;
export const getCnfCnt = (table: CnfTable | undefined): number => getCnfIds(table).length;
/** How many rows come before this id. */
export const getCnfCntById = (table: CnfTable | undefined, id: number): number => getCnfIds(table).filter((row) => row < id).length;

/** The rows in the order of their ids. */
export const sortCnfsById = (table: CnfTable | undefined): any[] => getCnfIds(table).map((id) => table![id]);
export const sortCnfs = sortCnfsById;
/** Fills the caller's map: place in the order of ids, from 0 on, to row. */
export function initSortCnf(table: CnfTable | undefined, map: Record<number, any>): void {
  sortCnfsById(table).forEach((row, i) => (map[i] = row));
}
/** The rows by the values of two columns. */
export function initUpgradeCnf(tableName: string, key1: string, key2: string): Record<number, Record<number, any>> {
  const index: Record<number, Record<number, any>> = {};
  const table = SN.CNF(tableName) ?? {};
  for (const id of getCnfIds(table)) (index[rowVal(table, id, key1)] ??= {})[rowVal(table, id, key2)] = table[id];
  return index;
}

export const getCnfIdsByKey = (table: CnfTable | undefined, value: unknown, column: string): number[] =>
  getCnfIds(table).filter((id) => rowVal(table!, id, column) === value);
