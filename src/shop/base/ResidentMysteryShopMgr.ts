import type { ShopProduct } from '../../activity/kaifu/ActivityShopStock';
import { FuncMgr } from '../../app/FuncMgr';
import { NetTimer } from '../../app/NetTimer';
import { BaseParam } from '../../boot/BaseParam';
import { GlobalUtil } from '../../common/GlobalUtil';
import { MINUTE } from '../../common/timeUnits';
import { Func_MysteryShop } from '../../ids/functions';
import { Shop_ResidentMystery } from '../../ids/shops';
import { singleState } from '../../platform/single';
import { ShopBaseMgr } from './ShopBaseMgr';
import { SubResidentMysteryShopUI } from './SubResidentMysteryShopUI';

/** The mystery shop: what it offers now, and when it will offer something else. */
export class ResidentMysteryShopMgr extends ShopBaseMgr {
  static ins = singleState(() => new ResidentMysteryShopMgr());
  /** Server seconds of the last renewal. */
  private refreshTime = 0;
  private isAutoRefresh = false;

  constructor() {
    super();
    this.init(Shop_ResidentMystery);
  }
  override clear(): void {
    super.clear();
    this.refreshTime = 0;
    this.isAutoRefresh = false;
  }
  initRefreshTime(time: number): void {
    this.refreshTime = time;
  }
  /** Server seconds of the next renewal. */
  getRefreshTime(): number {
    return this.refreshTime + MINUTE * GlobalUtil.ins().getValue('mystery_refresh_interval');
  }
  /** A renewal by the clock is due. */
  setIsAutoRefresh(on: boolean): void {
    this.isAutoRefresh = on;
  }
  getIsAutoRefresh(): boolean {
    return this.isAutoRefresh;
  }

  getIds(): number[] {
    return this.getAllItemIds().sort((a, b) => a - b);
  }
  getProductInfoByIndex(index: number): ShopProduct | undefined {
    return this.products[index];
  }

  /** The server renews the offer when it is asked after its time; before a role is in the world it knows of none. */
  override update_1s(dt: number): void {
    const next = this.getRefreshTime();
    if (!next || !BaseParam.ENTER_MAIN_SCENE || !FuncMgr.ins().isFuncOpen(Func_MysteryShop)) return;
    if (Math.floor(next - dt - NetTimer.ins().getServerTime()) > 0) return;
    this.isAutoRefresh = true;
    SubResidentMysteryShopUI.reqAndRefreshItemScroller();
  }
}
