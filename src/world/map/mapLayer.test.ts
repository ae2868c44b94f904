/*
 * Plays server messages, local messages and taps to a map layer and looks at the actors that
 * result. Before each test a new AoiMap is entered with the own role at (500, 500), so the role is
 * part of every player count. Time passes only where a test calls `run` or `update`, which makes
 * it visible what happens at once and what waits for a frame. The last tests put a plain
 * MapLayerImpl with twenty strangers in place of that layer, to watch footprints and to see
 * whether anything piles up over a long walk.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { sent, server } from '../../../testing/server';
import { addMainPlayer, drawMap, enterMap, MAP, type MapObj, mapObj as obj, openField, OWN_ID, playerData } from '../../../testing/world';
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { MCAdv } from '../../engine/mc/MCAdv';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AoiState_Collecting, AoiState_Dead, AoiState_Fighting } from '../../ids/aoiStates';
import * as Aux from '../../ids/auxTypes';
import { EntityType_Collection, EntityType_Monster, EntityType_Npc, EntityType_Player } from '../../ids/entityTypes';
import { Func_Wing } from '../../ids/functions';
import * as Local from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import * as PlayerState from '../../ids/playerMapStates';
import { DisplayEvent, Ev_Tap } from '../../platform/events';
import { Clock } from '../../platform/Clock';
import { outside } from '../../platform/outside';
import type { SceneNode } from '../../platform/SceneNode';
import { Stage } from '../../platform/Stage';
import type { Untyped } from '../../platform/untyped';
import { withProps } from '../../platform/withProps';
import type { ActorImpl } from '../actor/ActorImpl';
import { MapLayerImpl } from './MapLayerImpl';
import { MapObjInfoMgr } from './MapObjInfoMgr';
import { openNewFunc, refreshAux2 } from './ownLooks';
import { MAX_PLAYER_CNT } from './values';

/**
 * The three hooks only write down that they were called and do not pass the call on to
 * MapLayerImpl, so a test can compare the lists `arrived` and `fate` with what it expects.
 */
class AoiMap extends MapLayerImpl {
  arrived: [number, number][] = [];
  fate: string[] = [];
  override isAoiMap(): boolean {
    return true;
  }
  override canAutoMove(): boolean {
    return false;
  }
  override onGotoTarEntity(type: number, id: number): void {
    this.arrived.push([type, id]);
  }
  override onMainPlayerDie(): void {
    this.fate.push('dies');
  }
  override onMainPlayerRevive(): void {
    this.fate.push('lives');
  }
}
/**
 * The keys of what an actor carries above it. The brackets reach a member that TypeScript would
 * not let a test touch with a dot.
 */
const marks = (actor: ActorImpl): number[] => [...actor['_top_info_uis'].keys()];
/**
 * Names no scene, unlike the message further down that carries a `sceneId` of another place.
 */
const come = (...mapObjs: MapObj[]): void => server.push('MapObjEnterMapNty', { mapObjs });
/**
 * The clock counts in milliseconds and the layer in seconds. At least one frame runs for any time
 * above 0, so `run(layer, 0.05)` is exactly one; for longer times rounding can add a frame at the
 * end.
 */
const run = (layer: MapLayerImpl, seconds: number, frame = 0.05): void => {
  for (let left = seconds; left > 0; left -= frame) {
    Clock.ins().step(frame * 1000);
    layer.update(frame);
  }
};

let layer: AoiMap;
beforeEach(() => {
  Object.assign(outside, { random: () => 0.5, deviceTime: () => 1e12 }); // nobody is scattered, and no second goes by
  openField();
  layer = enterMap(new AoiMap());
  addMainPlayer(layer, 500, 500);
});
/**
 * Looks the role up at each call, because every test gets another layer.
 */
const me = (): NonNullable<ReturnType<MapLayerImpl['getPlayer']>> => layer.getPlayer(OWN_ID)!;

test('a hundred players come a few in each frame, as they are by then; who has left meanwhile does not', () => {
  come(...Array.from({ length: 100 }, (_, i) => obj(100 + i)));
  // Only the own role: the hundred are still waiting, since no frame has run. The next three
  // messages therefore concern players who have no actor yet and must change what waits.
  expect(layer.getPlayerCount()).toBe(1);
  server.push('MapObjLeaveMapNty', { objIds: [150] });
  server.push('MapObjectStateChangeNty', { roleId: 160, state: AoiState_Dead });
  server.push('MapObjectMoveNty', { objId: 170, toPos: { x: 900, y: 800 } });
  // Two seconds in frames of a sixtieth. Even one newcomer in each frame would bring in all 99 who
  // are left.
  const newcomers = Array.from({ length: 120 }, () => {
    const before = layer.getPlayerCount();
    layer.update(1 / 60);
    return layer.getPlayerCount() - before;
  });
  expect(Math.max(...newcomers)).toBeLessThanOrEqual(3);
  // 99 newcomers and the role; 150 left while it was waiting and never appears.
  expect([layer.getPlayerCount(), layer.getPlayer(150)]).toEqual([100, undefined]);
  expect([layer.getPlayer(160)!.getAoiState(), layer.getPlayer(170)!.x]).toEqual([AoiState_Dead, 900]);
});
test('a full map takes nobody more, and does not speak of them', () => {
  const told = vi.fn();
  LocalMsgDispatcher.ins().addMsgListener(Local.LocalMsg_CreateAoiPlayer, told);
  // Makes the players directly, without the queue. The role already takes one place, so the last
  // call of the loop finds the map full: no player is made and no message is sent.
  for (let id = 100; id < 100 + MAX_PLAYER_CNT; id++) layer.createMapObj_Player(obj(id));
  expect([layer.getPlayerCount(), told.mock.calls.length]).toEqual([MAX_PLAYER_CNT, MAX_PLAYER_CNT - 1]);
});

test('what came with the scene stands on the map, whatever one record is like', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const things = [
    obj(1, { entityType: EntityType_Npc, cfgId: 999 }),
    obj(2, { entityType: EntityType_Monster }),
    obj(3, { entityType: EntityType_Collection }),
  ];
  // The bad record comes first, so the others show that its failure does not end the loading. Id 4
  // comes twice, the second time with a pet, and the role's own id is among the records too.
  for (const info of [...things, obj(4), obj(4, { petId: 1 }), obj(OWN_ID)]) MapObjInfoMgr.ins().addMapObjInfo(info);
  layer.loadAoiMapObjs();
  run(layer, 1);
  expect([2, 3, 4].map((id) => layer.getMapObjById(id)?.entityType)).toEqual([EntityType_Monster, EntityType_Collection, EntityType_Player]);
  expect(log).toHaveBeenCalledWith('map object invalid', 1, expect.anything());
  expect(me().mainPlayer).toBe(true);
  // Two records with the same id must not leave two actors in the layer, of which only one could
  // be found by its id.
  const ghosts = layer['_entityLayer'].children.filter((actor) => (actor as ActorImpl).entityId === 4);
  expect([ghosts.length, layer.getPet(4)?.isAlive]).toEqual([1, true]);
  // The own id is on the list as well, yet the role stays: it is the one player still counted.
  server.push('MapObjLeaveMapNty', { objIds: [2, 3, 4, OWN_ID] });
  expect([layer.getMapObjById(2), layer.getMapObjById(4), layer.getPet(4), layer.getPlayerCount()]).toEqual([undefined, undefined, undefined, 1]);
});

// The columns are the state before, the state after, the marks the role then carries and the
// layer's `player_state`. A mark of the old state must be gone: from collecting to 0 the list is
// empty.
test.each([
  [0, AoiState_Fighting, [2], 0],
  [0, AoiState_Collecting, [7], PlayerState.PlayerMapState_ServerCollecting],
  [AoiState_Collecting, 0, [], 0],
  [AoiState_Dead, AoiState_Fighting, [2], 0],
  [AoiState_Fighting, AoiState_Dead, [], 0],
])('from state %i to %i the role carries %j', (from, to, shown, playerState) => {
  const push = (state: number): void => server.push('MapObjectStateChangeNty', { roleId: OWN_ID, state, stateEndTick: 99 });
  push(from);
  // Forgets what the first state caused. Otherwise the row that begins with a dead role would also
  // hold its "dies".
  layer.fate = [];
  push(to);
  expect([marks(me()), me().getAoiState(), layer.player_state]).toEqual([shown, to, playerState]);
  expect(layer.fate).toEqual(from === AoiState_Dead ? ['lives'] : to === AoiState_Dead ? ['dies'] : []);
});
test('a role that the server lets collect when its battle is over does so, and is not free', () => {
  SN.DLM(Local.LocalMsg_Battle_Start, {} as Untyped);
  // Arrives while the battle is still on. When the battle ends the layer must take up this state
  // and not simply become idle, as it does after a battle without such a message.
  server.push('MapObjectStateChangeNty', { roleId: OWN_ID, state: AoiState_Collecting, stateEndTick: 99 });
  SN.DLM(Local.LocalMsg_Battle_End, { fight_type: 1 });
  expect(layer.player_state).toBe(PlayerState.PlayerMapState_ServerCollecting);
});
test('the state of a record holds from the start, that of a monster shows nothing', () => {
  layer.createMapObj_Player(obj(5, { state: AoiState_Dead }));
  // The state came with the record and not in a message of its own, and it already keeps the
  // player from walking.
  layer.getPlayer(5)!.moveTo(10, 10);
  expect(layer.getPlayer(5)!.isMoving()).toBe(false);
  // No frame runs before the monster is used: it stands on the map at once, while players who come
  // by the same message wait in a queue.
  come(obj(6, { entityType: EntityType_Monster }));
  server.push('MapObjectStateChangeNty', { roleId: 6, state: AoiState_Fighting });
  expect([layer.getMonster(6)!.getAoiState(), marks(layer.getMonster(6)!)]).toEqual([AoiState_Fighting, []]);
});

test('the server moves others and puts them elsewhere, with their companions', () => {
  layer.createMapObj_Player(obj(5, { petId: 1 }));
  server.push('MapObjectMoveNty', { objId: 5, toPos: { x: 800, y: 600 } });
  run(layer, 3);
  expect([layer.getPlayer(5)!.x, layer.getPlayer(5)!.y]).toEqual([800, 600]);
  // No time passes before the check, so this is a jump and not a walk, and the pet is put at the
  // new place together with its owner.
  server.push('MapObjectRepositionNty', { info: { objId: 5, toPos: { x: 200, y: 300 } } });
  expect([layer.getPlayer(5)!.x, layer.getPlayer(5)!.y, layer.getPet(5)!.x]).toEqual([200, 300, 200]);
  // Carries a start as well as a goal: the player is first put at 900 and then walks from there,
  // so it is at 900 and moving before any frame has run.
  server.push('MapObjectMoveNtyEx', { objId: 5, toPos: { x: 920, y: 900 }, fromPos: { x: 900, y: 900 } });
  expect([layer.getPlayer(5)!.x, layer.getPlayer(5)!.isMoving()]).toEqual([900, true]);
});

test('a changed record shows on its actor; the role takes only the looks that the server gives it', () => {
  const figure = (id: number): unknown => layer.getPlayer(id)!['_spmodel']?.key;
  layer.createMapObj_Player(obj(5));
  const chariot = [{ ck: -1, cv: 1 }];
  // The new name and figure show at once, but the position in the record, 30 pixels to the right,
  // neither moves the player nor makes it walk.
  server.push('MapObjInfoChangeNty', { info: obj(5, { name: '乙', skins: chariot, pos: { x: 630, y: 610 } }) });
  server.push('MapObjInfoChangeNty', { info: obj(OWN_ID, { skins: chariot }) });
  const other = layer.getPlayer(5)!;
  expect([other.getName(), other.x, other.isMoving(), figure(5)]).toEqual(['乙', 600, false, 'tank_1001']);
  expect([me().mainPlayer, me().x, figure(OWN_ID)]).toEqual([true, 500, 'tank_1001']);
  // A record without skins takes the figure away again, so what the server leaves out counts as
  // well.
  server.push('MapObjInfoChangeNty', { info: obj(OWN_ID) });
  expect(figure(OWN_ID)).toBeUndefined();
});

test('a changed record leaves the pet beside its owner; who comes to another place is not here', () => {
  layer.createMapObj_Player(obj(5, { petId: 1 }));
  server.push('MapObjInfoChangeNty', { info: obj(5, { petId: 1, pos: { x: 1630, y: 610 } }) });
  // The same limit of 135 pixels holds for companions in the next test. A pet left at its old
  // place would be about a thousand pixels off if its owner had followed the record.
  expect(Math.abs(layer.getPet(5)!.x - layer.getPlayer(5)!.x)).toBeLessThan(135);
  server.push('MapObjEnterMapNty', { sceneId: 999, mapObjs: [obj(6, { entityType: EntityType_Monster })] });
  // A monster of this map would stand without any frame; these only make sure that it does not
  // come late either.
  run(layer, 0.1);
  expect(layer.getMonster(6)).toBeUndefined();
});

test('companions keep their distance from their owner and from each other, standing and after a walk', () => {
  layer.createMapObj_Player(obj(5, { petId: 1, partnerId: 1 }));
  const row = [layer.getPlayer(5)!, layer.getPet(5)!, layer.getPartner(5)!];
  // The first goal is where the player already stands, so it tests the places that companions take
  // when they are made. The second is a walk of 800 pixels to the right.
  for (const goal of [600, 1400]) {
    row[0]!.moveTo(goal, 600);
    run(layer, 8);
    // The differences are signed: the pet has to be to the left of its owner and the partner to
    // the left of the pet, so two companions on one spot, or one that has overtaken, fail as well.
    for (const gap of [row[0]!.x - row[1]!.x, row[1]!.x - row[2]!.x]) expect(gap > 50 && gap < 135).toBe(true);
    expect(row.some((actor) => actor.isMoving())).toBe(false);
  }
});

test('a team walks behind its leader, each a little further away', () => {
  const team = [5, 6, 7];
  for (const id of team.slice(0, 2)) layer.createMapObj_Player(obj(id, { teamMemberIds: team }));
  server.push('MapObjTeamInfoNty', { roleId: 6, teamMemberIds: team });
  const [leader, second, third] = team.map((id) => layer.getPlayer(id) as Untyped);
  expect([leader._follew_target, second._follew_target, third._follew_target]).toEqual([null, leader, leader]);
  expect(third._max_follow_range).toBeGreaterThan(second._max_follow_range);
  server.push('MapObjTeamInfoNty', { roleId: 6, teamMemberIds: [] });
  expect([second._follew_target, second.isInTeam()]).toEqual([null, false]);
});

test('a walk that the server orders is not reported back to it, one of the player is', () => {
  const reported = (): number => sent('RoleMoveReq');
  server.push('MapObjectMoveNty', { objId: OWN_ID, toPos: { x: 800, y: 600 } });
  run(layer, 3);
  // That the role has reached 800 shows that it did walk; without this, zero reports would prove
  // nothing.
  expect([me().x, reported()]).toEqual([800, 0]);
  me().moveTo(500, 500);
  expect(reported()).toBe(1);
});

test('the role follows whoever leads the team that it has just joined', () => {
  layer.createMapObj_Player(obj(5));
  // The message below is empty, so the layer has to ask for the members itself. The first id is
  // the leader, here player 5.
  vi.spyOn(layer, 'getCurTeamMemberIds').mockReturnValue([5, OWN_ID]);
  server.push('TeamMemberInfoNty', {});
  expect([me().isInTeam(), (me() as Untyped)._follew_target]).toEqual([true, layer.getPlayer(5)]);
});

test('the role walks to its target and is there once, however often it arrives', () => {
  come(obj(6, { entityType: EntityType_Monster, pos: { x: 900, y: 500 } }));
  layer.setTarEntity(EntityType_Monster, 6);
  layer.gotoTarEntity();
  // The monster is 400 pixels away, so directly after the order the role is on its way and nothing
  // has been reported.
  expect([layer.player_state, layer.arrived]).toEqual([PlayerState.PlayerMapState_GoToTarget, []]);
  run(layer, 3);
  expect([layer.arrived, me().isMoving()]).toEqual([[[EntityType_Monster, 6]], false]);
  me().moveTo(905, 505);
  // The role is told to walk again close to its target and the check is repeated. It ends up
  // standing, and the arrival is not reported a second time.
  layer.checkGotoTarEntity();
  expect([layer.arrived.length, me().isMoving()]).toEqual([1, false]);
  // Nobody on the map has this id. Going there must not count as an arrival, so the list keeps its
  // one entry.
  layer.setTarEntity(EntityType_Monster, 99);
  layer.gotoTarEntity();
  expect(layer.arrived).toHaveLength(1);
});

test('a role that fights is not yet where it was going', () => {
  come(obj(6, { entityType: EntityType_Monster, pos: { x: 520, y: 500 } }));
  // Both rounds run one after the other on the same layer and `arrived` is not emptied between
  // them, so the second number includes the first. The monster is only 20 pixels away: distance is
  // not what holds the fighting role back.
  const arrivesIn = [AoiState_Fighting, 0].map((state) => {
    server.push('MapObjectStateChangeNty', { roleId: OWN_ID, state });
    layer.setTarEntity(EntityType_Monster, 6);
    layer.gotoTarEntity();
    run(layer, 1);
    return layer.arrived.length;
  });
  expect(arrivesIn).toEqual([0, 1]);
});

test('the role is free again when its target leaves the map', () => {
  // The target is 1400 pixels away, so the role is still walking when the messages come.
  come(obj(6, { entityType: EntityType_Monster, pos: { x: 1900, y: 500 } }), obj(8, { entityType: EntityType_Monster }));
  layer.setTarEntity(EntityType_Monster, 6);
  layer.gotoTarEntity();
  // First a monster leaves that is not the target, which must not disturb the walk.
  server.push('MapObjLeaveMapNty', { objIds: [8] });
  expect(layer.player_state).toBe(PlayerState.PlayerMapState_GoToTarget);
  server.push('MapObjLeaveMapNty', { objIds: [6] });
  expect(layer.player_state).toBe(PlayerState.PlayerMapState_Idle);
});

test('a story looks where it wants, and at its next place as soon as its time has run out', () => {
  const camera = vi.spyOn(layer, 'updateCamera');
  SN.DLM(Local.LocalMsg_StoryPlaying);
  // The time of 1 outlasts the first update of 0.6 but not the second.
  withProps(layer, { _story_camera_pos_tar_x: 1500, _story_camera_tick: 1 });
  me().moveTo(900, 500);
  layer.update(0.6);
  layer.update(0.6);
  SN.DLM(Local.LocalMsg_StoryClosing);
  layer.update(0);
  // The first frame still gives 500, where the role began, though it is already walking. The
  // second gives the place of the story. After the story the camera is back on the role, which has
  // walked 240 pixels in 1.2 seconds and is at 740.
  expect(camera.mock.calls.map(([x]) => x)).toEqual([500, 1500, 740]);
});

test('a tap on the ground sends the role there, one on an actor selects it', () => {
  const selected = vi.spyOn(layer, 'onLocalMsg_SelActor');
  layer.createMapObj_Player(obj(5));
  // A target from before, to show that a tap on the ground drops it: `tar_entity_id` is 0 at the
  // end.
  layer.setTarEntity(4, 6);
  // The event is made to bubble, so a tap on a sprite can reach the nodes above it. The role must
  // nevertheless stand still after the tap on the player.
  const tap = (node: SceneNode, x: number, y: number): void => node.emit(withProps(new DisplayEvent(Ev_Tap, true), { stageX: x, stageY: y }));
  run(layer, 0.05);
  tap(layer.getPlayer(5)!['_sprite']!, 0, 0);
  expect([selected.mock.calls, me().isMoving()]).toEqual([[[{ entityType: EntityType_Player, entityId: 5 }]], false]);
  tap(layer, 300, 900);
  run(layer, 5);
  expect([me().x, me().y, layer.tar_entity_id]).toEqual([480, 900, 0]); // the view begins at (180, 0), the edge of the map
});

test('the bubble stands over the selected actor until it is gone', () => {
  come(obj(6, { entityType: EntityType_Monster }));
  layer.selActorAndShowChallengeTopInfo(6);
  run(layer, 0.05);
  const bubble = layer.initATIUI_Challenge();
  expect([bubble.visible, bubble.x, bubble.y]).toEqual([true, 600, 600]);
  const asked = vi.spyOn(layer, 'onLocalMsg_ActorTopInfoUI_Challenge_Confirm');
  bubble.confirmBtn.emit(new DisplayEvent(Ev_Tap, true));
  expect([asked.mock.calls, bubble.visible]).toEqual([[[{ entityType: EntityType_Monster, entityId: 6 }]], false]);
  // Confirming has hidden the bubble, so the actor is selected once more. This time nobody taps:
  // the bubble goes because its actor has left, which shows after the next frame.
  layer.selActorAndShowChallengeTopInfo(6);
  server.push('MapObjLeaveMapNty', { objIds: [6] });
  run(layer, 0.05);
  expect([bubble.visible, layer.getATUIChallengeActor()]).toEqual([false, undefined]);
});

test('a battle stops the role, cancels its collecting and takes the taps; afterwards all goes on', () => {
  const order: unknown[] = [];
  LocalMsgDispatcher.ins().addMsgListener(Local.LocalMsg_COLLECT_Cancel, () => order.push(layer.player_state));
  SN.DLM(Local.LocalMsg_COLLECT_Start, { entity_id: 3, collect_time: 5 });
  me().moveTo(900, 500);
  SN.DLM(Local.LocalMsg_Battle_Start, {} as never);
  expect([order.length, layer.player_state, me().isMoving()]).toEqual([1, PlayerState.PlayerMapState_InBattle, false]);
  // A new order in the middle of the battle. The role stays at 500 for the second that follows and
  // gets beyond it only after the battle has ended.
  me().moveTo(900, 500);
  run(layer, 1);
  // Asks which node lies under a fixed point of the stage. During the battle it must not be the
  // map, so that taps there do not reach it.
  const takesTaps = (): boolean => Stage.ins().hitTest(50, 900) === layer;
  expect([me().x, takesTaps()]).toEqual([500, false]);
  SN.DLM(Local.LocalMsg_Battle_End, { fight_type: 1 });
  run(layer, 1);
  expect(takesTaps()).toBe(true);
  expect([me().x > 500, layer.player_state, layer['_entityLayer'].alpha]).toEqual([true, PlayerState.PlayerMapState_Idle, 1]);
});

test('a place that is taken moves to the first free square, column by column from the upper left', () => {
  // Free are only the squares 1, 2 and 9 of row 3.
  const rows = Array.from({ length: 12 }, () => '############').map((row, y) => (y === 3 ? '#..######.##' : row));
  drawMap(rows);
  const small = enterMap(new AoiMap());
  const mid = (tile: number): number => tile * 32 + 16;
  // Square 9 is nearer to 6 than square 1 is, but the columns are searched from the left and the
  // first hit counts.
  expect(small._getValidPos(mid(6), mid(6))).toEqual([mid(1), mid(3)]);
  expect(small._getValidPos(mid(9), mid(3))).toEqual([mid(9), mid(3)]);
  // Row 3 is eight rows above and out of the reach of the search, so the place is given back
  // unchanged although it is blocked.
  expect(small._getValidPos(mid(6), mid(11))).toEqual([mid(6), mid(11)]);
});

test('the role shows its new looks, and only those of what is on the map', () => {
  const look = (auxType: number): unknown => (me() as Untyped)[{ [Aux.AuxType_wing]: '_wing_id', [Aux.AuxType_mount]: '_mount_id' }[auxType]!];
  // A fixed skin id, so that each way of refreshing the looks can be recognised by the same
  // number.
  vi.spyOn(AuxMgr.ins().getMgr(Aux.AuxType_wing), 'calcCompSkinId').mockReturnValue(200003);
  NetMsgHdlr.ins().dispatchMsg(Net.NetMsg_AUX_onAuxUpgradeNty, { auxType: Aux.AuxType_wing, upgrade: false });
  expect(look(Aux.AuxType_wing)).toBe(0);
  NetMsgHdlr.ins().dispatchMsg(Net.NetMsg_AUX_onAuxUpgradeNty, { auxType: Aux.AuxType_wing, upgrade: true });
  expect(look(Aux.AuxType_wing)).toBe(200003);
  // Takes the wing off again. Otherwise the value of the previous message would still be there and
  // the next one would pass without doing anything.
  me().setWing(0);
  NetMsgHdlr.ins().dispatchMsg(Net.NetMsg_AUX_huanhuaSkin, { auxType: Aux.AuxType_wing });
  expect(look(Aux.AuxType_wing)).toBe(200003);
  me().setWing(0);
  openNewFunc(layer, Func_Wing);
  // Opening the wings must refresh the wings alone; the mount stays at 0.
  expect([look(Aux.AuxType_wing), look(Aux.AuxType_mount)]).toEqual([200003, 0]);
  NetMsgHdlr.ins().dispatchMsg(Net.NetMsg_AUX_huanhuaSkin, { auxType: Aux.AuxType_shouhun }); // no pet here
});
test('the companions are the first of the battle order; an unchanged partner stays', () => {
  const first = (auxType: number, id: number): unknown => vi.spyOn(Aux2Mgr.ins().getMgr(auxType), 'getBattleId1st').mockReturnValue(id);
  first(Aux.AuxType_pet, 1);
  first(Aux.AuxType_partner, 2);
  refreshAux2(layer);
  // Kept to compare the objects themselves after the second refresh. With the same ids as before
  // the pet is replaced and the old one is no longer alive, while the partner remains the same
  // object.
  const pet = layer.getPet(OWN_ID);
  const partner = layer.getPartner(OWN_ID);
  refreshAux2(layer);
  expect([layer.getPet(OWN_ID) === pet, pet!.isAlive, layer.getPartner(OWN_ID) === partner]).toEqual([false, false, true]);
  // An id of 0 means that nobody is in the first place, and the companion on the map has to go.
  first(Aux.AuxType_pet, 0);
  first(Aux.AuxType_partner, 0);
  refreshAux2(layer);
  expect([layer.getPet(OWN_ID), layer.getPartner(OWN_ID)]).toEqual([undefined, undefined]);
});

test('others can be hidden, now and those who come later', () => {
  layer.createMapObj_Player(obj(5, { petId: 1 }));
  SysSettingMgr.ins().setHideOtherPlayer(true);
  // Hides those who are already there. Player 6 is made afterwards and gets no message, so it has
  // to look at the setting when it is made.
  SN.DLM(Local.LocalMsg_Setting_RefreshOtherPlayerVisible);
  layer.createMapObj_Player(obj(6));
  run(layer, 0.05);
  expect([layer.getPlayer(5), layer.getPet(5), layer.getPlayer(6), me()].map((actor) => [actor!.visible, actor!.onStage])).toEqual([
    [false, false],
    [false, false],
    [false, false],
    [true, true],
  ]);
});

/** The same numbers in every run. */
function dice(): () => number {
  let state = 1;
  // A multiplicative generator: the state stays between 1 and 2147483646, so the result is above 0
  // and below 1. The products stay far below 2 ** 53 and are therefore exact.
  return () => (state = (state * 16807) % 2147483647) / 2147483647;
}
/** The town: strangers stroll about, and footprints stay behind. */
function enterTown(looks: Record<number, number>): MapLayerImpl {
  // Replaces the constant 0.5 from before each test, with which every random choice would turn out
  // the same.
  outside.random = dice();
  openField(100, 60);
  // Spread out but the same in every run: for i = 3 the point is x = 150 + 2931 % 2900 = 181 and y
  // = 150 + 1731 % 1600 = 281.
  const points = Array.from({ length: 12 }, (_, i) => ({ x: 150 + ((i * 977) % 2900), y: 150 + ((i * 577) % 1600) }));
  IntfcProxy.getCnfMgr().registerTables({ [`map_${MAP}`]: { guidepoint_list: points } });
  const town = enterMap(new MapLayerImpl());
  addMainPlayer(town, 500, 500, looks, 1);
  for (let id = 20; id < 40; id++) {
    const all = playerData(id, 150 + ((id * 977) % 2900), 150 + ((id * 577) % 1600), looks, 1, 1);
    town.delayCreateRobotPlayer(id, all.playerData, all.petData, all.partnerData, 1);
  }
  const own = playerData(OWN_ID, 9, 9);
  // Asks for a player with the role's own id. The role must not be doubled or replaced by it: the
  // last test still counts 21, the twenty strangers and the role.
  town.delayCreateRobotPlayer(OWN_ID, own.playerData, null, null, 0);
  return town;
}
const walker = { [Aux.AuxType_mount]: 200001, [Aux.AuxType_wing]: 200002, [Aux.AuxType_footprint]: 1 };

test('footprints stay where somebody has walked, for a while', () => {
  layer.removeSelf();
  const town = enterTown(walker);
  const prints = (): number => town['footprints'].count;
  town.getPlayer(OWN_ID)!.manualMoveTo(900, 500);
  run(town, 0.9);
  expect(prints()).toBeGreaterThan(1);
  // With footprints switched off, ten seconds are enough for the count to come down to 0.
  SysSettingMgr.ins().setHideFootprint(true);
  run(town, 10);
  expect(prints()).toBe(0);
});

// The time is simulated: a round has four legs of 15 seconds, and the first round and nine more
// make ten minutes. The first one fills the pools, so everything is measured against the state
// after it.
test('ten minutes of walking over the whole map leave nodes, clips and listeners where they were after the first round', () => {
  layer.removeSelf();
  const town = enterTown(walker);
  const factories = [IntfcProxy.getMCFtry(), IntfcProxy.getPSFtry()];
  const made = factories.map((factory) => vi.spyOn(factory, 'create'));
  const walk = (): void => {
    for (const [x, y] of [
      [200, 200],
      [3000, 200],
      [3000, 1700],
      [200, 1700],
    ] as const) {
      // The goals are places on the map, but a tap has stage coordinates. Adding the town's
      // position at the moment of the tap makes up for the view having moved since the last leg.
      town.onTouchTab(withProps(new DisplayEvent(Ev_Tap), { stageX: town.x + x, stageY: town.y + y }));
      run(town, 15, 0.25);
    }
  };
  /** Once footprints and markers have ended. Actors out of sight count too. */
  const load = (): Record<string, number> => {
    SysSettingMgr.ins().setHideFootprint(true);
    run(town, 5, 0.25);
    SysSettingMgr.ins().setHideFootprint(false);
    const actors = [...town.getAllPlayers().keys()].flatMap((id) => [town.getPlayer(id), town.getPet(id), town.getPartner(id)]);
    const nodes = new Set<SceneNode>([Stage.ins(), ...actors.filter((actor) => !!actor)]);
    // A Set that grows while it is walked also visits what was added, so this reaches the whole
    // tree below each start. Actors that are found both on the stage and in the list count once.
    for (const node of nodes) for (const child of node.children) nodes.add(child);
    return {
      nodes: nodes.size,
      clips: [...nodes].filter((node) => node instanceof MCAdv).length,
      listeners: [...nodes].reduce((sum, { listeners }) => sum + listeners, 0),
      messages: LocalMsgDispatcher.ins()._msgCallbacks.count() + NetMsgHdlr.ins()._msgCallbacks.count(),
      timers: Clock.ins().load,
    };
  };
  /** How many the pools have had to build. */
  const built = (): number => new Set(made.flatMap((spy) => spy.mock.results.map(({ value }) => value))).size;
  walk();
  const first = load();
  const builtAtFirst = built();
  for (let round = 1; round < 10; round++) walk();
  expect(load()).toEqual(first);
  // Leaves room for a fifth more than after the first round; objects that never came back to the
  // pools would go far beyond that in nine rounds.
  expect(built()).toBeLessThan(builtAtFirst * 1.2);
  expect(town.getPlayerCount()).toBe(21);
  town.removeSelf();
  // The stage still has children, so it is the removal of the town that has to end every timer.
  expect([Stage.ins().children.length > 0, Clock.ins().load]).toEqual([true, 0]);
}, 60_000);
