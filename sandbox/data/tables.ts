/**
 * The tables of the sample game, put together from one folder a feature: `tables/<table>.json` (row id to row),
 * `strings.json` (key to text) and `global.json` (key to value). Tables of the same name in several folders become one.
 */
import { protocolTables } from './protocol';

type Table = Record<string, unknown>;
const tableFiles = import.meta.glob<Table>('../../sample/*/tables/*.json', { eager: true, import: 'default' });
const stringFiles = import.meta.glob<Record<string, string>>('../../sample/*/strings.json', { eager: true, import: 'default' });
const globalFiles = import.meta.glob<Record<string, number | string>>('../../sample/*/global.json', { eager: true, import: 'default' });

/** Rows with ids from 1 on, from one record for all files. */
function rows<Value>(files: Record<string, Record<string, Value>>, row: (key: string, value: Value) => object): Table {
  const all = Object.assign({}, ...Object.values(files)) as Record<string, Value>;
  return Object.fromEntries(Object.entries(all).map(([key, value], i) => [i + 1, row(key, value)]));
}

const text = (key: string, msg: string): object => ({ key, msg });

export function sampleTables(): Record<string, Table> {
  const tables: Record<string, Table> = {
    ...protocolTables(),
    strcnf: rows(stringFiles, text),
    strcnflogin: rows({ boot: stringFiles['../../sample/boot/strings.json'] }, text),
    global2: rows(globalFiles, (key, val) => ({ key, val, type: 0 })),
  };
  for (const [file, table] of Object.entries(tableFiles)) {
    const name = file.slice(file.lastIndexOf('/') + 1, -'.json'.length);
    tables[name] = { ...tables[name], ...table };
  }
  return tables;
}
