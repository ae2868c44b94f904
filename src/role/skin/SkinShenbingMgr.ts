import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { AuxType_shenbing } from '../../ids/auxTypes';
import { type LimitInfo, SkinBaseMgr } from './SkinBaseMgr';

/** The weapon is a growth line with timed skins: what arrives about them goes to its own manager. */
export class SkinShenbingMgr extends SkinBaseMgr {
  constructor() {
    super(AuxType_shenbing);
  }
  private get line() {
    return AuxMgr.ins().getMgr(AuxType_shenbing);
  }
  override initSkinLimitData(infos: readonly LimitInfo[]): void {
    this.line.initSkinLimitData(infos);
  }
  override getLimitSkinsBySkinId(skinId: number): number {
    return this.line.getLimitSkinsBySkinId(skinId);
  }
  override isSkinActive(skinId: number): boolean {
    return this.line.isSkinActive(skinId);
  }
  override getSkinLv(skinId: number): number {
    return this.line.getSkinLv(skinId);
  }
}
