import { BagCfg } from '../../../common/item/BagCfg';
import type { RewardList } from '../../../common/item/records';
import { sortBy } from '../../../common/lists/sortBy';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

const POT = 'hefu_lianyao';
const COSTS = 'hefu_lianyao_cost';

/** A goal: a refining value, or a number of draws. */
interface Target {
  need: number;
  reward: RewardList;
  /** The item whose picture stands for the goal. */
  icon?: number;
  quality?: number;
  /** Markup. */
  desc?: string;
}
/** A prize on show. */
interface Shown {
  /** 1: supreme, 2: top grade. */
  type: number;
  item_id: number;
  item_count: number;
  open_day?: readonly number[];
}
const SUPREME = 1;
const TOP_GRADE = 2;
const targets = (activityId: number): PlanTable<Target> => new PlanTable('hefu_lianyao_target', [activityId]);
const finals = (activityId: number): PlanTable<Target> => new PlanTable('hefu_lianyao_final', [activityId]);
const shown = (activityId: number): PlanTable<Shown> => new PlanTable('hefu_lianyao_display', [activityId]);

/** The refining pot. */
export class HefuLianyaoCfg extends TableCfg {
  static ins = single(() => new HefuLianyaoCfg());

  /** The ticket for one draw. */
  getLianyaoItemId = (): number => this.col(POT, 1, 'item_id', 0);
  getMaxLuckyValue = (): number => this.col(POT, 1, 'max_lucky', 0);
  /** How many one may draw at once: a few, more, many. */
  getLianyaoCountIds = (): number[] => this.ids(COSTS);
  /** Attribute type of the money, and how much of it. */
  getLianyaoCost = (count: number): readonly [attrType: number, amount: number] | undefined => this.col(COSTS, count, 'cost');
  /** The refining value that so many draws give besides. */
  getLianyaoCoin = (count: number): number => this.col(COSTS, count, 'coin', 0);

  /** The goals for refining values, the lowest first. */
  getTargetRewardIds(plan: number, activityId: number): number[] {
    return sortBy(targets(activityId).getAllIds(plan), this.getTargetCount);
  }
  /** The refining value that it takes; nobody reaches one without a row. */
  getTargetCount = (id: number): number => this.col('hefu_lianyao_target', id, 'need', Infinity);
  getTargetIconUrl = (id: number): string => BagCfg.ins().getItemIconUrl(this.col('hefu_lianyao_target', id, 'icon', 0));
  getTargetQuality = (id: number): number => this.col('hefu_lianyao_target', id, 'quality', 1);
  getTargetReward = (id: number): RewardList => this.col('hefu_lianyao_target', id, 'reward', []);
  getTargetDesc = (id: number): string => this.col('hefu_lianyao_target', id, 'desc', '');

  /** The row of the final reward; 0 for a plan without one. */
  getFinalRewardId = (plan: number, activityId: number): number => finals(activityId).getAllIds(plan)[0] ?? 0;
  /** The draws that the final reward takes. */
  getFinalCount = (id: number): number => this.col('hefu_lianyao_final', id, 'need', Infinity);
  getFinalReward = (id: number): RewardList => this.col('hefu_lianyao_final', id, 'reward', []);

  /** The first of the days on which the same prizes are on show; help texts are numbered by it. */
  getDisplayOpenDay(plan: number, activityId: number): number {
    const [id] = shown(activityId).getAllIds(plan);
    return (id && shown(activityId).cell(id, 'open_day')?.[0]) || 1;
  }
  getBestDisplayIds = (plan: number, activityId: number): number[] => this.getShown(plan, activityId, SUPREME);
  getJipinDisplayIds = (plan: number, activityId: number): number[] => this.getShown(plan, activityId, TOP_GRADE);
  getBestItemId = (id: number): number => this.col('hefu_lianyao_display', id, 'item_id', 0);
  getBestItemCount = (id: number): number => this.col('hefu_lianyao_display', id, 'item_count', 0);
  getJipinItemId = (id: number): number => this.getBestItemId(id);
  getJipinItemCount = (id: number): number => this.getBestItemCount(id);

  private getShown(plan: number, activityId: number, type: number): number[] {
    const table = shown(activityId);
    return table.getAllIds(plan).filter((id) => table.cell(id, 'type') === type);
  }
}
