import { afterEach, expect, test } from 'vitest';
import type { Untyped } from '../../src/platform/untyped';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

const SECOND_STAGE = 200_002;
/** The look of the mount that the player rides on the map. */
const ridden = (): Promise<number> =>
  game.page.evaluate(() => {
    const search = (node: Untyped): Untyped => node._curPlayer ?? node.children.map(search).find(Boolean);
    return search((window as Untyped).stage)._mount_id;
  });
const capacity = async (): Promise<number> => Number((await game.find('fcLabel')).text);

test('a mount rises by itself to its next stage, and the player rides it, stronger than before', async () => {
  game = await Game.enterWorld();
  await game.find('roleBtnGrp');
  const before = await capacity();
  await game.tap('roleBtnGrp');
  await game.tap('roleBtn');
  await game.tap('mountBtn');
  await game.celebrate('autoUpBtn');
  await game.tap('preBtn');
  await game.tap('dressBtn'); // the old one is still there
  await game.find('hadDressImg');
  await game.tap('nextBtn');
  await game.tap('dressBtn');
  await game.find('hadDressImg');
  await game.tap('closeBtn');
  await expect.poll(ridden).toBe(SECOND_STAGE);
  expect(await capacity()).toBeGreaterThan(before);
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
