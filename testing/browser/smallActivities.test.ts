/*
 * Plays through three small events in one session: a log-in gift, a red packet that follows a
 * recharge, and the golden eggs. Other activities are ended first, and panels are closed on the
 * way so that the next button can be reached.
 */
import { afterEach, expect, test } from 'vitest';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

const Recharge_30Yuan = 2;
const FIRST_DAY = 1;

const number = async (part: string, within?: string): Promise<number> => Number((await game.find(part, within)).text);

test('a player claims a log-in gift, catches a falling red packet and smashes an egg', async () => {
  game = await Game.enterWorld();
  await game.endActivities({ but: [] });
  await game.tap('loginGiftBtn');
  await game.tap('drawBtn', FIRST_DAY);
  await game.gone('drawBtn', FIRST_DAY);
  await game.tap('closeBtn', 'loginGiftUISkin');

  await game.tap('rechargeBtn', 'mainUISkin');
  await game.tap('rechargeBtn', Recharge_30Yuan);
  await game.tap('closeBtn');
  // The packet comes after the recharge, so this step cannot move before it.
  await game.tap('img', 'rechargeRedPacketUISkin');
  expect((await game.find('countLabel', 'redPacketBaseTipUISkin')).text).toBe('x50');
  await game.tap('confirmBtn', 'redPacketBaseTipUISkin');

  await game.tap('townBtn');
  await game.tap('goldEggGrp');
  // Read before the tap, since the check is relative: 3 must become 2.
  const left = await number('leftCountLabel', 'breakGoldEggUISkin');
  await game.tap('eggImg1');
  await expect.poll(() => number('leftCountLabel', 'breakGoldEggUISkin')).toBe(left - 1);
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
