import { single } from '../platform/single';

/** What one shop sells. pending: its tables */
export class ShopCfg {
  /** The row that sells the item, 0 when none does. */
  getIdByItemId(_itemId: number): number {
    return 0;
  }
  getGoldCost(_id: number): number {
    return 0;
  }
  getGoldbindCost(_id: number): number {
    return 0;
  }
  /** The unit price; `undefined` when the shop does not sell the item. */
  getGoldCostByItemId(_itemId: number): number | undefined {
    return undefined;
  }
  getGoldbindCostByItemId(_itemId: number): number | undefined {
    return undefined;
  }
}

const cfgs = single(() => new Map<number, ShopCfg>());

/** The shops by number: 1 for gold, 2 for bound gold. pending: the real ones */
export class ShopMgr {
  static getCfg(shopId: number): ShopCfg {
    const known = cfgs().get(shopId) ?? new ShopCfg();
    cfgs().set(shopId, known);
    return known;
  }
}
