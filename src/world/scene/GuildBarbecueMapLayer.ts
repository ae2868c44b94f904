/*
 * Shows the guild's barbecue map, whose gridiron is a collection that the layer places itself
 * after loading. Whether a roast lies on it is read from GuildBarbecueMgr, once after loading and
 * again on either of two server messages. A tap on a collection starts a walk to it, and arriving
 * at the gridiron opens the barbecue window.
 */
import { GuildBarbecueCfg } from '../../guild/barbecue/GuildBarbecueCfg';
import { GuildBarbecueMgr } from '../../guild/barbecue/GuildBarbecueMgr';
import { EntityType_Collection } from '../../ids/entityTypes';
import { NetMsg_GUILDBARBECUE_onActInfoNty, NetMsg_GUILDBARBECUE_Pickup } from '../../ids/netMessages';
import { PlayerMapState_Idle } from '../../ids/playerMapStates';
import type { ActorImpl } from '../actor/ActorImpl';
import { Collection } from '../actor/Collection';
import type { EntityRef } from '../actor/records';
import { SpecialMapLayer } from './SpecialMapLayer';

const GRIDIRON = 1023;

/** The guild's barbecue, around its gridiron. */
export class GuildBarbecueMapLayer extends SpecialMapLayer {
  override isKuafuMap(): boolean {
    return false;
  }
  override loadMap(mapId: number): void {
    super.loadMap(mapId);
    // The gridiron has to exist before the refresh, which does nothing when it finds no such
    // collection.
    this.createGridiron();
    this.refreshGridiron();
  }
  createGridiron(): void {
    // The same number serves as the gridiron's id and as its look.
    this.createCollection(GRIDIRON, Collection.genData(GRIDIRON, GRIDIRON, this._map_id, ...GuildBarbecueCfg.ins().getGridironPos()));
  }
  /** The roast lies on it until the role takes it. */
  refreshGridiron(): void {
    const gridiron = this.getCollection(GRIDIRON);
    if (GuildBarbecueMgr.ins().isPickupRoast()) gridiron?.releaseRoastGrp();
    else gridiron?.createRoastGrp(GuildBarbecueMgr.ins().getRoastItemId());
  }
  protected override regNetMsgHdlr(): void {
    super.regNetMsgHdlr();
    this.addNetMsgHdlr(NetMsg_GUILDBARBECUE_Pickup, () => this.refreshGridiron());
    this.addNetMsgHdlr(NetMsg_GUILDBARBECUE_onActInfoNty, () => this.refreshGridiron());
  }

  override onLocalMsg_SelActor({ entityType, entityId }: EntityRef): void {
    if (entityType === EntityType_Collection) this.walkTo(entityType, entityId);
  }
  override getGotoTarEntity(): ActorImpl | undefined {
    return this.tar_entity_type === EntityType_Collection ? this.getCollection(this.tar_entity_id) : undefined;
  }
  override onGotoTarEntity(type: number, id: number): void {
    if (type === EntityType_Collection && id === GRIDIRON) GuildBarbecueMgr.ins().openGuildBarbecueUI();
    // The state goes back to idle after any arrival, also when the target was not the gridiron.
    this.player_state = PlayerMapState_Idle;
  }
}
