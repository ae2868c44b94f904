import type { RewardList } from '../../../common/item/records';
import * as Activity from '../../../ids/activities';
import { single } from '../../../platform/single';
import { planOf } from '../../base/ActivityTimes';
import { PlanTable } from '../../base/PlanTable';
import { BoxGreatGiftMgr } from '../draw/BoxGreatGiftMgr';
import { FestivalConvertMgr } from './FestivalConvertMgr';

interface Row {
  /** How often the exchange can be made. */
  count: number;
  items: RewardList;
  /** What the exchange gives; only the first entry counts. */
  reward: RewardList;
}
const { Activity_FestivalConvert: FESTIVAL, Activity_WonderfulFestivalConvert: WONDERFUL } = Activity;
/** Activities that take keys, not materials. */
const BOXES: readonly number[] = [Activity.Activity_FestivalBoxGreatGift, Activity.Activity_WonderfulBoxGreatGift];

/** What festivals take in exchange, and what they give. */
export class FestivalConvertCfg extends PlanTable<Row> {
  static ins = single(() => new FestivalConvertCfg('festival_exchange_reward', [FESTIVAL, WONDERFUL, FESTIVAL]));

  getIdsByPlanId = (plan: number): number[] => this.getAllIds(plan);
  getConvertNum = (id: number): number => this.cell(id, 'count') ?? 0;
  getConvertReward = (id: number): RewardList => this.cell(id, 'items') ?? [];
  /** All that the exchange takes, and at the end what it gives. */
  getReward = (id: number): RewardList => [...this.getConvertReward(id), ...(this.cell(id, 'reward') ?? []).slice(0, 1)];

  /** Whether the activity takes the item, as a material or as a key. */
  isFestivalConvertItem(itemId: number, activityId: number): boolean {
    const column = BOXES.includes(activityId) ? 'box_key' : 'items';
    return !!this.col<number[]>('festival_exchange_items', planOf(activityId), column)?.includes(itemId);
  }
  /** False while an open festival takes the item. */
  checkCanConvert(itemId: number): boolean {
    return ![FestivalConvertMgr.ins(), BoxGreatGiftMgr.ins()].some((mgr) => mgr.isOpen() && this.isFestivalConvertItem(itemId, mgr.getActivityId()));
  }
}
