/*
 * Plays the star game against a fake server and clock: the tests push a state, tap the dial or a
 * box, answer the request, and look at pictures, panels and messages sent. A star list in a push
 * names the stars that are not lit yet, so an empty list means a full dial. Time passes only when
 * play is called, which makes the moments between reply, flight and arrival testable.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { sentNames, setMoney, tap } from '../../../../testing/overlays';
import { samples } from '../../../../testing/samples';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { Panel_QiXingLZPreviewUI, Panel_QiXingLZResetTip, Panel_QiXingLZUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Tab_QiXingLZ } from './qixingTabs';
import type { QiXingLZResetTip } from './QiXingLZResetTip';
import type { QiXingLZUI } from './QiXingLZUI';
import { SubQiXingLZCfg } from './SubQiXingLZCfg';
import { SubQiXingLZMgr } from './SubQiXingLZMgr';
import type { SubQiXingLZUI } from './SubQiXingLZUI';
import { SubQiXingRankCfg } from './SubQiXingRankCfg';
import { LIT, SOCKET, UNLIT } from './values';

// Every test starts from the prepared sample, in which three stars are lit; tests that push no
// state of their own build on that.
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  samples[Panel_QiXingLZUI]!.prepare!();
});
/**
 * Pushes the player's state. The draw count picks the price of the next draw: with 4, the fifth is
 * the one to be paid.
 */
const tell = (starList: number[], todayExtractCount = 4): void =>
  server.push('QiXingLianZhuNty', { starList, todayExtractCount, todayResetCount: 1, totalExtractCount: 20 });
const dial = (): SubQiXingLZUI => openPanel<QiXingLZUI>(Panel_QiXingLZUI)._subLayers.get(Tab_QiXingLZ) as SubQiXingLZUI;
/**
 * Reaches parts by their skin names, which the class does not declare one by one, hence the cast.
 */
const part = <T>(page: SubQiXingLZUI, name: string): T => (page as never as Record<string, T>)[name]!;
/** Frames of the panel and of the tweens, for so many seconds. */
function play(page: SubQiXingLZUI, seconds: number): void {
  // The panel and the tweens have separate clocks, so each step moves both by a tenth of a second;
  // otherwise the pointer would turn but no star would arrive.
  for (let t = 0; t < seconds; t += 0.1) {
    page.update(0.1);
    Clock.ins().advance(100);
  }
}

test('a new star flies to its box although the push has told of it before, and the last one brings the reset', () => {
  tell([5]);
  const page = dial();
  tap(page.treaGrp);
  // The second tap falls into the running draw and must do nothing.
  tap(page.treaGrp);
  tell([], 5);
  const asked = server.last('KaifuactivityExtractStarReq');
  // Star 3 is lit already and costs a turn without a flight; star 5 is the new one and the seventh
  // lit, so it goes to box 7.
  asked.reply({ starIdList: [3, 5] });
  const star = part<{ source: string }>(page, 'treaStar5');
  const box = part<{ rewardStarImg: { source: string } }>(page, 'rewardItem7');
  // Star 3 is reached after 822.86 / 360, about 2.3 seconds, so the pointer has just set out for
  // star 5 and nothing has flown yet.
  play(page, 2.5);
  expect([star.source, box.rewardStarImg.source, page.resetBtn.visible]).toEqual([LIT, UNLIT, false]);
  // The second turn takes another 2.3 seconds, the flight 1 and the burst 0.4, so all is over
  // after about 6 of the 8.5 seconds.
  play(page, 6);
  expect([star.source, box.rewardStarImg.source, page.resetBtn.visible]).toEqual([SOCKET, LIT, true]);
  tap(page.treaGrp);
  expect((UILayerMgr.ins().getUILayer(Panel_QiXingLZResetTip) as QiXingLZResetTip).costLabel.text).toBe('100'); // the second one of the day
});

test('a star that the dial does not have is passed over', () => {
  const page = dial();
  tap(page.treaGrp);
  // One id below the dial's range and one above it: with both dropped the draw ends without a
  // turn.
  server.last('KaifuactivityExtractStarReq').reply({ starIdList: [0, 99] });
  play(page, 1);
  expect(page.resetBtn.visible).toBe(true);
});

test.each([
  ['tells its price only now', 0],
  ['costs more', 2],
])('an impatient finger pays for no draw that %s', (_, draws) => {
  setMoney(100_000);
  tell([5], draws);
  const page = dial();
  tap(page.treaGrp);
  tell([5], draws + 1);
  server.last('KaifuactivityExtractStarReq').reply({ starIdList: [] });
  // The reply is in but no time has passed, so the draw still counts as running although it
  // brought no star.
  tap(page.treaGrp);
  expect(sent('KaifuactivityExtractStarReq')).toBe(1);
  // After this short while the dial listens again, and the next tap is a second draw.
  play(page, 0.3);
  tap(page.treaGrp);
  expect(sent('KaifuactivityExtractStarReq')).toBe(2);
});

test('after a refusal the dial can be turned again', () => {
  const page = dial();
  tap(page.treaGrp);
  // Makes sure that the draw had hidden the button, so that its return below proves something.
  expect(page.resetBtn.visible).toBe(false);
  server.last('KaifuactivityExtractStarReq').refuse(9);
  expect(page.resetBtn.visible).toBe(true);
});

test('a box opens once enough stars are lit; before that a tap shows what it holds', () => {
  const page = dial();
  tap(part<{ rewardTouchGrp: never }>(page, 'rewardItem3').rewardTouchGrp);
  expect(server.last('KaifuactivityGetAwardReq').message).toMatchObject({ starCnt: 3 });
  tap(part<{ rewardTouchGrp: never }>(page, 'rewardItem4').rewardTouchGrp);
  expect(UILayerMgr.ins().getUILayer(Panel_QiXingLZPreviewUI)).toBeTruthy();
  // All seven named means none lit, so not even the first box may be opened.
  tell([1, 2, 3, 4, 5, 6, 7]);
  expect(SubQiXingLZMgr.ins().isCanDrawStarReward(1)).toBe(false);
});

test('while a star is on its way its box cannot be emptied yet, the others can', () => {
  const page = dial();
  tap(page.treaGrp);
  // The manager now counts four lit stars while the dial still shows three, which is why box 4
  // gives a preview and box 3 its reward.
  tell([4, 6, 7], 5);
  server.last('KaifuactivityExtractStarReq').reply({ starIdList: [2] });
  tap(part<{ rewardTouchGrp: never }>(page, 'rewardItem4').rewardTouchGrp);
  expect(UILayerMgr.ins().getUILayer(Panel_QiXingLZPreviewUI)).toBeTruthy();
  tap(part<{ rewardTouchGrp: never }>(page, 'rewardItem3').rewardTouchGrp);
  expect(server.last('KaifuactivityGetAwardReq').message).toMatchObject({ starCnt: 3 });
});

test('a draw that is too dear or has no price is not sent', () => {
  const page = dial();
  setMoney(0);
  vi.spyOn(SubQiXingLZCfg.ins(), 'getVoucherCount').mockReturnValue(0);
  tap(page.treaGrp);
  // The draw stops at the price, before the start of the game is told, so the list of messages is
  // empty.
  expect([tips, sentNames()]).toEqual([['元宝不足'], []]);
  // So many draws lie beyond the price table; the price becomes -1, and its label goes too.
  tell([4, 6, 7], 9999);
  tap(page.treaGrp);
  expect([sentNames(), page.costLabel.visible]).toEqual([[], false]);
});

test('a box is emptied once', () => {
  // Four stars missing leave three lit. The entry marks the box of two stars as emptied, so boxes
  // 1 and 3 can be opened, and box 4 lacks a star.
  server.push('QiXingLianZhuNty', { starList: [4, 5, 6, 7], starCntAward: [{ ck: 2, cv: 1 }] });
  dial();
  expect([1, 2, 3, 4].map((count) => SubQiXingLZMgr.ins().isCanDrawStarReward(count))).toEqual([true, false, true, false]);
});

test('a place in the race needs the draws of its band', () => {
  // Places 4 and 10 share a band and its 50 draws, 11 begins the next with 20, and 21 lies past
  // the last one.
  expect([1, 2, 4, 10, 11, 21].map((place) => SubQiXingRankCfg.ins().getRankLimit(place))).toEqual([200, 150, 50, 50, 20, 0]);
});
