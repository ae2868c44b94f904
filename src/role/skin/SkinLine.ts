import type { Params } from '../../app/contracts';
import { isCovered } from '../../common/growth/Line';
import { fcOfTotals } from '../../common/growth/fcSums';
import { OwnedSkins } from '../../common/growth/OwnedSkins';
import type { SkinTableCfg } from '../../common/growth/SkinTableCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { calcCompSkinId, Look_Skin, Look_Stage } from '../../growth/aux1/auxTypes';
import { MagicMgr } from '../../growth/magic/magic/MagicMgr';
import { AuxType_magic } from '../../ids/auxTypes';
import * as Net from '../../ids/netMessages';
import { SkinMgr } from './SkinMgr';
import { SkinUtil } from './SkinUtil';

/** A request that the caller sends, so that a panel can tie the reply to its own life. */
export type Call = readonly [request: number, params: unknown];
const call = <Id extends number>(request: Id, params: Params<Id>): Call => [request, params];
/** What a skin's place in the list is made of, besides its place in the table. */
const SORT = { ready: 100, active: 1_000_000, locked: 10_000_000, perOrder: 1000 };

/** The skins of one type, whichever system owns them. Panels and badges ask the same questions. */
export abstract class SkinLine {
  abstract readonly cfg: SkinTableCfg;
  constructor(readonly firstType: number) {}

  abstract isActive(skinId: number): boolean;
  abstract isWorn(skinId: number): boolean;
  abstract getLv(skinId: number): number;
  /** Server second, 0 for a skin that stays. */
  abstract getEndTime(skinId: number): number;
  /** The capacity above the list: that of the owned skins, or of all that there are. */
  abstract getTotalFc(): number;
  abstract activate(skinId: number): Call;
  abstract wear(skinId: number): Call;
  abstract takeOff(): Call;
  raise(skinId: number): Call {
    return call(Net.NetMsg_AUX_AuxSkinUpgrade, { auxType: this.firstType, skinId });
  }

  /** The capacity of a skin at the level that it has, or gets when it is activated. */
  getFc(skinId: number): number {
    return fcOfTotals(...OwnedSkins.attrsAt(this.cfg, skinId, Math.max(this.getLv(skinId), 1)));
  }
  held(skinId: number): number {
    return BagMgr.ins().getItemCountByItemId(this.cfg.getSkinItemId(skinId));
  }
  /** Whether an item activates the skins. */
  readonly needsItem: boolean = true;
  /** Whether what activates it is there. */
  isReady(skinId: number): boolean {
    return this.held(skinId) > 0;
  }
  canActivate(skinId: number): boolean {
    return !this.isActive(skinId) && this.isReady(skinId);
  }
  /** The skin is active and has levels above it; timed skins have none. */
  rises(skinId: number): boolean {
    return this.isActive(skinId) && this.getLv(skinId) < this.cfg.getSkinUpgradeMaxLv() && !this.cfg.getSkinLimitTime(skinId);
  }
  /** Items for the activation, and after it for the next level. */
  nextCost(skinId: number): number {
    return this.isActive(skinId) ? this.cfg.getSkinUpgradeNeedCost(this.getLv(skinId) + 1) : 1;
  }
  canRaise(skinId: number): boolean {
    return this.rises(skinId) && isCovered([[this.cfg.getSkinItemId(skinId), this.nextCost(skinId)]]);
  }
  /** The skin is owned and waits to be worn for the first time. */
  callsToWear(_skinId: number): boolean {
    return false;
  }
  /** The skin has a badge. */
  isLit(skinId: number): boolean {
    return this.canActivate(skinId) || this.canRaise(skinId);
  }
  /** The skins in the order of the list: those that can be activated now, the active ones, the rest; each group by the order of the table. */
  sorted(): number[] {
    const { cfg } = this;
    const ids = cfg.getAllSkinCnfIds().filter((skinId) => SkinUtil.isShowSkinBySystem(cfg.getSkinSystem(skinId), skinId));
    const keys = new Map(ids.map((skinId, at) => [skinId, at + this.groupWeight(skinId) + SORT.perOrder * cfg.getSkinItemOrder(skinId)]));
    return ids.toSorted((a, b) => keys.get(a)! - keys.get(b)!);
  }
  private groupWeight(skinId: number): number {
    if (this.isActive(skinId)) return SORT.active;
    return this.isReady(skinId) ? SORT.ready : SORT.locked;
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
  activate = (skinId: number): Call => call(Net.NetMsg_SKIN_ActiveSkin, { firstType: this.firstType, skinId });
  wear = (skinId: number): Call => call(Net.NetMsg_SKIN_huanhuaSkin, { firstType: this.firstType, skinId });
  takeOff = (): Call => call(Net.NetMsg_SKIN_CancelSkinHuanhua, { firstType: this.firstType });
}

/** The skins of a growth line; without one the line shows its stage. */
class AuxSkins extends SkinLine {
  readonly cfg = AuxMgr.ins().getCfg(this.firstType);
  private readonly mgr = AuxMgr.ins().getMgr(this.firstType);

  isActive = (skinId: number): boolean => this.mgr.isSkinActive(skinId);
  isWorn = (skinId: number): boolean => this.mgr.isSkinHuanhua(Look_Skin, skinId);
  getLv = (skinId: number): number => this.mgr.getSkinLv(skinId);
  getEndTime = (skinId: number): number => this.mgr.getLimitSkinsBySkinId(skinId);
  getTotalFc = (): number => fcOfAll(this.cfg);
  activate = (skinId: number): Call => call(Net.NetMsg_AUX_ActiveSkin, { auxType: this.firstType, skinId });
  wear = (skinId: number): Call => call(Net.NetMsg_AUX_huanhuaSkin, { auxType: this.firstType, skinType: Look_Skin, skinId });
  takeOff = (): Call => call(Net.NetMsg_AUX_huanhuaSkin, { auxType: this.firstType, skinType: Look_Stage, skinId: this.mgr.getLv() });
}

/** Magic skins need no item: the levels of the formations unlock them. They have one level, and one that was never worn has a badge. */
class MagicSkins extends SkinLine {
  readonly cfg = AuxMgr.ins().getCfg(AuxType_magic);
  override readonly needsItem = false;

  isActive = (skinId: number): boolean => MagicMgr.ins().isMagicSkinActive(skinId);
  isWorn = (skinId: number): boolean => MagicMgr.ins().isMagicSkinHuanhua(skinId);
  getLv = (skinId: number): number => (this.isActive(skinId) ? 1 : 0);
  getEndTime = (): number => 0;
  getTotalFc = (): number => fcOfAll(this.cfg);
  override held(): number {
    return MagicMgr.ins().getMagicZhenfaTotalLv();
  }
  override nextCost(skinId: number): number {
    return this.cfg.getSkinActiveLv(skinId);
  }
  override isReady(skinId: number): boolean {
    return this.held() >= this.nextCost(skinId);
  }
  override callsToWear(skinId: number): boolean {
    return this.isActive(skinId) && !MagicMgr.ins().checkHasHuanhua(skinId);
  }
  override isLit(skinId: number): boolean {
    return this.callsToWear(skinId);
  }
  activate = (skinId: number): Call => call(Net.NetMsg_AUX_ActiveSkin, { auxType: AuxType_magic, skinId });
  wear = (skinId: number): Call => call(Net.NetMsg_AUX_huanhuaSkin, { auxType: AuxType_magic, skinType: Look_Skin, skinId });
  takeOff = (): Call => this.wear(0);
}
const fcOfAll = (cfg: SkinTableCfg): number => cfg.getAllSkinCnfIds().reduce((sum, skinId) => sum + cfg.getSkinFc(skinId), 0);

export function skinLine(firstType: number): SkinLine {
  if (firstType === AuxType_magic) return new MagicSkins(firstType);
  return new (SkinUtil.isRoleSkin(firstType) ? RoleSkins : AuxSkins)(firstType);
}
export const skinLook = (skinId: number): number => calcCompSkinId(Look_Skin, skinId);
