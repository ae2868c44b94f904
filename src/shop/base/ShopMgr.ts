import { TableCfg } from '../../common/TableCfg';
import { Shop_AwakeEquip, Shop_Gold, Shop_GoldBind, Shop_GoldEquip } from '../../ids/shops';
import { single } from '../../platform/single';
import { ShopBaseMgr } from './ShopBaseMgr';

/** Where a shop's goods stand, and their price in its currency. One table serves two shops: a row is sold where it has a price. */
const goods: Readonly<Record<number, readonly [table: string, price: string]>> = {
  [Shop_Gold]: ['goldshop', 'gold_cost'],
  [Shop_GoldBind]: ['goldshop', 'goldbind_cost'],
  [Shop_GoldEquip]: ['equipshop', 'gold_cost'],
  [Shop_AwakeEquip]: ['awakeEquipshop', 'gold_cost'],
};

/** What one shop sells. pending: the tables of the other shops */
export class ShopCfg extends TableCfg {
  private readonly table: string;
  private readonly price: string;

  constructor(shopId: number) {
    super();
    [this.table, this.price] = goods[shopId] ?? ['', ''];
  }
  private get rows(): number[] {
    return this.table ? this.ids(this.table) : [];
  }
  /** The row that sells the item, 0 when none does. */
  getIdByItemId(itemId: number): number {
    return this.rows.find((id) => this.col(this.table, id, 'itemId') === itemId && this.col(this.table, id, this.price)) ?? 0;
  }
  /** In the shop's own currency, which need not be gold. */
  getGoldCost(id: number): number {
    return this.col(this.table, id, 'gold_cost', 0);
  }
  getGoldbindCost(id: number): number {
    return this.col(this.table, id, 'goldbind_cost', 0);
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
    return this.rows.filter((id) => this.getEquipId(id).length > 0);
  }
  /** The pieces of a row: one for all, or one for each base profession. */
  getEquipId(id: number): readonly number[] {
    return this.col(this.table, id, 'equip_id', []);
  }
  /** The temple layer that the row needs. */
  getCondCount(id: number): number {
    return this.col(this.table, id, 'cond_count', 0);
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
    const known = mgrs().get(shopId) ?? new ShopBaseMgr(shopId);
    mgrs().set(shopId, known);
    return known;
  }
}
