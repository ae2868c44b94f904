/*
 * Drives the bag through pushed server messages and table rows, then reads the results through the
 * same singletons that panels use. The cases cover counting, quick-use offers, the request for
 * using an item, the pill and currency indexes, and the gift and badge rules. Table rows are
 * patched in where a case needs an item of a certain type.
 */
import { expect, test, vi } from 'vitest';
import { server } from '../../../testing/server';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { FestivalConvertCfg } from '../../activity/festival/shop/FestivalConvertCfg';
import { SN } from '../../boot/SN';
import { LocalMsg_QUICKUSE_OPEN } from '../../ids/localMessages';
import { NetMsg_BAG_onItemChange, NetMsg_BAG_UseItem } from '../../ids/netMessages';
import { BagCfg } from './BagCfg';
import { BagMgr } from './BagMgr';
import { BagUtil } from './BagUtil';
import type { BagItem } from './records';
import { patchTable } from '../cnfPatch';

/**
 * Starts from a blank record, so a case names only the fields that matter to it.
 */
const stack = (id: number, itemId: number, count: number): BagItem => ({ ...SN.PBMSG('ItemRecord'), id, itemId, count });
const counts = (...itemIds: number[]): number[] => itemIds.map((itemId) => BagMgr.ins().getItemCountByItemId(itemId));

test('the bag holds what the server last said, and listeners read the new counts', () => {
  // Two stacks of 1001 add up, 20 + 5 = 25, and an item that is not held counts 0.
  server.push('BagInfoNty', { bagType: 0, items: [stack(1, 1001, 20), stack(2, 1001, 5), stack(3, 1004, 1)] });
  expect(counts(1001, 1004, 1005)).toEqual([25, 1, 0]);
  const heard: number[] = [];
  // Counts are read inside the listener, so the case fails if listeners are told before the bag is
  // updated.
  SN.GNMH().addMsgHdlr(NetMsg_BAG_onItemChange, ({ itemId }) => heard.push(...counts(itemId)));
  // The count replaces the old one and is not added: 20 + 2 = 22. Then stack 1 is emptied, which
  // leaves 2.
  server.push('BagItemChangeNty', { bagType: 0, ...stack(2, 1001, 2) });
  server.push('BagItemChangeNty', { bagType: 0, ...stack(1, 1001, 0) });
  // An empty stack that was never held adds nothing. The push for bag 7 leaves the main bag alone
  // too, yet both are heard, hence the last two 2s.
  server.push('BagItemChangeNty', { bagType: 0, ...stack(9, 1001, 0) });
  server.push('BagItemChangeNty', { bagType: 7, ...stack(1, 1001, 50) });
  expect(heard).toEqual([22, 2, 2, 2]);
  expect(BagMgr.ins().getItemListByItemId(1005)).toEqual([]);
  // A full message drops what it does not list, so 1001 falls to 0.
  server.push('BagInfoNty', { bagType: 0, items: [stack(3, 1004, 1)] });
  expect(counts(1001, 1004)).toEqual([0, 1]);
});

test('a gained item with a quick use is offered, one that is used up is not', () => {
  const offers = vi.fn();
  SN.GLMD().addMsgListener(LocalMsg_QUICKUSE_OPEN, offers);
  server.push('BagItemChangeNty', { bagType: 0, ...stack(1, 1002, 2) });
  // Growth is 2 for the first push and 1 - 2 = -1 for this one. The third push does grow, but its
  // item has no quick use.
  server.push('BagItemChangeNty', { bagType: 0, ...stack(1, 1002, 1) });
  server.push('BagItemChangeNty', { bagType: 0, ...stack(2, 1001, 1) });
  expect(offers.mock.calls).toEqual([[{ itemId: 1002, firstType: 0 }]]);
});

test.each([
  [{ itemId: 1, itemCount: 3 }, 3],
  [{ itemId: 1, count: 2, itemUniqueId: 7 }, 2],
])('using %o sends the count under its one name', (params, itemCount) => {
  SN.GNMH().requestMsg(NetMsg_BAG_UseItem, params);
  expect(server.last('BagUseItemReq').message).toMatchObject({ itemId: 1, itemCount });
});

test('pills and currencies are found by growth level and by attribute type', () => {
  const cfg = BagCfg.ins();
  expect(cfg.getAuxUpgradeDanItemIds(2)).toMatchObject({ 1: 1005 });
  // The third value is the fallback: no exp pill exists for level 99, so the id is 0.
  expect([cfg.getAuxUpgradeDanExp(1005), cfg.getAuxExpDanItemId(2, 2), cfg.getAuxExpDanItemId(2, 99), cfg.getAuxExpDanExp(1006)]).toEqual([
    100, 1006, 0, 20,
  ]);
  // Items without a currency have attribute type 0 and are left out of the index, so asking for 0
  // finds -1.
  expect([cfg.getItemIdByType(63), cfg.getItemIdByType(0), cfg.getItemNameByType(62)]).toEqual([1, -1, '铜钱']);
});

function defineItem(itemId: number, row: object): void {
  patchTable('item', { [itemId]: row });
}

test('a first-recharge gift has a badge from its unlock day on', () => {
  defineItem(70, { type: 26 });
  patchTable('first_recharge_gift', { 70: { open_day: 3 } });
  // The day is set before each question, one day short of `open_day` and then exactly on it.
  const calls = [2, 3].map((day) => {
    KaifuActivityMgr.ins().initOpenServerDays(day);
    return BagUtil.hasGiftDotByItemId(70);
  });
  expect(calls).toEqual([false, true]);
});

test('a pet chip has a badge once there are enough to compose', () => {
  const held = (count: number): boolean => {
    // The same stack is set to 49 and then to 50, the number needed to compose.
    server.push('BagItemChangeNty', { bagType: 0, ...stack(1, 1007, count) });
    return BagUtil.hasGiftDotByItemId(1007);
  };
  expect([held(49), held(50)]).toEqual([false, true]);
});

test('an item that an open festival takes is no gift, though its badge asks only whether one runs', () => {
  defineItem(80, { type: 32 });
  vi.spyOn(FestivalConvertCfg.ins(), 'checkCanConvert').mockReturnValue(false);
  // The first answer comes from the mocked check of the item, the second from the festival not
  // being open.
  expect([BagUtil.isGiftByItemId(80), BagUtil.hasGiftDotByItemId(80)]).toEqual([false, true]);
});

// Both ends of the range for bag 35 are tried from inside and outside: 2501 and 2600 belong, 2500
// and 2601 do not. The last row shows that the bag matters as well.
test.each([
  [2500, 35, false],
  [2501, 35, true],
  [2600, 35, true],
  [2601, 35, false],
  [2501, 7, false],
])('item %i is shown in bag %i too: %s', (itemId, bag, also) => {
  expect(BagUtil.isCommonItemInOtherBag(itemId, bag)).toBe(also);
});

test('a stack that turns into another item is no longer counted as the first', () => {
  server.push('BagItemChangeNty', { bagType: 0, ...stack(1, 1001, 2) });
  // The stack id stays 1 while its item changes, so the store has to take it out of the list for
  // 1001 before it files it under 1002.
  server.push('BagItemChangeNty', { bagType: 0, ...stack(1, 1002, 4) });
  expect([1001, 1002].map((itemId) => BagMgr.ins().getItemCountByItemId(itemId))).toEqual([0, 4]);
});
