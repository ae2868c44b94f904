import { UILayerMgr } from '../../app/UILayerMgr';
import { SN } from '../../boot/SN';
import { confirm } from '../../common/tip/confirm';
import { Panel_Recharge } from '../../ids/panels';
import { RoleMgr } from '../../role/RoleMgr';
import { RechargeVipCfg } from './RechargeVipCfg';
import { VipPrivilegeCfg } from './VipPrivilegeCfg';

export class VipUtil {
  /** Who can't pay is asked whether to recharge. */
  static openGoldNotEnougthTip(): void {
    confirm({ msg: SN.GS('role_gold_not_enough_recharge'), confirmFunc: VipUtil.openRechargeUI });
  }
  static openRechargeUI(): void {
    UILayerMgr.ins().loadUILayer(Panel_Recharge);
  }

  /** What the role's VIP level gives it. */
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
    const max = RechargeVipCfg.ins().getMaxVip();
    for (let vip = 1; vip <= max; vip++) if (VipPrivilegeCfg.ins().getPrivilegeParam(privilegeId, vip) > 0) return vip;
    return max + 1;
  }
}
