import { afterEach, expect, test } from 'vitest';
import { practise } from '../../sample/lilian/server';
import type { Untyped } from '../../src/platform/untyped';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

const task = async (): Promise<string | undefined> => (await game.look('taskTitleLabel'))?.text;
/** Boxes and rewards on the screen that are marked as taken. */
const taken = (): Promise<number> =>
  game.page.evaluate(() => {
    const count = (node: Untyped): number =>
      node.children.reduce((sum: number, child: Untyped) => sum + count(child), node.hasDrawImg?.shown ? 1 : 0);
    return count((window as Untyped).stage);
  });

test('a new player opens a box for what he has done today, and follows the finger through the first tasks', async () => {
  game = await Game.enterWorld();
  await expect.poll(task).toBe('角色达到30级'); // the first tap on the finger ends this task
  const player = [...game.sandbox.state.players].find(({ line }) => line === 'game')!;
  for (const deed of ['boss', 'material', 'team'] as const) for (let times = 0; times < 3; times++) practise(player, deed);
  await game.tap('lilianBtn');
  await game.find('boxComp2');
  const before = await taken();
  await game.tap('boxComp2');
  await expect.poll(taken).toBe(before + 1);
  await game.tap('closeBtn');

  const first = ['角色达到30级', '强化装备3次', '在世界频道发言1次'];
  const done = new Set<string>();
  // On the way a panel can hide the task's name. A tap that comes late fights for the next task, which ends this as well.
  for (let now = await task(); !now || first.includes(now); now = await task()) {
    if (now) done.add(now);
    await game.tap('finger');
  }
  expect([...done]).toEqual(first);
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
