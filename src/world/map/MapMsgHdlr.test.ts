/*
 * Checks what the map messages send and what they leave behind in the role's place and the stored
 * records. Requests are read back from the test server and pushes are sent through it, while the
 * clock is stepped by hand to reach work put off to the next frame. The scene loaders are replaced
 * by spies where a push would call them and the clock is stepped.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { server } from '../../../testing/server';
import { GameApp } from '../../app/GameApp';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { IntfcProxy } from '../../engine/IntfcProxy';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { Scene_XLSL2 } from '../../ids/scenes';
import { Clock } from '../../platform/Clock';
import { RoleMgr } from '../../role/RoleMgr';
import { MapObjInfoMgr } from './MapObjInfoMgr';
import { MapUtil } from './MapUtil';

const obj = (id: number, more: Partial<Messages['MapObjInfo']> = {}): Messages['MapObjInfo'] =>
  ({ id, name: `甲${id}`, ...more }) as Messages['MapObjInfo'];
const stored = (): number[] =>
  MapObjInfoMgr.ins()
    .getAllMapObjInfos()
    .map(({ id }) => id);
const enter = (sceneId = 1112): void =>
  server.push('EnterSceneNty', { sceneId, layer: 2, line: 1, pos: { x: 30, y: 40 }, otherObjs: [obj(5), obj(6)] });
beforeEach(() => vi.spyOn(console, 'log').mockImplementation(() => {}));

test.each([
  [1119, 0],
  [1113, 3],
])('scene %i is asked for with the layer %i', (sceneId, layer) => {
  // Layer 3 is passed both times. Map 1119 has no layers to tell, so the field is left out and
  // reads as 0; for 1113 it goes through.
  NetMsgHdlr.ins().requestMsg(Net.NetMsg_MAP_EnterScene, { sceneId, layer: 3 });
  expect(server.last('EnterSceneReq').message).toMatchObject({ sceneId, layer });
});
test('a move is told in whole pixels', () => {
  NetMsgHdlr.ins().requestMsg(Net.NetMsg_MAP_RoleMove, { x: 10.7, y: 20.2 });
  expect(server.last('RoleMoveReq').message.toPos).toMatchObject({ x: 10, y: 20 });
});

test('the server leads the role into a special map and out of it, each with the next frame', () => {
  const load = vi.spyOn(GameApp.ins(), 'loadScene').mockImplementation(() => {});
  const seen: unknown[] = [];
  NetMsgHdlr.ins().addMsgHdlr(Net.NetMsg_MAP_onEnterSceneNty, () => seen.push([RoleMgr.ins().getAoiPos(), stored(), load.mock.calls.length]));
  enter();
  // A listener already sees the new place and records, while no scene has been loaded yet.
  expect(seen).toEqual([[[30, 40], [5, 6], 0]]);
  Clock.ins().step(20);
  expect(load).toHaveBeenCalledWith(Scene_XLSL2);
  enter(1101); // the guild's own map is entered from here
  Clock.ins().step(20);
  expect(load).toHaveBeenCalledTimes(1);

  const main = vi.spyOn(GameApp.ins(), 'loadMainScene').mockImplementation(() => {});
  const later = vi.spyOn(GameApp.ins(), 'delayLoadMainScene').mockImplementation(() => {});
  server.push('LeaveSceneNty');
  // Place and records are gone at once; only the way back to the main scene waits for the frame.
  expect([RoleMgr.ins().getAoiMapId(), stored(), main.mock.calls.length]).toEqual([0, [], 0]);
  Clock.ins().step(20);
  expect([main.mock.calls.length, later.mock.calls.length]).toEqual([1, 0]);
});

test.each([
  [{ sceneId: 1112, layer: 2, line: 0 }, true],
  [{ sceneId: 1112, layer: 2, line: 1 }, true],
  [{ sceneId: 1112, layer: 2, line: 3 }, false],
  [{ sceneId: 1112, layer: 1, line: 1 }, false],
  [{ sceneId: 1111, layer: 2, line: 1 }, false],
])('who comes to %j is remembered: %s, and told in any case', (place, known) => {
  let told = 0;
  NetMsgHdlr.ins().addMsgHdlr(Net.NetMsg_MAP_MapObjEnterMapNty, () => told++);
  enter();
  server.push('MapObjEnterMapNty', { ...place, mapObjs: [obj(8)] });
  expect([stored().includes(8), told]).toEqual([known, 1]);
});

test('a record that came twice goes once, and knows what has happened since', () => {
  enter();
  server.push('MapObjEnterMapNty', { sceneId: 1112, layer: 2, line: 0, mapObjs: [obj(5)] });
  server.push('MapObjLeaveMapNty', { objIds: [5, 77] });
  // The list was 5, 6, 5. Leaving takes away the first 5 and keeps the second, and the unknown 77
  // changes nothing.
  expect(stored()).toEqual([6, 5]);
  server.push('MapObjectMoveNty', { objId: 5, toPos: { x: 1, y: 2 } });
  server.push('MapObjectStateChangeNty', { roleId: 5, state: 2, stateEndTick: 9 });
  server.push('MapObjTeamInfoNty', { roleId: 5, teamMemberIds: [6, 5] });
  expect(MapObjInfoMgr.ins().getAllMapObjInfos()[1]).toMatchObject({ pos: { x: 1, y: 2 }, state: 2, stateEndTick: 9, teamMemberIds: [6, 5] });
});

test('a player appears at a guide point, or at the born point of a map without any', () => {
  // The table of map 9 is registered anew for each case. A list with a single point makes the
  // random choice certain.
  const maps = (points: object[]): void =>
    IntfcProxy.getCnfMgr().registerTables({ city: { 9: { born_x: 3, born_y: 4 } }, map_9: { guidepoint_list: points } });
  maps([]);
  expect(MapUtil.getRandBornPos(9)).toEqual([3, 4]);
  maps([{ x: 7, y: 8 }]);
  expect(MapUtil.getRandBornPos(9)).toEqual([7, 8]);
});
