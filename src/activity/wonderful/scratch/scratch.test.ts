/*
 * Plays the scratch cards through pushed notices, taps, replies and a clock moved by hand. The
 * tests cover the scratches earned by gold, the choice between the two activities, the refusal of
 * a tap without scratches and the passage from a full board to a new one.
 */
import { beforeEach, expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { sentNames, tap } from '../../../../testing/overlays';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { Activity_BgGuaGuaLe, Activity_KaifuGuaGuaLe } from '../../../ids/activities';
import { Panel_MinggeRankUI, Panel_TreasureGetRewardUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import type { Image } from '../../../platform/ui/controls';
import type { TreasureGetRewardUI } from '../../base/draw/TreasureGetRewardUI';
import type { MinggeRankUI } from '../../kaifu/themes/minggePages';
import { GuaGuaLeCfg } from './GuaGuaLeCfg';
import { GuaGuaLeMgr } from './GuaGuaLeMgr';
import type { SubGuaGuaLeUI } from './SubGuaGuaLeUI';

const Tab_Scratch = 202;
/**
 * Gives each card the prize whose id equals its number, so card 9 hides prize 9.
 */
const uncovered = (...cards: number[]): { ck: number; cv: number }[] => cards.map((ck) => ({ ck, cv: ck }));
beforeEach(() => {
  wearSampleSkins();
  enterTestScene();
});

test.each([
  [99, 0],
  [600, 3],
  [1000, 5],
])('%i gold have earned %i scratches, and no more', (gold, times) => {
  expect(GuaGuaLeCfg.ins().getGuaTimes(gold)).toBe(times);
  // As many scratches are used as were earned, so for 600 gold the rest is 3 - 3 = 0.
  server.push('GuagualeNty', { consume: gold, count: times });
  expect(GuaGuaLeMgr.ins().getLeftTimes()).toBe(0);
});

// When both activities run there is still a single tab, and the opening one supplies the id.
test.each([
  [[Activity_BgGuaGuaLe], Activity_BgGuaGuaLe],
  [[Activity_BgGuaGuaLe, Activity_KaifuGuaGuaLe], Activity_KaifuGuaGuaLe],
])('with %j running the one page shows %i', (running, shown) => {
  runActivities(...running);
  const hub = openPanel<MinggeRankUI>(Panel_MinggeRankUI);
  expect([hub.tabIds, GuaGuaLeMgr.ins().getActivityId()]).toEqual([[Tab_Scratch], shown]);
});

test('without a scratch in hand no card is uncovered', () => {
  runActivities(Activity_KaifuGuaGuaLe);
  // 99 gold earns 0 scratches, so the tap ends in a message before any request.
  server.push('GuagualeNty', { consume: 99 });
  tap((openPanel<MinggeRankUI>(Panel_MinggeRankUI)._subLayers.get(Tab_Scratch) as SubGuaGuaLeUI).coverImgList[0]);
  expect(sentNames()).toEqual([]);
});

test('the last card of a board is seen before a new one lies there', () => {
  runActivities(Activity_KaifuGuaGuaLe);
  // Eight open cards do not fill the board, so opening the page keeps them; 10,000 gold leaves a
  // scratch for the ninth.
  server.push('GuagualeNty', { consume: 10_000, count: 8, cards: uncovered(1, 2, 3, 4, 5, 6, 7, 8) });
  const page = openPanel<MinggeRankUI>(Panel_MinggeRankUI)._subLayers.get(Tab_Scratch) as SubGuaGuaLeUI;
  const last = (page as unknown as { coverImg9: Image }).coverImg9;
  tap(last);
  // The first tap is still unanswered, so the page is busy and this one sends nothing.
  tap(last);
  expect(sentNames()).toEqual(['GuagualeReq']);
  server.last('GuagualeReq').reply({ count: 9, cards: uncovered(1, 2, 3, 4, 5, 6, 7, 8, 9) });
  // 600 ms outlast the 500 ms fade, so the cover is off and the prizes are listed.
  Clock.ins().advance(600);
  expect((UILayerMgr.ins().getUILayer(Panel_TreasureGetRewardUI) as TreasureGetRewardUI).rewardList).toHaveLength(1);
  expect([last.visible, page.coverImgList[0].visible]).toEqual([false, false]);
  // The prize panel is still open, so this tick must leave the full board alone.
  page.update_1s(1);
  expect(last.visible).toBe(false);
  UILayerMgr.ins().releaseUILayerById(Panel_TreasureGetRewardUI); // by its close button
  // With the panel gone, the same tick lays out a new board and both covers return.
  page.update_1s(1);
  expect([last.visible, page.coverImgList[0].visible]).toEqual([true, true]);
});
