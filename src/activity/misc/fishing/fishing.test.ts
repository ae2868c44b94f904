import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { question, sentNames, setMoney, tap } from '../../../../testing/overlays';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { NetTimer } from '../../../app/NetTimer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { SN } from '../../../boot/SN';
import { BagType_Main } from '../../../common/item/itemTypes';
import { DAY, HOUR } from '../../../common/timeUnits';
import type { Messages } from '../../../ids/messages';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import type { List } from '../../../platform/ui/controls';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { PlayActivityCfg } from '../../../task/play/PlayActivityCfg';
import type { FishActivityRankUI } from './FishActivityRankUI';
import type { FishActivityUI } from './FishActivityUI';
import type { FishAutoUI } from './FishAutoUI';
import { Area_Blue, Area_Green, FishCfg } from './FishCfg';
import { FishMgr } from './FishMgr';
import { fishRecharge } from './fishRecharge';
import { FishUtil } from './FishUtil';

const fished = (count: number, buyCount = 0): void =>
  server.push('FishingActivityPersonalNty', { count, buyCount, totalCount: count, score: 0, recharge: 0, ids: [] });
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  server.push('FishingActivityInfoNty', { isStart: 1 });
  setMoney(1000);
  FishMgr.autoFishType = 1;
});

test('a place wins what the first band at or below it wins, and the last band is for all others', () => {
  expect([1, 7, 10, 20, 99].map((rank) => FishCfg.ins().getRankReward(rank))).toEqual(
    [1, 10, 10, 20, 20].map((row) => SN.CNFVAL('fishing_activity_rank', row, 'reward')),
  );
});

test('the ranking has twenty places, whoever fishes', () => {
  const panel = openPanel<FishActivityRankUI>(Panel.Panel_FishActivityRankUI);
  server.last('ViewFishingActivityRankReq').reply({ ranks: [{ name: '云中鹤', rank: 1, score: 80 }], myRank: 0, myScore: 0 });
  const { dp } = panel.rankScroller.viewport as List<Messages['FishingScoreRankInfo']>;
  expect([dp!.length, ...[0, 19].map((i) => dp!.getItemAt(i)?.name)]).toEqual([20, '云中鹤', '虚位以待']);
});

test('one more fishing is sold for gold, first of all to who has it', () => {
  const short = vi.spyOn(VipUtil, 'openGoldNotEnougthTip').mockImplementation(() => {});
  fished(0, 10);
  setMoney(0);
  FishUtil.buyCount();
  expect([short.mock.calls.length, tips]).toEqual([1, []]);
  setMoney(1000);
  FishUtil.buyCount();
  expect(tips).toEqual([SN.GS('fish_buy_count_max')]);
  fished(0, 9);
  FishUtil.buyCount();
  tap(question().confirmBtn);
  expect(sentNames().at(-1)).toBe('BuyFishingActivityCountReq');
});

test('a rod is cast and pulled once each; better fish bite in the green water, and more for a good pull', () => {
  expect([Area_Blue, Area_Green].map((area) => FishUtil.toRate(2, area, 1))).toEqual([33, 67]);
  fished(0);
  const panel = openPanel<FishActivityUI>(Panel.Panel_FishActivityUI);
  const pass = (seconds: number): void => {
    Clock.ins().advance(seconds * 1000);
    panel.update(seconds);
  };
  pass(0);
  for (let i = 0; i < 2; i++) tap(panel.fishBtn);
  expect(sent('StartFishingActivityReq')).toBe(1);
  server.last('StartFishingActivityReq').reply({});
  tap(panel.fishBtn); // still meant for the cast
  expect(sent('EndFishingActivityReq')).toBe(0);
  pass(0.625); // the mark stands in the middle
  for (let i = 0; i < 2; i++) tap(panel.fishBtn);
  expect(server.last('EndFishingActivityReq').message.rate).toBe(33);
  server.last('EndFishingActivityReq').reply({ fishId: 1 });
  pass(0);
  expect([panel.catchGrp.visible, panel.barGrp.visible, panel.fishBtn.label]).toEqual([true, false, SN.GS('fish_cast')]);
  pass(0.3);
  tap(panel.fishBtn);
  server.last('StartFishingActivityReq').reply({});
  pass(0);
  pass(0.3);
  tap(panel.fishBtn);
  server.last('EndFishingActivityReq').refuse(9); // the server knows of no rod in the water
  panel.update(0);
  expect(panel.fishBtn.label).toBe(SN.GS('fish_cast'));
});

test('fishing by itself ends with the fishings, on a refusal and with its panel', () => {
  const casts = (): number => sent('StartFishingActivityReq');
  const open = (): FishAutoUI => openPanel<FishAutoUI>(Panel.Panel_FishAutoUI, { area: Area_Blue });
  fished(9);
  const panel = open();
  tap(panel.startBtn);
  fished(10);
  server.last('StartFishingActivityReq').reply({});
  Clock.ins().advance(1000);
  server.last('EndFishingActivityReq').reply({ fishId: 2 });
  Clock.ins().advance(5000);
  expect([casts(), panel.startBtn.label, panel.rewardScroller.viewport !== null]).toEqual([1, SN.GS('fish_auto_start'), true]);
  fished(5);
  tap(panel.startBtn);
  server.last('StartFishingActivityReq').refuse();
  expect(panel.startBtn.label).toBe(SN.GS('fish_auto_start'));
  tap(panel.startBtn);
  panel.close();
  server.last('StartFishingActivityReq').reply({});
  Clock.ins().advance(5000);
  expect(sent('EndFishingActivityReq')).toBe(1);
});

test.each([
  { rod: 1, tickets: 0, gold: 0, asks: false, casts: [{ isBuy: false, useGold: false }] },
  { rod: 3, tickets: 3, gold: 0, asks: false, casts: [{ isBuy: true, useGold: false }] },
  { rod: 3, tickets: 2, gold: 50, asks: true, casts: [{ isBuy: true, useGold: true }] },
  { rod: 3, tickets: 2, gold: 49, asks: true, casts: [] },
])('rod $rod with $tickets tickets and $gold gold: asks $asks, casts $casts', ({ rod, tickets, gold, asks, casts }) => {
  server.push('BagInfoNty', { bagType: BagType_Main, items: [{ id: 1, itemId: 26_001, count: tickets }] });
  setMoney(gold);
  fished(11, 2);
  FishMgr.autoFishType = rod;
  const panel = openPanel<FishActivityUI>(Panel.Panel_FishActivityUI);
  expect(panel.leftLabel.text).toBe('1');
  tap(panel.fishBtn);
  expect(!!question()).toBe(asks);
  if (asks) tap(question().confirmBtn);
  expect(server.sent.filter(({ name }) => name === 'StartFishingActivityReq').map(({ message }) => message)).toMatchObject(casts);
});

test('nobody fishes on a day without the event, and its ranking closes on Sunday evening', () => {
  const panel = openPanel<FishActivityUI>(Panel.Panel_FishActivityUI);
  vi.spyOn(PlayActivityCfg.ins(), 'getWeek').mockReturnValue([]);
  tap(panel.fishBtn);
  expect([tips, sentNames().includes('StartFishingActivityReq')]).toEqual([[SN.GS('fish_act_was_end')], false]);
  const timer = NetTimer.ins();
  const monday = timer.getTotayZeroPointServerTime() - (timer.getServerTime_Day() - 1) * DAY;
  const ends = [0, 3, 6].map((day) => {
    timer.setServerTime(monday + day * DAY + 60);
    return FishUtil.getRankEndTime() - monday;
  });
  expect(ends).toEqual(Array(3).fill(6 * DAY + 22 * HOUR));
});

test.each([
  { mayPay: false, tickets: 3, gold: 50, asks: false, byGold: [false] },
  { mayPay: false, tickets: 2, gold: 50, asks: true, byGold: [true] },
  { mayPay: false, tickets: 2, gold: 49, asks: false, byGold: [] },
  { mayPay: true, tickets: 3, gold: 50, asks: false, byGold: [false] },
  { mayPay: true, tickets: 2, gold: 50, asks: false, byGold: [true] },
])('fishing by itself with $tickets tickets and $gold gold, gold ticked: $mayPay, pays gold: $byGold', ({ mayPay, tickets, gold, asks, byGold }) => {
  server.push('BagInfoNty', { bagType: BagType_Main, items: [{ id: 1, itemId: 26_001, count: tickets }] });
  setMoney(gold);
  fished(5);
  FishMgr.autoFishType = 3;
  const panel = openPanel<FishAutoUI>(Panel.Panel_FishAutoUI, { area: Area_Blue });
  if (mayPay) tap(panel.ticketBtn);
  tap(panel.startBtn);
  const casts = (): boolean[] => server.sent.filter(({ name }) => name === 'StartFishingActivityReq').map(({ message }) => message.useGold);
  expect(!!question()).toBe(asks); // as the hand does
  if (asks) tap(question().confirmBtn);
  expect(casts()).toEqual(byGold);
});

test('fishing by itself asks before it buys more fishings, ends with a no, and rests behind another panel', () => {
  const spent = (): number => sent('BuyFishingActivityCountReq');
  const start = (): void => tap(panel.startBtn);
  fished(10);
  FishMgr.isAutoByBait = true;
  const panel = openPanel<FishAutoUI>(Panel.Panel_FishAutoUI, { area: Area_Blue });
  start();
  tap(question().cancelBtn);
  expect([spent(), panel.startBtn.label]).toEqual([0, SN.GS('fish_auto_start')]);
  start();
  tap(question().confirmBtn);
  expect(spent()).toBe(1);
  openPanel(Panel.Panel_BagUI);
  fished(10, 1);
  server.last('BuyFishingActivityCountReq').reply({});
  Clock.ins().advance(5000);
  expect(sentNames()).not.toContain('StartFishingActivityReq');
  UILayerMgr.ins().releaseUILayerById(Panel.Panel_BagUI);
  Clock.ins().advance(1000);
  expect(sentNames()).toContain('StartFishingActivityReq');
});

test('recharging while the fishing lasts is rewarded once', () => {
  server.push('FishingActivityPersonalNty', { recharge: 30, ids: [1] });
  expect([1, 2, 3].map(fishRecharge.state)).toEqual(['taken', 'ready', 'locked']);
});

test('the rewards for recharging stay open while activities come and go', () => {
  const panel = openPanel(Panel.Panel_FishActivityRechUI);
  runActivities();
  expect(panel.closed).toBe(false);
});
