/*
 * Checks the discount shop, the mingge packs and the shenqi packs from the outside: each test
 * fills the config tables, starts the activity, plays the server's messages and then looks at
 * rows, requests or manager answers. The tests go through real panels and taps, so a change in
 * filtering, sorting or the purchase path shows up here.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tables } from '../../../../testing/client';
import { question, sentNames, setMoney, shown, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import * as Activity from '../../../ids/activities';
import { Panel_KaifuActivityUI, Panel_MinggeDiscountShopUI, Panel_ShopItemBuyUI } from '../../../ids/panels';
import { UILayerMgr } from '../../../app/UILayerMgr';
import type { KaifuActivityUI } from '../KaifuActivityUI';
import { Tab_DiscountShop } from '../kaifuTabs';
import { DiscountShopMgr } from './DiscountShopMgr';
import { MinggeDiscountShopItem_IR, type MinggeDiscountShopUI } from './MinggeDiscountShopUI';
import { ShenqiGiftMgr } from './ShenqiGiftMgr';
import { DiscountShopItem_IR, type SubDiscountShopUI } from './SubDiscountShopUI';

// Every test starts from a newly entered scene, with skins on which the rows and buttons can be
// found.
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
});

test('the discount shop shows what is unlocked, cheapest first, then what the next stage brings, then what is sold out', () => {
  // Shared cells, so that the goods below differ just in price, stage and day.
  const row = { days: 3, itemId: 1001, old_price: 100, limit_count: 1, cond_type: 2 };
  tables({
    kaifu_discountshop: {
      1: { ...row, price: 50, cond_cnt: 2 },
      2: { ...row, price: 30, cond_cnt: 2 },
      3: { ...row, price: 10, cond_cnt: 5 },
      4: { ...row, price: 10, cond_cnt: 8 },
      5: { ...row, price: 10, cond_cnt: 2 },
      6: { ...row, price: 10, cond_cnt: 2, days: 4 },
    },
  });
  // Fixes the stage at 3 for whatever growth line is asked: goods that need 2 are open, those that
  // need 5 are next, and those that need 8 are beyond the bound of 6.
  vi.spyOn(DiscountShopMgr.ins(), 'getCondLv').mockReturnValue(3);
  server.push('KaifuTimeNty', { openServerDays: 3 });
  runActivities(Activity.Activity_KaifuDiscountShop);
  const page = openPanel<KaifuActivityUI>(Panel_KaifuActivityUI)._subLayers.get(Tab_DiscountShop) as SubDiscountShopUI;
  const rows = (): DiscountShopItem_IR[] => rowsOf(page.itemScroller, DiscountShopItem_IR);
  expect(rows().map(({ id }) => id)).toEqual([5, 2, 1, 3]); // before the list has come nothing counts as sold out
  // Goods 5 now have none left. They were the cheapest and stood first, and must move behind even
  // the locked goods 3.
  server.last('ShopListReq').reply({ products: [1, 2, 3, 5].map((id) => ({ id, lave: id === 5 ? 0 : 1 })) });
  expect(rows().map(({ id, buyBtn }) => [id, ...shown(buyBtn)])).toEqual([
    [2, true],
    [1, true],
    [3, false],
    [5, true],
  ]);
  expect(rows()[2].limitLabel.text).toBe('坐骑达到5阶解锁');
  // The first row is now goods 2, so the panel for buying must open with that id.
  tap(rows()[0].buyBtn);
  expect(UILayerMgr.ins().getUILayer(Panel_ShopItemBuyUI)?.data).toMatchObject({ id: 2, itemId: 1001, shopId: 19 });
  // On day 4 only goods 6 qualify, which differ from goods 5 in nothing but the day.
  server.push('KaifuTimeNty', { openServerDays: 4 });
  expect(sent('ShopListReq')).toBe(2); // though the first list is still fresh
  expect(rows().map(({ id }) => id)).toEqual([6]);
});

test('a pack of mingge is bought with gold, and leaves the list with its last purchase', () => {
  // Without a recharge_id the packs are sold for gold, which leads through the question and not to
  // a payment.
  const pack = { price: 60, old_price: 200, reward: [[1001, 1]], limit_count: 2 };
  tables({ kaifu_mingge_shop2: { 1: { ...pack, order: 2 }, 2: { ...pack, order: 1 } } });
  const activityId = Activity.Activity_KaifuMinggeDiscountShop;
  runActivities(activityId);
  const panel = openPanel<MinggeDiscountShopUI>(Panel_MinggeDiscountShopUI);
  const rows = (): MinggeDiscountShopItem_IR[] => rowsOf(panel.itemScroller, MinggeDiscountShopItem_IR);
  expect(rows().map(({ data }) => data)).toEqual([2, 1]);
  expect(rows()[0].priceLabel.text).toBe('60元宝');
  // Buys whatever stands first, which is pack 2 until it is sold out.
  const buy = (): void => {
    tap(rows()[0].buyBtn);
    tap(question().confirmBtn);
  };
  // One short of the price: confirming must lead to the offer to recharge and not to a request.
  setMoney(59);
  buy();
  tap(question().cancelBtn); // it offers to recharge
  expect(sentNames()).not.toContain('KaifuGiftBuyReq');
  setMoney(60);
  buy();
  expect(server.last('KaifuGiftBuyReq').message).toMatchObject({ activityId, cfgId: 2 });
  // The message lists a pack's id once for each purchase, so one 2 means one of two bought.
  server.push('ActivityGiftNty', { activityId, gift: [2] });
  expect(rows()[0].limitLabel.text).toBe('限购  (1/2)');
  // Two entries reach the limit of 2, and the pack drops out while pack 1 stays.
  server.push('ActivityGiftNty', { activityId, gift: [2, 2] });
  expect(rows().map(({ data }) => data)).toEqual([1]);
});

test('the packs around the shenqi are sold out when those of the current plan are bought', () => {
  tables({ kaifu_shenqigift: { 1: { plan: 1 }, 2: { plan: 2 }, 3: { plan: 2 } } });
  // The pair gives the activity's id and its plan, so packs 2 and 3 are the ones on sale.
  runActivities([Activity.Activity_KaifuShenqiGift, 2]);
  const soldOut = (...gift: number[]): boolean => {
    server.push('KaifuShenqiGiftNty', { gift });
    return ShenqiGiftMgr.ins().isGetAllShenqiGift();
  };
  // Packs 1 and 2 are not enough because 3 is missing; 2 and 3 are, although pack 1 of the other
  // plan is not among them.
  expect([soldOut(1, 2), soldOut(2, 3)]).toEqual([false, true]);
});
