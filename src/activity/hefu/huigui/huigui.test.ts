/*
 * Drives the hub for returning players from the outside: server pushes go in, and the tests read
 * badges, row states, shown buttons and sent messages. Each test first gets a fresh scene and the
 * same server time. Rules that need exact bounds replace a config table by a few rows of their
 * own, while the others use the tables as they are, so a change of those rows can alter the
 * expected ids and numbers.
 */
import { beforeEach, expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tables } from '../../../../testing/client';
import { question, sentNames, setMoney, shown, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { NetTimer } from '../../../app/NetTimer';
import { anyReady } from '../../../common/claim/GoalLine';
import { DAY } from '../../../common/timeUnits';
import * as Activity from '../../../ids/activities';
import { Panel_HuiguiActivityUI } from '../../../ids/panels';
import { HuiguiActiveTaskCfg } from './HuiguiActiveTaskCfg';
import { HuiguiActivityMgr } from './HuiguiActivityMgr';
import type { HuiguiActivityUI } from './HuiguiActivityUI';
import { HuiguiActivityUtil } from './HuiguiActivityUtil';
import { huiguiLogin, huiguiScores, returnInvestment } from './huiguiLines';
import { HuiguiRechargeCfg } from './HuiguiRechargeCfg';
import { Tab_HuiguiBuff, Tab_HuiguiCarnival, Tab_HuiguiInvestment, Tab_HuiguiLogin } from './huiguiTabs';
import { HuiguiActiveTaskItem_IR, HuiguiScoreReward_IR, type SubHuiguiActiveTaskUI } from './SubHuiguiActiveTaskUI';
import type { SubReturnInvestmentUI } from './SubReturnInvestmentUI';

const { Activity_HuiguiTotalLogin, Activity_HuiguiInvestment, Activity_HuiguiNationalDouble } = Activity;
const now = (): number => NetTimer.ins().getServerTime();
/**
 * Opens the hub at a tab and takes that tab's page out of the hub's layers. The cast is unchecked:
 * the type argument has to match the tab number, or a test fails later on a part that is
 * undefined.
 */
const page = <Page>(tabType: number): Page => openPanel<HuiguiActivityUI>(Panel_HuiguiActivityUI, { tabType })._subLayers.get(tabType) as Page;

beforeEach(() => {
  wearSampleSkins();
  enterTestScene();
  // Purchase times in the tests are counted back from this moment, so each test must start from
  // the same clock.
  NetTimer.ins().setServerTime(1_000_000);
});

test('both bonus periods share one page; a visit puts out the badge that asked for it', () => {
  DotMgr.ins().initDotTree();
  runActivities(Activity_HuiguiTotalLogin, Activity.Activity_HuiguiBuffActivity_10005, Activity.Activity_HuiguiBuffActivity_10004);
  server.push('HuiguiTotalLoginNty', { gifts: [1], loginDays: 1 });
  const lit = (): boolean[] => [1001, 1002, 1003].map((type) => DotMgr.ins().isDotActive(type));
  // Reward 1 is already taken and only one day is counted, so 1002 stays dark while 1003 is lit
  // for a page not yet visited. In the three snapshots of this test 1001 is lit exactly when one
  // of the other two is.
  expect(lit()).toEqual([true, false, true]);
  const hub = openPanel<HuiguiActivityUI>(Panel_HuiguiActivityUI);
  expect([hub.tabIds, hub.tabType, lit()]).toEqual([[Tab_HuiguiLogin, Tab_HuiguiBuff], Tab_HuiguiLogin, [false, false, false]]);
  // The second day makes a new reward ready, which lights 1002 and with it 1001. 1003 stays out,
  // because the page was visited above.
  server.push('HuiguiTotalLoginNty', { gifts: [1], loginDays: 2 });
  expect(lit()).toEqual([true, true, false]);
  expect(HuiguiActivityUtil.getEndTime()).toBeGreaterThan(now());
});

test('a reward waits for its day of logging in, and an investment for the day after its purchase', () => {
  runActivities(Activity_HuiguiTotalLogin, Activity_HuiguiInvestment);
  server.push('HuiguiTotalLoginNty', { gifts: [1], loginDays: 3 });
  // Row 1 is listed in the gifts, three days are enough for row 3, and row 4 wants more than
  // three.
  expect([1, 3, 4].map(huiguiLogin.state)).toEqual(['taken', 'ready', 'locked']);
  // Each call replaces the purchase time by a push and then reads the first three rows anew, so
  // the order of the expectations below does not matter.
  const states = (buyTime: number): string[] => {
    server.push('HuiguiInvestmentNty', { buyTime });
    return [1, 2, 3].map(returnInvestment.state);
  };
  // A time of 0 means that nothing was bought, which locks even the row of the first day.
  expect(states(0)).toEqual(['locked', 'locked', 'locked']);
  // The day of the purchase counts as day 1, so the first row is ready at once; a purchase one day
  // back makes it day 2 and opens the second row too.
  expect(states(now())).toEqual(['ready', 'locked', 'locked']);
  expect(states(now() - DAY)).toEqual(['ready', 'ready', 'locked']);
});

test('the investment is bought once, by whoever has the gold', () => {
  runActivities(Activity_HuiguiInvestment);
  const shownPage = page<SubReturnInvestmentUI>(Tab_HuiguiInvestment);
  // The confirmation is tapped only if a question has opened, so the same helper serves taps that
  // are refused or ignored.
  const buy = (gold: number): void => {
    setMoney(gold);
    tap(shownPage.returnInvestmentGrp);
    if (question()) tap(question().confirmBtn);
  };
  // The price is 500: one gold less sends nothing, and the exact sum is enough. Of the two taps
  // that follow, only the first may send a request.
  buy(499);
  expect(sentNames()).toEqual([]);
  buy(500);
  buy(500);
  expect(sentNames()).toEqual(['BuyHuiguiInvestmentReq']);
  server.last('BuyHuiguiInvestmentReq').reply(); // before the push
  // The reply has come, but not the push that carries the purchase time. The group must already
  // refuse touches in this gap, or a further tap could buy a second time.
  buy(500);
  expect([sentNames().length, shownPage.returnInvestmentGrp.touchEnabled]).toEqual([1, false]);
});

test.each([
  [2, []],
  [3, []],
  [4, [1]],
  [5, []],
])('on day %i of the server a task from day 3 to 5 is among %j', (openServerDays, ids) => {
  // Both ends of `open_day` lie outside the range: with [3, 5] the task is listed on day 4, but
  // not on day 3 or day 5.
  tables({ huigui_kuanghuan_task_reward: { 1: { open_day: [3, 5] } } });
  server.push('KaifuTimeNty', { openServerDays });
  expect(HuiguiActiveTaskCfg.ins().getIdsByOpenDay()).toEqual(ids);
});

test('the carnival shows how far a task is, leads to it, and pays for what is done', () => {
  server.push('KaifuTimeNty', { openServerDays: 60 });
  runActivities(Activity_HuiguiNationalDouble);
  const taskDict = [
    { ck: 2, cv: 0 },
    { ck: 2, cv: 7 },
    { ck: 3, cv: 2 },
  ];
  server.push('HuiguiKuanghuanNty', { taskDict, taskGifts: [1], score: 100 });
  const { rewardScroller, scoreScroller } = page<SubHuiguiActiveTaskUI>(Tab_HuiguiCarnival);
  const rows = rowsOf(rewardScroller, HuiguiActiveTaskItem_IR);
  // Task 2 is ready and comes first, 3 and 4 are unfinished, and 1 goes to the end because it is
  // taken.
  expect(rows.map(({ data }) => data.id)).toEqual([2, 3, 4, 1]);
  // Type 2 is sent twice, and the 7 counts, not the 0 before it. The text caps it at the goal, so
  // 7 of 3 reads (3/3); a type that was not sent counts as 0.
  expect(rows.map(({ descLabel }) => /\(.*\)/.exec(descLabel.text)?.[0])).toEqual(['(3/3)', '(2/5)', '(0/2)', '(0/1)']);
  expect(rows.map(({ drawBtn, goBtn }) => shown(drawBtn, goBtn!))).toEqual([
    [true, false],
    [false, true],
    [false, true],
    [true, false],
  ]);
  tap(rows[0].drawBtn);
  expect(server.last('ActivityGetReq').message).toMatchObject({ activityId: Activity_HuiguiNationalDouble, cfgId: 2 });

  expect([1, 2].map(huiguiScores.state)).toEqual(['ready', 'locked']); // exactly 100 is not above it
  // Score rewards are claimed with a message of their own that names only the row, while the tasks
  // above go through the general activity request.
  tap(rowsOf(scoreScroller, HuiguiScoreReward_IR)[0].drawBtn);
  expect(server.last('RecKuanghuanScoreAwardReq').message).toMatchObject({ cfgId: 1 });
  server.push('HuiguiKuanghuanNty', { scoreGifts: [1], score: 100 });
  // Row 1 has gone from ready to taken, and a score of 100 still opens no other row.
  expect(anyReady(huiguiScores)).toBe(false);
});

test('the first row of a plan that has a picture, a model or a height tells it for all', () => {
  // A `y_offset` of 0 counts as not set, so plan 1 takes the 30 of its second row. Plan 2 has no
  // offset and gets 0, and its ground 'b' must not leak into plan 1, which gets an empty string.
  tables({ huigui_total_recharge: { 1: { plan: 1, y_offset: 0 }, 2: { plan: 1, y_offset: 30, show_image: 'a' }, 3: { plan: 2, bg_img: 'b' } } });
  const cfg = HuiguiRechargeCfg.ins();
  expect([cfg.getYOffset(1), cfg.getYOffset(2), cfg.getBgImgUrlByPlanId(1), cfg.getShowImageUrl(1)]).toEqual([
    30,
    0,
    '',
    'resource/image/showImg/a.png',
  ]);
});

test('the next role begins anew', () => {
  server.push('HuiguiInvestmentNty', { buyTime: 5, gifts: [1] });
  server.push('GenerateTotalRechargeNty', { actId: Activity.Activity_HuiguiFestivalRecharge, rmb: 68, gifts: [1] });
  // Shows that the pushes have reached the manager; without this the zeros after `clear` would
  // prove nothing.
  expect(HuiguiActivityMgr.ins().isCanGetHuiguiRechargeReward(2)).toBe(true);
  HuiguiActivityMgr.ins().clear();
  const mgr = HuiguiActivityMgr.ins();
  expect([mgr.getReturnInvestmentBuytime(), mgr.getHuiguiRechargeRmb(), mgr.getHuiguiRechargeGifts()]).toEqual([0, 0, []]);
});
