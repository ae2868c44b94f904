/*
 * Reads the goals for the ascension from one configuration table, one column per method, all keyed
 * by the ids that getIds returns.
 */
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TARGETS = 'kaifu_fly_mubiao';

/** What the ascension is to reach while a server is new. */
export class FlyTargetCfg extends TableCfg {
  static ins = single(() => new FlyTargetCfg());

  getIds(): number[] {
    return this.ids(TARGETS);
  }
  getDesc(id: number): string {
    return this.col(TARGETS, id, 'desc', '');
  }
  getTaskType(id: number): number {
    return this.col(TARGETS, id, 'taskType', 0);
  }
  /**
   * The one column read without a fallback: callers get undefined for a missing condition and can
   * tell it from a condition of 0.
   */
  getCondition(id: number): number | undefined {
    return this.col(TARGETS, id, 'condition');
  }
  getReward(id: number): RewardList {
    return this.col<RewardList>(TARGETS, id, 'reward', []);
  }
  getOrder(id: number): number {
    return this.col(TARGETS, id, 'order', 0);
  }
}
