import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** How monsters look during a festival. */
export class FestivalMonsterChangeCfg extends TableCfg {
  static ins = single(() => new FestivalMonsterChangeCfg());
  /** The movie clip, empty for none. */
  getResKey(id: number): string {
    return this.col('festival_monsterchange', id, 'res_key', '');
  }
}
