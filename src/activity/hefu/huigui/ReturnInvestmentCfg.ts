import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { Activity_HuiguiInvestment } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** 1 is the day on which the player invests. */
  day: number;
  reward: RewardList;
  desc: string;
}
/** What an investment brings day by day. */
export class ReturnInvestmentCfg extends TableCfg {
  static ins = single(() => new ReturnInvestmentCfg());
  private readonly rows = new PlanTable<Row>('huigui_investment_reward', [Activity_HuiguiInvestment]);

  getIdsByPlanId = (plan?: number): number[] => this.rows.getAllIds(plan);
  getDay = (id: number): number | undefined => this.rows.cell(id, 'day');
  getReward = (id: number): RewardList => this.rows.cell(id, 'reward') ?? [];
  getDesc = (id: number): string => this.rows.cell(id, 'desc') ?? '';
  /** The price of the investment in gold. */
  getCost = (id: number): number | undefined => this.col('huigui_investment_cost', id, 'cost');
}
