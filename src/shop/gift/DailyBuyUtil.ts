import type { AnyPanel } from '../../app/PanelUILayer';
import { DotMgr } from '../../app/dot/DotMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { Badge } from '../../ids/badges';
import { Func_DailyRecharge, Func_OneGoldGift, Func_WeeklyDiscountShop } from '../../ids/functions';
import { SubFuliWeeklyDiscountShopUI } from '../card/SubFuliWeeklyDiscountShopUI';
import { DailyBuyCfg } from './DailyBuyCfg';
import { DailyBuyMgr } from './DailyBuyMgr';
import { Tab_DailyBuy, Tab_DailyRecharge, Tab_OneGoldGift, Tab_WeeklyDiscount } from './dailyBuyTabs';
import { DailyRechargeMgr } from './DailyRechargeMgr';
import { DailyRechargeUI } from './DailyRechargeUI';
import { OneGoldGiftMgr } from './OneGoldGiftMgr';
import { SubDailyBuyUI } from './SubDailyBuyUI';
import { SubOneGoldGiftUI } from './SubOneGoldGiftUI';

interface DailyTab {
  icon: string;
  page: () => AnyPanel;
  shows: () => boolean;
  isLit: () => boolean;
}
const isOpen = (funcId: number): boolean => FuncMgr.ins().isFuncOpen(funcId);

/** The tabs in the order of their icons. */
const tabs: ReadonlyMap<number, DailyTab> = new Map([
  [
    Tab_DailyBuy,
    {
      icon: 'resource/ui/activityicon/01meiribigou.png',
      page: () => new SubDailyBuyUI(),
      shows: () => true,
      isLit: () => DailyBuyCfg.ins().getAllIds().length > 0 && !DailyBuyMgr.ins().isSingleBuy() && !DailyBuyMgr.ins().isKeyBuy(),
    },
  ],
  [
    Tab_DailyRecharge,
    {
      icon: 'resource/ui/activityicon/01meirishouchong.png',
      page: () => new DailyRechargeUI({ isPage: true }),
      shows: () => isOpen(Func_DailyRecharge) && !DailyRechargeMgr.ins().isHasAllDraw(),
      isLit: () => DotMgr.ins().isDotActive(Badge.DailyRecharge),
    },
  ],
  [
    Tab_OneGoldGift,
    {
      icon: 'resource/ui/activityicon/01yiyuanbao1.png',
      page: () => new SubOneGoldGiftUI(),
      shows: () => isOpen(Func_OneGoldGift) && OneGoldGiftMgr.ins().isOpen(),
      isLit: () => OneGoldGiftMgr.ins().isOpen(),
    },
  ],
  [
    Tab_WeeklyDiscount,
    {
      icon: '89meizhoujuhui',
      page: () => new SubFuliWeeklyDiscountShopUI(),
      shows: () => isOpen(Func_WeeklyDiscountShop),
      isLit: () => false,
    },
  ],
]);

/** The pages of the daily purchases. */
export class DailyBuyUtil {
  static getDailyBuySubLayerIds = (): number[] => [...tabs].filter(([, { shows }]) => shows()).map(([id]) => id);
  static subLayerId2TitleIcon = (id: number): string => tabs.get(id)?.icon ?? '';
  static createPage = (id: number): AnyPanel => tabs.get(id)!.page();
  static isLit = (id: number): boolean => !!tabs.get(id)?.isLit();
}
