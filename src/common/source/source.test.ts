/*
 * Checks the ways from a missing item to getting it: the choice between buying and looking for
 * sources, the jump from a source, the quick purchase and the underlined links. The tests drive
 * real panels by emitting taps, then look at labels, tips and the requests that a test server has
 * recorded.
 */
import { expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { server } from '../../../testing/server';
import { UILayerMgr } from '../../app/UILayerMgr';
import { AttrType_Gold, AttrType_GoldBind } from '../../ids/attrTypes';
import * as Panel from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import { Label } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { ShopUtil } from '../../shop/base/ShopUtil';
import type { ItemQuickBuyUI } from './ItemQuickBuyUI';
import type { ItemSrcItem_IR } from './ItemSrcItem_IR';
import type { ItemSrcLongUI } from './ItemSrcLongUI';
import * as UIUtil from '../UIUtil';

// Bound gold comes before gold when both shops sell the item. The count of 3 is passed on only to
// the purchase; the panel of sources has no use for it.
test.each([
  ['sold in both shops, for bound gold first', 1001, [Panel.Panel_ItemQuickBuy, { itemId: 1001, buyCount: 3, buyItemCostType: AttrType_GoldBind }]],
  ['sold for gold only', 1004, [Panel.Panel_ItemQuickBuy, { itemId: 1004, buyCount: 3, buyItemCostType: AttrType_Gold }]],
  ['only found', 1007, [Panel.Panel_ItemSource, { itemId: 1007, itemSrcType: 9 }]],
])('the way to a missing item that is %s', (_what, itemId, panel) => {
  const open = vi.spyOn(UILayerMgr.ins(), 'loadUILayer');
  ShopUtil.openItemSrcOrBuyUI(itemId, 3);
  expect(open.mock.lastCall).toEqual(panel);
});
test('what can neither be bought nor found only gives a tip', () => {
  ShopUtil.openItemSrcOrBuyUI(1008);
  expect(tips).toEqual(['道具不足']);
});

test('a tap on a source closes the panel and jumps there', () => {
  enterTestScene();
  const panel = openPanel<ItemSrcLongUI>(Panel.Panel_ItemSource, { itemId: 1001 });
  // The rows must have been laid out before getRendererAt can be asked for them.
  panel.srcList.validateNow();
  // Item 1001 has a source that can be jumped to at place 0 and one without a way there at place
  // 2, so both states of the button are seen.
  const [go, none] = [0, 2].map((at) => panel.srcList.getRendererAt(at) as ItemSrcItem_IR);
  expect([go.nameLabel.text, go.goBtn.visible, none.goBtn.visible]).toEqual(['材料副本', true, false]);
  go.goBtn.emit(Ev_Tap);
  expect(panel.closed).toBe(true);
});

// One piece costs 50. Three cost 150, more than the 100 held, so the tap gives a tip and sends
// nothing. One fewer costs 100, and having exactly the price is enough.
test('missing items are bought only when the player can pay', () => {
  enterTestScene();
  RoleMgr.ins().setAttrs([{ ck: AttrType_GoldBind, cv: 100 }]);
  const panel = openPanel<ItemQuickBuyUI>(Panel.Panel_ItemQuickBuy, { itemId: 1005, buyCount: 3, buyItemCostType: AttrType_GoldBind });
  expect([panel.cntLabel.text, panel.costLabel.text]).toEqual(['3', '150']);
  panel.buyBtn.emit(Ev_Tap);
  expect([tips, server.sent.length]).toEqual([['绑定元宝不足'], 0]);
  panel.delBtn.emit(Ev_Tap);
  panel.buyBtn.emit(Ev_Tap);
  expect(server.last('ShopBuyingReq').message).toMatchObject({ shopId: 2, id: 3, count: 2 });
  server.last('ShopBuyingReq').reply();
  expect(panel.closed).toBe(true);
});

// The price shown is 25 at half price and 50 once the discount is gone. The first tap after the
// change only redraws the price; the second one, made with 50 in view, sends the request.
test('a discount that ends is not charged before the player has read the new price', () => {
  enterTestScene();
  RoleMgr.ins().setAttrs([{ ck: AttrType_GoldBind, cv: 1000 }]);
  const discount = vi.spyOn(ShopUtil, 'getUpgradeDiscount').mockReturnValue(0.5);
  const panel = openPanel<ItemQuickBuyUI>(Panel.Panel_ItemQuickBuy, { itemId: 1005, buyCount: 1, buyItemCostType: AttrType_GoldBind });
  const costs = [panel.costLabel.text];
  discount.mockReturnValue(1);
  panel.buyBtn.emit(Ev_Tap);
  costs.push(panel.costLabel.text);
  expect([costs, server.sent]).toEqual([['25', '50'], []]);
  panel.buyBtn.emit(Ev_Tap);
  expect(server.last('ShopBuyingReq').message).toMatchObject({ count: 1 });
});

test('a source that leads nowhere is no link, even where a link stood before', () => {
  // One label serves both calls on purpose: the second must take away the underline that the first
  // has set.
  const label = new Label();
  const isLink = (itemId: number): boolean => {
    UIUtil.underlineByItemId(itemId, label);
    return label.underline;
  };
  expect([isLink(1001), isLink(3001)]).toEqual([true, false]);
});
