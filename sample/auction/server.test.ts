/*
 * Plays one auction between two sandbox players through the server's own handlers. It bids with
 * one, then with the other, compares their gold and the notice that the outbid player gets, and
 * then runs the clock forward to see the item handed over.
 */
import { expect, test, vi } from 'vitest';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { PaiMaiType } from '../../src/shop/auction/PaimaiUtil';
import { sandboxPlayers } from '../../testing/sandboxRole';
import { countOf } from '../common/server';
import { amountOf } from '../role/server/role';
import { entered, handlers } from './server';

const STONE = { auctionItemId: 2, itemId: 3106, count: 5, base: 50, step: 20 };

test('players bid against each other: who is outbid has his gold back, and the last one has the item at its end', () => {
  // Has to come before entered, which opens the auction and sets its timers; timers on the real
  // clock would not move with advanceTimersByTime.
  vi.useFakeTimers();
  const [lan, yun] = sandboxPlayers('兰若', '云起');
  for (const { player } of [lan!, yun!]) entered(player);
  const gold = (): number[] => [lan!, yun!].map(({ player }) => amountOf(player, AttrType_Gold));
  const [before] = gold();
  const bid = ({ player }: typeof lan & object): unknown =>
    handlers.BiddingReq!({ auctionItemId: STONE.auctionItemId, type: PaiMaiType.jingjia }, player);
  bid(lan!);
  expect(() => bid(lan!)).toThrow();
  bid(yun!);
  // Base 50, then 50 + 20 = 70: the first 50 are back and only the second player is 70 down. This
  // counts on both starting with equal gold.
  expect(gold()).toEqual([before, before! - STONE.base - STONE.step]);
  expect(lan!.told.get('AuctionItemListNty')).toMatchObject({ items: [{ owner: yun!.player.role.roleId, gold: STONE.base + STONE.step }] });
  const had = countOf(yun!.player, STONE.itemId);
  vi.advanceTimersByTime(30 * 60_000);
  vi.useRealTimers();
  expect(countOf(yun!.player, STONE.itemId)).toBe(had + STONE.count);
  expect(lan!.told.get('AuctionItemListNty')).toMatchObject({ items: [{ auctionItemId: STONE.auctionItemId, isDue: true }] });
});
