/*
 * Takes a player to the boss map and back, and checks boss health, ranking and the price of a
 * revival. The fight is not played: the test reaches into the sandbox's state and reports a lost
 * one itself, then watches how the client shows it.
 */
import { afterEach, expect, test } from 'vitest';
import { afterFight } from '../../sample/mapBoss/server/events';
import { FightType_KuafuBoss } from '../../src/ids/fightTypes';
import type { Untyped } from '../../src/platform/untyped';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

/** Runs in the page: the map that is shown. */
function mapId(): number {
  // Nested, because only mapId itself is carried into the page. The map is known by its
  // _curPlayer; until there is one, the answer is 0.
  const search = (node: Untyped): Untyped => (node._curPlayer ? node : node.children.map(search).find(Boolean));
  return search((window as Untyped).stage)?.getMapId() ?? 0;
}
const textOf = async (part: string): Promise<string> => (await game.find(part)).text;

test('a player goes to the boss of all servers, falls, pays for coming back, and returns to the world', async () => {
  game = await Game.enterWorld(60);
  await game.tap('kuafuBossGrp');
  await expect.poll(() => game.page.evaluate(mapId)).toBe(1105);
  await game.find('chestCountLabel');
  expect(await textOf('bossHpLabel')).toBe('100.00%');
  expect(await textOf('personalRankLabel3')).toBe('3.兰若');

  const player = [...game.sandbox.state.players].find(({ line }) => line === 'game')!;
  // The lost fight takes the boss from 100% to 80% and brings up the revive button.
  afterFight(player, FightType_KuafuBoss, false);
  await game.find('reviveBtn');
  expect(await textOf('bossHpLabel')).toBe('80.00%');
  // Must be read before the revival, which costs 20.
  const gold = Number(await textOf('goldLabel'));
  await game.tap('reviveBtn');
  await game.gone('reviveBtn');
  await expect.poll(() => textOf('goldLabel')).toBe(String(gold - 20));

  await game.tap('returnBtn');
  await expect.poll(() => game.page.evaluate(mapId)).toBeLessThan(1000);
  expect(game.lines.filter((line) => line.startsWith('error'))).toEqual([]);
});
