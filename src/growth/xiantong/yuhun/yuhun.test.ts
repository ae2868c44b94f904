import { beforeEach, expect, test } from 'vitest';
import { server } from '../../../../testing/server';
import { BagType_Xiantong } from '../../../common/item/itemTypes';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { XianTongBagMgr } from '../XianTongBagMgr';
import { XiantongYuhunMgr } from './XiantongYuhunMgr';

const mgr = (): XiantongYuhunMgr => XiantongYuhunMgr.ins();
const ids = (items: readonly { id: number }[]): number[] => items.map(({ id }) => id);

beforeEach(() => {
  IntfcProxy.getCnfMgr().registerTables({ xiantong_yuhun: { 701: { type: 1, suit_id: 4 }, 702: { type: 2, suit_id: 4 } } });
  const yuhun = (id: number, itemId: number, quality: number, lv = 0): object => ({ id, itemId, quality, lv, count: 1, equipSrc: 43 });
  const items = [yuhun(1, 701, 5), yuhun(2, 701, 3, 9), yuhun(3, 702, 3), yuhun(4, 701, 1), { id: 5, itemId: 900, count: 3 }];
  server.push('BagInfoNty', { bagType: BagType_Xiantong, items });
  const wears = (xiantongId: number, slot: number, uid: number): object => ({ xiantongId, yuhuns: [{ ck: slot, cv: uid }] });
  server.push('YuhunWearingInfoNty', { yuhunWearingInfo: [wears(1, 1, 1), wears(2, 2, 3)] });
});

test('what some xiantong wears is offered neither for a slot nor to be taken apart', () => {
  expect(ids(mgr().getYuhunsByType(1))).toEqual([2, 4]);
  expect(ids(mgr().getYuhunsByType(2))).toEqual([]);
  expect(ids(mgr().getYuhunFenjieList(10, [1, 3, 5]))).toEqual([4, 2]);
  expect(ids(XianTongBagMgr.ins().getUnequipedItemList())).toEqual([2, 4, 5]);
});

test('a change of one xiantong leaves the others dressed, and a suit counts its pieces', () => {
  const yuhuns = [
    { ck: 1, cv: 2 },
    { ck: 2, cv: 0 },
  ];
  mgr().setYuhunWearingInfo([{ xiantongId: 1, yuhuns }]);
  expect([mgr().getYuhunWearingId(1, 1), mgr().getYuhunWearingId(1, 2), mgr().getYuhunWearingId(2, 2)]).toEqual([2, 0, 3]);
  expect(mgr().isActiveYuhunSuit(1, 4, 1, 2)).toBe(false);
  yuhuns[1].cv = 3;
  mgr().setYuhunWearingInfo([{ xiantongId: 1, yuhuns }]);
  expect([mgr().isActiveYuhunSuit(1, 4, 1, 2), mgr().isActiveYuhunSuit(1, 4, 1, 6)]).toEqual([true, false]);
});
