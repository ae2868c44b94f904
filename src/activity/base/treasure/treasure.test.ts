/*
 * Follows draws from the tap on a button to the request and on to the panel that lists the prizes,
 * with a test server and a clock that is moved by hand. A test typically sets the running
 * activities, the gold and the vouchers first, because the page reads them when it opens, and then
 * taps and compares what was sent. Replies are given explicitly, and turning dials are passed by
 * advancing the clock, so the milliseconds matter. Prices under discounts and the text of a log
 * row are checked directly.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tables, tips } from '../../../../testing/client';
import { hold, server } from '../../../../testing/server';
import { NetTimer } from '../../../app/NetTimer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import * as Activity from '../../../ids/activities';
import { AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import { Panel_ConfirmUI, Panel_GodTreasureUI, Panel_TreasureGetRewardUI, Panel_TreasureUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_Tap } from '../../../platform/events';
import { RoleMgr } from '../../../role/RoleMgr';
import { GodEquipDiscoutUtil } from './GodEquipDiscoutUtil';
import type { GodTreasureUI } from './GodTreasureUI';
import type { SubGodEquipDialUI } from './SubGodEquipDialUI';
import type { SubGodPetDialUI } from './SubGodPetDialUI';
import type { SubLuckyDialUI } from './SubLuckyDialUI';
import type { SubTreasureUI } from './SubTreasureUI';
import { TreasureLogItem_IR } from './TreasureLogItem_IR';
import { TreasureMgr } from './TreasureMgr';

/**
 * Ids of what pays for draws: the wheel, the lucky dial and the dial of the god equipment take
 * different vouchers, and the refining dial takes essence.
 */
const VOUCHER = 20501;
const SHENYIN_VOUCHER = 20601;
const GODEQUIP_VOUCHER = 20602;
const ESSENCE = 20604;
/**
 * Sets both kinds of gold at once, so bound gold is 0 unless a test asks for some.
 */
const purse = (gold: number, bound = 0): void =>
  RoleMgr.ins().setAttrs([
    { ck: AttrType_Gold, cv: gold },
    { ck: AttrType_GoldBind, cv: bound },
  ]);
/**
 * The draw requests sent so far, in order, each cut down to activity, param1 and param2. On the
 * wheel and the equipment dial param1 is the way of paying, as the tests below show: 1 for gold or
 * vouchers, 2 for bound gold, 3 for a free draw; param2 is the count.
 */
const draws = (): unknown[] =>
  server.sent.filter(({ name }) => name === 'TreasureAwardReq').map(({ message }) => [message.activityId, message.param1, message.param2]);
/**
 * Opens the panel at a tab and returns the page inside it. The cast is unchecked, so the type
 * argument has to fit the tab number.
 */
function page<Page>(panel: number, tabType: number): Page {
  openPanel<GodTreasureUI>(panel, { tabType });
  return UILayerMgr.ins().getUILayer(panel)!._subLayers.get(tabType) as unknown as Page;
}

beforeEach(() => enterTestScene());

describe('the treasure wheel', () => {
  const wheel = (): SubTreasureUI => page(Panel_TreasureUI, 225);
  // Names the visible buttons for a single draw; the test expects exactly one of the three.
  const once = (tab: SubTreasureUI): string[] =>
    (['treasureFreeOneBtn', 'treasureTicketOneBtn', 'treasureGoldOneBtn'] as const).filter((button) => tab[button].visible);

  // Columns: title, activity that runs beside 2001, vouchers held, offset of the next free draw
  // from server time, expected button, expected request. An offset of -1 lies in the past, so the
  // draw is free at 4007; the last row has the same offset at 2001 and still has to pay gold.
  test.each([
    ['free while the wonderful treasure allows it', 4007, 1, -1, 'treasureFreeOneBtn', [4007, 3, 1]],
    ['for a voucher', 4007, 1, 60, 'treasureTicketOneBtn', [4007, 1, 1]],
    ['for gold', 4007, 0, 60, 'treasureGoldOneBtn', [4007, 1, 1]],
    ['never free on the wheel of every day', 2001, 0, -1, 'treasureGoldOneBtn', [2001, 1, 1]],
  ] as const)('draws once %s', (_what, activityId, vouchers, freeIn, button, sent) => {
    runActivities(2001, activityId);
    purse(60);
    hold(VOUCHER, vouchers);
    server.push('WonderfulTreasureNty', { nextTime: NetTimer.ins().getServerTime() + freeIn });
    const tab = wheel();
    expect(once(tab)).toEqual([button]);
    tab[button].emit(Ev_Tap);
    expect(draws()).toEqual([sent]);
  });
  test('goes back to its own prizes and log when the wonderful treasure ends', () => {
    runActivities(2001, 4007);
    const tab = wheel();
    // Read before the wonderful treasure ends, because the same tab object changes afterwards.
    const seen = [tab.wonderfulGrp.visible, tab.activityId];
    // Leaving 4007 out ends it while the page stays open, so the page has to switch by itself and
    // ask for the log of 2001.
    runActivities(2001);
    expect([...seen, tab.wonderfulGrp.visible, tab.activityId]).toEqual([true, 4007, false, 2001]);
    expect(server.last('ActivityTreasureInfoReq').message).toMatchObject({ activityId: 2001 });
  });
  test('lists what was won when its panel is closed while it turns', () => {
    runActivities(2001);
    purse(1000);
    wheel().treasureGoldTenBtn.emit(Ev_Tap);
    server.last('TreasureAwardReq').reply({ activityId: 2001, param1: 1, param2: 10, itemList: [{ itemId: 1001, count: 5 }] });
    // Half a second after the reply the wheel is still turning. Closing the panel now must not
    // lose the prizes: their list has to be up 40 ms later.
    Clock.ins().advance(500);
    UILayerMgr.ins().releaseUILayerById(Panel_TreasureUI);
    Clock.ins().advance(40);
    expect(UILayerMgr.ins().hasUILayer(Panel_TreasureGetRewardUI)).toBe(true);
  });
  test('turns although one of its prizes is missing', () => {
    runActivities(2001);
    purse(1000);
    // Both rows stand at position 2, so nothing fills position 1. Positions count from 1 and the
    // components from 0, hence index 0 is hidden and index 1 shows.
    IntfcProxy.getCnfMgr().registerTables({
      resident_treasure: { 1: { position: 2, item_id: 1001, item_count: 5 }, 2: { position: 2, item_id: 1002 } },
    });
    const tab = wheel();
    expect([tab.rewardCompList[0].visible, tab.rewardCompList[1].visible]).toEqual([false, true]);
    tab.treasureGoldTenBtn.emit(Ev_Tap);
    server.last('TreasureAwardReq').reply({ activityId: 2001, param1: 1, param2: 10, itemList: [{ itemId: 1001, count: 5 }] });
    // After 2600 + 500 = 3100 ms the winning component is enlarged to 1.2, and another 500 ms
    // later the prizes are listed.
    Clock.ins().advance(26 * 100 + 500);
    expect(tab.rewardCompList[1].scaleX).toBeCloseTo(1.2);
    Clock.ins().advance(500);
    expect(UILayerMgr.ins().hasUILayer(Panel_TreasureGetRewardUI)).toBe(true);
  });
});

describe('the dials of the gods', () => {
  // Columns: title, vouchers, gold, price on the label, whether the draw goes out. Vouchers count
  // only when there are enough for all ten draws: nine leave the price at 540 gold, for which 539
  // is one short, while ten change the label to *10 and need no gold. Exactly 540 is enough.
  test.each([
    ['nine vouchers do not pay for ten draws', 9, 539, '540', false],
    ['ten do', 10, 0, '*10', true],
    ['nor is gold needed to the last coin', 9, 540, '540', true],
  ])('%s', (_what, vouchers, gold, price, turns) => {
    runActivities(Activity.Activity_TreasureGodEquipDial);
    purse(gold);
    hold(GODEQUIP_VOUCHER, vouchers);
    const dial = page<SubGodEquipDialUI>(Panel_GodTreasureUI, 228);
    expect(dial.goldCostLabel2.text).toBe(price);
    dial.treasureGoldTenBtn.emit(Ev_Tap);
    Clock.ins().advance(2500);
    // Exactly one of two things happens: a request, giving [1, false], or the question in the
    // confirm panel, giving [0, true].
    expect([draws().length, UILayerMgr.ins().hasUILayer(Panel_ConfirmUI)]).toEqual([Number(turns), !turns]);
  });
  test('the wonderful lucky dial does not speak of vouchers, but takes them', () => {
    runActivities(4008);
    hold(SHENYIN_VOUCHER, 1);
    const dial = page<SubLuckyDialUI>(Panel_GodTreasureUI, 226);
    // The label keeps the price in gold although a voucher is held, and the draw still goes out.
    expect(dial.goldCostLabel1.text).toBe('60');
    dial.treasureGoldOneBtn.emit(Ev_Tap);
    Clock.ins().advance(2500);
    expect(draws()).toEqual([[4008, 1, 1]]);
  });
  test('each has a button while it turns, and they close up', () => {
    runActivities(4008, 2003);
    const hub = openPanel<GodTreasureUI>(Panel_GodTreasureUI);
    const buttons = [hub.treasureBtn, hub.luckyDialBtn, hub.godPetDialBtn];
    // A hidden button yields false, a visible one its x. The treasure button is hidden, so the
    // lucky dial moves to 0 and the next button follows one width and a gap of 2 after it.
    expect(buttons.map(({ visible, x }) => visible && x)).toEqual([false, 0, hub.treasureBtn.width + 2]);
  });
  describe('while a discount runs', () => {
    // 2007 is the dial and 1111 the discount. The 400 bound gold is less than the full price of
    // 540.
    function discounted(): SubGodEquipDialUI {
      runActivities(2007, 1111);
      purse(1000, 400);
      return page<SubGodEquipDialUI>(Panel_GodTreasureUI, 228);
    }
    test('ten draws for bound gold are labelled with the full price', () => {
      const dial = discounted();
      const labels = [dial.goldCostLabel2, dial.oldGoldCostLabel2, dial.goldBindCostLabel!, dial.discountLabel2];
      // 378 is seven tenths of 540. The discount applies to gold only, so the label for bound gold
      // stays at 540.
      expect(labels.map(({ text }) => text)).toEqual(['378', '540', '540', '7']);
      dial.treasureGoldBindBtn!.emit(Ev_Tap);
      Clock.ins().advance(2500);
      expect(draws()).toEqual([[2007, 2, 10]]);
    });
    test('whoever taps just as it ends reads the full price before paying it', () => {
      const dial = discounted();
      // Ends the discount without any message, so the open dial still shows the old price until it
      // is tapped.
      vi.spyOn(GodEquipDiscoutUtil, 'isOpenDiscountActivity').mockReturnValue(false);
      // The first tap corrects the label and hides the old price without drawing; the second one
      // draws. The count therefore goes from 0 to 1.
      const drawn = [1, 2].map(() => {
        dial.treasureGoldTenBtn.emit(Ev_Tap);
        Clock.ins().advance(2500);
        return [dial.goldCostLabel2.text, dial.oldGrp.visible, draws().length];
      });
      expect(drawn).toEqual([
        ['540', false, 0],
        ['540', false, 1],
      ]);
    });
  });
  // Columns: running activities, price of ten draws, discount in tenths. With none running, the
  // price is 0 and the discount 1. In the rows with 1111 the price is 378; in those with 5041 the
  // 430 and the 8 come from the table registered below.
  test.each([
    [[], 0, 1],
    [[1111, 4017], 378, 7],
    [[1111, 1155], 378, 8],
    [[4017, 5041], 430, 8],
    [[5041], 430, 8],
  ])('while %j run, ten draws cost %i', (running, price, discount) => {
    tables({ wonderful_gold_equip_discount: { 1: { discount: 8, ten_discount: 430 } } });
    runActivities(...running);
    expect([GodEquipDiscoutUtil.getTreasureTenTimesCost(), GodEquipDiscoutUtil.getDiscount()]).toEqual([price, discount]);
  });
});

describe('the refining dial', () => {
  // The ids passed are prizes already won, so an empty list would leave all of them to win.
  const open = (petRewardIds: number[]): SubGodPetDialUI => {
    runActivities(2003);
    server.push('TreasureNty', { petGroupId: 1, petRewardIds });
    return page(Panel_GodTreasureUI, 227);
  };
  test('takes items for its group of pets and lists the prize after it has turned', () => {
    hold(ESSENCE, 5);
    const dial = open([1]);
    dial.refineBtn.emit(Ev_Tap);
    expect(draws()).toEqual([[2003, 1, 1]]);
    // The request named group 1; the reply's param1 of 2 is the group that the manager holds
    // afterwards.
    server.last('TreasureAwardReq').reply({ activityId: 2003, param1: 2, param2: 1, itemList: [{ itemId: 3, count: 20_000 }] });
    // The reply alone must not reveal the prize, because the dial has yet to turn.
    expect(UILayerMgr.ins().hasUILayer(Panel_TreasureGetRewardUI)).toBe(false);
    Clock.ins().advance(5000);
    expect([UILayerMgr.ins().hasUILayer(Panel_TreasureGetRewardUI), TreasureMgr.ins().getPetGroupId()]).toEqual([true, 2]);
  });
  test('asks for nothing once all prizes are gone', () => {
    hold(ESSENCE, 50);
    // Ids 1 to 12 are all the prizes. The 50 essence rules out a lack of items as the reason why
    // nothing is sent.
    open(Array.from({ length: 12 }, (_, i) => i + 1)).refineBtn.emit(Ev_Tap);
    expect([draws(), tips]).toEqual([[], ['宝物已全部炼出']]);
  });
});

test('names in a log are text', () => {
  const row = new TreasureLogItem_IR();
  row.logLabel = { htmlText: '' } as never;
  // The name holds markup and $&, which a string replacement would expand to the matched text, and
  // the item is called PARAM1 like a placeholder. All of them must come out as plain text.
  row.data = { name: '<b>$&', itemId: 1001, itemName: 'PARAM1', count: 2 };
  row.dataChanged();
  expect(row.logLabel.htmlText).toMatch(/^&lt;b&gt;\$&amp;获得<font color="#\w+">PARAM1×2<\/font>$/);
});
