/*
 * Lists the tabs of the welfare panel with their icon, badge and condition for being shown. The
 * conditions are functions, so function unlocks, activities, platform and page flags are looked up
 * when the list is read, and a tab can come or go between two readings. The position in the array
 * is the position on screen. The page class of a tab stands apart, in `pages`, under the same id.
 */
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { FuncUtil } from '../../app/FuncUtil';
import { isSet, pageFlags } from '../../boot/platform/page';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { CommonMgr } from '../../common/CommonMgr';
import { Activity_FuliMillionGold } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Func from '../../ids/functions';
import { FuliMillionGoldMgr } from '../card/FuliMillionGoldMgr';
import { FuliSuperVipCfg } from '../card/FuliSuperVipCfg';
import { isFuncHidden } from '../paid';
import { FuliLvLimitShopMgr } from './FuliLvLimitShopMgr';
import { Tab_CashTree, Tab_LvLimitShop, Tab_MoonCard, Tab_OnlineGift, Tab_WeiDuanWeekCard } from './tabIds';

interface FuliTab {
  /**
   * Must also be a key of `pages`; a new tab needs an entry in both places.
   */
  id: number;
  icon: string;
  /**
   * Left out for tabs without a badge, such as 167 or 171.
   */
  dot?: number;
  /** Whether the tab is there; always, if left out. */
  shown?: () => boolean;
}
/**
 * Builds a condition without checking anything yet, so no manager is touched while the module
 * loads. `also` is asked only once the function is open.
 */
const open =
  (func: number, also = (): boolean => true) =>
  (): boolean =>
    FuncMgr.ins().isFuncOpen(func) && also();
/**
 * Tab 170 thus needs its function unlocked and its activity running, and it disappears as soon as
 * all gifts are fetched.
 */
const hasMillionGold = (): boolean => KaifuActivityMgr.ins().isActivityOpen(Activity_FuliMillionGold) && !FuliMillionGoldMgr.ins().isGetAllGift();

/** In the order in which the player sees them. */
// oxfmt-ignore
export const fuliTabs: readonly FuliTab[] = [
  { id: Tab_OnlineGift, icon: '89zaixianhaoli', dot: Badge.FuliOnlineGift, shown: open(Func.Func_FuliOnlineGift) },
  { id: Tab_LvLimitShop, icon: '89dengjixiangou', dot: Badge.FuliLvLimitShop, shown: open(Func.Func_FuliLvLimitShop, () => FuliLvLimitShopMgr.ins().isShopListValid()) },
  { id: 167, icon: '89meizhoujuhui', shown: open(Func.Func_WeeklyDiscountShop) },
  { id: Tab_CashTree, icon: '89yaoqianshu', dot: Badge.FuliCashTree, shown: open(Func.Func_FuliCashTree) },
  { id: 164, icon: '89zhongshenka', dot: Badge.FuliLifeLongCard, shown: open(Func.Func_FuliRecharge) },
  { id: Tab_MoonCard, icon: '89yueka', dot: Badge.FuliMoonCard, shown: open(Func.Func_FuliMoonCard) },
  { id: Tab_WeiDuanWeekCard, icon: '89zhouka_yeqian', dot: Badge.FuliWeiDuanWeekCard, shown: () => FuncUtil.canShowFuliWeiDuanWeekCard() },
  { id: 157, icon: '89qiandaojiangli', dot: Badge.FuliSignin },
  { id: 158, icon: '89dengjilibao', dot: Badge.FuliLvGift },
  { id: 170, icon: '89baiwanyuanbao', dot: Badge.FuliMillionGold, shown: open(Func.Func_FuliMillionGold, hasMillionGold) },
  { id: 162, icon: '89xiyoufuli', dot: Badge.FuliWorldLv, shown: open(Func.Func_FuliWorldLv) },
  { id: 168, icon: '89jihuoma', dot: Badge.FuliActivationCode, shown: () => CommonMgr.ins().isOpenActiveCode() },
  { id: 160, icon: '89zhouka', dot: Badge.FuliWeekCard, shown: open(Func.Func_FuliWx, () => PlatformUtil.isWxGame()) },
  { id: 169, icon: '89chaojivip', shown: () => !isFuncHidden(Func.Func_FuliSuperVip) && FuncUtil.canFuncShowInSdk(Func.Func_FuliSuperVip) && FuliSuperVipCfg.ins().isSdkVipCanShow() },
  { id: 172, icon: '01wxzhuanshufuli', shown: () => isSet(pageFlags().FULIWXFULI) },
  { id: 171, icon: '89youxigonggao' },
];
