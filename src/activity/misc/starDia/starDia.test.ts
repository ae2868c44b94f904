/*
 * Plays the star map through its panels against a test server: counting lines, lighting and moving
 * stars, choosing and taking rewards, and following a task. State enters by pushes, as it does in
 * play, and the tests then look at rows, tips and sent requests. Requests stay unanswered until a
 * test replies, which lets it tap again in between.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { question, shown, tap, watchPanels } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { SysFuncSkipCfg } from '../../../app/sys/SysFuncSkipCfg';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { SN } from '../../../boot/SN';
import { DotMgr } from '../../../app/dot/DotMgr';
import { Activity_TreasureStarDia } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_StarDiaUI, Panel_StarRewardConfirmUI, Panel_StarRewardShowUI } from '../../../ids/panels';
import { StarDiaCfg } from './StarDiaCfg';
import { StarDiaMgr } from './StarDiaMgr';
import { StarDiaLight_IR, StarDiaTask_IR, type StarDiaUI } from './StarDiaUI';
import { StarDiaUtil } from './StarDiaUtil';
import type { StarRewardConfirmUI } from './StarRewardConfirmUI';
import { StarRewardShow_IR, type StarRewardShowUI } from './StarRewardShowUI';

// Sets up the scene, the skins and the running activity anew for each test.
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  runActivities(Activity_TreasureStarDia);
});

const DONE = 10;
/** Points count from 1, as the server tells them. */
function push(lit: number[], done = DONE, ids: number[] = []): void {
  // Makes one task more than are done, and the second is the open one: done = 10 gives ids 1 to
  // 11, with only id 2 at a count of 0.
  const task = Array.from({ length: done + 1 }, (_, i) => ({ ck: i + 1, cv: i === 1 ? 0 : 100 }));
  server.push('XingtubaozangNty', { ids, task, lit, resetTime: 2e9, relightCount: 2 });
}

// The second case has row 0 and the diagonal 0, 5, 10, 15. The third has row 0, column 0 and the
// other diagonal 3, 6, 9, 12. In the last, 7 belongs to row 1, so row 0 stays incomplete.
test.each([
  [[0, 1, 2, 3], 1],
  [[0, 1, 2, 3, 5, 10, 15], 2],
  [[0, 1, 2, 3, 4, 8, 12, 6, 9], 3],
  [[0, 1, 2, 7], 0],
])('the stars %j make %i lines', (lit, lines) => {
  expect(StarDiaUtil.getLineNum(lit)).toBe(lines);
});

test('a star is moved for gold while few are lit; more than that ask first', () => {
  push([1, 2, 3]);
  const panel = openPanel<StarDiaUI>(Panel_StarDiaUI);
  const points = (): StarDiaLight_IR[] => rowsOf(panel.starList, StarDiaLight_IR);
  const selected = (): number[] => points().flatMap(({ selectImg }, i) => (selectImg.visible ? [i] : []));
  // The open task 2 moves to the front and the finished ones keep their order.
  expect(rowsOf(panel.taskScroller, StarDiaTask_IR).map(({ data }) => data.id)).toEqual([2, 1, 3, 4, 5, 6, 7, 8, 9, 10, 11]);
  tap(panel.relightBtn); // nothing is selected
  tap(points()[2]!);
  tap(panel.relightBtn);
  // The push sets a move count of 2, for which the price is 20. Nothing is sent while the question
  // is open.
  expect([question().data.msg.includes('20'), sent('XtbzRelightReq')]).toEqual([true, 0]);
  tap(question().confirmBtn);
  expect(server.last('XtbzRelightReq').message.point).toBe(3);
  // The new map comes before the answer, so star 9 is already lit when the answer selects it.
  push([1, 2, 9]);
  server.last('XtbzRelightReq').reply({ newPoint: 9 });
  expect(selected()).toEqual([8]);

  // Four lit stars are the limit for moving, so lighting a fifth asks first.
  push([1, 2, 3, 4]);
  tap(panel.lightBtn);
  expect(sent('XtbzLightReq')).toBe(0);
  tap(question().confirmBtn);
  tap(panel.lightBtn); // the answer is out
  expect(sent('XtbzLightReq')).toBe(1);
  // With five lit, a move is refused, so the number of sent moves stays at 1.
  push([1, 2, 3, 4, 9]);
  tap(panel.relightBtn);
  expect([tips.at(-1), sent('XtbzRelightReq')]).toEqual([SN.GS('you_cant_relight'), 1]);
  server.last('XtbzLightReq').reply({});
  push([1, 2, 3, 4, 9], 5);
  tap(panel.lightBtn); // as many as tasks are done
  expect([tips.at(-1), sent('XtbzLightReq')]).toEqual([SN.GS('light_star_not_enough'), 1]);
});

test('who is asked no more moves a star once with a double tap', () => {
  push([1, 2, 3]);
  StarDiaMgr.ins().setNotShow(true);
  const panel = openPanel<StarDiaUI>(Panel_StarDiaUI);
  tap(rowsOf(panel.starList, StarDiaLight_IR)[2]!);
  tap(panel.relightBtn);
  push([1, 2, 9]);
  // The answer selects the star's new place, which is lit; without protection the second tap would
  // move it on and cost gold again, as no question stands in between.
  server.last('XtbzRelightReq').reply({ newPoint: 9 });
  tap(panel.relightBtn);
  expect(sent('XtbzRelightReq')).toBe(1);
});

test('a number of moves without a price is never for free', () => {
  // The last count has no row in the price table, and relighting refuses to move a star when the
  // price is undefined.
  expect([1, 2, 1e6].map((count) => StarDiaCfg.ins().getRelightPrice(count))).toEqual([10, 20, undefined]);
});

test('nine stars bring one reward of each tier that their lines open', () => {
  DotMgr.ins().initDotTree();
  const isLit = (): boolean => DotMgr.ins().isDotActive(Badge.StarDiaDraw);
  push([1, 2, 3, 5, 6, 8, 11], 7); // as many as tasks are done
  const none = isLit();
  // As indexes these are 0 to 5, 10, 11 and 13, so row 0 is the only full line. One line opens
  // tier 2 besides tier 1, which needs none.
  push([1, 2, 3, 4, 5, 6, 11, 12, 14]);
  expect([none, isLit()]).toEqual([false, true]);
  const panel = openPanel<StarRewardShowUI>(Panel_StarRewardShowUI, { isGetReward: true });
  const tiers = rowsOf(panel.rewardScroller, StarRewardShow_IR);
  expect(shown(...tiers.map(({ selectImg }) => selectImg))).toEqual([true, true, false, false]);
  tap(tiers[1]!.rewardItemList[2]);
  // The row must restore its third reward from the record; falling back to the first would send
  // another id than 6.
  tiers[1]!.dataChanged(); // as after scrolling
  tap(panel.getBtn);
  const confirm = UILayerMgr.ins().getUILayer(Panel_StarRewardConfirmUI) as StarRewardConfirmUI;
  for (let i = 0; i < 2; i++) tap(confirm.confirmBtn);
  // Id 1 is the first reward of tier 1, chosen without a tap, and 6 is the one tapped in tier 2.
  // Two taps on confirm make one request.
  expect([server.last('XtbzGetReq').message.ids, sent('XtbzGetReq')]).toEqual([[1, 6], 1]);
  push([1, 2, 3, 4, 5, 6, 11, 12, 14], DONE, [1, 6]);
  server.last('XtbzGetReq').reply({});
  // The push with taken ids closes the reward panel and puts out the badge, while the answer
  // closes the confirmation.
  expect([confirm.closed, panel.closed, StarDiaMgr.ins().isGotReward(), isLit()]).toEqual([true, true, true, false]);
});

test('a task leads to where it is done', () => {
  push([]);
  const rows = rowsOf(openPanel<StarDiaUI>(Panel_StarDiaUI).taskScroller, StarDiaTask_IR);
  // The open task comes first and has its button; the finished one after it has none.
  expect(rows.slice(0, 2).map(({ goBtn }) => goBtn.visible)).toEqual([true, false]);
  const opened = watchPanels();
  vi.spyOn(SysFuncSkipCfg.ins(), 'getIsSkip').mockReturnValue(0); // tips of items only name the way there
  tap(rows[0]!.goBtn);
  expect(opened).toHaveLength(1);
});
