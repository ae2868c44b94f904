import { afterEach, expect, test } from 'vitest';
import { makeRoleId } from '../../sandbox/server/state';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

/** Runs in the page: the map that is shown. */
function mapId(): number {
  const search = (node: any): any => (node._curPlayer ? node : node.children.map(search).find(Boolean));
  return search((window as any).stage)?.getMapId() ?? 0;
}

test('a player goes to the boss of all servers, falls, pays for coming back, and returns to the world', async () => {
  game = await Game.open(({ state }) => {
    const server = state.servers.at(-1)!;
    state.account('lan').lastServer = server;
    state.account('lan').roles.push({ roleId: makeRoleId(server.id, 1), roleName: '兰若', career: 2, lv: 60, server, loginout_time: 1 });
  });
  await game.tap('accountInput');
  await game.page.keyboard.type('lan');
  await game.tap('btnLogin');
  await game.tap('btnConfirm');
  await game.tap('btnEnterGame');
  await game.tap('kuafuBossGrp');
  await expect.poll(() => game.page.evaluate(mapId), { timeout: 30_000 }).toBe(1105);
  await game.find('returnBtn');
  await game.tap('returnBtn');
  await expect.poll(() => game.page.evaluate(mapId), { timeout: 30_000 }).toBeLessThan(1000);
}, 120_000);
