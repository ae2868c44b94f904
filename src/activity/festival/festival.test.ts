/*
 * Runs the festival hub and its pages against a fake server, from tab order, badges and skins to
 * recharge, consumption, login and phrase rewards. A test typically fills the config tables,
 * starts activities, pushes progress as the server would, then opens a page and compares what is
 * shown or sent. Tables and activities have to be in place before the page that reads them.
 * Replies are given by hand, which lets a test look at the state between a request and its answer.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../testing/activities';
import { enterTestScene, openPanel, tables, tips } from '../../../testing/client';
import { hear, sentNames, shown, tap, watchPanels } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { server } from '../../../testing/server';
import { DotMgr } from '../../app/dot/DotMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { NetTimer } from '../../app/NetTimer';
import type { AnyPanel } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { GoalLine } from '../../common/claim/GoalLine';
import { DAY } from '../../common/timeUnits';
import * as Act from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { LocalMsg_FESTIVAL_SwitchTab, LocalMsg_RankRefresh } from '../../ids/localMessages';
import { Panel_ConfirmFiveRechargeUI, Panel_ConfirmUI, Panel_FestivalActivityUI } from '../../ids/panels';
import { festivalConsume, festivalContinueConsume } from './consume/consumeLines';
import type { FestivalActivityUI } from './FestivalActivityUI';
import { FestivalActivityUtil } from './FestivalActivityUtil';
import * as Tab from './festivalTabs';
import { loginDays } from './login/loginDays';
import { LoginTokenMgr } from './login/LoginTokenMgr';
import type { SubLoginTokenUI } from './login/SubLoginTokenUI';
import { festivalSingleRecharge, festivalStreak } from './recharge/rechargeLines';
import { FestivalRechargeItem_IR, type SubFestivalRechargeUI } from './recharge/SubFestivalRechargeUI';
import { FestivalThreeTimesRechargeItem_IR, type SubFestivalThreeTimesRechUI } from './recharge/SubFestivalThreeTimesRechUI';
import { SubQixiBigGiftUI } from './recharge/SubQixiBigGiftUI';

beforeEach(() => {
  enterTestScene();
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
});
/**
 * Without a tab the hub gets no data and picks its first tab itself.
 */
const open = (tabType?: number): FestivalActivityUI => openPanel<FestivalActivityUI>(Panel_FestivalActivityUI, tabType ? { tabType } : undefined);
const page = <Page extends AnyPanel>(tab: number): Page => open(tab)._subLayers.get(tab) as Page;

test('the hub begins with the first of its icons, goes to the tab that a message names, and leaves out what has no page', () => {
  // Two orders of 4 tie and come before the 9 of the login tab. The tied ones stand as Consume,
  // ContinueConsume, although they are started the other way round, and the gift activity adds no
  // tab.
  tables({ festival_activity_order: { 5001: { order1: 9 }, 5002: { order1: 4 }, 5012: { order1: 4 } } });
  runActivities(Act.Activity_FestivalGift, Act.Activity_FestivalLogin, Act.Activity_FestivalContinueConsume, Act.Activity_FestivalConsume);
  const hub = open();
  expect([hub.tabType, hub.tabIds]).toEqual([Tab.Tab_Consume, [Tab.Tab_Consume, Tab.Tab_ContinueConsume, Tab.Tab_Login]]);
  SN.DLM(LocalMsg_FESTIVAL_SwitchTab, { tabType: Tab.Tab_Login });
  expect(hub.tabType).toBe(Tab.Tab_Login);
});

test('a visit puts the badge out that asked for it, for good; one that was dark may still light up', () => {
  runActivities(Act.Activity_FestivalLogin, Act.Activity_FestivalContinuousRecharge);
  const lit = vi.spyOn(DotMgr.ins(), 'isDotActive').mockReturnValue(false);
  const close = vi.spyOn(DotMgr.ins(), 'closeDotForever');
  // The badge is dark on this first visit, which must not use up its later lighting.
  const hub = open(Tab.Tab_ContinuousRecharge);
  expect(close).not.toHaveBeenCalled();
  hub.selTab(Tab.Tab_Login);
  // It lights only after the player has left the tab, so the single close can come from nothing
  // but the return.
  lit.mockReturnValue(true);
  hub.selTab(Tab.Tab_ContinuousRecharge);
  expect(close).toHaveBeenCalledExactlyOnceWith(901);
});

test('a ranking is asked for again when the player comes back to it', () => {
  runActivities(Act.Activity_FestivalLogin, Act.Activity_FestivalWishRank);
  const heard = hear(LocalMsg_RankRefresh);
  // The first showing sends no refresh message; the return does, with 0 as its payload.
  const hub = open(Tab.Tab_WishRank);
  hub.selTab(Tab.Tab_Login);
  expect(heard).toEqual([]);
  hub.selTab(Tab.Tab_WishRank);
  expect(heard).toEqual([0]);
});

// The first two cases differ in the plan alone: 5 has its own skin file, 4 takes the plain one.
test.each([
  [5010, 5, 'resource/custom_skins/subFestivalShopUISkin5.exml'],
  [5010, 4, 'resource/custom_skins/subFestivalShopUISkin.exml'],
  [5004, 3, 'commonGiftUISkin'],
])('the page of %i wears under plan %i the skin %s', (activityId, plan, skin) => {
  expect(FestivalActivityUtil.getSkin(activityId, plan)).toBe(skin);
});

test('a reached recharge can be claimed, and stands last when it is taken', () => {
  const row = { plan: 1, reward: [[1001, 1]] };
  // The third row opens on day 2, so on day 1 just two rows are listed; the first is reached
  // exactly, with 6 paid of 6.
  tables({ festival_totalrecharge: { 1: { ...row, money: 6 }, 2: { ...row, money: 30 }, 3: { ...row, money: 98, open_day: [2, 7] } } });
  runActivities(Act.Activity_FestivalRecharge);
  DotMgr.ins().initDotTree();
  server.push('HolidayTotalRechargeNty', { rmb: 6 });
  const { rewardScroller, totalDesLabel } = page<SubFestivalRechargeUI>(Tab.Tab_Recharge);
  const rows = (): unknown[] => [
    rowsOf(rewardScroller, FestivalRechargeItem_IR).map(({ data }) => data.id),
    DotMgr.ins().isDotActive(Badge.FestivalRecharge),
  ];
  expect([rows(), totalDesLabel.text]).toEqual([[[1, 2], true], '已充值6元']);
  tap(rowsOf(rewardScroller, FestivalRechargeItem_IR)[0]!.drawBtn);
  server.last('ActivityGetReq').reply();
  expect(rows()).toEqual([[2, 1], false]);
});

/**
 * Needs of 5, 6 and 1 against a progress of 5 give one goal just reached, one short by one and one
 * long passed.
 */
const goals = (column: string): object => {
  const row = (need: number): object => ({ plan: 1, reward: [[1001, 1]], [column]: need });
  return { 1: row(5), 2: row(6), 3: row(1) };
};
// The streak cases also prove which number counts: with day 6 and maxDay 5 the goal of 6 stays
// locked, and with a current streak of 1 the longest one of 5 still unlocks its goal.
test.each<[activityId: number, table: string, column: string, line: GoalLine, tellFive: () => void]>([
  [Act.Activity_FestivalLogin, 'festival_totallogin', 'day', loginDays, () => server.push('HolidayTotalLoginNty', { days: 5 })],
  [
    ...([Act.Activity_FestivalConsume, 'festival_totalconsume', 'gold', festivalConsume(Act.Activity_FestivalConsume)] as const),
    () => server.push('HolidayTotalConsumeNty', { infos: [{ ck: Act.Activity_FestivalConsume, cv: 5 }] }),
  ],
  [
    ...([Act.Activity_FestivalContinueConsume, 'festival_continuous_consume', 'day'] as const),
    festivalContinueConsume(Act.Activity_FestivalContinueConsume),
    () => server.push('HolidayContinuousConsumeNty', { actId: Act.Activity_FestivalContinueConsume, day: 6, maxDay: 5 }),
  ],
  [
    ...([Act.Activity_FestivalContinuousRecharge, 'festival_continuous_recharge', 'day', festivalStreak] as const),
    () => server.push('HolidayContinuousRechargeNty', { curContinuousDay: 1, maxContinuousDay: 5 }),
  ],
])('activity %i rewards a goal that is just reached, once', (activityId, table, column, { state }, tellFive) => {
  tables({ [table]: goals(column) });
  runActivities(activityId);
  tellFive();
  // Goal 3 is reported as taken, which has to win over its being reached.
  server.push('HolidayGiftNty', { infos: [{ activityId, gift: [3] }] });
  expect([1, 2, 3].map(state)).toEqual(['ready', 'locked', 'taken']);
});

test('one plan packs the rewards into boxes: the first that can be opened is chosen, and opened once', () => {
  // With 40 paid, box 1 is reached but taken, box 2 is open at 30 and box 3 still needs 98, so the
  // choice falls on 2.
  const row = { plan: 5, reward: [[1001, 1]] };
  tables({ festival_totalrecharge: { 1: { ...row, money: 6 }, 2: { ...row, money: 30 }, 3: { ...row, money: 98 } } });
  runActivities([Act.Activity_FestivalRecharge, 5]);
  server.push('HolidayTotalRechargeNty', { rmb: 40 });
  server.push('HolidayGiftNty', { infos: [{ activityId: Act.Activity_FestivalRecharge, gift: [1] }] });
  const boxes = page<SubQixiBigGiftUI>(Tab.Tab_Recharge);
  expect(boxes).toBeInstanceOf(SubQixiBigGiftUI);
  tap(boxes.drawBtn);
  // Tapped again before the reply: the first request is still waiting, so no second one goes out.
  tap(boxes.drawBtn);
  expect(sentNames()).toEqual(['ActivityGetReq']);
  expect(server.last('ActivityGetReq').message).toMatchObject({ cfgId: 2 });
  server.last('ActivityGetReq').reply();
  // Box 2 stays chosen after the reply and shows its taken mark rather than the way to a recharge.
  expect(shown(boxes.drawBtn, boxes.hasDrawImg, boxes.goRechargeBtn)).toEqual([false, true, false]);
});

// With a limit of 3, a fourth payment earns nothing more, while 2 payments with 1 reward taken
// leave one to claim. A limit of 0 is locked even after 3 payments.
test.each([
  [0, 3, 3, 'locked'],
  [3, 3, 3, 'taken'],
  [3, 4, 3, 'taken'],
  [3, 2, 1, 'ready'],
])('of %i rewards for an amount that was paid %i times, %i are taken: %s', (times, rechargeTime, rewardTime, state) => {
  tables({ festival_single_recharge: { 1: { plan: 1, rmb: 6, times } } });
  runActivities(Act.Activity_FestivalSingleRecharge);
  server.push('HolidaySingleRechargeNty', { activityId: Act.Activity_FestivalSingleRecharge, infos: [{ id: 1, rechargeTime, rewardTime }] });
  expect(festivalSingleRecharge(Act.Activity_FestivalSingleRecharge).state(1)).toBe(state);
});

test('three times the gold comes once, after the first recharge, and the best product is recommended', () => {
  const row = { plan: 1, gold: 60 };
  tables({ kaixue_triple_recharge: { 1: { ...row, recharge_id: 2 }, 2: { ...row, recharge_id: 5 } } });
  runActivities(Act.Activity_FestivalThreeTimesRecharge, Act.Activity_FestivalLogin);
  const { rewardScroller } = page<SubFestivalThreeTimesRechUI>(Tab.Tab_ThreeTimesRecharge);
  const [small, best] = rowsOf(rewardScroller, FestivalThreeTimesRechargeItem_IR);
  expect(shown(small!.tuijianImg, best!.tuijianImg)).toEqual([false, true]);
  // Three taps follow with three outcomes: the plain confirm panel before any recharge, the
  // recharge's own confirm panel after the push with fiveTimes, and just a tip once the offer has
  // been used.
  const opened = watchPanels();
  tap(best!.recharge);
  server.push('RechargeRmbNty', { rechargeInfo: { fiveTimes: true } });
  tap(rowsOf(rewardScroller, FestivalThreeTimesRechargeItem_IR)[0]!.recharge);
  server.push('KaixueRechargeNty', { rechargeId: 2 });
  tap(rowsOf(rewardScroller, FestivalThreeTimesRechargeItem_IR)[0]!.recharge);
  expect(opened.map(([id]) => id)).toEqual([Panel_ConfirmUI, Panel_ConfirmFiveRechargeUI]);
  expect([tips, FestivalActivityUtil.isCanThreeTimesRecharge(), sentNames()]).toEqual([['您已享受过三倍充值'], false, []]);
  // The offer's tab is gone after its use, which leaves the login tab.
  expect(open().tabIds).toEqual([Tab.Tab_Login]);
});

test('phrases take turns from the first day on, and only the whole phrase counts', () => {
  const phrases = { 1: { msg: '甲' }, 2: { msg: '乙 丙' }, 3: { msg: '丁' } };
  tables({
    sysmsg: phrases,
    guoqing_login_token: { 1: { plan: 1, rumor_id: 1 }, 2: { plan: 1, rumor_id: 2 }, 3: { plan: 1, rumor_id: 3, open_day: [90, 99] } },
  });
  // Pretends that the activity began this many days before today; the end stays ahead, so it keeps
  // running.
  const start = (days: number): void => {
    const today = NetTimer.ins().getTotayZeroPointServerTime();
    const time = { activityId: Act.Activity_FestivalLoginToken, planId: 1, startTime: today - days * DAY, endTime: today + DAY };
    server.push('ActivityTimeNty', { infos: [time] });
  };
  const mgr = LoginTokenMgr.ins();
  // Phrase 3 is outside its days, so 1 and 2 alternate. The last call leaves the start three days
  // back, which makes phrase 2 the one matched below.
  const ids = [0, 1, 2, 3].map((days) => (start(days), mgr.getTokenId(1)));
  expect(ids).toEqual([1, 2, 1, 2]);
  // Spaces around the text are dropped, those inside count, and an empty text doesn't match.
  expect([' 乙 丙 ', '乙丙', ''].map((text) => mgr.isMatchTodayToken(text))).toEqual([true, false, false]);
});

test('the phrase is sent once, and thanked for when the server has taken it', () => {
  runActivities(Act.Activity_FestivalLoginToken);
  const token = page<SubLoginTokenUI>(Tab.Tab_LoginToken);
  expect(shown(token.seeBtn, token.tokenLabel, token.sendBtn)).toEqual([true, false, false]);
  tap(token.seeBtn);
  tap(token.sendBtn);
  tap(token.sendBtn);
  // No thanks yet: the tip must wait for the server's answer, and the second tap sends nothing.
  expect([sentNames(), tips]).toEqual([['ActivityGetReq'], []]);
  server.last('ActivityGetReq').reply();
  // A tap after success neither sends again nor adds another tip.
  tap(token.sendBtn);
  expect([sentNames(), tips, token.gotImg.visible]).toEqual([['ActivityGetReq'], ['发送成功'], true]);
});
