import { fcOfTotals } from '../../common/growth/fcSums';
import { OwnedSkins } from '../../common/growth/OwnedSkins';
import type { SkinTableCfg } from '../../common/growth/SkinTableCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { calcCompSkinId, Look_Skin, Look_Stage } from '../../growth/aux1/auxTypes';
import * as Net from '../../ids/netMessages';
import { SkinMgr } from './SkinMgr';
import { SkinUtil } from './SkinUtil';

type Call = readonly [request: number, params: object];

/** The skins of one type, whichever system owns them. Panels and badges ask the same questions. */
export abstract class SkinLine {
  abstract readonly cfg: SkinTableCfg;
  constructor(readonly firstType: number) {}

  abstract isActive(skinId: number): boolean;
  abstract isWorn(skinId: number): boolean;
  abstract getLv(skinId: number): number;
  /** Server second, 0 for a skin that stays. */
  abstract getEndTime(skinId: number): number;
  /** Of all skins that the role owns. */
  abstract getTotalFc(): number;
  abstract activate(skinId: number): Call;
  abstract wear(skinId: number): Call;
  abstract takeOff(): Call;
  raise(skinId: number): Call {
    return [Net.NetMsg_AUX_AuxSkinUpgrade, { auxType: this.firstType, skinId }];
  }

  /** At the level that it has, or gets when it is activated. */
  getFc(skinId: number): number {
    return fcOfTotals(...OwnedSkins.attrsAt(this.cfg, skinId, Math.max(this.getLv(skinId), 1)));
  }
  held(skinId: number): number {
    return BagMgr.ins().getItemCountByItemId(this.cfg.getSkinItemId(skinId));
  }
  canActivate(skinId: number): boolean {
    return !this.isActive(skinId) && this.held(skinId) > 0;
  }
  canRaise(skinId: number): boolean {
    const lv = this.getLv(skinId);
    const rises = this.isActive(skinId) && lv < this.cfg.getSkinUpgradeMaxLv() && !this.cfg.getSkinLimitTime(skinId);
    return rises && this.held(skinId) >= this.cfg.getSkinUpgradeNeedCost(lv + 1);
  }
  /** Those that can be activated now, the active ones, the rest; each group by the order of the table. */
  sorted(): number[] {
    const ids = this.cfg.getAllSkinCnfIds();
    const key = (skinId: number, at: number): number =>
      at + (this.isActive(skinId) ? 1e6 : this.held(skinId) > 0 ? 100 : 1e7) + 1000 * this.cfg.getSkinItemOrder(skinId);
    const keys = new Map(ids.map((skinId, at) => [skinId, key(skinId, at)]));
    return ids.toSorted((a, b) => keys.get(a)! - keys.get(b)!);
  }
  get activeCount(): number {
    return this.cfg.getAllSkinCnfIds().filter((skinId) => this.isActive(skinId)).length;
  }
}

/** Fashions, titles, footprints and transformations. */
class RoleSkins extends SkinLine {
  readonly cfg = SkinMgr.ins().getCfg(this.firstType);
  private readonly mgr = SkinMgr.ins().getMgr(this.firstType);

  isActive = (skinId: number): boolean => this.mgr.isSkinActive(skinId);
  isWorn = (skinId: number): boolean => this.mgr.isSkinHuanhua(skinId);
  getLv = (skinId: number): number => this.mgr.getSkinLv(skinId);
  getEndTime = (skinId: number): number => this.mgr.getLimitSkinsBySkinId(skinId);
  getTotalFc = (): number => this.mgr.getAllSkinFc();
  activate = (skinId: number): Call => [Net.NetMsg_SKIN_ActiveSkin, { firstType: this.firstType, skinId }];
  wear = (skinId: number): Call => [Net.NetMsg_SKIN_huanhuaSkin, { firstType: this.firstType, skinId }];
  takeOff = (): Call => [Net.NetMsg_SKIN_CancelSkinHuanhua, { firstType: this.firstType }];
}

/** The skins of a growth line; without one the line shows its stage. */
class AuxSkins extends SkinLine {
  readonly cfg = AuxMgr.ins().getCfg(this.firstType);
  private readonly mgr = AuxMgr.ins().getMgr(this.firstType);

  isActive = (skinId: number): boolean => this.mgr.isSkinActive(skinId);
  isWorn = (skinId: number): boolean => this.mgr.isSkinHuanhua(Look_Skin, skinId);
  getLv = (skinId: number): number => this.mgr.getSkinLv(skinId);
  getEndTime = (skinId: number): number => this.mgr.getLimitSkinsBySkinId(skinId);
  getTotalFc = (): number => this.mgr.getSkinTotalFc();
  activate = (skinId: number): Call => [Net.NetMsg_AUX_ActiveSkin, { auxType: this.firstType, skinId }];
  wear = (skinId: number): Call => [Net.NetMsg_AUX_huanhuaSkin, { auxType: this.firstType, skinType: Look_Skin, skinId }];
  takeOff = (): Call => [Net.NetMsg_AUX_huanhuaSkin, { auxType: this.firstType, skinType: Look_Stage, skinId: this.mgr.getLv() }];
}

export const skinLine = (firstType: number): SkinLine => new (SkinUtil.isRoleSkin(firstType) ? RoleSkins : AuxSkins)(firstType);
export const skinLook = (skinId: number): number => calcCompSkinId(Look_Skin, skinId);
