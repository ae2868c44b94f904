/*
 * Runs the national day pages against a fake server with small hand-made tables. Each test fills
 * the tables, starts its activities and then pushes messages or taps buttons, checking the
 * managers, the visible parts and the badges together. Carnival points, the points of two parallel
 * activities, the daily pack and the daily blessing are covered in turn.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tables, tips } from '../../../../testing/client';
import { sentNames, setMoney, shown, tap, texts } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { FuncMgr } from '../../../app/FuncMgr';
import type { AnyPanel } from '../../../app/PanelUILayer';
import { PlatformUtil } from '../../../boot/PlatformUtil';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import * as Act from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_FestivalActivityUI } from '../../../ids/panels';
import * as Tab from '../festivalTabs';
import type { FestivalActivityUI } from '../FestivalActivityUI';
import { NationalDayCarnivalMgr } from './NationalDayCarnivalMgr';
import { NationalDayHighMgr } from './NationalDayHighMgr';
import type { SubNationalDayBlessUI } from './SubNationalDayBlessUI';
import type { SubNationalDayCarnivalUI } from './SubNationalDayCarnivalUI';
import type { SubNationalDayGiftUI } from './SubNationalDayGiftUI';

/**
 * Opens the festival panel on the tab and takes the page out of its layers. The cast is not
 * checked, so the type argument has to fit the tab number.
 */
const page = <Page extends AnyPanel>(tabType: number): Page =>
  openPanel<FestivalActivityUI>(Panel_FestivalActivityUI, { tabType })._subLayers.get(tabType) as Page;
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  // Every function counts as open here, whatever its own conditions are.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
});

test('recharges bring the points of each step that they reach, and the reward shows with the push alone', () => {
  const step = { plan: 1 };
  tables({
    guoqing_kuanghuan_recharge: { 1: { ...step, rmb: 6, point: 5 }, 2: { ...step, rmb: 30, point: 20 }, 3: { ...step, rmb: 98, point: 50 } },
    guoqing_kuanghuan_reward: { 1: { plan: 1, open_day: [1, 7], point: 25, reward: [[1001, 1]] } },
  });
  runActivities(Act.Activity_FestivalNationalDayCarnival);
  DotMgr.ins().initDotTree();
  const { rewardScroller } = page<SubNationalDayCarnivalUI>(Tab.Tab_NationalDayCarnival);
  // Pushes a state and reads the result at once, on a page that was opened before. The answer
  // lists the points, the draw button, the drawn image and the badge, in this order.
  const after = (rmb: number, ...receiveIds: number[]): unknown[] => {
    server.push('GuoqingKuanhuanNty', { rmb, receiveIds });
    // The default object keeps the destructuring from throwing when the list has no row yet.
    const [{ drawBtn, hasDrawImg } = {} as ClaimRow_IR] = rowsOf(rewardScroller, ClaimRow_IR);
    return [NationalDayCarnivalMgr.ins().getHighPoint(), ...shown(drawBtn, hasDrawImg!), DotMgr.ins().isDotActive(Badge.FestivalNationalDayCarnival)];
  };
  // 29 yuan reach only the step of 6 and bring 5 points. 30 also reach the second step, which
  // makes 5 + 20 = 25, just what the reward asks for. Once id 1 is received the points stay, but
  // the drawn image replaces the button and the badge goes out.
  expect([after(29), after(30), after(30, 1)]).toEqual([
    [5, false, false, false],
    [25, true, false, true],
    [25, false, true, false],
  ]);
});

test('points of the two runs are kept apart, and tasks count the two digits of today', () => {
  tables({ guoqing_haidian_task: { 1: { plan: 1, task_type: 8, cond: 5 } } });
  runActivities(Act.Activity_FestivalNationalDayHigh, Act.Activity_WonderfulNationalDayHigh);
  // The expected progress of 7 is the last two digits of 30507; it is not cut to the condition of
  // 5.
  server.push('GuoqingHaidianNty', { actId: Act.Activity_FestivalNationalDayHigh, count: 40, task: [{ ck: 8, cv: 30507 }] });
  // This push names no task, so the progress for the second activity has to be 0 and not the 7 of
  // the first.
  server.push('GuoqingHaidianNty', { actId: Act.Activity_WonderfulNationalDayHigh, count: 3 });
  const mgr = NationalDayHighMgr.ins();
  expect([mgr.getHighPoint(5025), mgr.getHighPoint(4022), mgr.getTaskProgress(1, 5025), mgr.getTaskProgress(1, 4022)]).toEqual([40, 3, 7, 0]);
});

/**
 * Holds on server days 5 to 9, both included; the tests below use the edges 5, 9 and 10.
 */
const gift = { plan: 1, activity_open_day: 1, server_open_days: [5, 9], reward: [[1001, 1]], desc: '888', price: 60 };
test('the pack of the day is bought once, for gold that the player has', () => {
  // On day 5 the first row has ended with day 4 and the second begins, hence the cfgId 2 in the
  // request.
  tables({ guoqing_gift: { 1: { ...gift, server_open_days: [1, 4] }, 2: gift } });
  runActivities(Act.Activity_FestivalNationalDayGift);
  server.push('KaifuTimeNty', { openServerDays: 5 });
  DotMgr.ins().initDotTree();
  const { upgradeBtn, gotImg } = page<SubNationalDayGiftUI>(Tab.Tab_NationalDayGift);
  // One gold short of the price of 60, so the tap must send nothing.
  setMoney(59);
  tap(upgradeBtn);
  expect(sentNames()).toEqual([]);
  setMoney(60);
  tap(upgradeBtn);
  // Tapped again before any answer; only one request may go out. The badge stays lit, since the
  // pack is not yet known as bought.
  tap(upgradeBtn);
  expect([sentNames(), server.last('ActivityGetReq').message.cfgId, DotMgr.ins().isDotActive(Badge.FestivalNationalDayGiftDraw)]).toEqual([
    ['ActivityGetReq'],
    2,
    true,
  ]);
  // The push alone marks pack 2 as bought: the button gives way to the image and the badge goes
  // out.
  server.push('ActivityGiftNty', { activityId: Act.Activity_FestivalNationalDayGift, gift: [2] });
  expect([...shown(upgradeBtn, gotImg), DotMgr.ins().isDotActive(Badge.FestivalNationalDayGiftDraw)]).toEqual([false, true, false]);
});

test('a pack for money needs no gold; on a day without a pack there is nothing to buy, and no badge', () => {
  // With a recharge_id the pack is paid with money, so the tap works at 0 gold and hands 12 to the
  // recharge.
  tables({ guoqing_gift: { 1: { ...gift, recharge_id: 12 } } });
  runActivities(Act.Activity_FestivalNationalDayGift);
  server.push('KaifuTimeNty', { openServerDays: 9 });
  DotMgr.ins().initDotTree();
  // Stubbed so that the tap starts no payment; only the first argument of the call is compared.
  const pay = vi.spyOn(PlatformUtil, 'simulatorRecharge').mockReturnValue();
  setMoney(0);
  const tab = page<SubNationalDayGiftUI>(Tab.Tab_NationalDayGift);
  tap(tab.upgradeBtn);
  expect(pay.mock.calls.map(([id]) => id)).toEqual([12]);
  // One day past the last: the open page must drop the button, the image and the price without
  // being opened again.
  server.push('KaifuTimeNty', { openServerDays: 10 });
  expect([...shown(tab.upgradeBtn, tab.gotImg), tab.newPriceLabel.text, DotMgr.ins().isDotActive(Badge.FestivalNationalDayGiftDraw)]).toEqual([
    false,
    false,
    '',
    false,
  ]);
});

test('one blessing a day is sent, the badge asks for a look alone', () => {
  // The ids have gaps on purpose. A stateIdx of 2 means the second row by place, so the request
  // has to carry id 7.
  tables({ guoqing_zhufu_string: { 4: { plan: 1, statements: '甲' }, 7: { plan: 1, statements: '乙' } } });
  runActivities(Act.Activity_FestivalNationalDayBless, Act.Activity_FestivalLogin);
  DotMgr.ins().initDotTree();
  server.push('GuoqingZhufuNty', { stateIdx: 2 });
  // Read before the page opens, to compare with the badge afterwards, when the request is still
  // unanswered.
  const before = DotMgr.ins().isDotActive(Badge.FestivalNationalDayBlessVisit);
  const { blessBtn, countLabel } = page<SubNationalDayBlessUI>(Tab.Tab_NationalDayBless);
  tap(blessBtn);
  tap(blessBtn);
  expect([before, DotMgr.ins().isDotActive(Badge.FestivalNationalDayBlessVisit), sentNames(), server.last('ActivityGetReq').message.cfgId]).toEqual([
    true,
    false,
    ['ActivityGetReq'],
    7,
  ]);
  // The count arrives ahead of the reply; the label then shows 1, the button is gone, and the tip
  // reports success.
  server.push('GuoqingZhufuNty', { stateIdx: 2, count: 1 });
  server.last('ActivityGetReq').reply();
  expect([tips, texts(countLabel), shown(blessBtn)]).toEqual([['发送成功'], ['1'], [false]]);
});
