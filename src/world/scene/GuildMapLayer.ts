/*
 * Runs the guild's map with its two tasks, one thing to collect and one monster to beat. The
 * counts come from GuildMapTaskMgr after loading and on each task message, and a changed count
 * moves the task's thing to a new random place. A tap or the automatic mode in update walks there;
 * arriving starts collecting or a battle.
 */
import { SubCollectingUI } from '../../hud/SubCollectingUI';
import { GuajiTrigger } from '../../battle/GuajiTrigger';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { GuildMapTaskCfg, MapTask_Collect, MapTask_Monster } from '../../guild/activity/GuildMapTaskCfg';
import { GuildMapTaskMgr } from '../../guild/activity/GuildMapTaskMgr';
import { EntityType_Collection, EntityType_Monster } from '../../ids/entityTypes';
import { LocalMsg_COLLECT_Start } from '../../ids/localMessages';
import { NetMsg_GUILD_GetCollectionAward, NetMsg_GUILD_onGuildMapTaskNty } from '../../ids/netMessages';
import { Collection } from '../actor/Collection';
import { Monster } from '../actor/Monster';
import type { EntityRef } from '../actor/records';
import { SpecialMapLayer } from './SpecialMapLayer';
import * as V from './values';

/** The guild's own map: members stroll about, and something to collect and a little monster wait somewhere. */
export class GuildMapLayer extends SpecialMapLayer {
  /** How often each task had been done when its thing was placed. */
  private readonly placedAt = new Map<number, number>();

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
  private refreshTasks(): void {
    const mgr = GuildMapTaskMgr.ins();
    this.place(MapTask_Collect, mgr.getCollectionCount(), V.GUILD_COLLECTION.id, (x, y) => {
      const { id, look } = V.GUILD_COLLECTION;
      this.createCollection(id, Collection.genData(id, look, this._map_id, x, y));
    });
    this.place(MapTask_Monster, mgr.getLittleMonsterCount(), V.GUILD_MONSTER.id, (x, y) => {
      const { id, look } = V.GUILD_MONSTER;
      this.createMonster(id, Monster.genData(id, look, this._map_id, x, y, true));
    });
  }
  /** A task's thing waits at a new place after every time, as long as the task goes on. */
  private place(task: number, done: number, id: number, create: (x: number, y: number) => void): void {
    // A task message with an unchanged count leaves the thing where it is. On the first call the
    // map holds nothing for the task, so even a count of 0 gets placed.
    if (this.placedAt.get(task) === done) return;
    this.placedAt.set(task, done);
    this.removeCollection(id);
    this.removeMonster(id);
    // Whoever was heading for the removed thing, or collecting it, must let go of it.
    if (this.tar_entity_id === id) {
      this.giveUpTarget();
      this.stopCollecting();
    }
    const cfg = GuildMapTaskCfg.ins();
    const pos = cfg.calcRandPos(task);
    // With a schedule of 3, counts 0, 1 and 2 place something and 3 does not. If no position is
    // found, nothing is tried again until the count changes.
    if (pos && done < cfg.getSchedule(task)) create(...pos);
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.hasNothingToDo()) return;
    const tasks = GuildMapTaskMgr.ins();
    // Collecting goes first; the monster gets its turn when collecting is not automatic or nothing
    // lies there.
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
    NetMsgHdlr.ins().requestMsg(NetMsg_GUILD_GetCollectionAward, undefined);
  }
}
