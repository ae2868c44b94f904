/*
 * Reads the goals of the strongest faxiang. A plan leads to its type, and the type leads to the
 * pictures of title and description, which need not stand in the rows of that plan.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_WonderfulStrongestFaXiang } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

const TABLE = 'new_wonderful_strongest_faxiang';
interface Row {
  descStr: string;
  condition: number;
  reward: RewardList;
  /** What the day's goals raise; its pictures stand in the first row that has any. */
  type: number;
  tittle_img: string;
  desc_img: string;
}

/** Goals in one growth system, the faxiang or another by plan. */
export class StrongestFaXiangCfg extends PlanTable<Row> {
  static ins = single(() => new StrongestFaXiangCfg(TABLE, [Activity_WonderfulStrongestFaXiang]));

  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getDesc = (id: number): string => this.cell(id, 'descStr') ?? '';
  getCondition = (id: number): number | undefined => this.cell(id, 'condition');
  getTypeByPlanId(plan: number): number | undefined {
    // The first row speaks for the whole plan, so the rows of a plan must share one type. A plan
    // without rows gives undefined.
    const id = this.getAllIdsByPlan(plan)[0];
    return id === undefined ? undefined : this.cell(id, 'type');
  }
  getTittleImgByType = (type: number | undefined): string => this.picture(type, 'tittle_img');
  getDescImgByType = (type: number | undefined): string => this.picture(type, 'desc_img');
  private picture(type: number | undefined, column: 'tittle_img' | 'desc_img'): string {
    // Rows of the type with an empty cell are passed over, so title and description may come from
    // different rows.
    const id = this.ids(TABLE).find((row) => this.cell(row, 'type') === type && this.cell(row, column));
    return id === undefined ? '' : this.lettering(TABLE, id, column);
  }
}
