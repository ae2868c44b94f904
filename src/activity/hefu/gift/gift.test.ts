/*
 * Plays the three gift panels through a test client: messages are pushed as the server would,
 * buttons are tapped, and the sent requests and visible parts are compared. Each test starts from
 * a new scene at the same server time, with all three activities running. Panels close with a
 * delay, so the clock is stepped before a test looks whether one is gone.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, isOpen, openPanel } from '../../../../testing/client';
import { hear, question, sentNames, setMoney, shown, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { FuncMgr } from '../../../app/FuncMgr';
import { NetTimer } from '../../../app/NetTimer';
import { PlatformUtil } from '../../../boot/PlatformUtil';
import { DAY, HOUR } from '../../../common/timeUnits';
import { Dot_mainTownUI_hefuZeroYuanGiftUI_draw } from '../../../dot/rules/hefuGift';
import * as Act from '../../../ids/activities';
import { LocalMsg_HEFUGITF_REFRESH_MAINTOWNUI_ICON } from '../../../ids/localMessages';
import { Panel_HefuFandorGiftUI, Panel_HefuGiftUI, Panel_HefuZeroYuanGiftUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { RoleMgr } from '../../../role/RoleMgr';
import { HefuFandorGiftMgr } from './HefuFandorGiftMgr';
import type { HefuFandorGiftUI } from './HefuFandorGiftUI';
import type { HefuGiftUI } from './HefuGiftUI';
import { HefuGiftUtil } from './HefuGiftUtil';
import { isRefundOpen } from './hefuRefund';
import { HefuZeroYuanGiftItem_IR, type HefuZeroYuanGiftUI } from './HefuZeroYuanGiftUI';

/**
 * Server seconds: 345600 - 28800 = 316800, which is midnight in a zone eight hours ahead of UTC.
 */
const MIDNIGHT = 4 * DAY - 8 * HOUR;

// The time is set before the activities are run, and the tests count their days from it. The
// function check is held at true because HefuGiftUtil.isOpen asks it first.
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  NetTimer.ins().setServerTime(MIDNIGHT);
  runActivities(Act.Activity_HefuZeroYuanGift, Act.Activity_HefuGift, Act.Activity_HefuFandorGift);
});

// Both ends of a sale are strict. At second 0 nothing is sold yet; pack 3 opens on day 2, so it is
// absent at 86400 and present at 86401; pack 1 is gone at exactly three days.
test.each([
  [0, []],
  [1, [1, 2]],
  [DAY, [1, 2]],
  [DAY + 1, [1, 2, 3]],
  [3 * DAY, [2, 3]],
])('%i seconds after the start the packs %j are on sale', (passed, ids) => {
  NetTimer.ins().setServerTime(MIDNIGHT + passed);
  expect(HefuGiftUtil.getOfferedIds()).toEqual(ids);
});

// Pack 1 costs gold and pack 2 money, so one run covers both ways to pay and the move from one
// pack to the next.
test('a pack is bought once, whether gold or money pays for it; with the last one the panel and its icon go', () => {
  NetTimer.ins().setServerTime(MIDNIGHT + HOUR);
  const heard = hear(LocalMsg_HEFUGITF_REFRESH_MAINTOWNUI_ICON);
  setMoney(300);
  const panel = openPanel<HefuGiftUI>(Panel_HefuGiftUI);
  // The second round confirms the same pack before any reply has come, and must not send another
  // request.
  for (const _tap of [1, 2]) {
    tap(panel.purchaseBtn);
    tap(question().confirmBtn);
  }
  expect([sentNames(), server.last('ActivityGetReq').message]).toMatchObject([['ActivityGetReq'], { activityId: 7017, cfgId: 1 }]);
  // The reply brings up pack 2, with a price in yuan and no gold icon; the refresh message must
  // not have been sent yet.
  server.last('ActivityGetReq').reply();
  expect([panel.priceLabel.text, shown(panel.goldImg), heard.length]).toEqual(['30元', [false], 0]);
  // Replaced so that no payment starts; the test needs just the product it is called with.
  const pay = vi.spyOn(PlatformUtil, 'simulatorRecharge').mockImplementation(() => {});
  tap(panel.purchaseBtn);
  tap(question().confirmBtn);
  expect(pay.mock.calls.map(([product]) => product)).toEqual([21600]);
  // Money is confirmed by a push instead of a reply. With both packs taken the offer is empty, so
  // the panel sends its message and closes.
  server.push('HolidayGiftNty', { infos: [{ activityId: 7017, gift: [1, 2] }] });
  Clock.ins().step(20);
  expect([heard.length, isOpen(Panel_HefuGiftUI), HefuGiftUtil.isOpen()]).toEqual([1, false, false]);
});

// The question is opened one hour into the sale and confirmed at three days, when pack 1 is over.
// The offer is looked up again on confirming, so no request goes out.
test('a pack whose sale has ended while the question was read takes no gold', () => {
  NetTimer.ins().setServerTime(MIDNIGHT + HOUR);
  setMoney(300);
  tap(openPanel<HefuGiftUI>(Panel_HefuGiftUI).purchaseBtn);
  const { confirmBtn } = question();
  NetTimer.ins().setServerTime(MIDNIGHT + 3 * DAY);
  tap(confirmBtn);
  expect(sentNames()).toEqual([]);
});

test('the packs of the channels change each day, and the panel closes with the last of a day', () => {
  setMoney(200);
  const panel = openPanel<HefuFandorGiftUI>(Panel_HefuFandorGiftUI, { activityId: Act.Activity_HefuFandorGift });
  expect([panel['grades'].ids, panel.priceLabel!.text]).toEqual([[1, 2], '现价 200']);
  tap(panel.purchaseBtn);
  expect(server.last('ActivityGetReq').message).toMatchObject({ activityId: 7026, cfgId: 1 });
  // The push comes before the reply here. Pack 1 is then bought and its button hidden, but pack 2
  // is still for sale, so the panel has to stay.
  server.push('HefuFandorGiftNty', { giftIds: [1] });
  server.last('ActivityGetReq').reply();
  expect([panel.purchaseBtn.visible, isOpen(Panel_HefuFandorGiftUI)]).toEqual([false, true]);
  server.push('HefuFandorGiftNty', { giftIds: [1, 2] });
  Clock.ins().step(20);
  expect(isOpen(Panel_HefuFandorGiftUI)).toBe(false);
  // Under plan 2 no row matches, although the day is the same.
  runActivities([Act.Activity_HefuFandorGift, 2]);
  expect(HefuFandorGiftMgr.ins().getTodayGift()).toEqual([]); // all of these belong to the first plan
});

describe('the packs whose price comes back', () => {
  const now = MIDNIGHT + HOUR;
  const tell = (...infos: object[]): void => server.push('HefuZeroYuanGiftInfoNty', { infos });
  const isLit = (slot: number): boolean => new Dot_mainTownUI_hefuZeroYuanGiftUI_draw(1, slot).checkActive();
  const open = (): HefuZeroYuanGiftUI => openPanel(Panel_HefuZeroYuanGiftUI);
  // The order of these five parts is that of the expected lists below: draw, buy, already drawn,
  // day, gold.
  const look = (panel: HefuZeroYuanGiftUI): boolean[] => shown(panel.drawBtn, panel.purchaseBtn, panel.hasDrawImg, panel.dayLabel, panel.goldLabel);

  // Gold is due from the day after the purchase. The first expected value serves twice, as a badge
  // is lit exactly when the draw button shows; slot 2 has no pack and stays dark.
  test.each([
    ['bought today', { giftId: 2, buyTime: now }, [false, false, false, false, true]],
    ['bought yesterday', { giftId: 2, buyTime: now - DAY }, [true, false, false, false, false]],
    ['without gold, bought', { giftId: 4, buyTime: now - DAY }, [false, false, true, false, false]],
    ['sold from tomorrow on', { giftId: 3 }, [false, false, false, true, false]],
  ])('%s', (_when, info, parts) => {
    NetTimer.ins().setServerTime(now);
    tell(info);
    expect([look(open()), isLit(1), isLit(2)]).toEqual([parts, parts[0], false]);
  });
  // 99 recorded days are more than the pack pays for, so its refund is over. The sale need not be
  // ended here, because isRefundOpen does not look at the activity.
  test.each([
    [{ giftId: 2 }, false],
    [{ giftId: 2, buyTime: now }, true],
    [{ giftId: 2, buyTime: now, rcdGoldDays: 99 }, false],
    [{ giftId: 4, buyTime: now }, false], // pays nothing back
  ])('%j keeps the way to the panel open after the sale: %s', (info, stays) => {
    tell(info);
    expect(isRefundOpen()).toBe(stays);
  });
  test('after the sale nothing is offered any more, and the panel stays for gold alone', () => {
    tell({ giftId: 3 }, { giftId: 2, buyTime: now });
    const panel = open();
    const tabs = (): unknown[] => rowsOf(panel.titleScroller, HefuZeroYuanGiftItem_IR).map(({ data }) => data.id);
    const before = tabs();
    // Running no activity ends the sale. Pack 3 was still on offer and drops out; pack 2 was
    // bought and stays for its gold.
    runActivities();
    expect([before, tabs()]).toEqual([[3, 2], [2]]);
    // Now no bought pack is left, so nothing holds the panel open.
    tell({ giftId: 3 });
    Clock.ins().step(1);
    expect(isOpen(Panel_HefuZeroYuanGiftUI)).toBe(false);
  });
  // The limit is inclusive: at 19 the label tells what to wait for, at 20 the button to buy takes
  // its place.
  test.each([
    [19, [false, false, false, true, false]],
    [20, [false, true, false, false, false]],
  ])('a pack for level 20 is sold at level %i: %j', (lv, parts) => {
    vi.spyOn(RoleMgr.ins(), 'getLv').mockReturnValue(lv);
    tell({ giftId: 1 });
    expect(look(open())).toEqual(parts);
  });
  test('the panel opens on gold that waits, and asks for it once', () => {
    NetTimer.ins().setServerTime(now);
    tell({ giftId: 3 }, { giftId: 2, buyTime: now - DAY });
    const panel = open();
    tap(panel.drawBtn);
    // The same state is pushed again, which redraws the panel while the first request is
    // unanswered; the second tap must still send nothing. Pack 2 is the one asked for, though pack
    // 3 comes first in the list.
    tell({ giftId: 3 }, { giftId: 2, buyTime: now - DAY });
    tap(panel.drawBtn);
    expect([sentNames(), server.last('ActivityGetReq').message]).toMatchObject([['ActivityGetReq'], { activityId: 7002, cfgId: 2 }]);
  });
});
