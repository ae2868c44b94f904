/*
 * Hands the two pushes of the flash sale to its manager: one brings the stage with its time
 * window, the other the stock. Each leaves the other's data standing, but both set the shop id.
 */
import { MsgHdlr, push } from '../../../boot/MsgHdlr';
import * as Net from '../../../ids/netMessages';
import { SeckillBuyMgr } from './SeckillBuyMgr';

export class SeckillBuyMsgHdlr extends MsgHdlr {
  static override pushes = {
    [Net.NetMsg_SECKILLBUY_onLimitSpikeShopStartNty]: push('LimitSpikeShopStartNty', ({ shopId, startTime, endTime, stage }) =>
      SeckillBuyMgr.ins().setActInfo(shopId, startTime, endTime, stage),
    ),
    [Net.NetMsg_SECKILLBUY_onLimitSpikeShopNty]: push('LimitSpikeShopNty', ({ shopId, productList }) =>
      SeckillBuyMgr.ins().setProductInfo(shopId, productList),
    ),
  };
}
