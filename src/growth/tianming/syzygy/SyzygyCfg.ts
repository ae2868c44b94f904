import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** The merged beasts. pending: all but their lists */
export class SyzygyCfg extends TableCfg {
  static ins = single(() => new SyzygyCfg());
  getBeastIds(): number[] {
    return [];
  }
  getBeastSkinIdsById(_id: number): number[] {
    return [];
  }
  /** The movie clip of a beast. */
  getBeastResKeyById(id: number): string {
    const resId = this.col<number>('syzygy_beast', id, 'res_id', 0);
    return resId ? `heti_${resId}` : '';
  }
}
