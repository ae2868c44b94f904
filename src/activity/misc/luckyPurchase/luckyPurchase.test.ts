/*
 * Plays the lucky purchase through its real panels against a test server: buying, the log, and the
 * rewards for recharging and buying. Each test opens a panel, answers or pushes messages through
 * server, and then checks the texts, buttons and dots that result. The scene, skins and sample
 * data are set up anew before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { setMoney, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { samples } from '../../../../testing/samples';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { NetTimer } from '../../../app/NetTimer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { SN } from '../../../boot/SN';
import { Dot_LPN_BuyReward_canGetAward, Dot_LPN_RechargeReward_canGetAward } from '../../../dot/rules/luckyPurchase';
import { Panel_LuckyPurchaseNewLogUI, Panel_LuckyPurchaseNewUI, Panel_TreasureGetRewardUI } from '../../../ids/panels';
import { LuckyPurchaseNewLogItem, type LuckyPurchaseNewLogUI } from './LuckyPurchaseNewLogUI';
import type { LuckyPurchaseNewUI } from './LuckyPurchaseNewUI';
import { SubLPNRechargeItem_IR, type SubLPNRechargeRewardUI } from './purchaseRewards';
import type { SubLuckyPurchaseNewUI } from './SubLuckyPurchaseNewUI';

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  samples[Panel_LuckyPurchaseNewUI]!.prepare!();
});
/**
 * Finds the page of a tab by its id in the opened panel. The cast is unchecked, so the caller has
 * to name the page type that belongs to tabType.
 */
const open = <Page>(tabType: number): Page =>
  openPanel<LuckyPurchaseNewUI>(Panel_LuckyPurchaseNewUI, { tabType })._subLayers.get(tabType) as never as Page;

test('a purchase needs its gold, is sent once, and lists what it brings', () => {
  const page = open<SubLuckyPurchaseNewUI>(597);
  const buys = (): number => sent('WonderfulLuckyBuyReq');
  // 199 gold is short of the first batch's price, so the tap must send nothing; 1000 is enough.
  setMoney(199);
  tap(page.buyBtnList[0]);
  expect(buys()).toBe(0);
  setMoney(1000);
  tap(page.buyBtnList[0]);
  // The second tap comes before the reply to the first, and must not send another request.
  tap(page.buyBtnList[0]);
  expect(buys()).toBe(1);
  server.last('WonderfulLuckyBuyReq').reply({ itemList: [{ itemId: 1001, count: 10 }] });
  expect(UILayerMgr.ins().hasUILayer(Panel_TreasureGetRewardUI)).toBe(true);
});

test('the log ends with the winner, whose name stays what it is', () => {
  const log = openPanel<LuckyPurchaseNewLogUI>(Panel_LuckyPurchaseNewLogUI);
  // The name looks like a placeholder of the text template. It has to come out unchanged, with 10
  // and 12 filled in only where the template asks for them.
  const logs = [{ roleName: 'PARAM2', personalTotalBuyCount: 10, personTotalIntergral: 12 }];
  // The winner's name looks like a tag, and must appear as plain characters instead of being read
  // as markup.
  server.last('WonderfulLuckyBuyLinkReq').reply({ logs, LuckBuyBigAwardLog: { name: '<b>', itemDict: { ck: 1008, cv: 1 } } });
  const [purchase, winner] = rowsOf(log.logScroller, LuckyPurchaseNewLogItem).map(({ descLabel }) => descLabel.text);
  expect([purchase, winner]).toEqual(['PARAM2累计购买10次，获得12积分', expect.stringContaining('<b>')]);
  const again = openPanel<LuckyPurchaseNewLogUI>(Panel_LuckyPurchaseNewLogUI);
  // This reply has no winner, so the one stored by the reply before must be gone and only the
  // closing row remains.
  server.last('WonderfulLuckyBuyLinkReq').reply({ logs: [] });
  expect(rowsOf(again.logScroller, LuckyPurchaseNewLogItem).map(({ descLabel }) => descLabel.text)).toEqual([SN.GS('no_super_reward')]);
});

test('rewards wait until they are taken; one that is out of reach says what is missing', () => {
  const isLit = (): boolean[] => [new Dot_LPN_BuyReward_canGetAward().checkActive(), new Dot_LPN_RechargeReward_canGetAward().checkActive()];
  // Sets the clock 90 seconds before the next day. That is 1 minute and 30 seconds, and the label
  // shows just the minute.
  NetTimer.ins().setServerTime(NetTimer.ins().getNextDateServerTime() - 90);
  const page = open<SubLPNRechargeRewardUI>(598);
  expect(page.timeTickLabel!.text).toBe('01分'); // until midnight
  const [ready, missing] = rowsOf(page.rewardScroller, SubLPNRechargeItem_IR);
  // Both dots are lit at first. The row within reach shows its button, while the other shows the
  // missing 62 yuan in its place.
  expect([isLit(), ready!.drawBtn.visible, missing!.drawBtn.visible, missing!.shortLabel.text]).toEqual([[true, true], true, false, '还差 62 元']);
  tap(ready!.drawBtn);
  expect(server.last('WonderfulLuckyBuyPrivilegeReq').message).toMatchObject({ id: 2 });
  // The pushes mark rewards 1 and 2 as taken on both sides. What is left is out of reach with 36
  // yuan and 60 purchases, so both dots go out.
  server.push('WonderfulLuckyPrivilegeNty', { rmb: 36, ids: [1, 2] });
  server.push('WonderfulLuckyFeedbackNty', { buyTimes: 60, ids: [1, 2] });
  expect(isLit()).toEqual([false, false]);
});
