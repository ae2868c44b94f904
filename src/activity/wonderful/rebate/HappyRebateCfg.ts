import type { RewardList } from '../../../common/item/records';
import { Activity_BgHappyRebate, Activity_KaifuHappyRebate } from '../../../ids/activities';
import { Shop_HappyRebate } from '../../../ids/shops';
import { single } from '../../../platform/single';
import { ShopBaseCfg } from '../../../shop/base/ShopBaseCfg';
import { PlanTable } from '../../base/PlanTable';

interface Row {
  /** The spent gold that reaches the row. */
  count: number;
  /** The share that comes back: 0.15 are 15%. */
  rebate_rate: number;
  display_reward: RewardList;
  descStr: string;
}
/** How much comes back for how much gold. */
export class HappyRebateGiftCfg extends PlanTable<Row> {
  static ins = single(() => new HappyRebateGiftCfg('consume_rebate', [Activity_KaifuHappyRebate, Activity_BgHappyRebate]));

  getAllGiftIdsByPlan = (plan: number): number[] => this.getAllIdsByPlan(plan);
  getRebateById = (id: number): number => this.cell(id, 'rebate_rate') ?? 0;
  /** The gold that reaches a row; a row that does not exist is never reached. */
  getGodCountById = (id: number): number => this.cell(id, 'count') ?? Infinity;
  getRewardById = (id: number): RewardList => this.cell(id, 'display_reward') ?? [];
  getDescStr = (id: number): string => this.cell(id, 'descStr') ?? '';
}

/** The goods beside the rebate. */
export class HappyRebateShopCfg extends ShopBaseCfg {
  static ins = single(() => new HappyRebateShopCfg());

  constructor() {
    super();
    this.init(Shop_HappyRebate);
  }
  getAllShopIdsByPlan = (plan: number): number[] => this.getAllItemCnfIds().filter((id) => this.of(id, 'plan', 0) === plan);
}
