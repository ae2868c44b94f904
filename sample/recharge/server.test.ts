/*
 * Checks what payments bring, by sending real orders through the recharge handlers and comparing
 * purse or bag before and after. Nearly every check turns on what the role has bought before, so
 * each product is tried with a fresh player.
 */
import { expect, test } from 'vitest';
import type { Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';
import { Activity_BgRechargeMostone, Activity_KaifuRechargeMostone } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { sandboxPlayer } from '../../testing/sandboxRole';
import { countOf } from '../common/server';
import { amountOf } from '../role/server/role';
import { handlers } from './server';

const SMALL = 1;
const CARD = 1002;
/** What a payment adds to the purse. */
function pay(player: Player, productId: number): number {
  // The stored order is run directly, in place of the payment platform. Only the difference is
  // returned, so the gold a role starts with does not matter.
  const before = amountOf(player, AttrType_Gold);
  const { orderId } = handlers.GenPayOrderIdReq!({ productId }, player)!;
  player.state.orders.get(orderId!)!();
  return amountOf(player, AttrType_Gold) - before;
}
const goldOf = (product: number): number => number('rechargedetail', product, 'gold');
const offers = (table: string): [product: number, gold: number][] =>
  rowIds(table).map((row) => [number(table, row, 'recharge_id'), number(table, row, 'gold')]);

test('the first gold that a role buys brings five times as much, also after a card', () => {
  for (const [product] of offers('five_times_first_recharge')) {
    const player = sandboxPlayer(() => {});
    // A card is not a gold product, so paying for it must leave the multiplied first purchase
    // open.
    pay(player, CARD);
    expect(pay(player, product)).toBe(goldOf(product) * globals.five_times_first_recharge_times!);
  }
});

test("the first recharge's best reward comes with its largest offer alone", () => {
  const rewards = 'five_times_first_recharge_reward';
  const best = number(
    rewards,
    rowIds(rewards).find((row) => number(rewards, row, 'max_grade'))!,
    'item_id',
  );
  // The offers are tried in table order, and the expected `[0, 0, 1]` relies on the dearest one
  // standing last.
  const got = offers('five_times_first_recharge').map(([product]) => {
    const player = sandboxPlayer(() => {});
    const before = countOf(player, best);
    pay(player, product);
    handlers.FiveTimesFstRechargeRwdReq!({}, player);
    return countOf(player, best) - before;
  });
  expect(got).toEqual([0, 0, 1]);
});

test('each offer of three times the gold brings once what it tells', () => {
  const festival = offers('kaixue_triple_recharge');
  const boxes = offers('kaifu_triple_recharge');
  for (const [product, gold] of [...festival, ...boxes]) {
    const player = sandboxPlayer(() => {});
    // This uses up the five-times offer, which would otherwise take precedence over the threefold
    // gold.
    pay(player, SMALL);
    // A product may stand in both tables. It then has two threefold payments, and the third of its
    // three payments brings the plain gold.
    const times = [festival, boxes].filter((offer) => offer.some(([id]) => id === product)).length;
    const got = Array.from({ length: times + 1 }, () => pay(player, product));
    expect(got).toEqual([...Array<number>(times).fill(gold), goldOf(product)]);
  }
});

test('stones come with a recharge while their activity runs', () => {
  const player = sandboxPlayer(() => {});
  const [itemId, count] = column<[number, number][]>('recharge_stone', 2, 'reward')[0]!;
  const stonesOf = (): number => {
    const before = countOf(player, itemId);
    pay(player, number('recharge_stone', 2, 'recharge_id'));
    return countOf(player, itemId) - before;
  };
  const during = stonesOf();
  // Both activities have to be off, since either one alone supplies a plan for the stones.
  player.state.switches.activities = { [Activity_KaifuRechargeMostone]: false, [Activity_BgRechargeMostone]: false };
  expect([during, stonesOf()]).toEqual([count, 0]);
});
