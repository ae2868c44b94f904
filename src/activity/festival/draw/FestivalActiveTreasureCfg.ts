import type { RewardList } from '../../../common/item/records';
import { single } from '../../../platform/single';
import { FestivalActiveTreasureMgr, Source_Active, Source_Free, Source_Online } from '../../base/draw/FestivalActiveTreasureMgr';
import { type WheelRow, WheelTable } from '../../base/draw/WheelTable';
import { PlanTable } from '../../base/PlanTable';

type Steps = readonly (readonly [needed: number, draws: number])[];
interface CountRow {
  /** Minutes online, and the draws that they earn. */
  time: number;
  count1: number;
  /** Points of a day's activity that earn a draw. */
  active: number;
  count2: number;
}

/** Its prizes change with the day that the server tells. */
class ActiveWheel extends WheelTable<WheelRow & { open_days: number }> {
  constructor(private readonly activity: number) {
    super('kaixue_active_xunbao', [activity]);
  }
  override getAllIds(): number[] {
    const day = FestivalActiveTreasureMgr.ins().getDay(this.activity) || 1;
    return this.getAllIdsByPlan().filter((id) => this.cell(id, 'open_days') === day);
  }
}

/** The wheel for who plays every day. */
export class FestivalActiveTreasureCfg {
  static ins = single(() => new FestivalActiveTreasureCfg());

  getAllReward = (activityId: number): RewardList => new ActiveWheel(activityId).getAllReward();
  getEffect = (activityId: number): number[] => new ActiveWheel(activityId).getEffect();
  /** The steps that earn draws, by the kind of source. */
  getAllCount(activityId: number): Record<number, Steps> {
    const table = new PlanTable<CountRow>('kaixue_active_xunbao_count', [activityId]);
    const steps = (needed: 'time' | 'active', draws: 'count1' | 'count2'): Steps =>
      table
        .getAllIdsByPlan()
        .map((id) => [table.cell(id, needed) ?? 0, table.cell(id, draws) ?? 0] as const)
        .filter(([need, count]) => need > 0 && count > 0);
    return { [Source_Free]: [[1, 1]], [Source_Online]: steps('time', 'count1'), [Source_Active]: steps('active', 'count2') };
  }
}
