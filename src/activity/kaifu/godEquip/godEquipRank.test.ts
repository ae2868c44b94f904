/*
 * Plays the god equipment hub, its lottery page and the feedback wheel against a simulated server
 * and clock. The lottery tests share openLottery, which pushes a dial state and returns the open
 * page; they then tap, push, reply and advance the clock by hand. The order matters: a draw takes
 * its prize from the push, so that comes before the reply. Expected values are traced from the
 * thresholds set up before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tables, tips } from '../../../../testing/client';
import { sentNames, tap, texts } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { playGodEquip } from '../../../../sample/godEquip/panels';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { DotMgr } from '../../../app/dot/DotMgr';
import { Badge } from '../../../ids/badges';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { GodEquipActivityBar_item_IR } from './GodEquipActivityBar_item_IR';
import { GodEquipLuxuryGiftMgr } from './GodEquipLuxuryGiftMgr';
import type { GodEquipFeedBackUI } from './GodEquipFeedBackUI';
import type { GodEquipRankUI } from './GodEquipRankUI';
import { GodEquipRankUtil } from './GodEquipRankUtil';
import type { SubGodEquipLuxuryGiftUI } from './SubGodEquipLuxuryGiftUI';

const LOTTERY = 1156;
const FEEDBACK = 1190;
/**
 * The reward panel is the sign that a draw has been shown to its end.
 */
const isListed = (): boolean => UILayerMgr.ins().hasUILayer(Panel.Panel_TreasureGetRewardUI);
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  // Three chances, earned at 5, 10 and 20 turns of the dial; the tests below count on these
  // numbers.
  tables({ shenzhuang_lottery_times: { tblkeys: ['count', 'god_fram'], 1: [5, 1], 2: [10, 2], 3: [20, 3] } });
});
/**
 * The activity has to run and the dial state has to be pushed before the hub opens, so that tab
 * 578 exists and its first drawing already shows the numbers. maxCnt is the number of turns,
 * laveCnt the draws left, getCfgId the prizes taken, newest last.
 */
function openLottery(maxCnt: number, laveCnt: number, getCfgId: number[] = []): SubGodEquipLuxuryGiftUI {
  runActivities(LOTTERY);
  server.push('KaifuGodRankLotteryNty', { maxCnt, laveCnt, getCfgId });
  const hub = openPanel<GodEquipRankUI>(Panel.Panel_GodEquipRankUI, { tabType: 578 });
  return hub._subLayers.get(578) as SubGodEquipLuxuryGiftUI;
}
const prizes = [{ itemId: 12701, count: 10 }];

// Each row holds turns, draws left, both labels, the next step and the tip. After 12 turns two
// chances are earned and spent, so step 3 is next and 20 - 12 = 8 turns are missing. After 99
// turns all three are spent, and nothing is missing any more.
test.each([
  [0, 0, ['0/0', '5'], 1, '再转动神装转盘5次，即可获得抽奖机会'],
  [12, 0, ['0/2', '8'], 3, '再转动神装转盘8次，即可获得抽奖机会'],
  [99, 0, ['0/3', '0'], 4, '再转动神装转盘0次，即可获得抽奖机会'],
])('after %i turns of the dial without a chance nothing is drawn', (turns, left, labels, step, tip) => {
  const page = openLottery(turns, left);
  tap(page.drawBtn);
  expect([texts(page.countLabel, page.tipLabel), GodEquipLuxuryGiftMgr.ins().getNextStep(), tips]).toEqual([labels, step, [tip]]);
  // The page turns the tap away itself, so the server hears nothing.
  expect(sentNames()).not.toContain('TreasureAwardReq');
});

test('the pointer turns three times and stops at the prize, which is listed then; a tap meanwhile draws nothing', () => {
  const page = openLottery(10, 2);
  tap(page.drawBtn);
  // Prize 8 arrives first, then the answer; the page reads the prize from the manager when the
  // turn begins.
  server.push('KaifuGodRankLotteryNty', { maxCnt: 10, laveCnt: 1, getCfgId: [8] });
  server.last('TreasureAwardReq').reply({ activityId: LOTTERY, itemList: prizes });
  // Falls into the running turn and must not send a second request.
  tap(page.drawBtn);
  Clock.ins().advance(4000);
  // The way to 1417.5 degrees takes 3937.5 ms, so after 4000 ms the pointer stands, but the pause
  // of 300 ms is not over. The count of chances does not wait for the pointer and already reads
  // 1/2.
  expect([page.pointerImg.rotation, isListed(), page.countLabel.text]).toEqual([1417.5, false, '1/2']);
  Clock.ins().advance(300);
  expect([isListed(), sentNames().filter((name) => name === 'TreasureAwardReq')]).toEqual([true, ['TreasureAwardReq']]);
});

// The second tap only gets through if the refusal has freed the playback. Closing the hub in the
// middle of the turn must not swallow the prize, so the list appears without the time of the turn.
test('a refused draw can be tried again, and a prize is listed at once when the panel closes', () => {
  const page = openLottery(10, 2);
  tap(page.drawBtn);
  server.last('TreasureAwardReq').refuse();
  tap(page.drawBtn);
  server.push('KaifuGodRankLotteryNty', { maxCnt: 10, laveCnt: 1, getCfgId: [1] });
  server.last('TreasureAwardReq').reply({ activityId: LOTTERY, itemList: prizes });
  UILayerMgr.ins().releaseUILayerById(Panel.Panel_GodEquipRankUI);
  Clock.ins().advance(40);
  expect(isListed()).toBe(true);
});

test('all prizes once: no more draws, no badge', () => {
  DotMgr.ins().initDotTree();
  // Seven of the eight prizes are taken and one draw is left, so the badge is lit.
  const page = openLottery(10, 1, [1, 2, 3, 4, 5, 6, 7]);
  const isLit = (): boolean => DotMgr.ins().isDotActive(Badge.GodEquipLuxuryGift);
  expect(isLit()).toBe(true);
  // The draw left over stays at 1 on purpose: it is the full list of prizes that puts out the
  // badge and chooses the tip.
  server.push('KaifuGodRankLotteryNty', { maxCnt: 10, laveCnt: 1, getCfgId: [1, 2, 3, 4, 5, 6, 7, 8] });
  tap(page.drawBtn);
  expect([isLit(), tips]).toEqual([false, ['全部豪礼都已抽中']]);
});

// Nine thresholds, the squares from 1 to 81, stand at very uneven distances, which shows that the
// marks are spaced by their number and not by their value.
test('the marks of the bar stand evenly, at most eight of them, and it fills up to those that are reached', () => {
  tables({
    shenzhuang_lottery_times: {
      tblkeys: ['count', 'god_fram'],
      ...Object.fromEntries(Array.from({ length: 9 }, (_, i) => [i + 1, [(i + 1) ** 2, 1]])),
    },
  });
  const [strip] = rowsOf(openLottery(4, 0).barScroller, GodEquipActivityBar_item_IR);
  // 4 turns reach the thresholds 1 and 4, two of nine equal parts, so the bar stands at 81 * 2 / 9
  // = 18 and not at 4.
  expect([strip!.bar.maximum, strip!.bar.value, strip!.scaleLabelList[0].text]).toEqual([81, 18, '1']);
  // The first label ends one unit before the first ninth of the bar.
  expect(strip!.scaleLabelList[0].x + strip!.scaleLabelList[0].width).toBeCloseTo(strip!.bar.width / 9 - 1);
});

test('the hub begins with the race, keeps to what runs, and the first look at the lottery puts its visit badge out', () => {
  DotMgr.ins().initDotTree();
  // Race, lottery and shop, which have the tabs 577, 578 and 579.
  runActivities(1155, LOTTERY, 1157);
  const hub = openPanel<GodEquipRankUI>(Panel.Panel_GodEquipRankUI);
  expect([hub.tabIds, hub.tabType, DotMgr.ins().isDotActive(Badge.GodEquipLuxuryGiftVisit)]).toEqual([[577, 578, 579], 577, true]);
  hub.selTab(578);
  expect(DotMgr.ins().isDotActive(Badge.GodEquipLuxuryGiftVisit)).toBe(false);
  // Ends the lottery while its tab is shown; the hub has to move to the one tab that remains.
  runActivities(1157);
  expect([hub.tabIds, hub.tabType, GodEquipRankUtil.checkGodEquipRankOpen()]).toEqual([[579], 579, true]);
  runActivities();
  expect([GodEquipRankUtil.checkGodEquipRankOpen(), GodEquipRankUtil.getGodEquipRankEndTime()]).toEqual([false, 0]);
});

test('the feedback wheel turns as often as the levels of the god equipment have earned', () => {
  // The levels earn two turns in all, of which the push below counts one as used.
  playGodEquip(); // 300 levels
  runActivities(FEEDBACK);
  server.push('TreasureNty', { infos: [{ activityId: FEEDBACK, count: 1 }] });
  const panel = openPanel<GodEquipFeedBackUI>(Panel.Panel_GodEquipFeedBackUI);
  expect(panel.leftCountLabel.text).toBe('1');
  tap(panel.treasureBtn);
  Clock.ins().advance(10_000);
  // The push raises the used turns to two, and as in the lottery it comes before the answer.
  server.push('TreasureNty', { infos: [{ activityId: FEEDBACK, count: 2 }] });
  server.last('TreasureAwardReq').reply({ activityId: FEEDBACK, itemList: prizes });
  Clock.ins().advance(10_000);
  // No turn is left by now, so this tap must not add a second request to the list.
  tap(panel.treasureBtn);
  Clock.ins().advance(10_000);
  expect([panel.leftCountLabel.text, isListed(), sentNames().filter((name) => name === 'TreasureAwardReq')]).toEqual([
    '0',
    true,
    ['TreasureAwardReq'],
  ]);
});
