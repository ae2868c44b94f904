import type { Untyped } from '../platform/untyped';
import type { CnfTable } from './CnfMgr';

/** The rows of a table, compact or not, as records of all their columns. */
export function tableRows<Row = Record<string, Untyped>>(table: CnfTable | undefined): Row[] {
  const columns = table?.tblkeys as string[] | undefined;
  if (!columns) return Object.values(table ?? {});
  const rows = Object.entries(table!).filter(([id]) => id !== 'tblkeys' && id !== 'tblkeyidxs');
  return rows.map(([, row]) => Object.fromEntries(columns.map((column, i) => [column, row[i]])) as Row);
}
