import type { RewardList } from '../../../common/item/records';
import { Activity_KaifuSingleRecharge, Activity_KaifuSingleRecharge_1074 } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** Yuan. */
  rmb: number;
  times: number;
  rewards: RewardList;
}
/** The number in the column "times" that stands for no limit. */
const UNLIMITED = 9999;

/** What single payments bring while the server is new. */
export class SingleRechargeCfg extends PlanTable<Row> {
  static ins = single(() => new SingleRechargeCfg('single_recharge_reward', [Activity_KaifuSingleRecharge, Activity_KaifuSingleRecharge_1074]));

  getReward = (id: number): RewardList => this.cell(id, 'rewards') ?? [];
  getRmb = (id: number): number => this.cell(id, 'rmb') ?? 0;
  /** How often the row is rewarded; 0 is without limit. */
  getTimes(id: number): number {
    const times = this.cell(id, 'times') ?? 1;
    return times === UNLIMITED ? 0 : times;
  }
}
