import { GlobalUtil } from '../../../common/GlobalUtil';
import type { RewardList } from '../../../common/item/records';
import { Activity_WonderfulLuckyDice } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** The number of the combination; 1 is the best. */
  times: number;
  name: string;
  desc: string;
  reward_desc: string;
  reward_icon: string;
  reward: RewardList;
}
interface ChangeRow {
  /** The first and the last change of a throw at this price. */
  count: readonly [from: number, to: number];
  cost: number;
}

/** Combinations of five dice, what they bring, and what it costs to help one's luck. */
export class LuckyDiceCfg extends PlanTable<Row> {
  static ins = single(() => new LuckyDiceCfg('wonderful_lucky_dice', [Activity_WonderfulLuckyDice]));
  private readonly changes = new PlanTable<ChangeRow>('wonderful_lucky_dice_change', [Activity_WonderfulLuckyDice]);

  /** All combinations of today, the best first. */
  getTypes = (plan: number): number[] =>
    this.getAllIds(plan)
      .map((id) => this.cell(id, 'times') ?? 0)
      .toSorted((a, b) => a - b);
  getId = (plan: number, type: number): number | undefined => this.getAllIds(plan).find((id) => this.cell(id, 'times') === type);
  getName = (plan: number, type: number): string => this.of(plan, type, 'name') ?? '';
  getDesc = (plan: number, type: number): string => this.of(plan, type, 'desc') ?? '';
  getRewardDesc = (plan: number, type: number): string => this.of(plan, type, 'reward_desc') ?? '';
  getRewardIcon = (plan: number, type: number): string => this.of(plan, type, 'reward_icon') ?? '';
  getReward = (plan: number, type: number): RewardList => this.of(plan, type, 'reward') ?? [];
  private of<Column extends keyof Row>(plan: number, type: number, column: Column): Row[Column] | undefined {
    const id = this.getId(plan, type);
    return id === undefined ? undefined : this.cell(id, column);
  }

  /** Gold for the n-th change of a throw; nothing beyond the table: it is not sold. */
  getChangeCost(plan: number, n: number): number | undefined {
    const id = this.changes.getAllIdsByPlan(plan).find((row) => {
      const [from = Infinity, to = 0] = this.changes.cell(row, 'count') ?? [];
      return from <= n && n <= to;
    });
    return id === undefined ? undefined : this.changes.cell(id, 'cost');
  }
  /** Gold for the best combination at once. */
  getOneKeyCost = (plan: number): number | undefined => this.col('wonderful_lucky_dice_perfect', plan, 'cost');
  getMaxCount = (): number => GlobalUtil.ins().getValue('lucky_dice_daily_count');
}
