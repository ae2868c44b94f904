/*
 * Drives the real client through a recharge, a limited purchase and a sign-in, and checks gold and
 * stock by the labels on screen. Amounts are worked out from values read at the start, so the
 * steps must keep their order: the recharge sets the balance that the purchases are then taken
 * from.
 */
import { afterEach, expect, test } from 'vitest';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

const Recharge_30Yuan = 2;
/** Three of them are there. */
const Ticket = 1;
const Tab_Signin = 157;
const Signin_Login = 1;

const textOf = async (part: string, within?: string | number): Promise<string> => (await game.find(part, within)).text;
/**
 * Polls, because a label changes some time after the tap that causes it.
 */
const becomes = (part: string, text: string, within?: string | number): Promise<void> => expect.poll(() => textOf(part, within)).toBe(text);

/**
 * Leaves min(left, 2) fewer in stock: with 3 left it buys 2, with 1 left it buys 1, whatever the
 * button adds.
 */
async function buy(goods: number, left: number, more: string): Promise<void> {
  await game.tap('buyBtn', goods);
  await becomes('limitLabel', `限购 1/${left}`, 'commonShopItemBuyUISkin');
  await game.tap(more);
  await becomes('buyCountLabel', String(Math.min(left, 2)));
  await game.tap('buyBtn', 'commonShopItemBuyUISkin');
  await game.gone('buyCountLabel');
}

test('a player recharges, buys a limited thing until it is sold out, and signs in', async () => {
  game = await Game.enterWorld();
  await game.endActivities({ but: [] });
  const gold = Number(await textOf('goldLabel', 'mainUISkin'));
  await game.tap('rechargeBtn', 'mainUISkin');
  await game.tap('rechargeBtn', Recharge_30Yuan);
  await becomes('vipLabel', '2', 'rechargeUISkin');
  const rich = gold + 5 * 300; // the first recharge counts five times
  await becomes('goldLabel', String(rich), 'mainUISkin');
  await game.tap('closeBtn');

  await game.tap('townBtn');
  await game.tap('mysteryShopGrp');
  const price = Number(await textOf('priceLabel', Ticket));
  await buy(Ticket, 3, 'addBtn');
  await buy(Ticket, 1, 'add10Btn'); // there is only one left
  await becomes('limitLabel', '已售罄', Ticket);
  // Two and then one were bought: 100 gold at a price of 10 would give 100 + 1500 - 30 = 1570.
  await becomes('goldLabel', String(rich - 3 * price), 'subResidentMysteryShopUISkin');
  await game.tap('buyBtn', Ticket);
  await becomes('msgLabel', '剩余次数不足');
  await game.tap('closeBtn');

  await game.tap('fuliGrp');
  await game.tap('nextBtn');
  await game.tap('iconImg', Tab_Signin);
  await game.tap('drawBtn', Signin_Login);
  await game.find('hasDrawImg', Signin_Login);
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
