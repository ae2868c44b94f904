/*
 * Plays the pack page against a test server: rows are pushed, buttons tapped, and then the
 * requests, texts and visible parts are compared. Each test opens its own page through openPacks,
 * which sets the clock and the rows before the panel opens.
 */
import { expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { setMoney, shown, tap } from '../../../../testing/overlays';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { NetTimer } from '../../../app/NetTimer';
import { PlatformUtil } from '../../../boot/PlatformUtil';
import { Activity_LimitGift } from '../../../ids/activities';
import { Panel_LimitActivityUI } from '../../../ids/panels';
import { LimitActivityMgr } from '../../base/LimitActivityMgr';
import type { LimitActivityUI } from './LimitActivityUI';
import type { SubLimitGiftUI } from './SubLimitGiftUI';

/**
 * The tab number that limitTabs gives to the gift activity; the hub keeps its pages by this
 * number.
 */
const TAB = 296;
const END = 2_000_000;
/**
 * Starts ten seconds before the end, while packs can still be bought. Both packs are of type 1:
 * pack 1 costs 60 gold and may be bought twice, pack 2 is paid in money.
 */
function openPacks(): SubLimitGiftUI {
  enterTestScene();
  wearSampleSkins();
  NetTimer.ins().setServerTime(END - 10);
  const rows = { 1: { type: 1, price: 60, limit_count: 2 }, 2: { type: 1, price: 30, recharge_id: 24000, show_image: 'pack', show_image_w: 200 } };
  server.push('ActivityLimitTimeNty', { info: [{ activityId: Activity_LimitGift, planId: 1, endTime: END, config: JSON.stringify(rows) }] });
  return openPanel<LimitActivityUI>(Panel_LimitActivityUI)._subLayers.get(TAB) as SubLimitGiftUI;
}
const asked = (): number => sent('ActivityLimitGetReq');

test('a pack for gold is sold as often as its limit says, and not once the activity is over', () => {
  const page = openPacks();
  // One below the price of 60, so the tap must send no request.
  setMoney(59);
  tap(page.purchaseBtn);
  expect(asked()).toBe(0);
  setMoney(60);
  tap(page.purchaseBtn);
  expect(server.last('ActivityLimitGetReq').message).toMatchObject({ activityId: Activity_LimitGift, cfgId: 1 });
  server.last('ActivityLimitGetReq').reply();
  // One id stands for one purchase: bought once with a limit of 2, the pack stays on sale.
  server.push('LimitActivityGiftNty', { giftIds: [1] });
  expect(shown(page.purchaseBtn, page.hasBuyImg)).toEqual([true, false]);
  NetTimer.ins().setServerTime(END);
  tap(page.purchaseBtn);
  // Still the one request from before: at the end second the tap only shows the tip.
  expect(asked()).toBe(1);
  expect(tips).toContain('礼包已经下架');
  // The same id twice counts as two purchases and reaches the limit.
  server.push('LimitActivityGiftNty', { giftIds: [1, 1] });
  expect(shown(page.purchaseBtn, page.hasBuyImg)).toEqual([false, true]);
});

test('money pays for the chosen pack alone', () => {
  // Replaces the platform's payment, so the test sees its arguments and no payment starts.
  const pay = vi.spyOn(PlatformUtil, 'simulatorRecharge').mockImplementation(() => {});
  const page = openPacks();
  page['selGrade'](2);
  tap(page.purchaseBtn);
  expect(pay.mock.lastCall?.slice(0, 2)).toEqual([24000, [Activity_LimitGift, 2]]);
});

test('an update of the rows shows at once, and the chosen pack stays; kinds of another plan are not there', () => {
  const page = openPacks();
  page['selGrade'](2);
  // The activity runs plan 1, so pack 1, moved to plan 2, drops out together with its type 3.
  // Types 1 and 2 remain, hence two buttons, and pack 2 stays chosen at its new price of 45.
  const rows = { 1: { type: 3, plan: 2, price: 60 }, 2: { type: 1, price: 45, recharge_id: 24000 }, 3: { type: 2, price: 5 } };
  const info = [{ activityId: Activity_LimitGift, planId: 1, endTime: END, config: JSON.stringify(rows) }];
  server.push('ActivityLimitTimeChangeNty', { opType: LimitActivityMgr.UPDATE_TYPE_UPDATE, info });
  expect([page.priceLabel.text, page.typeGrp.children.length]).toEqual(['45元', 2]);
});

test('a picture that is loaded already stands in the middle of its own width, not of that before it', () => {
  const page = openPacks();
  // A texture that is there at once stands for a picture loaded earlier. The row asks for a width
  // of 200, so the anchor must be 100; half of the texture's own 60 would be 30.
  vi.spyOn(page.showImg, 'texture', 'get').mockReturnValue({ width: 60, height: 60 } as never);
  page['selGrade'](2);
  expect([page.showImg.width, page.showImg.anchorOffsetX]).toEqual([200, 100]);
});
