/*
 * Decides whether the activity show is open, which entries it has today and what rewards they
 * display. An entry passes three tests: its table row lists the current day of the server, nothing
 * hides it, and the player can still get something from it. That last answer comes from the
 * managers of the single offers, by way of the lookup tables below, which are keyed by entry id.
 * Their values are functions, so the managers are asked anew on each call and nothing is cached
 * here.
 */
import { FuncMgr } from '../../../app/FuncMgr';
import { SysFuncSkipCfg } from '../../../app/sys/SysFuncSkipCfg';
import { PlatformUtil } from '../../../boot/PlatformUtil';
import type { RewardList } from '../../../common/item/records';
import { GodEquipGiftMgr } from '../../../growth/god/equip/GodEquipGiftMgr';
import { Activity_KaifuActivityShow } from '../../../ids/activities';
import { Func_ActivityShow } from '../../../ids/functions';
import { single } from '../../../platform/single';
import { FirstRechargeMgr } from '../../../shop/firstRecharge/FirstRechargeMgr';
import { CommonGiftMgr } from '../../../shop/gift/CommonGiftMgr';
import { TotemGiftMgr } from '../../../shop/gift/TotemGiftMgr';
import { TujianGiftMgr } from '../../../shop/gift/TujianGiftMgr';
import { XiantongGiftMgr } from '../../../shop/gift/XiantongGiftMgr';
import { isActivityHidden } from '../../../shop/paid';
import { RechargeMgr } from '../../../shop/recharge/RechargeMgr';
import { ShenqiGiftMgr } from '../../kaifu/shop/ShenqiGiftMgr';
import { LoginGiftMgr } from '../../misc/gift/LoginGiftMgr';
import { QiguoMgr } from '../../misc/gift/QiguoMgr';
import { RebateGiftMgr } from '../../misc/gift/RebateGiftMgr';
import { SevenStarGiftMgr } from '../../wonderful/happy/SevenStarGiftMgr';
import { KaifuActivityMgr } from '../KaifuActivityMgr';
import { ActivityShowCfg } from './ActivityShowCfg';
import { ActivityShowUtil } from './ActivityShowUtil';
import * as Show from './entryIds';

/** The number of gifts that the activities of the seven stars have. */
const SEVEN_STAR_GIFTS = 8;
/**
 * Compared for equality with the number of gifts received, so it has to match the gifts that
 * exist: at 6 of 7 the entry still shows.
 */
const REBATE_GIFTS = 7;
const QIGUO_GIFTS = 7;

/** Whether the player has had all that an entry offers. Entries that are missing here always have something. */
const isOver: Readonly<Record<number, () => boolean>> = {
  // No id left means that there is no further step to buy.
  [Show.Show_RechargeDirectly]: () => ActivityShowUtil.getNYuanId() === undefined,
  [Show.Show_FiveTimesRecharge]: () => RechargeMgr.ins().hasFiveTimesRchgRwdDraw(),
  [Show.Show_LoginGift]: () => LoginGiftMgr.ins().isGetAllLoginGift(),
  [Show.Show_FirstRecharge]: () => FirstRechargeMgr.ins().isGetAllGift(),
  [Show.Show_TujianGift]: () => TujianGiftMgr.ins().isGetAllTujianGift(),
  [Show.Show_TotemGift]: () => TotemGiftMgr.ins().isGetAllTotemGift(),
  [Show.Show_GodEquipGift]: () => GodEquipGiftMgr.ins().isGetAllGodEquipGift(),
  [Show.Show_ShenqiGift]: () => ShenqiGiftMgr.ins().isGetAllShenqiGift(),
  [Show.Show_XiantongGift]: () => XiantongGiftMgr.ins().isGetAllXiantongGift(),
  [Show.Show_SevenStarGift]: () => SevenStarGiftMgr.ins().getGiftIds().length === SEVEN_STAR_GIFTS,
  [Show.Show_RebateGift]: () => RebateGiftMgr.ins().getGifts().length === REBATE_GIFTS,
  [Show.Show_Qiguo]: () => QiguoMgr.ins().getGifts().length === QIGUO_GIFTS,
};
/**
 * Entries whose rewards are worked out from elsewhere instead of being read from their own table
 * row.
 */
const ownRewards: Readonly<Record<number, () => RewardList>> = {
  [Show.Show_UpRank]: () => ActivityShowUtil.getUpRankReward(),
  [Show.Show_RechargeDirectly]: () => ActivityShowUtil.getNYuanReward(),
  [Show.Show_LoginGift]: () => ActivityShowUtil.getEightLoginReward(),
  [Show.Show_FirstRecharge]: () => ActivityShowUtil.getFirstRechargeReward(),
};

/** Entries that only payments serve. */
// oxfmt-ignore
const paid: readonly number[] = [
  Show.Show_RechargeDirectly, Show.Show_FiveTimesRecharge, Show.Show_FirstRecharge, Show.Show_TujianGift, Show.Show_TotemGift, Show.Show_GodEquipGift,
  Show.Show_ShenqiGift, Show.Show_XiantongGift, Show.Show_RebateGift, Show.Show_Qiguo, ...Object.keys(Show.commonGifts).map(Number),
];
/**
 * One reason is enough to hide an entry: it needs payments where recharging can't be shown, its
 * activity is hidden, or the way it leads to is.
 */
function isHidden(id: number): boolean {
  const cfg = ActivityShowCfg.ins();
  const isPaid = paid.includes(id) && !PlatformUtil.canShowRecharge();
  return isPaid || isActivityHidden(cfg.getActivityId(id)) || SysFuncSkipCfg.ins().isHidden(cfg.getFunId(id));
}

/** What greets the player in the first days of a server: the offers that still have something for him. */
export class ActivityShowMgr {
  static ins = single(() => new ActivityShowMgr());

  isOpen(): boolean {
    const runs = FuncMgr.ins().isFuncOpen(Func_ActivityShow) && KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuActivityShow);
    // The list is worked out only when function and activity are both open. Without an entry for
    // today the show counts as closed, so nobody is greeted by an empty panel.
    return runs && this.getAllIds().length > 0;
  }
  /** The entries of today. */
  getAllIds(): number[] {
    const cfg = ActivityShowCfg.ins();
    const day = KaifuActivityMgr.ins().getOpenServerDays();
    // `show_day` is a list of single days and not a range: [1, 3] shows an entry on days 1 and 3
    // but not on day 2. The offers' managers are asked last, only for entries that passed the
    // cheaper tests.
    return cfg.getAllIds().filter((id) => cfg.getShowDay(id).includes(day) && !isHidden(id) && this.isActive(id));
  }
  /**
   * Tells whether the entry still has something for the player; the day and the reasons for hiding
   * play no part.
   */
  isActive(id: number): boolean {
    // Entries for common gifts share one manager and are told apart by their activity, so they
    // need no line in `isOver`.
    const activityId = Show.commonGifts[id];
    if (activityId) return !CommonGiftMgr.ins().isGetAllCommonGift(activityId);
    // An entry without a line gives undefined here, which turns into true.
    return !isOver[id]?.();
  }
  /**
   * The table steps in only where there is no own source; an empty list from an own source stays
   * empty.
   */
  getReward = (id: number): RewardList => ownRewards[id]?.() ?? ActivityShowCfg.ins().getRewards(id);
}
