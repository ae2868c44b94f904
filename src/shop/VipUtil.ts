import { RoleMgr } from '../role/RoleMgr';
import { RechargeVipCfg } from './recharge/RechargeVipCfg';
import { VipPrivilegeCfg } from './recharge/VipPrivilegeCfg';

/** pending: the tip and the way to recharge */
export class VipUtil {
  static openGoldNotEnougthTip(): void {}

  static hasPrivilege(privilegeId: number): boolean {
    return VipPrivilegeCfg.ins().getPrivilegeParam(privilegeId, RoleMgr.ins().getVip()) > 0;
  }
  /** The lowest VIP level that has the privilege; above the highest one when none has it. */
  static getPrivilegeUnlockVip(privilegeId: number): number {
    const max = RechargeVipCfg.ins().getMaxVip();
    for (let vip = 1; vip <= max; vip++) if (VipPrivilegeCfg.ins().getPrivilegeParam(privilegeId, vip) > 0) return vip;
    return max + 1;
  }
}
