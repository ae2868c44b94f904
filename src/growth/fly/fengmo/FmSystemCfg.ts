import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'fm_hunyu';

/** The fengmo system. pending: all but the looks of an item */
export class FmSystemCfg extends TableCfg {
  static ins = single(() => new FmSystemCfg());

  getHunyuNameById(itemId: number): string {
    return this.col(TABLE, itemId, 'name', '');
  }
  getHunyuIconById(itemId: number): string {
    return this.image('item', this.col(TABLE, itemId, 'icon'));
  }
  /** The name that a skill of the second change of profession shows in a fight. */
  getBattleNameUrl(skillId: number): string {
    return this.image('battlename', this.col('fm_skill', skillId, 'battlename'));
  }
}
