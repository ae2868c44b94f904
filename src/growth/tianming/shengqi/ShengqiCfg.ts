import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** The shengqi. pending: all but their list and figures */
export class ShengqiCfg extends TableCfg {
  static ins = single(() => new ShengqiCfg());
  getShengqiIds(): number[] {
    return [];
  }
  getShengqiResKey(id: number): string {
    const resId = this.col<number>('tm_shengqi', id, 'res_id', 0);
    return resId ? `shengqi_${resId}` : '';
  }
}
