/*
 * Checks the sample game's data for keys defined in two files, currencies without an item, picture
 * addresses without a name and goals above the highest stage or level. These checks gather the
 * offenders and compare that list with an empty one, so a failure shows which they are. The last
 * test works in a temporary folder and looks at what a failed write leaves there.
 */
import { existsSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { globals, number, rowIds } from '../sandbox/server/tables';
import { writeGame } from '../sandbox/writeGame';
import { ups } from '../src/activity/wonderful/happy/happyTabs';
import { BagCfg } from '../src/common/item/BagCfg';
import { auxType2Str } from '../src/growth/aux1/auxTypes';
import * as Attr from '../src/ids/attrTypes';
import { answeredAddresses } from './addresses';

const files = import.meta.glob<object>(['../sample/*/*.json', '../sample/*/tables/*.json'], { eager: true, import: 'default' });

test('no text, global or table row is defined twice, where one would silently replace the other', () => {
  const places = new Map<string, string[]>();
  for (const [file, record] of Object.entries(files)) {
    // The fourth part of the path is the kind: `../sample/x/tables/a.json` gives `tables` and
    // `a.json`, while a file directly in `x` gives its own name and no table. The folder `x` stays
    // out of the id, so equal keys from two folders meet.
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

test('no picture is asked for without its name', () => {
  // The slash has to stand right before the missing name: `ui/undefined.png` and `ui/.png` match,
  // `ui/icon_null.png` does not.
  const nameless = /\/(?:undefined|null|NaN)?\.(?:png|jpg)$/;
  expect([...answeredAddresses()].flatMap(([name, answers]) => (answers.some((url) => nameless.test(url)) ? [name] : []))).toEqual([]);
});

/** The last stage of a growth line, or the last level of its companions. */
const topOf = (auxType: number): number => {
  // The `_upgrade` table goes first; the plain one counts only where that has no rows. The last id
  // listed is taken as the top.
  const stem = auxType2Str(auxType);
  return [`${stem}_upgrade`, stem].map((table) => rowIds(table).at(-1)).find((top) => top !== undefined)!;
};
type Top = (table: string, row: number) => number;
/** Of the line that a column of the row names. */
const ofLine =
  (column: string): Top =>
  (table, row) =>
    topOf(number(table, row, column));
const ofRole: Top = () => globals.max_lv!;
const goals: [table: string, column: string, top: Top][] = [
  ['kaifu_upgrade', 'level', ofLine('type')],
  ['kaifu_allupgrade', 'level', ofLine('type')],
  ['aux_upgrade_reward', 'stage', ofLine('type')],
  ['wonderful_limit_goal', 'condition', ofLine('src_type')],
  ['kaifu_discountshop', 'cond_cnt', ofLine('cond_type')],
  ['happy_discountshop', 'cond_cnt', ofLine('cond_type')],
  ['happy_bargainshop', 'cond_cnt', ofLine('cond_type')],
  ['kaifu_grading', 'lv', ofRole],
  ['kaifu_growthfund', 'level', ofRole],
  ['hefu_growthfund', 'level', ofRole],
  ['new_wonderful_strongest_faxiang', 'condition', () => globals.faxiang_upgrade_max_lv!],
];
// Has to run before `test.each` below reads the list, or these tables would get no test.
for (const [table, auxType] of Object.values(ups)) goals.push([table, 'level', () => topOf(auxType)]);

test.each(goals)('no goal of %s lies beyond what can be reached', (table, column, top) => {
  // The top is worked out per row, since two rows of a table may name different lines.
  expect(rowIds(table).filter((row) => number(table, row, column) > top(table, row))).toEqual([]);
});

test('a game that could not be written to its end is none, and can be written again', async () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'half-game-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  await expect(writeGame(folder, new Set(['ui/a.png', 'ui/a.png/b.png']))).rejects.toThrow(); // a file where a folder has to be
  expect(existsSync(path.join(folder, 'resource'))).toBe(false);
  // The same folder again: the failed try must not block this one, nor may its `ui/a.png` turn up
  // in the result.
  await writeGame(folder, new Set());
  expect(existsSync(path.join(folder, 'resource/ui/a.png'))).toBe(false);
});
