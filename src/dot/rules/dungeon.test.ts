/*
 * Drives the dungeon rules from the outside: a test pushes server messages and then reads a dot by
 * its number through `lit`. The function check is forced open for every test, so a dark dot here
 * comes from another condition than a closed function. Expected values stand in one array per
 * test, in the order in which the messages are sent.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { lit } from '../../../testing/client';
import { server } from '../../../testing/server';
import { runActivities } from '../../../testing/activities';
import { DotMgr } from '../../app/dot/DotMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { Activity_HappyChallenge } from '../../ids/activities';

beforeEach(() => {
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  server.push('RoleInfoNty', { lv: 30, career: 1 });
  DotMgr.ins().initDotTree();
});

test('a material dungeon waits until each open one was entered, a daily boss until it is beaten', () => {
  expect([lit(328), lit(318)]).toEqual([true, true]);
  // At level 30 one challenge each in dungeons 1, 2 and 3 is enough to put out 328.
  server.push('MaterialDungeonInfoNty', { challenges: [1, 2, 3].map((ck) => ({ ck, cv: 1 })) });
  server.push('PersonalBossInfoNty', { passIds: [1, 2, 3, 4] });
  expect([lit(328), lit(318)]).toEqual([false, false]); // what opens later counts for nothing
});
test.each([
  ['the demon tower', 338, 'DemonDungeonInfoNty', 2],
  ['the trials', 335, 'EightyOneInfoNty', 3],
] as const)('a box of %s waits from its stage on until it is claimed', (_which, dotType, push, condition) => {
  // With condition 2 the calls run through layer 1 (dark), layer 2 (lit) and layer 2 with chest 1
  // claimed (dark).
  const tell = (passLayer: number, treasureChest: number[] = []): boolean => {
    server.push(push, { passLayer, treasureChest });
    return lit(dotType);
  };
  expect([lit(dotType), tell(condition - 1), tell(condition), tell(condition, [1])]).toEqual([false, false, true, false]);
});
test('twelve stars open a second box, also when the first was claimed', () => {
  // Four entries of 3 stars make the 12 that the second box needs.
  const stars = [1, 2, 3, 4].map((ck) => ({ ck, cv: 3 }));
  const tell = (curSubId: number, boxes: number[]): boolean => {
    server.push('DragonDungeonInfoNty', { curSubId, baotu: [{ baotuId: 1, stars, boxes }] });
    return lit(331);
  };
  expect([tell(0, [6]), tell(5, [6]), tell(5, [6, 12])]).toEqual([false, true, false]);
});
test('the happy challenge waits up to its top layer', () => {
  runActivities(Activity_HappyChallenge);
  // The rule still counts the top layer itself, so 7 is lit and 8 is dark.
  const at = (curLayer: number): boolean => {
    server.push('HappyDungeonNty', { curLayer });
    return lit(54);
  };
  expect([at(7), at(8)]).toEqual([true, false]);
});
