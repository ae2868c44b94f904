/*
 * Answers for two login activities through one object that holds a table for each. The same row id
 * can occur in both tables, so callers pass the activity along with it. An activity other than
 * these two gives empty results instead of an error.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_HefuDailyLogin, Activity_HefuTotalLogin } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';
import { HefuLoginUtil } from '../HefuLoginUtil';

interface Row {
  /** Days with a log-in. */
  day: number;
  display_reward: RewardList;
  /** Markup. */
  desc: string;
}
/**
 * The activity decides both the name of the table and the plan that applies.
 */
const tableOf = (activityId: number): PlanTable<Row> => new PlanTable(HefuLoginUtil.getCnfStr(activityId), [activityId]);

/** Rewards of the two login activities after a merge of servers, each with a table of its own. */
export class HefuTotalLoginCfg {
  static ins = single(() => new HefuTotalLoginCfg());
  private readonly tables: Readonly<Record<number, PlanTable<Row>>> = {
    [Activity_HefuTotalLogin]: tableOf(Activity_HefuTotalLogin),
    [Activity_HefuDailyLogin]: tableOf(Activity_HefuDailyLogin),
  };

  getIdsByPlanId = (plan: number, activityId: number): number[] => this.tables[activityId]?.getAllIds(plan) ?? [];
  /**
   * Stays undefined for an unknown row; a 0 could pass for a goal that is reached from the start.
   */
  getDrawDay = (id: number, activityId: number): number | undefined => this.tables[activityId]?.cell(id, 'day');
  getDisplayReward = (id: number, activityId: number): RewardList => this.tables[activityId]?.cell(id, 'display_reward') ?? [];
  getDesc = (id: number, activityId: number): string => this.tables[activityId]?.cell(id, 'desc') ?? '';
}
