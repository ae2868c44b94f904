import type { RewardList } from '../../common/item/records';
import { Activity_FestivalXilianCarnival, Activity_WonderfulPetSkillXilian } from '../../ids/activities';
import { single } from '../../platform/single';
import { dayOf } from '../base/ActivityTimes';
import { PlanTable } from '../base/PlanTable';

interface Row {
  /** How often pet skills have to be rerolled. */
  times: number;
  desc: string;
  reward: RewardList;
}

/** The feast of rerolls. */
export class XilianCarnivalCfg extends PlanTable<Row> {
  static ins = single(
    () => new XilianCarnivalCfg('wonderful_xiliankuanghuan_reward', [Activity_WonderfulPetSkillXilian, Activity_FestivalXilianCarnival]),
  );

  getIdsByPlanId = (plan: number, activityId: number): number[] => this.getAllIds(plan, dayOf(activityId));
  getParam = (id: number): number | undefined => this.cell(id, 'times');
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  /** The share of a price that is left: 0.8 is a fifth off. */
  getDisCount(plan: number): number {
    return this.col('wonderful_xiliankuanghuan_base', plan, 'discount', 1);
  }
}
