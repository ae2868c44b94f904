import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'equipment';

/** Role equipment. pending: all but the looks of an item */
export class EquipCfg extends TableCfg {
  static ins = single(() => new EquipCfg());

  getEquipmentName(itemId: number): string {
    return this.col(TABLE, itemId, 'name', '');
  }
  getEquipmentIconUrl(itemId: number): string {
    return this.image('item', this.col(TABLE, itemId, 'icon'));
  }
  getEquipmentLv(itemId: number): number {
    return this.col(TABLE, itemId, 'lv', 0);
  }
}
