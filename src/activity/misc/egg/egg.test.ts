/*
 * Plays the egg board, the badge for its goals and the gold egg panel against a test server. Each
 * test pushes notices, taps parts of the page, then answers the request by reply or refuse. Time
 * moves only through Clock.advance, so a state in the middle of an animation can be checked. The
 * count of requests sent tells whether a tap got through or was held back.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { question, sentNames, shown, tap } from '../../../../testing/overlays';
import { samples } from '../../../../testing/samples';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { SN } from '../../../boot/SN';
import { Dot_CDLR_canGetAward } from '../../../dot/rules/egg';
import { Activity_KaifuCDLR_1152 } from '../../../ids/activities';
import { Panel_BreakGoldEggUI, Panel_GodEquipRankUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import type { GodEquipRankUI } from '../../kaifu/godEquip/GodEquipRankUI';
import type { BreakGoldEggUI } from './BreakGoldEggUI';
import { CDLRMgr } from './CDLRMgr';
import type { EggCell } from './EggCell';
import type { SubCDLRMainUI } from './SubCDLRMainUI';

const BIG = { itemId: 1008, count: 1 };
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  // Prepares the sample data of the hub whose tab 574 is the egg board; openBoard relies on it.
  samples[Panel_GodEquipRankUI]!.prepare!();
});
/**
 * Opens the hub on the board's tab and takes the page from the hub's layers under the same number.
 * The cells eggGrp0 to eggGrp5 become eggs[0] to eggs[5], so eggs[0] shows the egg with index 1.
 */
function openBoard(): { hub: GodEquipRankUI; page: SubCDLRMainUI; eggs: EggCell[] } {
  const hub = openPanel<GodEquipRankUI>(Panel_GodEquipRankUI, { tabType: 574 });
  const page = hub._subLayers.get(574) as SubCDLRMainUI;
  return { hub, page, eggs: Array.from({ length: 6 }, (_, i) => (page as never as Record<string, EggCell>)[`eggGrp${i}`]!) };
}
/**
 * Pushes a whole board. The broken list holds egg indexes from 1, while got holds positions from 0
 * in the reward list, because ck 1 occurs there twice and could not tell the two apart. So
 * layOut([1, 2], [1]) breaks eggs 1 and 2 and marks the second reward as won.
 */
const layOut = (broken: number[], got: number[]): void => {
  const eggs = [1, 2, 3, 4, 5, 6].map((index) => ({ index, type: index, isBreak: broken.includes(index) }));
  server.push('KaifuLuckyEggHuntNty', { eggs, rewardIds: [1, 1, 2, 3, 4, 5].map((ck, i) => ({ ck, cv: got.includes(i) ? 1 : 0 })) });
};
const breaks = (): number => sent('TreasureAwardReq');

test('an egg breaks before the board shows what the server has told; other taps wait for that', () => {
  const { page, eggs } = openBoard();
  layOut([2], []);
  // This is egg 2, which is broken already, so no request may go out.
  tap(eggs[1]!);
  expect(breaks()).toBe(0);
  tap(eggs[0]!);
  // The request for egg 1 is still unanswered; this tap must be dropped, which keeps the count
  // below at 1.
  tap(eggs[2]!);
  // The notice comes before the reply, yet egg 1 must look whole and the reward unmarked until the
  // break has been played, 800 ms later.
  layOut([1, 2], [1]);
  server.last('TreasureAwardReq').reply({ activityId: 1152, itemList: [{ itemId: 12701, count: 5 }] });
  const marks = page as never as Record<string, EggCell>;
  expect([breaks(), eggs[0]!.eggImg.source, marks.gotImg1!.visible]).toEqual([1, '311candanblue01', false]);
  Clock.ins().advance(800);
  expect([eggs[0]!.eggImg.source, eggs[0]!.rewardItem.visible, marks.gotImg1!.visible]).toEqual(['311candanblue02', true, true]);
});

test('with the big reward new eggs come, once; leaving in the middle shows them at once', () => {
  const { hub, eggs } = openBoard();
  // One break that wins the big reward: the fresh, whole eggs are pushed before the reply, as in
  // the test above. It stops 800 ms after the reply, while the show is still going on.
  const win = (): void => {
    layOut([], []);
    tap(eggs[0]!);
    layOut([], []);
    server.last('TreasureAwardReq').reply({ activityId: 1152, itemList: [BIG] });
    Clock.ins().advance(800);
  };
  win();
  // Long enough for the show to end: one tip was given and the reward is hidden again.
  Clock.ins().advance(4000);
  expect([tips.filter((tip) => tip === SN.GS('cdlr_got_big_reward')).length, shown(eggs[0]!.rewardItem)]).toEqual([1, [false]]);
  win();
  // Leaves the tab in the middle of the second show; on return the egg must have full size and its
  // whole picture.
  hub.selTab(575);
  hub.selTab(574);
  expect([eggs[0]!.scaleX, eggs[0]!.eggImg.source]).toEqual([1, '311candanblue01']);
  tap(eggs[3]!);
  // Two wins sent one request each, so a third shows that the broken-off show no longer blocks
  // taps.
  expect(breaks()).toBe(3);
});

test('a refused break leaves the eggs in reach; the hammer for all asks first when some are broken', () => {
  const { page, eggs } = openBoard();
  layOut([2], []);
  tap(eggs[0]!);
  server.last('TreasureAwardReq').refuse(9);
  tap(page.lshchGrp);
  tap(eggs[0]!);
  // Still only the refused request: egg 2 is broken, so the hammer for all opens a question first
  // and sends after the confirmation.
  expect(breaks()).toBe(1);
  tap(question().confirmBtn);
  expect([breaks(), server.last('TreasureAwardReq').message]).toMatchObject([2, { activityId: 1152, param1: 1, param2: 2 }]);
});

test('a second tap never takes the dearer hammer', () => {
  const { page } = openBoard();
  const { zdchGrp, lshchGrp, zdchGouImg, lshchGouImg } = page;
  // Notes after each tap which hammer carries the tick, 0 for the first and 1 for the second.
  // Tapping the chosen second hammer falls back to the first, hence 0, 1, 0, 1, 0.
  const taps = [zdchGrp, lshchGrp, lshchGrp, lshchGrp, zdchGrp].map((hammer) => {
    tap(hammer);
    return shown(zdchGouImg, lshchGouImg).indexOf(true);
  });
  expect(taps).toEqual([0, 1, 0, 1, 0]);
});

test('without a hammer the player is led to more of them', () => {
  const { eggs } = openBoard();
  layOut([], []);
  // Whole eggs but no hammer: the tap must end in a question instead of a request.
  vi.spyOn(CDLRMgr.ins(), 'getZdchNum').mockReturnValue(0);
  tap(eggs[0]!);
  expect([question().data.msg, breaks()]).toEqual([SN.GS('cdlr_zdch_not_enough'), 0]);
});

test('a missing hammer floats while no recharge activity could bring one', () => {
  const { eggs } = openBoard();
  layOut([], []);
  vi.spyOn(CDLRMgr.ins(), 'getZdchNum').mockReturnValue(0);
  // Runs the hunt without the recharge activity, so there is nowhere to lead the player and a
  // plain tip takes the place of the question.
  runActivities(Activity_KaifuCDLR_1152);
  tap(eggs[0]!);
  expect([question(), tips.at(-1)]).toEqual([undefined, SN.GS('bag_item_not_enough')]);
});

test('goals that are reached light their badge until they are taken', () => {
  const isLit = (): boolean => new Dot_CDLR_canGetAward().checkActive();
  expect(isLit()).toBe(true);
  // Goals 1 and 2 now count as taken, so even a progress of 12 leaves nothing to light the badge
  // for.
  server.push('ActivityTaskBaseNty', { activityId: 1154, progress: [{ ck: 1, cv: 12 }], gift: [1, 2] });
  expect(isLit()).toBe(false);
});

test('gold eggs are broken as often as gold was spent for', () => {
  samples[Panel_BreakGoldEggUI]!.prepare!();
  const panel = openPanel<BreakGoldEggUI>(Panel_BreakGoldEggUI);
  expect(panel.leftCountLabel.text).toBe('2');
  // All 3 of 3 breaks are used, so a tap gives the tip alone and sends nothing.
  server.push('GoldEggNty', { gold: 620, totalCount: 3, usedCount: 3, indexList: [1, 2, 3] });
  tap(panel.eggImgList[3]);
  expect([tips, sentNames().includes('BreakGoldEggReq')]).toEqual([[SN.GS('gold_egg_no_count')], false]);
});
