import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'the_kun_strangefire';

/** The strange fires of the kun. pending: all but the looks of an item */
export class StrangeFireCfg extends TableCfg {
  static ins = single(() => new StrangeFireCfg());

  getFireItemFcById(itemId: number): number {
    return this.col(TABLE, itemId, 'fc', 0);
  }
}
