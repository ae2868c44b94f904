import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'universal_boss';

/** The world bosses. pending: their fights and rewards */
export class WorldBossCfg extends TableCfg {
  static ins = single(() => new WorldBossCfg());
  getMonsterId = (bossId: number): number => this.col(TABLE, bossId, 'monster_id', 0);
  getUnlockLv = (bossId: number): number => this.col(TABLE, bossId, 'unlock_lv', 0);
  getName = (bossId: number): string => this.col(TABLE, bossId, 'name', '');
}
