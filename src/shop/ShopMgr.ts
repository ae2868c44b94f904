import { TableCfg } from '../common/TableCfg';
import { single } from '../platform/single';
import { ShopBaseMgr } from './ShopBaseMgr';

const GOLD_SHOP = 'goldshop';
/** One table serves the shops for gold and for bound gold: a row is sold where it has a price. */
const prices: Readonly<Record<number, string>> = { 1: 'gold_cost', 2: 'goldbind_cost' };

/** What one shop sells. pending: the tables of the other shops */
export class ShopCfg extends TableCfg {
  constructor(private readonly shopId: number) {
    super();
  }
  /** The row that sells the item, 0 when none does. */
  getIdByItemId(itemId: number): number {
    const price = prices[this.shopId];
    if (!price) return 0;
    return this.ids(GOLD_SHOP).find((id) => this.col(GOLD_SHOP, id, 'itemId') === itemId && this.col(GOLD_SHOP, id, price)) ?? 0;
  }
  getGoldCost(id: number): number {
    return this.col(GOLD_SHOP, id, 'gold_cost', 0);
  }
  getGoldbindCost(id: number): number {
    return this.col(GOLD_SHOP, id, 'goldbind_cost', 0);
  }
  /** The unit price; `undefined` when the shop does not sell the item. */
  getGoldCostByItemId(itemId: number): number | undefined {
    return this.getGoldCost(this.getIdByItemId(itemId)) || undefined;
  }
  getGoldbindCostByItemId(itemId: number): number | undefined {
    return this.getGoldbindCost(this.getIdByItemId(itemId)) || undefined;
  }
  /** Of the equipment shops: the rows that sell pieces, in the shop's order. */
  getAllEquipShopEquip(): number[] {
    return [];
  }
  /** The pieces of a row: one for all, or one for each base profession. */
  getEquipId(_id: number): readonly number[] {
    return [];
  }
  /** The temple layer that the row needs. */
  getCondCount(_id: number): number {
    return 0;
  }
}

const cfgs = single(() => new Map<number, ShopCfg>());
const mgrs = single(() => new Map<number, ShopBaseMgr>());

/** The shops by number: 1 for gold, 2 for bound gold. pending: the real ones */
export class ShopMgr {
  static getCfg(shopId: number): ShopCfg {
    const known = cfgs().get(shopId) ?? new ShopCfg(shopId);
    cfgs().set(shopId, known);
    return known;
  }
  static getMgr(shopId: number): ShopBaseMgr {
    const known = mgrs().get(shopId) ?? new ShopBaseMgr();
    mgrs().set(shopId, known);
    return known;
  }
}
