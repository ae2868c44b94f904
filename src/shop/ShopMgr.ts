import { single } from '../platform/single';
import { ShopBaseMgr } from './ShopBaseMgr';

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
    const known = cfgs().get(shopId) ?? new ShopCfg();
    cfgs().set(shopId, known);
    return known;
  }
  static getMgr(shopId: number): ShopBaseMgr {
    const known = mgrs().get(shopId) ?? new ShopBaseMgr();
    mgrs().set(shopId, known);
    return known;
  }
}
