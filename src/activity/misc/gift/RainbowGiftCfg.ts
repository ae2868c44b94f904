import type { RewardList } from '../../../common/item/records';
import { Activity_BgRainbowGift, Activity_KaifuRainbowGift } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlanTable } from '../../base/PlanTable';
import { RainbowGiftUtil } from './RainbowGiftUtil';

interface Row {
  reward: RewardList;
  /** The name, which begins with the price in yuan. */
  gift_name: string;
  recharge_id: number;
  /** The day of the activity from which it is sold. */
  open_days: number;
  x_offset: number;
  y_offset: number;
  is_large: number;
  scale: number;
}
/** The gifts of the rainbow: seven that money buys, and the big one. */
export class RainbowGiftCfg extends PlanTable<Row> {
  static ins = single(() => new RainbowGiftCfg('rainbow_gift', [Activity_KaifuRainbowGift, Activity_BgRainbowGift]));

  override getAllIds = (): number[] => this.getAllIdsByPlan(RainbowGiftUtil.getPlanId());
  getReward = (id: number): RewardList => this.cell(id, 'reward') ?? [];
  getGiftMoney = (id: number): number => Math.max(0, parseInt(this.cell(id, 'gift_name') ?? '', 10) || 0);
  getRechargeId = (id: number): number | undefined => this.cell(id, 'recharge_id');
  getOpenDay = (id: number): number => this.cell(id, 'open_days') ?? 0;
  /** Where the figure stands: from the middle to the left, and from the ground up. */
  getOffsetX = (id: number): number => this.cell(id, 'x_offset') ?? 0;
  getOffsetY = (id: number): number => this.cell(id, 'y_offset') ?? 0;
  getLarge = (id: number): boolean => !!this.cell(id, 'is_large');
  getScale = (id: number): number => this.cell(id, 'scale') ?? 1;
}
