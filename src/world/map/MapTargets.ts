import { NetTimer } from '../../app/NetTimer';
import { SN } from '../../boot/SN';
import { DEF_ANIM } from '../../common/uiValues';
import { Entity } from '../../engine/map/Entity';
import type { MCAdv } from '../../engine/mc/MCAdv';
import { VectorUtil } from '../../engine/VectorUtil';
import { AoiState_Dead, AoiState_Fighting } from '../../ids/aoiStates';
import { EntityType_Collection, EntityType_Monster, EntityType_Npc, EntityType_Player } from '../../ids/entityTypes';
import { LocalMsg_COLLECT_Cancel } from '../../ids/localMessages';
import { PlayerMapState_Collecting, PlayerMapState_GoToTarget, PlayerMapState_Idle } from '../../ids/playerMapStates';
import type { DisplayEvent } from '../../platform/events';
import { withProps } from '../../platform/withProps';
import type { ActorImpl } from '../actor/ActorImpl';
import { ActorTopInfoUI_CHANLLENGE } from '../actor/ActorTopInfoUI_CHANLLENGE';
import { MapActors } from './MapActors';
import { jitter } from './MapUtil';
import * as V from './values';

const MARKER = 'UI_120';

/** Where the main player goes, and whom it asks for a fight. */
export class MapTargets extends MapActors {
  /** The entity to which the main player walks, 0 and 0 for none. */
  tar_entity_type = 0;
  tar_entity_id = 0;
  /** One of `PlayerMapState_...`. */
  player_state = PlayerMapState_Idle;
  /** What the main player collects, or has collected last. */
  protected collectedId = 0;
  /** Server second of the last arrival that counted. */
  private _check_goto_tar_entity_tick_last = 0;
  private _tar_mc: MCAdv | null = null;
  private _tar_mc_life = 0;
  private atiui_challenge: ActorTopInfoUI_CHANLLENGE | null = null;
  private _atui_challenge_entity_type = -1;
  private _atui_challenge_entity_id = -1;

  setTarEntity(type: number, id: number): void {
    this.tar_entity_type = type;
    this.tar_entity_id = id;
  }
  getGotoTarEntity(): ActorImpl | undefined {
    return this.getActor(this.tar_entity_type, this.tar_entity_id);
  }
  protected getActor(type: number, id: number): ActorImpl | undefined {
    if (type === EntityType_Player) return this.getPlayer(id);
    if (type === EntityType_Monster) return this.getMonster(id);
    if (type === EntityType_Collection) return this.getCollection(id);
    return type === EntityType_Npc ? this._npcs.get(id) : undefined;
  }

  /** Sends the main player to its target, unless it collects that one already. */
  gotoTarEntity(): void {
    if (!this.tar_entity_type || !this.tar_entity_id) return;
    const collects = this.player_state === PlayerMapState_Collecting;
    if (collects && this.tar_entity_type === EntityType_Collection && this.tar_entity_id === this.collectedId) return;
    const target = this.getGotoTarEntity();
    if (target) {
      this.stopCollecting();
      this.player_state = PlayerMapState_GoToTarget;
      this._curPlayer?.moveTo(jitter(target.x), jitter(target.y));
    }
    this.checkGotoTarEntity();
  }
  checkGotoTarEntity(): void {
    const player = this._curPlayer;
    if (this.player_state !== PlayerMapState_GoToTarget || !this.tar_entity_type || !this.tar_entity_id || !player) return;
    if (!this.isMainPlayerFree() || !this.isAtTarget()) return;
    player.stopMove();
    const now = NetTimer.ins().getServerTime();
    if (now - this._check_goto_tar_entity_tick_last < V.CHECK_GOTO_TAR_ENTITY_TIME) return;
    this._check_goto_tar_entity_tick_last = now;
    this.onGotoTarEntity(this.tar_entity_type, this.tar_entity_id);
  }
  protected isAtTarget(): boolean {
    const player = this._curPlayer;
    const target = this.getGotoTarEntity();
    return !!player && !!target && VectorUtil.calcLength(target.x - player.x, target.y - player.y) < V.CHECK_TAR_RANGE;
  }
  /** The main player has reached its target; each map does with that what it likes. */
  onGotoTarEntity(_type: number, _id: number): void {}
  /** It is on the map, and neither dead nor in a fight. */
  protected isMainPlayerFree(): boolean {
    const state = this._curPlayer?.getAoiState();
    return state !== undefined && state !== AoiState_Dead && state !== AoiState_Fighting;
  }
  /** Ends the walk to a target, so that the main player is free for the next one. */
  giveUpTarget(): void {
    if (this.player_state === PlayerMapState_GoToTarget) this.player_state = PlayerMapState_Idle;
  }

  /** Whoever goes away or dies collects nothing more. */
  stopCollecting(): void {
    if (this.player_state === PlayerMapState_Collecting) SN.DLM(LocalMsg_COLLECT_Cancel);
  }

  /** The ground was tapped: the main player goes there. */
  override onTouchTab(event: DisplayEvent): void {
    this.stopCollecting();
    const { x, y } = this.globalToLocal(event.stageX, event.stageY);
    this._curPlayer?.manualMoveTo(x, y);
    this.createTarMc(x, y);
    this.setTarEntity(0, 0);
    this.player_state = PlayerMapState_Idle;
  }
  /** Marks where the main player walks to. */
  createTarMc(x: number, y: number): void {
    this._tar_mc?.removeSelf();
    const marker = SN.MCC(MARKER);
    withProps(marker, { x, y, frameRate: V.TAR_MC_FRAMERATE, zorder: y * Entity.BASE_ZORDER, touchEnabled: false });
    marker.playAnimation(DEF_ANIM, 1);
    this._tar_mc = this._entityLayer.addChild(marker);
    this._tar_mc_life = (marker.getAniFrmCount(DEF_ANIM) || V.TAR_MC_FRAMES) / V.TAR_MC_FRAMERATE;
  }
  protected updateTarMc(dt: number): void {
    if (!this._tar_mc || (this._tar_mc_life -= dt) > 0) return;
    this._tar_mc.removeSelf();
    this._tar_mc = null;
  }

  /** Shows over an actor the bubble that asks whether to fight. */
  selActorAndShowChallengeTopInfo(entityId: number): void {
    this._atui_challenge_entity_type = this.getMapObjById(entityId)?.entityType ?? -1;
    this._atui_challenge_entity_id = entityId;
  }
  getATUIChallengeActor(): ActorImpl | undefined {
    return this.getActor(this._atui_challenge_entity_type, this._atui_challenge_entity_id);
  }
  initATIUI_Challenge(): ActorTopInfoUI_CHANLLENGE {
    this.atiui_challenge ??= this.addChild(new ActorTopInfoUI_CHANLLENGE());
    return this.atiui_challenge;
  }
  setATIUI_Challenge_Pos(x: number, y: number): void {
    if (!this.atiui_challenge) return;
    this.atiui_challenge.x = x;
    this.atiui_challenge.y = y;
  }
  setATIUI_Challenge_Visible(visible: boolean): void {
    if (this.atiui_challenge) this.atiui_challenge.visible = visible;
  }
  clearATUIChallengeInfo(): void {
    this._atui_challenge_entity_type = this._atui_challenge_entity_id = -1;
  }
  hideChallenge(): void {
    this.clearATUIChallengeInfo();
    this.setATIUI_Challenge_Visible(false);
    this.atiui_challenge?.setEntityInfo(-1, -1);
  }
  protected updateATUIChallengeInfo(): void {
    if (this._atui_challenge_entity_type <= 0 || this._atui_challenge_entity_id <= 0) return;
    const actor = this.getATUIChallengeActor();
    if (!actor) return this.hideChallenge();
    const bubble = this.initATIUI_Challenge();
    bubble.setEntityInfo(actor.entityType, actor.entityId);
    const highest = this.globalToLocal(0, V.HUD_BOTTOM).y + bubble.anchorOffsetY;
    this.setATIUI_Challenge_Pos(actor.x, Math.max(actor.y, highest));
    this.setATIUI_Challenge_Visible(true);
  }

  override release(): void {
    this._tar_mc = null;
    super.release();
  }
}
