import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

const TABLE = 'auction_item';

export interface AuctionRow {
  itemId: number;
  count: number;
  /** The price for whoever buys at once, in gold as the others. */
  price: number;
  base_price: number;
  add_price: number;
}

/** What can be put up for auction. */
export class PaimaiCfg extends TableCfg {
  static ins = single(() => new PaimaiCfg());

  getDataById(auctionItemId: number): AuctionRow | undefined {
    return this.row(TABLE, auctionItemId);
  }
  getOrderById(auctionItemId: number): number {
    return this.col(TABLE, auctionItemId, 'order', 0);
  }
}
