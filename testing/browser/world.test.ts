import { afterEach, expect, test } from 'vitest';
import { Map_KuafuBoss } from '../../src/ids/maps';
import { NetMsg_MAP_EnterScene, NetMsg_MAP_LeaveScene } from '../../src/ids/netMessages';
import type { Point } from '../../src/platform/NodeLook';
import type { Untyped } from '../../src/platform/untyped';
import { Game } from './game';

/** What the functions that run in the page find there; `addHelpers` makes the map layer, the others are there. */
declare const stage: Untyped;
declare const mapLayer: () => Untyped;
declare const tapNow: (at: Point) => void;

const TOWN = 1;
/** In the town's square, before the vessel. */
const START = { x: 1075, y: 790 };
const CHEST = 9102;

let game: Game;
afterEach(() => game.close());

async function enterWorld(): Promise<void> {
  game = await Game.enterWorld();
  await game.find('_curPlayer');
  await game.page.evaluate(addHelpers);
}
/** Asks in every frame, until there is an answer. */
async function until<Arg, Answer>(ask: (arg: Arg) => Answer, arg: Arg): Promise<NonNullable<Answer>> {
  const answer = await game.page.waitForFunction(ask as (arg: unknown) => Answer, arg);
  return (await answer.jsonValue())!;
}

test('a player walks around what stands in the way, and meets others', async () => {
  await enterWorld();
  const goal = await until(tapBehindObstacle, START);
  expect(await until(endOfWalk, goal)).toBe('arrived');
  await until(hasPlayers, 2);
});

test('a player comes to a special map among others, opens a chest there, and returns', async () => {
  await enterWorld();
  await game.page.evaluate(request, [NetMsg_MAP_EnterScene, { sceneId: Map_KuafuBoss }] as const);
  await until(isOnMap, Map_KuafuBoss);
  await until(hasPlayers, 6);
  expect(await until(tapActor, CHEST)).toEqual({ target: CHEST });
  await until(isGone, CHEST);
  await game.page.evaluate(request, [NetMsg_MAP_LeaveScene] as const);
  await until(isOnMap, TOWN);
});

// The rest runs in the page.

/**
 * The map does not stand still: an idle fight takes the taps every few seconds, and players walk over things. A tap is therefore made
 * in the very task that has found its place; one sent from outside would come some frames later, and might hit something else.
 */
function addHelpers(): void {
  const search = (node: Untyped): unknown => (node._curPlayer ? node : node.children.map(search).find(Boolean));
  Object.assign(window, { mapLayer: () => search(stage) });
}
/** Between two fights, puts the role at the start and taps a free place that no straight line leads to. */
function tapBehindObstacle(start: Point): Point | undefined {
  const layer = mapLayer();
  const { _curPlayer: me, map_tile: map } = layer;
  if (layer.player_state) return undefined;
  Object.assign(me, start);
  layer.updateCameraByInterval(0);
  for (let y = 40; y < stage.height; y += 32)
    for (let x = 40; x < stage.width; x += 32) {
      const goal: Point = layer.globalToLocal(x, y);
      const isFar = Math.hypot(goal.x - me.x, goal.y - me.y) > 200;
      const isBehind = !map.isBlockTileInWorld(goal.x, goal.y) && map.isBlockBetweenTilesInWorld(me.x, me.y, goal.x, goal.y);
      if (!isFar || !isBehind || stage.hitTest(x, y) !== layer) continue;
      tapNow({ x, y });
      return goal;
    }
  return undefined;
}
/** A fight only pauses the walk. */
function endOfWalk(goal: Point): string | undefined {
  const { _curPlayer: me, map_tile: map } = mapLayer();
  if (map.isBlockTileInWorld(me.x, me.y)) return `inside an obstacle at ${me.x}, ${me.y}`;
  if (me.isMoving()) return undefined;
  return Math.hypot(me.x - goal.x, me.y - goal.y) < 1 ? 'arrived' : `stopped at ${me.x}, ${me.y}`;
}
/** As soon as nobody stands before it. */
function tapActor(id: number): { target: number } | undefined {
  const actor = mapLayer().getMapObjById(id);
  const spot: Point = actor.localToGlobal(0, -20);
  if (!actor.contains(stage.hitTest(spot.x, spot.y))) return undefined;
  tapNow(spot);
  return { target: mapLayer().tar_entity_id };
}
function isGone(id: number): boolean {
  return !mapLayer().getMapObjById(id);
}
function hasPlayers(count: number): boolean {
  return mapLayer().getPlayerCount() >= count;
}
function isOnMap(mapId: number): boolean {
  return mapLayer()?.getMapId() === mapId;
}
/** Through one of the panels beside the map. */
function request([id, params]: readonly [id: number, params?: object]): void {
  mapLayer().parent._mainUI.requestMsg(id, params);
}
