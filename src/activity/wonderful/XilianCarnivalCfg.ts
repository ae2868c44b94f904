import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** The feast of rerolls. pending: its goals */
export class XilianCarnivalCfg extends TableCfg {
  static ins = single(() => new XilianCarnivalCfg());
  /** What is left of a price: 0.8 is a fifth off. */
  getDisCount(plan: number): number {
    return this.col('wonderful_xiliankuanghuan_base', plan, 'discount', 1);
  }
}
