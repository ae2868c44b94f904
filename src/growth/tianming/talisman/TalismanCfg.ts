import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'talisman';

/** Talismans. pending: all but the looks of an item */
export class TalismanCfg extends TableCfg {
  static ins = single(() => new TalismanCfg());

  getFabaoName(itemId: number): string {
    return this.col(TABLE, itemId, 'name', '');
  }
  getFabaoIconUrl(itemId: number): string {
    return this.image('item', this.col(TABLE, itemId, 'icon'));
  }
  getFabaoQuality(itemId: number): number {
    return this.col(TABLE, itemId, 'quality', 1);
  }
  getTunshiMaxLv(): number {
    return 0;
  }
  /** What the next devour level costs; `undefined` past the last one. */
  getTunshiItemCost(_lv: number): number | undefined {
    return undefined;
  }
}
