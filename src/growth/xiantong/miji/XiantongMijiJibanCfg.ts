/*
 * Reads the table of book sets: what a set is called, which xiantong and which books it names, and
 * the attributes it gives. The two searches run through the ids of the table and test them with
 * the getters, so they work without an index and return a new list, empty when nothing matches.
 */
import type { AttrPair } from '../../../common/growth/fcSums';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'xiantong_jiban';

/** Sets of books: one of them, worn by the right xiantong, gives the attributes of the set. */
export class XiantongMijiJibanCfg extends TableCfg {
  static ins = single(() => new XiantongMijiJibanCfg());

  getMijiJibanName(id: number): string {
    return this.col(TABLE, id, 'name', '');
  }
  getMijiJibanXiantongId(id: number): number {
    return this.col(TABLE, id, 'xiantong_id', 0);
  }
  getMijiJibanDesc(id: number): string {
    return this.col(TABLE, id, 'desc', '');
  }
  /**
   * The order counts for the list of sets: it takes the first worn book, or the first book at all
   * for an icon.
   */
  getMijiJibanActItemIds(id: number): readonly number[] {
    return this.col(TABLE, id, 'book_id', []);
  }
  getMijiJibanAttrList(id: number): readonly AttrPair[] {
    return this.col(TABLE, id, 'attr', []);
  }
  getIdsByXiantongId(typeId: number): number[] {
    return this.ids(TABLE).filter((id) => this.getMijiJibanXiantongId(id) === typeId);
  }
  getIdsByItemId(mijiId: number): number[] {
    return this.ids(TABLE).filter((id) => this.getMijiJibanActItemIds(id).includes(mijiId));
  }
}
