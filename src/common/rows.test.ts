/*
 * Checks the row lookups by band, by last place, by threshold and by key columns against small
 * tables registered afresh before each test. The later tests patch a table after it has been read,
 * to prove that results and indexes worked out earlier are dropped. Most expected values sit on
 * the edges of a band or just beyond them, where the lookups differ.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { SN } from '../boot/SN';
import { IntfcProxy } from '../engine/IntfcProxy';
import { patchTable } from './cnfPatch';
import { fromTables, getCnfCnt } from './cnfRows';
import { rowByLastKey, rowByRange, rowByThreshold } from './rowBy';
import { TableCfg } from './TableCfg';

// The refresh table names its columns once in tblkeys and gives its rows as arrays; its row 4 has
// no band at all. The levels table spells its attributes in several ways, which the last test
// reads back.
beforeEach(() =>
  IntfcProxy.getCnfMgr().registerTables({
    refresh: { tblkeys: ['plan', 'count', 'cost'], 1: [1, [1, 3], 0], 2: [1, [4, 9], 50], 3: [2, [1, 9], 7], 4: [1, null, 9] },
    floors: { 1: { score: [0, 10] }, 2: { score: [10, 20] } },
    places: { '-1': { gift: 'none' }, 1: { gift: 'gold' }, 10: { gift: 'silver' } },
    titles: { 1: { score: 100 }, 2: { score: 500 } },
    levels: {
      11: { type: 1, lv: 1, attrtype1: 3, attrval1: 30 },
      12: { type: 1, lv: 2, attr1: [3, 40], attr2: '', attr_type3: 4, attr_val3: 5 },
      21: { type: 2, lv: 1, attr_1: [5, 6] },
    },
  }),
);

test('a band holds both its ends, unless the next one begins there; a plan has bands of its own', () => {
  // Rows 1, 2 and 4 form one plan. 3 still belongs to [1, 3] and costs 0, 4 begins [4, 9] and
  // costs 50, while 0 and 10 lie outside. Row 4 with its null band must be passed over without an
  // error.
  const cost = (n: number, ids: number[]): unknown => rowByRange<{ cost: number }>('refresh', 'count', n, { ids })?.cost;
  expect([0, 1, 3, 4, 9, 10].map((n) => cost(n, [1, 2, 4]))).toEqual([undefined, 0, 0, 50, 50, undefined]);
  expect(cost(4, [3])).toBe(7);
  // With toBelongs off, 10 falls to the second floor, and 20 has none because no further band
  // begins there.
  const floor = (score: number): unknown => rowByRange('floors', 'score', score, { toBelongs: false })?.id;
  expect([9, 10, 20].map(floor)).toEqual([1, 2, undefined]);
});

test('a place has the band that ends at or after it, and who has none gets no prize of the first', () => {
  const gift = (place: number): unknown => rowByLastKey<{ gift: string }>('places', place)?.gift;
  // Place 2 gets the row of 10, the first that ends at or after it, and 11 is past the last. 0
  // finds no row with that very id, whereas -1 has one of its own.
  expect([1, 2, 10, 11, 0, -1].map(gift)).toEqual(['gold', 'silver', 'silver', undefined, undefined, 'none']);
});

test('a threshold holds until the next one', () => {
  expect([99, 100, 499, 500].map((score) => rowByThreshold('titles', 'score', score)?.id)).toEqual([undefined, 1, 1, 2]);
  // The id column is compared with the row's own number: 9 reaches row 1 but not row 10.
  expect(rowByThreshold('places', 'id', 9, { ids: [1, 10] })?.id).toBe(1);
});

test('what a reader has worked out of its tables follows a patch', () => {
  const count = vi.fn(() => [getCnfCnt(SN.CNF('levels'))]);
  const levels = fromTables(count);
  // Two reads before the patch and one after it make count run twice: the second read is answered
  // from the kept result.
  const before = [...levels(), ...levels()];
  patchTable('levels', { 77: { type: 7, lv: 1 } });
  expect([before, levels(), count.mock.calls.length]).toEqual([[before[0], before[0]], [before[0]! + 1], 2]);
});

test('a reader finds rows by their key columns, new ones too, and attributes in every form', () => {
  class Levels extends TableCfg {
    exists = (type: number, lv: number): boolean => !!this.at('levels', { type, lv });
    maxLv = (type: number): number => this.top('levels', { type }, 'lv');
    /**
     * Three places are asked for and three pairs come back, with [0, 0] for an empty place or a
     * missing row. Level 12 fills the first from attr1 and the third from attr_type3 and
     * attr_val3, and its blank attr2 leaves the second empty.
     */
    attrsOf = (type: number, lv: number): unknown => this.attrs(this.at('levels', { type, lv }), 3);
  }
  const cfg = new Levels();
  expect([cfg.exists(1, 2), cfg.exists(2, 2), cfg.maxLv(1), cfg.maxLv(3)]).toEqual([true, false, 2, 0]);
  const none = [0, 0];
  expect([cfg.attrsOf(1, 1), cfg.attrsOf(1, 2), cfg.attrsOf(2, 1), cfg.attrsOf(9, 9)]).toEqual([
    [[3, 30], none, none],
    [[3, 40], none, [4, 5]],
    [[5, 6], none, none],
    [none, none, none],
  ]);
  // The lookups above have already indexed this table, so row 22 is found only if the patch
  // discards those indexes.
  patchTable('levels', { 22: { type: 2, lv: 2 } });
  expect([cfg.exists(2, 2), cfg.maxLv(2)]).toEqual([true, 2]);
});
