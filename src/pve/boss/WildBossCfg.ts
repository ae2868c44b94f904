import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';
import { unlockedAndNext } from '../unlockedAndNext';

const TABLE = 'wild_boss';

/** Bosses of the own server, each of which one role at a time can occupy. */
export class WildBossCfg extends TableCfg {
  static ins = single(() => new WildBossCfg());

  getAllBossIds = (): number[] => this.ids(TABLE);
  getDisplayBossIds = (): number[] => unlockedAndNext(this.getAllBossIds(), this.getUnlockLv);
  getName = (bossId: number): string => this.col(TABLE, bossId, 'name', '');
  getGuanqiaId = (bossId: number): number => this.col(TABLE, bossId, 'guanqia_id', 0);
  getMonsterId = (bossId: number): number => this.col(TABLE, bossId, 'monster_id', 0);
  getUnlockLv = (bossId: number): number => this.col(TABLE, bossId, 'unlock_lv', 0);
  /** Items for a fight, 0 where it is free. */
  getConsume = (bossId: number): number => this.col(TABLE, bossId, 'consume', 0);
  getAward1 = (bossId: number): RewardList => this.col<RewardList>(TABLE, bossId, 'award1', []);
  getAward2 = (bossId: number): RewardList => this.col<RewardList>(TABLE, bossId, 'award2', []);
}
