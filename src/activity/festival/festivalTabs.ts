/*
 * Maps the tab numbers of the festival's hub to the activity behind each page and to the badges of
 * its icon. The places table is the single source: features call festivalTab to register a page
 * with the data of its row, festivalTabOf searches the same table from activity to tab, and
 * subLayerId2DotType reads the badge of a tab. A new page needs a tab number, a row in places and
 * a call of festivalTab in its feature. The two lookups answer 0 for something unknown, but
 * festivalTab expects the row to exist.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import type { AnyPanel } from '../../app/PanelUILayer';
import * as Activity from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { Func_FestivalActivity } from '../../ids/functions';
import { Panel_FestivalActivityUI } from '../../ids/panels';
import type { ActivityTab, TabData } from '../base/activityTabs';

/**
 * These numbers are the keys of places as well as the tab values handed to the hub, so they have
 * to be unique: two equal ones would compete for one row.
 */
export const Tab_Login = 409;
export const Tab_Consume = 410;
export const Tab_Recharge = 411;
export const Tab_Boss = 412;
export const Tab_ContinuousRecharge = 413;
export const Tab_ConsumeRank = 414;
/**
 * The one page whose visit badge is computed, through VISIT_HUB, instead of being a constant of
 * Badge or 0.
 */
export const Tab_SingleRecharge = 415;
export const Tab_Shop = 416;
export const Tab_Convert = 417;
export const Tab_ContinueConsume = 418;
export const Tab_Explor = 419;
export const Tab_BoxGreatGift = 420;
export const Tab_ThreeTimesRecharge = 421;
export const Tab_SchoolOpenGift = 422;
/**
 * Its row uses the activity constant ending in 5017 and has a badge; Tab_OptionalTreasure2 uses
 * the one ending in 5043 and has none.
 */
export const Tab_OptionalTreasure = 423;
export const Tab_ActiveTreasure = 424;
export const Tab_SchoolOpenContinueRecharge = 425;
export const Tab_NationalDayCarnival = 426;
export const Tab_LuckyPurchase = 427;
export const Tab_TotalRechargeTreasure = 428;
export const Tab_FireworksCelebration = 429;
/**
 * Follows 429 directly: 430 has no page in this table, nor has 453, so the numbers can't be walked
 * as an unbroken range.
 */
export const Tab_NationalDayHigh = 431;
export const Tab_NationalDayBless = 432;
export const Tab_BeautifulLand = 433;
export const Tab_WishTree = 434;
export const Tab_WishRank = 435;
export const Tab_AdventureDouble = 436;
export const Tab_FubenDouble = 437;
export const Tab_CelebrationRank = 438;
export const Tab_NationalDayGift = 439;
/**
 * Its page also serves a wonderful activity, registered through wonderfulTab. Only the festival's
 * activity has a row in places, so festivalTabOf gives 0 for the other one.
 */
export const Tab_LoginToken = 440;
export const Tab_UpCrit = 441;
export const Tab_LimitTarget = 442;
export const Tab_GrowUpGift = 443;
/**
 * Its row sets the badge to -1 instead of leaving it at 0, so callers of subLayerId2DotType have
 * to test for a number above 0, not just for a nonzero one.
 */
export const Tab_TreasureRank = 444;
export const Tab_XiyouTreasure = 445;
export const Tab_LuckyCard = 446;
export const Tab_GodEquipDiscount = 447;
export const Tab_XilianCarnival = 448;
/** The second draw whose prizes the player chooses. */
export const Tab_OptionalTreasure2 = 449;
export const Tab_RechargeRank = 450;
export const Tab_ThanksgivingShop = 451;
export const Tab_RedPacket = 452;
export const Tab_RechargeLuxuryGift = 454;
export const Tab_HefuLianyao = 455;

/**
 * Taken from ActivityTab so that the badge fields of a row fit, by name and type, the tab that
 * festivalTab spreads them into.
 */
type Dots = Pick<ActivityTab, 'dot' | 'visitDot'>;
/**
 * The activity stands apart from the badge fields because festivalTab wraps it in an array and
 * spreads the rest unchanged.
 */
interface Place extends Dots {
  activityId: number;
}
/** `dot`: the badge of its icon; `visitDot`: one that only asks for a visit. */
const place = (activityId: number, dot = 0, visitDot: Dots['visitDot'] = 0): Place => ({ activityId, dot, visitDot });
/**
 * A function, so the badge type is worked out when it is asked for and not while this module
 * loads.
 */
const VISIT_HUB = (): number => DotUtil.genLoginDotType(Func_FestivalActivity);

/**
 * An activity stands in one row only, so the search from activity to tab has a single answer.
 * Object keys are strings at run time, which is why festivalTabOf converts them: the login
 * activity is found under the key "409" and comes back as the number 409.
 */
const places: Readonly<Record<number, Place>> = {
  [Tab_Login]: place(Activity.Activity_FestivalLogin, Badge.FestivalLogin),
  [Tab_Consume]: place(Activity.Activity_FestivalConsume, Badge.FestivalConsume),
  [Tab_Recharge]: place(Activity.Activity_FestivalRecharge, Badge.FestivalRecharge),
  [Tab_Boss]: place(Activity.Activity_FestivalBoss),
  [Tab_ContinuousRecharge]: place(
    Activity.Activity_FestivalContinuousRecharge,
    Badge.FestivalContinuousRecharge,
    Badge.FestivalContinuousRechargeVisit,
  ),
  [Tab_ConsumeRank]: place(Activity.Activity_FestivalConsumeRank),
  [Tab_SingleRecharge]: place(Activity.Activity_FestivalSingleRecharge, Badge.FestivalSingleRecharge, VISIT_HUB),
  [Tab_Shop]: place(Activity.Activity_FestivalShop),
  [Tab_Convert]: place(Activity.Activity_FestivalConvert, Badge.FestivalConvert),
  [Tab_ContinueConsume]: place(Activity.Activity_FestivalContinueConsume, Badge.FestivalContinueConsume),
  [Tab_Explor]: place(Activity.Activity_FestivalExplor, Badge.FestivalExplor),
  [Tab_BoxGreatGift]: place(Activity.Activity_FestivalBoxGreatGift, Badge.FestivalBoxGreatGift, Badge.FestivalBoxGreatGiftVisit),
  [Tab_ThreeTimesRecharge]: place(
    Activity.Activity_FestivalThreeTimesRecharge,
    Badge.FestivalThreeTimesRecharge,
    Badge.FestivalThreeTimesRechargeVisit,
  ),
  [Tab_SchoolOpenGift]: place(Activity.Activity_FestivalSchoolOpenGift, Badge.FestivalSchoolOpenGift, Badge.FestivalSchoolOpenGiftVisit),
  [Tab_OptionalTreasure]: place(Activity.Activity_FestivalOptionalTreasure_5017, Badge.FestivalOptionalTreasure),
  [Tab_ActiveTreasure]: place(
    Activity.Activity_FestivalNationalActiveTreasure,
    Badge.FestivalNationalActiveTreasure,
    Badge.FestivalNationalActiveTreasureVisit,
  ),
  [Tab_SchoolOpenContinueRecharge]: place(
    Activity.Activity_FestivalSchoolOpenContinueRecharge,
    Badge.FestivalSchoolOpenContinueRecharge,
    Badge.FestivalSchoolOpenContinueRechargeVisit,
  ),
  [Tab_NationalDayCarnival]: place(Activity.Activity_FestivalNationalDayCarnival, Badge.FestivalNationalDayCarnival),
  [Tab_LuckyPurchase]: place(Activity.Activity_FestivalLuckyPurchase, Badge.FestivalLuckyPurchase, Badge.FestivalLuckyPurchaseVisit),
  [Tab_TotalRechargeTreasure]: place(Activity.Activity_FestivalTotalRechargeTreasure, Badge.FestivalTotalRechargeTreasure),
  [Tab_FireworksCelebration]: place(Activity.Activity_FestivalFireworksCelebration, Badge.FestivalFireworksCelebration),
  [Tab_NationalDayHigh]: place(Activity.Activity_FestivalNationalDayHigh, Badge.FestivalNationalDayHigh),
  [Tab_NationalDayBless]: place(Activity.Activity_FestivalNationalDayBless, Badge.FestivalNationalDayBless),
  [Tab_BeautifulLand]: place(Activity.Activity_FestivalBeautifulLand, Badge.FestivalBeautifulLand),
  [Tab_WishTree]: place(Activity.Activity_FestivalWishTree, Badge.FestivalWishTree),
  [Tab_WishRank]: place(Activity.Activity_FestivalWishRank, Badge.FestivalWishRank),
  [Tab_AdventureDouble]: place(Activity.Activity_FestivalAdventureDouble, Badge.FestivalAdventureDouble, Badge.FestivalAdventureDoubleVisit),
  [Tab_FubenDouble]: place(Activity.Activity_FestivalFubenDouble, Badge.FestivalFubenDouble, Badge.FestivalFubenDoubleVisit),
  [Tab_CelebrationRank]: place(Activity.Activity_FestivalCelebrationRank, Badge.FestivalCelebrationRank),
  [Tab_NationalDayGift]: place(Activity.Activity_FestivalNationalDayGift, Badge.FestivalNationalDayGift, Badge.FestivalNationalDayGiftVisit),
  [Tab_LoginToken]: place(Activity.Activity_FestivalLoginToken, Badge.FestivalLoginToken),
  [Tab_UpCrit]: place(Activity.Activity_FestivalUpCrit, Badge.FestivalUpCrit, Badge.FestivalUpCritVisit),
  [Tab_LimitTarget]: place(Activity.Activity_FestivalLimitTarget, Badge.FestivalLimitTarget),
  [Tab_GrowUpGift]: place(Activity.Activity_FestivalGrowUpGift, Badge.FestivalGrowUpGift),
  [Tab_TreasureRank]: place(Activity.Activity_FestivalTreasureRank, -1),
  [Tab_XiyouTreasure]: place(Activity.Activity_FestivalXiyouTreasure, Badge.FestivalXiyouTreasure, Badge.FestivalXiyouTreasureVisit),
  [Tab_LuckyCard]: place(Activity.Activity_FestivalLuckyCard, Badge.FestivalLuckyCard, Badge.FestivalLuckyCardVisit),
  [Tab_GodEquipDiscount]: place(Activity.Activity_FestivalGodEquipDiscount, Badge.FestivalGodEquipDiscountVisit, Badge.FestivalGodEquipDiscountVisit),
  [Tab_XilianCarnival]: place(Activity.Activity_FestivalXilianCarnival, Badge.FestivalXilianCarnival),
  [Tab_OptionalTreasure2]: place(Activity.Activity_FestivalOptionalTreasure_5043),
  [Tab_RechargeRank]: place(Activity.Activity_FestivalRechargeRank),
  [Tab_ThanksgivingShop]: place(Activity.Activity_FestivalThanksgivingShop, Badge.FestivalThanksgivingShop, Badge.ThanksgivingShopBuy),
  [Tab_RedPacket]: place(Activity.Activity_FestivalRedPacket, Badge.FestivalRedPacket, Badge.FestivalRedPacketVisit),
  [Tab_RechargeLuxuryGift]: place(Activity.Activity_FestivalRechargeLuxuryGift, Badge.FestivalLuxuryGift, Badge.FestivalLuxuryGiftVisit),
  [Tab_HefuLianyao]: place(Activity.Activity_FestivalHefuLianyao, Badge.FestivalLianyao, Badge.FestivalLianyaoVisit),
};

/** For a feature's `activityTabs`: a page of the festival's hub. */
export function festivalTab(tab: number, page: (data: TabData) => AnyPanel): ActivityTab {
  // A tab without a row makes this throw, and already at load time for a feature that builds its
  // tabs in a top-level constant, as the login feature does.
  const { activityId, ...dots } = places[tab]!;
  // The page function is passed on without being called, so registering builds no panel. For
  // Tab_Login the result holds tab 409, its one activity, the FestivalLogin badge and a visit
  // badge of 0.
  return { hub: Panel_FestivalActivityUI, tab, acts: [activityId], page, ...dots };
}
/** The activity's tab in the festival's hub; 0 for one without a page there. */
export const festivalTabOf = (activityId: number): number =>
  Number(Object.keys(places).find((tab) => places[Number(tab)]!.activityId === activityId) ?? 0);
/** The badge of its icon; 0 or less for none. */
export const subLayerId2DotType = (tab: number): number => Number(places[tab]?.dot ?? 0);
