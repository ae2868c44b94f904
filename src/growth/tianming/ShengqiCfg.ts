import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** The shengqi. pending: all but their list */
export class ShengqiCfg extends TableCfg {
  static ins = single(() => new ShengqiCfg());
  getShengqiIds(): number[] {
    return [];
  }
}
