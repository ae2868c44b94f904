/*
 * Reads the xiantong packs from `kaifu_xiantonggift`, one column per getter, through the inherited
 * `cell` lookup. A missing cell turns into an empty list, 0 or an empty string, so callers need no
 * check of their own; the price alone stays `undefined`.
 */
import { PlanTable } from '../../activity/base/PlanTable';
import type { RewardList } from '../../common/item/records';
import { Activity_KaifuXiantongGift } from '../../ids/activities';
import { single } from '../../platform/single';

interface XiantongGiftRow {
  reward: RewardList;
  price: number;
  recharge_id: number;
  fc: number;
  worth_image: string;
  item_id: number;
  particle: string;
  index: number;
}

/** Packs around the xiantong. */
export class XiantongGiftCfg extends PlanTable<XiantongGiftRow> {
  static ins = single(() => new XiantongGiftCfg('kaifu_xiantonggift', [Activity_KaifuXiantongGift]));

  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  /**
   * No fallback here, so that a missing price can be told from a price of 0.
   */
  getPrice = (id: number): number | undefined => this.cell(id, 'price');
  getRechargeId = (id: number): number => this.cell(id, 'recharge_id') ?? 0;
  /** The fighting capacity that the pack brings. */
  getFcUp = (id: number): number => this.cell(id, 'fc') ?? 0;
  getGiftWorthUrl = (id: number): string => this.cell(id, 'worth_image') ?? '';
  getDisplayItemId = (id: number): number => this.cell(id, 'item_id') ?? 0;
  getParticle = (id: number): string => this.cell(id, 'particle') ?? '';
  getIndex = (id: number): number => this.cell(id, 'index') ?? 0;
}
