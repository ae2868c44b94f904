/*
 * Reads the bosses' names, levels, monster ids and displayed rewards from one table by boss id.
 * Each column read also names a default: an empty text, 0 or an empty list.
 */
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'feishengshilian_guanqia';

/** The bosses of the fly trail, each stronger than the one before. */
export class FlyTrailCfg extends TableCfg {
  static ins = single(() => new FlyTrailCfg());

  /**
   * FlyTrailUI opens on the first id and steps along this list, so its order is the order of the
   * arrows.
   */
  getGuanqiaIds(): number[] {
    return this.ids(TABLE);
  }
  getMonsterName(id: number): string {
    return this.col(TABLE, id, 'name', '');
  }
  getMonsterLv(id: number): number {
    return this.col(TABLE, id, 'lv', 0);
  }
  getMonsterId(id: number): number {
    return this.col(TABLE, id, 'monster_id', 0);
  }
  getPassReward(id: number): RewardList {
    return this.col<RewardList>(TABLE, id, 'display_pass_reward', []);
  }
  /** Besides, for who holds a month card. */
  getMonthCardReward(id: number): RewardList {
    return this.col<RewardList>(TABLE, id, 'display_month_reward', []);
  }
  getAssistReward(id: number): RewardList {
    return this.col<RewardList>(TABLE, id, 'display_assist_reward', []);
  }
}
