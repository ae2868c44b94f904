import { afterEach, expect, test } from 'vitest';
import { NetMsg_MAP_EnterScene, NetMsg_MAP_LeaveScene } from '../../src/ids/netMessages';
import { Game } from './game';

let game: Game;
afterEach(() => game.close());

interface Place {
  x: number;
  y: number;
}

const CHEST = 9102;
const BOSS_MAP = 1105;
const patiently = { timeout: 60_000, interval: 100 };

async function enterWorld(): Promise<void> {
  game = await Game.enterWorld();
  await game.find('_curPlayer');
  await game.page.evaluate(nameLayer);
}

test('a player walks around what stands in the way, and meets others', async () => {
  await enterWorld();
  await game.page.evaluate(standBeforeVessel);
  const goal = await game.page.waitForFunction(findGoal, null, { polling: 500, timeout: 60_000 });
  const { tap, place } = (await goal.jsonValue()) as { tap: Place; place: Place };
  await game.page.mouse.click(tap.x, tap.y);
  const distance = async (): Promise<number> => {
    const { x, y, blocked } = await game.page.evaluate(whereAmI);
    expect(blocked).toBe(false);
    return Math.hypot(x - place.x, y - place.y);
  };
  await expect.poll(distance, patiently).toBeLessThan(2);
  await expect.poll(() => game.page.evaluate(countPlayers), patiently).toBeGreaterThan(1);
}, 180_000);

test('a player comes to a special map among others, opens a chest there, and returns', async () => {
  await enterWorld();
  const { page } = game;
  await page.evaluate(ask, [NetMsg_MAP_EnterScene, { sceneId: BOSS_MAP }] as const);
  await expect.poll(() => page.evaluate(mapId), patiently).toBe(BOSS_MAP);
  await expect.poll(() => page.evaluate(countPlayers), patiently).toBeGreaterThan(5);
  const tapUntilItGoes = async (): Promise<number> => {
    const spot = await page.evaluate(findSpotOn, CHEST); // somebody may walk over it meanwhile
    if (spot) await page.mouse.click(spot.x, spot.y);
    return page.evaluate(() => (window as any).mapLayer().tar_entity_id);
  };
  await expect.poll(tapUntilItGoes, patiently).toBe(CHEST);
  await page.waitForFunction((id) => !(window as any).mapLayer().getCollection(id), CHEST, { timeout: 60_000 });
  await page.evaluate(ask, [NetMsg_MAP_LeaveScene] as const);
  await expect.poll(() => page.evaluate(mapId), patiently).toBe(1);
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
function mapId(): number {
  return (window as any).mapLayer()?.getMapId() ?? 0;
}
/** Through one of the panels beside the map. */
function ask([id, params]: readonly [id: number, params?: object]): void {
  (window as any).mapLayer().parent._mainUI.requestMsg(id, params);
}
/** Where on the screen a tap reaches this actor, if anywhere. */
function findSpotOn(id: number): Place | undefined {
  const { stage, mapLayer } = window as any;
  const actor = mapLayer().getMapObjById(id);
  const spots = [-20, 0, 20].flatMap((x) => [-10, -30].map((y): Place => actor.localToGlobal(x, y)));
  return spots.find(({ x, y }) => actor.contains(stage.hitTest(x, y)));
}
