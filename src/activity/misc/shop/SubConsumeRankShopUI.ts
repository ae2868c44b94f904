/*
 * Lists the goods that are paid for with points, along with the player's total. The rows are
 * worked out anew from the config, the server's opening day and the shop's stock, and the base
 * class shows them. Opening the page asks for the stock.
 */
import { sortBy } from '../../../common/lists/sortBy';
import * as Net from '../../../ids/netMessages';
import { Shop_Haoli } from '../../../ids/shops';
import type { Label } from '../../../platform/ui/controls';
import type { Goods } from '../../../shop/base/goods';
import { ShopMgr } from '../../../shop/base/ShopMgr';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { ActivityListTab } from '../../base/ActivityListTab';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { ConsumeRankMgr } from './ConsumeRankMgr';
import { ConsumeRankShopCfg } from './ConsumeRankShopCfg';
import { ConsumeRankShopItem } from './ConsumeRankShopItem';

/**
 * Has to exceed any id plus its order times 1000, or goods with a high order would land behind
 * sold-out ones.
 */
const SOLD_OUT = 100_000;
/**
 * Makes the order count before the id, as long as ids stay below 1000.
 */
const BY_ORDER = 1000;

/** Takes the points that recharging has brought. */
export class SubConsumeRankShopUI extends ActivityListTab<Goods> {
  declare scoreLabel: Label;
  declare rechargeLabel: Label;
  /**
   * The points, a purchase and the stock list each change what the page shows.
   */
  protected override readonly redrawsOn = [Net.NetMsg_CONSUMERANK_scoreNty, Net.NetMsg_SHOP_onShopBuying, Net.NetMsg_SHOP_onShopList];

  /** The activity that runs now; another one may take over while the page is open. */
  protected get activityId(): number {
    return ConsumeRankMgr.ins().getActivityId();
  }
  protected override getSkinName(): string {
    return 'subConsumeRankShopUISkin';
  }
  protected getItemIR(): new () => ConsumeRankShopItem {
    return ConsumeRankShopItem;
  }
  protected getItemSkinName(): string {
    return 'shop_item2';
  }
  /** The goods, sold-out ones last. */
  protected getRows(): readonly Goods[] {
    const cfg = ConsumeRankShopCfg.ins();
    const stock = ShopMgr.getMgr(Shop_Haoli);
    const today = KaifuActivityMgr.ins().getOpenServerDays();
    // Only the last day of the range is checked, so goods that open later stay in the list. On day
    // 4 a range of 1 to 3 drops out, while 6 to 9 remains.
    const ids = cfg.getAllItemCnfIds().filter((id) => cfg.getVisible(id) && today <= cfg.getOpenDays(id)[1]);
    // Id 4 with order 9 gets 9004, and 109004 once nothing is left. Only a count of exactly 0
    // moves goods to the end.
    const place = (id: number): number => id + BY_ORDER * cfg.getOrder(id) + (stock.getLave(id) === 0 ? SOLD_OUT : 0);
    return sortBy(ids, place).map((id) => ({ id, shopId: Shop_Haoli }));
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.rechargeLabel, VipUtil.openRechargeUI, false);
    ShopUtil.reqDataAndCallback(Shop_Haoli);
  }
  protected override refresh(): void {
    super.refresh();
    this.scoreLabel.text = String(ConsumeRankMgr.ins().getScore());
  }
}
