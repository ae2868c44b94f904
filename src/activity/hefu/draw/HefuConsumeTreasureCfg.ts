import type { RewardList } from '../../../common/item/records';
import { single } from '../../../platform/single';
import { WheelTable } from '../../base/draw/WheelTable';

const wheel = (activityId: number): WheelTable => new WheelTable('hefu_consume_treasure', [activityId]);

/** The wheel for those who spend gold, on a merged server and among the wonderful activities. pending: how draws are earned */
export class HefuConsumeTreasureCfg {
  static ins = single(() => new HefuConsumeTreasureCfg());

  getAllReward = (activityId: number): RewardList => wheel(activityId).getAllReward();
  getEffect = (activityId: number): number[] => wheel(activityId).getEffect();
  getDescKey = (activityId: number): string => wheel(activityId).getDescKey();
}
