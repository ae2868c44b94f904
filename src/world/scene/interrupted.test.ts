/*
 * Tests what becomes of a role's plan when something comes between: being carried off, death,
 * another tap, a push or a refused request. Each test enters a map with `enter`, acts through taps
 * and server pushes, and mostly lets time pass with `play`. The outcome is read from the local
 * messages heard, from the layer's state and from the recorded requests. beforeEach builds a fresh
 * field and replaces requestMsg, so requests get no answer unless a test gives one.
 */
import { beforeEach, expect, type MockInstance, test, vi } from 'vitest';
import { server } from '../../../testing/server';
import { addMainPlayer, enterMap, type MapObj, mapObj, openField, OWN_ID } from '../../../testing/world';
import { UILayerMgr } from '../../app/UILayerMgr';
import { BaseParam } from '../../boot/BaseParam';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SceneMgr } from '../../boot/SceneMgr';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { GuildWarMgr } from '../../guild/war/GuildWarMgr';
import { AoiState_Dead, AoiState_Normal } from '../../ids/aoiStates';
import { EntityType_Collection, EntityType_Monster } from '../../ids/entityTypes';
import { FightType_KuafuBoss } from '../../ids/fightTypes';
import { LocalMsg_COLLECT_Cancel, LocalMsg_GUILDWAR_GotoMonster, LocalMsg_PlayerDie } from '../../ids/localMessages';
import { NetMsg_DUNGEON_DungeonChallenge, NetMsg_GUILDWAR_onGuildWarMonsterCdNty } from '../../ids/netMessages';
import { PlayerMapState_Collecting } from '../../ids/playerMapStates';
import { Scene_Guild, Scene_GuildWar1, Scene_KuafuBoss, Scene_XLSL2 } from '../../ids/scenes';
import { Clock } from '../../platform/Clock';
import { DisplayEvent, Ev_Tap } from '../../platform/events';
import { outside } from '../../platform/outside';
import { withProps } from '../../platform/withProps';
import { KuafuBossMgr } from '../../pve/mapBoss/KuafuBossMgr';
import { XLSLMgr } from '../../pvp/crossserver/xlsl/XLSLMgr';
import { EquipUtil } from '../../role/equip/EquipUtil';
import { RoleMgr } from '../../role/RoleMgr';
import type { SpecialMapLayer } from './SpecialMapLayer';
import { specialMaps } from './specialMaps';

const BOSS = 60;
const CHEST = 70;
const OTHER_CHEST = 71;
/** On the guild's map. */
const HERB = 1;
const PRICE = 20;

let layer: SpecialMapLayer;
let requests: MockInstance;
beforeEach(() => {
  outside.random = () => 0.5; // nobody is scattered
  BaseParam.ENTER_MAIN_SCENE = true;
  Clock.ins().step(60_000); // nothing is throttled yet
  openField();
  vi.spyOn(EquipUtil, 'checkEquipmentBagEnougth').mockReturnValue(true);
  // Requests are only recorded. A test that needs an answer calls the recorded callback itself.
  requests = vi.spyOn(NetMsgHdlr.ins(), 'requestMsg').mockImplementation(() => {});
  // Each value asked for is 20, whatever its key, so durations read this way are 20 as well as
  // prices.
  vi.spyOn(GlobalUtil.ins(), 'getValue').mockReturnValue(PRICE);
});

/** The role stands at (500, 500). */
function enter(scene: number, ...objs: MapObj[]): void {
  // The scene must be listed in specialMaps, as the lookup has no fallback.
  layer = enterMap(specialMaps.find((map) => map.scene === scene)!.layer());
  // Only the layer is built and no scene runs, so checks such as those in SceneUtil need this
  // answer.
  vi.spyOn(SceneMgr.ins(), 'getRunningSceneType').mockReturnValue(scene);
  addMainPlayer(layer, 500, 500);
  layer.addMapObjs(objs);
}
const at = (id: number, entityType: number, x: number, y: number): MapObj => mapObj(id, { entityType, cfgId: 1018, pos: { x, y } });
/**
 * A second is ten frames of 100 ms with update_1s after the tenth, so play(3) makes 30 calls of
 * update and 3 of update_1s. The clock moves first, so that each frame sees its own time.
 */
function play(seconds: number): void {
  for (let frame = 1; frame <= seconds * 10; frame++) {
    Clock.ins().step(100);
    layer.update(0.1);
    if (frame % 10 === 0) layer.update_1s(1);
  }
}
/**
 * The array goes on filling after it is returned. Call this before the action and look at the
 * array afterwards.
 */
function heard(id: number): unknown[] {
  const all: unknown[] = [];
  LocalMsgDispatcher.ins().addMsgListener(id, (data) => all.push(data));
  return all;
}
const tap = (id: number): void => layer.getMapObjById(id)!.onTouchTab(new DisplayEvent(Ev_Tap));
const setState = (state: number): void => server.push('MapObjectStateChangeNty', { roleId: OWN_ID, state });
const carry = (objId: number, x: number, y: number): void => server.push('MapObjectRepositionNty', { info: { objId, toPos: { x, y } } });

test('auto challenge goes on when the role or its boss is carried elsewhere', () => {
  enter(Scene_KuafuBoss, at(BOSS, EntityType_Monster, 1500, 500));
  KuafuBossMgr.ins().setAutoChallenge(true);
  play(1);
  // The role was heading right along y = 500 and is now far off that path, so it has to set off
  // anew from here.
  carry(OWN_ID, 300, 900);
  play(3);
  // Now the target moves, and a path to its old place would end where no boss stands.
  carry(BOSS, 600, 1200);
  play(15);
  const fights = requests.mock.calls.filter(([id]) => id === NetMsg_DUNGEON_DungeonChallenge);
  // Only the first challenge counts: it must name this boss, which shows that the role got there
  // in spite of both moves.
  expect(fights[0]?.[1]).toEqual({ fightType: FightType_KuafuBoss, param1: BOSS });
});

// The cases are functions because `layer` is set only once the test has entered its map.
test.each<[string, () => void]>([
  ['walks away', () => layer.emit(withProps(new DisplayEvent(Ev_Tap, true), { stageX: 100, stageY: 100 }))],
  ['goes to another chest', () => tap(OTHER_CHEST)],
  ['dies', () => setState(AoiState_Dead)],
])('a role that %s opens its chest no further', (_what, leave) => {
  const cancels = heard(LocalMsg_COLLECT_Cancel);
  enter(Scene_XLSL2, at(CHEST, EntityType_Collection, 700, 500), at(OTHER_CHEST, EntityType_Collection, 900, 1200));
  tap(CHEST);
  // Enough to walk the 200 to the chest and begin, but not to finish, as the state checked below
  // shows.
  play(5);
  tap(CHEST); // impatience costs nothing
  expect([cancels.length, layer.player_state]).toEqual([0, PlayerMapState_Collecting]);
  leave();
  // Exactly one: leaving must not announce the cancel twice.
  expect(cancels).toHaveLength(1);
  expect(layer.player_state).not.toBe(PlayerMapState_Collecting);
});

test('a herb whose task was completed for gold meanwhile is picked no further', () => {
  const cancels = heard(LocalMsg_COLLECT_Cancel);
  enter(Scene_Guild);
  tap(HERB);
  play(15);
  expect(layer.player_state).toBe(PlayerMapState_Collecting);
  // Nobody taps or moves here, so the cancel can only come from this push.
  server.push('GuildMapTaskNty', { collectionCount: 99 });
  expect(cancels).toHaveLength(1);
});

test('the role does not set off again for a monster that fell on its way and comes back later', () => {
  const lives = vi.spyOn(GuildWarMgr.ins(), 'isMonsterLive').mockReturnValue(true);
  const change = (alive: boolean): void => {
    lives.mockReturnValue(alive);
    // The push carries no data. The layer asks isMonsterLive again when it arrives, so the mock
    // has to change first.
    NetMsgHdlr.ins().dispatchMsg(NetMsg_GUILDWAR_onGuildWarMonsterCdNty);
  };
  enter(Scene_GuildWar1);
  SN.DLM(LocalMsg_GUILDWAR_GotoMonster, { entity_id: 1 });
  change(false);
  // With the monster removed, update_1s finds no target and gives up the walk, so the role comes
  // to rest.
  play(20);
  // Noted before the monster returns; 20 seconds later the role must still stand here.
  const { x, y } = layer.getPlayer(OWN_ID)!;
  change(true);
  play(20);
  expect(requests.mock.calls.filter(([id]) => id === NetMsg_DUNGEON_DungeonChallenge)).toEqual([]);
  expect(layer.getPlayer(OWN_ID)).toMatchObject({ x, y });
});

test.each([Scene_KuafuBoss, Scene_XLSL2])(
  'in scene %i a role whose automatic revival is refused is asked after all, unless it lives by then',
  (scene) => {
    const asked = heard(LocalMsg_PlayerDie);
    // A role may be asked by the death message or by a panel. Both go into one list, and its
    // length tells whether it was asked.
    vi.spyOn(UILayerMgr.ins(), 'loadUILayer').mockImplementation((panel) => void asked.push(panel));
    enter(scene);
    // Both managers are switched, so the same body serves either scene.
    for (const mgr of [KuafuBossMgr.ins(), XLSLMgr.ins()]) mgr.setAutoRevive(true);
    // Just enough to pay, so the automatic revival does send its request.
    vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(PRICE);
    const askedWhen = (state: number): number => {
      setState(AoiState_Dead);
      setState(state);
      // Index 4 is the callback for the status, and any status but 0 is a refusal. The state set
      // just before is the one the role is in when the refusal arrives.
      requests.mock.lastCall![4](1);
      return asked.length;
    };
    // The list isn't emptied between the calls, so the order matters: the living role adds nothing
    // and leaves 0, then the dead one adds a single entry.
    expect([askedWhen(AoiState_Normal), askedWhen(AoiState_Dead)]).toEqual([0, 1]);
  },
);
