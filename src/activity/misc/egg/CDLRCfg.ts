import { GlobalUtil } from '../../../common/GlobalUtil';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { Activity_KaifuCDLR_1154, Activity_KaifuCDLRRecharge } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

const BIG = 'lucky_egg_hunt_big_reward';
const SMALL = 'lucky_egg_hunt_small_reward';

interface GoalRow {
  /** The hammer whose eggs count. */
  type: number;
  count: number;
  reward: RewardList;
}
interface RechargeRow {
  /** Yuan of one payment. */
  rmb: number;
  /** 0 is without limit. */
  times: number;
  reward: RewardList;
}

/** The egg hunt: what lies in the eggs, and the rewards for breaking them and for recharging. */
export class CDLRCfg extends TableCfg {
  static ins = single(() => new CDLRCfg());
  private readonly goals = new PlanTable<GoalRow>('lucky_egg_hunt_goal', [Activity_KaifuCDLR_1154]);
  private readonly recharges = new PlanTable<RechargeRow>('lucky_egg_hunt_single_recharge', [Activity_KaifuCDLRRecharge]);

  /** The hammer for one egg, and the one for all. */
  getZdchItemId = (): number => GlobalUtil.ins().getValue('egg_hunt_item_1');
  getLshchItemId = (): number => GlobalUtil.ins().getValue('egg_hunt_item_2');
  /** [item, count] */
  getBigReward = (id: number): readonly number[] | undefined => this.col<RewardList>(BIG, id, 'reward')?.[0];
  getSmallReward = (id: number): readonly number[] | undefined => this.col<RewardList>(SMALL, id, 'reward')?.[0];

  getGoalIds = (): number[] => this.goals.getAllIdsByPlan();
  getGoalType = (id: number): number => this.goals.cell(id, 'type') ?? 0;
  getGoalCount = (id: number): number | undefined => this.goals.cell(id, 'count');
  getGoalReward = (id: number): RewardList => this.goals.cell(id, 'reward') ?? [];

  getIdsByPlanId = (plan: number): number[] => this.recharges.getAllIdsByPlan(plan);
  getTimes = (id: number): number => this.recharges.cell(id, 'times') ?? 0;
  getRmb = (id: number): number => this.recharges.cell(id, 'rmb') ?? 0;
  getReward = (id: number): RewardList => this.recharges.cell(id, 'reward') ?? [];
}
