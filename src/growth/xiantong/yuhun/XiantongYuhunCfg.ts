import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'xiantong_yuhun';

/** The yuhun of the xiantong. pending: all but the looks of an item */
export class XiantongYuhunCfg extends TableCfg {
  static ins = single(() => new XiantongYuhunCfg());

  getYuhunName(itemId: number): string {
    return this.col(TABLE, itemId, 'name', '');
  }
  getYuhunIconUrl(itemId: number): string {
    return this.image('item', this.col(TABLE, itemId, 'icon'));
  }
  getYuhunQuality(itemId: number): number {
    return this.col(TABLE, itemId, 'quality', 1);
  }
}
