import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** Magic, its formations and rings. pending: all but their lists */
export class MagicCfg extends TableCfg {
  static ins = single(() => new MagicCfg());
  getMagicRingIds(): number[] {
    return [];
  }
  getMagicZhenfaIds(): number[] {
    return [];
  }
}
