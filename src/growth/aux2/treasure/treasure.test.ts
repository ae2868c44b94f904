/*
 * Checks the two draw panels and the prize preview from the outside. Each draw test sets gold,
 * tickets or free draws through the test server, opens a panel, taps a button and compares the
 * requests that went out. The wheel test also moves the clock by hand, to look at the panel before
 * and after the wheel has come to rest.
 */
import { beforeEach, expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { hold, server } from '../../../../testing/server';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { PrizeGroupUI } from '../../../common/lists/PrizeGroupUI';
import { Activity_TreasureXingjunTreasure, Activity_TreasureXunbaoTreasure } from '../../../ids/activities';
import { AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import { Panel_TianxianTreasurePreviewUI, Panel_TianxianTreasureUI, Panel_TreasureGetRewardUI, Panel_XingjunTreasureUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_Tap } from '../../../platform/events';
import type { Button } from '../../../platform/ui/controls';
import type { TianxianTreasurePreviewUI } from './TianxianTreasurePreviewUI';
import type { TianxianTreasureUI } from './TianxianTreasureUI';
import type { XingjunTreasureUI } from './XingjunTreasureUI';

/**
 * Item ids of the tickets: one for the xingjun wheel, then the ordinary and the advanced one for
 * tianxian.
 */
const XINGJUN_TICKET = 11101;
const ORDINARY = 11102;
const ADVANCED = 11103;
/**
 * Sets both currencies at once, so leaving out the second argument means no bound gold.
 */
const rich = (gold: number, goldbind = 0): void =>
  server.push('RoleInfoNty', {
    id: 7,
    lv: 30,
    attrs: [
      { ck: AttrType_Gold, cv: gold },
      { ck: AttrType_GoldBind, cv: goldbind },
    ],
  });
/**
 * Sends the number of free draws as a server notice, the same message that the tianxian panel
 * listens for.
 */
const free = (activityId: number, remainFree: number): void => server.push('XunbaoNty', { activityId, remainFree });
/**
 * Reduces each award request to its cost type and count: [3, 1] is one free draw, [1, 10] ten for
 * gold, [2, 1] one ordinary draw. An empty list means no request was sent.
 */
const drawn = (): unknown[] =>
  server.sent.filter(({ name }) => name === 'TreasureAwardReq').map(({ message: { param1, param2 } }) => [param1, param2]);

// Both activities have to run before a panel is opened, as the panels are bound to them.
beforeEach(() => {
  enterTestScene();
  runActivities(Activity_TreasureXingjunTreasure, Activity_TreasureXunbaoTreasure);
});

// 60 gold for one draw, 540 for ten
test.each<
  [string, { gold?: number; tickets?: number; free?: number }, 'treasureGoldOneBtn' | 'treasureGoldTenBtn' | 'treasureFreeOneBtn', unknown[]]
>([
  ['a free draw', { free: 1 }, 'treasureFreeOneBtn', [[3, 1]]],
  ['gold that just suffices', { gold: 60 }, 'treasureGoldOneBtn', [[1, 1]]],
  ['too little gold', { gold: 539 }, 'treasureGoldTenBtn', []],
  ['one ticket and no gold', { tickets: 1 }, 'treasureGoldTenBtn', [[1, 10]]],
])('the wheel of the xingjun with %s', (_what, { gold = 0, tickets = 0, free: times = 0 }, button, sent) => {
  rich(gold);
  hold(XINGJUN_TICKET, tickets);
  const panel = openPanel<XingjunTreasureUI>(Panel_XingjunTreasureUI);
  // Sent after the panel is open, so the checks below also prove that an open panel takes up the
  // notice.
  free(Activity_TreasureXingjunTreasure, times);
  // With one free draw and no ticket this expects [true, false, '60']: the free group stands in
  // for the single button, whose label is still filled.
  expect([panel.freeGrp.visible, panel.treasureGoldOneBtn.visible, panel.goldCostLabel1.text]).toEqual([!!times, !times, tickets ? '*1' : '60']);
  // The button is named by its field on the panel, so one test body serves all the rows.
  panel[button].emit(Ev_Tap);
  expect(drawn()).toEqual(sent);
});
test('after a refusal, told or shown by the lack of prizes, or when it has come to its prize, the wheel turns again', () => {
  rich(999);
  const panel = openPanel<XingjunTreasureUI>(Panel_XingjunTreasureUI);
  const tap = (): void => panel.treasureGoldOneBtn.emit(Ev_Tap);
  tap();
  // The first request is still unanswered, so this tap must send nothing.
  tap();
  server.last('TreasureAwardReq').refuse();
  tap();
  // A reply without an item list counts as a refusal too: the wheel must be hidden, no reward
  // panel may open, and the next tap has to work.
  server.last('TreasureAwardReq').reply({ activityId: Activity_TreasureXingjunTreasure });
  expect([panel.rotationImg!.visible, UILayerMgr.ins().hasUILayer(Panel_TreasureGetRewardUI)]).toEqual([false, false]);
  tap();
  // Five taps so far, but four of them unlocked at most: the first, the one after the refusal and
  // the one after the empty reply make three requests.
  expect(drawn()).toHaveLength(3);
  const won = { itemId: 10801, count: 10 };
  server.last('TreasureAwardReq').reply({ activityId: Activity_TreasureXingjunTreasure, param1: 1, param2: 1, itemList: [won] });
  // Prizes have arrived, but the wheel is still turning, so this tap is dropped and the count
  // stays at three.
  tap();
  Clock.ins().advance(2500);
  expect([drawn().length, UILayerMgr.ins().hasUILayer(Panel_TreasureGetRewardUI)]).toEqual([3, false]);
  // This makes 4000 ms in all since the reply. The reward panel is absent at 2500 and must be open
  // by now, which also frees the wheel for the fourth request.
  Clock.ins().advance(1500);
  expect(UILayerMgr.ins().hasUILayer(Panel_TreasureGetRewardUI)).toBe(true);
  tap();
  expect(drawn()).toHaveLength(4);
});

// 50 bound gold for an ordinary draw, 60 or 540 gold for advanced ones
test.each<[string, () => void, (panel: TianxianTreasureUI) => Button, unknown[], string[]?]>([
  ['bound gold one short', () => rich(999, 49), ({ ordinaryCallBtn }) => ordinaryCallBtn, [], ['绑定元宝不足']],
  ['an ordinary ticket', () => hold(ORDINARY, 1), ({ ordinaryCallBtn }) => ordinaryCallBtn, [[2, 1]]],
  ['nine advanced tickets and no gold', () => hold(ADVANCED, 9), ({ goldCallTenBtn }) => goldCallTenBtn, []],
  ['gold for one draw, but not for ten', () => rich(539), ({ goldCallTenBtn }) => goldCallTenBtn, []],
  ['nine advanced tickets and gold', () => (hold(ADVANCED, 9), rich(540)), ({ goldCallTenBtn }) => goldCallTenBtn, [[1, 10]]],
  ['a free draw', () => free(Activity_TreasureXunbaoTreasure, 1), ({ freeCallBtn }) => freeCallBtn, [[3, 1]]],
])('tianxian are called with %s', (_what, prepare, button, sent, told = []) => {
  // The state is set before the panel opens, so here the first drawing has to get it right without
  // a later notice.
  prepare();
  const panel = openPanel<TianxianTreasureUI>(Panel_TianxianTreasureUI);
  // Whichever row runs, exactly one of the single paid draw and the free group may be seen.
  expect(panel.goldCallOneBtn.visible).toBe(!panel.freeGrp.visible);
  button(panel).emit(Ev_Tap);
  // Requests and tips are compared together, so a row that names no tip also proves that none was
  // shown.
  expect([drawn(), tips]).toEqual([sent, told]);
});
test('groups of prizes stand below each other, each as high as its rows', () => {
  // Tab 487 is the advanced one, so the preview must open on it and not on its default.
  const panel = openPanel<TianxianTreasurePreviewUI>(Panel_TianxianTreasurePreviewUI, { tabType: 487 });
  // Children that are not prize groups turn into an empty array, which flatMap drops; only the
  // positions of groups remain.
  const groups = (): number[] => panel.totalScroller.viewport!.children.flatMap((group) => (group instanceof PrizeGroupUI ? group.y : []));
  expect(groups()).toEqual([0, 180]);
  panel.ordinaryBtn.emit(Ev_Tap);
  const [, second] = panel.totalScroller.viewport!.children;
  // The tap on the other tab has restacked the scroller. The second group again starts at 180, and
  // its own height of 295 comes from the rows that its seven prizes fill.
  expect([groups(), second instanceof PrizeGroupUI && second.groupHeight]).toEqual([[0, 180], 295]); // seven prizes
});
