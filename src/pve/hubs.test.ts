/*
 * Drives the dungeon, boss and adventure halls through their public panels and checks what the
 * player would see or what goes to the server. Each test opens a hall on a fresh sample scene,
 * taps buttons or pushes server messages, and then reads rows, tabs or the requests sent. Role
 * level, gold, open functions and server time are mocked where a case depends on them. Rows are
 * read again after a change, because a redraw may reorder them. Three tables of cases check
 * limits: list unlocking, wild boss times and daily boss levels.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { playDungeons } from '../../sample/dungeon/panels';
import { enterTestScene, openPanel, tips } from '../../testing/client';
import { hear } from '../../testing/overlays';
import { rowsOf } from '../../testing/rows';
import { sent, server } from '../../testing/server';
import { wearSampleSkins } from '../../testing/skins';
import { touch } from '../../testing/sweeps/taps';
import { DotMgr } from '../app/dot/DotMgr';
import { FuncMgr } from '../app/FuncMgr';
import { NetTimer } from '../app/NetTimer';
import { UILayerMgr } from '../app/UILayerMgr';
import { BattleUtil } from '../battle/BattleUtil';
import { SN } from '../boot/SN';
import { FightType_DailyBoss, FightType_MaterialFuben } from '../ids/fightTypes';
import { LocalMsg_Battle_Start, LocalMsg_SwitchToBattleScene } from '../ids/localMessages';
import { NetMsg_PLAYER_onPlayerUpgrade } from '../ids/netMessages';
import { Panel_AdventureUI, Panel_BossUI, Panel_FubenUI } from '../ids/panels';
import { Clock } from '../platform/Clock';
import { Ev_Tap } from '../platform/events';
import { DOUBLE_TAP } from '../platform/Touches';
import { RoleMgr } from '../role/RoleMgr';
import { TaskMgr } from '../task/main/TaskMgr';
import type { AdventureUI } from './adventure/AdventureUI';
import { BossUtil } from './boss/BossUtil';
import type { BossUI } from './boss/BossUI';
import { DailyBossItem_IR } from './boss/DailyBossItem_IR';
import type { SubDailyBossUI } from './boss/SubDailyBossUI';
import type { FubenUI } from './dungeon/FubenUI';
import { MaterialFubenItem_IR } from './dungeon/MaterialFubenItem_IR';
import type { SubMaterialFubenUI } from './dungeon/SubMaterialFubenUI';
import { unlockedAndNext } from './unlockedAndNext';

beforeEach(() => {
  enterTestScene();
  playDungeons();
});

// Bosses 2, 1, 3 and 4 open at levels 20, 30, 30 and 30. At 10 nothing is open, so only the
// nearest, 2, is shown. From 20 to 29 boss 2 is open and 1 is the next, the first of three that
// share level 30. The result is ordered by level, and equal levels keep the order of the ids.
test.each([
  [10, [2]],
  [20, [2, 1]],
  [29, [2, 1]],
  [30, [2, 1, 3, 4]],
  [99, [2, 1, 3, 4]],
])('at level %i the list holds what is open and the next one', (lv, shown) => {
  vi.spyOn(RoleMgr.ins(), 'getLv').mockReturnValue(lv);
  const unlock: Record<number, number> = { 1: 30, 2: 20, 3: 30, 4: 30 };
  expect(unlockedAndNext([1, 2, 3, 4], (id) => unlock[id])).toEqual(shown);
});

// Tab type 0 names no page of its own here, and the hall stands on 54. The refused tap must leave
// it there, give one tip and touch no badge.
test('a locked tab says why and stays closed; the first look puts out the badge of an open one', () => {
  const open = vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(false);
  const close = vi.spyOn(DotMgr.ins(), 'closeDotForever');
  const hub = openPanel<FubenUI>(Panel_FubenUI, { tabType: 0 });
  hub.demonBtn.emit(Ev_Tap);
  expect([hub.tabType, tips.length, close.mock.calls]).toEqual([54, 1, []]);
  // The same hall stays open while the answer changes, so the lock has to be looked up at the tap
  // and not just when the hall opens.
  open.mockReturnValue(true);
  hub.demonBtn.emit(Ev_Tap);
  expect([hub.tabType, hub.demonBtn.enabled, close.mock.calls]).toEqual([58, false, [[336]]]);
});

// The hall is opened three times, on tabs 55, 54 and 55. The third opening repeats the first, so
// its false shows that the hint is remembered across closed panels.
test('a finished treasure task leads back out of the hub, once in a run', () => {
  const task = 103;
  vi.spyOn(TaskMgr.ins(), 'isTaskUnaward').mockImplementation((id) => id === task);
  const hints = [55, 54, 55].map((tabType) => {
    const hub = openPanel<FubenUI>(Panel_FubenUI, { tabType });
    const plain = 2; // what the button's skin has
    // The hint is recognised by an extra child on the return button. A hall without a frame or
    // button counts as 0 children, hence as no hint.
    const shown = (hub.bgComp?.returnBtn?.children.length ?? 0) > plain;
    hub.close();
    return shown;
  });
  expect(hints).toEqual([true, false, false]);
});

// The first two sample rows are one dungeon with its free run left and one that has used it. Just
// the second offers a purchase, at 40 gold.
test('a material dungeon is free once a day, then it costs gold', () => {
  const hub = openPanel<FubenUI>(Panel_FubenUI);
  const page = hub._subLayers.get(54) as SubMaterialFubenUI;
  const [free, done] = rowsOf(page.fubenScroller, MaterialFubenItem_IR);
  expect([free.challengeBtn.visible, free.buyGrp.visible]).toEqual([true, false]);
  expect([done.challengeBtn.visible, done.buyGrp.visible, done.costLabel.text]).toEqual([false, true, '40']);
  done.buyBtn.emit(Ev_Tap);
  expect(server.last('DungeonCleanoutReq').message).toMatchObject({ fightType: FightType_MaterialFuben, param1: 2, costType: 3 });
  server.last('DungeonCleanoutReq').refuse(); // the next tap asks again
  // One gold short of the price of 40, so the tap must end before a request is made.
  vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(39);
  // Counted after the refused request, so the comparison covers the second tap alone. The local
  // name hides the imported helper within this test.
  const sent = server.sent.length;
  done.buyBtn.emit(Ev_Tap);
  expect(server.sent).toHaveLength(sent);
});

// Gold is set to 1000 so that a lack of it cannot be what stops the second tap.
test('the second tap of a double one on the free sweep does not buy another', () => {
  wearSampleSkins();
  vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(1000);
  const page = openPanel<FubenUI>(Panel_FubenUI)._subLayers.get(54) as SubMaterialFubenUI;
  const [row] = rowsOf(page.fubenScroller, MaterialFubenItem_IR);
  touch(row.sweepBtn);
  // The server reports the one free run as used, and the reply then ends the pending request. From
  // here the row sells a run, and the next quick tap could land on the buy button.
  server.push('MaterialDungeonInfoNty', { challenges: [{ ck: row.data.id, cv: 1 }], totalCount: 1 });
  server.last('DungeonCleanoutReq').reply();
  touch(row.buyBtn);
  expect(sent('DungeonCleanoutReq')).toBe(1);
  // Once the double-tap span has passed, the same tap counts as a new one and the number of
  // requests goes from 1 to 2.
  Clock.ins().advance(DOUBLE_TAP);
  touch(row.buyBtn);
  expect(sent('DungeonCleanoutReq')).toBe(2);
});

// At first boss 1 is beaten and 5 is locked, which gives 2, 3, 4, 1, 5. After boss 2 falls as well
// it moves behind 4, but stays ahead of the locked 5. Beaten bosses keep the order of their ids.
test('beaten bosses go behind the others, the locked one last; a sweep redraws the list', () => {
  const hub = openPanel<BossUI>(Panel_BossUI);
  const page = hub._subLayers.get(45) as SubDailyBossUI;
  const order = (): number[] => rowsOf(page.bossScroller, DailyBossItem_IR).map(({ data }) => data.id);
  expect(order()).toEqual([2, 3, 4, 1, 5]);
  rowsOf(page.bossScroller, DailyBossItem_IR)[0].sweepBtn.emit(Ev_Tap);
  server.push('PersonalBossInfoNty', { passIds: [1, 2], count: 2 });
  expect(order()).toEqual([3, 4, 1, 2, 5]);
});

test('a fight shows itself in place of the hall, and its end leads back there', () => {
  const hub = openPanel<BossUI>(Panel_BossUI);
  // Listening starts before the fights are announced, or the switch would be missed. Two kinds of
  // fight start, and just one switch may follow.
  const switched = hear(LocalMsg_SwitchToBattleScene);
  for (const fight_type of [FightType_MaterialFuben, FightType_DailyBoss]) SN.DLM(LocalMsg_Battle_Start, { fight_type } as never);
  expect(switched).toHaveLength(1);
  // The hall must be closed first, otherwise finding it afterwards would not prove that the end of
  // the fight opened it.
  hub.close();
  BattleUtil.doIt_afterResult(FightType_DailyBoss, 2);
  expect(UILayerMgr.ins().hasUILayer(Panel_BossUI)).toBe(true);
});

// Both pages have been entered once before the last two taps. Of these two returns just the one to
// 401 is told to its page, while 404 hears nothing.
test('the adventure hall tells some pages each time, others once', () => {
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  const hub = openPanel<AdventureUI>(Panel_AdventureUI, { tabType: 404 });
  const told: number[] = [];
  const listen = (tab: number): void => {
    vi.spyOn(hub._subLayers.get(tab)!, 'onSubTabIn').mockImplementation(() => void told.push(tab));
  };
  listen(404);
  hub.tslxBtn.emit(Ev_Tap);
  // Set after the first tap on this button, so that the first entry is not recorded and the list
  // holds later entries only.
  listen(401);
  for (const button of [hub.yaowangtaBtn, hub.tslxBtn]) button.emit(Ev_Tap);
  expect(told).toEqual([401]);
});

// Times are pairs of hour and minute. At 12:29 the next return is 12:30, while 12:30 itself
// already counts towards 13:00. The escape comes 25 minutes into the current half hour, so at
// 12:29 it is 12:25 and already past. Midnight is written as 24:00, and at 07:10 the next return
// is 8:00, not 7:30.
test.each([
  ['23:40', [24, 0], [23, 55]],
  ['07:10', [8, 0], [7, 25]],
  ['12:29', [12, 30], [12, 25]],
  ['12:30', [13, 0], [12, 55]],
])('at %s wild bosses come again at %j and escape at %j', (clock, next, escape) => {
  const [hour, minute] = clock.split(':').map(Number);
  vi.spyOn(NetTimer.ins(), 'getServerTime_Date').mockReturnValue({ year: 2026, month: 0, day: 1, hour, minute, second: 0 });
  expect([BossUtil.getWildBossNextRefreshTime(), BossUtil.getWildBossEscapeTime()]).toEqual([next, escape]);
});

// Boss 2 can be fought from level 15 and swept from 30; level 14 checks the step just below the
// first limit.
test.each([
  [14, [false, false]],
  [15, [true, false]],
  [30, [true, true]],
])('at level %i the second daily boss can be fought and swept: %j', (lv, can) => {
  vi.spyOn(RoleMgr.ins(), 'getLv').mockReturnValue(lv);
  // Clears the beaten bosses before the panel opens, so that level alone decides which buttons
  // boss 2 shows.
  server.push('PersonalBossInfoNty', { passIds: [], count: 0 });
  const page = openPanel<BossUI>(Panel_BossUI)._subLayers.get(45) as SubDailyBossUI;
  const { challengeBtn, sweepBtn } = rowsOf(page.bossScroller, DailyBossItem_IR).find(({ data }) => data.id === 2)!;
  expect([challengeBtn.visible, sweepBtn.visible]).toEqual(can);
});

// Changing the mocked level draws nothing by itself; the upgrade message has to make the open list
// read it again. The state before is stored first, since each call looks at the rows as they are
// then.
test('a level that rises while the list is open opens the next boss', () => {
  const getLv = vi.spyOn(RoleMgr.ins(), 'getLv').mockReturnValue(14);
  const page = openPanel<BossUI>(Panel_BossUI)._subLayers.get(45) as SubDailyBossUI;
  const isLocked = (): boolean => rowsOf(page.bossScroller, DailyBossItem_IR).find(({ data }) => data.id === 2)!.lockLabel.visible;
  const before = isLocked();
  getLv.mockReturnValue(15);
  SN.DNM(NetMsg_PLAYER_onPlayerUpgrade);
  expect([before, isLocked()]).toEqual([true, false]);
});
