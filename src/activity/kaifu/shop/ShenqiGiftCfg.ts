/*
 * Reads the packs of the shenqi activity from a table whose rows belong to plans. Each accessor
 * fetches one cell by pack id and puts a neutral value in place of a missing one, so callers need
 * no check of their own; the price is the exception.
 */
import type { RewardList } from '../../../common/item/records';
import { Activity_KaifuShenqiGift } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';

/**
 * The types describe a filled row. Cells can still be absent, which is why the accessors below
 * supply defaults.
 */
interface Row {
  reward: RewardList;
  /** Yuan for a product, else gold. */
  price: number;
  recharge_id: number;
  name: string;
  worth_image: string;
  reward_effect: number;
  item_id: number;
  particle: string;
}
/** Packs around the divine artifacts. */
export class ShenqiGiftCfg extends PlanTable<Row> {
  static ins = single(() => new ShenqiGiftCfg('kaifu_shenqigift', [Activity_KaifuShenqiGift]));
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  /**
   * Stays undefined when missing, so that a pack without a price can be told from one that costs
   * 0.
   */
  getPrice = (id: number): number | undefined => this.cell(id, 'price');
  getRechargeId = (id: number): number => this.cell(id, 'recharge_id') ?? 0;
  getRechargeNameById = (id: number): string => this.cell(id, 'name') ?? '';
  getWorthImage = (id: number): string => this.cell(id, 'worth_image') ?? '';
  getRewardEffect = (id: number): number => this.cell(id, 'reward_effect') ?? 0;
  getDisplayItemId = (id: number): number => this.cell(id, 'item_id') ?? 0;
  getParticle = (id: number): string => this.cell(id, 'particle') ?? '';
}
