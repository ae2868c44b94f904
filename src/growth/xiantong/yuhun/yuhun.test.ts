/*
 * Tests the soul jades from the managers up to the panels, with pushed messages in place of a real
 * server. Every test starts from the same bag and the same two dressed xiantong, so the expected
 * ids can be worked out from the first beforeEach. The panel tests also enter a scene, then tap
 * buttons and look at the requests that were sent.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { rowsOf } from '../../../../testing/rows';
import { sent, server } from '../../../../testing/server';
import { BagType_Xiantong } from '../../../common/item/itemTypes';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { AttrType_Coin, AttrType_Hp, AttrType_PvpAdd } from '../../../ids/attrTypes';
import * as Panel from '../../../ids/panels';
import { Ev_Change, Ev_Tap } from '../../../platform/events';
import { XianTongBagMgr } from '../XianTongBagMgr';
import { XiantongYuhunBagItem_IR } from './XiantongYuhunBagItem_IR';
import type { XiantongYuhunBagUI } from './XiantongYuhunBagUI';
import type { XiantongYuhunCompareUI } from './XiantongYuhunCompareUI';
import type { XiantongYuhunFenjieSelUI } from './XiantongYuhunFenjieSelUI';
import { XiantongYuhunMgr } from './XiantongYuhunMgr';
import { YuhunFenjieItem02_IR } from './YuhunFenjieItem02_IR';
import { canRaiseYuhun } from './yuhunPrice';
import { yuhunFc, yuhunValue } from './yuhunTexts';

const mgr = (): XiantongYuhunMgr => XiantongYuhunMgr.ins();
const ids = (items: readonly { id: number }[]): number[] => items.map(({ id }) => id);

beforeEach(() => {
  // The two kinds fit slots 1 and 2 and belong to the same suit, 4.
  IntfcProxy.getCnfMgr().registerTables({ xiantong_yuhun: { 701: { type: 1, suit_id: 4 }, 702: { type: 2, suit_id: 4 } } });
  const yuhun = (id: number, itemId: number, quality: number, lv = 0): object => ({ id, itemId, quality, lv, count: 1, equipSrc: 43 });
  // Jades 1, 2 and 4 fit slot 1 and jade 3 fits slot 2; item 5 is no jade and shows what a plain
  // item does to the lists.
  const items = [yuhun(1, 701, 5), yuhun(2, 701, 3, 9), yuhun(3, 702, 3), yuhun(4, 701, 1), { id: 5, itemId: 900, count: 3 }];
  server.push('BagInfoNty', { bagType: BagType_Xiantong, items });
  const wears = (xiantongId: number, slot: number, uid: number): object => ({ xiantongId, yuhuns: [{ ck: slot, cv: uid }] });
  // Xiantong 1 wears jade 1 in slot 1, and xiantong 2 wears jade 3 in slot 2. That leaves jades 2
  // and 4 free.
  server.push('YuhunWearingInfoNty', { yuhunWearingInfo: [wears(1, 1, 1), wears(2, 2, 3)] });
});

test('what some xiantong wears is offered neither for a slot nor to be taken apart', () => {
  expect(ids(mgr().getYuhunsByType(1))).toEqual([2, 4]);
  expect(ids(mgr().getYuhunsByType(2))).toEqual([]);
  // The free jades come with the lower quality first: jade 4 has quality 1 and jade 2 has 3.
  expect(ids(mgr().getYuhunFenjieList(10, [1, 3, 5]))).toEqual([4, 2]);
  // Item 5 stays in this list, which is not confined to jades.
  expect(ids(XianTongBagMgr.ins().getUnequipedItemList())).toEqual([2, 4, 5]);
});

test('a change of one xiantong leaves the others dressed, and a suit counts its pieces', () => {
  const yuhuns = [
    { ck: 1, cv: 2 },
    { ck: 2, cv: 0 },
  ];
  // Jade 2 takes the place of jade 1, and the 0 leaves slot 2 empty. Xiantong 2 is not named and
  // keeps jade 3.
  mgr().setYuhunWearingInfo([{ xiantongId: 1, yuhuns }]);
  expect([mgr().getYuhunWearingId(1, 1), mgr().getYuhunWearingId(1, 2), mgr().getYuhunWearingId(2, 2)]).toEqual([2, 0, 3]);
  // Jade 2 is the one piece of suit 4 on xiantong 1, one short of two.
  expect(mgr().isActiveYuhunSuit(1, 4, 1, 2)).toBe(false);
  // With jade 3 in slot 2 there are two pieces of suit 4: enough for two, too few for six, and
  // none of suit 5.
  yuhuns[1].cv = 3;
  mgr().setYuhunWearingInfo([{ xiantongId: 1, yuhuns }]);
  expect([mgr().isActiveYuhunSuit(1, 4, 1, 2), mgr().isActiveYuhunSuit(1, 4, 1, 6), mgr().isActiveYuhunSuit(1, 5, 1, 2)]).toEqual([
    true,
    false,
    false,
  ]);
});

test('a share is rounded as well as a plain value, and adds nothing to the capacity', () => {
  // 250 hundredths are 2.5 per cent and round up to 3, and 99.5 rounds to 100.
  expect([yuhunValue(AttrType_PvpAdd, 250), yuhunValue(AttrType_Hp, 99.5)]).toEqual(['+3%', '+100']);
  expect(yuhunFc([{ attrType: AttrType_PvpAdd, attrVal: 5000 }])).toBe(0);
});

// soul jade 1 has no level yet, and the role 50 coins
test.each([
  ['coins alone', [0, 50], true],
  ['a coin too many', [0, 51], false],
  ['a fragment that is not there', [1, 0], false],
])('the next level takes %s', (_what, quality_5, can) => {
  // Quality is given in the table because yuhunPrice reads it there and not from the bag. The cost
  // of leaving level 0 stands in row 0 under that quality, fragments first and then coins.
  IntfcProxy.getCnfMgr().registerTables({ xiantong_yuhun: { 701: { quality: 5 } }, xiantong_yuhun_lvConsume: { 0: { quality_5 }, 1: {} } });
  server.push('RoleInfoNty', { id: 7, lv: 30, attrs: [{ ck: AttrType_Coin, cv: 50 }] });
  // A price equal to what is held still passes, as the first case shows with 50 of 50.
  expect(canRaiseYuhun(1)).toBe(can);
});

describe('the panels', () => {
  // Keeps one list of ids for each request, so an empty request shows up as an empty list.
  const sentIds = (): number[][] => server.sent.filter(({ name }) => name === 'YuHunResolveReq').map(({ message }) => message.yuhunUIds);
  beforeEach(() => {
    // Runs after the outer beforeEach, so the bag and the worn jades are already known when the
    // scene is entered.
    enterTestScene();
  });

  test('what has been sent to be taken apart is not sent again', () => {
    const panel = openPanel<XiantongYuhunFenjieSelUI>(Panel.Panel_XiantongYuhunFenjieSelUI);
    const [plainest] = rowsOf(panel.itemScroller, YuhunFenjieItem02_IR);
    // The row's handler reads the state of the box, so it has to be set before the event is sent.
    plainest.selBtn.selected = true;
    plainest.selBtn.emit(Ev_Change);
    panel.fenjieBtn.emit(Ev_Tap);
    panel.fenjieBtn.emit(Ev_Tap);
    // The first tap sends jade 4. The second comes before any answer and finds nothing chosen, so
    // the choice was emptied on sending.
    expect(sentIds()).toEqual([[4], []]);
  });

  test('the best choice for a slot stands first, and is put on once', () => {
    const bag = openPanel<XiantongYuhunBagUI>(Panel.Panel_XiantongYuhunBagUI, { xiantongId: 2, type: 1 });
    expect(rowsOf(bag.itemScroller, XiantongYuhunBagItem_IR).map(({ data }) => data.item.id)).toEqual([2, 4]);
    // Xiantong 2 wears nothing in slot 1 yet.
    expect(bag.yuhunGrp.visible).toBe(false);
    const panel = openPanel<XiantongYuhunCompareUI>(Panel.Panel_XiantongYuhunCompareUI, { xiantongId: 2, type: 1, yuhunUId: 2 });
    panel.putOnBtn.emit(Ev_Tap);
    // Comes before the reply, while the first request is still open, so it must not send another.
    panel.putOnBtn.emit(Ev_Tap);
    expect(sent('YuhunPutOnReq')).toBe(1);
    server.last('YuhunPutOnReq').reply({ yuhunWearingInfo: [{ xiantongId: 2, yuhuns: [{ ck: 1, cv: 2 }] }] });
    expect([panel.closed, bag.yuhunGrp.visible]).toEqual([true, true]);
    // Jade 2 is now worn and has left the list.
    expect(rowsOf(bag.itemScroller, XiantongYuhunBagItem_IR).map(({ data }) => data.item.id)).toEqual([4]);
  });
});
