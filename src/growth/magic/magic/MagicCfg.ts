import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

/** Magic, its formations and rings. pending: all but their lists */
export class MagicCfg extends TableCfg {
  static ins = single(() => new MagicCfg());
  getMagicRingIds(): number[] {
    return [];
  }
  getMagicRingResId(ringType: number): number {
    return this.col('magic_ring', ringType, 'res_id', 0);
  }
  getMagicRingResKey(resId: number): string {
    return resId ? `devilring_${resId}` : '';
  }
  getMagicZhenfaIds(): number[] {
    return [];
  }
}
