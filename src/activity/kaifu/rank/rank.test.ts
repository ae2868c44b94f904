/*
 * Checks the rank families from the server's messages to what the player sees. Most tests fill
 * config tables, start activities and push messages, then read managers, goal lines, page rows or
 * badges. Tables hold just the cells that a test is about. Pages are opened through their real
 * panels, and purchases and claims are followed by the requests they send and the replies given to
 * them.
 */
import { beforeEach, expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tables, tips } from '../../../../testing/client';
import { question, sentNames, setMoney, shown, tap, texts } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { NetTimer } from '../../../app/NetTimer';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import * as Act from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import * as Panel from '../../../ids/panels';
import { RankType_Xingjun } from '../../../ids/rankTypes';
import { Shop_ShenqiRank } from '../../../ids/shops';
import { ShopMgr } from '../../../shop/base/ShopMgr';
import { changeproLimit } from './changepro/changeproLines';
import { ChangeProRankMgr } from './changepro/ChangeProRankMgr';
import { JindiHuntMgr } from './changepro/JindiHuntMgr';
import { FlyRankMgr } from './fly/FlyRankMgr';
import type { LimitPage } from './GoalPages';
import { Tab_RankRace, Tab_RankRecharge, Tab_RankUp } from './RankFamily';
import type { RankFamilyUI } from './RankFamilyUI';
import { type ShopPage, ShopPageItem_IR } from './ShopPage';
import type { SubRankBaseUI } from './SubRankBaseUI';
import { TianxianRankMgr } from './tianxian/TianxianRankMgr';
import { xingjunRecharge, xingjunUp } from './xingjun/xingjunLines';
import { XingjunRankMgr } from './xingjun/XingjunRankMgr';

/**
 * The shape in which the server sends a key with its value.
 */
const pair = (ck: number, cv: number): { ck: number; cv: number } => ({ ck, cv });
// A fresh scene before each test, so that managers, tables and pages don't carry over.
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
});
/**
 * Opens the panel at an activity and gives the page of the tab that got selected. The type is the
 * caller's word; nothing checks it.
 */
function open<Page>(panel: number, activityId: number): Page {
  const hub = openPanel<RankFamilyUI>(panel, { activityId });
  return hub._subLayers.get(hub.tabType) as Page;
}
/**
 * Row ids in the order in which they are shown.
 */
const idsOf = (page: LimitPage): number[] => rowsOf(page.rewardScroller, ClaimRow_IR).map(({ data }) => data.id);

/**
 * Three entries, chosen so that counting entries and adding up their values give different
 * results.
 */
const details = [pair(4, 3), pair(5, 6), pair(6, 2)];
// With the entries 4:3, 5:6 and 6:2, one entry reaches both 5 and 6; from 5 on the values add up
// to 6 + 2 = 8, and from 6 on to 2. Kind 2 takes the plain 4 that is pushed, and kind 7 is in no
// push, so it stays at 0.
test.each([
  ['xingjun: so many that reach both values', XingjunRankMgr, { task_type: 11, condition: 5, condition2: 6 }, 1],
  ['xingjun: all steps from a level on', XingjunRankMgr, { task_type: 12, condition: 9, condition2: 5 }, 8],
  ['xingjun: what the server counts', XingjunRankMgr, { task_type: 2, condition: 9 }, 4],
  ['fly: all from a level on', FlyRankMgr, { task_type: 1, condition1: 5, condition2: 9 }, 8],
  ['tianxian: all from a level on', TianxianRankMgr, { task_type: 6, condition: 6, condition2: 9 }, 2],
  ['nothing that the server tells of', TianxianRankMgr, { task_type: 7, condition: 6 }, 0],
] as const)('progress of %s', (_what, Mgr, row, progress) => {
  // One row goes into three tables, as each manager looks in its own.
  tables({ xingjun_xianshi_mubiao: { 1: row }, feisheng_xianshi_mubiao: { 1: row }, tianxian_xianshi_mubiao: { 1: row } });
  for (const activityId of [1088, 1119, 1127])
    server.push('RankActivityTaskNty', {
      activityId,
      taskData: [pair(2, 4)],
      complexTaskData: [1, 6, 11, 12].map((taskId) => ({ taskId, hadData: details })),
    });
  expect(Mgr.ins().getLimitParam(1)).toBe(progress);
});

// The 9 in the upgrade push must not show up as progress: it stays 0 until the push of the targets
// brings 5. The taken gift, however, does come from the upgrade push.
test('steps of the ascension are counted with its targets; its own push tells only which are taken', () => {
  tables({ feisheng_paihang_upgrade: { 1: { task_type: 2, condition1: 3 } } });
  server.push('RankActivityUpgradeNty', { activityId: 1115, upgradeData: [pair(2, 9)], gotGiftIds: [1] });
  expect([FlyRankMgr.ins().getUpParam(1), FlyRankMgr.ins().isGotUpGift(1)]).toEqual([0, true]);
  server.push('RankActivityTaskNty', { activityId: 1119, taskData: [pair(2, 5)] });
  expect(FlyRankMgr.ins().getUpParam(1)).toBe(5);
});

test('each activity has its keeper, and a new log-in forgets what they held', () => {
  tables({ zhuanzhi_jindi_lieren: { 1: { task_type: 1 } }, zhuanzhi_xianshi_mubiao: { 1: { task_type: 1 } } });
  server.push('RankActivityTaskNty', { activityId: Act.Activity_KaifuJindiHunt, taskData: [pair(1, 5)], gotGiftIds: [1] });
  // Reaches neither manager: the hunt keeps its 5 and the change of profession stays at 0.
  server.push('RankActivityTaskNty', { activityId: 4063, taskData: [pair(1, 8)] });
  expect([JindiHuntMgr.ins().getLimitParam(1), ChangeProRankMgr.ins().getLimitParam(1)]).toEqual([5, 0]);
  // Clearing drops both the progress and the taken gifts.
  JindiHuntMgr.ins().clear();
  expect([JindiHuntMgr.ins().getLimitParam(1), JindiHuntMgr.ins().isGotLimitGifts(1)]).toEqual([0, false]);
});

test('what can be claimed stands first, taken rows last, and a claim shows as taken whichever message comes first', () => {
  // Rows 5 and 6 must not appear: one belongs to plan 2, the other is open on days 2 and 3 alone.
  const row = { plan: 1, task_type: 2, descStr: '', reward: [] };
  tables({
    xingjun_xianshi_mubiao: {
      1: { ...row, condition: 1 },
      2: { ...row, condition: 2 },
      3: { ...row, condition: 9 },
      4: { ...row, task_type: 11, condition: 5, condition2: 6 }, // reached by one, not by five
      5: { ...row, plan: 2, condition: 1 },
      6: { ...row, open_day: [2, 3], condition: 1 },
    },
  });
  runActivities(Act.Activity_KaifuXingjunLimit);
  // Sends the whole state again with other taken gifts, as the lists replace what was held before.
  const tell = (...gotGiftIds: number[]): void =>
    server.push('RankActivityTaskNty', {
      activityId: 1088,
      taskData: [pair(2, 4)],
      complexTaskData: [{ taskId: 11, hadData: details }],
      gotGiftIds,
    });
  tell(1);
  const page = open<LimitPage>(Panel.Panel_XingjunRankUI, 1088);
  // With 4 counted, row 2 is ready, row 1 is taken, and rows 4 and 3 are locked between them.
  expect(idsOf(page)).toEqual([2, 4, 3, 1]);
  // Skips the second row, so locked is row 3, which needs 9.
  const [ready, , locked] = rowsOf(page.rewardScroller, ClaimRow_IR);
  // A ready row offers the claim, a locked one the way to the task.
  expect(shown(ready.drawBtn, ready.goBtn!, locked.drawBtn, locked.goBtn!)).toEqual([true, false, false, true]);
  tap(ready.drawBtn);
  const claim = server.last('RankActivityGetReq');
  expect(claim.message).toMatchObject({ activityId: 1088, cfgId: 2 });
  // The reply comes first here and the push with the new list after it; row 2 then has to stand at
  // the end.
  claim.reply();
  tell(1, 2);
  expect(idsOf(page)).toEqual([4, 3, 1, 2]);
});

// Each row has its kind as id, a condition of 3 and a progress of 1. The four listed kinds need
// just 1 and are ready; kind 5 falls short of its 3.
test('some targets of a changed profession are reached or not, whatever number their row tells', () => {
  tables({ zhuanzhi_xianshi_mubiao: Object.fromEntries([7, 8, 10, 14, 5].map((task_type) => [task_type, { task_type, condition: 3 }])) });
  runActivities(Act.Activity_KaifuChangeProLimit);
  server.push('RankActivityTaskNty', { activityId: Act.Activity_KaifuChangeProLimit, taskData: [7, 8, 10, 14, 5].map((task) => pair(task, 1)) });
  expect([7, 8, 10, 14, 5].map(changeproLimit.state)).toEqual(['ready', 'ready', 'ready', 'ready', 'locked']);
});

// Rows exist for plan 2 alone, so plans 1 and 3 show the end of the activity.
test('later plans count down to the last day of their targets, and without targets to the end of the activity', () => {
  const row = { plan: 2, task_type: 2, condition: 1, descStr: '', reward: [] };
  tables({ xingjun_xianshi_mubiao: { 1: { ...row, open_day: [1, 2, 3] } } });
  const left = (plan: number): string => {
    runActivities([1088, plan]);
    return open<LimitPage>(Panel.Panel_XingjunRankUI, 1088).timeTickLabel!.text;
  };
  // One minute past midnight on the first day leaves 2 days, 23 hours and 59 minutes until the
  // third day ends, hence the leading 2. A fixed time of day keeps the first digit from depending
  // on when the test runs.
  NetTimer.ins().setServerTime(NetTimer.ins().getTotayZeroPointServerTime() + 60);
  expect([left(1), left(2), left(3)].map((text) => text[0])).toEqual(['6', '2', '6']);
});

test('the panel has a page for each activity that runs, and begins with the one that is asked for', () => {
  // The xingjun activity belongs to another family and must not add a tab.
  runActivities(Act.Activity_KaifuFlyUp, Act.Activity_KaifuFlyRank, Act.Activity_KaifuFlyRecharge, Act.Activity_KaifuXingjunUp);
  const hub = openPanel<RankFamilyUI>(Panel.Panel_FlyRankUI, { activityId: Act.Activity_KaifuFlyRecharge });
  // Tabs follow the order of the family, not that in which the activities were started.
  expect([hub.tabIds, hub.tabType]).toEqual([[Tab_RankRace, Tab_RankRecharge, Tab_RankUp], Tab_RankRecharge]);
  hub.close();
  // Activity 1119 isn't running, so the panel falls back to its first tab.
  expect(openPanel<RankFamilyUI>(Panel.Panel_FlyRankUI, { activityId: 1119 }).tabType).toBe(Tab_RankRace);
});

/**
 * Answers the latest request for a shop list with pairs of id and what is left.
 */
const stock = (...products: [id: number, lave: number][]): void =>
  server.last('ShopListReq').reply({ products: products.map(([id, lave]) => ({ id, lave })) });
test('goods can be bought while their list is on its way; sold-out ones go last', () => {
  // Good 3 has no limit, and good 11 belongs to plan 2 and must stay hidden.
  const goods = { plan: 1, itemId: 1001, attr_type: 63, old_price: 100, price: 50 };
  tables({ xingjun_shop: { 3: goods, 5: { ...goods, limit_count: 5 }, 9: { ...goods, limit_count: 5 }, 11: { ...goods, plan: 2 } } });
  runActivities(Act.Activity_KaifuXingjunShop);
  const page = open<ShopPage>(Panel.Panel_XingjunRankUI, 1089);
  const rows = (): ShopPageItem_IR[] => rowsOf(page.itemScroller, ShopPageItem_IR);
  expect(rows().map(({ data, buyBtn }) => [data, buyBtn.enabled])).toEqual([
    [3, true],
    [5, true],
    [9, true],
  ]);
  // Of five each, good 5 has none left and good 9 two, so 3 of 5 are bought. The sold-out good
  // moves behind the one with the higher id.
  stock([5, 0], [9, 2]);
  expect(rows().map(({ data, buyBtn, limitLabel }) => [data, buyBtn.enabled, limitLabel.text])).toEqual([
    [3, true, '不限购'],
    [9, true, '限购 3/5'],
    [5, false, '已售罄'],
  ]);
  // One short of the price: a question opens and no purchase is sent.
  setMoney(49);
  tap(rows()[1].buyBtn);
  expect([sentNames().includes('ShopBuyingReq'), question().closed]).toEqual([false, false]);
  setMoney(50);
  // The second tap falls while the first purchase is unanswered and must not send another.
  tap(rows()[1].buyBtn);
  tap(rows()[1].buyBtn);
  expect(sent('ShopBuyingReq')).toBe(1);
  server.last('ShopBuyingReq').reply({ lave: 0 });
  // Now both limited goods are sold out and stand in the order of their ids again.
  expect(rows().map(({ data }) => data)).toEqual([3, 5, 9]);
});

// Two are in stock from the start, so it is the missing stage alone that hides the button and
// keeps the badge dark. A push that brings the artifact to stage 3 changes both on the open page.
test('goods of the artifacts are locked until these have reached a stage, and only then light the badge', () => {
  const goods = { itemId: 1001, attr_type: 64, price: 5, limit_count: 2 };
  tables({ kaifu_shenqi_shop: { 1: { ...goods, cond_cnt: 3 } } });
  DotMgr.ins().initDotTree();
  runActivities(Act.Activity_KaifuShenqiShop);
  const page = open<ShopPage>(Panel.Panel_ShenqiRankUI, 1050);
  stock([1, 2]);
  const parts = (): [string, boolean[], boolean] => {
    const [{ deblockingLabel, buyBtn, limitLabel }] = rowsOf(page.itemScroller, ShopPageItem_IR);
    return [deblockingLabel?.text ?? '', shown(buyBtn, limitLabel), DotMgr.ins().isDotActive(Badge.ShenqiRankShop)];
  };
  expect(parts()).toEqual(['神器总阶数达到3阶解锁', [false, false], false]);
  server.push('ShenQiInfoNty', { infos: [pair(1, 3)] });
  expect(parts()).toEqual(['', [true, true], true]);
  tap(rowsOf(page.itemScroller, ShopPageItem_IR)[0].buyBtn);
  // The test gives the player no money, so the tap ends in a tip.
  expect(tips).toEqual(['绑定元宝不足']);
  ShopMgr.getMgr(Shop_ShenqiRank).clear();
  // After clearing, the stock is unknown, which is told by -1 and so differs from a sold-out 0.
  expect(ShopMgr.getMgr(Shop_ShenqiRank).getLave(1)).toBe(-1);
});

// Plan 2 runs, so row 14 of plan 1 is left out. Row 11 is shown apart as the prize of the first
// place, which leaves rows 12 and 13 in the list.
test('the race tells who leads, the own place, and what the first place wins: the row before the others of the plan', () => {
  const row = { plan: 2, reward: [[1001, 1]] };
  const first = { plan: 2, ranking: [1, 1], reward: [[1001, 7]] };
  tables({
    xingjun_rank: { 11: first, 12: { ...row, ranking: [2, 2] }, 13: { ...row, ranking: [3, 10] }, 14: { ...row, plan: 1, ranking: [2, 3] } },
  });
  runActivities([Act.Activity_KaifuXingjunRank, 2]);
  const page = open<SubRankBaseUI>(Panel.Panel_XingjunRankUI, 1091);
  // The text for an empty first place, before the server has told of any ranks.
  expect(page.firstNameLabel.text).toBe('虚位以待');
  server.push('RankDatasNty', { rankDatas: { rankType: RankType_Xingjun, rankMetaDatas: [{ rank: 1, name: '青衣', param1: 900 }] } });
  // The leader comes by push, while the own place and value come with the reply below.
  server.last('RankInfoReq').reply();
  server.last('GetRankInfoReq').reply({ rankType: RankType_Xingjun, rankValue: 4, param1: 70 });
  expect(texts(page.firstNameLabel, page.fcComp!.fcLabel, page.selfRankLabel, page.curLvLabel)).toEqual([
    '青衣',
    '900',
    '第4名',
    '当前 星君战力: 70',
  ]);
  expect(page.firstRewardList.dp!.getItemAt(0)).toEqual([1001, 7]);
  // Object matches rows of whatever class, as their number is what counts here.
  expect(rowsOf(page.rewardScroller, Object as never)).toHaveLength(2);
});

// A progress of 4 meets a condition of exactly 4. Tab and town badge light up together, and both
// go dark once the gift is listed as taken.
test.each([
  [Act.Activity_KaifuTianxianLimit, 851, 37],
  [Act.Activity_KaifuJindiHunt, 758, 34], // the tab and its only rule have one number
])('a target of %i that is reached lights the badge of its tab and of the town, and a claimed one does not', (activityId, tab, town) => {
  DotMgr.ins().initDotTree();
  runActivities(activityId);
  tables({ tianxian_xianshi_mubiao: { 1: { task_type: 2, condition: 4 } }, zhuanzhi_jindi_lieren: { 1: { plan: 1, task_type: 2, condition: 4 } } });
  // Pushes the progress with the given taken gifts, then reads the tab's badge and the town's.
  const lit = (...gotGiftIds: number[]): boolean[] => {
    server.push('RankActivityTaskNty', { activityId, taskData: [pair(2, 4)], gotGiftIds });
    return [tab, town].map((type) => DotMgr.ins().isDotActive(type));
  };
  expect([lit(), lit(1)]).toEqual([
    [true, true],
    [false, false],
  ]);
});

// A value of 6 against 5, 6 and 7, and 30 paid against 6, 30 and 31, give the same picture: the
// first row is reached but already taken, the second is met exactly and ready, the third is one
// short.
test('stages and recharges are rewarded once', () => {
  const row = { plan: 1, reward: [] };
  tables({
    xingjun_paihang_upgrade: { 1: { ...row, condition: 5 }, 2: { ...row, condition: 6 }, 3: { ...row, condition: 7 } },
    xingjun_recharge: { 1: { ...row, money: 6 }, 2: { ...row, money: 30 }, 3: { ...row, money: 31 } },
  });
  runActivities(Act.Activity_KaifuXingjunUp, Act.Activity_KaifuXingjunRecharge);
  server.push('RankActivityUpgradeNty', { activityId: Act.Activity_KaifuXingjunUp, upgradeData: [pair(1, 6)], gotGiftIds: [1] });
  server.push('RankActivityRechargeNty', { activityId: Act.Activity_KaifuXingjunRecharge, rmb: 30, rechargeGifts: [1] });
  for (const line of [xingjunUp, xingjunRecharge]) expect([1, 2, 3].map(line.state)).toEqual(['taken', 'ready', 'locked']);
});
