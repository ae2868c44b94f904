/** What the server told of one shop. pending: all but its tick */
export class ShopBaseMgr {
  /** What the player holds of the shop's currency. */
  getAttrValByShopId(): number {
    return 0;
  }
  update_1s(_dt: number): void {}
}
