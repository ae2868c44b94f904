import { afterEach, expect, test } from 'vitest';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

const task = async (): Promise<string | undefined> => (await game.look('taskTitleLabel'))?.text;

test('a new player follows the finger through the first tasks', async () => {
  game = await Game.enterWorld();
  const done = new Set<string>();
  for (let now = await task(); now !== '闯过主线第1关'; now = await task()) {
    if (now) done.add(now);
    await game.tap('finger');
  }
  expect([...done]).toEqual(['角色达到30级', '强化装备3次', '在世界频道发言1次']);
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
