import { afterEach, expect, test } from 'vitest';
import type { Untyped } from '../../src/platform/untyped';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

/** The capacity that the uppermost panel shows. */
const capacity = (): Promise<number> =>
  game.page.evaluate(() => {
    const search = (node: Untyped): Untyped => {
      const above = node.visible && node.children.reduceRight((found: Untyped, child: Untyped) => found ?? search(child), null);
      return above || (node.fcComp?.shown ? node.fcComp : null);
    };
    return Number(search((window as Untyped).stage).fcLabel.text);
  });

test('a stronger weapon and strengthened slots raise the capacity on the screen', async () => {
  game = await Game.enterWorld();
  await game.tap('roleBtnGrp');
  await game.tap('roleBtn');
  await game.find('equipAllBtn');
  const plain = await capacity();
  expect(plain).toBeGreaterThan(0);
  await game.tap('equipAllBtn');
  await expect.poll(capacity).toBeGreaterThan(plain);

  const equipped = await capacity();
  await game.tap('closeBtn');
  await game.tap('equipBtn');
  await game.find('upQianghuaBtn');
  expect(await capacity()).toBe(0);
  await game.tap('upQianghuaBtn');
  await expect.poll(capacity).toBeGreaterThan(0);
  await game.tap('closeBtn');
  await game.tap('roleBtnGrp');
  await game.tap('roleBtn');
  await game.find('detailBtn');
  await expect.poll(capacity).toBeGreaterThan(equipped);
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
