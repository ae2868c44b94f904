/*
 * Plays the offers of the first recharge against a fake server: each test pushes messages, opens a
 * panel or asks a manager, taps, and then compares what is visible and what was sent. State is
 * pushed before a page is opened, since the page picks its first tier or row from it. Time moves
 * only by setServerTime, and all times are counted from MIDNIGHT.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { runActivities } from '../../../testing/activities';
import { question, sentNames, setMoney, shown, tap } from '../../../testing/overlays';
import { openHud } from '../../../testing/hud';
import { rowsOf } from '../../../testing/rows';
import { server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import { FuncMgr } from '../../app/FuncMgr';
import { NetTimer } from '../../app/NetTimer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { StrUtil } from '../../boot/StrUtil';
import { openLoginGift } from '../../common/item/giftTimes';
import { DAY } from '../../common/timeUnits';
import { Dot_firstRechargeUI_subRechargeFeedbackUI_draw } from '../../dot/rules/firstRecharge';
import { Activity_KaifuGrowthFund } from '../../ids/activities';
import { Panel_FirstRchgGiftUI, Panel_FirstRecharge, Panel_FirstRechargeLoginGiftUI } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { RoleMgr } from '../../role/RoleMgr';
import type { FirstRchgGiftUI } from './FirstRchgGiftUI';
import { type FirstRechargeUI, Tab_FirstRecharge, Tab_GrowthFund, Tab_InvestmentPlan } from './FirstRechargeUI';
import { GrowthFundItem_IR } from './GrowthFundItem_IR';
import { RechargeFeedbackMgr } from './RechargeFeedbackMgr';
import type { SubFirstRechargeUI } from './SubFirstRechargeUI';
import type { SubGrowthFundUI } from './SubGrowthFundUI';
import type { SubInvestmentPlanUI } from './SubInvestmentPlanUI';

const MIDNIGHT = 1_000_000;
const LOGIN_GIFT = 14702;

// Each test starts from a fresh scene with the clock at MIDNIGHT, so pushes and sent messages of
// one test do not reach the next.
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  NetTimer.ins().setServerTime(MIDNIGHT);
});
/**
 * The amount is the total so far, not an addition: 30 followed by 35 means 35.
 */
const recharged = (totalRmb: number): void => server.push('RechargeRmbNty', { rechargeInfo: { totalRmb } });
/**
 * Opens the hub on a tab and returns that tab's page. The cast is unchecked, so Page has to fit
 * tabType.
 */
function openTab<Page>(tabType: number): Page {
  const hub = openPanel<FirstRechargeUI>(Panel_FirstRecharge, { tabType });
  return hub._subLayers.get(tabType) as Page;
}

test('the panel opens on the first tier that is not taken; an amount that is just reached can be claimed, once', () => {
  recharged(30);
  // Tier 1 is taken and tier 2 is not, so the page must open on 2, whose amount the 30 just
  // reaches.
  server.push('KaifuFirstRechargeNty', {
    gifts: [
      { ck: 1, cv: 1 },
      { ck: 2, cv: 0 },
    ],
  });
  const page = openTab<SubFirstRechargeUI>(Tab_FirstRecharge);
  const controls = (): boolean[] => shown(page.hasDrawImg, page.drawBtn, page.rechargeBtn);
  expect(controls()).toEqual([false, true, false]);
  // Filtering by name keeps other requests out of the count.
  const asked = (): unknown[] => server.sent.filter((one) => one.name === 'KaifuFirstRechargeRwdReq').map((one) => one.message.id);
  tap(page.drawBtn);
  recharged(35); // redraws the page while the answer is out
  // The first request is still unanswered, so this tap must send nothing, even though the page was
  // redrawn in between.
  tap(page.drawBtn);
  expect(asked()).toEqual([2]);
  // A refusal ends the waiting without marking the tier as taken, so the next tap asks for 2
  // again.
  server.last('KaifuFirstRechargeRwdReq').refuse();
  tap(page.drawBtn);
  expect(asked()).toEqual([2, 2]);
  server.last('KaifuFirstRechargeRwdReq').reply();
  expect(controls()).toEqual([true, false, false]);
});

test('the HUD leads to each offer until the last reward of it is taken', () => {
  // With every function open, only the state of the offers decides what the HUD shows.
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  const { hud } = openHud();
  // Plays one stage of a player and returns which of the three icons are shown. The stages are
  // nothing recharged, recharged but nothing taken, and everything taken.
  const leads = (totalRmb: number, rewarded: boolean): boolean[] => {
    const all = rewarded ? [1, 2, 3, 4, 5, 6, 7, 8, 9] : [];
    // The empty message reports no purchase, so neither fund nor plan keeps the first icon alive
    // by still having something to pay.
    server.push('KaifuActivityGiftNty', {});
    server.push('KaifuFirstRechargeNty', { gifts: all.map((ck) => ({ ck, cv: 1 })) });
    // `totalRmb && MIDNIGHT` gives 0 as long as nothing is recharged, which means that the days of
    // the gift have not begun.
    server.push('FirstRechargeGiftNty', { open: true, plan: 1, zeroTime: totalRmb && MIDNIGHT, gifts: all });
    server.push('RechargeRmbNty', { rechargeInfo: { totalRmb, fiveTimes: totalRmb > 0, fiveTimesReward: rewarded } });
    return shown(hud.rechargeGrp, hud.firstRchgGiftGrp, hud.fiveTimesRchgGrp);
  };
  expect([leads(0, false), leads(30, false), leads(30, true)]).toEqual([
    [true, true, true],
    [true, true, true],
    [false, false, false],
  ]);
});

test('tiers at the end of the row are brought into sight', () => {
  // With these five taken the page starts at the end of the row, which shows in a previous button
  // without a next one.
  server.push('KaifuFirstRechargeNty', { gifts: [1, 2, 3, 4, 5].map((ck) => ({ ck, cv: 1 })) });
  const page = openTab<SubFirstRechargeUI>(Tab_FirstRecharge);
  expect([page.preBtn.visible, page.nextBtn.visible, page.nameLabel.text]).toEqual([true, false, '称号·独步青云']);
});

test('the gifts of the first three days come one a day', () => {
  const gifts = (zeroTime: number, ...taken: number[]): void => {
    server.push('FirstRechargeGiftNty', { open: true, plan: 1, zeroTime, gifts: taken });
    // Lets work that waits for the clock run, so that the panel is up to date when it is read.
    Clock.ins().flush();
  };
  // A zeroTime of 0 stands for no recharge yet, so the panel offers recharging instead of drawing.
  gifts(0);
  const panel = openPanel<FirstRchgGiftUI>(Panel_FirstRchgGiftUI);
  expect(shown(panel.rechargeGrp, panel.drawGrp)).toEqual([true, false]);
  gifts(MIDNIGHT);
  const controls = (): boolean[] => shown(panel.rechargeGrp, panel.drawBtn, panel.day2DrawBtn, panel.day3DrawBtn, panel.hasDrawImg);
  expect(controls()).toEqual([false, true, false, false, false]);
  tap(panel.drawBtn);
  expect(server.last('KaifuActivityGetReq').message).toMatchObject({ activityId: 1169, cfgId: 1 });
  // The first day's gift is now taken, and the panel shows the mark in place of a button.
  gifts(MIDNIGHT, 1);
  expect(controls()).toEqual([false, false, false, false, true]);
  // Selects the second day, as the list counts from 0.
  tap(panel.dayBtnList[1]);
  NetTimer.ins().setServerTime(MIDNIGHT + DAY);
  gifts(MIDNIGHT, 1);
  expect(controls()).toEqual([false, false, true, false, false]);
  // The limit is strict: at exactly MIDNIGHT + DAY the second day still shows day2DrawBtn, and the
  // ordinary draw button comes one unit later.
  NetTimer.ins().setServerTime(MIDNIGHT + DAY + 1);
  gifts(MIDNIGHT, 1);
  expect(controls()).toEqual([false, true, false, false, false]);
});

describe('the growth fund', () => {
  // Sets the role to level 20 and tells whether the fund is bought and which of its rows are
  // taken.
  const play = (invested: boolean, ...growthFund: number[]): void => {
    vi.spyOn(RoleMgr.ins(), 'getLv').mockReturnValue(20);
    server.push('KaifuActivityGiftNty', { invested, growthFund });
  };
  // Reads the first three rows in the order on screen: id, whether the draw button can be tapped,
  // dot and taken mark.
  const look = (page: SubGrowthFundUI): unknown[] =>
    rowsOf(page.itemScroller, GrowthFundItem_IR)
      .slice(0, 3)
      .map(({ data, drawBtn, dotImg, hasDrawImg }) => [data.id, drawBtn.visible && drawBtn.touchEnabled, dotImg.visible, hasDrawImg.visible]);

  test('pays at the levels that the role has reached, once it is bought', () => {
    play(false);
    const page = openTab<SubGrowthFundUI>(Tab_GrowthFund);
    // Level 20 reaches rows 1 and 2 but not 3. Their buttons work before the purchase, yet no dot
    // is lit, because isFundReady also asks for the purchase.
    expect(look(page)).toEqual([
      [1, true, false, false],
      [2, true, false, false],
      [3, false, false, false],
    ]);
    // Without the fund a tap only brings up a tip and sends nothing.
    tap(rowsOf(page.itemScroller, GrowthFundItem_IR)[0].drawBtn);
    expect([sentNames(), tips]).toEqual([[], [StrUtil.ins().getString('not_invest')]]);
    // Row 1 is taken and sinks to the end, so row 2 comes first, now with its dot.
    play(true, 1);
    expect(look(page)[0]).toEqual([2, true, true, false]);
    tap(rowsOf(page.itemScroller, GrowthFundItem_IR)[0].drawBtn);
    expect(server.last('KaifuActivityGetReq').message).toMatchObject({ activityId: 1008, cfgId: 2 });
  });
  test('is bought with gold that the role has, while it is offered', () => {
    play(false);
    // The fund is not bought yet, so the activity has to run for it to be on sale.
    runActivities(Activity_KaifuGrowthFund);
    const page = openTab<SubGrowthFundUI>(Tab_GrowthFund);
    // Tries to buy with the given gold and returns all that was sent so far, so the order of the
    // calls matters.
    const buy = (gold: number): string[] => {
      setMoney(gold);
      tap(page.buyBtn);
      tap(question().confirmBtn);
      // With enough gold no question is left open, hence the optional call.
      question()?.close(); // that gold is short
      return sentNames();
    };
    // The price is 500: 499 is one short and sends nothing, while exactly 500 is enough.
    expect([buy(499), buy(500)]).toEqual([[], ['KaifuactivityGrowthFundReq']]);
    server.last('KaifuactivityGrowthFundReq').reply();
    // After the purchase the button takes no more touches, and the countdown gives way to a fixed
    // text, as the fund goes on paying.
    expect([page.buyBtn.touchEnabled, page.timeTickLabel.text]).toEqual([false, StrUtil.ins().getString('forever')]);
  });
});

test('the investment plan pays one day after the other', () => {
  // The plan counts as bought at MIDNIGHT; the arguments are the rows already taken.
  const play = (...investmentplan: number[]): void =>
    server.push('KaifuActivityGiftNty', { investplan: true, investplanTime: MIDNIGHT, investmentplan });
  play();
  const page = openTab<SubInvestmentPlanUI>(Tab_InvestmentPlan);
  const look = (): unknown[] => [page.dayLabel.text, page.drawGrp.touchEnabled, page.dotImg.visible];
  // The first row is due on the day of purchase itself.
  expect(look()).toEqual(['1', true, true]);
  tap(page.drawGrp);
  expect(server.last('KaifuActivityGetReq').message).toMatchObject({ activityId: 1009, cfgId: 1 });
  play(1);
  // The page moves on to row 2 at once, but its day has not come, so it can't be drawn.
  expect(look()).toEqual(['2', false, false]);
  // Exactly one day is enough here, unlike with the first gift, where the limit must be passed.
  NetTimer.ins().setServerTime(MIDNIGHT + DAY);
  // The same state is pushed again to make the page redraw at the new time.
  play(1);
  expect(look()).toEqual(['2', true, true]);
});

test('the feedback of the back office goes first, and tiers of another plan stay dark', () => {
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  // The span from 0 to MIDNIGHT + DAY contains the present, so the activity counts as running.
  const runs = (activityId: number, planId: number) => ({ infos: [{ activityId, planId, startTime: 0, endTime: MIDNIGHT + DAY }] });
  const lit = (id: number): boolean => new Dot_firstRechargeUI_subRechargeFeedbackUI_draw(1, id).checkActive();
  const mgr = RechargeFeedbackMgr.ins();
  server.push('RechargeFeedbackNty', { ids: [], rmb: 30 });
  // The 30 recharged light nothing as long as no feedback runs.
  expect(lit(1)).toBe(false);
  server.push('KaifuActivityTimeNty', runs(1180, 1));
  expect([mgr.getActivityId(), lit(1), lit(2)]).toEqual([1180, true, false]);
  // Both activities run now and the manager picks 6032. Its plan is 2, so tier 1 goes dark
  // although its amount is still reached.
  server.push('ActivityTimeNty', runs(6032, 2));
  expect([mgr.getActivityId(), lit(1)]).toEqual([6032, false]);
});

test('a login gift opens for money until its time is over, and its panel goes with it', () => {
  // Sets how many of the gift the bag holds; 0 takes it away. Its time counts from MIDNIGHT.
  const hold = (count: number): void => server.push('BagItemChangeNty', { id: 1, itemId: LOGIN_GIFT, count, createTime: MIDNIGHT });
  const isOpen = (): boolean => UILayerMgr.ins().hasUILayer(Panel_FirstRechargeLoginGiftUI);
  server.push('KaifuTimeNty', { openServerDays: 1 });
  hold(1);
  openLoginGift(LOGIN_GIFT);
  expect(isOpen()).toBe(true);
  // Nobody closes the panel here: losing the item has to do it.
  hold(0);
  expect(isOpen()).toBe(false);
  hold(1);
  // Two days later the gift's time is over, so opening it sends the request directly and shows no
  // panel.
  NetTimer.ins().setServerTime(MIDNIGHT + 2 * DAY);
  openLoginGift(LOGIN_GIFT);
  expect([isOpen(), server.last('KaifuGiftBuyReq').message]).toEqual([false, expect.objectContaining({ cfgId: LOGIN_GIFT })]);
});
