import { afterEach, expect, test } from 'vitest';
import type { Untyped } from '../../src/platform/untyped';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

/** Slots rise one after the other. */
const PATIENCE = { timeout: 30_000 };
/** Many panels, one after the other, drawn without a graphics card. */
const LONG_WAY = { timeout: 180_000 };
/** The capacity that the uppermost panel shows. */
const capacity = (): Promise<number> =>
  game.page.evaluate(() => {
    const search = (node: Untyped): Untyped => {
      const above = node.visible && node.children.reduceRight((found: Untyped, child: Untyped) => found ?? search(child), null);
      return above || (node.fcComp?.shown ? node.fcComp : null);
    };
    return Number(search((window as Untyped).stage).fcLabel.text);
  });

test('a stronger weapon and strengthened slots raise the capacity on the screen', LONG_WAY, async () => {
  game = await Game.enterWorld();
  await game.tap('roleBtnGrp');
  await game.find('equipAllBtn');
  const plain = await capacity();
  expect(plain).toBeGreaterThan(0);
  await game.tap('equipAllBtn');
  await expect.poll(capacity, PATIENCE).toBeGreaterThan(plain);

  const equipped = await capacity();
  await game.tap('closeBtn');
  await game.tap('equipBtn');
  await game.find('upQianghuaBtn');
  expect(await capacity()).toBe(0);
  await game.tap('upQianghuaBtn');
  await expect.poll(capacity, PATIENCE).toBeGreaterThan(0);
  await game.tap('closeBtn');
  await game.tap('roleBtnGrp');
  await game.find('detailBtn');
  await expect.poll(capacity, PATIENCE).toBeGreaterThan(equipped);
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
