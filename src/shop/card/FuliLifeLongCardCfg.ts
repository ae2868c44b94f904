/*
 * Reads the bag capacity and the daily gold of the card for life from its table, with 0 as the
 * fallback for both.
 */
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'welfare_life_long_card';
/** The table's only row. */
const CARD = 1;

export class FuliLifeLongCardCfg extends TableCfg {
  static ins = single(() => new FuliLifeLongCardCfg());

  getBagCapacity(): number {
    return this.col(TABLE, CARD, 'bagCapacity', 0);
  }
  getGoldEveryday(): number {
    return this.col(TABLE, CARD, 'goldEveryday', 0);
  }
}
