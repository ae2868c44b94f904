import { expect, test } from 'vitest';
import { globals, number, rowIds } from '../sandbox/server/tables';
import { ups } from '../src/activity/wonderful/happy/happyTabs';
import { BagCfg } from '../src/common/item/BagCfg';
import { auxType2Str } from '../src/growth/aux1/auxTypes';
import * as Attr from '../src/ids/attrTypes';

const files = import.meta.glob<object>(['../sample/*/*.json', '../sample/*/tables/*.json'], { eager: true, import: 'default' });

test('no text, global or table row is defined twice, where one would silently replace the other', () => {
  const places = new Map<string, string[]>();
  for (const [file, record] of Object.entries(files)) {
    const [, , , kind, table = ''] = file.split('/');
    for (const key of Object.keys(record)) {
      const id = `${kind} ${table} ${key}`;
      places.set(id, [...(places.get(id) ?? []), file]);
    }
  }
  expect([...places].filter(([, found]) => found.length > 1)).toEqual([]);
});

test('every currency has an item, which names it in tips and prices', () => {
  const currencies = Object.entries(Attr).filter(([, attrType]) => attrType >= Attr.AttrType_Exp);
  expect(currencies.filter(([, attrType]) => BagCfg.ins().getItemIdByType(attrType) < 0)).toEqual([]);
});

/** The last stage of a growth line, or the last level of its companions. */
const topOf = (auxType: number): number => {
  const stem = auxType2Str(auxType);
  return [`${stem}_upgrade`, stem].map((table) => rowIds(table).at(-1)).find((top) => top !== undefined)!;
};
const ofLine =
  (table: string, line: string) =>
  (id: number): number =>
    topOf(number(table, id, line));
test.each<[table: string, goal: string, top: (id: number) => number]>([
  ['kaifu_upgrade', 'level', ofLine('kaifu_upgrade', 'type')],
  ['kaifu_allupgrade', 'level', ofLine('kaifu_allupgrade', 'type')],
  ['aux_upgrade_reward', 'stage', ofLine('aux_upgrade_reward', 'type')],
  ['wonderful_limit_goal', 'condition', ofLine('wonderful_limit_goal', 'src_type')],
  ...Object.values(ups).map(([table, auxType]): [string, string, () => number] => [table, 'level', () => topOf(auxType)]),
  ['new_wonderful_strongest_faxiang', 'condition', () => globals.faxiang_upgrade_max_lv!],
  ...['kaifu_growthfund', 'hefu_growthfund'].map((table): [string, string, () => number] => [table, 'level', () => globals.max_lv!]),
  ['kaifu_grading', 'lv', () => globals.max_lv!],
])('a goal of %s lies within what can be reached', (table, goal, top) => {
  expect(rowIds(table).filter((id) => number(table, id, goal) > top(id))).toEqual([]);
});
