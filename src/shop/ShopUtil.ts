/** pending: opening the buy panel or the item's sources */
export class ShopUtil {
  static openItemSrcOrBuyUI(_itemId: number, _buyCount = 1, _stringKey = 'bag_item_not_enough'): void {}
}
