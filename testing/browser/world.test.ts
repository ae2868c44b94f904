import { afterEach, expect, test } from 'vitest';
import { makeRoleId } from '../../sandbox/server/state';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

interface Place {
  x: number;
  y: number;
}

test('a player walks around what stands in the way, and meets others', async () => {
  game = await Game.open(({ state }) => {
    const server = state.servers.at(-1)!;
    state.account('lan').lastServer = server;
    state.account('lan').roles.push({ roleId: makeRoleId(server.id, 1), roleName: '兰若', career: 2, lv: 30, server, loginout_time: 1 });
  });
  await game.tap('accountInput');
  await game.page.keyboard.type('lan');
  await game.tap('btnLogin');
  await game.tap('btnConfirm');
  await game.tap('btnEnterGame');
  await game.find('_curPlayer');
  await game.page.evaluate(nameLayer);
  await game.page.evaluate(standBeforeVessel);
  const goal = await game.page.waitForFunction(findGoal, null, { polling: 500, timeout: 60_000 });
  const { tap, place } = (await goal.jsonValue()) as { tap: Place; place: Place };
  await game.page.mouse.click(tap.x, tap.y);
  const distance = async (): Promise<number> => {
    const { x, y, blocked } = await game.page.evaluate(whereAmI);
    expect(blocked).toBe(false);
    return Math.hypot(x - place.x, y - place.y);
  };
  await expect.poll(distance, { timeout: 60_000, interval: 100 }).toBeLessThan(2);
  await expect.poll(() => game.page.evaluate(countPlayers), { timeout: 60_000 }).toBeGreaterThan(1);
}, 180_000);

/** These run in the page. */
function nameLayer(): void {
  const search = (node: any): unknown => (node._curPlayer ? node : node.children.map(search).find(Boolean));
  Object.assign(window, { mapLayer: () => search((window as any).stage) });
}
/** In the town's square; without an order it would stroll on. */
function standBeforeVessel(): void {
  const { _curPlayer: me } = (window as any).mapLayer();
  Object.assign(me, { x: 1075, y: 790 });
  me.manualMoveTo(1076, 790);
}
/** A free place in sight that cannot be reached in a straight line. */
function findGoal(): { tap: Place; place: Place } | null {
  const layer = (window as any).mapLayer();
  const { _curPlayer: me, map_tile: map } = layer;
  if (Math.abs(me.localToGlobal(0, 0).x - 320) > 1) return null; // the camera is still on its way
  for (let y = 40; y < 1100; y += 32)
    for (let x = 40; x < 620; x += 32) {
      const place = layer.globalToLocal(x, y);
      const [from, to] = [
        [me.x, me.y],
        [place.x, place.y],
      ];
      const far = Math.hypot(place.x - me.x, place.y - me.y) > 200;
      if (far && (window as any).stage.hitTest(x, y) === layer && !map.isBlockTileInWorld(...to!) && map.isBlockBetweenTilesInWorld(...from!, ...to!))
        return { tap: { x, y }, place };
    }
  return null;
}
function whereAmI(): Place & { blocked: boolean } {
  const { _curPlayer: me, map_tile: map } = (window as any).mapLayer();
  return { x: me.x, y: me.y, blocked: map.isBlockTileInWorld(me.x, me.y) };
}
function countPlayers(): number {
  return (window as any).mapLayer().getPlayerCount();
}
