import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'pet_exc_neidan';

/** The exclusive neidans, each for one pet. pending: all but the looks of an item */
export class PetExcNeidanCfg extends TableCfg {
  static ins = single(() => new PetExcNeidanCfg());

  /** A neidan has the id of its item. */
  getAllIds(): number[] {
    return this.ids(TABLE);
  }
  getNeidanName(itemId: number): string {
    return this.col(TABLE, itemId, 'name', '');
  }
  getNeidanIconUrl(itemId: number): string {
    return this.image('item', this.col(TABLE, itemId, 'icon'));
  }
  getNeidanQuality(itemId: number): number {
    return this.col(TABLE, itemId, 'quality', 1);
  }
  /** The pet that wears it, and the same in its fly look. */
  getResKey1(itemId: number): string {
    return this.petKey(itemId, 'res_id1');
  }
  getResKey2(itemId: number): string {
    return this.petKey(itemId, 'res_id2');
  }
  private petKey(itemId: number, column: string): string {
    const resId = this.col<number>(TABLE, itemId, column, 0);
    return resId ? `pet_${resId}` : '';
  }
}
