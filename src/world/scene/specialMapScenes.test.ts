/*
 * Runs the special maps as whole scenes, with layer, overlay and revive panel together, driven by
 * the pushes that bring a role in and take it out. The large table enters and leaves each map and
 * compares the number of nodes, listeners and timers before and after. The other tests cover
 * entering twice, entering while dead and a challenge without a battle. enter and leave each play
 * two seconds, which counts wherever a countdown is read.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { server } from '../../../testing/server';
import { mapObj, OWN_ID } from '../../../testing/world';
import { GameApp } from '../../app/GameApp';
import type { MainReviveUI } from '../../hud/MainReviveUI';
import { NetTimer } from '../../app/NetTimer';
import { BattleUtil } from '../../battle/BattleUtil';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SceneMgr } from '../../boot/SceneMgr';
import { AoiState_Dead } from '../../ids/aoiStates';
import { EntityType_Monster } from '../../ids/entityTypes';
import * as Scenes from '../../ids/scenes';
import { Clock } from '../../platform/Clock';
import { outside } from '../../platform/outside';
import type { SceneNode } from '../../platform/SceneNode';
import { Stage } from '../../platform/Stage';
import { TTBZMgr } from '../../pvp/crossserver/ttbz/TTBZMgr';
import { MapTile } from '../map/MapTile';
import type { SpecialMapLayer } from './SpecialMapLayer';

/**
 * Names private fields of the running scene. The cast below goes through unknown, so a renamed
 * field shows up only when the tests run.
 */
interface Parts {
  _mapLayer: SpecialMapLayer;
  _overlay: SceneNode;
  _mainReviveUI: MainReviveUI | null;
}
const scene = (): Parts => SceneMgr.ins().getRunningScene() as unknown as Parts;

beforeEach(() => {
  outside.random = () => 0.5; // nobody is scattered
  // This store is static and would carry over from one test to the next.
  MapTile._datas = new Map();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const scenes = SceneMgr.ins();
  // The switch happens within the call, so the new scene is already running when loadScene
  // returns.
  vi.spyOn(scenes, 'loadScene').mockImplementation((type) => scenes.switchScene(type)); // no pictures to wait for
  scenes.initRoot(Stage.ins());
  server.push('RoleInfoNty', { id: OWN_ID, name: '云中君', career: 1, lv: 60 });
});

function play(seconds: number): void {
  for (let frame = 1; frame <= seconds * 4; frame++) {
    Clock.ins().step(250);
    SceneMgr.ins().update(0.25);
    if (frame % 4 === 0) SceneMgr.ins().update_1s(1);
  }
}
const GUILD_MAP = 1101;
function enter(sceneId: number): void {
  const otherObjs = [mapObj(50), mapObj(60, { entityType: EntityType_Monster, cfgId: 101 })];
  // The guild map is entered by the client itself. Without the push it receives neither the
  // position at 700 nor the two other objects.
  if (sceneId === GUILD_MAP) GameApp.ins().loadScene(Scenes.Scene_Guild);
  else server.push('EnterSceneNty', { sceneId, layer: 1, pos: { x: 700, y: 800 }, otherObjs });
  play(2);
}
function leave(): void {
  server.push('LeaveSceneNty');
  play(2);
}
function load(): Record<string, number> {
  const nodes: SceneNode[] = [Stage.ins()];
  // The list grows while it is being walked: children added at the end get their turn too, so the
  // loop reaches the whole tree below the stage.
  for (const node of nodes) nodes.push(...node.children);
  const messages = LocalMsgDispatcher.ins()._msgCallbacks.count() + NetMsgHdlr.ins()._msgCallbacks.count();
  return { nodes: nodes.length, messages, timers: Clock.ins().load };
}

// The columns are map id, scene type, layer class, overlay class, z-order of the overlay and
// revival type, where 0 stands for a map without revival.
test.each([
  [1101, 4, 'GuildMapLayer', 'MainGuildUI', 5, 0],
  [1104, 5, 'CQZDMapLayer', 'MainCQZDUI', 6, 0],
  [1105, 6, 'KuafuBossMapLayer', 'MainKuafuBossUI', 5, 1],
  [1106, 7, 'GuildBossMapLayer', 'MainGuildBossUI', 9, 2],
  [1107, 8, 'GuildWar1MapLayer', 'MainGuildWar1UI', 10, 3],
  [1108, 9, 'GuildWar2MapLayer', 'MainGuildWar2UI', 11, 3],
  [1109, 10, 'GuildWar3MapLayer', 'MainGuildWar3UI', 12, 3],
  [1110, 11, 'KuafuFightMapLayer', 'MainKuafuFightUI', 13, 5],
  [1111, 12, 'XLSL1MapLayer', 'MainXLSL1UI', 14, 6],
  [1112, 13, 'XLSL2MapLayer', 'MainXLSL2UI', 15, 6],
  [1113, 14, 'KuafuFisheryMapLayer', 'MainKuafuFisheryUI', 16, 0],
  [1114, 15, 'HJXB1MapLayer', 'MainHJXBUI', 17, 0],
  [1115, 16, 'HJXB2MapLayer', 'MainHJXBUI', 17, 0],
  [1116, 17, 'HJXB3MapLayer', 'MainHJXBUI', 17, 0],
  [1117, 18, 'LingjieBossMapLayer', 'MainLingjieBossUI', 18, 7],
  [1118, 19, 'JindiBossMapLayer', 'MainJindiBossUI', 19, 4],
  [1119, 20, 'TTBZMapLayer', 'MainTTBZUI', 20, 8],
  [1122, 21, 'ZQZD1MapLayer', 'MainZQZDUI', 7, 0],
  [1123, 22, 'ZQZD2MapLayer', 'MainZQZDUI', 7, 0],
  [1124, 23, 'GuildEliteMapLayer', 'MainGuildEliteUI', 21, 0],
  [1125, 24, 'BLCXMapLayer', 'MainBLCXUI', 22, 9],
  [1126, 25, 'BLCXMapLayer', 'MainBLCXUI', 22, 9],
  [1127, 26, 'GuildBarbecueMapLayer', 'MainGuildBarbecueUI', 23, 0],
  [1130, 27, 'KuafuMarryMapLayer', 'MainKuafuMarry1UI', 24, 0],
  [1131, 28, 'KuafuMarryMapLayer', 'MainKuafuMarry2UI', 25, 0],
])('map %i is scene %i with %s and %s; it runs, and leaves nothing behind', (mapId, type, layerName, overlayName, z, reviveType) => {
  const errors = vi.spyOn(console, 'error');
  enter(1130);
  leave(); // the first world scene of a run has more to show
  // Measured after a first visit, so that what is created once and kept does not count as left
  // behind.
  const before = load();
  enter(mapId);
  const { _mapLayer: layer, _overlay: overlay, _mainReviveUI: revive } = scene();
  expect([SceneMgr.ins().getRunningSceneType(), layer.getMapId(), layer.constructor.name]).toEqual([type, mapId, layerName]);
  expect([overlay.constructor.name, overlay.zorder, revive?.data?.type ?? 0, !!revive?.visible]).toEqual([overlayName, z, reviveType, false]);
  const streamed = mapId !== GUILD_MAP;
  expect([layer.getPlayer(OWN_ID)!.x === 700, !!layer.getPlayer(50), !!layer.getMonster(60)]).toEqual([streamed, streamed, streamed]);

  leave();
  expect([SceneMgr.ins().getRunningSceneType(), overlay.onStage, layer.getPlayerCount()]).toEqual([Scenes.Scene_Main, false, 0]);
  // Compares nodes, listeners and timers in one go; a listener that is not removed on leaving
  // makes messages larger than before.
  expect([load(), errors.mock.calls]).toEqual([before, []]);
});

test('who comes back to the map that is shown gets it afresh', () => {
  enter(1119);
  // The old parts are kept by reference, since scene() returns the new ones after the second push.
  // Both old ones must be off the stage, although the map id is the same.
  const { _mapLayer: layer, _overlay: overlay } = scene();
  enter(1119);
  expect([layer.onStage, overlay.onStage, scene()._mapLayer.onStage, scene()._overlay.onStage]).toEqual([false, false, true, true]);
});

test('who comes while still dead lies there before the revive panel, until the server says otherwise', () => {
  // Set before entering: the countdown starts at 12, and the two seconds that enter plays bring
  // the label to 10.
  vi.spyOn(TTBZMgr.ins(), 'getReviveCountdown').mockReturnValue(12);
  enter(1119);
  const { _mapLayer: layer, _mainReviveUI: revive } = scene();
  expect([layer.getPlayer(OWN_ID)!.getAoiState(), revive!.visible, revive!.timeLabel.text]).toEqual([AoiState_Dead, true, '10']);
  server.push('MapObjectStateChangeNty', { roleId: OWN_ID, state: 0 });
  expect(revive!.visible).toBe(false);
});

test('in the trial one walk to a monster is one challenge, also when no battle comes of it', () => {
  enter(1112);
  // False stands for a challenge from which no battle comes, so the layer cannot rely on a battle
  // to end its errand.
  const challenge = vi.spyOn(BattleUtil, 'reqDungeonChallenge').mockReturnValue(false);
  const { _mapLayer: layer } = scene();
  layer.setTarEntity(EntityType_Monster, 60);
  layer.gotoTarEntity();
  // Each round gives the layer two seconds of play and then moves the server's clock on by 60, so
  // a retry after a cooldown would have its chance.
  for (let i = 0; i < 3; i++) {
    play(2);
    NetTimer.ins().setServerTime(NetTimer.ins().getServerTime() + 60);
  }
  expect(challenge).toHaveBeenCalledOnce();
});

test('who comes back to the map before its free revival still lies there', () => {
  // The countdown is known before the map is entered. With 60 seconds on it, the two that enter
  // plays do not use it up.
  server.push('KFBossInfoNty', { isOpen: true, reviveCountdown: 60 });
  enter(1105);
  expect(scene()._mapLayer.getPlayer(OWN_ID)!.getAoiState()).toBe(AoiState_Dead);
});
