/*
 * Tests the star shop from the server's push to the label on the page and the request for a
 * renewal. The sample tables hold three stars, renewal prices with a gap, and two rare goods of
 * which one has opening days. A test starts an activity, and `openShop` opens the hub and picks
 * the page out of it. Pushes come before the activity in one test and after it in others, since
 * the page has to cope with both orders.
 */
import { beforeEach, expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { setMoney, tap } from '../../../../testing/overlays';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import * as Activity from '../../../ids/activities';
import { Panel_FestivalActivityUI, Panel_WonderfulActivityUI } from '../../../ids/panels';
import { Shop_Thanksgiving } from '../../../ids/shops';
import { Clock } from '../../../platform/Clock';
import { ShopMgr } from '../../../shop/base/ShopMgr';
import type { CommonActivityHubUI } from '../../base/CommonActivityHubUI';
import { CruiseShopCfg } from '../../wonderful/shop/CruiseShopCfg';
import { FestivalThanksgivingShopCfg } from './FestivalThanksgivingShopCfg';
import { SubThanksgivingShopUI } from './SubThanksgivingShopUI';

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  // Renewals 1 and 2 are free, 3 to 10 cost 20, 11 has no price and 12 costs 30. The gap at 11 is
  // what the price test relies on.
  IntfcProxy.getCnfMgr().registerTables({
    ganen_shop_star: {
      1: { plan: 1, star: 1, reset_count: [0, 5] },
      2: { plan: 1, star: 2, reset_count: [6, 15] },
      3: { plan: 1, star: 3, reset_count: [16, 30] },
    },
    ganen_shop_reset_cost: {
      1: { plan: 1, reset_count: [1, 2], cost: 0 },
      2: { plan: 1, reset_count: [3, 10], cost: 20 },
      3: { plan: 1, reset_count: [12, 12], cost: 30 },
    },
    ganen_shop_item: { 1: { plan: 1, itemId: 1001, star: 1, rare: 1 }, 2: { plan: 1, itemId: 1001, star: 1, rare: 1, open_day: [2, 3] } },
  } as never);
});
const openShop = (hub: number): SubThanksgivingShopUI => {
  const pages = [...openPanel<CommonActivityHubUI>(hub)._subLayers.values()];
  // Found by its class, so the same helper works for both hubs whatever key the tab has there.
  return pages.find((page) => page instanceof SubThanksgivingShopUI)!;
};

// The last column holds the rare goods expected for star 1. The festival configuration leaves out
// good 2, whose `open_day` is [2, 3]; the cruise configuration keeps it.
test.each([
  ['festival', Activity.Activity_FestivalThanksgivingShop, Panel_FestivalActivityUI, FestivalThanksgivingShopCfg, [1]],
  ['wonderful', Activity.Activity_WonderfulCruiseShop, Panel_WonderfulActivityUI, CruiseShopCfg, [1, 2]],
])('the star shop of a %s activity knows its state, though the server tells it before the activity', (_name, activityId, hub, cfg, rare) => {
  // Sent before an activity runs: the handler stores it in the managers of both activities, so the
  // one that starts later finds it.
  server.push('ThanksgivingShopNty', { products: [{ id: 1, lave: 1 }], curTimes: 7, star: 2 });
  runActivities(activityId);
  const page = openShop(hub);
  // One shop id leads to the configuration of whichever activity runs.
  expect(ShopMgr.getCfg(Shop_Thanksgiving)).toBe(cfg.ins());
  expect(cfg.ins().getRareItem(1, 1)).toEqual(rare);
  // Star 1 ends at 5 renewals, so 7 give 7 - 5 = 2; the range of star 2, 6 to 15, holds 10.
  expect([page.percentLabel.text, page.starBar.maximum]).toEqual(['2 / 10', 10]);
  server.push('ThanksgivingShopNty', { curTimes: 20, star: 3 });
  expect(page.percentLabel.text).toBe('max');
});

test('renewing the goods costs nothing at first, then gold; it is not free where a price is missing, and ends at the last one', () => {
  runActivities(Activity.Activity_FestivalThanksgivingShop);
  const page = openShop(Panel_FestivalActivityUI);
  // Plays one round with the given renewals made and gold owned, and returns how many requests two
  // quick taps send: 1 if a renewal is allowed, 0 if not.
  const sends = (curTimes: number, gold: number): number => {
    server.push('ThanksgivingShopNty', { curTimes, star: 1 });
    setMoney(gold);
    Clock.ins().advance(300); // the price is read
    // Forgets the messages of earlier rounds, or they would be counted again.
    server.sent.length = 0;
    tap(page.refreshBtnGrp);
    tap(page.refreshBtnGrp);
    const asked = sent('ThanksgivingShopRefreshReq');
    // Answered so that no round leaves an open request to the next one.
    if (asked) server.last('ThanksgivingShopRefreshReq').reply();
    return asked;
  };
  // The price is that of the next renewal. After 1, the second is free and 0 gold will do; after
  // 2, the third costs 20, so 19 is too little and 20 enough. After 10, the eleventh has no price
  // and is refused despite 999 gold; after 12, no priced renewal is left.
  expect([sends(1, 0), sends(2, 19), sends(2, 20), sends(10, 999), sends(12, 999)]).toEqual([1, 0, 1, 0, 0]);
});

test('a double tap renews the goods once, also if the new ones are told later', () => {
  runActivities(Activity.Activity_FestivalThanksgivingShop);
  server.push('ThanksgivingShopNty', { curTimes: 1, star: 1 });
  setMoney(100);
  const { refreshBtnGrp } = openShop(Panel_FestivalActivityUI);
  tap(refreshBtnGrp);
  server.last('ThanksgivingShopRefreshReq').reply();
  // The reply is in but no push has told a new count, so the page still knows 1 renewal. This tap
  // must not send a second request.
  tap(refreshBtnGrp);
  expect(sent('ThanksgivingShopRefreshReq')).toBe(1);
});

test('an activity that names no plan shows the rare goods of the plan that its page falls back to', () => {
  IntfcProxy.getCnfMgr().registerTables({ ganen_shop_item: { 1: { plan: 11, itemId: 1001, star: 1, rare: 1 } } } as never);
  // The activity runs with plan 0, and the good is registered under plan 11. It is found only if
  // the page's `planId` has fallen back to 11.
  runActivities([Activity.Activity_FestivalThanksgivingShop, 0]);
  expect(FestivalThanksgivingShopCfg.ins().getRareItem(1, openShop(Panel_FestivalActivityUI).planId)).toEqual([1]);
});
