/*
 * Routes server messages and local events to a map layer through two tables of id and handler,
 * which listenToNet and listenToLocal register on the layer they are given. The handlers keep no
 * state of their own: they find actors by id through the layer and change them, or call the
 * layer's methods. Changes of look end in showOwnLook or refreshAux2, while state changes and
 * battles also write the layer's player_state. The order in which those messages arrive therefore
 * decides its value.
 */
import type { Answer } from '../../app/contracts';
import type { Payload } from '../../app/localPayloads';
import { Look_Fly, Look_Lingjie } from '../../common/model/slots';
import { MathUtil } from '../../engine/MathUtil';
import { AoiState_Collecting, AoiState_Dead, AoiState_Fighting } from '../../ids/aoiStates';
import * as Aux from '../../ids/auxTypes';
import * as Local from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import * as PlayerState from '../../ids/playerMapStates';
import type { Point } from '../../platform/NodeLook';
import type { Erased } from '../../platform/untyped';
import { withProps } from '../../platform/withProps';
import { StrongestTeamMgr } from '../../pvp/arena/strongestTeam/StrongestTeamMgr';
import { RoleMgr } from '../../role/RoleMgr';
import type { ActorImpl } from '../actor/ActorImpl';
import type { Player } from '../actor/Player';
import { TopInfo_Collecting, TopInfo_Fighting } from '../actor/topInfoKinds';
import type { MapLayerImpl } from './MapLayerImpl';
import { isHere } from './MapObjInfoMgr';
import { jitter } from './MapUtil';
import { openNewFunc, refreshAux2, showOwnLook } from './ownLooks';
import * as V from './values';

/** Looks that rise with the stage of their growth line, and those that are only chosen. */
const stageLooks: readonly number[] = [
  Aux.AuxType_mount,
  Aux.AuxType_shenbing,
  Aux.AuxType_wing,
  Aux.AuxType_jingling,
  Aux.AuxType_fazhen,
  Aux.AuxType_xianwei,
  Aux.AuxType_shouhun,
  Aux.AuxType_tongling,
];
/**
 * Slots that the huanhuaSkin reply may redraw. The last two are missing from stageLooks, so
 * _aux_upgrade leaves them alone.
 */
const auxLooks = [...stageLooks, Aux.AuxType_magic, Aux.AuxType_the_kun_skin];

/**
 * The payload type is given up here so that handlers of different messages fit in one array.
 */
type Handler = readonly [id: number, run: (layer: MapLayerImpl, data: Erased) => void];
/**
 * The id picks the payload type through Answer, so each handler is checked against its own message
 * before the pair is widened to Handler.
 */
const net = <Id extends number>(id: Id, run: (layer: MapLayerImpl, data: Answer<Id>) => void): Handler => [id, run];
const local = <Id extends number>(id: Id, run: (layer: MapLayerImpl, data: Payload<Id>) => void): Handler => [id, run];

/**
 * Function declarations further down are hoisted, so the table can name them directly. mainPlayer
 * and walk are const arrows and not yet initialised at this point, so entries reach them only
 * inside closures that run when a message arrives.
 */
const netHandlers: readonly Handler[] = [
  net(Net.NetMsg_AUX2_onAux2BriefInfoNty, refreshAux2),
  net(Net.NetMsg_AUX2_onAux2ChangeBattleState, refreshAux2),
  net(Net.NetMsg_SKIN_huanhuaSkin, (layer, { firstType }) => showOwnLook(layer, firstType)),
  net(Net.NetMsg_SKIN_onSkinInfoNty, (layer, { firstType }) => showOwnLook(layer, firstType)),
  net(Net.NetMsg_AUX_huanhuaSkin, onNetMsg_AUX_huanhuaSkin),
  net(Net.NetMsg_AUX_onUpgrade, onNetMsg_AUX_upgrade),
  net(Net.NetMsg_PLAYER_onPlayerUpgrade, onNetMsg_PLAYER_onPlayerUpgrade),
  net(Net.NetMsg_AUX_onAuxUpgradeNty, (layer, { auxType, upgrade }) => _aux_upgrade(layer, auxType, upgrade)),
  net(Net.NetMsg_PLAYER_RoleReName, (layer) => mainPlayer(layer)?.setName(RoleMgr.ins().getName())),
  net(Net.NetMsg_MAP_MapObjEnterMapNty, (layer, nty) => {
    if (isHere(nty)) layer.addMapObjs(nty.mapObjs);
  }),
  net(Net.NetMsg_MAP_MapObjInfoChangeNty, (layer, { info }) => {
    if (info) layer.changeMapObj(info);
  }),
  net(Net.NetMsg_MAP_MapObjLeaveMapNty, (layer, { objIds }) => layer.removeMapObjs(objIds)),
  net(Net.NetMsg_MAP_MapObjectMoveNty, (layer, { objId, toPos }) => walk(layer.getMapObjById(objId), toPos)),
  net(Net.NetMsg_MAP_MapObjectMoveNtyEx, onNetMsg_MAP_MapObjectMoveNtyEx),
  net(Net.NetMsg_MAP_MapObjectRepositionNty, onNetMsg_MAP_MapObjectRepositionNty),
  net(Net.NetMsg_MAP_MapObjectStateChangeNty, onNetMsg_MAP_MapObjectStateChangeNty),
  net(Net.NetMsg_MAP_MapObjTeamInfoNty, (layer, { roleId, teamMemberIds }) => changeTeam(layer, roleId, teamMemberIds)),
  net(Net.NetMsg_TEAMFUBEN_onTeamMemberInfoNty, (layer) => changeTeam(layer, RoleMgr.ins().getRoleId(), layer.getCurTeamMemberIds())),
  net(Net.NetMsg_LINGJIE_DouqiHuanhua, (layer) => showOwnLook(layer, Look_Lingjie)),
  net(Net.NetMsg_LINGJIE_onDouqiNty, (layer) => showOwnLook(layer, Look_Lingjie)),
  net(Net.NetMsg_AUX2_FlyHuanhua, refreshAux2),
  net(Net.NetMsg_AUX2_onFlyInfoNty, refreshAux2),
  net(Net.NetMsg_FLY_FeishengLvUp, (layer) => showOwnLook(layer, Look_Fly)),
  net(Net.NetMsg_MAGIC_onMagicSkinInfoNty, (layer) => showOwnLook(layer, Aux.AuxType_magic)),
  net(Net.NetMsg_PETNEIDAN_onPetExcNeidanInsetNty, refreshAux2),
  net(Net.NetMsg_THEKUN_onKunIllusionNty, (layer) => showOwnLook(layer, Aux.AuxType_the_kun_skin)),
];

const localHandlers: readonly Handler[] = [
  local(Local.LocalMsg_Setting_RefreshAuxVisible, (layer) => layer.refreshAuxVisible()),
  local(Local.LocalMsg_Setting_RefreshOtherPlayerVisible, (layer) => layer.refreshOtherPlayerVisible()),
  local(Local.LocalMsg_ActorTopInfoUI_Challenge_Confirm, (layer, who) => layer.onLocalMsg_ActorTopInfoUI_Challenge_Confirm(who)),
  local(Local.LocalMsg_ActorTopInfoUI_Challenge_Cancel, (layer, who) => layer.onLocalMsg_ActorTopInfoUI_Challenge_Cancel(who)),
  local(Local.LocalMsg_SelActor, (layer, who) => layer.onLocalMsg_SelActor(who)),
  local(Local.LocalMsg_Battle_Start, onLocalMsg_Battle_Start),
  local(Local.LocalMsg_Battle_End, onLocalMsg_Battle_End),
  local(Local.LocalMsg_COLLECT_Start, (layer, { entity_id }) => layer.onCollectStart(entity_id)),
  local(Local.LocalMsg_COLLECT_Complete, (layer, { entity_id }) => layer.onCollectComplete(entity_id)),
  local(Local.LocalMsg_COLLECT_Cancel, (layer) => layer.onCollectCancel()),
  local(Local.LocalMsg_RequestRevive, (layer) => layer.onLocalMsg_RequestRevive()),
  local(Local.LocalMsg_ZQZD_DAN_STATU_CHANGE, onLocalMsg_ZQZD_DAN_STATU_CHANGE),
  local(Local.LocalMsg_StoryPlaying, (layer) => layer.setStoryCameraMode(true)),
  local(Local.LocalMsg_StoryClosing, (layer) => layer.setStoryCameraMode(false)),
  local(Local.LocalMsg_Battle_Req_Fail, (layer) => layer.giveUpTarget()),
];

/**
 * The tables are shared between layers. The closure binds the layer, so a handler gets the one
 * that registered it.
 */
export function listenToNet(layer: MapLayerImpl): void {
  for (const [id, run] of netHandlers) layer.addNetMsgHdlr(id, (data) => run(layer, data));
}
export function listenToLocal(layer: MapLayerImpl): void {
  for (const [id, run] of localHandlers) layer.addLocalMsgListener(id, (data) => run(layer, data));
}

/**
 * Looked up afresh on each call and undefined while the role's player is not on the layer, so
 * callers test it or use optional chaining.
 */
const mainPlayer = (layer: MapLayerImpl): Player | undefined => layer.getPlayer(RoleMgr.ins().getRoleId());
/** The main player with its pet and partner, as far as they are on the map. */
function ownActors(layer: MapLayerImpl): ActorImpl[] {
  const id = RoleMgr.ins().getRoleId();
  // Absent actors are dropped here, so callers can loop without a test. With no partner on the map
  // the list holds just the player and the pet.
  return [layer.getPlayer(id), layer.getPet(id), layer.getPartner(id)].filter((actor) => !!actor);
}

function onNetMsg_AUX_huanhuaSkin(layer: MapLayerImpl, { auxType }: { auxType: number }): void {
  // Unlike the SKIN entries, which pass firstType straight on, this one ignores a slot outside
  // auxLooks.
  if (mainPlayer(layer) && auxLooks.includes(auxType)) showOwnLook(layer, auxType);
}
/** The reply does not say which line has risen. */
function onNetMsg_AUX_upgrade(layer: MapLayerImpl, { upgrade }: { upgrade: boolean }): void {
  // With upgrade true all eight stage slots are drawn again; with false each call returns without
  // effect.
  for (const auxType of stageLooks) _aux_upgrade(layer, auxType, upgrade);
}
/**
 * Serves both the reply above, which tries each stage slot, and onAuxUpgradeNty, which names one.
 * The stageLooks test matters for the second, whose auxType may lie outside the list.
 */
function _aux_upgrade(layer: MapLayerImpl, auxType: number, upgraded: boolean): void {
  if (upgraded && mainPlayer(layer) && stageLooks.includes(auxType)) showOwnLook(layer, auxType);
}

function onNetMsg_PLAYER_onPlayerUpgrade(layer: MapLayerImpl): void {
  layer.showUpgradeEffect();
  // openNewFunc turns a function id into its look slot and passes over ids that have none.
  for (const funcId of layer.takeNewFuncs()) openNewFunc(layer, funcId);
}

const walk = (actor: ActorImpl | undefined, to: Point | null): void => {
  if (to) actor?.moveByServer(to.x, to.y);
};
/** An actor that is far from where its walk begins is put there first. */
function onNetMsg_MAP_MapObjectMoveNtyEx(layer: MapLayerImpl, { objId, toPos, fromPos }: Messages['MapObjectMoveNtyEx']): void {
  const actor = layer.getMapObjById(objId);
  // The gap is the straight distance: an actor at (100, 100) with fromPos (130, 140) is 50 away
  // and is moved only if 50 exceeds MAX_DRIFT. A smaller gap is left, so the walk starts from
  // where the actor stands, without a jump.
  if (actor && fromPos && Math.hypot(fromPos.x - actor.x, fromPos.y - actor.y) > V.MAX_DRIFT) withProps(actor, { x: fromPos.x, y: fromPos.y });
  walk(actor, toPos);
}
function onNetMsg_MAP_MapObjectRepositionNty(layer: MapLayerImpl, { info }: Messages['MapObjectRepositionNty']): void {
  if (!info?.toPos) return;
  // Drawn once per axis and reused below, so the companions gather round the spot the actor really
  // gets, not round the raw toPos.
  const x = jitter(info.toPos.x);
  const y = jitter(info.toPos.y);
  const actor = layer.getMapObjById(info.objId);
  if (actor) {
    // A walk under way is ended before the position is set, so that it does not go on from the new
    // place.
    actor.stopMove();
    withProps(actor, { x, y });
  }
  // Pet and partner are found under their owner's id. They are moved even if the owner itself is
  // not on the layer.
  for (const companion of [layer.getPet(info.objId), layer.getPartner(info.objId)]) {
    if (!companion) continue;
    withProps(companion, { x: near(x), y: near(y) });
    companion.stepAside();
  }
}
/**
 * Shifts one axis by up to COMPANION_RANGE either way: with a range of 50, near(200) lies between
 * 150 and 250. Each axis and each companion has its own draw.
 */
const near = (v: number): number => v + MathUtil.randInRange(-V.COMPANION_RANGE, V.COMPANION_RANGE);

function onNetMsg_MAP_MapObjectStateChangeNty(layer: MapLayerImpl, { roleId, state, stateEndTick }: Messages['MapObjectStateChangeNty']): void {
  const player = layer.getPlayer(roleId);
  // An id without a player is tried as a monster, which just takes the state, with no marks, end
  // tick or death handling here.
  if (!player) return layer.getMonster(roleId)?.setAoiState(state);
  const isMain = layer.isMainPlayerId(roleId);
  // Both marks are set on each change, so going from fighting to collecting hides one and shows
  // the other.
  showMark(player, TopInfo_Fighting, state === AoiState_Fighting);
  showMark(player, TopInfo_Collecting, state === AoiState_Collecting);
  if (state === AoiState_Collecting) player.setStateEndTick(stateEndTick);
  else player.resetStateEndTick();
  // Runs before liveOrDie, so a main player who dies while collecting has left ServerCollecting by
  // the time onMainPlayerDie is called.
  if (isMain) followServerCollecting(layer, state === AoiState_Collecting);
  liveOrDie(layer, player, state, isMain);
  // Stored last, because liveOrDie reads the old state from the player. Set any earlier, old and
  // new would match and neither die nor revive would run.
  player.setAoiState(state);
}
/** Automatic modes wait for an idle player. */
function followServerCollecting(layer: MapLayerImpl, collects: boolean): void {
  // Collecting replaces whatever state was set before. The way back is narrower: only
  // ServerCollecting becomes idle, so InBattle survives a notice of another state.
  if (collects) layer.player_state = PlayerState.PlayerMapState_ServerCollecting;
  else if (layer.player_state === PlayerState.PlayerMapState_ServerCollecting) layer.player_state = PlayerState.PlayerMapState_Idle;
}
function showMark(actor: ActorImpl, kind: number, shown: boolean): void {
  if (shown) actor.showTopInfo(kind);
  else actor.hideTopInfo(kind);
}
function liveOrDie(layer: MapLayerImpl, player: ActorImpl, state: number, isMain: boolean): void {
  const wasDead = player.getAoiState() === AoiState_Dead;
  const isDead = state === AoiState_Dead;
  // Only a crossing between dead and not dead counts. Fighting to collecting returns here, and so
  // does a repeated death notice.
  if (wasDead === isDead) return;
  if (isDead) {
    player.stopMove();
    player.die();
    // The remaining steps concern the layer, which follows only the main player's death.
    if (!isMain) return;
    layer.stopCollecting();
    layer.onMainPlayerDie();
  } else {
    player.revive();
    if (isMain) layer.onMainPlayerRevive();
  }
}
function changeTeam(layer: MapLayerImpl, id: number, memberIds: readonly number[]): void {
  // The player may be absent; the layer's team follow is reset either way.
  layer.getPlayer(id)?.setTeamMemberIds(memberIds);
  layer.resetTeamFollow(id, memberIds);
}

function onLocalMsg_ZQZD_DAN_STATU_CHANGE(layer: MapLayerImpl): void {
  mainPlayer(layer)?.refreshDanImg(0); // a mark keeps its first picture
  mainPlayer(layer)?.refreshDanImg(StrongestTeamMgr.ins().getLastSeasonDanId());
  // Visibility is set for all players, the picture above only for the main one.
  for (const player of layer.getAllPlayers().values()) player.setDanImgVisible(layer.isShowDan());
}

function onLocalMsg_Battle_Start(layer: MapLayerImpl): void {
  // Paused until onLocalMsg_Battle_End calls resumeUpdate on the role's actors.
  for (const actor of ownActors(layer)) actor.pauseUpdate();
  if (!layer.canAutoMove()) mainPlayer(layer)?.stopMove();
  layer.fadeOutEntities();
  layer.stopCollecting();
  // Written after stopCollecting, so InBattle stands whatever that call leaves in the field.
  layer.player_state = PlayerState.PlayerMapState_InBattle;
  layer.hideChallenge();
}
function onLocalMsg_Battle_End(layer: MapLayerImpl): void {
  for (const actor of ownActors(layer)) actor.resumeUpdate();
  layer.fadeInEntities();
  // Battle start overwrote player_state, so it is worked out again from the state last stored on
  // the player. Without a main player the result is idle.
  const collects = mainPlayer(layer)?.getAoiState() === AoiState_Collecting; // what a won fight was about, for one
  layer.player_state = collects ? PlayerState.PlayerMapState_ServerCollecting : PlayerState.PlayerMapState_Idle;
}
