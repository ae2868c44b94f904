import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'shenqi';

/** The artifacts. pending: all but their list and figures */
export class ShenqiCfg extends TableCfg {
  static ins = single(() => new ShenqiCfg());
  getShenqiIds(): number[] {
    return [];
  }
  /** Of the item that activates it, 0 for others. */
  getIdByItemId(itemId: number): number {
    return this.ids(TABLE).find((id) => this.col<[number, number]>(TABLE, id, 'active_item')?.[0] === itemId) ?? 0;
  }
  getShenqiResId(id: number): number {
    return this.col(TABLE, id, 'res_id', 0);
  }
  getResKey(resId: number): string {
    return resId ? `shenqi_${resId}` : '';
  }
}
