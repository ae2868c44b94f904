/*
 * Turns map requests into server messages and keeps the role's place and the stored records in
 * step with the server's pushes. Entering and leaving have two stages: the state changes while the
 * push is handled, and the scene changes in the next frame. Other pushes only add, change or
 * remove records; no actor is touched here, as the map layer builds those from the records.
 */
import { GameApp } from '../../app/GameApp';
import { sceneOfMap } from '../../app/sceneMaps';
import { BattleUtil } from '../../battle/BattleUtil';
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import * as Fight from '../../ids/fightTypes';
import * as Maps from '../../ids/maps';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { Scene_Guild } from '../../ids/scenes';
import { Clock } from '../../platform/Clock';
import { forThisLogin } from '../../platform/single';
import { withProps } from '../../platform/withProps';
import { KuafuFisheryMgr } from '../../pve/fishery/KuafuFisheryMgr';
import { TeamFubenMgr } from '../../pve/team/TeamFubenMgr';
import { BLCXMgr } from '../../pvp/crossserver/blcx/BLCXMgr';
import { HJXBMgr } from '../../pvp/crossserver/hjxb/HJXBMgr';
import { RoleMgr } from '../../role/RoleMgr';
import { isHere, type MapObjInfo, MapObjInfoMgr } from './MapObjInfoMgr';

const MAPS_HJXB = [Maps.Map_HJXB1, Maps.Map_HJXB2, Maps.Map_HJXB3];
/**
 * The order counts: `enterScene` takes the layer from the position in this list.
 */
const MAPS_BLCX = [Maps.Map_BLCX1, Maps.Map_BLCX2];
/** These have rooms or floors; the server wants to hear which. */
const LAYERED = [Maps.Map_KuafuFishery, ...MAPS_HJXB, Maps.Map_LingjieBoss, Maps.Map_JindiBoss, Maps.Map_ZQZD1, Maps.Map_ZQZD2];
const TEAM_EVENTS = [
  Fight.FightType_GuildWar3Team,
  Fight.FightType_ZQZD,
  Fight.FightType_KuafuFight31,
  Fight.FightType_HJXB40,
  Fight.FightType_JindiBoss46,
  Fight.FightType_TTBZ49,
  Fight.FightType_GuildElite,
  Fight.FightType_BLCX,
];

/** Ways into and out of special maps, and who is on them. */
export class MapMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_MAP_EnterScene]: request('EnterSceneReq', ({ sceneId, layer }: { sceneId: number; layer?: number }) =>
      LAYERED.includes(sceneId) ? { sceneId, layer } : { sceneId },
    ),
    [Net.NetMsg_MAP_LeaveScene]: request('LeaveSceneReq'),
    [Net.NetMsg_MAP_RoleMove]: request(
      'RoleMoveReq',
      ({ x, y }: { x: number; y: number }) => ({ toPos: { x: Math.floor(x), y: Math.floor(y) } }),
      undefined,
      { noReply: true },
    ),
    [Net.NetMsg_MAP_MapLookLayer]: request(
      'MapLookLayerReq',
      (p: { sceneId: number }) => p,
      ({ sceneId, infos }) => {
        // Answers about other maps are not stored here.
        if (sceneId === Maps.Map_KuafuFishery) KuafuFisheryMgr.ins().initMapLayerInfo(infos);
      },
    ),
  };
  static override pushes = {
    [Net.NetMsg_MAP_onEnterSceneNty]: push('EnterSceneNty', enterScene, {
      // Waiting a frame lets whoever listens to this push see the new place and records before the
      // scene changes.
      after: ({ sceneId }) => Clock.ins().nextFrame(forThisLogin(() => loadScene(sceneId))),
    }),
    [Net.NetMsg_MAP_onLeaveSceneNty]: push('LeaveSceneNty', leaveScene, { after: afterLeaving }),
    [Net.NetMsg_MAP_MapObjEnterMapNty]: push('MapObjEnterMapNty', (nty) => {
      // Someone on another map, layer or line is not stored, yet listeners are told of the push
      // all the same.
      if (isHere(nty)) for (const info of nty.mapObjs) MapObjInfoMgr.ins().addMapObjInfo(info);
    }),
    [Net.NetMsg_MAP_MapObjInfoChangeNty]: push('MapObjInfoChangeNty', ({ info }) => info && updateRecord(info.id, info)),
    [Net.NetMsg_MAP_MapObjLeaveMapNty]: push('MapObjLeaveMapNty', ({ objIds }) => {
      // Each id takes away one record, the first. An id stored twice is still there once
      // afterwards, and an unknown one does nothing.
      for (const id of objIds) MapObjInfoMgr.ins().removeMapObjInfoById(id);
    }),
    [Net.NetMsg_MAP_MapObjectMoveNty]: push('MapObjectMoveNty', ({ objId, toPos }) => updateRecord(objId, { pos: toPos })),
    [Net.NetMsg_MAP_MapObjectMoveNtyEx]: push('MapObjectMoveNtyEx', ({ objId, toPos }) => updateRecord(objId, { pos: toPos })),
    [Net.NetMsg_MAP_MapObjectRepositionNty]: push('MapObjectRepositionNty', ({ info }) => info && updateRecord(info.objId, { pos: info.toPos })),
    [Net.NetMsg_MAP_MapObjectStateChangeNty]: push('MapObjectStateChangeNty', ({ roleId, state, stateEndTick }) =>
      updateRecord(roleId, { state, stateEndTick }),
    ),
    [Net.NetMsg_MAP_MapObjTeamInfoNty]: push('MapObjTeamInfoNty', ({ roleId, teamMemberIds }) => updateRecord(roleId, { teamMemberIds })),
  };
}

/** Keeps a stored record current: its actor may only be built later, once the scene has loaded. */
function updateRecord(id: number, fields: Partial<MapObjInfo>): void {
  // The loop doesn't stop at the first match, because an id can be stored twice and both records
  // have to stay current. The fields are written into the record itself, so a map layer that has
  // it queued sees them too.
  for (const info of MapObjInfoMgr.ins().getAllMapObjInfos()) if (info.id === id) withProps(info, fields);
}
function setAoiPlace(mapId: number, layer: number, line: number, x: number, y: number): void {
  const role = RoleMgr.ins();
  // `isHere` compares later pushes with this map, layer and line, so the three have to be set
  // together.
  role.setAoiMapId(mapId);
  role.setAoiLayer(layer);
  role.setAoiLine(line);
  role.setAoiPos(x, y);
}

function enterScene({ sceneId, layer, line, pos, otherObjs }: Messages['EnterSceneNty']): void {
  console.log('MapMsgHdlr.onEnterSceneNty', sceneId);
  setAoiPlace(sceneId, layer, line, pos?.x ?? 0, pos?.y ?? 0);
  if (MAPS_HJXB.includes(sceneId)) HJXBMgr.ins().setCurLayer(layer);
  // Here the layer comes from the map and not from the message: `Map_BLCX1` gives 1, `Map_BLCX2`
  // gives 2. The HJXB maps above use the layer that the server sent.
  if (MAPS_BLCX.includes(sceneId)) BLCXMgr.ins().setCurLayer(MAPS_BLCX.indexOf(sceneId) + 1);
  // Cleared before the new records go in, or those of the map before would stay among them.
  MapObjInfoMgr.ins().clearMapObjInfo();
  for (const info of otherObjs) MapObjInfoMgr.ins().addMapObjInfo(info);
}
/** The guild hall is entered by the client alone, never by this push. */
function loadScene(sceneId: number): void {
  // A map without a scene of its own changes the place and the records, but loads nothing.
  const scene = sceneOfMap(sceneId);
  if (scene && scene !== Scene_Guild) GameApp.ins().loadScene(scene);
}

function leaveScene(): void {
  console.log('MapMsgHdlr.onLeaveSceneNty');
  // With map id 0, pushes that still arrive for the map just left no longer pass `isHere`.
  setAoiPlace(0, 0, 0, 0, 0);
  MapObjInfoMgr.ins().clearMapObjInfo();
}
function afterLeaving(): void {
  // The battle is asked about when the frame comes, not now, so one that starts or ends in between
  // is taken into account.
  const toWorld = forThisLogin(() => {
    if (BattleUtil.isInBattleCannotBreak()) GameApp.ins().delayLoadMainScene();
    else GameApp.ins().loadMainScene();
  });
  Clock.ins().nextFrame(toWorld);
  // This runs at once, before the scene changes. A fight type without a manager is passed over.
  for (const fightType of TEAM_EVENTS) TeamFubenMgr.ins().getMgr(fightType)?.clearTeamMemberInfo();
}
