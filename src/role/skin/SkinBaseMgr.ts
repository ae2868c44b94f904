import { fcOfTotals } from '../../common/growth/fcSums';
import { OwnedSkins } from '../../common/growth/OwnedSkins';
import type { Messages } from '../../ids/messages';
import type { SkinBaseCfg } from './SkinBaseCfg';
import { SkinMgr } from './SkinMgr';

type SkinInfo = NonNullable<Messages['SkinInfoNty']['info']>;
export type LimitInfo = Messages['LimitSkinInfoNty']['infos'][number];

/** The skins that the role owns of one type, and the one that it wears. */
export class SkinBaseMgr {
  protected skins = new OwnedSkins();
  private worn = 0;

  constructor(readonly firstType: number) {}
  protected get cfg(): SkinBaseCfg {
    return SkinMgr.ins().getCfg(this.firstType);
  }

  clear(): void {
    this.skins = new OwnedSkins();
    this.worn = 0;
  }
  initData(info: SkinInfo): void {
    this.skins.setLvs(info.skins);
    this.worn = info.skinId;
  }
  initSkinLimitData(infos: readonly LimitInfo[]): void {
    this.skins.setEndTimes(infos);
  }
  addNewSkinId(skinId: number): void {
    this.skins.add(skinId);
  }
  setSkinId(skinId: number): void {
    this.worn = skinId;
  }

  /** The worn skin, 0 for none. */
  getSkinId(): number {
    return this.worn;
  }
  isSkinActive(skinId: number): boolean {
    return this.skins.has(skinId);
  }
  isSkinHuanhua(skinId: number): boolean {
    return this.worn === skinId;
  }
  getSkinLv(skinId: number): number {
    return this.skins.getLv(skinId);
  }
  /** Server second at which a timed skin ends, 0 for one that stays. */
  getLimitSkinsBySkinId(skinId: number): number {
    return this.skins.getEndTime(skinId);
  }
  /** An activation item is left over once the skin has its highest level. */
  canSkinDecompose(skinId: number): boolean {
    return this.skins.getLv(skinId) >= this.cfg.getSkinUpgradeMaxLv();
  }

  getAllSkinHp(): number {
    return this.skins.total(this.cfg)[0];
  }
  getAllSkinAtk(): number {
    return this.skins.total(this.cfg)[1];
  }
  getAllSkinDef(): number {
    return this.skins.total(this.cfg)[2];
  }
  getAllSkinFc(): number {
    return fcOfTotals(...this.skins.total(this.cfg));
  }
}
