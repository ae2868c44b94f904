import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const ORDINARY = 'mingge';
const GOLDEN = 'mingge_golden';

/** The two kinds of mingge. pending: all but their looks */
export class MinggeCfg extends TableCfg {
  static ins = single(() => new MinggeCfg());

  getName(itemId: number, _lv = 1): string {
    return this.col(ORDINARY, itemId, 'name', '');
  }
  getIconUrl(itemId: number, _lv = 1): string {
    return this.image('item', this.col(ORDINARY, itemId, 'icon'));
  }
  getQuality(itemId: number, _lv = 1): number {
    return this.col(ORDINARY, itemId, 'quality', 1);
  }
  getGoldenName(itemId: number): string {
    return this.col(GOLDEN, itemId, 'name', '');
  }
  getGoldenIconUrl(itemId: number): string {
    return this.image('item', this.col(GOLDEN, itemId, 'icon'));
  }
  getGoldenQuality(itemId: number): number {
    return this.col(GOLDEN, itemId, 'quality', 1);
  }
}
