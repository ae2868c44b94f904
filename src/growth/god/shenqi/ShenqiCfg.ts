import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** The artifacts. pending: all but their list */
export class ShenqiCfg extends TableCfg {
  static ins = single(() => new ShenqiCfg());
  getShenqiIds(): number[] {
    return [];
  }
}
