/*
 * Tests the points shop and the flash sale through their panels, with config tables and server
 * messages supplied by the test helpers. Each test sets up its tables, activities and pushes
 * before it opens a panel, then checks the rows, the tips or the requests sent. The flash sale's
 * states follow from a fixed server time.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tables, tips } from '../../../../testing/client';
import { setMoney, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { samples } from '../../../../testing/samples';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { FuncMgr } from '../../../app/FuncMgr';
import { NetTimer } from '../../../app/NetTimer';
import { SN } from '../../../boot/SN';
import { Activity_BgSeckillBuy, Activity_KaifuConsumeRank, Activity_KaifuSeckillBuy } from '../../../ids/activities';
import { AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import { Panel_ConsumeRankUI, Panel_SeckillBuyUI } from '../../../ids/panels';
import { RoleMgr } from '../../../role/RoleMgr';
import { ConsumeRankMgr } from './ConsumeRankMgr';
import { ConsumeRankShopItem } from './ConsumeRankShopItem';
import { type ConsumeRankUI, Tab_ConsumeShop } from './ConsumeRankUI';
import { SeckillBuyItem_IR } from './SeckillBuyItem_IR';
import { SeckillBuyMgr } from './SeckillBuyMgr';
import type { SeckillBuyUI } from './SeckillBuyUI';
import type { SubConsumeRankShopUI } from './SubConsumeRankShopUI';

// Every function counts as open, so that no unlock condition decides whether a panel can be used.
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
});

// Covers both prices together, each one alone, and none, which gives an empty text.
test.each([
  [{ price2: 50, price: 100, attr_type: AttrType_GoldBind }, '50积分+100绑定元宝'],
  [{ price: 100, attr_type: AttrType_Gold }, '100元宝'],
  [{ price2: 50 }, '50积分'],
  [{}, ''],
])('a price of %j reads %s', (prices, text) => {
  tables({ haolijifen_shangcheng: { 1: { itemId: 1001, ...prices } } });
  expect(ConsumeRankMgr.ins().getCostStr(1)).toBe(text);
});

test('the shop for points shows what is sold soon, not what is over, and sold-out goods last', () => {
  const row = (open_day: number[], more = {}): object => ({ itemId: 1001, price2: 5, open_day, ...more });
  // Seen from day 4: goods 1 have no range, 2 ended yesterday, 3 are on their last day, and 4 open
  // on day 6.
  tables({ haolijifen_shangcheng: { 1: row([], { limit_count: 2 }), 2: row([1, 3]), 3: row([3, 4]), 4: row([6, 9], { order: 9 }) } });
  runActivities(Activity_KaifuConsumeRank);
  server.push('KaifuTimeNty', { openServerDays: 4 });
  const hub = openPanel<ConsumeRankUI>(Panel_ConsumeRankUI, { tabType: Tab_ConsumeShop });
  // Leaves none of goods 1, which puts them last despite the lowest id. Goods 3 are not in the
  // reply and still do not count as sold out.
  server.last('ShopListReq').reply({ products: [{ id: 1, lave: 0 }] });
  const rows = rowsOf((hub._subLayers.get(Tab_ConsumeShop) as SubConsumeRankShopUI).rewardScroller, ConsumeRankShopItem);
  expect(rows.map(({ id }) => id)).toEqual([3, 4, 1]);
  // Goods 4 open on day 6 and today is day 4, hence the 2 days.
  expect(rows.map(({ limitLabel }) => limitLabel.text)).toEqual(['不限购', '2天后可购买', '已售罄']);
  tap(rows[1]!);
  expect(tips).toEqual(['2天后可购买']);
});

test('the sale sells what its stage has, while something is left of it', () => {
  const now = 1_000_000;
  const mgr = SeckillBuyMgr.ins();
  NetTimer.ins().setServerTime(now);
  // The player's own share stays at 1, so the stock for all players alone decides the two checks
  // of isHasSeckill.
  const stock = (allLave: number): void => server.push('LimitSpikeShopNty', { shopId: 62, productList: [{ id: 3, lave: 1, allLave }] });
  // The window is 10 seconds long and opened `at` seconds ago: -1 is a second too early, 0 is the
  // start itself, 10 falls on the end, which still counts as running, and 11 is past it.
  const states = (): number[] =>
    [-1, 0, 10, 11].map((at) => {
      server.push('LimitSpikeShopStartNty', { shopId: 62, startTime: now - at, endTime: now - at + 10, stage: 2 });
      return mgr.getSeckillStatus();
    });
  runActivities(Activity_KaifuSeckillBuy, Activity_BgSeckillBuy);
  // The first status is read before any push: start and end are still 0, so the sale counts as
  // over. The order in the array matters, because states() pushes new times.
  expect([mgr.getSeckillStatus(), mgr.getActivityId(), states()]).toEqual([3, Activity_BgSeckillBuy, [1, 2, 2, 3]]);
  // The last push of states() left the sale over, so a running window is needed again.
  server.push('LimitSpikeShopStartNty', { shopId: 62, startTime: now, endTime: now + 10, stage: 2 });
  stock(0);
  expect(mgr.isHasSeckill()).toBe(false);
  stock(4);
  expect(mgr.isHasSeckill()).toBe(true);

  setMoney(1000, 1000);
  const panel = openPanel<SeckillBuyUI>(Panel_SeckillBuyUI);
  const rows = rowsOf(panel.itemScroller, SeckillBuyItem_IR);
  expect(rows.map(({ data }) => data)).toEqual([3, 4, 5, 6, 1, 2]);
  // Each button is tapped twice, yet one request is expected: only goods 3 have stock in the push,
  // and their second tap must not send another.
  for (const row of rows) for (let i = 0; i < 2; i++) tap(row.buyBtn);
  const bought = server.sent.filter(({ name }) => name === 'ShopBuyingReq');
  expect(bought.map(({ message }) => message)).toMatchObject([{ shopId: 62, id: 3, count: 1 }]);
});

test('goods of the flash sale say why they are not for sale', () => {
  samples[Panel_SeckillBuyUI]!.prepare!(); // the second of three stages runs
  server.push('KaifuTimeNty', { openServerDays: 1 });
  // Goods 3 keep a share for the player but have none left for all, which is enough to refuse
  // them.
  server.push('LimitSpikeShopNty', { shopId: 62, productList: [1, 3, 4, 5].map((id) => ({ id, lave: 1, allLave: id === 3 ? 0 : 9 })) });
  setMoney(1000, 1000);
  // With VIP level 0, goods 4 are in stock and on sale but refused for the level.
  RoleMgr.ins().setVip(0);
  const rows = rowsOf(openPanel<SeckillBuyUI>(Panel_SeckillBuyUI).itemScroller, SeckillBuyItem_IR);
  // Rows are looked up by id because the running stage is listed first; the tips then come in the
  // order of the ids tapped.
  for (const id of [1, 3, 4, 5]) tap(rows.find(({ data }) => data === id)!.buyBtn);
  expect(tips).toEqual(['seckillbuy_over', 'shop_had_sell', 'seckillbuy_vip_short', 'seckillbuy_soon'].map((key) => SN.GS(key)));
  // The push gave goods 1 one purchase left, but their stage is over, so the row has to read 0.
  expect(rows.find(({ data }) => data === 1)!.limitLabel.text).toMatch(/^0\//);
});
