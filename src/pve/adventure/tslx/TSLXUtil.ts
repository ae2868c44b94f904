import { ActivityBuffCfg } from '../../../battle/ActivityBuffCfg';
import { SN } from '../../../boot/SN';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { AttrType_DmgAdd, AttrType_DmgDel } from '../../../ids/attrTypes';
import { NetMsg_TSLX_TslxResurrection } from '../../../ids/netMessages';
import { firstType2TeamMaxCount } from '../lineup/groups';
import { askToRevive, reviveOnce } from '../lineup/LineupRun';
import { drawUnit, emptySlot, type Side, type UnitSlot } from '../lineup/unitSlots';
import { tslxRun } from './tslxRun';
import { TSLXCfg } from './TSLXCfg';
import { TSLXMgr } from './TSLXMgr';

/** Their buffs tell the value in the other column. */
const FLAT: readonly number[] = [AttrType_DmgAdd, AttrType_DmgDel];
const picture = (path: string): string => IntfcProxy.getRESHash().getResPath(`resource/${path}.png`);

/** Line-ups as the tower, the expedition and others show them, and the tower's pictures. */
export class TSLXUtil {
  static firstType2TeamMaxCount = firstType2TeamMaxCount;

  /**
   * Draws a unit into a slot. The type of the game object names its growth line; of the role and the tiannv there is only one, so their
   * `unitId` is null. `wounds`: also what the last fights have left of it. `own` off: it is one of the other player's.
   */
  static initTeamAuxComp(slot: UnitSlot, objectType: number, unitId: number | null, wounds: boolean, _index: number | null = null, own = true): void {
    const mgr = TSLXMgr.ins();
    const image = own ? undefined : mgr.getImageInfo();
    const units = own ? mgr.getUnitInfosByType(objectType) : mgr.getImageUnitInfosByType(objectType);
    TSLXUtil.initCommonInfo({ units, roleHp: image?.hpLmt ?? mgr.getRoleHp(), image }, slot, objectType, unitId, wounds);
  }
  static initCommonInfo(side: Side, slot: UnitSlot, objectType: number, unitId: number | null, wounds: boolean): void {
    drawUnit(slot, side, objectType, unitId ?? 0, wounds);
  }
  /** Empties a slot. */
  static initTeamAuxComp1(slot: UnitSlot, locked: boolean): void {
    emptySlot(slot, locked);
  }
  /** The line-up has a free place, and somebody for it. */
  static isTeamAvalible(): boolean {
    return TSLXMgr.ins().hasAnyRoom();
  }

  /** This run has passed the last stage. A server that stays at it then can be told from one that waits for it only on the first run. */
  static isFinished(): boolean {
    const mgr = TSLXMgr.ins();
    const top = TSLXCfg.ins().getMaxGuanqiaId();
    const current = mgr.getCurGuanqiaId();
    return top > 0 && (current > top || (current === top && mgr.getMaxGuanqiaId() >= top && mgr.getLastMaxGuanqiaId() < top));
  }

  /** Offers a revival when nobody can fight any more; then the line-up goes on with `fight`. */
  static loadReviveTip(fight?: () => void): void {
    const revive = (): void => reviveOnce(NetMsg_TSLX_TslxResurrection, fight);
    askToRevive(tslxRun, () => {
      const price = TSLXCfg.ins().getReviveCost(TSLXMgr.ins().getReviveCount() + 1);
      return { msg: SN.GS('tslx_revive_tip').replace('GOLD', String(price ?? '')), price, revive };
    });
  }

  static difficulty2ZiUrl(difficulty: number): string {
    return picture(`ui/meishuzi/nandu${difficulty}`);
  }
  static difficulty2BgUrl(difficulty: number): string {
    return picture(`image/tslx/nandu${difficulty}`);
  }
  static attrType2Url(attrType: number): string {
    return picture(`ui/meishuzi/shuxing${attrType}`);
  }
  static attrType2IconUrl(attrType: number): string {
    return picture(`image/tslx/shuxing${attrType}`);
  }
  /** What the buff of an activity raises, in ten thousandths. */
  static getActivityBuffAttrVal(buffId: number): number {
    const cfg = ActivityBuffCfg.ins();
    return FLAT.includes(cfg.getPlayerHurtBuffType(buffId)) ? cfg.getPlayerHurtBuffVal1(buffId) : cfg.getPlayerHurtBuffVal(buffId);
  }
}
