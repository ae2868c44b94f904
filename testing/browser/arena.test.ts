import { afterEach, expect, test } from 'vitest';
import { Game } from './game';

let game: Game;
afterEach(async () => {
  const errors = game.lines.filter((line) => line.startsWith('error'));
  await game.close();
  expect(errors).toEqual([]);
});
const place = async (): Promise<string> => (await game.find('rankLabel', 'subArenaUISkin')).text;

test('a player takes the place of another in the arena, and finds the fight in the log', async () => {
  game = await Game.enterWorld();
  await game.tap('townBtn');
  await game.tap('arenaImg');
  expect(await place()).toBe('第9名');
  const { text: name } = await game.find('nameLabel', 'subArenaUISkin');
  await game.tap('opponentComp1', 'subArenaUISkin');
  await game.find('exitBtn', 'battleWinUISkin');
  await game.gone('exitBtn', 'battleWinUISkin');
  expect(await place()).toBe('第4名');
  await game.tap('logBtn', 'subArenaUISkin');
  expect((await game.find('logLabel', 'arenaLogUISkin')).text).toBe(`你挑战${name}获胜，名次上升5名`);
});
