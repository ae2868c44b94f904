import { claimBy, goal, type GoalLine } from '../../../common/claim/GoalLine';
import { Activity_HefuFestivalRecharge } from '../../../ids/activities';
import { NetMsg_HEFUACTIVITY_GetHefuTotalChargeAward } from '../../../ids/netMessages';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { HefuActivityMgr } from '../../hefu/HefuActivityMgr';
import { HefuTotalRechargeCfg } from '../../hefu/HefuTotalRechargeCfg';

interface TotalRecharge {
  line: GoalLine;
  /** Recharged so far, in yuan. */
  rmb: () => number;
  /** Its dates stand in place of what is left of it. */
  showsDates?: true;
}
const weights = { locked: 100_000, taken: 10_000_000 };

const hefu: GoalLine = {
  ids: () => HefuTotalRechargeCfg.ins().getAllIds(),
  state: (id) =>
    goal(HefuActivityMgr.ins().getTotalRechargeRmb(), HefuTotalRechargeCfg.ins().getRmb(id), HefuActivityMgr.ins().isGotTotalRechargeAward(id)),
  reward: (id) => HefuTotalRechargeCfg.ins().getReward(id),
  text: (id) => HefuTotalRechargeCfg.ins().getDesc(id),
  claim: (id) => claimBy(NetMsg_HEFUACTIVITY_GetHefuTotalChargeAward, { cfgId: id }),
  below: VipUtil.openRechargeUI,
  weights,
};
/** By activity, the rewards for all that is recharged during it. pending: those of festivals, of huakun and of returning players */
export const totalRecharges: Readonly<Record<number, TotalRecharge>> = {
  [Activity_HefuFestivalRecharge]: { line: hefu, rmb: () => HefuActivityMgr.ins().getTotalRechargeRmb(), showsDates: true },
};
