/*
 * Checks recharge streaks and gift packs by pushing server messages and reading what the pages
 * then show. Each test that opens a page first fills the tables and runs the activity, since the
 * page reads both. The pack tests also look at which requests went out, so that a tap can be shown
 * to buy the right pack, or nothing.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tables } from '../../../../testing/client';
import { setMoney, shown, tap, texts } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { FuncMgr } from '../../../app/FuncMgr';
import type { AnyPanel } from '../../../app/PanelUILayer';
import { PlatformUtil } from '../../../boot/PlatformUtil';
import * as Act from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_FestivalActivityUI } from '../../../ids/panels';
import type { FestivalActivityUI } from '../FestivalActivityUI';
import { Tab_SchoolOpenContinueRecharge, Tab_SchoolOpenGift } from '../festivalTabs';
import { SchoolOpenContinueRechargeMgr } from './SchoolOpenContinueRechargeMgr';
import { SchoolOpenContinueRechChose_IR, SchoolOpenContinueRechItem_IR, type SubSchoolOpenContinueRechUI } from './SubSchoolOpenContinueRechUI';
import type { SubSchoolOpenGiftUI } from './SubSchoolOpenGiftUI';

/**
 * Opens the festival panel on a tab and hands out the page inside it. The cast is unchecked, so
 * the caller has to name the page class that belongs to the tab.
 */
const page = <Page extends AnyPanel>(tabType: number): Page =>
  openPanel<FestivalActivityUI>(Panel_FestivalActivityUI, { tabType })._subLayers.get(tabType) as Page;
/**
 * Object keys are strings, and today's recharge is looked up with a strict comparison, so the days
 * are turned back into numbers.
 */
const recharged = (days: Record<number, number>): { ck: number; cv: number }[] => Object.entries(days).map(([ck, cv]) => ({ ck: Number(ck), cv }));
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  // Any function counts as open, so no test has to meet the conditions of one.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
});

// In turn: a streak counts although it ended before day 12; a gap leaves single days; 5 yuan on
// day 3 cuts days 1 and 2 off from day 4; and too little on the only day gives 0.
test.each([
  [{ 9: 6, 10: 6, 11: 30 }, 3],
  [{ 2: 6, 4: 6 }, 1],
  [{ 1: 6, 2: 6, 3: 5, 4: 6 }, 2],
  [{ 1: 5 }, 0],
])('recharges of %j make %i days in a row with 6 yuan', (days, inRow) => {
  server.push('KaixueContinueRechargeNty', { continueRmb: recharged(days), day: 12 });
  expect(SchoolOpenContinueRechargeMgr.ins().getContinueDay(6)).toBe(inRow);
});

test('the rows of the chosen amount are listed, and follow what the server tells', () => {
  // Row 1 has the larger amount, so the order of the tiers can't be mistaken for the order of the
  // ids.
  const row = { plan: 1, open_day: [1, 7], reward: [[1001, 1]], desc: '' };
  tables({ kaixue_continue_recharge: { 1: { ...row, rmb: 30, days: 1 }, 2: { ...row, rmb: 6, days: 2 }, 3: { ...row, rmb: 6, days: 1 } } });
  runActivities(Act.Activity_FestivalSchoolOpenContinueRecharge);
  DotMgr.ins().initDotTree();
  const { rewardScroller, tierScroller } = page<SubSchoolOpenContinueRechUI>(Tab_SchoolOpenContinueRecharge);
  const states = (): unknown[] =>
    rowsOf(rewardScroller, SchoolOpenContinueRechItem_IR).map((one) => [one.data.id, ...shown(one.drawBtn, one.hasDrawImg!, one.notDrawBtn)]);
  // One day with 6 yuan is a streak of 1: enough for row 3, which needs 1 day, but not for row 2,
  // which needs 2.
  server.push('KaixueContinueRechargeNty', { continueRmb: recharged({ 1: 6 }), day: 1 });
  expect([states(), DotMgr.ins().isDotActive(Badge.FestivalSchoolOpenContinueRecharge)]).toEqual([
    [
      [2, false, false, true],
      [3, true, false, false],
    ],
    true,
  ]);
  // With row 3 claimed nothing is left to draw: row 2 still lacks a day, and 6 yuan doesn't reach
  // the tier of 30.
  server.push('KaixueContinueRechargeNty', { continueRmb: recharged({ 1: 6 }), receiveCfgIds: [3], day: 1 });
  expect([states()[1], DotMgr.ins().isDotActive(Badge.FestivalSchoolOpenContinueRechargeDraw)]).toEqual([[3, false, true, false], false]);
  const amounts = (): unknown[] => rowsOf(tierScroller, SchoolOpenContinueRechChose_IR).map(({ data, selImg }) => [data.id, selImg.visible]);
  expect(amounts()).toEqual([
    [6, true],
    [30, false],
  ]);
  tap(rowsOf(tierScroller, SchoolOpenContinueRechChose_IR)[1]!);
  // The push redraws the page, and the tapped tier of 30 must stay chosen. The 36 yuan of day 1
  // reach it, so row 1 can be drawn.
  server.push('KaixueContinueRechargeNty', { continueRmb: recharged({ 1: 36 }), receiveCfgIds: [3], day: 1 });
  expect([amounts()[1], states()]).toEqual([[30, true], [[1, true, false, false]]]);
});

test('packs come one after another, and the last one stays when all are bought', () => {
  const pack = { plan: 1, reward: [[1001, 1]], btn_desc: '' };
  tables({ kaixue_gift: { 4: { ...pack, price: 10, desc: '甲' }, 5: { ...pack, price: 20, desc: '乙' } } });
  runActivities(Act.Activity_FestivalSchoolOpenGift);
  const { upgradeBtn, gotImg, oldPriceLabel, newPriceLabel } = page<SubSchoolOpenGiftUI>(Tab_SchoolOpenGift);
  // Each push names all the packs bought so far, and the page moves from pack 4 to pack 5 and then
  // stays there with the bought mark.
  const after = (...gift: number[]): unknown[] => {
    server.push('ActivityGiftNty', { activityId: Act.Activity_FestivalSchoolOpenGift, gift });
    return [...texts(oldPriceLabel, newPriceLabel), ...shown(upgradeBtn, gotImg)];
  };
  expect([after(), after(4), after(4, 5)]).toEqual([
    ['甲', '10', true, false],
    ['乙', '20', true, false],
    ['乙', '20', false, true],
  ]);
  tap(upgradeBtn);
  expect(server.sent).toEqual([]);
});

test('a double tap on a pack does not buy the next one', () => {
  const pack = { plan: 1, reward: [[1001, 1]], btn_desc: '', desc: '' };
  tables({ kaixue_gift: { 4: { ...pack, price: 10 }, 5: { ...pack, price: 20 } } });
  runActivities(Act.Activity_FestivalSchoolOpenGift);
  // Enough gold for both packs, so that a lack of it can't be what stops the second purchase.
  setMoney(1000);
  const { upgradeBtn } = page<SubSchoolOpenGiftUI>(Tab_SchoolOpenGift);
  tap(upgradeBtn);
  server.push('ActivityGiftNty', { activityId: Act.Activity_FestivalSchoolOpenGift, gift: [4] });
  server.last('ActivityGetReq').reply();
  // By now pack 4 is bought and pack 5 would be next, yet this quick tap must send nothing.
  tap(upgradeBtn);
  expect(server.sent.map(({ message }) => message.cfgId)).toEqual([4]);
});

test('a pack for money costs no gold', () => {
  tables({ kaixue_gift: { 4: { plan: 1, reward: [[1001, 1]], btn_desc: '', desc: '', price: 6, recharge_id: 24000 } } });
  const pay = vi.spyOn(PlatformUtil, 'simulatorRecharge').mockImplementation(() => {});
  runActivities(Act.Activity_FestivalSchoolOpenGift);
  setMoney(1000);
  tap(page<SubSchoolOpenGiftUI>(Tab_SchoolOpenGift).upgradeBtn);
  // The product id went to the platform and no request to the server, though there was gold enough
  // for the price of 6.
  expect([pay.mock.lastCall?.[0], server.sent]).toEqual([24000, []]);
});
