/*
 * Checks the weekend's board game, its step arithmetic, ranking, packs and gift page against a
 * simulated server. The tests push messages, answer or refuse requests by hand and move `Clock` on
 * themselves, so a walk can be looked at halfway. The board tests share a hub that is opened on
 * cell 22 after 16 steps with 100 gold. Bag counts and the payment call are mocked where a test
 * depends on them.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { question, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { samples } from '../../../../testing/samples';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { FuncMgr } from '../../../app/FuncMgr';
import { NetTimer } from '../../../app/NetTimer';
import { PlatformUtil } from '../../../boot/PlatformUtil';
import { SN } from '../../../boot/SN';
import { BagMgr } from '../../../common/item/BagMgr';
import { AttrType_Gold } from '../../../ids/attrTypes';
import { Badge } from '../../../ids/badges';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Tween } from '../../../platform/Tween';
import { RoleMgr } from '../../../role/RoleMgr';
import { doubleStepsLeft, nextTarget } from './doubleSteps';
import { SubWMGiftItem, type SubWMGiftUI } from './SubWMGiftUI';
import type { SubWMMonopolyUI } from './SubWMMonopolyUI';
import { WeekendGiftCfg } from './WeekendGiftCfg';
import { type SubWeekendGiftUI, WeekendGiftRewardItem_IR } from './SubWeekendGiftUI';
import { Tab_Board, Tab_Gifts } from './values';
import type { WeekActivityUI } from './WeekActivityUI';
import { WeekendMonopolyMgr } from './WeekendMonopolyMgr';
import type { WeekendMonopolyUI } from './WeekendMonopolyUI';

/**
 * One entry for each of the 24 cells, all with the same content, so the tests depend on positions
 * and not on what a cell gives.
 */
const cfgIds = Array.from({ length: 24 }, () => 1);
/**
 * Counts the throws sent so far in the test, so the expectations below are running totals.
 */
const thrown = (): number => sent('WeekendZilThrowReq');
const setGold = (gold: number): void => RoleMgr.ins().setAttrs([{ ck: AttrType_Gold, cv: gold }]);
const text = (key: string): string => SN.GS(`weekendmonopoly_${key}`);

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
});

describe('the board', () => {
  // There are no free throws unless a test asks for them, so a throw has to be covered by gold.
  const place = (site: number, step: number, loop = 0, freeCount = 0): void =>
    server.push('WeekendZilNty', { site, step, loop, freeCount, cfgIds, specials: [] });
  /** As the server does it: the board comes first. */
  const answer = (point: number, site: number, step: number, loop = 0): void => {
    // The push gives the manager the final position before the reply says how the piece gets
    // there. The board must therefore not move the piece on the push alone.
    place(site, step, loop);
    server.last('WeekendZilThrowReq').reply({ point, site, step, loop });
  };
  let hub: WeekendMonopolyUI;
  let board: SubWMMonopolyUI;
  beforeEach(() => {
    samples[Panel.Panel_WeekendMonopolyUI]!.prepare!();
    setGold(100);
    // The hub opens after this push, so the board starts out from cell 22 and shows 16 steps.
    place(22, 16);
    hub = openPanel<WeekendMonopolyUI>(Panel.Panel_WeekendMonopolyUI);
    board = hub._subLayers.get(Tab_Board) as SubWMMonopolyUI;
  });

  test('lets the piece walk round the start to where the server has it, and counts each step', () => {
    const at = (): number[] => [board.headGrp.x, board.headGrp.y];
    const before = board.headGrp.x;
    tap(board.throwBtn);
    // A throw of 4 from cell 22 passes 23, 0 and 1 and ends on 2, which completes a round.
    answer(4, 2, 20, 1);
    // The manager already knows cell 2 and 20 steps, but what is on show still has the old place
    // and count.
    expect([board.headGrp.x, board.stepLab.text]).toEqual([before, '16/20']);
    // The die rolls for 900 ms, so after 300 a second throw is turned down with the message for
    // throwing.
    Clock.ins().advance(300);
    tap(board.throwBtn);
    expect(tips.at(-1)).toBe(text('throwing'));
    // Now 1300 ms have passed: 900 for the die and 400 of walking. At 260 ms a cell one step is
    // complete, hence 17/20, and a jump is turned down because the piece walks.
    Clock.ins().advance(1000);
    tap(board.jumpBtn);
    expect([thrown(), tips.at(-1), board.stepLab.text]).toEqual([1, text('walking'), '17/20']);
    // At 2500 ms the four steps, 1040 ms after the roll, are over. Step 20 is itself a target, so
    // the stretch of double rewards begins.
    Clock.ins().advance(1200);
    expect([board.stepLab.text, board.doubleGrp.visible]).toEqual(['20/20', true]);
    // Cell 2 lies two cell distances of 82 to the right of the start.
    expect(at()[0]).toBe(board.itemGrpList[0].x + 2 * 82);
    // The item pictures are numbered fields, which the cast makes reachable by a computed name.
    // The start keeps its picture although the piece went over it; cells 1 and 2 lose theirs, and
    // cell 3 still has its own.
    const [start, passed, here, next] = [0, 1, 2, 3].map(
      (cell) => (board as never as Record<string, { visible: boolean }>)[`itemImg${cell}`]!.visible,
    );
    expect([start, passed, here, next]).toEqual([true, false, false, true]);
  });
  test('can be used again after a refusal, and sends nothing that the gold does not cover', () => {
    tap(board.throwBtn);
    // A refusal has to end the waiting state, or the next tap would send nothing and the count
    // would stay at 1.
    server.last('WeekendZilThrowReq').refuse();
    tap(board.throwBtn);
    expect(thrown()).toBe(2);
    server.last('WeekendZilThrowReq').refuse();
    // A throw costs more than 19 gold, so the tap must stop before a request goes out.
    setGold(19);
    tap(board.throwBtn);
    expect(thrown()).toBe(2);
  });
  test('throws by itself until the player looks at something else', () => {
    tap(board.autoThrowGrp);
    // Confirming sends the first throw. The roll of 900 ms and one step of 260 ms fit into the
    // 3000 ms below, so a second throw follows by itself.
    tap(question().confirmBtn);
    answer(1, 23, 17);
    Clock.ins().advance(3000);
    expect([thrown(), board.autoThrowImg.visible]).toEqual([2, true]);
    // The second throw is still unanswered here. Its reply arrives after the tab has changed and
    // must not set off a third.
    hub.selTab(Tab_Gifts);
    answer(1, 0, 18, 1);
    Clock.ins().advance(5000);
    expect([thrown(), board.autoThrowImg.visible]).toEqual([2, false]);
  });
  test('who flies to the start from there goes all the way round, and the cells light up one after another', () => {
    const lit = (cell: number): number => (board as never as Record<string, { alpha: number }>)[`itemImg${cell}`]!.alpha;
    // The piece stands on the start after 24 steps, and the jump ends there as well. Equal cells
    // have to mean a whole round of 24 steps, not a walk of none.
    place(0, 24, 1);
    tap(board.jumpBtn);
    server.last('WeekendZilJumpReq').reply({ site: 0, step: 48, loop: 2 });
    // The manager takes over the new round with the reply, long before the piece has finished its
    // walk.
    expect(WeekendMonopolyMgr.ins().getLoop()).toBe(2);
    // Twelve cells at 260 ms bring the count from 24 to 36, with 100 ms to spare. The piece is
    // then half way round, to the right of the start.
    Clock.ins().advance(12 * 260 + 100);
    expect([board.headGrp.x > board.itemGrpList[0].x, board.stepLab.text]).toEqual([true, '36/60']);
    // This is 400 ms after the last step. Cells follow each other at 40 ms and take 200 ms to
    // appear: cell 0 is done, while cell 23 starts at 23 × 40 = 920 ms.
    Clock.ins().advance(12 * 260 + 300);
    expect([board.stepLab.text, lit(0), lit(23)]).toEqual(['48/60', 1, 0]);
    // At 1400 ms after the walk, cell 23 has had its 920 + 200 ms.
    Clock.ins().advance(1000);
    expect(lit(23)).toBe(1);
  });
  test('a refusal that comes when the board is closed moves nothing any more', () => {
    tap(board.throwBtn);
    hub.close();
    // The request outlives the panel, so its refusal reaches a board that is closed and must not
    // start a tween there.
    server.last('WeekendZilThrowReq').refuse();
    expect(Tween.isTweening(board.headGrp)).toBe(false);
  });
  test('a chosen face takes an item and does not roll', () => {
    // Without an item for it, tapping a face sends no throw.
    const dice = vi.spyOn(BagMgr.ins(), 'getItemCountByItemId').mockReturnValue(0);
    tap(board.diceGrp);
    tap(board.diceImgList[0]);
    expect(thrown()).toBe(0);
    dice.mockReturnValue(1);
    tap(board.diceImgList[0]);
    // The first picture, index 0, asks for a 1.
    expect(server.last('WeekendZilThrowReq').message).toMatchObject({ point: 1 });
    answer(1, 23, 17);
    // 300 ms are enough for one cell of 260 ms. If the die rolled for its 900 ms first, the count
    // would still be 16/20.
    Clock.ins().advance(300);
    expect(board.stepLab.text).toBe('17/20');
  });
  test('a jump takes gold only while there is no item for it', () => {
    const held = vi.spyOn(BagMgr.ins(), 'getItemCountByItemId');
    // Each request is refused so that the next tap is free to send. With no item the cost type is
    // 3, gold; with one item it is 1.
    const costTypes = [0, 1].map((count) => {
      held.mockReturnValue(count);
      tap(board.jumpBtn);
      server.last('WeekendZilJumpReq').refuse();
      return server.last('WeekendZilJumpReq').message.costType;
    });
    expect(costTypes).toEqual([3, 1]);
  });
  test('closes when the weekend is over', () => {
    // An end equal to the present server time already counts as over.
    server.push('WeekendZilActivityInfoNty', { startTime: 1, endTime: NetTimer.ins().getServerTime() });
    expect(hub.closed).toBe(true);
  });
  test('a reward for rounds has a badge until it is taken', () => {
    DotMgr.ins().initDotTree();
    const isLit = (): boolean => DotMgr.ins().isDotActive(Badge.WeekendMonopoly);
    expect(isLit()).toBe(false);
    // One completed round reaches the reward whose id is 1, as the ids of these rewards are
    // numbers of rounds.
    place(2, 26, 1);
    expect(isLit()).toBe(true);
    server.push('WeekendZilGiftRewardNty', { rewardIds: [1] });
    expect(isLit()).toBe(false);
  });
});

// Columns are steps, next target and double steps left, for targets 20 and 60 and a stretch of 6.
// At 25 steps the last target reached is 20, so 20 + 6 - 25 = 1 is left. At 61 the multiple of 60
// counts: 60 + 6 - 61 = 5.
test.each([
  [0, 20, 0],
  [20, 20, 6],
  [25, 60, 1],
  [26, 60, 0],
  [61, 60, 5],
  [120, 60, 6],
])('after %i steps the next target is %i, and %i steps bring double rewards', (step, target, left) => {
  expect([nextTarget([20, 60], step), doubleStepsLeft([20, 60], 6, step)]).toEqual([target, left]);
});

test('several places that win the same stand in one row, without a player', () => {
  WeekendMonopolyMgr.ins().afterRank({ ranks: [{ rank: 2, name: '云中鹤', loop: 9, roleId: 5 }], myRank: 0, first: null as never });
  const mgr = WeekendMonopolyMgr.ins();
  // An empty object matches whatever object comes, so place 3 just needs a row. The row for place
  // 10 reaches back to place 4.
  expect([2, 3, 10].map((row) => mgr.getRankInfoForList(row))).toMatchObject([{ name: '云中鹤', loop: 9 }, {}, { preRank: 4 }]);
});

test('money pays for the packs beside the board, whatever gold the role has; what is sold out keeps its place', () => {
  samples[Panel.Panel_WeekendMonopolyUI]!.prepare!();
  // `ck` is the pack and `cv` how many can still be bought. Pack 1 is not in the list and counts
  // as sold out, yet it stays ahead of pack 2.
  server.push('WeekendZilGiftRewardNty', { rewardIds: [], gifts: [{ ck: 2, cv: 1 }] });
  setGold(0);
  // Replaces the payment call, so the test can see the order without starting one.
  const pay = vi.spyOn(PlatformUtil, 'simulatorRecharge').mockReturnValue();
  const hub = openPanel<WeekendMonopolyUI>(Panel.Panel_WeekendMonopolyUI, { tabType: Tab_Gifts });
  const rows = rowsOf((hub._subLayers.get(Tab_Gifts) as SubWMGiftUI).rewardScroller, SubWMGiftItem);
  expect(rows.map(({ data, buyBtn, gotImg }) => [data.id, buyBtn.visible, gotImg.visible])).toEqual([
    [1, false, true],
    [2, true, false],
  ]);
  tap(rows[1]!.buyBtn);
  expect(pay).toHaveBeenCalledWith(23502, undefined, expect.anything());
});

test('packs of the weekend: a free one costs nothing, those that are sold out come last', () => {
  samples[Panel.Panel_WeekActivityUI]!.prepare!();
  setGold(0);
  // Pack 2 has none left and moves behind pack 3; pack 1 is free and offers the draw button
  // instead of the buy button.
  server.push('WeekendGiftNty', {
    infos: [
      { ck: 1, cv: 1 },
      { ck: 2, cv: 0 },
      { ck: 3, cv: 2 },
    ],
  });
  const page = [...openPanel<WeekActivityUI>(Panel.Panel_WeekActivityUI)._subLayers.values()][0] as SubWeekendGiftUI;
  const rows = rowsOf(page.rewardScroller, WeekendGiftRewardItem_IR);
  expect(rows.map(({ data, drawBtn, buyBtn, gotImg }) => [data.id, drawBtn.visible, buyBtn.visible, gotImg.visible])).toEqual([
    [1, true, false, false],
    [3, false, true, false],
    [2, false, false, true],
  ]);
  const claims = (): number => sent('ActivityGetReq');
  // A pack that costs something sends no claim when the role has no gold.
  tap(rows[1]!.buyBtn);
  expect(claims()).toBe(0);
  // The second tap comes before the answer, so it must not send a second claim.
  tap(rows[0]!.drawBtn);
  tap(rows[0]!.drawBtn);
  expect(claims()).toBe(1);
  const order = vi.spyOn(PlatformUtil, 'simulatorRecharge').mockReturnValue();
  vi.spyOn(WeekendGiftCfg.ins(), 'getRechargeId').mockReturnValue(24_000);
  // The push arrives before the reply to the claim. The first row now shows pack 3, so it has to
  // follow its new data and not the pack it was tapped for.
  server.push('WeekendGiftNty', { infos: [{ ck: 3, cv: 2 }] });
  server.last('ActivityGetReq').reply();
  tap(rows[0]!.buyBtn); // the pack that has moved up costs money
  expect([rows[0]!.data.id, order.mock.calls]).toEqual([3, []]);
  // Where recharging cannot be shown, the paid pack disappears with the next push, which leaves
  // the list empty.
  vi.spyOn(PlatformUtil, 'canShowRecharge').mockReturnValue(false);
  server.push('WeekendGiftNty', { infos: [{ ck: 3, cv: 2 }] });
  expect(rowsOf(page.rewardScroller, WeekendGiftRewardItem_IR)).toEqual([]);
});
