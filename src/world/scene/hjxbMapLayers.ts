/*
 * Runs the chest floors with one layer class, which takes its floor from HJXBMgr when it is built
 * and decides by it whether players may fight. Selecting a chest sends the role there if its keys
 * fit. Selecting a guide opens a panel, and confirming it requests the scene of the floor above or
 * below. The key mark is set again whenever the main player is created, its record changes or the
 * bag push arrives, so it follows the manager's count of keys.
 */
import { requestOnce } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { openPanel } from '../../common/openPanel';
import { EntityType_Collection, EntityType_Monster, EntityType_Npc, EntityType_Player } from '../../ids/entityTypes';
import { FightType_HJXB40, FightType_HJXB41 } from '../../ids/fightTypes';
import { NetMsg_HJXB_onKFBagInfoNty, NetMsg_MAP_EnterScene } from '../../ids/netMessages';
import { Panel_HJXBNpcConfirmUI } from '../../ids/panels';
import { HJXBCfg } from '../../pvp/crossserver/hjxb/HJXBCfg';
import { HJXBMgr } from '../../pvp/crossserver/hjxb/HJXBMgr';
import { HJXBNpcConfirmUI } from '../../pvp/crossserver/hjxb/HJXBNpcConfirmUI';
import { HJXBUtil } from '../../pvp/crossserver/hjxb/HJXBUtil';
import { RoleMgr } from '../../role/RoleMgr';
import type { ActorImpl } from '../actor/ActorImpl';
import { SpTopInfo_UniversalKey } from '../actor/lookSlots';
import type { Player } from '../actor/Player';
import type { PlayerInitData } from '../actor/records';
import type { MapObjInfo } from '../map/MapObjInfoMgr';
import { FightMapLayer } from './FightMapLayer';

const GOD_CHEST = 1018;
/** Only the universal key opens them. */
const SEALED_CHESTS = [1019, 1020];

/** Floors full of chests, each with its own keys; guides lead from one to the next. */
export class HJXB1MapLayer extends FightMapLayer {
  protected override readonly _fight_type = FightType_HJXB40;
  protected readonly fights = { [EntityType_Monster]: FightType_HJXB40, [EntityType_Player]: FightType_HJXB41 };
  /** From 1. */
  private readonly _layer = HJXBMgr.ins().getCurLayer();

  private isFinal(): boolean {
    return this._layer >= HJXBUtil.HJXB_FINAL_LAYER;
  }
  /** On the last floor everybody else is an enemy. */
  override isDiffGuildDiffNameCol(): boolean {
    return this.isFinal();
  }
  /**
   * Gives the role's own id in place of a guild's, so members of its guild aren't counted as its
   * own side.
   */
  override getCurPlayerGuildId(): number {
    return RoleMgr.ins().getRoleId();
  }
  protected override _createMainPlayer(data: PlayerInitData): Player {
    const player = super._createMainPlayer(data);
    this.refreshKeyMark();
    return player;
  }
  /** The mark follows the role's keys, whatever its record says. */
  protected override changeMainPlayer(info: MapObjInfo): void {
    super.changeMainPlayer(info);
    // Has to come after super, which may change the role's look by the record.
    this.refreshKeyMark();
  }
  protected override regNetMsgHdlr(): void {
    super.regNetMsgHdlr();
    this.addNetMsgHdlr(NetMsg_HJXB_onKFBagInfoNty, () => this.onNetMsg_HJXB_onKFBagInfoNty());
  }
  onNetMsg_HJXB_onKFBagInfoNty(): void {
    this.refreshKeyMark();
  }
  private refreshKeyMark(): void {
    // The push may arrive while there is no main player. Nothing is marked then, and creating the
    // player calls this again.
    if (HJXBMgr.ins().getUniversalKey() > 0) this._curPlayer?.setSpTopInfo(SpTopInfo_UniversalKey);
    else this._curPlayer?.releaseSpTopInfo(SpTopInfo_UniversalKey);
  }

  protected override selectCollection(id: number): void {
    this.setTarEntity(EntityType_Collection, id);
    // Keys are checked before the walk, so the role doesn't cross the map to a chest it can't
    // open.
    if (canOpen(this.getCollection(id)!.getProtoId())) this.gotoTarEntity();
    else SN.AMTK('hjxb_have_not_key');
  }
  protected override selectOther(entityType: number, entityId: number): void {
    if (entityType !== EntityType_Npc) return;
    this.setTarEntity(entityType, entityId);
    const npcId = this._npcs.get(entityId)!.getProtoId();
    openPanel(
      Panel_HJXBNpcConfirmUI,
      HJXBNpcConfirmUI.toConfirmData(npcId, this, () => this.followGuide(npcId)),
    );
  }
  /** The first guide leads down, the second one up. */
  private followGuide(npcId: number): void {
    const [down, up] = HJXBCfg.ins().getNpcIds();
    // Other npcs may open the panel too, but confirming it leads nowhere.
    if (npcId !== down && npcId !== up) return;
    // On floor 2 the first guide gives 1 and the second 3.
    const layer = this._layer + (npcId === down ? -1 : 1);
    const sceneId = HJXBMgr.ins().getSceneMapId(layer);
    if (sceneId) requestOnce(NetMsg_MAP_EnterScene, { sceneId, layer }); // none below the first floor and above the last
  }

  protected override challenge(entityType: number, entityId: number): void {
    // Below the last floor a player is refused with a tip, while monsters can be challenged on
    // each floor.
    if (entityType === EntityType_Player && !this.isFinal()) SN.AMTK('hjxb_can_not_pvp');
    else super.challenge(entityType, entityId);
  }
  protected override getCollectTime(): number {
    return GlobalUtil.ins().getValue('huanjing_collect_time');
  }
  /** Only chests are walked to. */
  override getGotoTarEntity(): ActorImpl | undefined {
    // For other kinds of target update_1s finds nothing to follow and gives up the walk.
    return this.tar_entity_type === EntityType_Collection ? super.getGotoTarEntity() : undefined;
  }
}
/**
 * The floor's number and not the class makes the difference, so these two add nothing.
 */
export class HJXB2MapLayer extends HJXB1MapLayer {}
export class HJXB3MapLayer extends HJXB1MapLayer {}

function canOpen(chest: number): boolean {
  const keys = HJXBMgr.ins();
  if (keys.getUniversalKey() > 0) return true;
  // Has to come before the test for the god key, or that key would open the sealed chests as well.
  if (SEALED_CHESTS.includes(chest)) return false;
  // The god key opens whatever is left, the silver key all of that but chest 1018. A role with
  // only a silver key is refused at 1018 and at 1019, and may open 1017.
  return keys.getGodKey() > 0 || (chest !== GOD_CHEST && keys.getSilverKey() > 0);
}
