import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { Activity_KaifuLuckyPurchaseNew } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

const BATCHES = 'lucky_purchase_new_buy';
interface Goal {
  /** The purchases or yuan that the reward takes. */
  count: number;
  reward: RewardList;
}
interface Prize {
  item_id: number;
  item_count: number;
  /** 1 for the prize whose winner the server announces. */
  is_big?: number;
}
const table = <Row extends object>(name: string): PlanTable<Row> => new PlanTable<Row>(name, [Activity_KaifuLuckyPurchaseNew]);

/** A purchase that may win much more: its prizes, its prices, and the rewards for buying and recharging. */
export class LuckyPurchaseNewCfg extends TableCfg {
  static ins = single(() => new LuckyPurchaseNewCfg());
  private readonly prizes = table<Prize>('lucky_purchase_new_prize');
  readonly buyRewards = table<Goal>('lucky_purchase_new_feedback');
  readonly rechargeRewards = table<Goal>('lucky_purchase_new_privilege');

  /** Numbers of purchases that are sold at once. */
  getBuyIds = (): number[] => this.ids(BATCHES);
  /** The price of a batch of purchases in gold; the next value is the points that it brings. */
  getBuyCost = (buyId: number): number | undefined => this.col(BATCHES, buyId, 'gold');
  getScore = (buyId: number): number => this.col(BATCHES, buyId, 'score', 0);
  getBRIds = (): number[] => this.buyRewards.getAllIdsByPlan();
  getRRIds = (): number[] => this.rechargeRewards.getAllIdsByPlan();
  getPrizes(big: boolean): RewardList {
    const ids = this.prizes.getAllIdsByPlan().filter((id) => !!this.prizes.cell(id, 'is_big') === big);
    return ids.map((id) => [this.prizes.cell(id, 'item_id') ?? 0, this.prizes.cell(id, 'item_count') ?? 1]);
  }
}
