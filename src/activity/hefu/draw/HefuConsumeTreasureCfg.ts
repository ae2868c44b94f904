import type { RewardList } from '../../../common/item/records';
import { single } from '../../../platform/single';
import { WheelTable } from '../../base/draw/WheelTable';
import { PlanTable } from '../../base/PlanTable';

interface Earning {
  /** Gold that has to be spent for one draw. */
  gold: number;
  /** The most draws that can be earned. */
  max_count: number;
}
const wheel = (activityId: number): WheelTable => new WheelTable('hefu_consume_treasure', [activityId]);
const earning = (activityId: number): PlanTable<Earning> => new PlanTable('hefu_consume_treasure_count', [activityId]);

/** The wheel for those who spend gold, on a merged server and among the wonderful activities. */
export class HefuConsumeTreasureCfg {
  static ins = single(() => new HefuConsumeTreasureCfg());

  getAllReward = (activityId: number): RewardList => wheel(activityId).getAllReward();
  getEffect = (activityId: number): number[] => wheel(activityId).getEffect();
  getDescKey = (activityId: number): string => wheel(activityId).getDescKey();

  getGold = (activityId: number): number => earning(activityId).first('gold') ?? 0;
  getAllCount = (activityId: number, _spent?: number): number => earning(activityId).first('max_count') ?? 0;
  /** The gold that earns all draws. */
  getMaxGold = (activityId: number): number => this.getAllCount(activityId) * this.getGold(activityId);
  /** The gold that earns the next draw; past the last one, that of the last. */
  getNextGold(activityId: number, spent: number): number {
    const gold = this.getGold(activityId);
    return gold && gold * Math.min(Math.floor(spent / gold) + 1, this.getAllCount(activityId));
  }
}
