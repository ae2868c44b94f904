import { AuxMgr } from '../../../growth/aux1/AuxMgr';
import { Shop_KaifuDiscount } from '../../../ids/shops';
import { singleState } from '../../../platform/single';
import { ShopBaseMgr } from '../../../shop/base/ShopBaseMgr';

export class DiscountShopMgr extends ShopBaseMgr {
  static ins = singleState(() => new DiscountShopMgr());

  constructor() {
    super();
    this.init(Shop_KaifuDiscount);
  }
  /** The stage of a growth line. */
  getCondLv = (auxType: number): number => AuxMgr.ins().getMgr(auxType).getLv();
}
