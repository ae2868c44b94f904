import type { RewardList } from '../../../common/item/records';
import { Activity_FestivalThanksGivingRecharge } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** The day of the activity that the row serves. */
  activity_day: number;
  /** Yuan. */
  money: number;
  reward: RewardList;
  desc: string;
}
/** One reward for recharging for each day of thanksgiving. */
export class ThanksGivingRechargeCfg extends PlanTable<Row> {
  static ins = single(() => new ThanksGivingRechargeCfg('ganen_everyday_recharge', [Activity_FestivalThanksGivingRecharge]));

  /** The row of a day; 0 for a day without one. */
  getId(day: number): number {
    return (
      this.getAllIds()
        .filter((id) => this.cell(id, 'activity_day') === day)
        .at(-1) ?? 0
    );
  }
  getMaxActivityDay = (): number => Math.max(0, ...this.getAllIds().map((id) => this.cell(id, 'activity_day') ?? 0));
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getMoney = (id: number): number | undefined => this.cell(id, 'money');
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
}
