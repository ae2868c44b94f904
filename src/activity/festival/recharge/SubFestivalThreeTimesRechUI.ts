/*
 * Supplies TripleRechargeTab with the offers of the festival's triple recharge. The products come
 * from FestivalThreeTimesCfg, and FestivalThreeTimesMgr tells whether the one threefold purchase
 * has been made.
 */
import { Activity_FestivalThreeTimesRecharge } from '../../../ids/activities';
import { NetMsg_FESTIVALSCHOOLOPEN_onKaixueRechargeNty, NetMsg_RECHARGE_RechargeRmbNty } from '../../../ids/netMessages';
import { RechargeMgr } from '../../../shop/recharge/RechargeMgr';
import { type TripleRecharge, TripleRechargeItem_IR, TripleRechargeTab } from '../../base/TripleRechargeTab';
import { FestivalThreeTimesCfg } from './FestivalThreeTimesCfg';
import { FestivalThreeTimesMgr } from './FestivalThreeTimesMgr';

export class FestivalThreeTimesRechargeItem_IR extends TripleRechargeItem_IR {}

/** Recharges of which one brings three times its gold. */
export class SubFestivalThreeTimesRechUI extends TripleRechargeTab {
  protected readonly activityId = this.data?.activityId || Activity_FestivalThreeTimesRecharge;
  protected override readonly redrawsOn = [NetMsg_RECHARGE_RechargeRmbNty, NetMsg_FESTIVALSCHOOLOPEN_onKaixueRechargeNty];
  /**
   * These are functions, so each call asks for the current state and a redraw after a payment sees
   * the change.
   */
  protected readonly offers: TripleRecharge = {
    cfg: () => FestivalThreeTimesCfg.ins(),
    isUsed: () => FestivalThreeTimesMgr.ins().isThreeRech(),
    // True as long as isFiveTimesRchg says no, so it hangs on RechargeMgr and not on this
    // activity's own state.
    isFirstOpen: () => !RechargeMgr.ins().isFiveTimesRchg(),
  };

  protected override getSkinName(): string {
    return 'subFestivalThreeTimesRechUISkin';
  }
  protected override getItemIR(): new () => FestivalThreeTimesRechargeItem_IR {
    return FestivalThreeTimesRechargeItem_IR;
  }
}
