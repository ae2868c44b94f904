import { Shop_Animals } from '../../../ids/shops';
import { single } from '../../../platform/single';
import { ShopBaseCfg } from '../../../shop/base/ShopBaseCfg';

const PRICES = 'animals_shop_refresh_cost';
interface PriceRow {
  plan: number;
  /** The first and last paid refresh at this price. */
  count: readonly [from: number, to: number];
  /** The price of the refresh; with 0 it is free. */
  cost: number;
  attr_type: number;
}

/** What is sold while kun awake; the player can have the offer renewed. */
export class AnimalsShopCfg extends ShopBaseCfg {
  static ins = single(() => new AnimalsShopCfg());

  constructor() {
    super();
    this.init(Shop_Animals);
  }
  private prices(plan: number): PriceRow[] {
    return this.ids(PRICES).flatMap((id) => {
      const row = this.row<PriceRow>(PRICES, id);
      return row?.plan === plan ? [row] : [];
    });
  }
  private priceAt(nth: number, plan: number): PriceRow | undefined {
    return this.prices(plan).find(({ count: [from, to] }) => from <= nth && nth <= to);
  }
  override getMaxRefreshCount(plan: number): number {
    return Math.max(0, ...this.prices(plan).map(({ count }) => count[1]));
  }
  override getRefreshCost(nth: number, plan: number): number {
    return this.priceAt(nth, plan)?.cost ?? -1;
  }
  override getRefreshCostAttrType(nth: number, plan: number): number {
    return this.priceAt(nth, plan)?.attr_type ?? 0;
  }
  override getFreeRefreshTimes(plan: number): number {
    return this.prices(plan).filter(({ cost }) => cost <= 0).length;
  }
  override getOrder(id: number): number {
    return id;
  }
  override getVisible(): boolean {
    return true;
  }
}
