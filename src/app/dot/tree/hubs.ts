/*
 * Builds the badge rows for two event hubs, one returned by each exported function. A hub is a
 * list of composites, and a composite holds a badge plus its child rows: a named rule, a visit
 * row, both, or the name of another list in place of the children. Small helpers fill in the
 * function id of the hub, so a row only has to supply its badge and activity. Many rules serve
 * both hubs, and what keeps the two apart is the badge, activity and function ids passed along.
 * Everything is assembled when a hub function is called, which is also when the derived badge
 * numbers are worked out.
 */
import * as Act from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import {
  Func_FestivalActivity,
  Func_WonderfulActivity,
  Func_WonderfulHeTiTreasure,
  Func_WonderfulMagicDeviceTreasure,
  Func_WonderfulMagicRingTreasure,
  Func_WonderfulUpCrit,
} from '../../../ids/functions';
import { Shop_Thanksgiving } from '../../../ids/shops';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { DotUtil } from '../DotUtil';
import { comp, dot, type DotRow, visit } from '../rows';

// Two hubs show the same kinds of events, each with activities of its own.
const wonderfulVisit = (type: number, act: number): DotRow => visit(type, Func_WonderfulActivity, act, false);
/**
 * Differs from its twin above only in the function id, so a visit built with the wrong helper
 * would tie a badge to the other hub's function. Both pass false as the last argument. The three
 * treasure visits in the first hub that have function ids of their own call visit() directly and
 * leave that argument out, so they can't be swapped for these helpers without changing two
 * arguments.
 */
const festivalVisit = (type: number, act: number): DotRow => visit(type, Func_FestivalActivity, act, false);
/** Rewards and draws of the recharge luxury gift. */
const luxuryGift = (first: number, func: number, act: number): DotRow[] => [
  dot('Dot_wonderfulActivityUI_subRechargeLuxuryGiftUI_draw', first, func, act),
  dot('Dot_wonderfulActivityUI_subRechargeLuxuryGiftUI_treasure', first + 1, func, act),
];

/**
 * The arguments after a rule name belong to that rule and follow no common order. Most rules that
 * take both get the badge before the activity, but the LimitTarget and GrowUpGift rules get the
 * activity first, in both hubs. All are plain numbers, so copy the order from a row that uses the
 * same rule. Where a tab has a rule and a visit that both name an activity, the two name the same
 * one. The luxury gift uses two adjacent badges: if WonderfulLuxuryGiftDraw were 500, the draw row
 * would take 500 and the treasure row 501, so the next number has to stay reserved.
 */
export const reg_mainTownUI_wonderfulActivityUI = (): DotRow[] => [
  comp(Badge.AccumulateCharge, [dot('Dot_wonderfulActivityUI_subAccumulateChargeUI_draw')]),
  comp(Badge.FestivalRebate, [dot('Dot_wonderfulActivityUI_subFestivalRebateUI_draw')]),
  comp(Badge.ConsumeTreasure, [dot('Dot_wonderfulActivityUI_subConsumeTreasureUI_draw'), dot('Dot_wonderfulActivityUI_subConsumeTreasureUI_dice')]),
  comp(Badge.CrossServerFcRank, [dot('Dot_wonderfulActivityUI_subCrossServerFcRankUI_draw')]),
  comp(Badge.UpCrit, [visit(DotUtil.genLoginDotType(Func_WonderfulUpCrit), Func_WonderfulUpCrit, Act.Activity_WonderfulUpCrit, false)]),
  comp(Badge.LoginReward, [dot('Dot_wonderfulActivityUI_subLoginRewardUI_draw')]),
  comp(Badge.LimitTarget, [dot('Dot_wonderfulActivityUI_subLimitTargetUI_draw', Act.Activity_WonderfulLimitTarget, Badge.LimitTargetDraw)]),
  comp(Badge.WonderfulTotalRecharge, [dot('Dot_wonderfulActivityUI_subTotalRechargeUI_draw')]),
  comp(Badge.WonderfulGrowUpGift, [dot('Dot_wonderfulActivityUI_subGrowUpGiftUI_draw', Act.Activity_WonderfulGrowUpGift, Badge.GrowUpGiftDraw)]),
  comp(Badge.ContinueRecharge, [dot('Dot_wonderfulActivityUI_subContinueRechargeUI_draw')]),
  comp(Badge.LuckyCard, [
    dot('Dot_wonderfulActivityUI_subLuckyCardUI_draw', Badge.LuckyCardDraw),
    wonderfulVisit(Badge.WonderfulLuckyCardVisit, Act.Activity_WonderfulLuckyCard),
  ]),
  comp(Badge.GodEquipDiscount, [wonderfulVisit(Badge.WonderfulGodEquipDiscountVisit, Act.Activity_WonderfulGodEquipDiscount)]),
  comp(Badge.XilianCarnival, [dot('Dot_wonderfulActivityUI_subXilianCarnivalUI_draw', Badge.XilianCarnivalDraw)]),
  comp(Badge.LuckyDice, [wonderfulVisit(Badge.WonderfulLuckyDiceVisit, Act.Activity_WonderfulLuckyDice)]),
  comp(Badge.ActiveTreasure, [
    dot('Dot_festivalUI_subActiveTreasure_treasure', Badge.WonderfulActiveTreasureTicket, Act.Activity_WonderfulActiveTreasure),
    wonderfulVisit(Badge.WonderfulActiveTreasureVisit, Act.Activity_WonderfulActiveTreasure),
  ]),
  comp(Badge.NationalDayHigh, 'reg_wonderfulActivityUI_SubNationalDayHigh'),
  comp(Badge.WonderfulBoxGreatGift, [
    dot(
      'Dot_festivalActivityUI_subFestivalBoxGreatGiftUI_draw',
      Badge.WonderfulBoxGreatGiftDraw,
      Act.Activity_WonderfulBoxGreatGift,
      Func_WonderfulActivity,
    ),
    wonderfulVisit(Badge.WonderfulBoxGreatGiftVisit, Act.Activity_WonderfulBoxGreatGift),
  ]),
  comp(Badge.WonderfulSingleRecharge, [
    dot(
      'Dot_festivalActivityUI_subFestivalSingleRchgUI_draw',
      Badge.WonderfulSingleRechargeDraw,
      Act.Activity_WonderfulSingleRecharge,
      Func_WonderfulActivity,
    ),
    wonderfulVisit(Badge.WonderfulSingleRechargeVisit, Act.Activity_WonderfulSingleRecharge),
  ]),
  visit(Badge.WonderfulMagicRingTreasureVisit, Func_WonderfulMagicRingTreasure, Act.Activity_WonderfulMagicRingTreasure),
  visit(Badge.WonderfulMagicDeviceTreasureVisit, Func_WonderfulMagicDeviceTreasure, Act.Activity_WonderfulMagicDeviceTreasure),
  visit(Badge.WonderfulHeTiTreasureVisit, Func_WonderfulHeTiTreasure, Act.Activity_WonderfulHeTiTreasure),
  comp(Badge.SchoolOpenContinueRech, 'reg_wonderfulActivityUI_subSchoolOpenContinueRech'),
  comp(Badge.PowerOfFate, [
    dot('Dot_wonderfulActivityUI_subPowerOfFate_draw', Badge.PowerOfFateDraw, Act.Activity_WonderfulPowerOfFate),
    wonderfulVisit(Badge.WonderfulPowerOfFateVisit, Act.Activity_WonderfulPowerOfFate),
  ]),
  comp(Badge.StrongestFaXiang, [
    dot('Dot_wonderfulActivityUI_subStrongestFaXiang_draw', Badge.StrongestFaXiangDraw, Act.Activity_WonderfulStrongestFaXiang),
    wonderfulVisit(Badge.WonderfulStrongestFaXiangVisit, Act.Activity_WonderfulStrongestFaXiang),
  ]),
  dot('Dot_xiyouTreasureUI_ticket', Badge.WonderfulXiyouTreasure, Act.Activity_BgXiyouTreasure),
  dot('Dot_optionalTreasureUI_ticket', Badge.OptionalTreasure, Act.Activity_WonderfulOptionalTreasure),
  comp(Badge.WonderfulCruiseShop, [wonderfulVisit(Badge.WonderfulCruiseShopVisit, Act.Activity_WonderfulCruiseShop)]),
  comp(Badge.WonderfulConsumeTreasure, [
    dot('Dot_hefuConsumeTreasureUI_treasure', Badge.WonderfulConsumeTreasureDraw, Act.Activity_WonderfulHefuConsumeTreasure),
    wonderfulVisit(Badge.WonderfulConsumeTreasureVisit, Act.Activity_WonderfulHefuConsumeTreasure),
  ]),
  comp(Badge.WonderfulFestivalRecharge, [
    dot('Dot_festivalActivityUI_subFestivalRechargeUI_draw', Badge.WonderfulFestivalRechargeDraw, Act.Activity_WonderfulTotalRecharge_4066),
  ]),
  comp(Badge.WonderfulLuxuryGift, [
    ...luxuryGift(Badge.WonderfulLuxuryGiftDraw, Func_WonderfulActivity, Act.Activity_WonderfulRechargeLuxuryGift),
    wonderfulVisit(Badge.WonderfulLuxuryGiftVisit, Act.Activity_WonderfulRechargeLuxuryGift),
  ]),
  comp(Badge.DailyRechargeSelect, [dot('Dot_wonderfulActivityUI_subDailyRecharge_draw')]),
  comp(Badge.WonderfulLianyao, 'reg_wonderfulActivityUI_subHefuLianyao'),
  ...wonderfulTabs(),
];
/** Tabs without a composite of their own: the title shows the rule itself. */
function wonderfulTabs(): DotRow[] {
  // Each tuple gives the rule, the badge of the tab itself and the activity. Badge and activity
  // are both numbers, so swapping them would still satisfy the tuple type. All seven rules are
  // used by the festival hub too, but there each one lights a separate badge inside a composite.
  // Here the rule is tied straight to the tab's own badge, so no Draw badge is needed.
  const tabs: [rule: string, type: number, act: number][] = [
    ['Dot_festivalActivityUI_subFestivalConsumeUI_draw', Badge.WonderfulFestivalConsume, Act.Activity_WonderfulFestivalConsume],
    ['Dot_festivalActivityUI_subFestivalConvertUI_draw', Badge.WonderfulFestivalConvert, Act.Activity_WonderfulFestivalConvert],
    ['Dot_festivalContinueConsume_draw', Badge.WonderfulContinueConsume, Act.Activity_WonderfulContinueConsume],
    ['Dot_festivalActivityUI_subFestivalExplorUI_draw', Badge.WonderfulFestivalExplor, Act.Activity_WonderfulFestivalExplor],
    ['Dot_festivalUI_subSchoolOpenThreeTimesRech_login', Badge.WonderfulThreeTimesRecharge, Act.Activity_WonderfulThreeTimesRecharge],
    ['Dot_festivalUI_subNationalDayCarnival', Badge.NationalDayCarnival, Act.Activity_WonderfulNationalDayCarnival],
    ['Dot_festivalUI_subTotalRechargeTreasure_draw', Badge.WonderfulTotalRechargeTreasure, Act.Activity_WonderfulTotalRechargeTreasure],
  ];
  // Every tuple becomes one dot() row with the function id of the hub added last: the first gives
  // the rule subFestivalConsumeUI_draw with WonderfulFestivalConsume,
  // Activity_WonderfulFestivalConsume and Func_WonderfulActivity. Five visit rows follow, which
  // makes twelve rows, and the caller spreads them so that they sit directly in the hub list
  // rather than one level down. The last visit belongs with the Dot_xiyouTreasureUI_ticket row of
  // the hub: both name Activity_BgXiyouTreasure, so a change of activity has to be made in both
  // places.
  return [
    ...tabs.map(([rule, type, act]) => dot(rule, type, act, Func_WonderfulActivity)),
    wonderfulVisit(Badge.WonderfulLuckyPurchaseVisit, Act.Activity_WonderfulLuckyPurchase),
    wonderfulVisit(Badge.WonderfulAdventureDoubleVisit, Act.Activity_WonderfulAdventureDouble),
    wonderfulVisit(Badge.WonderfulFubenDoubleVisit, Act.Activity_WonderfulFubenDouble),
    wonderfulVisit(Badge.WonderfulFestivalGiftVisit, Act.Activity_WonderfulFestivalGift_4042),
    wonderfulVisit(Badge.WonderfulXiyouTreasureVisit, Act.Activity_BgXiyouTreasure),
  ];
}

/** One tab of the festival hub: its rule, if it has one, and the badge that a visit puts out. */
function tab(type: number, act: number, rule?: [name: string, type: number], visited?: number): DotRow {
  // The rule always receives badge, activity and function id in that order, so this helper suits
  // only rules that read their arguments that way. Tabs whose rule takes nothing, takes an options
  // object, or wants the activity first are written out with comp() in the list below. Without a
  // rule the list starts empty, and the tab then depends on its visit row alone.
  const rows = rule ? [dot(rule[0], rule[1], act, Func_FestivalActivity)] : [];
  // The visit row comes after the rule and shares its activity. FestivalBoxGreatGift passes both
  // and gets two children, FestivalSchoolOpenGift passes undefined for the rule and gets just the
  // visit, and FestivalConsume gets just the rule. The test is for truthiness, so a visited badge
  // of 0 counts as none and its row is left out without any error. A tab given neither would
  // become a composite with an empty child list.
  return comp(type, visited ? [...rows, festivalVisit(visited, act)] : rows);
}
/**
 * FestivalThreeTimesRecharge and FestivalNationalDayBless have badges ending in Visit, yet these
 * stand in the rule tuple: the number goes to dot() with the rule, and no visit row is added.
 * FestivalSingleRecharge takes its visit badge from genLoginDotType, which is given only the
 * function id of the hub and not the activity. The shop row needs its shop id twice, once turned
 * into a badge number by shopId2DotType and once as it is, so both must name the same shop.
 * LuckyCard and XilianCarnival pass function and activity in an object, while the same rules in
 * the other hub get a badge alone.
 */
export const reg_festivalActivityUI = (): DotRow[] => [
  comp(Badge.FestivalLogin, [dot('Dot_festivalActivityUI_subFestivalLoginUI_draw')]),
  tab(Badge.FestivalConsume, Act.Activity_FestivalConsume, ['Dot_festivalActivityUI_subFestivalConsumeUI_draw', Badge.FestivalConsumeDraw]),
  tab(Badge.FestivalRecharge, Act.Activity_FestivalRecharge, ['Dot_festivalActivityUI_subFestivalRechargeUI_draw', Badge.FestivalRechargeDraw]),
  comp(Badge.FestivalContinuousRecharge, [
    dot('Dot_festivalActivityUI_subFestivalContinRchgUI_draw'),
    festivalVisit(Badge.FestivalContinuousRechargeVisit, Act.Activity_FestivalContinuousRecharge),
  ]),
  tab(
    Badge.FestivalSingleRecharge,
    Act.Activity_FestivalSingleRecharge,
    ['Dot_festivalActivityUI_subFestivalSingleRchgUI_draw', Badge.FestivalSingleRechargeDraw],
    DotUtil.genLoginDotType(Func_FestivalActivity),
  ),
  tab(Badge.FestivalConvert, Act.Activity_FestivalConvert, ['Dot_festivalActivityUI_subFestivalConvertUI_draw', Badge.FestivalConvertDraw]),
  tab(Badge.FestivalContinueConsume, Act.Activity_FestivalContinueConsume, ['Dot_festivalContinueConsume_draw', Badge.FestivalContinueConsumeDraw]),
  tab(Badge.FestivalExplor, Act.Activity_FestivalExplor, ['Dot_festivalActivityUI_subFestivalExplorUI_draw', Badge.FestivalExplorDraw]),
  tab(
    Badge.FestivalBoxGreatGift,
    Act.Activity_FestivalBoxGreatGift,
    ['Dot_festivalActivityUI_subFestivalBoxGreatGiftUI_draw', Badge.FestivalBoxGreatGiftDraw],
    Badge.FestivalBoxGreatGiftVisit,
  ),
  tab(Badge.FestivalThreeTimesRecharge, Act.Activity_FestivalThreeTimesRecharge, [
    'Dot_festivalUI_subSchoolOpenThreeTimesRech_login',
    Badge.FestivalThreeTimesRechargeVisit,
  ]),
  tab(Badge.FestivalSchoolOpenGift, Act.Activity_FestivalSchoolOpenGift, undefined, Badge.FestivalSchoolOpenGiftVisit),
  tab(
    Badge.FestivalNationalActiveTreasure,
    Act.Activity_FestivalNationalActiveTreasure,
    ['Dot_festivalUI_subActiveTreasure_treasure', Badge.FestivalActiveTreasureTicket],
    Badge.FestivalNationalActiveTreasureVisit,
  ),
  tab(
    Badge.FestivalSchoolOpenContinueRecharge,
    Act.Activity_FestivalSchoolOpenContinueRecharge,
    ['Dot_festivalUI_subSchoolOpenContinueRecharge_draw', Badge.FestivalSchoolOpenContinueRechargeDraw],
    Badge.FestivalSchoolOpenContinueRechargeVisit,
  ),
  tab(Badge.FestivalNationalDayCarnival, Act.Activity_FestivalNationalDayCarnival, [
    'Dot_festivalUI_subNationalDayCarnival',
    Badge.FestivalNationalDayCarnivalDraw,
  ]),
  tab(Badge.FestivalLuckyPurchase, Act.Activity_FestivalLuckyPurchase, undefined, Badge.FestivalLuckyPurchaseVisit),
  tab(Badge.FestivalTotalRechargeTreasure, Act.Activity_FestivalTotalRechargeTreasure, [
    'Dot_festivalUI_subTotalRechargeTreasure_draw',
    Badge.FestivalTotalRechargeTreasureDraw,
  ]),
  tab(Badge.FestivalNationalDayHigh, Act.Activity_FestivalNationalDayHigh, ['Dot_festivalUI_subNationalDayHigh', Badge.FestivalNationalDayHighDraw]),
  tab(Badge.FestivalNationalDayBless, Act.Activity_FestivalNationalDayBless, [
    'Dot_festivalUI_subNationalDayBless_login',
    Badge.FestivalNationalDayBlessVisit,
  ]),
  tab(Badge.FestivalBeautifulLand, Act.Activity_FestivalBeautifulLand, ['Dot_festivalUI_subBeautifulLand', Badge.FestivalBeautifulLandDraw]),
  tab(Badge.FestivalAdventureDouble, Act.Activity_FestivalAdventureDouble, undefined, Badge.FestivalAdventureDoubleVisit),
  tab(Badge.FestivalFubenDouble, Act.Activity_FestivalFubenDouble, undefined, Badge.FestivalFubenDoubleVisit),
  tab(
    Badge.FestivalNationalDayGift,
    Act.Activity_FestivalNationalDayGift,
    ['Dot_festivalUI_subNationalDayGift', Badge.FestivalNationalDayGiftDraw],
    Badge.FestivalNationalDayGiftVisit,
  ),
  tab(Badge.FestivalUpCrit, Act.Activity_FestivalUpCrit, undefined, Badge.FestivalUpCritVisit),
  comp(Badge.FestivalLimitTarget, [
    dot('Dot_wonderfulActivityUI_subLimitTargetUI_draw', Act.Activity_FestivalLimitTarget, Badge.FestivalLimitTargetDraw),
  ]),
  comp(Badge.FestivalGrowUpGift, [
    dot('Dot_wonderfulActivityUI_subGrowUpGiftUI_draw', Act.Activity_FestivalGrowUpGift, Badge.FestivalGrowUpGiftDraw),
  ]),
  tab(
    Badge.FestivalXiyouTreasure,
    Act.Activity_FestivalXiyouTreasure,
    ['Dot_xiyouTreasureUI_ticket', Badge.FestivalXiyouTreasureTicket],
    Badge.FestivalXiyouTreasureVisit,
  ),
  comp(Badge.FestivalLuckyCard, [
    dot('Dot_wonderfulActivityUI_subLuckyCardUI_draw', Badge.FestivalLuckyCardDraw, {
      funcId: Func_FestivalActivity,
      activityId: Act.Activity_FestivalLuckyCard,
    }),
    festivalVisit(Badge.FestivalLuckyCardVisit, Act.Activity_FestivalLuckyCard),
  ]),
  comp(Badge.FestivalXilianCarnival, [
    dot('Dot_wonderfulActivityUI_subXilianCarnivalUI_draw', Badge.FestivalXilianCarnivalDraw, {
      funcId: Func_FestivalActivity,
      activityId: Act.Activity_FestivalXilianCarnival,
    }),
  ]),
  festivalVisit(Badge.FestivalGodEquipDiscountVisit, Act.Activity_FestivalGodEquipDiscount),
  comp(Badge.FestivalLuxuryGift, [
    ...luxuryGift(Badge.FestivalLuxuryGiftDraw, Func_FestivalActivity, Act.Activity_FestivalRechargeLuxuryGift),
    festivalVisit(Badge.FestivalLuxuryGiftVisit, Act.Activity_FestivalRechargeLuxuryGift),
  ]),
  comp(Badge.FestivalThanksgivingShop, [
    dot('Dot_subShopBaseUI_buy', ShopUtil.shopId2DotType(Shop_Thanksgiving), Shop_Thanksgiving, Act.Activity_FestivalThanksgivingShop),
  ]),
  tab(
    Badge.FestivalRedPacket,
    Act.Activity_FestivalRedPacket,
    ['Dot_festivalActivityUI_subFestivalRedPacketUI_rob', Badge.FestivalRedPacketRob],
    Badge.FestivalRedPacketVisit,
  ),
  comp(Badge.FestivalLianyao, 'reg_festivalActivityUI_subHefuLianyao'),
];
