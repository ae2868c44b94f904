/*
 * Drives both collecting panels through a simulated server: state is pushed, buttons are tapped,
 * and rows, badges and sent requests are compared. The first test covers claims by day and for the
 * whole picture, the second the tasks and the final reward. Each step builds on the state left by
 * the one before, so their order matters.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { FuncMgr } from '../../../app/FuncMgr';
import { Activity_KaifuCollectTask, Activity_KaifuContinueSignIn } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_CollectTaskUI, Panel_ContinueSignInUI } from '../../../ids/panels';
import { CollectTaskMgr } from './CollectTaskMgr';
import type { CollectTaskUI } from './CollectTaskUI';
import { Tab_CollectPuzzle, Tab_CollectTasks } from './collectTabs';
import { ContinueSignInMgr } from './ContinueSignInMgr';
import { type ContinueSignInUI, CSignInItem_IR } from './ContinueSignInUI';
import type { SubCollectTaskPuzzleUI } from './SubCollectTaskPuzzleUI';
import { CollectTaskItem_IR, type SubCollectTaskUI } from './SubCollectTaskUI';

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  // Treats every function as open, so that no unlock condition hides a panel or badge from the
  // tests.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  runActivities(Activity_KaifuCollectTask, Activity_KaifuContinueSignIn);
});

test('signing in pays by days, and once for the whole picture', () => {
  // Every push states two days signed in and day row 1 as taken; only the pieces differ between
  // calls.
  const signedIn = (positions: number[]): void => server.push('SignInCollectTaskNty', { received: false, positions, signInDays: 2, taskIds: [1] });
  const isLit = (): boolean => DotMgr.ins().isDotActive(Badge.ContinueSignInDraw);
  DotMgr.ins().initDotTree();
  // Piece 4 is missing, so the picture cannot be claimed yet.
  signedIn([1, 2, 3, 5]);
  const panel = openPanel<ContinueSignInUI>(Panel_ContinueSignInUI);
  const rows = (): CSignInItem_IR[] => rowsOf(panel.rewardScroller, CSignInItem_IR);
  // The first row is the picture and the others are days. Day 2 can be drawn with two days signed
  // in, days 3 to 5 wait, and day 1 stands last because it is taken.
  expect(rows().map(({ data, drawBtn }) => [data.id, drawBtn.touchEnabled])).toEqual([
    [1, false],
    [2, true],
    [3, false],
    [4, false],
    [5, false],
    [1, false],
  ]);
  tap(rows()[1]!.drawBtn);
  server.last('KaifuActivityGetReq').reply({ activityId: 1045, cfgId: 3 }); // an answer about something else
  // The answer named another activity, so its row id must not be marked as taken here.
  expect(ContinueSignInMgr.ins().isInGotIds(3)).toBe(false);
  tap(rows()[1]!.drawBtn);
  server.last('KaifuActivityGetReq').reply({ activityId: Activity_KaifuContinueSignIn, cfgId: 2 });
  // Once taken, day 2 moves to the end, and the badge goes out because the picture still lacks a
  // piece.
  expect([rows().at(-1)!.data.id, isLit()]).toEqual([2, false]);
  // Adds piece 4 out of order, which shows that only its presence counts. This push also lists day
  // 1 alone as taken.
  signedIn([1, 2, 3, 5, 4]);
  expect(isLit()).toBe(true);
  tap(rows()[0]!.drawBtn);
  server.last('SignInCollectTaskFinalRwdReq').reply({});
  expect([rows()[0]!.hasDrawImg!.visible, ContinueSignInMgr.ins().isGetFinalRwd()]).toEqual([true, true]);
});

test('tasks light a picture, whose reward is claimed once', () => {
  const all = CollectTaskMgr.ins();
  DotMgr.ins().initDotTree();
  const taskData = [2, 3, 4].map((ck) => ({ ck, cv: 3 }));
  // Runs from 15 down to 1, so the picture lacks only piece 16 and the order is not the natural
  // one.
  const positions = Array.from({ length: 15 }, (_, i) => 15 - i);
  server.push('CollectTaskNty', { positions, received: false, taskData, taskIds: [3] });
  const hub = openPanel<CollectTaskUI>(Panel_CollectTaskUI);
  const picture = hub._subLayers.get(Tab_CollectPuzzle) as SubCollectTaskPuzzleUI;
  expect([all.hasFinalRewardToReceive(), picture.drawBtn.touchEnabled]).toEqual([false, false]);
  // The badge comes from the tasks here, as the picture is not complete.
  expect(DotMgr.ins().isDotActive(Badge.CollectTaskDraw)).toBe(true);
  server.push('CollectTaskPosNty', { position: 16 }); // only announces the piece
  expect([tips.at(-1), picture.drawBtn.touchEnabled]).toEqual([expect.stringContaining('16'), false]);
  server.push('CollectTaskNty', { positions: [...positions, 16], received: false, taskData, taskIds: [3] });
  // The second tap comes before any answer and must not send the claim again.
  for (let i = 0; i < 2; i++) tap(picture.drawBtn);
  expect(sent('CollectTaskFinalRwdReq')).toBe(1);
  server.push('CollectTaskNty', { positions: [...positions, 16], received: true, taskData, taskIds: [3] });
  expect(all.hasFinalRewardToReceive()).toBe(false);

  hub.selTab(Tab_CollectTasks);
  const rows = rowsOf((hub._subLayers.get(Tab_CollectTasks) as SubCollectTaskUI).rewardScroller, CollectTaskItem_IR);
  const look = rows.map(({ data, drawBtn, goBtn, hasDrawImg }) => [data.id, ...[drawBtn, goBtn!, hasDrawImg!].map(({ visible }) => visible)]);
  // The columns are the id and whether the draw button, go button and taken mark are visible. Task
  // 2 can be claimed and leads, task 3 is taken and comes last. Tasks 1 and 5 show the draw button
  // in place of a go button.
  expect(look).toEqual([
    [2, true, false, false],
    [1, true, false, false],
    [4, false, true, false],
    [5, true, false, false],
    [3, false, false, true],
  ]);
  // Both rows show the same button, but only the finished task reacts to a tap.
  expect([rows[0]!.drawBtn.touchEnabled, rows[1]!.drawBtn.touchEnabled]).toEqual([true, false]);
});
