import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'magic_device';

/** Magic devices. pending: all but the looks of an item */
export class MagicDeviceCfg extends TableCfg {
  static ins = single(() => new MagicDeviceCfg());

  getMdNameById(itemId: number): string {
    return this.col(TABLE, itemId, 'name', '');
  }
  getItemIconUrl(itemId: number): string {
    return this.image('item', this.col(TABLE, itemId, 'icon'));
  }
  getMdQualityById(itemId: number): number {
    return this.col(TABLE, itemId, 'quality', 1);
  }
}
