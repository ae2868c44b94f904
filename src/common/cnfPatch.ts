import { SN } from '../boot/SN';
import type { CnfTable } from '../engine/CnfMgr';
import type { Untyped } from '../platform/untyped';
import { forgetIndexes } from './rowIndex';

/** Row id to a whole row, as the table stores its rows. */
export type RowPatch = Readonly<Record<string, unknown>>;

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null && !Array.isArray(value);
const fits = (table: CnfTable, row: unknown): boolean => (table.tblkeys ? Array.isArray(row) : isRecord(row));

/** The one way to change a table that is loaded: what readers remember of it follows. */
export function changeRows(table: CnfTable, change: (rows: Record<string, Untyped>) => void): void {
  change(table);
  forgetIndexes(table);
}

/** Puts rows into the table that all readers share. They come from the network, so anything that is not a well-formed row is skipped. */
export function patchTable(tableName: string, rowsById: unknown): void {
  const table = SN.CNF(tableName);
  if (!table || !isRecord(rowsById)) return console.warn('patch for no known table', tableName);
  changeRows(table, (rows) => {
    for (const [id, row] of Object.entries(rowsById)) {
      if (/^-?\d+$/.test(id) && fits(table, row)) rows[parseInt(id, 10)] = row;
      else console.warn('patch with no row of its table', tableName, id);
    }
  });
}

/** `text` is a JSON record from table name to its rows; for anything else it throws before it changes a table. */
export function patchTables(text: string): void {
  const tables: unknown = JSON.parse(text);
  if (!isRecord(tables)) throw new Error('a patch has to be a record of tables');
  for (const [name, rowsById] of Object.entries(tables)) patchTable(name, rowsById);
}
