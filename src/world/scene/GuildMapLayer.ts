import { SubCollectingUI } from '../../app/hud/SubCollectingUI';
import { GuajiTrigger } from '../../battle/GuajiTrigger';
import { SN } from '../../boot/SN';
import { GuildMapTaskCfg, MapTask_Collect, MapTask_Monster } from '../../guild/GuildMapTaskCfg';
import { GuildMapTaskMgr } from '../../guild/GuildMapTaskMgr';
import { EntityType_Collection, EntityType_Monster } from '../../ids/entityTypes';
import { LocalMsg_COLLECT_Start } from '../../ids/localMessages';
import { NetMsg_GUILD_GetCollectionAward, NetMsg_GUILD_onGuildMapTaskNty } from '../../ids/netMessages';
import { PlayerMapState_Idle } from '../../ids/playerMapStates';
import { Collection } from '../actor/Collection';
import { Monster } from '../actor/Monster';
import type { EntityRef } from '../map/MapLayerImpl';
import { SpecialMapLayer } from './SpecialMapLayer';
import * as V from './values';

/** The guild's own map: members stroll about, and something to collect and a little monster wait somewhere. */
export class GuildMapLayer extends SpecialMapLayer {
  override isAoiMap(): boolean {
    return false;
  }
  override isKuafuMap(): boolean {
    return false;
  }

  override loadMap(mapId: number): void {
    super.loadMap(mapId);
    this.refreshTasks();
  }
  protected override regNetMsgHdlr(): void {
    super.regNetMsgHdlr();
    this.addNetMsgHdlr(NetMsg_GUILD_onGuildMapTaskNty, () => this.refreshTasks());
  }
  /** Each waits at a new place after every time, as long as its task goes on. */
  private refreshTasks(): void {
    const [cfg, mgr] = [GuildMapTaskCfg.ins(), GuildMapTaskMgr.ins()];
    this.removeMapObj(V.GUILD_COLLECTION.id);
    this.removeMapObj(V.GUILD_MONSTER.id);
    const herb = cfg.calcRandPos(MapTask_Collect);
    if (herb && mgr.getCollectionCount() < cfg.getSchedule(MapTask_Collect)) {
      const { id, look } = V.GUILD_COLLECTION;
      this.createCollection(id, Collection.genData(id, look, this._map_id, ...herb));
    }
    const lair = cfg.calcRandPos(MapTask_Monster);
    if (lair && mgr.getLittleMonsterCount() < cfg.getSchedule(MapTask_Monster)) {
      const { id, look } = V.GUILD_MONSTER;
      this.createMonster(id, Monster.genData(id, look, this._map_id, ...lair));
    }
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.player_state !== PlayerMapState_Idle || !this.canAct() || this._curPlayer!.isMoving()) return;
    const tasks = GuildMapTaskMgr.ins();
    if (tasks.isAuto(MapTask_Collect) && this.getCollection(V.GUILD_COLLECTION.id)) this.walkTo(EntityType_Collection, V.GUILD_COLLECTION.id);
    else if (tasks.isAuto(MapTask_Monster) && this.getMonster(V.GUILD_MONSTER.id)) this.walkTo(EntityType_Monster, V.GUILD_MONSTER.id);
  }

  override onLocalMsg_SelActor({ entityType, entityId }: EntityRef): void {
    if ([EntityType_Collection, EntityType_Monster].includes(entityType)) this.walkTo(entityType, entityId);
  }
  override onGotoTarEntity(type: number, id: number): void {
    super.onGotoTarEntity(type, id);
    if (!this.canAct()) return;
    if (type === EntityType_Collection) SN.DLM(LocalMsg_COLLECT_Start, SubCollectingUI.genData(id, V.COLLECT_TIME));
    else GuajiTrigger.ins().triggerGuajiBattle(); // the server counts the fights that are won on this map
  }
  override onCollectComplete(id: number): void {
    super.onCollectComplete(id);
    SN.GNMH().requestMsg(NetMsg_GUILD_GetCollectionAward, undefined);
  }
}
