import { PlatformUtil } from '../../boot/PlatformUtil';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { confirm } from '../../common/tip/confirm';
import { Panel_Recharge } from '../../ids/panels';
import { RoleMgr } from '../../role/RoleMgr';
import { payTier } from '../pay';
import { FiveTimesRechargeCfg } from './FiveTimesRechargeCfg';
import { RechargeCfg } from './RechargeCfg';
import { RechargeMgr } from './RechargeMgr';
import { isCommonTier } from './rechargeTypes';
import { RechargeVipCfg } from './RechargeVipCfg';
import { VipPrivilegeCfg } from './VipPrivilegeCfg';

export class VipUtil {
  /** Asks a player who can't pay whether to recharge, where the host shows that. */
  static openGoldNotEnougthTip(): void {
    if (!PlatformUtil.canShowRecharge()) return SN.AMTK('role_gold_not_enough');
    confirm({ msg: SN.GS('role_gold_not_enough_recharge'), confirmFunc: VipUtil.openRechargeUI });
  }
  static openRechargeUI(): void {
    if (PlatformUtil.canShowRecharge()) openPanel(Panel_Recharge);
  }

  /** The products that the recharge panel lists, in order: gold and cards. */
  static getRechargeDisplayIds(): number[] {
    const cfg = RechargeCfg.ins();
    const shown = cfg.getIds().filter((id) => cfg.getOrder(id) > 0);
    return shown.sort((a, b) => cfg.getOrder(a) - cfg.getOrder(b));
  }
  /** The products while a store reviews the game: gold alone, since the panels of the cards are closed then. */
  static getRechargeDisplayIds_IOSSHENHE(): number[] {
    return VipUtil.getRechargeDisplayIds().filter((id) => isCommonTier(RechargeCfg.ins().getType(id)));
  }
  static getShownRechargeIds(): number[] {
    return PlatformUtil.isIosShenhe() ? VipUtil.getRechargeDisplayIds_IOSSHENHE() : VipUtil.getRechargeDisplayIds();
  }
  /** Buys gold of this price, in yuan: the ordinary one before any other. Where only a card costs that, the player chooses for himself. */
  static doRecharge(rmb: number): void {
    const cfg = RechargeCfg.ins();
    const gold = cfg.getIdByRMB(rmb) || VipUtil.getRechargeDisplayIds_IOSSHENHE().find((id) => cfg.getPrice(id) === rmb);
    if (gold) payTier(gold);
    else VipUtil.openRechargeUI();
  }
  /** The offer of five times the first recharge still stands. */
  static canFiveTimesRecharge(): boolean {
    return FiveTimesRechargeCfg.ins().getAllIds().length > 0 && !RechargeMgr.ins().isFiveTimesRchg();
  }

  /** The value of a privilege at the role's VIP level. */
  static getPrivilegeParam(privilegeId: number): number {
    return VipPrivilegeCfg.ins().getPrivilegeParam(privilegeId, RoleMgr.ins().getVip());
  }
  static hasPrivilege(privilegeId: number): boolean {
    return VipUtil.getPrivilegeParam(privilegeId) > 0;
  }
  /** How much more the highest VIP level gives. */
  static getNewPrivilegeAddCount(privilegeId: number): number {
    return VipPrivilegeCfg.ins().getPrivilegeParam(privilegeId, RechargeVipCfg.ins().getMaxVip()) - VipUtil.getPrivilegeParam(privilegeId);
  }
  /** The lowest VIP level that has the privilege; above the highest one when none has it. */
  static getPrivilegeUnlockVip(privilegeId: number): number {
    return lowestVip(privilegeId, 0);
  }
  /** The lowest VIP level that gives more than the role has now; above the highest one when none does. */
  static getNewPrivilegeUnlockLv(privilegeId: number): number {
    return lowestVip(privilegeId, VipUtil.getPrivilegeParam(privilegeId));
  }
}

function lowestVip(privilegeId: number, moreThan: number): number {
  const max = RechargeVipCfg.ins().getMaxVip();
  for (let vip = 1; vip <= max; vip++) if (VipPrivilegeCfg.ins().getPrivilegeParam(privilegeId, vip) > moreThan) return vip;
  return max + 1;
}
