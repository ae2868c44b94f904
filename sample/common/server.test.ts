import { expect, test } from 'vitest';
import { sandboxPlayer } from '../../testing/sandboxRole';
import { countOf, entered, gain, handlers } from './server';
import type { Player } from '../../sandbox/server/Player';

function newPlayer(): { player: Player; pushed: [name: string, fields: object][] } {
  const pushed: [string, object][] = [];
  return { player: sandboxPlayer((name, fields) => pushed.push([name, fields])), pushed };
}

test('using a box removes it and gives its contents', () => {
  const { player, pushed } = newPlayer();
  entered(player);
  const before = countOf(player, 1001);
  handlers.BagUseItemReq!({ itemId: 1002, itemCount: 2, itemUniqueId: 0 }, player);
  expect([countOf(player, 1002), countOf(player, 1001) - before]).toEqual([18, 10]);
  expect(pushed.at(-1)).toEqual(['GainTipsNty', { itemlist: [{ itemId: 1001, count: 10 }], kvs: expect.arrayContaining([{ ck: 62, cv: 20000 }]) }]);
  expect(() => handlers.BagUseItemReq!({ itemId: 1002, itemCount: 19, itemUniqueId: 0 }, player)).toThrow();
  expect(countOf(player, 1002)).toBe(18);
});

test('a choice gives the chosen thing alone', () => {
  const { player } = newPlayer();
  const before = countOf(player, 1001);
  handlers.BagUseSelItemReq!({ itemId: 1003, count: 1, selItemId: 1004 }, player);
  expect([countOf(player, 1004), countOf(player, 1001)]).toEqual([22, before]);
});

test('chips combine into their item, and spare looks turn into bound gold', () => {
  const { player, pushed } = newPlayer();
  entered(player);
  expect(() => handlers.Aux2CompoundReq!({ auxType: 4, itemId: 1013 }, player)).toThrow();
  gain(player, [[1007, 30]]);
  handlers.Aux2CompoundReq!({ auxType: 4, itemId: 1013 }, player);
  expect([countOf(player, 1007), countOf(player, 1013)]).toEqual([0, 21]);
  handlers.BagUseItemReq!({ itemId: 3002, itemCount: 3, itemUniqueId: 0 }, player);
  expect(pushed.at(-1)).toEqual(['GainTipsNty', { itemlist: [], kvs: [{ ck: 64, cv: 60 }] }]);
});
