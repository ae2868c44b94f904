import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const PLACES = 'qixinglz_rank';

/** The race by draws in the game of the seven stars. pending: what its places win */
export class SubQiXingRankCfg extends TableCfg {
  static ins = single(() => new SubQiXingRankCfg());

  /** The draws that a place needs; 0 past the last one. */
  getRankLimit(place: number): number {
    const row = this.ids(PLACES).find((id) => this.col(PLACES, id, 'ranking', 0) >= place);
    return row === undefined ? 0 : this.col(PLACES, row, 'lottert_count', 0);
  }
}
