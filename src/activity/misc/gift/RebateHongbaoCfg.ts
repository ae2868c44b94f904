import { Activity_BgRebateHongbao, Activity_KaifuRebateHongbao } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

export interface RebateGear {
  desc: string;
  /** Gold that is to be spent in a day, and yuan to be recharged. */
  cost: number;
  recharge: number;
  /** Gold that comes back on the next day. */
  rebate: number;
}
/** The red packets of the rebate. */
export class RebateHongbaoCfg extends PlanTable<RebateGear> {
  static ins = single(() => new RebateHongbaoCfg('rebate_hongbao', [Activity_BgRebateHongbao, Activity_KaifuRebateHongbao]));

  getCnf = (id: number): RebateGear | undefined => this.row(this.table, id);
}
