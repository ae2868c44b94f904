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
const patiently = { timeout: 90_000, interval: 100 };

async function enterWorld(): Promise<void> {
  game = await Game.enterWorld();
  await game.find('_curPlayer');
  await game.page.evaluate(nameLayer);
}

test('a player walks around what stands in the way, and meets others', async () => {
  await enterWorld();
  const { page } = game;
  let goal: Place | undefined;
  /** A fight or a tip may come between the look and the tap: who stands about is sent again. */
  const arrived = async (): Promise<boolean> => {
    const { x, y, blocked, sent } = await page.evaluate(whereAmI);
    if (goal && sent) expect.soft(blocked).toBe(false);
    if (goal && Math.hypot(x - goal.x, y - goal.y) < 2) return true;
    if (goal && sent) return false;
    await page.evaluate(standAt, { x: 1075, y: 790 }); // before the vessel in the town's square
    const found = await page.evaluate(findGoal);
    if (found) await page.mouse.click(found.tap.x, found.tap.y);
    goal = found?.place;
    return false;
  };
  await expect.poll(arrived, patiently).toBe(true);
  await expect.poll(() => page.evaluate(countPlayers), patiently).toBeGreaterThan(1);
}, 240_000);

test('a player comes to a special map among others, opens a chest there, and returns', async () => {
  await enterWorld();
  const { page } = game;
  await page.evaluate(ask, [NetMsg_MAP_EnterScene, { sceneId: BOSS_MAP }] as const);
  await expect.poll(() => page.evaluate(mapId), patiently).toBe(BOSS_MAP);
  await expect.poll(() => page.evaluate(countPlayers), patiently).toBeGreaterThan(5);
  /** Somebody may walk over the chest just as it is tapped. */
  const opened = async (): Promise<boolean> => {
    const { chest, busy } = await page.evaluate(lookAtChest, CHEST);
    if (!chest || busy) return !chest;
    await page.evaluate(standAt, { x: chest.x + 150, y: chest.y + 60 });
    const spot = await page.evaluate(findSpotOn, CHEST);
    if (spot) await page.mouse.click(spot.x, spot.y);
    return false;
  };
  await expect.poll(opened, patiently).toBe(true);
  await page.evaluate(ask, [NetMsg_MAP_LeaveScene] as const);
  await expect.poll(() => page.evaluate(mapId), patiently).toBe(1);
}, 240_000);

/** These run in the page. */
function nameLayer(): void {
  const search = (node: any): unknown => (node._curPlayer ? node : node.children.map(search).find(Boolean));
  Object.assign(window, { mapLayer: () => search((window as any).stage) });
}
/** Without an order it would stroll on. */
function standAt({ x, y }: Place): void {
  const layer = (window as any).mapLayer();
  Object.assign(layer._curPlayer, { x, y }).manualMoveTo(x, y);
  layer._curPlayer.stopMove();
  layer.update(0);
}
/** A free place in sight that cannot be reached in a straight line. */
function findGoal(): { tap: Place; place: Place } | null {
  const layer = (window as any).mapLayer();
  const { _curPlayer: me, map_tile: map } = layer;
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
function whereAmI(): Place & { blocked: boolean; sent: boolean } {
  const { _curPlayer: me, map_tile: map } = (window as any).mapLayer();
  return { x: me.x, y: me.y, blocked: map.isBlockTileInWorld(me.x, me.y), sent: me.isMoving() && me.manual_move_block_tick > 1 };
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
function lookAtChest(id: number): { chest?: Place; busy: boolean } {
  const layer = (window as any).mapLayer();
  const chest = layer.getCollection(id);
  return { chest: chest && { x: chest.x, y: chest.y }, busy: layer.player_state !== 0 };
}
/** Where on the screen a tap reaches this actor, if anywhere. */
function findSpotOn(id: number): Place | undefined {
  const { stage, mapLayer } = window as any;
  const actor = mapLayer().getMapObjById(id);
  if (!actor) return undefined;
  const spots = [-20, 0, 20].flatMap((x) => [-10, -30].map((y): Place => actor.localToGlobal(x, y)));
  return spots.find(({ x, y }) => actor.contains(stage.hitTest(x, y)));
}
