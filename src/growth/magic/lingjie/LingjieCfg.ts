import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** The four rings beside the equipment. pending: all but their items */
export class LingjieCfg extends TableCfg {
  static ins = single(() => new LingjieCfg());
  /** The clip around the role that shows this look. */
  getResKey = (id: number): string => (id ? `lingjie_${id}` : '');
  /** The item that activates the ring. */
  getActiveId = (id: number): number => this.col('lingjie', id, 'active_id', 0);
}
