import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_ShopListChange } from '../../../ids/dotEvents';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { Shop_Thanksgiving } from '../../../ids/shops';
import type { Purchase } from '../../../shop/base/ShopMsgHdlr';
import { CruiseShopMgr } from '../../wonderful/shop/CruiseShopMgr';
import { FestivalThanksgivingShopMgr } from './FestivalThanksgivingShopMgr';

/** Stores the goods for both activities, since it may not be known yet which of them runs. */
function store({ products, curTimes, freeTimes, buyTimes, star }: Messages['ThanksgivingShopNty']): void {
  for (const mgr of [FestivalThanksgivingShopMgr.ins(), CruiseShopMgr.ins()]) {
    mgr.initShopList(products);
    mgr.initCurTimes(curTimes);
    mgr.setFreeRefreshTimes(freeTimes);
    mgr.setBuyTimes(buyTimes);
    mgr.setShopStar(star);
  }
}

/** The shop whose star rises; its push brings what a purchase or a renewal has changed. */
export class ThanksgivingShopMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_ThanksgivingShop_buy]: request('ThanksgivingShopBuyReq', (purchase: Purchase) => purchase),
    [Net.NetMsg_ThanksgivingShop_refresh]: request('ThanksgivingShopRefreshReq', (shop: { shopId: number; activityId: number }) => shop),
  };
  static override pushes = {
    [Net.NetMsg_ThanksgivingShop_ThanksgicingShopNty]: push('ThanksgivingShopNty', store, [[DotEvent_ShopListChange, Shop_Thanksgiving]]),
  };
}
