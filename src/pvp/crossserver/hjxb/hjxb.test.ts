/*
 * Drives the event's panels through a simulated server and a clock that is advanced by hand.
 * Prizes and buffs are pushed as messages, the panel is opened, time or taps follow, and then the
 * visible state and the sent requests are compared. The wheel, the list of gains, the buffs and
 * the guide's question are covered.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, isOpen, openPanel } from '../../../../testing/client';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { inSeconds } from '../../../../testing/specialMaps';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { MsgTipMgr } from '../../../common/tip/MsgTipMgr';
import { MathUtil } from '../../../engine/MathUtil';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { DisplayEvent, Ev_Tap } from '../../../platform/events';
import type { HJXBBuffDetailedUI } from './HJXBBuffDetailedUI';
import type { HJXBGetRewardUI } from './HJXBGetRewardUI';
import { HJXBNpcConfirmUI } from './HJXBNpcConfirmUI';
import type { HJXBTreasureUI } from './HJXBTreasureUI';

beforeEach(() => {
  wearSampleSkins();
  enterTestScene();
});
/**
 * Counts the requests that HJXBTreasureUI sends when it closes; the tests expect exactly one per
 * opened chest.
 */
const ended = (): number => sent('KFLotteryEndReq');
/**
 * Pushes the prizes of a chest, three of each item, and must come before the panel opens, which
 * copies the list at its creation.
 */
const win = (...itemIds: number[]): void => server.push('KFLotteryStartNty', { itemList: itemIds.map((itemId) => ({ itemId, count: 3 })) });

// The mark makes one full round of 12 cells and goes on to the prize: 12 + 0 + 1 = 13 steps for
// the first cell, 12 + 11 + 1 = 24 for the last.
test.each([
  [0, 13],
  [11, 24],
])('the mark stops on the prize at place %i after %i steps, and then the prize is listed, whatever the next chest brings', (place, steps) => {
  // An upper bound of 11 belongs to the draw of the prize's place; other draws give 0, so the
  // filling is the same each time.
  vi.spyOn(MathUtil, 'randInRange').mockImplementation((_from, to) => (to === 11 ? place : 0));
  win(1002);
  const wheel = openPanel<HJXBTreasureUI>(Panel.Panel_HJXBTreasureUI, { boxId: 1018 });
  // Replaces the manager's list while the wheel runs; the list at the end must still hold 1002.
  win(1003);
  const cell = wheel.rewardCompList[place];
  expect(cell.cntLabel.text).toBe('3');
  // A step takes 100 milliseconds, so 20 before the end the mark must not yet be on the prize.
  Clock.ins().advance(steps * 100 - 20);
  const before = wheel.selImg.x === cell.x - 8 && wheel.selImg.y === cell.y - 8;
  Clock.ins().advance(20);
  const after = wheel.selImg.x === cell.x - 8 && wheel.selImg.y === cell.y - 8;
  // Outlasts the 500 milliseconds for which the panel stays after the run.
  Clock.ins().advance(520);
  const list = UILayerMgr.ins().getUILayer(Panel.Panel_TreasureGetRewardUI) as unknown as { rewardList: { itemId: number }[] };
  expect([before, after, wheel.closed, list.rewardList.map(({ itemId }) => itemId), ended()]).toEqual([false, true, true, [1002], 1]);
});

// Both cases leave the wheel without cells to show, so it closes at once; only the one with a
// prize opens a list.
test.each([
  ['a chest without a prize closes', 1018, [], false],
  ['the prize of an unknown chest is shown alone', 1, [1002], true],
])('%s', (_what, boxId, prizes, isListed) => {
  win(...prizes);
  openPanel(Panel.Panel_HJXBTreasureUI, { boxId });
  Clock.ins().advance(40);
  expect([isOpen(Panel.Panel_HJXBTreasureUI), isOpen(Panel.Panel_HJXBGetRewardUI), ended()]).toEqual([false, isListed, 1]);
});

test('a wheel that is left leaves nothing running', () => {
  win(1002);
  const wheel = openPanel<HJXBTreasureUI>(Panel.Panel_HJXBTreasureUI, { boxId: 1018 });
  Clock.ins().advance(300);
  wheel.close();
  // Longer than the longest show, 24 steps and the stay, 2900 milliseconds together, so a timer
  // left running would have opened the list.
  Clock.ins().advance(4000);
  expect([isOpen(Panel.Panel_TreasureGetRewardUI), ended()]).toEqual([false, 1]);
});

test('what a chest held is taken once, by itself after ten seconds', () => {
  const told = vi.spyOn(MsgTipMgr.ins(), 'addItemTip');
  const panel = openPanel<HJXBGetRewardUI>(Panel.Panel_HJXBGetRewardUI, { gainTipsNty: [{ itemId: 1002, count: 3 }] });
  panel.update(9.5);
  const before = [panel.tickLabel.text, panel.closed];
  // Goes on past ten seconds in three updates, to 10.5, 11.5 and 12.5, so that taking the items
  // twice would show as a second tip.
  for (let i = 0; i < 3; i++) panel.update(1);
  expect([before, panel.closed, told.mock.calls]).toEqual([['0', false], true, [[1002, 3]]]);
});

test('a buff is shown until it ends', () => {
  // The second buff ended a second ago, so its group has to be hidden while the first one's is
  // visible.
  const buffInfo = [
    { ck: 21, cv: inSeconds(30) },
    { ck: 22, cv: inSeconds(-1) },
    { ck: 23, cv: inSeconds(30) },
  ];
  server.push('KFBagInfoNty', { buffInfo });
  const panel = openPanel<HJXBBuffDetailedUI>(Panel.Panel_HJXBBuffDetailedUI);
  expect([panel.buffGrp1.visible, panel.buffGrp2.visible, panel.buffAddLabel1.text]).toEqual([true, false, '+10%']);
});

test.each([
  ['the player follows', (panel: HJXBNpcConfirmUI) => panel.confirmBtn, ['yes']],
  ['the player stays', (panel: HJXBNpcConfirmUI) => panel.cancelBtn, ['no']],
  ['a tap beside the buttons answers nothing', (panel: HJXBNpcConfirmUI) => panel, []],
])('a guide asks once: %s', (_what, part, answers) => {
  const heard = [] as string[];
  // Watches for logged errors too, since a tap must close the panel without any.
  const errors = vi.spyOn(console, 'error');
  const answer = (word: string) => (): void => void heard.push(word);
  const panel = openPanel<HJXBNpcConfirmUI>(Panel.Panel_HJXBNpcConfirmUI, HJXBNpcConfirmUI.toConfirmData(2, null, answer('yes'), answer('no')));
  part(panel).emit(new DisplayEvent(Ev_Tap, true));
  expect([heard, panel.closed, errors.mock.calls]).toEqual([answers, true, []]);
});
