/*
 * Fills the shared triple recharge page with the offers and the state of the recharge beside the
 * lucky boxes. The base class draws the page; this class supplies the table, the skin, the row
 * class and the order of the rows.
 */
import { Activity_KaifuLBNTerRecharge } from '../../../ids/activities';
import { NetMsg_RECHARGE_RechargeRmbNty } from '../../../ids/netMessages';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { type TripleRecharge, TripleRechargeItem_IR, TripleRechargeTab } from '../../base/TripleRechargeTab';
import { LBNTerRechargeCfg } from './LBNTerRechargeCfg';
import { LBNTerRechargeMgr } from './LBNTerRechargeMgr';

export class SubLBNTerRechargeUIItem_IR extends TripleRechargeItem_IR {}

/** The page of that recharge; it goes when the recharge is made. */
export class SubLBNTerRechargeUI extends TripleRechargeTab {
  /**
   * Missing data or an id of 0 falls back to this activity.
   */
  protected readonly activityId = this.data?.activityId || Activity_KaifuLBNTerRecharge;
  protected override readonly redrawsOn = [NetMsg_RECHARGE_RechargeRmbNty];
  protected readonly offers: TripleRecharge = {
    // A function, so the table is looked up when the page asks for it.
    cfg: () => LBNTerRechargeCfg.ins(),
    isUsed: () => LBNTerRechargeMgr.ins().isThreeRech(),
    isFirstOpen: VipUtil.canFiveTimesRecharge,
  };

  protected override getSkinName(): string {
    return 'subLBNTerRechargeUISkin';
  }
  protected override getItemIR(): new () => SubLBNTerRechargeUIItem_IR {
    return SubLBNTerRechargeUIItem_IR;
  }
  /** The offers, the best first. */
  protected override getRows(): ReturnType<TripleRechargeTab['getRows']> {
    // toReversed makes a new array and leaves the one from the base class in its order.
    return super.getRows().toReversed();
  }
}
