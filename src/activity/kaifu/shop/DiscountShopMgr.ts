import { Shop_KaifuDiscount } from '../../../ids/shops';
import { singleState } from '../../../platform/single';
import { ShopBaseMgr } from '../../../shop/base/ShopBaseMgr';
import { stageOf } from '../targets/upLines';

export class DiscountShopMgr extends ShopBaseMgr {
  static ins = singleState(() => new DiscountShopMgr());

  constructor() {
    super();
    this.init(Shop_KaifuDiscount);
  }
  /** The stage of a growth line, by which goods are unlocked. */
  getCondLv = (auxType: number): number => stageOf(auxType);
}
