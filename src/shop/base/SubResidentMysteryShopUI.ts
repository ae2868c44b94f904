import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { toTimeHMS } from '../../common/CommonUtil';
import { Badge } from '../../ids/badges';
import * as Net from '../../ids/netMessages';
import { Shop_ResidentMystery } from '../../ids/shops';
import { singlePerLogin } from '../../platform/single';
import type { Label } from '../../platform/ui/controls';
import { ResidentMysteryShopMgr } from './ResidentMysteryShopMgr';
import { ShopBaseUI } from './ShopBaseUI';

/** The list is asked for, and not yet there. */
const asking = singlePerLogin(() => ({ now: false }));

/** What the mystery shop offers for some hours. */
export class SubResidentMysteryShopUI extends ShopBaseUI {
  declare timeLabel: Label;

  constructor() {
    super({ shopId: Shop_ResidentMystery });
  }
  /** Asks for the goods; called by the clock, whether or not the page is open. The page hears of the reply like everybody. */
  static reqAndRefreshItemScroller(): void {
    if (asking().now) return;
    asking().now = true;
    const done = (): void => void (asking().now = false);
    NetMsgHdlr.ins().requestMsg(Net.NetMsg_SHOP_MysteryShopList, undefined, done, null, done);
  }

  protected override getSkinName(): string {
    return 'subResidentMysteryShopUISkin';
  }
  protected override get refreshable(): boolean {
    return true;
  }
  protected override initTitle(): void {}
  protected override initCommon(): void {
    super.initCommon();
    this.countdown(this.timeLabel, () => ResidentMysteryShopMgr.ins().getRefreshTime(), toTimeHMS);
    if (!this.mgr.isShopListValid()) SubResidentMysteryShopUI.reqAndRefreshItemScroller();
  }
  /** Without the sum of the player's money: the goods have prices in both golds. */
  protected override initBottomGrp(): void {
    super.initBottomGrp();
    if (this.allBuyBtn) this.allBuyBtn.visible = false;
  }
  protected override regDots(): void {
    this.regDot(Badge.MysteryShopFree, this.refreshBtn);
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    for (const id of [Net.NetMsg_SHOP_MysteryShopList, Net.NetMsg_SHOP_onMysteryShopNty]) this.addNetMsgHdlr(id, () => this.renewed());
  }
  /** A new offer by the clock is shown from its top. */
  private renewed(): void {
    const mgr = ResidentMysteryShopMgr.ins();
    if (mgr.getIsAutoRefresh()) this.refreshShopItemScroller();
    mgr.setIsAutoRefresh(false);
    this.redraw();
  }

  protected override getRefreshShopReq(): number {
    return Net.NetMsg_SHOP_MysteryShopRefresh;
  }
  protected override isMaxCount(): boolean {
    return this.mgr.getCurTimes() - this.cfg.getFreeRefreshTimes(this.planId) >= this.cfg.getMaxRefreshCount(this.planId);
  }
  /** The push has brought the new offer. */
  protected override reqAndRefreshItemScroller(): void {
    this.refreshShopItemScroller();
  }
}
