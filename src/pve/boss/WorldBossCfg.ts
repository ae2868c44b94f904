import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'universal_boss';

/** The bosses that everybody on the server fights. */
export class WorldBossCfg extends TableCfg {
  static ins = single(() => new WorldBossCfg());

  getAllIds = (): number[] => this.ids(TABLE);
  getMonsterId = (bossId: number): number => this.col(TABLE, bossId, 'monster_id', 0);
  getUnlockLv = (bossId: number): number => this.col(TABLE, bossId, 'unlock_lv', 0);
  getName = (bossId: number): string => this.col(TABLE, bossId, 'name', '');
  getDisplayReward = (bossId: number): RewardList => this.col<RewardList>(TABLE, bossId, 'display_reward', []);
  /** A dead boss comes back at once for this item, or for gold. */
  getItemCostId = (bossId: number): number => this.col(TABLE, bossId, 'revive_item', 0);
  getGoldCost = (bossId: number): number | undefined => this.col(TABLE, bossId, 'revive_gold');
}
