import { MsgHdlr, request } from '../../boot/MsgHdlr';
import { NetMsg_SHOP_AwakeGodEquipDecompose, NetMsg_SHOP_onShopBuying } from '../../ids/netMessages';

interface Purchase {
  shopId: number;
  /** The row of the goods, or its slot where a shop has slots. */
  id: number;
  count: number;
  activityId?: number;
}

/** Buying in any numbered shop. pending: the lists of goods */
export class ShopMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_SHOP_onShopBuying]: request('ShopBuyingReq', (purchase: Purchase) => purchase),
    [NetMsg_SHOP_AwakeGodEquipDecompose]: request('AwakeGodEquipDecomposeReq', (p: { id: number }) => p),
  };
}
