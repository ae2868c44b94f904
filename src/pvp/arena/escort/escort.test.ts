/*
 * Plays escorts through the panels as a player would: it opens them, taps buttons, lets the test
 * server reply or push, and checks the open panels, labels and requests. `YabiaoMgr` is shared by
 * the panels, so a push is enough to change what they show. The rules for double time and for lost
 * items are checked directly, as tables of cases.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, isOpen, openPanel, tips } from '../../../../testing/client';
import { rowsOf } from '../../../../testing/rows';
import { carts, playEscort } from '../../../../sample/escort/panels';
import { playRole } from '../../../../sample/role/panels';
import { sent, server } from '../../../../testing/server';
import { serverMoment } from '../../../../testing/times';
import { FuncMgr } from '../../../app/FuncMgr';
import { NetTimer } from '../../../app/NetTimer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { BaseParam } from '../../../boot/BaseParam';
import * as Panel from '../../../ids/panels';
import { Ev_Tap } from '../../../platform/events';
import { RoleMgr } from '../../../role/RoleMgr';
import { SceneUtil } from '../../../world/scene/SceneUtil';
import { YabiaoMgr } from './YabiaoMgr';
import { YabiaoRecord_IR, type YabiaoRecordUI } from './YabiaoRecordUI';
import { countLeft, YabiaoGetRewardItem_IR, type YabiaoRewardUI } from './YabiaoRewardUI';
import type { YabiaoRevengeUI } from './YabiaoRevengeUI';
import type { YabiaoUI } from './YabiaoUI';
import { YabiaoUtil } from './YabiaoUtil';

beforeEach(() => {
  enterTestScene();
  BaseParam.ENTER_MAIN_SCENE = true;
  vi.spyOn(SceneUtil, 'isInMainScene').mockReturnValue(true);
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  playRole();
});
/**
 * The panel has to open first, because opening it sends the request that is answered here. Without
 * the reply the given carts would not be on the road.
 */
function openRoad(infos = carts()): YabiaoUI {
  const panel = openPanel<YabiaoUI>(Panel.Panel_YabiaoUI);
  server.last('GetRecommendReq').reply({ infos });
  return panel;
}
/**
 * Hidden places may still hold an old label, so they are left out. The part before the first dot
 * is the player's name.
 */
const names = (panel: YabiaoUI): string[] => panel.carCompList.filter(({ visible }) => visible).map(({ nameLabel }) => nameLabel.text.split('.')[0]!);

test.each([
  [11, 0, true],
  [13, 0, true],
  [13, 1, false],
  [20, 0, true],
  [22, 1, false],
  [3, 0, false],
])('at %i o’clock and %i seconds escorts earn double: %s', (hour, seconds, isDouble) => {
  // The seconds are added to the full hour to test the edge: 13:00:00 still earns double, 13:00:01
  // does not.
  NetTimer.ins().setServerTime(serverMoment(2026, 0, 5, hour) + seconds);
  expect(YabiaoUtil.checkInDoubleTime()).toBe(isDouble);
});

test('the latest carts come first, the empty one last of all', () => {
  const panel = openRoad();
  expect(names(panel)).toEqual(['叶知秋', '沈星河', '花想容', '柳如是', '白玉京', '陆长庚']);
  // Seven carts fill one page of six and leave one for the second, where there is no next page.
  panel.nextBtn.emit(Ev_Tap);
  expect([names(panel), panel.nextBtn.visible]).toEqual([['苏小小'], false]);
  // The last cart has been robbed as often as possible, so the tap must do nothing.
  panel.carCompList[0].emit(Ev_Tap);
  expect(isOpen(Panel.Panel_YabiaoLanjieUI)).toBe(false);
});
test('nobody robs himself, or the same cart twice', () => {
  const [, own, robbed, other] = carts();
  const roleId = RoleMgr.ins().getRoleId();
  // The road sorts by end time, so places differ from the order given here: the cart that may be
  // robbed is at place 0.
  const panel = openRoad([{ ...own!, roleId }, { ...robbed!, snatchList: [{ ...robbed!, roleId }] }, other!]);
  // The refused taps come first; once the panel is open, they could prove nothing.
  panel.carCompList[2].emit(Ev_Tap);
  panel.carCompList[1].emit(Ev_Tap);
  expect(isOpen(Panel.Panel_YabiaoLanjieUI)).toBe(false);
  panel.carCompList[0].emit(Ev_Tap);
  expect(isOpen(Panel.Panel_YabiaoLanjieUI)).toBe(true);
});

test('a cart under way can only be waited for; then its reward comes once, before the next escort', () => {
  playEscort(100);
  const panel = openRoad();
  panel.doingBtn.emit(Ev_Tap);
  expect([panel.goBtn.visible, tips.length]).toEqual([false, 1]);
  // The end now lies in the past, and the open panel has to follow without being opened again.
  playEscort(-1);
  expect([panel.goBtn.visible, panel.runningGrp.visible]).toEqual([true, false]);
  panel.goBtn.emit(Ev_Tap);
  const { drawBtn } = UILayerMgr.ins().getUILayer(Panel.Panel_YabiaoRewardUI) as YabiaoRewardUI;
  // Two taps before the reply must send one request, or the reward would be asked for twice.
  drawBtn.emit(Ev_Tap);
  drawBtn.emit(Ev_Tap);
  expect(sent('YabiaoAwardReq')).toBe(1);
  // With `isAward` at 1 no reward is waiting, which frees the way for the next escort.
  server.last('YabiaoAwardReq').reply({ quality: 1, isAward: 1 });
  expect([isOpen(Panel.Panel_YabiaoRewardUI), YabiaoMgr.ins().getCanConvoy()]).toEqual([false, true]);
});

test('an escort in double time brings everything twice', () => {
  const shown = [1, 2].map((multiple) => {
    // Both pushes describe an escort that ended long ago with its reward untaken; only the
    // multiple differs.
    server.push('YabiaoNty', { quality: 3, isAward: 0, startTime: 100, endTime: 200, multiple });
    const panel = openPanel<YabiaoRewardUI>(Panel.Panel_YabiaoRewardUI);
    const counts = rowsOf(panel.rewardScroller, YabiaoGetRewardItem_IR).map(({ cntLabel }) => Number(cntLabel.text));
    // Closed so that the second round reads a newly opened panel.
    panel.close();
    return counts;
  });
  // Compared with each other and not with fixed numbers, so the test holds for other configured
  // rewards.
  expect(shown[1]).toEqual(shown[0]!.map((count) => 2 * count));
});

test('a reward that was taken before the log-in is not offered again', () => {
  playEscort(-1);
  // The times are the same in both pushes, so the answer can depend on `isAward` alone.
  const waits = [0, 1].map((isAward) => {
    server.push('YabiaoNty', { quality: 4, isAward, startTime: 100, endTime: 200 });
    return YabiaoMgr.ins().isRewardWaiting();
  });
  expect(waits).toEqual([true, false]);
});

// Each robbery takes a tenth: 1000 × 0.8 = 800, and 15 × 0.7 = 10.5 becomes 10. Eleven robberies
// would give less than nothing and stop at 0. The last item is not one that robbers take, so it
// stays whole.
test.each([
  [3, 1000, 0, 1000],
  [3, 1000, 2, 800],
  [4, 15, 3, 10],
  [4, 15, 11, 0],
  [1001, 15, 3, 15],
])('of item %i, %i less %i robberies are %i', (itemId, count, robberies, left) => {
  expect(countLeft(itemId, count, robberies)).toBe(left);
});

test('the HUD points at a robbery until the record is read; who robbed the player can be fought', () => {
  playEscort();
  const mgr = YabiaoMgr.ins();
  // Both are needed: the first says that the player has not looked yet, the second that the
  // running cart was robbed.
  expect(mgr.getIsShowBeiLanjieBtn() && mgr.getIsBeiLanjie()).toBe(true);
  const panel = openPanel<YabiaoRecordUI>(Panel.Panel_YabiaoRecordUI);
  // Opening the list is enough to lower the flag, as its redraw does so.
  expect(mgr.getIsShowBeiLanjieBtn()).toBe(false);
  const rows = rowsOf(panel.recordScroller, YabiaoRecord_IR);
  // Just the newest of the five records allows revenge, so the tap below goes to row 0.
  expect(rows.map(({ logStatusLabel }) => logStatusLabel.touchEnabled)).toEqual([true, false, false, false, false]);
  rows[0]!.logStatusLabel.emit(Ev_Tap);
  expect(isOpen(Panel.Panel_YabiaoRecordUI)).toBe(false);
  (UILayerMgr.ins().getUILayer(Panel.Panel_YabiaoRevengeUI) as YabiaoRevengeUI).revengeBtn.emit(Ev_Tap);
  // `param1` is the index of the record, here 0, and not the role id of the robber.
  expect(server.last('DungeonChallengeReq').message).toMatchObject({ fightType: 10, param1: 0 });
});
