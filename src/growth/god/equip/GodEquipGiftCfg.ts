/*
 * Reads the columns of the gift pack table, each by the id of a row. The getters go through the
 * inherited `cell`, with PackRow giving the type of each column. Apart from the name, a value can
 * be undefined, and the caller has to deal with that.
 */
import { PlanTable } from '../../../activity/base/PlanTable';
import type { RewardList } from '../../../common/item/records';
import { Activity_KaifuGodEquipGift } from '../../../ids/activities';
import { single } from '../../../platform/single';

interface PackRow {
  reward: RewardList;
  price: number;
  /** The price before the discount. */
  desc: number | string;
  recharge_id: number;
  name: string;
  index: number;
}

/** Packs of god equipment, sold after the server's opening. */
export class GodEquipGiftCfg extends PlanTable<PackRow> {
  static ins = single(() => new GodEquipGiftCfg());

  constructor() {
    super('kaifu_godequipgift', [Activity_KaifuGodEquipGift]);
  }
  getReward = (id: number): RewardList | undefined => this.cell(id, 'reward');
  getPrice = (id: number): number | undefined => this.cell(id, 'price');
  /**
   * The column `desc` may hold a number or a text, so check the type before calculating with it.
   */
  getOldPrice = (id: number): number | string | undefined => this.cell(id, 'desc');
  getRechargeId = (id: number): number | undefined => this.cell(id, 'recharge_id');
  /**
   * A missing name becomes an empty text, so callers always get a string.
   */
  getRechargeNameById = (id: number): string => this.cell(id, 'name') ?? '';
  getIndex = (id: number): number | undefined => this.cell(id, 'index');
}
