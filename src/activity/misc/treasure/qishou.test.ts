/*
 * Checks, on a small made-up table, that the beast wheel takes its prizes from the running plan
 * and sorts them by place.
 */
import { expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { Activity_TreasureQiShouTreasure } from '../../../ids/activities';
import { TreaMgr } from '../../base/draw/TreaMgr';

test('the wheel of the beasts has the prizes of the plan that runs, by their places', () => {
  // The item number carries the place: place 3 gives item 103, and wheel takes the 100 off again.
  const row = (plan_id: number, position: number, reward_effect = 0): object => ({
    plan_id,
    position,
    item_id: 100 + position,
    item_count: 1,
    reward_effect,
  });
  // The rows are out of order on purpose of the sorting check, and the one at place 0 must drop
  // out.
  const rows = [
    row(1, 13),
    row(1, 3),
    row(1, 0, 1),
    row(2, 1),
    row(1, 1),
    row(1, 5, 1),
    ...[2, 4, 6, 7, 8, 9, 10, 11, 12].map((place) => row(1, place)),
  ];
  IntfcProxy.getCnfMgr().registerTables({ resident_qishou_plate: Object.fromEntries(rows.map((one, i) => [i + 1, one])) });
  const wheel = (plan: number): unknown[] => {
    runActivities([Activity_TreasureQiShouTreasure, plan]);
    const { rewardData, effectArr } = TreaMgr.ins().getData(Activity_TreasureQiShouTreasure);
    return [rewardData.map(([itemId]) => itemId! - 100), effectArr];
  };
  // The 4 is the index, from 0, of the prize at place 5, which has the effect.
  expect(wheel(1)).toEqual([[1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13], [4]]);
  expect(wheel(2)).toEqual([[1], []]);
});
