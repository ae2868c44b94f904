/*
 * Tests the online draws from the table up to the panel, and the buying of a gift with draws.
 * State comes in as server pushes, and time moves only when a test moves it. The panel tests then
 * tap real buttons and look at the requests sent and at what is visible.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { setMoney, shown, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { samples } from '../../../../testing/samples';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { NetTimer } from '../../../app/NetTimer';
import { DotMgr } from '../../../app/dot/DotMgr';
import type { ItemCell } from '../../../common/item/ItemCell';
import { Badge } from '../../../ids/badges';
import { Panel_LotteryGiftUI, Panel_NewPeopleTreasureUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { LotteryGiftItem_IR, type LotteryGiftUI } from './LotteryGiftUI';
import { NewPeopleTreasureCfg } from './NewPeopleTreasureCfg';
import { NewPeopleTreasureMgr } from './NewPeopleTreasureMgr';
import type { NewPeopleTreasureUI } from './NewPeopleTreasureUI';

beforeEach(() => {
  enterTestScene();
  DotMgr.ins().initDotTree();
});
/**
 * Times are in minutes and counts add up: 10 is reached at 600 seconds and brings 1 draw, 30 at
 * 1800 seconds and brings 2 more, which makes 3.
 */
const setUp = (): void =>
  IntfcProxy.getCnfMgr().registerTables({ newcomer_lottry_count: { 1: { time: 10, count: 1 }, 2: { time: 30, count: 2 } } } as never);

// Both sides of each threshold are tried. After the last one the next time stays at 1800, so there
// is nothing left to wait for.
test.each([
  [599, 0, 600],
  [600, 1, 1800],
  [1799, 1, 1800],
  [1800, 3, 1800],
])('%i seconds online bring %i draws, and the next ones come at %i', (online, draws, next) => {
  setUp();
  expect([NewPeopleTreasureCfg.ins().getCount(online), NewPeopleTreasureCfg.ins().getNextTime(online)]).toEqual([draws, next]);
});

test('the badge lights by itself when time brings a draw', () => {
  setUp();
  // With 590 seconds online, the first draw at 600 is ten seconds away.
  server.push('NewcomerLottryNty', { clientStarTime: NetTimer.ins().getServerTime(), onlineTime: 590 });
  const isLit = (): boolean => DotMgr.ins().isDotActive(Badge.NewPeopleTreasure);
  expect([isLit(), NewPeopleTreasureMgr.ins().getCount()]).toEqual([false, 0]);
  // The count is worked out from the server time while the timer runs on Clock, so both must move
  // by the same ten seconds. Moving Clock alone would fire the timer with the count still at 0.
  NetTimer.ins().setServerTime(NetTimer.ins().getServerTime() + 10);
  Clock.ins().advance(10_000);
  expect([isLit(), NewPeopleTreasureMgr.ins().getCount()]).toEqual([true, 1]);
});

test('a draw is made once, ends on its prize, and only then marks it as won', () => {
  wearSampleSkins();
  const tell = (totalCount: number, gotIds: number[]): void =>
    server.push('NewcomerLottryNty', { clientStarTime: NetTimer.ins().getServerTime(), onlineTime: 1000, totalCount, gotIds });
  tell(0, []);
  const panel = openPanel<NewPeopleTreasureUI>(Panel_NewPeopleTreasureUI);
  const prize = Reflect.get(panel, 'rewardComp2') as ItemCell;
  tap(panel.treasureBtn);
  // The second tap falls into the running draw and must not send another request.
  tap(panel.treasureBtn);
  // The push comes before the reply here. By now the manager already names the place after this
  // one, so the panel must use the place it took at the tap, and prize 2 must stay unmarked until
  // the wheel rests.
  tell(1, [2]);
  server.last('NewcomerLottryReq').reply();
  expect([sent('NewcomerLottryReq'), prize.gotImg?.visible]).toEqual([1, false]);
  Clock.ins().advance(2000);
  const { x, width } = panel.selImg;
  // The centre of the frame must lie on the centre of prize 2. The label reads 1 because one of
  // two earned draws is used.
  expect([x + width / 2, prize.gotImg?.visible, panel.countLabel.text]).toEqual([prize.x + prize.width / 2, true, '1']);
});

test('the draws for new players end with their third day', () => {
  // Day 3 is the last open day and day 4 the first closed one; no draw is used, so the day alone
  // decides.
  const isOpen = [3, 4].map((createDays) => {
    server.push('CreateTimeNty', { createDays, loginDays: 1 });
    return NewPeopleTreasureMgr.ins().isOpen();
  });
  expect(isOpen).toEqual([true, false]);
});

test('a gift with draws is bought once, by who has the gold', () => {
  wearSampleSkins();
  samples[Panel_LotteryGiftUI]!.prepare!();
  const [first, second] = rowsOf(openPanel<LotteryGiftUI>(Panel_LotteryGiftUI).giftScroller, LotteryGiftItem_IR);
  expect(shown(first!.buyBtn, second!.buyBtn)).toEqual([true, false]);
  // The price is 180: with 179 the tap sends nothing, with exactly 180 it sends one request.
  const buys = [179, 180].map((gold) => {
    setMoney(gold);
    tap(first!.buyBtn);
    return sent('BuyLotteryGiftReq');
  });
  expect(buys).toEqual([0, 1]);
});
