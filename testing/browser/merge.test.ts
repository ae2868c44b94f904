import { afterEach, expect, test } from 'vitest';
import { practise } from '../../sample/lilian/server';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

const MERGED_SERVER = 1;
const TASKS = 469;
const POT = 479;

test('on a merged server a player claims a task and draws from the refining pot', async () => {
  game = await Game.enterWorld(30, undefined, MERGED_SERVER);
  await game.tap('townBtn');
  const player = [...game.sandbox.state.players].find(({ line }) => line === 'game')!;
  for (let rounds = 0; rounds < 5; rounds++) practise(player, 'guaji');
  await game.tap('hefuActivityGrp');
  await game.tap('targetBtn');
  await game.tap('iconImg', TASKS);
  const score = async (): Promise<number> => Number((await game.find('scoreLabel', 'subHefuActiveTaskUISkin')).text);
  expect(await score()).toBeGreaterThan(0);
  await game.tap('drawBtn', 1);
  await game.gone('dotImg', 1);

  await game.tap('activityBtn');
  await game.tap('iconImg', POT);
  const value = async (): Promise<string> => (await game.find('valueLabel', 'subHefuLianyaoUISkin')).text;
  expect(await value()).toBe('0');
  await Promise.all([game.find('itemScroller', 'treasureGetRewardUISkin'), game.tap('drawBtn1', 'subHefuLianyaoUISkin')]); // the list closes by itself
  await expect.poll(value).toBe('2');
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
