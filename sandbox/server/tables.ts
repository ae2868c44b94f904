import { sampleTables } from '../data/tables';
import { CnfMgr } from '../../src/engine/CnfMgr';

export const tables = new CnfMgr();
tables.registerTables(sampleTables());

/** A number of the sample game's tables, 0 where there is none. */
export const number = (table: string, id: number | string, column: string): number => tables.getVal(table, id, column) ?? 0;
export const rowIds = (table: string): number[] =>
  Object.keys(tables.getConfig(table) ?? {})
    .map(Number)
    .filter((id) => !Number.isNaN(id));
export const column = <T>(table: string, id: number | string, name: string): T => tables.getVal(table, id, name);
/** What a place wins by a table whose rows bear the last of their places. */
export function placePrize(table: string, place: number, name = 'reward'): (readonly [itemId: number, count: number])[] {
  const row = rowIds(table)
    .filter((last) => last > 0 && last >= place)
    .toSorted((a, b) => a - b)[0];
  return place > 0 && row ? column(table, row, name) : [];
}
/** The game's global constants by their keys. */
export const globals = Object.fromEntries(rowIds('global2').map((id) => [column<string>('global2', id, 'key'), number('global2', id, 'val')]));

/** Coin as a row of the item table. */
export const COIN = 3;
