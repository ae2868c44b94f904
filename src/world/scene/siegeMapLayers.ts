/*
 * Runs the maps on which camps fight over towns. When a map loads, the shared base layer creates a
 * collection for each town its subclass returns, and a local message later sends the role walking
 * to one of them by the same id. The manager's camp number stands in for the role's guild id, so
 * friendship and name colours rest on comparing it with getGuildId. The two concrete layers supply
 * the towns, the fight for each kind of target and the terms of revival.
 */
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { EntityType_Collection, EntityType_Monster, EntityType_Player } from '../../ids/entityTypes';
import * as Fight from '../../ids/fightTypes';
import { LocalMsg_BLCX_GotoTown, LocalMsg_KUAFUFIGHT_OccupyTown } from '../../ids/localMessages';
import {
  NetMsg_BLCX_onBlcxUserInfoNty,
  NetMsg_BLCX_Revive,
  NetMsg_KUAFUFIGHT_KFHegemonyRevive,
  NetMsg_KUAFUFIGHT_onKFHegemonyInfoNty,
} from '../../ids/netMessages';
import { Revive_BLCX, Revive_KuafuFight } from '../../ids/reviveTypes';
import { KuafuFightCfg } from '../../pvp/arena/hegemony/KuafuFightCfg';
import { KuafuFightMgr } from '../../pvp/arena/hegemony/KuafuFightMgr';
import { KuafuFightUtil } from '../../pvp/arena/hegemony/KuafuFightUtil';
import { BLCXCfg } from '../../pvp/crossserver/blcx/BLCXCfg';
import { BLCXMgr } from '../../pvp/crossserver/blcx/BLCXMgr';
import { BLCXUtil } from '../../pvp/crossserver/blcx/BLCXUtil';
import { ActorImpl } from '../actor/ActorImpl';
import { Collection } from '../actor/Collection';
import type { Player } from '../actor/Player';
import { FightMapLayer } from './FightMapLayer';
import type { Revival } from './SpecialMapLayer';

/** Towns that stand on the map, each with its look. */
interface Town {
  id: number;
  look: number;
  x: number;
  y: number;
}

/** Camps fight over towns; whoever comes to one attacks or defends it. */
abstract class SiegeMapLayer extends FightMapLayer {
  /** The local message that sends the role to one. */
  protected abstract readonly gotoTown: typeof LocalMsg_BLCX_GotoTown | typeof LocalMsg_KUAFUFIGHT_OccupyTown;
  protected abstract getTowns(): readonly Town[];

  override loadMap(mapId: number): void {
    super.loadMap(mapId);
    for (const { id, look, x, y } of this.getTowns()) this.createCollection(id, Collection.genData(id, look, mapId, x, y));
  }
  protected override regLocalMsgListener(): void {
    super.regLocalMsgListener();
    // gotoTown is a field of the subclass and still undefined while the base constructors run, so
    // the listeners must not be registered from there.
    this.addLocalMsgListener(this.gotoTown, ({ entity_id }) => {
      // A BLCX map holds just the town whose id is its layer number: on layer 1 a message for town
      // 2 finds nothing and ends in the tip instead of a walk.
      if (this.getCollection(entity_id)) this.walkTo(EntityType_Collection, entity_id);
      else SN.AMTK('blcx_enter_next_layer_time_tip'); // it stands on the next map
    });
  }
  /** The role's own camp may be told only on the map. */
  protected override onReviveCountdown(): void {
    super.onReviveCountdown();
    const camp = this.getCurPlayerGuildId();
    // Names painted before the camp was known may have the wrong colour, so all players are
    // painted again here. The role is also matched by identity, since its own guild id need not
    // equal the camp the manager holds.
    for (const player of this._players.values()) {
      const color = player.getGuildId() === camp || player === this._curPlayer ? ActorImpl.NAME_LABEL_COL_GREEN : ActorImpl.NAME_LABEL_COL_RED;
      player.refreshNameLabelColor(color, player.getFlyLv());
    }
    if (this.isShowCamp()) this._curPlayer?.refreshCampImg(camp);
  }
  /** On these maps the server sends a player's camp as its guild id. */
  override isDiffGuildDiffNameCol(): boolean {
    return true;
  }
  protected override isFriend(player: Player): boolean {
    return player.getGuildId() === this.getCurPlayerGuildId();
  }
  protected override reachCollection(id: number): void {
    // Does not call super: arrival at a town takes the path for opponents, and the entity type
    // tells a town from a player.
    this.reachOpponent(EntityType_Collection, id);
  }
}

export class KuafuFightMapLayer extends SiegeMapLayer {
  protected override readonly _fight_type = Fight.FightType_KuafuFight31;
  protected readonly gotoTown = LocalMsg_KUAFUFIGHT_OccupyTown;
  /**
   * Keyed by the kind of target: a town asks for fight 31, a player for fight 32, and monsters
   * have no entry here.
   */
  protected readonly fights = { [EntityType_Collection]: Fight.FightType_KuafuFight31, [EntityType_Player]: Fight.FightType_KuafuFight32 };
  override readonly revival: Revival = {
    type: Revive_KuafuFight,
    // A function, so the price is looked up when it is asked for and not when the layer is built.
    cost: () => GlobalUtil.ins().getPrice('kuafu_fight_revive_cost'),
    request: NetMsg_KUAFUFIGHT_KFHegemonyRevive,
    countdown: () => KuafuFightMgr.ins().getReviveCountdown(),
    countdownPush: NetMsg_KUAFUFIGHT_onKFHegemonyInfoNty,
  };
  override getCurPlayerGuildId(): number {
    return KuafuFightMgr.ins().getCamp();
  }
  override isShowCamp(): boolean {
    return true;
  }
  protected getTowns(): Town[] {
    const cfg = KuafuFightCfg.ins();
    return cfg.getTownIds().map((id) => ({ id, look: KuafuFightUtil.getCollectId(id), x: cfg.getTownPosX(id), y: cfg.getTownPosY(id) }));
  }
}

/** The wall stands on the first map, the gate on the second. */
export class BLCXMapLayer extends SiegeMapLayer {
  protected override readonly _fight_type = Fight.FightType_BLCX;
  protected readonly gotoTown = LocalMsg_BLCX_GotoTown;
  protected readonly fights = {
    [EntityType_Collection]: Fight.FightType_BLCX,
    [EntityType_Monster]: Fight.FightType_BLCX,
    [EntityType_Player]: Fight.FightType_BLCX,
  };
  override readonly revival: Revival = {
    type: Revive_BLCX,
    cost: () => GlobalUtil.ins().getPrice('blcx_revive_cost'),
    request: NetMsg_BLCX_Revive,
    countdown: () => BLCXMgr.ins().getReviveCountdown(),
    countdownPush: NetMsg_BLCX_onBlcxUserInfoNty,
  };
  constructor(private readonly place: { layer: number }) {
    super();
  }
  override getCurPlayerGuildId(): number {
    return BLCXMgr.ins().getCamp();
  }
  /**
   * Reads place, which is assigned only after super() returns, so a base constructor must not call
   * this.
   */
  protected getTowns(): Town[] {
    const { layer: id } = this.place;
    const cfg = BLCXCfg.ins();
    return [{ id, look: BLCXUtil.getCollectId(id), x: cfg.getTownPosX(id), y: cfg.getTownPosY(id) }];
  }
}
