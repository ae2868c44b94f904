/*
 * Checks the two generic rules against mocked activity managers, so that the outcome depends on
 * the ids in the tables. Each row gives the constructor's arguments after the dot type, and last
 * the expected light.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ActivityMgr } from '../../activity/base/ActivityMgr';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { Func_OneGoldGift, Func_Pet } from '../../ids/functions';
import { OneGoldGiftMgr } from '../../shop/gift/OneGoldGiftMgr';
import { Dot_ActOpen, Dot_login_base } from './generic';

/**
 * Stands for a function that is not open; its rows must stay dark even where the rule's own test
 * would pass.
 */
const LOCKED = 9999;

beforeEach(() => {
  // The two managers know different ids, which shows which of them was asked. 2000 is open here
  // alone, yet the first table expects it dark without a second activity.
  vi.spyOn(KaifuActivityMgr.ins(), 'isActivityOpen').mockImplementation((id) => [1500, 2000].includes(id));
  vi.spyOn(ActivityMgr.ins(), 'isActivityOpen').mockImplementation((id) => [1000, 4048].includes(id));
  vi.spyOn(OneGoldGiftMgr.ins(), 'isOpen').mockReturnValue(false);
});

test.each([
  [Func_Pet, 1500, undefined, true],
  [Func_Pet, 1000, undefined, true],
  [Func_Pet, 2000, undefined, false],
  [Func_Pet, 2000, 4048, true],
  [Func_Pet, 2000, 4049, false],
  [Func_Pet, 2000, 0, true],
  [LOCKED, 1500, 0, false],
])('function %i with activity %i or %s is open: %s', (func, activity, other, lit) => {
  expect(new Dot_ActOpen(1, func, activity, other).isActive()).toBe(lit);
});

// An undefined `isKaifu` takes the default `true`. So 4048, open only in `ActivityMgr`, is dark by
// default and lit with `false`.
test.each([
  [Func_Pet, undefined, undefined, true],
  [Func_Pet, 0, undefined, false],
  [Func_Pet, 1500, undefined, true],
  [Func_Pet, 4048, undefined, false],
  [Func_Pet, 4048, false, true],
  [Func_OneGoldGift, undefined, undefined, false],
  [LOCKED, undefined, undefined, false],
])('function %i with activity %s (of the server’s opening: %s) asks for a visit: %s', (func, activity, isKaifu, lit) => {
  expect(new Dot_login_base(1, func, activity, isKaifu).isActive()).toBe(lit);
});
