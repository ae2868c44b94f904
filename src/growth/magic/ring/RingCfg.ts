import { TableCfg } from '../../../common/TableCfg';

const RINGS = 'magic_ring';

/** What `MagicCfg` knows of the magic rings. pending: all but their looks */
export abstract class RingCfg extends TableCfg {
  getMagicRingIds(): number[] {
    return this.ids(RINGS);
  }
  getMagicRingResId(ringType: number): number {
    return this.col(RINGS, ringType, 'res_id', 0);
  }
  getMagicRingResKey(resId: number): string {
    return resId ? `devilring_${resId}` : '';
  }
  /** Any of them activates the ring. */
  getMagicRingActItemIds(_ringType: number): number[] {
    return [];
  }
  /** Items that can be composed of chips. */
  getAllComposeCnfIds(): number[] {
    return [];
  }
  getComposeChipId(_itemId: number): number {
    return 0;
  }
}
