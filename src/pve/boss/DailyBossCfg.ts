/*
 * Reads the columns of one config table by boss id, each with a default for a missing value, and
 * picks which bosses the list shows.
 */
import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';
import { unlockedAndNext } from '../unlockedAndNext';

const TABLE = 'daily_boss';

/** The bosses that a role fights alone, each once a day. */
export class DailyBossCfg extends TableCfg {
  static ins = single(() => new DailyBossCfg());

  getAllBossIds = (): number[] => this.ids(TABLE);
  /**
   * `getUnlockLv` is handed over without its object, which works because these getters are arrow
   * functions that keep their `this`.
   */
  getDisplayBossIds = (): number[] => unlockedAndNext(this.getAllBossIds(), this.getUnlockLv);
  getName = (id: number): string => this.col(TABLE, id, 'name', '');
  getMonsterId = (id: number): number => this.col(TABLE, id, 'monster_id', 0);
  getUnlockLv = (id: number): number => this.col(TABLE, id, 'unlock_lv', 0);
  getSweepLv = (id: number): number => this.col(TABLE, id, 'sweep_lv', 0);
  getDisplayReward = (id: number): RewardList => this.col<RewardList>(TABLE, id, 'display_reward', []);
}
