import { afterEach, expect, test } from 'vitest';
import * as Activity from '../../src/ids/activities';
import { Game } from './game';
import { PATIENCE } from './patience.mjs';

let game: Game;
afterEach(() => game.close());

const FESTIVAL_SERVER = 2;
const BOSS = 412;
const EXCHANGE = 417;
const FIREWORKS = 429;
const shown: number[] = [Activity.Activity_FestivalBoss, Activity.Activity_FestivalConvert, Activity.Activity_FestivalFireworksCelebration];

test('at a festival a player exchanges what was collected, fires a firework and fights a boss', { timeout: 5 * PATIENCE }, async () => {
  game = await Game.enterWorld(30, undefined, FESTIVAL_SERVER);
  await game.endActivities({ but: shown });
  await game.tap('townBtn');
  await game.tap('festivalActivityGrp');

  await game.tap('iconImg', EXCHANGE);
  const exchanges = async (): Promise<number> => Number((await game.find('countLabel', 1)).text);
  const before = await exchanges();
  await game.tap('drawBtn', 1);
  await expect.poll(exchanges).toBe(before - 1);

  await game.tap('iconImg', FIREWORKS);
  const jackpot = async (): Promise<string> => (await game.find('jackpotLabel', 'subFireworksCelebrationUISkin')).text;
  expect(await jackpot()).toBe('88600');
  await Promise.all([game.find('itemScroller', 'treasureGetRewardUISkin'), game.tap('buyOneBtn', 'subFireworksCelebrationUISkin')]); // the list closes by itself
  await expect.poll(jackpot).not.toBe('88600');

  await game.tap('iconImg', BOSS);
  const left = async (): Promise<string> => (await game.find('leftLabel', 'subFestivalBossUISkin')).text;
  expect(await left()).toBe('10');
  await Promise.all([game.find('exitBtn', 'battleWinUISkin'), game.tap('goBtn', 'subFestivalBossUISkin')]); // it leaves by itself
  await game.gone('exitBtn', 'battleWinUISkin');
  await expect.poll(left).toBe('9');
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
