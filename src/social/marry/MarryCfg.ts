import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** Kinds of marriages. pending: all but their buff */
export class MarryCfg extends TableCfg {
  static ins = single(() => new MarryCfg());
  getMarryBuffId = (marryId: number): number => this.col('marrybase', marryId, 'buff_id', 0);
}
