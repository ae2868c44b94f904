/*
 * Checks actors from the outside: what they show, where they walk and what they tell the server.
 * Most tests build an actor on a small map, call its setters or let time pass with `update`, and
 * then read the visible clip keys, picture sources or position. The helpers at the top share one
 * idea: a hidden node hides everything below it, so the lists hold what a player would see.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { tables } from '../../../testing/client';
import { drawMap, enterMap, openField, OWN_ID, playerData } from '../../../testing/world';
import { sent } from '../../../testing/server';
import { BCUtil } from '../../boot/BCUtil';
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { MCAdv } from '../../engine/mc/MCAdv';
import { TheKunCfg } from '../../growth/god/kun/TheKunCfg';
import { calcCompSkinId, Look_Stage } from '../../growth/aux1/auxTypes';
import { AAS_STANDFRONT } from '../../ids/actorStates';
import { AoiState_Dead } from '../../ids/aoiStates';
import * as Aux from '../../ids/auxTypes';
import { outside } from '../../platform/outside';
import type { SceneNode } from '../../platform/SceneNode';
import { Image } from '../../platform/ui/controls';
import { StrongestTeamMgr } from '../../pvp/arena/strongestTeam/StrongestTeamMgr';
import { MapLayerImpl } from '../map/MapLayerImpl';
import type { ActorImpl } from './ActorImpl';
import { Monster } from './Monster';
import { Npc } from './Npc';
import { Partner } from './Partner';
import { Pet } from './Pet';
import { Player } from './Player';
import { patchTable } from '../../common/cnfPatch';

/** What an actor shows, hidden parts left out. */
function shown<Node extends SceneNode>(node: SceneNode, kind: new (...args: never[]) => Node): Node[] {
  // Stops at a hidden node, so a visible clip in a hidden container isn't counted. That is how the
  // swap of figures can be seen.
  if (!node.visible) return [];
  return [...(node instanceof kind ? [node] : []), ...node.children.flatMap((child) => shown(child, kind))];
}
const clips = (node: SceneNode): string[] => shown(node, MCAdv).map(({ key }) => key);
const images = (node: SceneNode): string[] => shown(node, Image).map(({ source }) => source);

function makePlayer(looks: Record<number, number> = {}, more: object = {}): Player {
  // Role 5 stands at 500, 500. Fields in `more` win over the generated data, as they are spread
  // last.
  const player = new Player(openField());
  player.init({ ...playerData(5, 500, 500, looks).playerData, ...more });
  return player;
}
class AoiMap extends MapLayerImpl {
  /**
   * Marks the map as one where the server follows the roles; with the plain layer the last row
   * below expects no message.
   */
  override isAoiMap(): boolean {
    return true;
  }
}

const SAILS = 1122;
// The last two columns are the map and the number of move messages expected after one walk. The
// second member of a team is silent on map 1, but reports on map 1122.
test.each([
  ['alone', AoiMap, [], 1, 1],
  ['leading a team', AoiMap, [OWN_ID, 8], 1, 1],
  ['in a team', AoiMap, [8, OWN_ID], 1, 0],
  ['in a team whose members walk by themselves', AoiMap, [8, OWN_ID], SAILS, 1],
  ['where the server does not look', MapLayerImpl, [], 1, 0],
])('the own role %s tells its walk', (_name, Layer, team, mapId, told) => {
  openField();
  const layer = enterMap(new Layer());
  // The map needs a size, because `moveTo` refuses goals beyond its width and height.
  patchTable('city', { [SAILS]: { width: 900, height: 900 } });
  const { playerData: data } = playerData(OWN_ID, 300, 300);
  layer.createMainPlayer(OWN_ID, { ...data, mapId, teamMemberIds: team }, null, null);
  layer.getPlayer(OWN_ID)!.moveTo(400.5, 300);
  expect(sent('RoleMoveReq')).toBe(told);
});

test('nobody walks off the map, nor when dead', () => {
  const player = makePlayer();
  // 3200 lies exactly on the edge and still counts as on the map; one pixel more is refused.
  player.moveTo(3200, 10);
  expect(player.isMoving()).toBe(true);
  player.stopMove();
  player.moveTo(3201, 10);
  expect(player.isMoving()).toBe(false);
  player.setAoiState(AoiState_Dead);
  player.moveTo(10, 10);
  expect(player.isMoving()).toBe(false);
});

/**
 * The middle of a tile, with 32 pixels to a tile: tile 1 gives 48.
 */
const at = (tile: number): number => tile * 32 + 16;
// Columns are the row of tiles, start, goal and the tile reached. In the first row tile 2 blocks
// the way from 1 to 5, so one stays at 1. Start and goal both blocked give no place at all, and in
// the last row the goal itself is blocked and so is the first step.
test.each([
  ['..#...', 1, 5, 1],
  ['......', 0, 5, 5],
  ['.#....', 0, 5, 0],
  ['#....#', 0, 5, null],
  ['.##...', 0, 2, 0],
])('on %s one gets from %i towards %i as far as %s', (row, from, to, reached) => {
  const player = new Player(drawMap([row]));
  player.x = at(from);
  player.y = at(0);
  const place = player.getValidMovePos(at(to), at(0));
  expect(place && Math.floor(place[0] / 32)).toBe(reached);
});

test('a tap behind a wall leads around it, one on the wall beside it', () => {
  const map = drawMap(['.......', '...#...', '...#...', '.......']);
  const player = new Player(map);
  player.init(playerData(5, at(1), at(1)).playerData);
  // Lets six seconds pass in 60 steps and notes after each whether the role is on a blocked tile,
  // so a shortcut through the wall would show even if the end were right.
  const walk = (): boolean[] => Array.from({ length: 60 }, () => (player.update(0.1), map.isBlockTileInWorld(player.x, player.y)));
  player.manualMoveTo(at(5), at(1));
  expect([walk().includes(true), player.x, player.y]).toEqual([false, at(5), at(1)]);
  player.manualMoveTo(at(3), at(1));
  // The goal is the wall tile 3 and the role comes from tile 5, so it ends on the near side, at
  // tile 4.
  expect([walk().includes(true), player.x]).toEqual([false, at(4)]);
});

test('no way cuts a corner of what blocks', () => {
  const rows = ['..........', '.#..##..#.', '...#...#..', '.#....#...', '..##.#..#.', '..........'];
  const map = drawMap(rows);
  // The points lie 3 pixels from the left and 29 from the top of their tiles, close to a corner,
  // where a line that is slightly off would touch a neighbouring obstacle.
  const free = rows.flatMap((row, y) => row.split('').flatMap((sign, x) => (sign === '.' ? [{ x: x * 32 + 3, y: y * 32 + 29 }] : [])));
  const player = new Player(map);
  player.init(playerData(5, 3, 3).playerData);
  for (let i = 1; i <= 60; i++) {
    // The map has 48 free tiles, and 17 shares no factor with 48, so the first 48 rounds visit
    // each tile once: 17, 34, 3 and so on. The remaining rounds repeat some of them.
    const { x, y } = free[(i * 17) % free.length]!;
    // The steps are this short so that a brief cut across a corner can't slip through between two
    // checks.
    for (player.moveTo(x, y); player.isMoving(); player.update(0.01)) expect(map.isBlockTileInWorld(player.x, player.y)).toBe(false);
    expect([player.x, player.y]).toEqual([x, y]);
  }
});

test('a rider sits on the mount, with the weapon of riders', () => {
  expect(clips(makePlayer())).toEqual(['player_1', 'shenbing_1']);
  const rider = makePlayer({ [Aux.AuxType_mount]: 200002, [Aux.AuxType_shenbing]: 200001, [Aux.AuxType_wing]: 200003 }, { mainPlayer: true });
  // The mount appears twice because one clip lies behind the rider and one in front. Body and
  // weapon carry the ending r, the wing doesn't.
  expect(clips(rider).sort()).toEqual(['mount_2', 'mount_2', 'player_1r', 'shenbing_11r', 'wing_3']);
  expect(BCUtil.getLastPlayerResKey()).toBe('player_1r');
  rider.setMount(0);
  // Getting off removes both mount clips and brings back the body and weapon of someone on foot,
  // with the same weapon id.
  expect(clips(rider).sort()).toEqual(['player_1', 'shenbing_11', 'wing_3']);
});

// Type -1 is `Look_SpModel`, where 1001 is the angler and another id a chariot. Profession 103
// shows that the base profession decides which angler appears.
test.each([
  [1, -1, 1001, 'diaoyu_1906'],
  [103, -1, 1001, 'diaoyu_1906'],
  [2, -1, 1001, 'diaoyu_1907'],
  [1, -1, 7, 'tank_1001'],
])("of profession %i the model %i/%i is %s, and it takes the figure's place", (protoId, type, id, key) => {
  const player = makePlayer({}, { protoId });
  const own = clips(player);
  player.setSpModel(type, id);
  expect(clips(player)).toEqual([key]);
  const [model] = shown(player, MCAdv);
  player.setSpModel(type, id);
  // Compares the object itself: the same type and id again must keep the running clip, not make an
  // equal one.
  expect(shown(player, MCAdv)[0]).toBe(model);
  player.setSpModel(0, 0);
  expect(clips(player)).toEqual(own);
});

test('settings hide decorations; a title of the scene hides the own one in any case', () => {
  const player = makePlayer({ [Aux.AuxType_wing]: 200003, [Aux.AuxType_title]: 1 });
  expect(clips(player)).toEqual(expect.arrayContaining(['wing_3', 'title_1']));
  SysSettingMgr.ins().setHideWing(true);
  player.refreshAuxVisible();
  expect(clips(player)).toEqual(expect.not.arrayContaining(['wing_3']));
  tables({ act_limit_titleskin: { 3: { res_id: 16003 } } });
  player.setSceneTitle(3);
  // The own title is a clip and the scene's title a picture, so each is looked for in its own
  // list.
  expect([clips(player).includes('title_1'), images(player).some((source) => source.includes('title'))]).toEqual([false, true]);
});

// The pairs stand for circle and title. Hiding Fazhen takes the circle alone, hiding Xianwei takes
// both.
test.each([
  ['Fazhen', [false, true]],
  ['Xianwei', [false, false]],
] as const)('without %s the circle and the title of a partner show: %j', (what, left) => {
  const partner = new Partner(openField());
  const first = calcCompSkinId(Look_Stage, 1);
  partner.init(Partner.genData(6, '', 1, 1, 500, 500, first, first));
  // The brackets reach fields that aren't public; the two parts must exist, or the test fails
  // here.
  const parts = (): boolean[] => [partner['_fazhen_xia'], partner['_title']].map((part) => part!.visible);
  expect(parts()).toEqual([true, true]);
  SysSettingMgr.ins().setHidden(what, true);
  partner.refreshAuxVisible();
  expect(parts()).toEqual(left);
});

test('marks beside the name: a grade stays as it was first shown, a rank in the guild changes and hides it', () => {
  const player = makePlayer();
  player.refreshDanImg(2);
  player.refreshDanImg(4);
  // The second call asked for grade 4, yet the picture of grade 2 is still there.
  expect(images(player)).toContain('285_8zhanduixinxiu');
  player.refreshGuildEliteImg(1);
  player.refreshGuildEliteImg(3);
  expect(images(player).filter((source) => /285|305/.test(source))).toEqual(['resource/ui/meishuzi/305dajiang.png']);
  player.refreshGuildEliteImg(0);
  // Removing the guild mark isn't enough to bring the grade back: the manager has to say that
  // grades are shown, which the mock below does.
  expect(images(player)).not.toContain('285_8zhanduixinxiu');
  vi.spyOn(StrongestTeamMgr.ins(), 'getIsShowDan').mockReturnValue(true);
  player.refreshGuildEliteImg(1);
  player.refreshGuildEliteImg(0);
  expect(images(player)).toContain('285_8zhanduixinxiu');
});

// The dice value decides at the guide point. 0.99 draws a high number, so the robot rests; 0 makes
// it try to walk on, but the map's one guide point is where it already stands.
test.each([
  ['rests', 0.99],
  ['finds no further way', 0],
])('a stranger strolls to a guide point, and stands there when it %s', (_why, dice) => {
  const map = drawMap(
    Array.from({ length: 20 }, () => '.'.repeat(20)),
    [{ x: 600, y: 600 }],
  );
  const stranger = new Player(map);
  stranger.init(playerData(5, 100, 100).playerData);
  stranger.becomeRobot();
  outside.random = () => dice;
  // One short step is enough to set it off, since a new robot has no rest to sit out.
  stranger.update(0.1);
  expect(stranger.isMoving()).toBe(true);
  for (let i = 0; i < 60; i++) stranger.update(0.1);
  // The pose is checked too: a robot whose next walk is refused must not be left running on the
  // spot.
  expect([stranger.x, stranger.isMoving(), stranger['_actionState']]).toEqual([600, false, AAS_STANDFRONT]);
});

// The rows sit on both sides of each limit. A walking follower stops below 50, or below 90 on a
// streamed map, and slows to 140 until it is 100 away. A standing one sets off only beyond 150, so
// it doesn't start and stop over small distances.
test.each([
  [49, false, true, false, 200],
  [50, false, true, true, 140],
  [89, true, true, false, 200],
  [90, true, true, true, 140],
  [100, false, true, true, 200],
  [150, false, false, false, 200],
  [151, false, false, true, 200],
])('a follower %i pixels away (streamed map: %s, walking: %s) walks on: %s, at %i', (distance, aoi_flag, walking, moves, speed) => {
  const leader = makePlayer();
  const follower = makePlayer({}, { x: 500 - distance, aoi_flag });
  follower.initFollowTarget(leader);
  follower.setFollowRange(100, 150);
  if (walking) follower.moveTo(leader.x, leader.y);
  follower.updateFollow(1);
  expect([follower.isMoving(), follower['_speed']]).toEqual([moves, speed]);
  follower.initFollowTarget(null);
  // Without a leader the slower pace must not remain.
  expect(follower['_speed']).toBe(200);
});

test('the kun floats to its place when its owner turns, and stays away from streamed maps', () => {
  vi.spyOn(TheKunCfg.ins(), 'getYishouSkinResKeyBySkinId').mockReturnValue('kun_1');
  expect(clips(makePlayer({ [Aux.AuxType_the_kun_skin]: 1 }, { aoi_flag: true }))).not.toContain('kun_1');
  const player = makePlayer({ [Aux.AuxType_the_kun_skin]: 1 });
  const kun = shown(player, MCAdv).find(({ key }) => key === 'kun_1')!;
  player.moveTo(100, 100);
  player.update(0.01);
  // The flip happens at once, but the position lags behind: right after the turn the kun is not
  // yet at its new place, and two more seconds bring it there.
  expect([kun.scaleX, kun.x === TheKunCfg.HUAKUN_OFFSET_WestNorth_X]).toEqual([-1, false]);
  player.update(2);
  expect([kun.x, kun.y]).toEqual([TheKunCfg.HUAKUN_OFFSET_WestNorth_X, TheKunCfg.HUAKUN_OFFSET_WestNorth_Y]);
});

// Registered for the whole file, so it silences warnings in the tests above as well.
beforeEach(() => vi.spyOn(console, 'warn').mockImplementation(() => {}));
test('companions, monsters and townspeople have the figures of their tables', () => {
  const map = openField();
  // Pet 15 has picture 3, and its flying form, asked for as -15, goes through row 4 of `pet_fly`
  // to picture 9. With neidan 6 the two forms become 21 and 22. For monsters, model type 2 leads
  // to a partner figure and type 1 to a pet.
  const own = {
    pet: { 15: { res_id: 3, fly_attr_id: 4 } },
    pet_fly: { 4: { res_id: 9 } },
    pet_exc_neidan: { 6: { res_id1: 21, res_id2: 22 } },
    monster: { 1: { model_type: 2, model_id: 8, scene_scale: 0 }, 2: { model_type: 1, model_id: 5, scene_scale: 1.5 } },
    map_npc: { 1: { name: '甲', res: 4 } },
  };
  IntfcProxy.getCnfMgr().registerTables(own);
  const pet = (id: number, neidan = 0): ActorImpl => {
    const made = new Pet(map);
    made.init(Pet.genData(-1, '', id, 1, 5, 5, 0, 0, neidan));
    return made;
  };
  const monster = (id: number): ActorImpl => {
    const made = new Monster(map);
    made.init(Monster.genData(3, id, 1, 5, 5));
    return made;
  };
  expect([pet(15), pet(-15), pet(15, 6), pet(-15, 6), monster(1), monster(2)].flatMap(clips)).toEqual([
    'pet_3',
    'pet_9',
    'pet_21',
    'pet_22',
    'partner_8',
    'pet_5',
  ]);
  expect(shown(monster(2), MCAdv)[0]!.scaleX).toBe(1.5);
  const npc = new Npc(map);
  npc.init(Npc.genData(3, 1, 1, 5, 5));
  expect([clips(npc), npc.getName()]).toEqual([['partner_4'], '甲']);
});
