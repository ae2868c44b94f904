import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'xiuchan_fuzhou';

/** The xiuchan system. pending: all but the looks of an item */
export class XiuchanCfg extends TableCfg {
  static ins = single(() => new XiuchanCfg());

  getFuzhouName(itemId: number): string {
    return this.col(TABLE, itemId, 'name', '');
  }
  getFuzhouIconUrl(itemId: number): string {
    return this.image('item', this.col(TABLE, itemId, 'icon'));
  }
  getFuzhouQuality(itemId: number): number {
    return this.col(TABLE, itemId, 'quality', 1);
  }
  getAllTizhiIds(): number[] {
    return [];
  }
}
