/*
 * Checks the arithmetic and the display that growth panels share: attributes summed over levels,
 * attributes written into labels, whether a line can be raised, and what an activation shows. The
 * tables of cases start from a default and change a field or two. The label tests read back what
 * the player would see, with `-` for a hidden label.
 */
import { expect, test } from 'vitest';
import { hold } from '../../../testing/server';
import { AttrType_Atk, AttrType_Hp } from '../../ids/attrTypes';
import { Button, Label } from '../../platform/ui/controls';
import { ItemCell } from '../item/ItemCell';
import { showActivation } from './activation';
import { fillAttrs } from './attrLines';
import type { AttrPair } from './fcSums';
import { type LevelRun, sumLevels } from './levelSums';
import { type BreakLine, canRaise, canStep, type Line, type Price } from './Line';

/** Each level takes 25 exp; level n gives n attack a step, and 100 health when it is reached. */
const run: LevelRun = { from: 1, level: 3, exp: 15, need: () => 25, steps: 'whole' };
// The 25 exp of a full level make 2.5 steps and the 15 of level 3 make 1.5. Whole steps are thus
// 2, 2 and 1. Rounding by level turns gains of 2.5, 5 and 4.5 into 2, 5 and 4. Level 0 lies before
// the first level, so the list is empty rather than filled with zeros.
test.each<[string, Partial<LevelRun>, AttrPair[]]>([
  [
    'only whole steps',
    {},
    [
      [AttrType_Hp, 300],
      [AttrType_Atk, 2 * 1 + 2 * 2 + 1 * 3],
    ],
  ],
  [
    'shares of steps',
    { steps: 'share' },
    [
      [AttrType_Hp, 300],
      [AttrType_Atk, 2.5 * 1 + 2.5 * 2 + 1.5 * 3],
    ],
  ],
  [
    'shares, rounded level by level',
    { steps: 'share', round: Math.floor },
    [
      [AttrType_Hp, 300],
      [AttrType_Atk, 2 + 5 + 4],
    ],
  ],
  [
    'what the level gives once it is reached',
    { exp: undefined },
    [
      [AttrType_Hp, 300],
      [AttrType_Atk, 2 * 1 + 2 * 2],
    ],
  ],
  ['nothing yet', { level: 0, exp: 0 }, []],
])('attributes of levels and exp: %s', (_what, more, sums) => {
  expect(
    sumLevels(
      { ...run, ...more },
      (level) => [[AttrType_Atk, level]],
      () => [[AttrType_Hp, 100]],
    ),
  ).toEqual(sums);
});

test('a column of attributes closes gaps, keeps places or says that there is nothing', () => {
  // The hole is a label that a panel lacks. It still uses up its place, so an attribute that falls
  // on it is not written.
  const labels = [new Label(), undefined, new Label()];
  const texts = (...[attrs, form]: [AttrPair[], object]): string[] => {
    fillAttrs(labels, attrs, { sep: '+', ...form });
    return labels.flatMap((label) => (label ? [label.visible ? label.text : '-'] : []));
  };
  const gap: AttrPair[] = [
    [0, 0],
    [AttrType_Hp, 5],
    [AttrType_Atk, 7],
  ];
  // Without its typeless entry the list moves up: health gets the first label and attack falls
  // into the hole. With `keepPlace` health falls there and attack reaches the last label.
  expect(texts(gap, { colour: '0b9f00' })).toEqual(['生命+5', '-']);
  expect(texts(gap, { sep: ' : ', keepPlace: true })).toEqual(['-', '攻击 : 7']);
  expect(texts([], { none: '无' })).toEqual(['无', '-']);
});

test.each<[string, Partial<BreakLine>, boolean, boolean]>([
  ['a step that can be paid', {}, true, true],
  ['at the top', { top: () => 5 }, false, false],
  ['at the level of the role', { stop: 'role' }, false, false],
  ['coin is short', { coin: () => 1 }, false, false],
  [
    'items are short',
    {
      // Item 8 is not held, so having enough of item 7 does not help.
      price: () => [
        [7, 3],
        [8, 1],
      ],
    },
    false,
    false,
  ],
  ['a level without a row is not free', { price: () => [[7, 0]] }, false, false],
  ['a full level is broken through at its own price', { full: () => true, breakPrice: () => [[8, 1]] }, true, false],
])('what the button and the badge of a line ask: %s', (_what, more, raises, steps) => {
  // Exactly the three that the default price takes. In the last row this still lights `canRaise`,
  // while `canStep` asks for the break price in item 8.
  hold(7, 3);
  const price: Price = [[7, 3]];
  const line: BreakLine = { lv: () => 5, top: () => Infinity, price: () => price, full: () => false, breakPrice: () => price, ...more };
  expect([canRaise(line satisfies Line, 1), canStep(line, 1)]).toEqual([raises, steps]);
});

test('whoever lacks the activation item gets the way to it in place of the button', () => {
  // There is no `costLabel`, so the count stands behind the name, where `slice(-5)` picks it up.
  const parts = { itemComp: new ItemCell(), itemNameLabel: new Label(), activeBtn: new Button(), srcLabel: new Label() };
  const seen = (need: number): unknown[] => [
    showActivation(parts, [1002, need]),
    parts.activeBtn.visible,
    parts.srcLabel.visible,
    parts.itemNameLabel.text.slice(-5),
  ];
  hold(1002, 2);
  expect(seen(2)).toEqual([true, true, false, '(2/2)']);
  expect(seen(3)).toEqual([false, false, true, '(2/3)']);
});
