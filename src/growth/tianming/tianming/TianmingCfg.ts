import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** Tianming. pending: all but its lists */
export class TianmingCfg extends TableCfg {
  static ins = single(() => new TianmingCfg());
  getZhenshenIds(): number[] {
    return [];
  }
  getQishouIds(): number[] {
    return [];
  }
}
