import { CommonShopItem_IR } from './CommonShopItem_IR';

/** Goods of a shop that sells by places: they have an old price, too. */
export class ResidentMysteryShopItem_IR extends CommonShopItem_IR {}
