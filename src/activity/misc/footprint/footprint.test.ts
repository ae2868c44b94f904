/*
 * Plays the panels against a test server and a clock moved by hand. The first test digs one cell
 * with the push on either side of the reply and expects the same end; the second buys digs up to
 * the limits of gold and offer. Each test starts from a new scene with the sample data prepared.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { setMoney, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { samples } from '../../../../testing/samples';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { SN } from '../../../boot/SN';
import { Panel_BuyFootPrintUI, Panel_FootPrintTreasureUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_ItemTap } from '../../../platform/events';
import type { BuyFootPrintUI } from './BuyFootPrintUI';
import { FootPrintRWItem_IR } from './FootPrintRWItem_IR';
import type { FootPrintTreasureItem_IR } from './FootPrintTreasureItem_IR';
import type { FootPrintTreasureUI } from './FootPrintTreasureUI';

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  samples[Panel_FootPrintTreasureUI]!.prepare!();
});
/**
 * One reward entry stands for one used dig, so with a total of 5 and one entry 4 digs are left.
 */
const tell = (reward: { ck: number; cv: number }[], buyCount = 12): void =>
  server.push('FootPrintTreasureNty', { buyCount, totalCount: 5, usedCount: reward.length, reward });
const digs = (): number => sent('FootPrintExcavateReq');

test.each([
  ['before the answer', true],
  ['after it', false],
])('a cell turns over once, whether the server tells of its treasure %s', (_when, tellsFirst) => {
  const panel = openPanel<FootPrintTreasureUI>(Panel_FootPrintTreasureUI);
  const list = panel.cellScroller.viewport!;
  panel.validateNow();
  const cell = (): FootPrintTreasureItem_IR => list.children[3] as FootPrintTreasureItem_IR;
  list.emit(Ev_ItemTap, 3);
  // A tap on the neighbour while the first dig is unanswered must not send a second one.
  list.emit(Ev_ItemTap, 4);
  if (tellsFirst) tell([{ ck: 3, cv: 5 }]);
  // Even when the treasure is already told, the cell stays covered until the reply.
  expect(cell().itemComp.alpha).toBe(0);
  server.last('FootPrintExcavateReq').reply();
  // This tap comes after the reply, and in the second case before the push; it must be ignored as
  // well.
  list.emit(Ev_ItemTap, 3);
  if (!tellsFirst) tell([{ ck: 3, cv: 5 }]);
  // 100 ms is less than the first half turn of 180 ms, so the item is still hidden.
  Clock.ins().advance(100);
  expect([digs(), cell().itemComp.alpha]).toEqual([1, 0]);
  Clock.ins().advance(1500);
  expect([cell().itemComp.alpha, cell().overturnGrp.visible]).toEqual([1, false]);
  // Telling the same treasure again must leave the cell at rest instead of turning it once more.
  tell([{ ck: 3, cv: 5 }]);
  expect([cell().itemComp.alpha, panel.leftLabel.text]).toEqual([1, '4']);
  const found = rowsOf(panel.rewardScroller, FootPrintRWItem_IR).filter(({ gotImg }) => gotImg?.visible);
  expect(found.map(({ data }) => data.id)).toEqual([5]);
});

test('digs are sold as far as the gold and the offer reach', () => {
  setMoney(145);
  const panel = openPanel<BuyFootPrintUI>(Panel_BuyFootPrintUI);
  tap(panel.add50Btn!);
  // A dig costs 20 here: 7 make 140, while an eighth would need 160 of the 145 gold.
  expect([panel.countLabel.text, panel.costLabel.text]).toEqual(['7', 'x140']);
  // 7 less 10 stops at 1, not at 0 or below.
  tap(panel.del10Btn!);
  expect(panel.countLabel.text).toBe('1');
  tap(panel.confirmBtn);
  // The second tap comes before the reply and must not buy again.
  tap(panel.confirmBtn);
  expect(sent('FootPrintBuyCountReq')).toBe(1);
  server.last('FootPrintBuyCountReq').reply();
  expect([tips.at(-1), panel.closed]).toEqual([`${SN.GS('get_footprint_count')}*1`, true]);
  // With nothing left on offer a tip appears, and the number of requests stays at 1.
  tell([], 0);
  tap(openPanel<BuyFootPrintUI>(Panel_BuyFootPrintUI).confirmBtn);
  expect([tips.at(-1), sent('FootPrintBuyCountReq')]).toEqual([SN.GS('fttr_cant_exit_buy'), 1]);
});
