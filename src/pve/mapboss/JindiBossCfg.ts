import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'jindiboss_guanqia';

/** The bosses of the forbidden land. pending: their fights and rewards */
export class JindiBossCfg extends TableCfg {
  static ins = single(() => new JindiBossCfg());
  getMonsterId = (bossId: number): number => this.col(TABLE, bossId, 'monster_id', 0);
  getMonsterLv = (bossId: number): number => this.col(TABLE, bossId, 'boss_lv', 0);
  getMonsterName = (bossId: number): string => this.col(TABLE, bossId, 'boss_name', '');
}
