import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** The flash sale. pending: its stages */
export class SeckillBuyCfg extends TableCfg {
  static ins = single(() => new SeckillBuyCfg());
  /** A time of day, empty for none. */
  getStartTimeStrByPlan(_plan: number, _stage: number): string {
    return '';
  }
}
