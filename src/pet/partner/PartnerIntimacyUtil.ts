/*
 * Answers what a partner's intimacy is worth in power and which step is open to it. Level and exp
 * come from PartnerIntimacyMgr, costs from the table, and nothing is stored here. Fullness of the
 * exp parts the two steps, so feeding and breaking through are never both possible for one
 * partner.
 */
import { FuncMgr } from '../../app/FuncMgr';
import { fcOfEach } from '../../common/growth/fcSums';
import { isCovered } from '../../common/growth/Line';
import { GlobalUtil } from '../../common/GlobalUtil';
import { Func_PartnerIntimacy } from '../../ids/functions';
import { RoleMgr } from '../../role/RoleMgr';
import { PartnerIntimacyCfg } from './PartnerIntimacyCfg';
import { PartnerIntimacyMgr } from './PartnerIntimacyMgr';

/** What intimacy is worth, and whether it can be raised now. */
export class PartnerIntimacyUtil {
  static getUpItemId(): number {
    return GlobalUtil.ins().getValue('partner_intimacy_upgragdeItem');
  }
  static getBreakItemId(): number {
    return GlobalUtil.ins().getValue('partner_intimacy_breakUpItem');
  }

  static calOneFc(partnerId: number): number {
    return fcOfEach(PartnerIntimacyMgr.ins().getAttrs(partnerId));
  }
  static calAllFc(): number {
    // Only partners who take part are summed; calOneFc itself does not check that.
    return PartnerIntimacyMgr.ins()
      .getPartnerIds()
      .reduce((sum, partnerId) => sum + PartnerIntimacyUtil.calOneFc(partnerId), 0);
  }

  /** Exp can be fed. At the top level too, until that is full. */
  static checkUpgrade(partnerId: number): boolean {
    const cfg = PartnerIntimacyCfg.ins();
    const lv = PartnerIntimacyMgr.ins().getLv(partnerId);
    // At a top level of 10, level 10 passes while its exp is incomplete, and full exp ends feeding
    // at every level.
    if (lv > cfg.getMaxLv() || PartnerIntimacyUtil.isFull(partnerId)) return false;
    return RoleMgr.ins().getCoin() >= cfg.getUpCoinCost(lv) && isCovered([[PartnerIntimacyUtil.getUpItemId(), cfg.getUpItemCost(lv)]]);
  }
  static checkBreak(partnerId: number): boolean {
    const cfg = PartnerIntimacyCfg.ins();
    const lv = PartnerIntimacyMgr.ins().getLv(partnerId);
    // The top level is excluded here even when full, as there is nothing to break through to.
    if (lv >= cfg.getMaxLv() || !PartnerIntimacyUtil.isFull(partnerId)) return false;
    return isCovered([[PartnerIntimacyUtil.getBreakItemId(), cfg.getBreakItemCost(lv)]]);
  }
  /** The exp of its level is complete. */
  static isFull(partnerId: number): boolean {
    const mgr = PartnerIntimacyMgr.ins();
    // Exp beyond the need counts as full, and so does any level whose need is 0.
    return mgr.getExp(partnerId) >= PartnerIntimacyCfg.ins().getExp(mgr.getLv(partnerId));
  }
  static isShowDot(partnerId: number): boolean {
    // Affordable costs alone light nothing: the function must be open and the partner must take
    // part.
    if (!FuncMgr.ins().isFuncOpen(Func_PartnerIntimacy) || !PartnerIntimacyMgr.ins().isActiveIntimacy(partnerId)) return false;
    return PartnerIntimacyUtil.checkUpgrade(partnerId) || PartnerIntimacyUtil.checkBreak(partnerId);
  }
}
