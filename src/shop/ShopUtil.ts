/** pending: opening the buy panel or the item's sources */
export class ShopUtil {
  static openItemSrcOrBuyUI(_itemId: number, _buyCount = 1, _stringKey = 'bag_item_not_enough'): void {}
  /** The badge of a shop's tab, -1 for a shop without one. */
  static shopId2DotType(shopId: number): number {
    return shopDots[shopId] ?? -1;
  }
}

// oxfmt-ignore
const shopDots: Readonly<Record<number, number>> = {
  1: 1028, 2: 1029, 3: 1030, 4: 1031, 5: 1032, 6: 1033, 7: 1034, 8: 1035, 9: 1036, 10: 1037, 11: 1038, 12: 1039, 13: 1040, 14: 1041,
  15: 1042, 16: 1043, 17: 1044, 18: 1045, 25: 1047, 26: 1048, 30: 1049, 32: 1050, 34: 1051, 38: 1052, 39: 1057, 44: 1058, 48: 1059,
  55: 1060, 57: 1061, 58: 1053, 59: 1054, 60: 1055, 61: 1056, 67: 980,
};
