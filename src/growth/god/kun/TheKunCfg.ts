import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** The kun. pending: all but its lists */
export class TheKunCfg extends TableCfg {
  static ins = single(() => new TheKunCfg());
  getKunIds(): number[] {
    return [];
  }
  getSkinIds(_kunId: number): number[] {
    return [];
  }
}
