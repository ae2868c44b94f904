import { GlobalUtil } from '../../../common/GlobalUtil';
import type { RewardList } from '../../../common/item/records';
import { Activity_KaifuQiguo } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

interface Treasure {
  plan: number;
  reward: RewardList;
  /** 1 for the rare ones. */
  is_sp: number;
}
/** One reward of a treasure, for the preview. */
export interface TreasureReward {
  id: number;
  reward: RewardList[number];
}

/** What can be dug up. Its plan is that of the fruit tree. */
export class FootPrintTreasureCfg extends PlanTable<Treasure> {
  static ins = single(() => new FootPrintTreasureCfg('footprint_treasure_reward', [Activity_KaifuQiguo]));

  override getAllIds(): number[] {
    return this.ids(this.table);
  }
  getAllIdsBayPlan(): number[] {
    return this.getAllIdsByPlan();
  }
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  isSpecial = (id: number): boolean => !!this.cell(id, 'is_sp');
  getShowItemId = (id: number): number => this.getReward(id)[0]?.[0] ?? 0;
  getAllRewards(): TreasureReward[] {
    return this.getAllIdsBayPlan().flatMap((id) => this.getReward(id).map((reward) => ({ id, reward })));
  }
  /** The daily activity that brings a dig each: "30/60". */
  getActiveStr(): string {
    return this.col<number[]>('footprint_treasure_activity', 1, 'value', []).join('/');
  }
  /** Gold for one dig; nothing where no constant tells it. */
  getBuyCost = (): number | undefined => GlobalUtil.ins().getPrice('footprint_buy_count_cost');
}
