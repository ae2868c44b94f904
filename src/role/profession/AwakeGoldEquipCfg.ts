import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'equipment_awake';

/** Awakened gold equipment. pending: all but the looks of an item */
export class AwakeGoldEquipCfg extends TableCfg {
  static ins = single(() => new AwakeGoldEquipCfg());

  getEquipmentName(itemId: number): string {
    return this.col(TABLE, itemId, 'name', '');
  }
  getEquipmentIconUrl(itemId: number): string {
    return this.image('item', this.col(TABLE, itemId, 'icon'));
  }
  getEquipmentType(itemId: number): number {
    return this.col(TABLE, itemId, 'type', 0);
  }
  getEquipmentLv(itemId: number): number {
    return this.col(TABLE, itemId, 'lv', 0);
  }
  getEquipmentFc(itemId: number): number {
    return this.col(TABLE, itemId, 'fc', 0);
  }
}
