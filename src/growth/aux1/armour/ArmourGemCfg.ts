import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'armour_gem';

/** The gems of armour. pending: all but the looks of an item */
export class ArmourGemCfg extends TableCfg {
  static ins = single(() => new ArmourGemCfg());

  getName(itemId: number): string {
    return this.col(TABLE, itemId, 'name', '');
  }
  getIconUrl(itemId: number): string {
    return this.image('item', this.col(TABLE, itemId, 'icon'));
  }
  getQuality(itemId: number): number {
    return this.col(TABLE, itemId, 'quality', 1);
  }
}
