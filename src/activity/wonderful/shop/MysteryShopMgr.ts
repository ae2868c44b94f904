/*
 * Ties the common shop manager to one shop id, set in the constructor before any caller gets the
 * instance.
 */
import { Shop_WonderfulMystery } from '../../../ids/shops';
import { singleState } from '../../../platform/single';
import { ShopBaseMgr } from '../../../shop/base/ShopBaseMgr';

export class MysteryShopMgr extends ShopBaseMgr {
  static ins = singleState(() => new MysteryShopMgr());

  constructor() {
    super();
    this.init(Shop_WonderfulMystery);
  }
}
