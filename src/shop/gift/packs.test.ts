/*
 * Runs the gift packs from the server's messages up to the panels that sell them. The setup enters
 * a test scene and fixes the server time at a known midnight; a helper then starts one activity
 * with a plan and pushes how many days the server has been open. Purchases are fed in as server
 * pushes, and the results are read from the config, the managers, the visible controls, the badges
 * and the requests sent. The server clock is shared state, so tests about an end or a countdown
 * move it themselves, before the tap or the opening that reads it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../testing/activities';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { question, sentNames, setMoney, shown, tap } from '../../../testing/overlays';
import { server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import type { CommonGiftUI } from '../../activity/base/CommonGiftUI';
import { ActivityListUtil } from '../../activity/base/ActivityListUtil';
import { DotMgr } from '../../app/dot/DotMgr';
import { NetTimer } from '../../app/NetTimer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { StrUtil } from '../../boot/StrUtil';
import { DAY, HOUR } from '../../common/timeUnits';
import { IntfcProxy } from '../../engine/IntfcProxy';
import * as Activity from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Panel from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { CommonGiftCfg } from './CommonGiftCfg';
import { CommonGiftMgr } from './CommonGiftMgr';
import { XiantongGiftMgr } from './XiantongGiftMgr';

/**
 * 1,036,800 seconds are twelve whole days; eight hours less gives 1,008,000, which is midnight on
 * a clock eight hours ahead of UTC. The tests of the activity's end and of the daily countdown
 * rely on this being the start of a day.
 */
const MIDNIGHT = 1_036_800 - 8 * HOUR;

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  NetTimer.ins().setServerTime(MIDNIGHT);
});
/**
 * The plan and the open days reach the game separately: the plan comes with the running activity,
 * the days with a push. With the default of day 3, a test that doesn't care about days gets one on
 * which the ordinary packs are sold.
 */
const play = (activityId: number, plan = 1, openServerDays = 3): void => {
  runActivities([activityId, plan]);
  server.push('KaifuTimeNty', { openServerDays });
};
/**
 * The ids are passed on as they come, repeats included, since a repeated id stands for a further
 * purchase of the same pack.
 */
const bought = (activityId: number, ...gift: number[]): void => server.push('ActivityGiftNty', { activityId, gift });
const openPacks = (activityId: number): CommonGiftUI => openPanel(Panel.Panel_CommonGiftUI, { activityId });
/**
 * The purchase button comes first and the mark for a bought pack second, so [false, true] means
 * that the pack can't be bought again.
 */
const buttons = (panel: CommonGiftUI): boolean[] => shown(panel.purchaseBtn, panel.hasBuyImg!);

// Plans 1 and 2 of the same activity sell different ids, so a plan picks rows rather than adding
// to them. The exclusive packs check both edges of their range: day 14 is too early, days 15 to
// 104 are the ninety days of sale, and day 105 is too late. Plan 102 of the pet gift yields
// nothing, although plan 101 yields its own row.
test.each([
  [Activity.Activity_KaifuXiantongGift, 1, 3, [1, 2]],
  [Activity.Activity_KaifuXiantongGift, 2, 3, [3, 4]],
  [Activity.Activity_KaifuXiantongDailyGift, 1, 5, [5]],
  // sold for ninety days after an activity that ends on the fourteenth
  [Activity.Activity_KaifuExclusiveGift, 1, 14, []],
  [Activity.Activity_KaifuExclusiveGift, 1, 15, [1, 2]],
  [Activity.Activity_KaifuExclusiveGift, 1, 104, [1, 2]],
  [Activity.Activity_KaifuExclusiveGift, 1, 105, []],
  [Activity.Activity_KaifuPetGift, 101, 3, [101]],
  [Activity.Activity_KaifuPetGift, 102, 3, []],
  [Activity.Activity_KaifuDailyBuy, 1, 3, []], // its gifts are no such packs
])('activity %i with plan %i sells on day %i the packs %j', (activityId, plan, day, ids) => {
  play(activityId, plan, day);
  expect(CommonGiftCfg.ins().getAllIds(activityId)).toEqual(ids);
});

test('purchases are counted, and an activity without anything left leaves the HUD', () => {
  const isSoldOut = (): boolean => ActivityListUtil.isActivityGetAllGift(Activity.Activity_KaifuTujianGift);
  play(Activity.Activity_KaifuTujianGift);
  expect(isSoldOut()).toBe(false);
  // Pack 1 is named twice, so its count is 2, yet the activity isn't sold out because pack 2 has
  // not been bought.
  bought(Activity.Activity_KaifuTujianGift, 1, 1);
  expect([CommonGiftMgr.ins().getBuyCount(Activity.Activity_KaifuTujianGift, 1), isSoldOut()]).toEqual([2, false]);
  // This push carries no activity id; its type alone tells which activity the packs belong to.
  server.push('TujinGiftNty', { gift: [1, 2] });
  expect(isSoldOut()).toBe(true);
  play(Activity.Activity_KaifuXiantongGift, 2);
  // Plan 2 sells packs 3 and 4, so owning 1 and 2 must not count as having everything.
  bought(Activity.Activity_KaifuXiantongGift, 1, 2);
  expect(XiantongGiftMgr.ins().isGetAllXiantongGift()).toBe(false);
  bought(Activity.Activity_KaifuXiantongGift, 3, 4);
  expect(XiantongGiftMgr.ins().isGetAllXiantongGift()).toBe(true);
});

test('a pack for gold is bought once; the button waits for the answer and comes back after a refusal', () => {
  play(Activity.Activity_KaifuTujianGift);
  const panel = openPacks(Activity.Activity_KaifuTujianGift);
  expect([panel.priceLabel!.text, panel.costImg1!.visible]).toEqual(['现价 300', true]);
  // One gold short of the price of 300: no request may go out, and a question opens instead, which
  // is closed before the next try.
  setMoney(299);
  tap(panel.purchaseBtn);
  expect(sentNames()).toEqual([]);
  question().close();
  setMoney(300);
  tap(panel.purchaseBtn);
  // The button stays locked while the request is unanswered, so a second tap can't send it again.
  // A refusal must unlock it, or the player could not retry.
  expect([server.last('KaifuGiftBuyReq').message.cfgId, panel.purchaseBtn.touchEnabled]).toEqual([1, false]);
  server.last('KaifuGiftBuyReq').refuse();
  expect(panel.purchaseBtn.touchEnabled).toBe(true);
  bought(Activity.Activity_KaifuTujianGift, 1);
  expect(buttons(panel)).toEqual([false, true]);
});

test.each([
  [Activity.Activity_KaifuTujianGift, 'TujinGiftNty'],
  [Activity.Activity_KaifuShenqiGift, 'KaifuShenqiGiftNty'],
  [Activity.Activity_KaifuGodEquipGift, 'GodEquipGiftNty'],
] as const)('activity %i sells no pack again that its own push names alone', (activityId, push) => {
  play(activityId);
  const panel = openPacks(activityId);
  // The general purchase push is deliberately absent here, so the panel has to react to the
  // activity's own push.
  server.push(push, { gift: [1] });
  expect(buttons(panel)).toEqual([false, true]);
});

test('a pack for money goes to the platform, but not after the activity has ended', () => {
  // The stub keeps a payment from starting and records the calls for the checks below.
  const pay = vi.spyOn(PlatformUtil, 'simulatorRecharge').mockImplementation(() => {});
  play(Activity.Activity_KaifuXiantongGift);
  const panel = openPacks(Activity.Activity_KaifuXiantongGift);
  expect([panel.priceLabel!.text, panel.oldPriceLabel!.text, panel.costImg1!.visible]).toEqual(['现价   18元', '原价   68元', false]);
  // The end is exclusive: exactly seven days after the start the tap only shows a tip, while one
  // second earlier it still reaches the platform.
  NetTimer.ins().setServerTime(MIDNIGHT + 7 * DAY);
  tap(panel.purchaseBtn);
  expect([pay.mock.calls.length, tips.at(-1)]).toEqual([0, StrUtil.ins().getString('gift_time_end_tip')]);
  NetTimer.ins().setServerTime(MIDNIGHT + 7 * DAY - 1);
  tap(panel.purchaseBtn);
  // The list covers both taps, so a single entry also proves that the late one never paid.
  expect(pay.mock.calls.map(([id]) => id)).toEqual([1024]);
});

test('packs of the day count down to midnight', () => {
  play(Activity.Activity_KaifuXiantongDailyGift);
  // Thirty hours before the activity's end is 18:00, six hours before the next midnight. A text
  // starting with 6 therefore counts to the end of the day and not to the end of the activity.
  NetTimer.ins().setServerTime(MIDNIGHT + 7 * DAY - 30 * HOUR);
  expect(openPacks(Activity.Activity_KaifuXiantongDailyGift).timeTickLabel!.text).toMatch(/^6/);
});

test('a first look puts out the badge that asked for it', () => {
  play(Activity.Activity_KaifuTianxianGift);
  DotMgr.ins().initDotTree();
  expect(DotMgr.ins().isDotActive(Badge.KaifuTianxianGiftVisit)).toBe(true);
  openPacks(Activity.Activity_KaifuTianxianGift);
  expect(DotMgr.ins().isDotActive(Badge.KaifuTianxianGiftVisit)).toBe(false);
});

// The first two rows differ only in the activity under which pack 102 is reported as bought;
// either must close the panel. The last row needs both of its packs.
test.each([
  [Panel.Panel_ExclusivePetGiftUI, Activity.Activity_KaifuLimitTimePushGift, 102, [[Activity.Activity_KaifuPetGift, 102]]],
  [Panel.Panel_ExclusivePetGiftUI, Activity.Activity_KaifuLimitTimePushGift, 102, [[Activity.Activity_KaifuLimitTimePushGift, 102]]],
  [Panel.Panel_CommonGiftUI, Activity.Activity_KaifuHetiGift, 1, [[Activity.Activity_KaifuHetiGift, 1, 2]]],
])('panel %i of activity %i closes when nothing is left', (panelId, activityId, plan, purchases) => {
  play(activityId, plan);
  const panel = openPanel<CommonGiftUI>(panelId, { activityId });
  // The first number is the activity and the rest are packs: [activity, 1, 2] reports packs 1 and
  // 2 in one push.
  for (const [under, ...ids] of purchases) bought(under, ...ids);
  // The panel is looked up only after a frame, a push of the open days and a step of the clock, so
  // the test doesn't settle which of them closes it.
  panel.update(0);
  server.push('KaifuTimeNty', { openServerDays: 3 });
  Clock.ins().advance(1);
  expect(UILayerMgr.ins().getUILayer(panelId)).toBeFalsy();
});

test.each([
  [Panel.Panel_CommonGiftUI, Activity.Activity_KaifuPetGift, 101],
  [Panel.Panel_ExclusivePetGiftUI, Activity.Activity_KaifuLimitTimePushGift, 102],
])('a gift of panel %i is offered by whichever activity its row names, and goes with that one', (panelId, activityId, plan) => {
  const own = 6100;
  // Both rows point to an activity that is neither of those the panels are opened for, so the
  // offer can only come through the table.
  IntfcProxy.getCnfMgr().registerTables({ exclusive_aux_gift_open_cond: { 101: { type: 1, activity_id: own }, 102: { type: 2, activity_id: own } } });
  play(own, plan);
  openPanel(panelId, { activityId });
  // The order matters: running the same activity again must leave the panel open, and only then
  // does another activity take its place. Each result is read right after its own run, which gives
  // [false, true].
  const ends = [[own, plan] as const, [Activity.Activity_KaifuTujianGift, 1] as const].map((run) => {
    runActivities(run);
    return !UILayerMgr.ins().hasUILayer(panelId);
  });
  expect(ends).toEqual([false, true]);
});
