/*
 * Checks the paging, the prices, the order of rewards and the opening of both kinds of boxes, and
 * the recharge beside them. State is mostly set by server pushes, as in the running game, and then
 * read from the managers or from opened panels. The expected numbers rest on the sample tables: 18
 * boxes for the activity and six for a day.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { sentNames, setMoney, tap } from '../../../../testing/overlays';
import { samples } from '../../../../testing/samples';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { SN } from '../../../boot/SN';
import { NetTimer } from '../../../app/NetTimer';
import { DAY } from '../../../common/timeUnits';
import { AttrType_LuckyBoxPoints } from '../../../ids/attrTypes';
import { Badge } from '../../../ids/badges';
import { Panel_LuckyBoxNewUI, Panel_LuckyBoxUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { LuckyBoxNewCfg } from './LuckyBoxNewCfg';
import { LuckyBoxNewMgr } from './LuckyBoxNewMgr';
import type { LuckyBoxUI } from './LuckyBoxUI';
import type { LuckyBoxNewUI } from './LuckyBoxNewUI';
import type { SubLuckyBoxNewUI } from './SubLuckyBoxNewUI';

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  samples[Panel_LuckyBoxNewUI]!.prepare!();
});
/**
 * Opens the boxes 1 to count without gaps, so the number of openings and the open places agree.
 */
const open = (count: number): void =>
  server.push('GenerateLotteryNty', { activityId: 1175, drawIds: Array.from({ length: count }, (_, i) => i + 1) });
const points = (cv: number): void => server.push('RoleAttrChangedNty', { attrs: [{ ck: AttrType_LuckyBoxPoints, cv }] });

// The edges of a page: after 5 the next box is 6, still on the first page; after 6 it is 7, which
// starts a new page with none open. After 18 the next would be 19, but it is held at 18, so the
// last page stays, all open.
test.each([
  [5, 1, 5],
  [6, 7, 0],
  [18, 13, 6],
])('with %i boxes opened the page begins at %i and %i of its boxes are open', (opened, first, isOpen) => {
  open(opened);
  const boxes = LuckyBoxNewMgr.ins().getBoxInfos();
  expect([boxes[0]!.index, boxes.filter((box) => box.isOpen).length]).toEqual([first, isOpen]);
});

// The first box costs 30 points, so 29 pay for none. At 17 a single box is left however many
// points there are, and at 18 the count starts beyond the last box and ends at 0.
test.each([
  [0, 29, 0],
  [0, 110, 3],
  [17, 99999, 1],
  [18, 99999, 0],
])('with %i boxes opened, %i points pay for %i more', (opened, score, count) => {
  open(opened);
  points(score);
  expect(LuckyBoxNewMgr.ins().getCanDrawTimesByBoxScore()).toBe(count);
});

test('rewards that are ahead come first, the best of the great ones stands alone', () => {
  open(6);
  const cfg = LuckyBoxNewCfg.ins();
  const rewards = LuckyBoxNewCfg.ins().getCommonRewards();
  expect(cfg.getSuperReward()).toEqual({ itemId: 1008, count: 1, isReached: false });
  // The two unreached rewards lead, since being ahead weighs 100 in the order, on top of the
  // quality.
  expect(rewards.map(({ isReached }) => isReached)).toEqual([false, false, true, true, true]);
});

test('a box opens once at a time, for points or for gold that is there', () => {
  open(0);
  points(0);
  // With no points the price falls to gold, and 10 is too little, so the first tap must send
  // nothing.
  setMoney(10);
  const hub = openPanel<LuckyBoxNewUI>(Panel_LuckyBoxNewUI);
  const page = hub._subLayers.get(613) as SubLuckyBoxNewUI;
  const draws = (): number => sent('TreasureAwardReq');
  tap(page.boxImgList[0]);
  expect(draws()).toBe(0);
  points(30); // the price of the first
  tap(page.boxImgList[0]);
  // The first request is still under way, so this tap must be dropped.
  tap(page.boxImgList[0]);
  expect(draws()).toBe(1);
  // The new count arrives before the reply, while the box is still opening.
  open(1);
  server.last('TreasureAwardReq').reply({ activityId: 1175, itemList: [{ itemId: 1001, count: 1 }] });
  // The manager already counts one box, but the page holds its redraw back until the clip is over.
  expect(page.openedLabel.text).toBe('0/18');
  // Longer than the 700 milliseconds that a box takes to open.
  Clock.ins().advance(800);
  expect([page.openedLabel.text, page.boxImgList[0].source]).toEqual(['1/18', 'lucky_box_open']);
});

test('the recharge beside the boxes leaves once it is made', () => {
  const hub = openPanel<LuckyBoxNewUI>(Panel_LuckyBoxNewUI, { tabType: 614 });
  expect(hub.tabIds).toEqual([613, 614]);
  // An id above 0 marks the recharge as made. Its tab goes, and the hub falls back to the one that
  // is left.
  server.push('KaifuTripleRechargeGiftNty', { rechargeId: 2 });
  expect([hub.tabIds, hub.tabType]).toEqual([[613], 613]);
});

test('nobody is called to the recharge beside the boxes once it is made', () => {
  DotMgr.ins().initDotTree();
  const isCalled = (): boolean => DotMgr.ins().isDotActive(Badge.LuckyBoxNewVisit);
  // Read before the push, to prove that the dot was lit and went out because of it.
  const before = isCalled();
  server.push('KaifuTripleRechargeGiftNty', { rechargeId: 2 });
  expect([before, isCalled()]).toEqual([true, false]);
});

test('the boxes are announced for some days before they open', () => {
  vi.spyOn(LuckyBoxNewCfg.ins(), 'getNoticeDays').mockReturnValue(2);
  // The sample activity starts at midnight of the current day, so the announcement of 2 days ends
  // at start + 2 * DAY.
  const start = NetTimer.ins().getTotayZeroPointServerTime();
  // One second before the end and the end itself, which already counts as open.
  const isOpen = [2 * DAY - 1, 2 * DAY].map((passed) => {
    NetTimer.ins().setServerTime(start + passed);
    return LuckyBoxNewMgr.ins().isRealOpen();
  });
  expect(isOpen).toEqual([false, true]);
});

test('each daily box costs more than the one before, and the day has six', () => {
  const opened = (count: number): void =>
    server.push('XingyunbaoxiangNty', { todayCount: count, hadIds: Array.from({ length: count }, (_, i) => i + 1) });
  const asked = (): number => sent('XingyunbaoxiangReq');
  opened(1);
  const panel = openPanel<LuckyBoxUI>(Panel_LuckyBoxUI);
  // The third box, still closed. With one box opened it costs the second price, 40 gold.
  const box = panel.boxImgList[2];
  // The counts add up over both taps: 39 gold sends nothing, 40 sends the first request.
  const asks = [39, 40].map((gold) => {
    setMoney(gold);
    tap(box);
    return asked();
  });
  expect(asks).toEqual([0, 1]);
  // Six openings but only place 1 marked as opened. If place 3 were marked too, the tap would end
  // silently before it reached the tip.
  server.push('XingyunbaoxiangNty', { todayCount: 6, hadIds: [1] });
  tap(box);
  expect(tips.at(-1)).toBe(SN.GS('lucky_box_all_open'));
});

test('an announced box is not opened yet', () => {
  // Plenty of points, so that the price cannot be what stops the tap.
  points(500);
  vi.spyOn(LuckyBoxNewMgr.ins(), 'isRealOpen').mockReturnValue(false);
  const hub = openPanel<LuckyBoxNewUI>(Panel_LuckyBoxNewUI);
  tap((hub._subLayers.get(613) as SubLuckyBoxNewUI).boxImgList[0]);
  expect([tips, sentNames().includes('TreasureAwardReq')]).toEqual([[SN.GS('lucky_box_not_yet')], false]);
});
