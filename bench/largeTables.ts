import { sampleTables } from '../sandbox/data/tables';

type Table = Record<string, unknown>;
/** Rows of the large tables that every start reads. */
const ITEMS = 30_000;
const TEXTS = 100_000;
/** Tables that a start does not read, in MB of text. */
const OTHERS = 16;

/** The rows again and again, with ids of their own. */
function repeat(table: Table, count: number, change = (row: unknown, _id: number): unknown => row): Table {
  const rows = Object.entries(table);
  const first = Math.max(...Object.keys(table).map(Number)) + 1;
  const more = Array.from({ length: count - rows.length }, (_none, i) => [first + i, change(rows[i % rows.length][1], first + i)]);
  return Object.fromEntries([...rows, ...more]);
}

/** The group of tables of a large game, as a file: the sample's with many more rows, and many more tables. */
export function largeTables(): string {
  const tables = Object.fromEntries(Object.entries(sampleTables()).map(([name, table]) => [name, JSON.stringify(table)]));
  const { item, strcnf } = sampleTables();
  tables.item = JSON.stringify(repeat(item, ITEMS));
  tables.strcnf = JSON.stringify(repeat(strcnf, TEXTS, (row, id) => ({ ...(row as object), key: `text_${id}` })));
  const other = JSON.stringify(repeat(item, 9000)); // 1 MB
  for (let i = 0; i < OTHERS; i++) tables[`other_${i}`] = other;
  return JSON.stringify(tables);
}
