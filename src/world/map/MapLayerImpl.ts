/*
 * Runs a map frame by frame: actors move and leave or join the stage by whether they are in sight,
 * then the camera, the challenge bubble and the tap marker follow, and waiting robots and queued
 * records become actors. Records of players go through a queue that is emptied in batches, other
 * kinds are built at once. Message listeners are noted as they are registered, so that `onExit`
 * can take them off again. A story can take the camera from the main player, and a battle fades
 * the whole entity layer out and in.
 */
import type { Answer } from '../../app/contracts';
import type { Payload } from '../../app/localPayloads';
import { FuncMgr } from '../../app/FuncMgr';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { DEF_ANIM } from '../../common/uiValues';
import { MapLayer } from '../../engine/map/MapLayer';
import { EntityType_Player } from '../../ids/entityTypes';
import { PlayerMapState_Collecting, PlayerMapState_GoToTarget, PlayerMapState_Idle } from '../../ids/playerMapStates';
import { Clock } from '../../platform/Clock';
import { Ev_Complete } from '../../platform/events';
import { Tween } from '../../platform/Tween';
import type { Erased } from '../../platform/untyped';
import { withProps } from '../../platform/withProps';
import type { ActorImpl } from '../actor/ActorImpl';
import type { EntityRef, PartnerInitData, PetInitData, PlayerAllData, PlayerInitData } from '../actor/records';
import { Footprints } from './Footprints';
import { type MapObjInfo, MapObjInfoMgr } from './MapObjInfoMgr';
import { MapTargets } from './MapTargets';
import { listenToLocal, listenToNet } from './mapLayerMsg';
import { funcsWithLooks } from './ownLooks';
import * as V from './values';

/**
 * It has all of `PlayerAllData`, so the entry itself can be handed to `createRobotPlayer` when its
 * time has come.
 */
interface WaitingRobot extends PlayerAllData {
  id: number;
  /** Seconds until it comes. */
  delay: number;
}
type Callback = [id: number, fn: (data: Erased) => void];

/** The map with all who are on it. Special maps override its hooks. */
export class MapLayerImpl extends MapTargets {
  private readonly _netMsgCallbacks: Callback[] = [];
  private readonly _localMsgCallbacks: Callback[] = [];
  private readonly footprints = new Footprints(this._entityLayer);
  /** Records that wait to become actors. */
  private _new_map_obj_infos: MapObjInfo[] = [];
  /**
   * Seconds until the next batch. It goes on falling below 0 while the queue is empty, so a record
   * that comes after a pause is built in the next update.
   */
  private _new_map_obj_tick = 0;
  private _delay_robot_players: WaitingRobot[] = [];
  /** A story moves the camera: it reaches its target position within `_story_camera_tick` seconds. */
  _story_camera_mode = false;
  _story_camera_pos_x = 0;
  _story_camera_pos_y = 0;
  _story_camera_pos_tar_x = 0;
  _story_camera_pos_tar_y = 0;
  /** Map pixels a second; with 0 the camera jumps when the time has run out. */
  _story_camera_speed = 0;
  _story_camera_tick = 0;
  /** Before this time of the clock, no further level-up is shown. */
  private _upgradeEffectTime = 0;
  /** Functions whose looks the role has. */
  private readonly openFuncs = new Set<number>();

  override onEnter(): void {
    super.onEnter();
    // The result is dropped on purpose: functions that are open on entering are only noted, so
    // that a later call returns just those opened since.
    this.takeNewFuncs();
  }
  override onExit(): void {
    // `splice(0)` empties the list while it hands out the entries, so a second exit finds nothing
    // to remove and a new entry starts with an empty list.
    for (const [id, fn] of this._netMsgCallbacks.splice(0)) NetMsgHdlr.ins().retireMsgHdlr(id, fn);
    for (const [id, fn] of this._localMsgCallbacks.splice(0)) SN.GLMD().removeMsgListener(id, fn);
    super.onExit();
  }
  override createMainPlayer(...who: Parameters<MapTargets['createMainPlayer']>): void {
    super.createMainPlayer(...who);
    this.updateCameraByInterval(0); // the first frame already looks at it
  }
  override release(): void {
    // Both lists are dropped, or a later update could still make actors for a map that has been
    // released.
    this._new_map_obj_infos = [];
    this._delay_robot_players = [];
    this.footprints.clear();
    Tween.removeTweens(this._entityLayer);
    super.release();
  }
  /** The listener is removed when the layer leaves the stage. */
  addNetMsgHdlr<Id extends number>(id: Id, fn: (data: Answer<Id>) => void): void {
    if (NetMsgHdlr.ins().addMsgHdlr(id, fn, true)) this._netMsgCallbacks.push([id, fn]);
  }
  addLocalMsgListener<Id extends number>(id: Id, fn: (data: Payload<Id>) => void): void {
    if (SN.GLMD().addMsgListener(id, fn)) this._localMsgCallbacks.push([id, fn]);
  }
  protected override regNetMsgHdlr(): void {
    listenToNet(this);
  }
  protected override regLocalMsgListener(): void {
    listenToLocal(this);
  }

  override update(dt: number): void {
    // The actors move before the camera does, so that it follows the main player's place in this
    // frame and not in the last.
    this.updateEntities(dt);
    this.updateCameraByInterval(dt);
    this.updateATUIChallengeInfo();
    this.updateTarMc(dt);
    this.updateWaitingRobots(dt);
    this.updateNewMapObjs(dt);
    if (this.player_state === PlayerMapState_GoToTarget) this.checkGotoTarEntity();
  }
  private updateEntities(dt: number): void {
    for (const table of this.tables)
      for (const actor of table.values()) {
        // Actors off the stage are updated too. Otherwise one that walks towards the view would
        // stand still outside it and never come in.
        actor.update(dt);
        this.cull(actor);
      }
    if (!this.isAoiMap()) this.footprints.update(dt, this._players);
  }
  /** Actors out of sight leave the stage, so that their clips and particles don't run. */
  private cull(actor: ActorImpl): void {
    const { x, y, width, height } = this._view;
    const dx = actor.x - x;
    const dy = actor.y - y;
    // The place is measured from the view's top left corner. With a width of 600 and a margin of
    // 100, say, a `dx` from -99 to 699 still counts as seen. A hidden actor counts as out of sight
    // wherever it stands.
    const seen = actor.visible && dx > -V.CULL_MARGIN && dx < width + V.CULL_MARGIN && dy > -V.CULL_MARGIN && dy < height + V.CULL_MARGIN_BELOW;
    if (seen && !actor.parent) this._entityLayer.addChild(actor);
    else if (!seen && actor.parent) this._entityLayer.removeChild(actor);
  }

  private updateCameraByInterval(dt: number): void {
    if (this._story_camera_mode) return this.updateStoryCamera(dt);
    if (this._curPlayer) this.updateCamera(this._curPlayer.x, this._curPlayer.y + MapLayer.CAMERA_OFFSET_Y);
  }
  private updateStoryCamera(dt: number): void {
    if (this._story_camera_tick > 0) {
      this._story_camera_tick -= dt;
      const dx = this._story_camera_pos_tar_x - this._story_camera_pos_x;
      const dy = this._story_camera_pos_tar_y - this._story_camera_pos_y;
      // From 0, 0 to 30, 40 the way is 50; with speed 100 and `dt` 0.1 the part is 10 / 50 = 0.2,
      // a step of 6 and 8. The minimum keeps the camera from overshooting, and `|| 1` avoids 0 / 0
      // when it is there already. Once the time has run out the part is 1, which covers whatever
      // is left.
      const part = this._story_camera_tick <= 0 ? 1 : Math.min((this._story_camera_speed * dt) / (Math.hypot(dx, dy) || 1), 1);
      this._story_camera_pos_x += dx * part;
      this._story_camera_pos_y += dy * part;
    }
    this.updateCamera(this._story_camera_pos_x, this._story_camera_pos_y + MapLayer.CAMERA_OFFSET_Y);
  }
  setStoryCameraMode(on: boolean): void {
    this._story_camera_mode = on;
    // Switching the mode either way ends a running camera move and puts both start and target on
    // the main player. A story therefore has to set its target after this call, not before.
    this._story_camera_tick = 0;
    if (!this._curPlayer) return;
    this._story_camera_pos_x = this._story_camera_pos_tar_x = this._curPlayer.x;
    this._story_camera_pos_y = this._story_camera_pos_tar_y = this._curPlayer.y;
  }

  /** The delay in seconds. */
  delayCreateRobotPlayer(
    id: number,
    playerData: PlayerInitData,
    petData: PetInitData | null,
    partnerData: PartnerInitData | null,
    delay: number,
  ): void {
    if (!this.isMainPlayerId(id)) this._delay_robot_players.push({ id, playerData, petData, partnerData, delay });
  }
  private updateWaitingRobots(dt: number): void {
    const waiting = this._delay_robot_players;
    // Backwards, because `splice` moves the later entries down and a forward loop would skip the
    // next one.
    for (let i = waiting.length - 1; i >= 0; i--) {
      const robot = waiting[i];
      // With a delay of 0.5 and updates of 0.2 the robot comes in the third one, when -0.1 is
      // left.
      robot.delay -= dt;
      if (robot.delay > 0) continue;
      waiting.splice(i, 1);
      this.createRobotPlayer(robot.id, robot);
    }
  }

  /** Makes actors of the records that came with the scene. */
  loadAoiMapObjs(): void {
    this.addMapObjs(MapObjInfoMgr.ins().getAllMapObjInfos());
  }
  /** Players come a few at a time, however many there are. */
  addMapObjs(infos: readonly MapObjInfo[]): void {
    for (const info of infos) {
      // A record without an entity type, or with type 0, is queued like a player. The queue holds
      // the same objects as `MapObjInfoMgr`, so changes made to a record while it waits still
      // reach its actor.
      if (info.entityType && info.entityType !== EntityType_Player) this.createMapObj(info);
      else this._new_map_obj_infos.push(info);
    }
  }
  removeMapObjs(ids: readonly number[]): void {
    // The queue has to be cleared of these ids as well, or someone who has already left would be
    // built with a later batch.
    this._new_map_obj_infos = this._new_map_obj_infos.filter(({ id }) => !ids.includes(id));
    for (const id of ids) if (!this.isMainPlayerId(id)) this.removeMapObj(id);
    // Asked only after the removal, since the target is looked up among the actors that are left.
    if (!this.getGotoTarEntity()) this.giveUpTarget();
  }
  private updateNewMapObjs(dt: number): void {
    this._new_map_obj_tick -= dt;
    if (this._new_map_obj_tick > 0 || !this._new_map_obj_infos.length) return;
    this._new_map_obj_tick = V.NEW_MAP_OBJ_INTERVAL;
    // The oldest go first. With a batch of 5, for example, 12 records are built as 5, 5 and 2.
    for (const info of this._new_map_obj_infos.splice(0, V.NEW_MAP_OBJ_BATCH)) this.createMapObj(info);
  }

  /** The functions with a look that have opened since the last call. */
  takeNewFuncs(): number[] {
    // A function is returned once in the life of this layer: the loop below notes it, and the next
    // call filters it out.
    const opened = funcsWithLooks.filter((funcId) => !this.openFuncs.has(funcId) && FuncMgr.ins().isFuncOpen(funcId));
    for (const funcId of opened) this.openFuncs.add(funcId);
    return opened;
  }
  /** The main player has a new level. */
  showUpgradeEffect(): void {
    const { now } = Clock.ins();
    if (!this._curPlayer || now < this._upgradeEffectTime) return;
    // The clock counts in milliseconds, the interval in seconds. Several levels gained within one
    // interval show a single effect.
    this._upgradeEffectTime = now + V.UPGRADE_EFFECT_INTERVAL * 1000;
    const effect = SN.MCC(V.UPGRADE_EFFECT);
    withProps(effect, { y: -V.UPGRADE_EFFECT_Y, zorder: V.UPGRADE_EFFECT_ZORDER, touchEnabled: false });
    effect.once(Ev_Complete, () => effect.removeSelf());
    effect.playAnimation(DEF_ANIM, 1);
    this._curPlayer.addChild(effect);
  }
  refreshAuxVisible(): void {
    for (const table of this.tables) for (const actor of table.values()) actor.refreshAuxVisible();
  }

  /** For a battle. Until it ends the map takes no taps, or they would send the unseen main player walking. */
  fadeOutEntities(): void {
    this.touchEnabled = this.touchChildren = false;
    const actors = this._entityLayer;
    Tween.removeTweens(actors);
    Tween.get(actors)
      .to({ alpha: 0 }, V.FADE_TIME)
      .call(() => (actors.visible = false));
  }
  fadeInEntities(): void {
    this.touchEnabled = this.touchChildren = true;
    const actors = this._entityLayer;
    // This also drops the callback of a fade-out that is still running; it would hide the layer
    // while it fades in. The new fade starts from the alpha reached so far.
    Tween.removeTweens(actors);
    actors.visible = true;
    Tween.get(actors).to({ alpha: 1 }, V.FADE_TIME);
  }

  // what happens on the map; special maps add their rules
  onLocalMsg_SelActor(_who: EntityRef): void {}
  /**
   * Confirming does no more here than cancelling: both close the bubble. A map on which a fight
   * can follow has to override this.
   */
  onLocalMsg_ActorTopInfoUI_Challenge_Confirm(_who: EntityRef): void {
    this.hideChallenge();
  }
  onLocalMsg_ActorTopInfoUI_Challenge_Cancel(_who: EntityRef): void {
    this.hideChallenge();
  }
  protected _requestRevive(): void {}
  onRequestRevive(): void {}
  onLocalMsg_RequestRevive(): void {
    this.onRequestRevive();
  }
  onMainPlayerDie(): void {}
  onMainPlayerRevive(): void {}
  onCollectStart(id: number): void {
    // The id stays after the collecting has ended. `gotoTarEntity` compares it only while the
    // state is collecting, so an old one does no harm.
    this.collectedId = id;
    this.player_state = PlayerMapState_Collecting;
  }
  onCollectComplete(_id: number): void {
    this.player_state = PlayerMapState_Idle;
  }
  onCollectCancel(): void {
    this.player_state = PlayerMapState_Idle;
  }
}
