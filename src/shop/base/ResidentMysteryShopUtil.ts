import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { FuncUtil } from '../../app/FuncUtil';
import type { AnyPanel } from '../../app/PanelUILayer';
import { Badge } from '../../ids/badges';
import { Func_Lingmai } from '../../ids/functions';
import { Shop_ResidentPoints } from '../../ids/shops';
import { ShopBaseUI } from './ShopBaseUI';
import { Tab_MysteryShop } from './shopTabs';
import { SubLingmaiShopUI } from './SubLingmaiShopUI';
import { SubResidentMysteryShopUI } from './SubResidentMysteryShopUI';

export interface MysteryTab {
  tabType: number;
  /** The key of the button's text. */
  name: string;
  page: () => AnyPanel;
  func?: number;
  activity?: number;
  /** The page needs the hub's background. */
  background?: boolean;
  /** A badge that the first visit of a log-in puts out. */
  visitDot?: number;
}

/** The tabs of the mystery shop's hub. */
export class ResidentMysteryShopUtil {
  static readonly shopBtnList: readonly MysteryTab[] = [
    { tabType: Tab_MysteryShop, name: 'n_shoptitle_shenmi', page: () => new SubResidentMysteryShopUI() },
    { tabType: 389, name: 'n_shoptitle_jifen', page: () => new ShopBaseUI({ shopId: Shop_ResidentPoints }), background: true },
    { tabType: 390, name: 'n_shoptitle_lingmai', page: () => new SubLingmaiShopUI(), func: Func_Lingmai, visitDot: Badge.MysteryShopVisit },
  ];
  /** The tabs that are unlocked; for a locked one the player is told why. */
  static openTabs(): MysteryTab[] {
    return this.shopBtnList.filter(
      ({ func, activity }) => (!func || FuncUtil.checkFuncOpen(func)) && (!activity || KaifuActivityMgr.ins().isActivityOpen(activity)),
    );
  }
}
