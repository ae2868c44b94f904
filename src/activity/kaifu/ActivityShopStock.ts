import { NetTimer } from '../../app/NetTimer';

/** One thing that the server sells, and how often the player may still buy it. */
export interface ShopProduct {
  id: number;
  lave: number;
}

/** A shop's goods as the server last told them. The base of whoever keeps a shop's state. */
export abstract class ActivityShopStock {
  /** Seconds for which a list is taken to be current. */
  protected readonly SHOP_LIST_EXPIRE_TIME: number = 60;
  private list: { products: ShopProduct[]; time: number } | undefined;

  /** Purchases allowed, 0 for any number: by the reader of the shop. */
  protected abstract limitOf(id: number): number;

  protected get products(): readonly ShopProduct[] {
    return this.list?.products ?? [];
  }
  initShopList(products: readonly ShopProduct[]): void {
    this.list = { products: products.map(({ id, lave }) => ({ id, lave })), time: NetTimer.ins().getServerTime() };
  }
  isShopListValid(): boolean {
    return this.list !== undefined;
  }
  /** The list counts as old from now on. */
  initProductInfoTime(): void {
    if (this.list) this.list.time = 0;
  }
  isShopListExpire(): boolean {
    return !this.list || NetTimer.ins().getServerTime() - this.list.time > this.SHOP_LIST_EXPIRE_TIME;
  }
  /** Purchases left: -1 for goods without a limit and while nothing is known of them, 0 when they are sold out. */
  getLave(id: number): number {
    return this.limitOf(id) ? (this.products.find((product) => product.id === id)?.lave ?? -1) : -1;
  }
  setLave(id: number, lave: number): void {
    const product = this.products.find((one) => one.id === id);
    if (product && this.limitOf(id)) product.lave = lave;
  }
  clear(): void {
    this.list = undefined;
  }
}
