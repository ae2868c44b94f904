/*
 * Tests the hub of the activities after a merge of servers, with its ranking pages, scores, claims
 * and the two panels about ranks. Small reward tables are registered before each test, and some
 * tests replace them with rows of their own. Each test then runs the activities it needs and plays
 * the server by pushing messages or answering the last request. The expected places, scores and
 * texts follow from those rows and answers.
 */
import { beforeEach, expect, test } from 'vitest';
import { runActivities } from '../../../testing/activities';
import { enterTestScene, openPanel } from '../../../testing/client';
import { hear, sentNames, shown, tap } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import { MainTownUI } from '../../hud/MainTownUI';
import type { TownIcon } from '../../hud/town/TownIcon';
import { UILayerMgr } from '../../app/UILayerMgr';
import { Dot_hefuActivityUI_subHefuArenaRankUI_draw } from '../../dot/rules/hefu';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { IntfcProxy } from '../../engine/IntfcProxy';
import * as Act from '../../ids/activities';
import { LocalMsg_HEFUACTIVITY_SelTab } from '../../ids/localMessages';
import { NetMsg_HEFUACTIVITY_GetHefuTotalChargeAward } from '../../ids/netMessages';
import { Panel_ActivityRankUI, Panel_HefuActivityRankTipUI, Panel_HefuActivityUI } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { RoleMgr } from '../../role/RoleMgr';
import type { ActivityRankUI } from './ActivityRankUI';
import { HefuActivityMgr } from './HefuActivityMgr';
import { HefuActivityRankItem_IR } from './HefuActivityRankItem_IR';
import { HefuRankTipItem_IR, type HefuActivityRankTipUI } from './HefuActivityRankTipUI';
import type { HefuActivityUI } from './HefuActivityUI';
import { HefuActivityUtil } from './HefuActivityUtil';
import { HefuLianyaoRankCfg } from './HefuLianyaoRankCfg';
import { HefuMasterRankCfg } from './HefuMasterRankCfg';
import * as Tab from './hefuTabs';
import { SubHefuLianyaoRankItem } from './rankItems';
import type { SubHefuLianyaoRankUI } from './rankPages';
import type { SubHefuArenaRankUI } from './SubHefuArenaRankUI';

/**
 * Columns that the rows share: all belong to plan 1 and give nothing, so a row spells out just
 * what its test depends on.
 */
const tiers = { plan: 1, reward: [], display_reward: [] };
beforeEach(() => {
  // An arena row reaches down to its `rank`, so place 5 falls under the row of 10. In the recharge
  // table two rows claim places 1 and 2, the first for days 2 to 3 alone; this tells apart lookups
  // that mind the day from those that do not.
  IntfcProxy.getCnfMgr().registerTables({
    hefu_arena_rankreward: {
      1: { ...tiers, rank: 1, score: 100 },
      2: { ...tiers, rank: 3, score: 80 },
      3: { ...tiers, rank: 10, score: 50 },
      4: { ...tiers, rank: 50, score: 20 },
    },
    hefu_recharge_rankreward: {
      1: { ...tiers, ranking: [1, 2], cond: 500, score: 60, open_day: [2, 3] },
      2: { ...tiers, ranking: [1, 2], cond: 300, score: 40 },
      3: { ...tiers, ranking: [3, 10], cond: 100, score: 10 },
    },
  });
  enterTestScene();
});
const open = (data?: object): HefuActivityUI => openPanel<HefuActivityUI>(Panel_HefuActivityUI, data);

// Without data the hub opens on the score ranking, though the recharge ranking is run before it. A
// group alone leads to its tab, and a tab alone to the group it belongs to.
test.each([
  [undefined, 484, Tab.Tab_HefuScoreRank],
  [{ baseType: 485 }, 485, Tab.Tab_HefuArenaRank],
  [{ tabType: Tab.Tab_HefuArenaRank }, 485, Tab.Tab_HefuArenaRank],
  [{ tabType: Tab.Tab_HefuRechargeRank }, 484, Tab.Tab_HefuRechargeRank],
])('opened with %j the hub shows group %i and tab %i', (data, group, tab) => {
  runActivities(Act.Activity_HefuRechargeRank, Act.Activity_HefuScoreRank, Act.Activity_HefuArenaRank);
  const hub = open(data);
  expect([hub.baseType, hub.tabType]).toEqual([group, tab]);
});

test('the town leads to the hub while one of its pages is open', () => {
  // One activity runs at a time, and the town is built after it has started. An icon that does not
  // exist counts as not visible.
  const leads = (activityId: number): boolean => {
    runActivities(activityId);
    const town = enterTestScene().addChild(new MainTownUI());
    return !!(town as unknown as Record<string, TownIcon>)['hefuActivityGrp']?.visible;
  };
  // The second activity has a town icon of its own and must not bring up the one of the hub.
  expect([Act.Activity_HefuArenaRank, Act.Activity_HefuZeroYuanGift].map(leads)).toEqual([true, false]);
});

test('the icon of the page that is asked for can be seen', () => {
  wearSampleSkins();
  // All activities of this range are run to make the row of icons longer than its scroller;
  // otherwise nothing would have to scroll.
  runActivities(...Object.values(Act).filter((id) => id > 7000 && id < 8000));
  const scrolled = (tabType: number): number => {
    // The hub is released first, so that each tab is measured on a newly opened one and not at the
    // scroll position left by the last.
    UILayerMgr.ins().releaseUILayerById(Panel_HefuActivityUI);
    return open({ tabType }).activityScroller.viewport!.scrollH;
  };
  expect(scrolled(Tab.Tab_HefuContinuousRecharge)).toBe(0);
  expect(scrolled(Tab.Tab_HefuLianyao)).toBeGreaterThan(0);
});

test('pages with the score hear of each other page, but not of a tap on the one that is shown', () => {
  runActivities(Act.Activity_HefuRechargeRank, Act.Activity_HefuScoreRank);
  const hub = open();
  const heard = hear(LocalMsg_HEFUACTIVITY_SelTab);
  // Choosing the tab that is already shown must stay silent; the next choice is a real change and
  // sends one message with empty data.
  hub.selTab(hub.tabType);
  expect(heard).toEqual([]);
  hub.selTab(Tab.Tab_HefuRechargeRank);
  expect(heard).toEqual([{}]);
});

// In the arena place 3 earns 80, place 5 earns 50, and place 60 lies beyond the last row. For the
// recharge ranking place 2 earns 40, not 60, because the row with 60 is not for today. The last
// activity adds its value unchanged. A value of 0 earns nothing in all three.
test.each([
  [Act.Activity_HefuArenaRank, [0, 3, 5, 60], [0, 80, 50, 0]],
  [Act.Activity_HefuRechargeRank, [0, 2, 10, 11], [0, 40, 10, 0]],
  [Act.Activity_HefuTreasure, [0, 35], [0, 35]],
])('what %i adds to the score for %j: %j', (activityId, values, scores) => {
  runActivities(activityId);
  expect(values.map((value) => HefuActivityUtil.rank2Score(activityId, value))).toEqual(scores);
});

test('some rankings look for the row of a place among those of today, others among all', () => {
  // Row 1 holds place 1, but on days 2 to 3; row 2 has no day, but its range from 1 to 0 holds no
  // place. Both tables get the same rows, so a difference in the results comes from the lookup
  // alone.
  const rows = { 1: { ...tiers, ranking: [1, 1], cond: 9, open_day: [2, 3] }, 2: { ...tiers, ranking: [1, 0], cond: 5 } };
  IntfcProxy.getCnfMgr().registerTables({ hefu_master_rankreward: rows, hefu_lianyao_rank_reward: rows });
  runActivities(Act.Activity_HefuScoreRank, Act.Activity_HefuLianyaoRank);
  const pot = HefuLianyaoRankCfg.ins();
  // The first ranking finds row 1 regardless of the day. The second looks among today's rows and
  // finds none for place 1: no id, a condition of 0, and 100 as its last rank, which is in neither
  // row.
  expect([HefuMasterRankCfg.ins().getId(1, 1), pot.getId(1, 1), pot.getCondByPlanIdAndRank(1, 1), pot.getLastRank(1)]).toEqual([
    1,
    undefined,
    0,
    100,
  ]);
});

test('who never fought in the arena has earned nothing there; a claim asks for the score once', () => {
  runActivities(Act.Activity_HefuArenaRank, Act.Activity_HefuScoreRank);
  const page = open({ baseType: 485 })._subLayers.get(Tab.Tab_HefuArenaRank) as SubHefuArenaRankUI;
  const isLit = (): boolean => new Dot_hefuActivityUI_subHefuArenaRankUI_draw().checkActive();
  const rows = (): number[] => rowsOf(page.rewardScroller, ClaimRow_IR).map(({ data }) => data.id);
  // Before any fight the rows keep their order and no badge is lit.
  expect([rows(), isLit()]).toEqual([[1, 2, 3, 4], false]);
  server.push('HefuArenaRankNty', { maxRank: 3 });
  // A best place of 3 reaches the rows for 3, 10 and 50, but not the one for 1. Rows that can be
  // claimed come first, so row 1 goes to the end.
  expect([rows(), isLit(), page.rankLabel.text]).toEqual([[2, 3, 4, 1], true, '3名']);
  server.last('ViewHefuRankReq').reply({ activityId: Act.Activity_HefuScoreRank, myScore: 70 });
  expect(page.scoreLabel.text).toBe('70');
  // Emptied so that the names compared below are those sent from the claim on.
  server.sent.length = 0;
  tap(rowsOf(page.rewardScroller, ClaimRow_IR)[0]!.drawBtn);
  server.last('ActivityGetReq').reply();
  // The claimed row 2 moves behind the one that is not reached yet, and a single request for the
  // score follows the claim.
  expect([rows(), sentNames()]).toEqual([
    [3, 4, 1, 2],
    ['ActivityGetReq', 'ViewHefuRankReq'],
  ]);
});

test('a ranking tells what its first places ask for, and leads from a score to what it is made of', () => {
  const row = { name: '青衣', roleId: 5, score: 90 };
  // Runs one ranking, answers with places 2 and 4, taps the score of the second line and returns
  // the lines as texts. Closing at the end lets the next call open the panel for another activity.
  const lines = (activityId: number): string[] => {
    runActivities(activityId);
    const panel = openPanel<ActivityRankUI>(Panel_ActivityRankUI, { activityId });
    server.last('ViewHefuRankReq').reply({
      activityId,
      ranks: [
        { ...row, rank: 2 },
        { ...row, rank: 4 },
      ],
    });
    const rows = rowsOf(panel.rankScroller, HefuActivityRankItem_IR);
    tap(rows[1]!.scoreLabel);
    panel.close();
    return rows.map(({ nameLabel, scoreLabel }) => `${nameLabel.text} ${scoreLabel.text}`);
  };
  // Places 1 and 3 are not in the answer and are shown as vacant. Places 1 to 3 tell what they ask
  // for, 500 for the first two and 100 for the third; place 4 tells nothing.
  expect(lines(Act.Activity_HefuRechargeRank)).toEqual(['虚位以待 需充值500元', '青衣 需充值500元', '虚位以待 需充值100元', '青衣 ']);
  // This has to be checked before the score ranking is opened, as the tap in that one does send
  // the request.
  expect(sentNames()).not.toContain('ViewScoreDetailReq');
  expect(lines(Act.Activity_HefuScoreRank)[1]).toBe('青衣 90');
  expect(server.last('ViewScoreDetailReq').message.roleId).toBe(5);
});

// Place 3 is in the answer but has an empty name: it must look vacant and show no power, not '0'.
// The own place 4 is below the last row, so it counts as not ranked.
test('a place that the server names without a player is vacant', () => {
  IntfcProxy.getCnfMgr().registerTables({ hefu_lianyao_rank_reward: { 1: { ...tiers, ranking: [2, 2] }, 2: { ...tiers, ranking: [3, 3] } } });
  runActivities(Act.Activity_HefuLianyaoRank);
  const page = open()._subLayers.get(Tab.Tab_HefuLianyaoRank) as SubHefuLianyaoRankUI;
  const ranks = [
    { rank: 2, name: '青衣', serverId: 7, fc: 50 },
    { rank: 3, name: '', serverId: 0, fc: 0 },
  ];
  server.last('CommonCrossRankReq').reply({ activityId: Act.Activity_HefuLianyaoRank, ranks, myRank: 4 });
  const rows = rowsOf(page.rewardScroller, SubHefuLianyaoRankItem).map(({ nameLabel, fcLabel }) => [nameLabel.text, fcLabel.text]);
  expect([...rows, page.rankLabel.text]).toEqual([['青衣.s7', '战力：50'], ['虚位以待', ''], '未上榜']);
});

test("another player's score tells his own days", () => {
  runActivities(Act.Activity_HefuTotalLogin, Act.Activity_HefuRechargeRank, Act.Activity_HefuArenaRank);
  server.push('HefuTotalLoginNty', { loginDay: 3 });
  const linesOf = (roleId: number): string[][] => {
    const panel = openPanel<HefuActivityRankTipUI>(Panel_HefuActivityRankTipUI, { roleId });
    // `ck` is the activity and `cv` the value in it. The recharge ranking is running but left out
    // of the answer, which must read as not ranked with a score of 0.
    server.last('ViewScoreDetailReq').reply({
      roleId,
      infos: [
        { ck: Act.Activity_HefuTotalLogin, cv: 6 },
        { ck: Act.Activity_HefuArenaRank, cv: 5 },
      ],
    });
    Clock.ins().advance(20);
    const rows = rowsOf(panel.rankScroller, HefuRankTipItem_IR);
    // A hidden description is read as empty, so that a text left in an invisible label cannot pass
    // for a shown one.
    const lines = rows.map(({ descLabel, scoreLabel }) => [shown(descLabel)[0] ? descLabel.text : '', scoreLabel.text]);
    const total = panel.totalScoreLabel.text;
    panel.close();
    return [...lines, [total]];
  };
  // Six days of login add 6 and place 5 in the arena adds 50 by the row of 10, so the total is 0 +
  // 6 + 50 = 56.
  expect(linesOf(5)).toEqual([['未上榜', '0'], ['6/7', '6'], ['', '50'], ['56']]);
  // For the own role the days come from the login message, 3, while the score is still the 6 of
  // the answer.
  expect(linesOf(RoleMgr.ins().getRoleId())[1]).toEqual(['3/7', '6']);
});

test('a reward for all that was recharged is taken with the reply', () => {
  server.push('HefuTotalRechargeNty', { rmb: 100 });
  NetMsgHdlr.ins().requestMsg(NetMsg_HEFUACTIVITY_GetHefuTotalChargeAward, { cfgId: 1 });
  // No message about taken rewards follows, so the reply alone must mark reward 1 as taken and
  // leave reward 2 open.
  server.last('GetHefuTotalChargeAwardReq').reply();
  expect([1, 2].map(HefuActivityMgr.ins().isGotTotalRechargeAward)).toEqual([true, false]);
});
