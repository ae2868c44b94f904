/*
 * Checks the guild's activity through panels and pushed server messages: where a task leads, which
 * levels the reward detail lists, when the level can rise and how a daily reward changes state.
 * The cases push GuildActiveNty and then read the result from a panel or straight from the
 * functions in active.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { tap } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { playGuild } from '../../../sample/guild/panels';
import { server } from '../../../testing/server';
import { UILayerMgr } from '../../app/UILayerMgr';
import { IntfcProxy } from '../../engine/IntfcProxy';
import * as Panel from '../../ids/panels';
import type { List } from '../../platform/ui/controls';
import { GuildCfg } from '../GuildCfg';
import { Tab_GuildHall, Tab_GuildTeamFuben } from '../guildTabs';
import type { GuildUI } from '../GuildUI';
import { canUpActive, dailyAwards } from './active';
import type { GuildActiveUI } from './GuildActiveUI';
import type { GuildRewardDetailUI } from './GuildRewardDetailUI';
import { GuildTaskItem_IR } from './GuildTaskItem_IR';
import type { SubGuildActiveUI } from './SubGuildActiveUI';

test('a task that is done in the guild leads to its page in the open hub', () => {
  enterTestScene();
  playGuild();
  const hub = openPanel<GuildUI>(Panel.Panel_GuildUI);
  expect(hub.tabType).toBe(Tab_GuildHall);
  const page = openPanel<GuildActiveUI>(Panel.Panel_GuildActiveUI)._subLayers.get(63) as unknown as SubGuildActiveUI;
  tap(rowsOf(page.taskScroller, GuildTaskItem_IR).find(({ data }) => data === 7)!.goBtn);
  // The hub is not opened a second time: the same panel stays open and switches its tab, while the
  // activity panel on top of it goes away.
  expect([hub.closed, hub.tabType, UILayerMgr.ins().hasUILayer(Panel.Panel_GuildActiveUI)]).toEqual([false, Tab_GuildTeamFuben, false]);
});

// The list is a window of 40 levels. It starts at 1 up to level 20 and after that at the level
// minus 19, so level 50 gives 31 to 70.
test.each([
  [0, 1, 40],
  [20, 1, 40],
  [21, 2, 41],
  [50, 31, 70],
])('at activity level %i the rewards of levels %i to %i are listed', (lv, first, last) => {
  enterTestScene();
  GuildCfg.ins().getGuildActiveLvIds = () => Array.from({ length: 100 }, (_, i) => i + 1);
  server.push('GuildActiveNty', { lv });
  const { rewardScroller } = openPanel<GuildRewardDetailUI>(Panel.Panel_GuildRewardDetailUI);
  const { source } = (rewardScroller.viewport as List<number>).dp!;
  expect([source[0], source.at(-1), source.length]).toEqual([first, last, 40]);
});

// Level 1 needs 100 exp and exactly 100 is enough. At the top level no amount of exp helps.
test.each([
  [1, 99, false],
  [1, 100, true],
  [3, 9999, false], // the top level
])('activity level %i with %i exp rises: %s', (lv, exp, rises) => {
  server.push('GuildActiveNty', { lv, exp });
  expect(canUpActive()).toBe(rises);
});

test('a reward for the activity of the day is taken once', () => {
  IntfcProxy.getCnfMgr().registerTables({ guild_active_award: { 1: { activity: 20 }, 2: { activity: 55 }, 3: { activity: 56 } } });
  server.push('GuildActiveNty', { dailyExp: 55, awardIds: [1] });
  // With 55 exp, award 1 is taken because its id was pushed, award 2 is ready because reaching its
  // goal of 55 exactly counts, and award 3 still lacks one.
  expect([1, 2, 3].map(dailyAwards.state)).toEqual(['taken', 'ready', 'locked']);
});
