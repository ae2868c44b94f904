/*
 * Checks which goods the discount shop lists at a given growth stage, which of them can be bought,
 * and what a purchase sends to the server. The tables are filled before each case; the stage
 * itself comes from a spy on the growth manager.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tables } from '../../../../testing/client';
import { setMoney, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { AuxMgr } from '../../../growth/aux1/AuxMgr';
import { Activity_HappyDiscountShop } from '../../../ids/activities';
import { AuxType_mount } from '../../../ids/auxTypes';
import { Panel_HappyActivityUI } from '../../../ids/panels';
import type { HappyActivityUI } from './HappyActivityUI';
import { HappyDiscountShopItem_IR, type SubHappyDiscountShopUI } from './happyShops';
import { Tab_HappyDiscountShop } from './happyTabs';

beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  const row = { itemId: 1001, price: 1, old_price: 3, cond_type: AuxType_mount };
  // Row 1 needs stage 1, row 2 needs stage 2 and so on, so an id below can be read as the stage it
  // needs.
  tables({ happy_discountshop: Object.fromEntries([1, 2, 3, 4, 5, 6].map((stage) => [stage, { ...row, cond_cnt: stage }])) });
});

test.each([
  [2, [1, 2, 3]],
  [3, [1, 2, 3, 4]],
  [4, [4, 5]],
  [6, [6]],
])('at stage %i the happy shop shows the goods %j', (stage, ids) => {
  vi.spyOn(AuxMgr.ins().getMgr(AuxType_mount), 'getLv').mockReturnValue(stage);
  runActivities(Activity_HappyDiscountShop);
  const page = openPanel<HappyActivityUI>(Panel_HappyActivityUI)._subLayers.get(Tab_HappyDiscountShop) as SubHappyDiscountShopUI;
  const rows = rowsOf(page.itemScroller, HappyDiscountShopItem_IR);
  expect(rows.map(({ data }) => data)).toEqual(ids);
  // At stage 2 goods 1 and 2 have a button, while good 3 is listed without one.
  expect(rows.map(({ buyBtn }) => buyBtn.visible)).toEqual(ids.map((id) => id <= stage));
  expect(rows[0]!.discountLabel.text).toBe('3.3折');
  // Exactly the price of one piece; the first row is unlocked in all four cases.
  setMoney(1);
  tap(rows[0]!.buyBtn);
  expect(server.last('ShopBuyingReq').message).toMatchObject({ shopId: 21, id: ids[0], count: 1 });
});
