/*
 * Gives typed access to four reward tables. Each class ties a table name and an activity to
 * PlanTable, getIds lists the rows by plan, and the other getters read one cell by row id. Missing
 * cells become 0, an empty list or an empty text, except for the two goals, gold and money, which
 * stay undefined.
 */
import type { RewardList } from '../../../common/item/records';
import * as Activity from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface ExchangeRow {
  /** What the exchange takes; only the first pair is the price. */
  items: RewardList;
  reward: RewardList;
  /** How often the row can be exchanged; 999 is without limit. */
  count: number;
}
export class TjhlExchangeCfg extends PlanTable<ExchangeRow> {
  static ins = single(() => new TjhlExchangeCfg('tjhl_exchange_reward', [Activity.Activity_BgTjhlExchange]));

  getIds = (): number[] => this.getAllIdsByPlan();
  /**
   * An empty list means that there is no price, and canExchange then refuses the row.
   */
  getNeedItems = (id: number): RewardList => this.cell(id, 'items') ?? [];
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  /**
   * The 999 is handed out as a plain number, so 998 exchanges leave 1. An unknown row has 0.
   */
  getExchangeCnt = (id: number): number => this.cell(id, 'count') ?? 0;
}

interface SingleRow {
  /** The yuan of one payment. */
  rmb: number;
  /** How often it is rewarded. */
  times: number;
  rewards: RewardList;
}
export class TjhlSingleRechargeCfg extends PlanTable<SingleRow> {
  static ins = single(() => new TjhlSingleRechargeCfg('tjhl_single_recharge', [Activity.Activity_BgTjhlSingleRchg]));

  getIds = (): number[] => this.getAllIdsByPlan();
  getRmb = (id: number): number => this.cell(id, 'rmb') ?? 0;
  /**
   * Without a cell the limit is 0, which makes the row count as taken.
   */
  getTimes = (id: number): number => this.cell(id, 'times') ?? 0;
  getReward = (id: number): RewardList => this.cell(id, 'rewards') ?? [];
}

interface ConsumeRow {
  gold: number;
  reward: RewardList;
  /** Markup. */
  desc: string;
}
export class TjhlTotalConsumeCfg extends PlanTable<ConsumeRow> {
  static ins = single(() => new TjhlTotalConsumeCfg('tjhl_totalconsume', [Activity.Activity_BgTjhlTotalConsume]));

  getIds = (): number[] => this.getAllIdsByPlan();
  /**
   * Undefined keeps a missing goal apart from a goal of 0; the row class puts in 0 itself where it
   * has to subtract.
   */
  getGold = (id: number): number | undefined => this.cell(id, 'gold');
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
}

interface RechargeRow {
  /** Yuan. */
  money: number;
  reward: RewardList;
  /** Markup. */
  desc: string;
}
export class TjhlTotalRechargeCfg extends PlanTable<RechargeRow> {
  static ins = single(() => new TjhlTotalRechargeCfg('tjhl_totalrecharge', [Activity.Activity_BgTjhlTotalRchg]));

  getIds = (): number[] => this.getAllIdsByPlan();
  /**
   * As with gold, the caller decides what a missing goal means.
   */
  getMoney = (id: number): number | undefined => this.cell(id, 'money');
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getDesc = (id: number): string => this.cell(id, 'desc') ?? '';
}
