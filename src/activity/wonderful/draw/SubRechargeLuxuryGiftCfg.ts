import type { RewardList } from '../../../common/item/records';
import { sortBy } from '../../../common/lists/sortBy';
import { Activity_FestivalRechargeLuxuryGift, Activity_WonderfulRechargeLuxuryGift } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';
import { type RewardData, toRewardData } from '../../base/treasure/rewardData';

interface SlotRow {
  item_id: number;
  item_count: number;
  /** 1 for a reward that sparkles. */
  reward_effect: number;
  position: number;
  desckey: string;
}
interface RewardRow {
  reward: RewardList;
  rmb: number;
}
interface StepRow {
  rmb: number;
  /** Draws in all for whoever has recharged that much. */
  count: number;
}
/** The wonderful activity and its twin at the festival. The day is that of the wonderful one, unless only the twin runs. */
const twins = [Activity_WonderfulRechargeLuxuryGift, Activity_FestivalRechargeLuxuryGift] as const;
const SLOTS = 'new_wonderful_recharge_gift_lottery';
const REWARDS = 'new_wonderful_recharge_gift_reward';
const STEPS = 'new_wonderful_recharge_gift_lottery_count';

/** A wheel that recharging turns, and fixed rewards for recharging. */
export class SubRechargeLuxuryGiftCfg {
  static ins = single(() => new SubRechargeLuxuryGiftCfg());
  private readonly slots = new PlanTable<SlotRow>(SLOTS, twins);
  private readonly rewards = new PlanTable<RewardRow>(REWARDS, twins);
  private readonly steps = new PlanTable<StepRow>(STEPS, twins);

  getAllIds = (plan: number, table: string): number[] => new PlanTable(table, twins).getAllIds(plan);
  getAllPreviewRewardIds = (plan: number): number[] => this.slots.getAllIds(plan);
  /** The prizes by their places on the wheel. */
  getAllPreviewRewardInfo(plan: number): { id: number; data: [itemId: number, count: number]; reward_effect: number; position: number }[] {
    const infos = this.getAllPreviewRewardIds(plan).map((id) => ({
      id,
      data: [this.getPreviewRewardId(id), this.getPreviewRewardCount(id)] as [number, number],
      reward_effect: this.getPreviewRewardEffect(id),
      position: this.getPreviewRewardPos(id),
    }));
    return sortBy(infos, ({ position }) => position);
  }
  getPreviewRewardId = (id: number): number => this.slots.cell(id, 'item_id') ?? 0;
  getPreviewRewardCount = (id: number): number => this.slots.cell(id, 'item_count') ?? 0;
  getPreviewRewardEffect = (id: number): number => this.slots.cell(id, 'reward_effect') ?? 0;
  getPreviewRewardPos = (id: number): number => this.slots.cell(id, 'position') ?? 0;
  /** The key of the rules: the first that a slot names. */
  getDescKey = (plan: number): string =>
    this.getAllPreviewRewardIds(plan)
      .map((id) => this.slots.cell(id, 'desckey'))
      .find(Boolean) ?? '';

  /** `value`: what must be recharged, in yuan. */
  getAllRechargeRewardInfos(plan: number): RewardData[] {
    const infos = this.rewards.getAllIds(plan).map((id) => {
      const [itemId = 0, count = 0] = this.getRechargeRewardInfos(id)[0] ?? [];
      return toRewardData({ id, itemId, count, value: this.getRechargeRewardRMB(id) });
    });
    return sortBy(infos, ({ value }) => value);
  }
  getRechargeRewardInfos = (id: number): RewardList => this.rewards.cell(id, 'reward') ?? [];
  /** The amount that earns a row's draws; a missing row is never reached. */
  getRechargeRewardRMB = (id: number): number => this.rewards.cell(id, 'rmb') ?? Infinity;
  getMaxRechargeRewardRmg = (plan: number): number => Math.max(0, ...this.rewards.getAllIds(plan).map(this.getRechargeRewardRMB));

  private stepsOf = (plan: number): StepRow[] =>
    this.steps.getAllIds(plan).map((id) => ({ rmb: this.steps.cell(id, 'rmb') ?? Infinity, count: this.steps.cell(id, 'count') ?? 0 }));
  getMaxRechargeRMB = (plan: number): number => Math.max(0, ...this.stepsOf(plan).map(({ rmb }) => rmb));
  getMaxTreasureCount = (plan: number): number => Math.max(0, ...this.stepsOf(plan).map(({ count }) => count));
  /** Draws that so much money has earned in all. */
  getCurTreasureCount(plan: number, amount: number): number {
    const steps = this.stepsOf(plan);
    const missing = steps.findIndex(({ rmb }) => rmb > amount);
    return (missing < 0 ? steps : steps.slice(0, missing)).at(-1)?.count ?? 0;
  }
  /** The amount that earns the next draws; 0 after the last. */
  getNextRechargeRMB = (plan: number, amount: number): number => this.stepsOf(plan).find(({ rmb }) => rmb > amount)?.rmb ?? 0;
}
