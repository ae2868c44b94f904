import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'xiantong_books';

/** The books of the xiantong. pending: all but the looks of an item */
export class XiantongMijiCfg extends TableCfg {
  static ins = single(() => new XiantongMijiCfg());

  getMijiName(itemId: number): string {
    return this.col(TABLE, itemId, 'name', '');
  }
  getMijiIconUrl(itemId: number): string {
    return this.image('item', this.col(TABLE, itemId, 'icon'));
  }
  getMijiQuality(itemId: number): number {
    return this.col(TABLE, itemId, 'quality', 1);
  }
  getMijiIds(): number[] {
    return [];
  }
}
