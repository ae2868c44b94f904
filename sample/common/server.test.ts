/*
 * Checks the bag handlers against a sandbox player: using boxes, choosing from them, combining
 * chips and refusing requests. `newPlayer` gives a test its own role and a record of what was
 * pushed to it. The expected numbers build on the starting stacks of 20 that a new bag holds for
 * ordinary items. The last test goes through `answer` instead of calling a handler, because it is
 * about what a refusal leaves behind.
 */
import { expect, test, vi } from 'vitest';
import { spentGold } from '../../sandbox/ledger';
import { answer, type RequestName } from '../../sandbox/server/handlers';
import { Activity_FestivalOptionalTreasure_5017, Activity_FestivalOptionalTreasure_5043 } from '../../src/ids/activities';
import { AttrType_Coin, AttrType_Gold } from '../../src/ids/attrTypes';
import { Cost_ItemOnly } from '../../src/ids/costs';
import { sandboxPlayer } from '../../testing/sandboxRole';
import { amountOf } from '../role/server/role';
import { countOf, entered, gain, handlers, take } from './server';
import type { Player } from '../../sandbox/server/Player';
import { globals, number } from '../../sandbox/server/tables';

/**
 * `pushed` is the very array that the callback appends to, so a test that took it at the start
 * also sees later messages.
 */
function newPlayer(): { player: Player; pushed: [name: string, fields: object][] } {
  const pushed: [string, object][] = [];
  return { player: sandboxPlayer((name, fields) => pushed.push([name, fields])), pushed };
}

test('using a box removes it and gives its contents', () => {
  const { player, pushed } = newPlayer();
  entered(player);
  const before = countOf(player, 1001);
  handlers.BagUseItemReq!({ itemId: 1002, itemCount: 2, itemUniqueId: 0 }, player);
  // Two of the starting 20 boxes are used, which leaves 18, and each gives five of item 1001.
  expect([countOf(player, 1002), countOf(player, 1001) - before]).toEqual([18, 10]);
  // Taking and giving push bag changes first; `gain` sends its summary after them, so it is the
  // last message.
  expect(pushed.at(-1)).toEqual(['GainTipsNty', { itemlist: [{ itemId: 1001, count: 10 }], kvs: expect.arrayContaining([{ ck: 62, cv: 20000 }]) }]);
  // `take` compares the count before changing anything, so asking for 19 of 18 throws and the
  // stack stays whole.
  expect(() => handlers.BagUseItemReq!({ itemId: 1002, itemCount: 19, itemUniqueId: 0 }, player)).toThrow();
  expect(countOf(player, 1002)).toBe(18);
});

test('a choice gives the chosen thing alone', () => {
  const { player } = newPlayer();
  const before = countOf(player, 1001);
  handlers.BagUseSelItemReq!({ itemId: 1003, count: 1, selItemId: 1004 }, player);
  // The box adds two of item 1004 to the starting 20. The count of 1001 must stand still, since
  // contents other than the chosen id are filtered out.
  expect([countOf(player, 1004), countOf(player, 1001)]).toEqual([22, before]);
});

test('chips combine into their item, and spare looks turn into bound gold', () => {
  const { player, pushed } = newPlayer();
  entered(player);
  // The recipe needs 50 chips and the role starts with 20, so this must fail until 30 more arrive.
  expect(() => handlers.Aux2CompoundReq!({ auxType: 4, itemId: 1013 }, player)).toThrow();
  gain(player, [[1007, 30]]);
  handlers.Aux2CompoundReq!({ auxType: 4, itemId: 1013 }, player);
  expect([countOf(player, 1007), countOf(player, 1013)]).toEqual([0, 21]);
  handlers.BagUseItemReq!({ itemId: 3002, itemCount: 3, itemUniqueId: 0 }, player);
  // Three looks at 20 bound gold each. Money is booked as an amount and not as an item, hence the
  // empty list.
  expect(pushed.at(-1)).toEqual(['GainTipsNty', { itemlist: [], kvs: [{ ck: 64, cv: 60 }] }]);
});

test.each<[what: string, name: RequestName, message: object]>([
  ['vouchers, for a wheel without a chosen prize', 'TreasureAwardReq', { activityId: Activity_FestivalOptionalTreasure_5017, param1: 1, param2: 1 }],
  ['gold, for another', 'TreasureAwardReq', { activityId: Activity_FestivalOptionalTreasure_5043, param1: 1, param2: 10 }],
  ['coins, for a step whose items are missing', 'WxlbUpgradeReq', { id: 1, costType: Cost_ItemOnly }],
])('a refused request has taken nothing: %s', (_what, name, message) => {
  const { player } = newPlayer();
  // `answer` reports a refusal through the wire instead of throwing, so a mock counts the calls.
  player.wire.refuse = vi.fn();
  const stepItem = number('lingbao', 1, 'item_id');
  // Empties the stack for the third case. `take` refuses a count of zero, so the role must own
  // some of this item at the start.
  take(player, stepItem, countOf(player, stepItem));
  // A function, because the same amounts are read once before the request and once after it.
  const owned = (): number[] => [
    countOf(player, globals.zixuan_lottery_voucher!),
    ...[AttrType_Gold, AttrType_Coin].map((attrType) => amountOf(player, attrType)),
    spentGold(player),
  ];
  const before = owned();
  answer(player, name, message, 1);
  expect(player.wire.refuse).toHaveBeenCalledOnce();
  expect(owned()).toEqual(before);
});
