/*
 * Checks the tree as the row files describe it, without the real rules. It reads the sources as
 * raw text, collects the rule names that the rows use and registers for each a rule whose answer
 * the test chooses. One lit rule then shows which composites lie above it.
 */
import { expect, test, vi } from 'vitest';
import { runActivities } from '../../../testing/activities';
import { BaseParam } from '../../boot/BaseParam';
import { SceneMgr } from '../../boot/SceneMgr';
import * as Act from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { Scene_Main } from '../../ids/scenes';
import { Stage } from '../../platform/Stage';
import { RoleMgr } from '../../role/RoleMgr';
import { GameApp } from '../GameApp';
import { DotMgr } from './DotMgr';
import { regDotParts } from './DotTree';
import type { DotRule } from './rows';
import { rule } from './rule';

/** Where rules are written, and where they are hung into the tree. */
const sources = import.meta.glob<string>(['./rows.ts', './tree/*.ts', '../../dot/rules/*.ts'], { query: '?raw', import: 'default', eager: true });
const text = Object.values(sources).join('\n');
const named = (pattern: RegExp): string[] => [...new Set([...text.matchAll(pattern)].map((match) => match[1]))];

/** Rules without a number of their own, so that the whole tree stands before they are written. */
function standIns(isLit: (name: string) => boolean): Record<string, DotRule> {
  // Finds only names written as a literal right after the bracket. `Dot_login_base` is found in
  // rows.ts, where `visit` passes it to `dot`.
  const names = named(/(?:dot|alone)\(\s*'(\w+)'/g);
  // With a fixed type the row's own arguments go to the maker, which ignores them. The third name
  // gets 500002, far above the 1500 numbers that `litBy` scans, so that function returns none of
  // these leaves.
  return Object.fromEntries(names.map((name, i) => [name, rule(() => ({ test: () => isLit(name) }), 500_000 + i) as DotRule]));
}

function litBy(name: string): number[] {
  RoleMgr.ins().setLv(60);
  regDotParts(standIns((one) => one === name));
  DotMgr.ins().initDotTree();
  return Array.from({ length: 1500 }, (_, type) => type).filter((type) => DotMgr.ins().isDotActive(type));
}

test('every badge hangs in one place', () => {
  const log = vi.spyOn(console, 'error');
  regDotParts(standIns(() => false));
  DotMgr.ins().initDotTree();
  expect(log.mock.calls).toEqual([]);
});

test.each([
  ['Dot_bossUI_subDailyBossUI_challenge', [314, 16, 5]],
  ['Dot_changeProfessionUI_XiulianUI_upgradeBtn', [1153, 1140, 10]],
  ['Dot_petUI_xilianBtn', [294, 3]],
])('%s lights the way to its button', (name, way) => {
  // `litBy` returns ascending numbers. The compare function matters: sorted as text, 314, 16, 5
  // would become 16, 314, 5.
  expect(litBy(name)).toEqual([...way].sort((a, b) => a - b));
});

test.each([
  ['Dot_wonderfulActivityUI_subLoginRewardUI_draw', [542, 29, 73], Act.Activity_WonderfulLoginReward],
  ['Dot_exclusive_RechargeGift_draw', [1280], Act.Activity_KaifuExclusiveRechargeGift],
  ['Dot_tjhlActivityUI_subTotalRchgUI_draw', [1310, 51, 73], Act.Activity_BgTjhlTotalRchg],
  ['Dot_LPN_BuyReward_canGetAward', [1412, 77, 73], Act.Activity_KaifuLuckyPurchaseNew],
])('%s lights the button of the town as long as the town has its icon', (name, way, activity) => {
  expect(litBy(name)).toEqual([...way].sort((a, b) => a - b));
  runActivities(activity);
  // The tree is not built again: a composite works out its answer at each read.
  expect(DotMgr.ins().isDotActive(Badge.Town)).toBe(true);
});

test('while nothing changes, no frame asks a rule', () => {
  const ask = vi.fn(() => false);
  const runFrames = (count: number): void => {
    for (; count > 0; count--) GameApp.ins().update(0.016);
  };
  regDotParts(standIns(ask));
  DotMgr.ins().initDotTree();
  SceneMgr.ins().initRoot(Stage.ins());
  SceneMgr.ins()._switchScene(Scene_Main, null);
  GameApp.ins()._init = BaseParam.ENTER_MAIN_SCENE = true;
  runFrames(100); // the HUD has drawn its badges
  // Shows that the frames do read badges; otherwise the last check would pass for nothing.
  expect(ask).toHaveBeenCalled();
  ask.mockClear();
  runFrames(100);
  expect(ask).not.toHaveBeenCalled();
});

test('every rule that is written hangs somewhere', () => {
  // Only quoted names count as used, so a rule's own declaration, which has no quotes, does not.
  const used = new Set(named(/'((?:Dot|DT)_\w+)'/g));
  expect(named(/export const ((?:Dot|DT)_\w+) = rule\(/g).filter((name) => !used.has(name))).toEqual([]);
});
