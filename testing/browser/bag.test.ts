import type { Page } from 'playwright-core';
import { afterEach, expect, test } from 'vitest';
import { countOf, gain } from '../../sample/common/server';
import type { Player } from '../../sandbox/server/Player';
import type { Untyped } from '../../src/platform/untyped';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

const PACK = 1002;
const ROAST = 1012;

async function enterWorld(): Promise<Player> {
  game = await Game.enterWorld();
  await game.find('bagImg');
  return [...game.sandbox.state.players].find(({ line, inWorld }) => line === 'game' && inWorld)!;
}

/** Waits for the bag's cell with that item and a red dot, and taps its icon. */
async function tapItem(page: Page, itemId: number): Promise<void> {
  const found = await page.waitForFunction(findItem, itemId);
  const { x, y } = (await found.jsonValue()) as { x: number; y: number };
  await page.mouse.click(x, y);
}
/** Runs in the page. */
function findItem(itemId: number): object | null {
  const search = (node: Untyped): object | null => {
    if (!node.visible) return null;
    if (node.data?.itemId === itemId && node.iconImg && node.dotImg?.visible) return node.iconImg.localToGlobal(35, 35);
    return node.children.reduce((found: object | null, child: Untyped) => found ?? search(child), null);
  };
  return search((window as Untyped).stage);
}

/** Runs in the page. */
function floats(text: string): boolean {
  const search = (node: Untyped): boolean => node.msgLabel?.text === text || node.children.some(search);
  return search((window as Untyped).stage);
}

test('a gift is announced, offered, called for in the bag, explained and opened', async () => {
  const player = await enterWorld();
  await game.page.route(`**/image/item/${ROAST}*`, () => {}); // an icon that never arrives must not cost the tap
  const told = Promise.all([game.page.waitForFunction(floats, '获得新手礼包*1'), game.find('useBtn')]);
  await game.find('bagImg'); // the page is watching by now
  gain(player, [[PACK, 1]]);
  await told;
  await game.gone('useBtn');

  await game.tap('bagImg');
  await tapItem(game.page, PACK);
  expect((await game.find('useCntLabel')).text).toBe('21/21');
  const before = countOf(player, 1001);
  await game.tap('delBtn');
  await game.tap('useBtn');
  await expect.poll(() => [countOf(player, PACK), countOf(player, 1001) - before]).toEqual([1, 100]);

  await game.gone('useCntLabel');
  await tapItem(game.page, ROAST);
  await game.find('giveSbBtn');
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
