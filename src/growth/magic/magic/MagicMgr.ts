import { fcOfTotals } from '../../../common/growth/fcSums';
import { AuxType_magic } from '../../../ids/auxTypes';
import { singleState } from '../../../platform/single';
import type { AuxBaseCfg } from '../../aux1/AuxBaseCfg';
import { AuxMgr } from '../../aux1/AuxMgr';

const nothing = () => ({ skinIds: new Set<number>(), skinId: 0, wornOnce: new Set<number>() });

/** pending: all but its skins */
export class MagicMgr {
  static ins = singleState(() => new MagicMgr());
  private fromServer = nothing();

  clear(): void {
    this.fromServer = nothing();
  }
  addMagicSkinId(skinId: number): void {
    this.fromServer.skinIds.add(skinId);
  }
  isMagicSkinActive(skinId: number): boolean {
    return this.fromServer.skinIds.has(skinId);
  }
  /** The one that is worn, 0 for none. */
  setMagicSkinId(skinId: number): void {
    this.fromServer.skinId = skinId;
    this.fromServer.wornOnce.add(skinId);
  }
  getMagicSkinId(): number {
    return this.fromServer.skinId;
  }
  isMagicSkinHuanhua(skinId: number): boolean {
    return this.fromServer.skinId === skinId;
  }
  /** It has been worn at least once. */
  checkHasHuanhua(skinId: number): boolean {
    return this.fromServer.wornOnce.has(skinId);
  }
  getMagicSkinCount(): number {
    return this.fromServer.skinIds.size;
  }
  getMagicSkinTotalHp(): number {
    return this.total((cfg, skinId) => cfg.getSkinHp(skinId));
  }
  getMagicSkinTotalAtk(): number {
    return this.total((cfg, skinId) => cfg.getSkinAtk(skinId));
  }
  getMagicSkinTotalDef(): number {
    return this.total((cfg, skinId) => cfg.getSkinDef(skinId));
  }
  getMagicSkinTotalFc(): number {
    return fcOfTotals(this.getMagicSkinTotalHp(), this.getMagicSkinTotalAtk(), this.getMagicSkinTotalDef());
  }
  private total(column: (cfg: AuxBaseCfg, skinId: number) => number): number {
    const cfg = AuxMgr.ins().getCfg(AuxType_magic);
    return [...this.fromServer.skinIds].reduce((sum, skinId) => sum + column(cfg, skinId), 0);
  }
  /** pending: the levels of the formations together */
  getMagicZhenfaTotalLv(): number {
    return 0;
  }
}
