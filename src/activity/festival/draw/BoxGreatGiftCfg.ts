import type { RewardList } from '../../../common/item/records';
import { Activity_FestivalBoxGreatGift, Activity_WonderfulBoxGreatGift } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { act } from '../../base/act';
import { PlanTable } from '../../base/PlanTable';

interface RechargeRow {
  /** How often it pays; 0 is without limit. */
  times: number;
  rmb: number;
  /** The key that opens the box, and how many of them it takes. */
  reward: RewardList;
  /** Markup. */
  desc: string;
}
interface BoxRow {
  /** The key, and how many of them one opening takes. */
  item_cost: RewardList;
  /** How often the box can be opened; 0 is without limit. */
  times: number;
  reward: RewardList;
  icon: number;
  order: number;
}
interface ChanceRow {
  box_id: number;
  plan_name: string;
  reward: RewardList;
}
/** What a box may hold besides its sure reward. */
export interface BoxPreview {
  boxId: number;
  desc: string;
  reward: RewardList;
}

const twins = [Activity_FestivalBoxGreatGift, Activity_WonderfulBoxGreatGift, Activity_FestivalBoxGreatGift] as const;
/** Pictures of boxes: closed and empty ones in each look. */
const shut = ['lanseclose', 'lanseempty', 'jinseclose', 'jinseempty', 'caiseclose', 'caiseempty', 'lanzclose', 'lanzempty'];
const opened = ['lanseopen', 'jinseopen', 'caiseopen', 'lanzopen'];

/** Boxes that keys open, and the recharges that bring the keys. */
export class BoxGreatGiftCfg {
  static ins = single(() => new BoxGreatGiftCfg());
  private readonly recharges = new PlanTable<RechargeRow>('festival_box_gift_recharge', twins);
  private readonly boxes = new PlanTable<BoxRow>('festival_box_gift', twins);
  private readonly chances = new PlanTable<ChanceRow>('festival_box_gift_random_reward', twins);
  private readonly best = new PlanTable<{ reward: RewardList }>('festival_box_item', twins);

  getAllIds = (plan: number, activityId: number): number[] => this.recharges.getAllIds(plan, act(activityId).day());
  getTimes = (id: number): number => this.recharges.cell(id, 'times') ?? 0;
  getRmb = (id: number): number => this.recharges.cell(id, 'rmb') ?? 0;
  getReward = (id: number): RewardList => this.recharges.cell(id, 'reward') ?? [];
  getDesc = (id: number): string => this.recharges.cell(id, 'desc') ?? '';

  getBoxIds = (plan: number): number[] => this.boxes.getAllIds(plan);
  getOpenBoxItem = (id: number): number => this.boxes.cell(id, 'item_cost')?.[0]?.[0] ?? 0;
  /** The price of opening a box; nothing for a box that no row tells of. */
  getOpenBoxCost = (id: number): number | undefined => this.boxes.cell(id, 'item_cost')?.[0]?.[1];
  getCount = (id: number): number => this.boxes.cell(id, 'times') ?? 0;
  getMustReward = (id: number): RewardList => this.boxes.cell(id, 'reward') ?? [];
  getBoxType = (id: number): number => this.boxes.cell(id, 'icon') || 1;
  getBoxOrder = (id: number): number => this.boxes.cell(id, 'order') ?? 0;
  getBoxUrl = (look: number, empty: boolean): string => shut[2 * (look - 1) + Number(empty)] ?? '';
  getBoxOpenUrl = (look: number): string => opened[look - 1] ?? '';

  getShowReward(plan: number): BoxPreview[] {
    const { chances } = this;
    const ids = chances.getAllIds(plan);
    const boxOf = (id: number): number => chances.cell(id, 'box_id') ?? 0;
    const boxIds = [...new Set(ids.map(boxOf))].sort((a, b) => a - b);
    return boxIds.map((boxId) => {
      const ofBox = ids.filter((id) => boxOf(id) === boxId);
      const reward = ofBox.flatMap((id) => chances.cell(id, 'reward')?.slice(0, 1) ?? []);
      return { boxId, desc: chances.cell(ofBox[0]!, 'plan_name') ?? '', reward };
    });
  }
  /** The best prizes that the boxes hold. */
  getJipinShowReward(plan: number): RewardList {
    const [id] = this.best.getAllIds(plan);
    return (id !== undefined && this.best.cell(id, 'reward')) || [];
  }
}
