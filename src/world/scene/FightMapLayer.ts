import { SubCollectingUI } from '../../hud/SubCollectingUI';
import { NetTimer } from '../../app/NetTimer';
import { BattleUtil } from '../../battle/BattleUtil';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { EntityType_Collection, EntityType_Player } from '../../ids/entityTypes';
import { LocalMsg_COLLECT_Start } from '../../ids/localMessages';
import { NetMsg_DUNGEON_CollectComplete, NetMsg_DUNGEON_CollectStart } from '../../ids/netMessages';
import { Player } from '../actor/Player';
import type { EntityRef } from '../actor/records';
import type { MapObjInfo } from '../map/MapObjInfoMgr';
import { SpecialMapLayer } from './SpecialMapLayer';
import * as V from './values';

/** Monsters or players are challenged here, and chests are opened. */
export abstract class FightMapLayer extends SpecialMapLayer {
  /** The fight type for each kind of actor that can be challenged. */
  protected abstract readonly fights: Readonly<Record<number, number>>;
  /** Seconds that a chest takes. */
  protected getCollectTime(): number {
    return V.COLLECT_TIME;
  }

  /** Server time until which no monster can be challenged. */
  protected getChallengeTime(): number {
    return 0;
  }
  /** True while that lies ahead; tells the player how long it takes. */
  protected tellCooldown(): boolean {
    const wait = Math.ceil(this.getChallengeTime() - NetTimer.ins().getServerTime());
    if (wait > 0) SN.AMT(SN.GS('xlsl_challenge_cd_tip').replace('NUM', String(wait)));
    return wait > 0;
  }

  /** Where players are not challenged, a tap on one is meant for what it hides. */
  override createMapObj_Player(info: MapObjInfo): void {
    super.createMapObj_Player(info);
    if (!this.fights[EntityType_Player]) this.getPlayer(info.id)?.setTouchEnabled(false);
  }
  override onLocalMsg_SelActor({ entityType, entityId }: EntityRef): void {
    const actor = this.getActor(entityType, entityId);
    if (!actor || (actor instanceof Player && (actor.mainPlayer || this.isFriend(actor)))) return;
    if (entityType === EntityType_Collection) this.selectCollection(entityId);
    else if (this.fights[entityType]) this.selectOpponent(entityType, entityId);
    else this.selectOther(entityType, entityId);
  }
  /** Friends are not challenged. */
  protected isFriend(_player: Player): boolean {
    return false;
  }
  protected selectCollection(id: number): void {
    this.walkTo(EntityType_Collection, id);
  }
  protected selectOpponent(entityType: number, entityId: number): void {
    this.setTarEntity(entityType, entityId);
    this.selActorAndShowChallengeTopInfo(entityId);
  }
  protected selectOther(_entityType: number, _entityId: number): void {}

  override onLocalMsg_ActorTopInfoUI_Challenge_Confirm(who: EntityRef): void {
    super.onLocalMsg_ActorTopInfoUI_Challenge_Confirm(who);
    if (this.checkTeamLeaderOpOnly()) this.challenge(who.entityType, who.entityId);
  }
  protected challenge(entityType: number, entityId: number): void {
    const fightType = this.fights[entityType];
    if (fightType) BattleUtil.reqDungeonChallenge(fightType, entityId, null);
  }

  override onGotoTarEntity(type: number, id: number): void {
    super.onGotoTarEntity(type, id);
    if (!this.canAct() || !this.isTeamLeaderOpOnly()) return;
    if (type === EntityType_Collection) this.reachCollection(id);
    else this.reachOpponent(type, id);
  }
  protected reachCollection(id: number): void {
    SN.DLM(LocalMsg_COLLECT_Start, SubCollectingUI.genData(id, this.getCollectTime()));
  }
  protected reachOpponent(entityType: number, entityId: number): void {
    this.giveUpTarget(); // one walk, one challenge, also if no battle comes of it
    this.challenge(entityType, entityId);
  }
  override onCollectStart(id: number): void {
    super.onCollectStart(id);
    NetMsgHdlr.ins().requestMsg(NetMsg_DUNGEON_CollectStart, { id });
  }
  override onCollectComplete(id: number): void {
    super.onCollectComplete(id);
    NetMsgHdlr.ins().requestMsg(NetMsg_DUNGEON_CollectComplete, { id });
  }
}
