/*
 * Finds the functions whose rewards an activity doubles: the activity decides the table, its
 * current plan the rows, and the func_id column gives the answer.
 */
import { SN } from '../../../boot/SN';
import { rowVal } from '../../../common/cnfRows';
import { getCnfIdsByPlan } from '../../../common/planRows';
import { Activity_FestivalAdventureDouble, Activity_WonderfulAdventureDouble } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { planOf } from '../../base/ActivityTimes';

const ADVENTURE: readonly number[] = [Activity_FestivalAdventureDouble, Activity_WonderfulAdventureDouble];

/** Which functions bring twice their rewards while such an activity runs. */
export class FestivalDoubleCfg {
  static ins = single(() => new FestivalDoubleCfg());

  /**
   * An id outside ADVENTURE reads the second table. A function listed in two rows of the plan
   * comes back twice.
   */
  getAllFuncIds(activityId: number): number[] {
    const table = SN.CNF(ADVENTURE.includes(activityId) ? 'holiday_maoxian_reward_double' : 'holiday_fuben_reward_double');
    return getCnfIdsByPlan(table, planOf(activityId)).map((id) => Number(rowVal(table, id, 'func_id')));
  }
}
