import { getCnfIds, rowVal } from '../../../common/cnfRows';
import { SN } from '../../../boot/SN';
import { Activity_HefuRewardCarnival } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** The one day of the carnival on which the row is listed. */
  open_day: number;
  skip_id: number;
  /** The name of a picture. */
  icon: string;
  func_id: number;
  name: string;
  fuben_id: number;
}
const CALENDAR = 'activitycalendar_time';

/** What the carnival after a merge of servers features, day by day. */
export class RewardCarnivalCfg extends PlanTable<Row> {
  static ins = single(() => new RewardCarnivalCfg('hefu_reward_carnival', [Activity_HefuRewardCarnival]));

  /** The rows of a plan, of all its days. */
  override getAllIds(plan = this.getPlan()): number[] {
    return this.getAllIdsByPlan(plan);
  }
  getOpenDay = (id: number): number => this.cell(id, 'open_day') ?? 0;
  getSkipId = (id: number): number => this.cell(id, 'skip_id') ?? 0;
  getIcon = (id: number): string => this.image('hefuRewardCarnival', this.cell(id, 'icon'));
  getFuncId = (id: number): number => this.cell(id, 'func_id') ?? 0;
  getName = (id: number): string => this.cell(id, 'name') ?? '';
  getFubenId = (id: number): number => this.cell(id, 'fuben_id') ?? 0;
  /** The row's place in the calendar of timed events; -1 for none. */
  getActivityCalendarId(id: number): number {
    const table = SN.CNF(CALENDAR);
    return getCnfIds(table).find((event) => rowVal(table, event, 'func_id') === this.getFuncId(id)) ?? -1;
  }
}
