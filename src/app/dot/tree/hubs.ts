import * as Act from '../../../ids/activities';
import {
  Func_FestivalActivity,
  Func_WonderfulActivity,
  Func_WonderfulHeTiTreasure,
  Func_WonderfulMagicDeviceTreasure,
  Func_WonderfulMagicRingTreasure,
  Func_WonderfulUpCrit,
} from '../../../ids/functions';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { DotUtil } from '../DotUtil';
import { comp, dot, type DotRow, visit } from '../rows';

const SHOP_THANKSGIVING = 67;

// Two hubs show the same kinds of events, each with activities of its own.
const wonderfulVisit = (type: number, act: number): DotRow => visit(type, Func_WonderfulActivity, act, false);
const festivalVisit = (type: number, act: number): DotRow => visit(type, Func_FestivalActivity, act, false);
/** Rewards and draws of the recharge luxury gift. */
const luxuryGift = (first: number, func: number, act: number): DotRow[] => [
  dot('Dot_wonderfulActivityUI_subRechargeLuxuryGiftUI_draw', first, func, act),
  dot('Dot_wonderfulActivityUI_subRechargeLuxuryGiftUI_treasure', first + 1, func, act),
];

export const reg_mainTownUI_wonderfulActivityUI = (): DotRow[] => [
  comp(537, [dot('Dot_wonderfulActivityUI_subAccumulateChargeUI_draw')]),
  comp(538, [dot('Dot_wonderfulActivityUI_subFestivalRebateUI_draw')]),
  comp(539, [dot('Dot_wonderfulActivityUI_subConsumeTreasureUI_draw'), dot('Dot_wonderfulActivityUI_subConsumeTreasureUI_dice')]),
  comp(540, [dot('Dot_wonderfulActivityUI_subCrossServerFcRankUI_draw')]),
  comp(541, [visit(DotUtil.genLoginDotType(Func_WonderfulUpCrit), Func_WonderfulUpCrit, Act.Activity_WonderfulUpCrit, false)]),
  comp(542, [dot('Dot_wonderfulActivityUI_subLoginRewardUI_draw')]),
  comp(543, [dot('Dot_wonderfulActivityUI_subLimitTargetUI_draw', Act.Activity_WonderfulLimitTarget, 560)]),
  comp(544, [dot('Dot_wonderfulActivityUI_subTotalRechargeUI_draw')]),
  comp(545, [dot('Dot_wonderfulActivityUI_subGrowUpGiftUI_draw', Act.Activity_WonderfulGrowUpGift, 562)]),
  comp(546, [dot('Dot_wonderfulActivityUI_subContinueRechargeUI_draw')]),
  comp(547, [dot('Dot_wonderfulActivityUI_subLuckyCardUI_draw', 564), wonderfulVisit(565, Act.Activity_WonderfulLuckyCard)]),
  comp(548, [wonderfulVisit(566, Act.Activity_WonderfulGodEquipDiscount)]),
  comp(549, [dot('Dot_wonderfulActivityUI_subXilianCarnivalUI_draw', 567)]),
  comp(550, [wonderfulVisit(569, Act.Activity_WonderfulLuckyDice)]),
  comp(552, [
    dot('Dot_festivalUI_subActiveTreasure_treasure', 570, Act.Activity_WonderfulActiveTreasure),
    wonderfulVisit(571, Act.Activity_WonderfulActiveTreasure),
  ]),
  comp(553, 'reg_wonderfulActivityUI_SubNationalDayHigh'),
  comp(862, [
    dot('Dot_festivalActivityUI_subFestivalBoxGreatGiftUI_draw', 917, Act.Activity_WonderfulBoxGreatGift, Func_WonderfulActivity),
    wonderfulVisit(918, Act.Activity_WonderfulBoxGreatGift),
  ]),
  comp(857, [
    dot('Dot_festivalActivityUI_subFestivalSingleRchgUI_draw', 904, Act.Activity_WonderfulSingleRecharge, Func_WonderfulActivity),
    wonderfulVisit(905, Act.Activity_WonderfulSingleRecharge),
  ]),
  visit(573, Func_WonderfulMagicRingTreasure, Act.Activity_WonderfulMagicRingTreasure),
  visit(574, Func_WonderfulMagicDeviceTreasure, Act.Activity_WonderfulMagicDeviceTreasure),
  visit(575, Func_WonderfulHeTiTreasure, Act.Activity_WonderfulHeTiTreasure),
  comp(586, 'reg_wonderfulActivityUI_subSchoolOpenContinueRech'),
  comp(942, [
    dot('Dot_wonderfulActivityUI_subPowerOfFate_draw', 943, Act.Activity_WonderfulPowerOfFate),
    wonderfulVisit(944, Act.Activity_WonderfulPowerOfFate),
  ]),
  comp(996, [
    dot('Dot_wonderfulActivityUI_subStrongestFaXiang_draw', 997, Act.Activity_WonderfulStrongestFaXiang),
    wonderfulVisit(998, Act.Activity_WonderfulStrongestFaXiang),
  ]),
  dot('Dot_xiyouTreasureUI_ticket', 1180, Act.Activity_BgXiyouTreasure),
  dot('Dot_optionalTreasureUI_ticket', 551, Act.Activity_WonderfulOptionalTreasure),
  comp(987, [wonderfulVisit(988, Act.Activity_WonderfulCruiseShop)]),
  comp(989, [
    dot('Dot_hefuConsumeTreasureUI_treasure', 991, Act.Activity_WonderfulHefuConsumeTreasure),
    wonderfulVisit(990, Act.Activity_WonderfulHefuConsumeTreasure),
  ]),
  comp(999, [dot('Dot_festivalActivityUI_subFestivalRechargeUI_draw', 1000, Act.Activity_WonderfulTotalRecharge_4066)]),
  comp(992, [
    ...luxuryGift(994, Func_WonderfulActivity, Act.Activity_WonderfulRechargeLuxuryGift),
    wonderfulVisit(993, Act.Activity_WonderfulRechargeLuxuryGift),
  ]),
  comp(595, [dot('Dot_wonderfulActivityUI_subDailyRecharge_draw')]),
  comp(589, 'reg_wonderfulActivityUI_subHefuLianyao'),
  ...wonderfulTabs(),
];
/** Tabs without a composite of their own: the title shows the rule itself. */
function wonderfulTabs(): DotRow[] {
  const tabs: [rule: string, type: number, act: number][] = [
    ['Dot_festivalActivityUI_subFestivalConsumeUI_draw', 898, Act.Activity_WonderfulFestivalConsume],
    ['Dot_festivalActivityUI_subFestivalConvertUI_draw', 907, Act.Activity_WonderfulFestivalConvert],
    ['Dot_festivalContinueConsume_draw', 912, Act.Activity_WonderfulContinueConsume],
    ['Dot_festivalActivityUI_subFestivalExplorUI_draw', 914, Act.Activity_WonderfulFestivalExplor],
    ['Dot_festivalUI_subSchoolOpenThreeTimesRech_login', 921, Act.Activity_WonderfulThreeTimesRecharge],
    ['Dot_festivalUI_subNationalDayCarnival', 947, Act.Activity_WonderfulNationalDayCarnival],
    ['Dot_festivalUI_subTotalRechargeTreasure_draw', 953, Act.Activity_WonderfulTotalRechargeTreasure],
  ];
  return [
    ...tabs.map(([rule, type, act]) => dot(rule, type, act, Func_WonderfulActivity)),
    wonderfulVisit(949, Act.Activity_WonderfulLuckyPurchase),
    wonderfulVisit(971, Act.Activity_WonderfulAdventureDouble),
    wonderfulVisit(981, Act.Activity_WonderfulFubenDouble),
    wonderfulVisit(986, Act.Activity_WonderfulFestivalGift_4042),
    wonderfulVisit(1177, Act.Activity_BgXiyouTreasure),
  ];
}

/** One tab of the festival hub: its rule, if it has one, and the badge that a visit puts out. */
function tab(type: number, act: number, rule?: [name: string, type: number], visited?: number): DotRow {
  const rows = rule ? [dot(rule[0], rule[1], act, Func_FestivalActivity)] : [];
  return comp(type, visited ? [...rows, festivalVisit(visited, act)] : rows);
}
export const reg_festivalActivityUI = (): DotRow[] => [
  comp(852, [dot('Dot_festivalActivityUI_subFestivalLoginUI_draw')]),
  tab(853, Act.Activity_FestivalConsume, ['Dot_festivalActivityUI_subFestivalConsumeUI_draw', 897]),
  tab(854, Act.Activity_FestivalRecharge, ['Dot_festivalActivityUI_subFestivalRechargeUI_draw', 899]),
  comp(855, [dot('Dot_festivalActivityUI_subFestivalContinRchgUI_draw'), festivalVisit(901, Act.Activity_FestivalContinuousRecharge)]),
  tab(
    856,
    Act.Activity_FestivalSingleRecharge,
    ['Dot_festivalActivityUI_subFestivalSingleRchgUI_draw', 902],
    DotUtil.genLoginDotType(Func_FestivalActivity),
  ),
  tab(858, Act.Activity_FestivalConvert, ['Dot_festivalActivityUI_subFestivalConvertUI_draw', 906]),
  tab(859, Act.Activity_FestivalContinueConsume, ['Dot_festivalContinueConsume_draw', 910]),
  tab(860, Act.Activity_FestivalExplor, ['Dot_festivalActivityUI_subFestivalExplorUI_draw', 913]),
  tab(861, Act.Activity_FestivalBoxGreatGift, ['Dot_festivalActivityUI_subFestivalBoxGreatGiftUI_draw', 915], 916),
  tab(863, Act.Activity_FestivalThreeTimesRecharge, ['Dot_festivalUI_subSchoolOpenThreeTimesRech_login', 920]),
  tab(864, Act.Activity_FestivalSchoolOpenGift, undefined, 923),
  tab(866, Act.Activity_FestivalNationalActiveTreasure, ['Dot_festivalUI_subActiveTreasure_treasure', 926], 927),
  tab(867, Act.Activity_FestivalSchoolOpenContinueRecharge, ['Dot_festivalUI_subSchoolOpenContinueRecharge_draw', 928], 929),
  tab(875, Act.Activity_FestivalNationalDayCarnival, ['Dot_festivalUI_subNationalDayCarnival', 946]),
  tab(876, Act.Activity_FestivalLuckyPurchase, undefined, 948),
  tab(877, Act.Activity_FestivalTotalRechargeTreasure, ['Dot_festivalUI_subTotalRechargeTreasure_draw', 952]),
  tab(880, Act.Activity_FestivalNationalDayHigh, ['Dot_festivalUI_subNationalDayHigh', 958]),
  tab(881, Act.Activity_FestivalNationalDayBless, ['Dot_festivalUI_subNationalDayBless_login', 960]),
  tab(882, Act.Activity_FestivalBeautifulLand, ['Dot_festivalUI_subBeautifulLand', 964]),
  tab(885, Act.Activity_FestivalAdventureDouble, undefined, 970),
  tab(886, Act.Activity_FestivalFubenDouble, undefined, 973),
  tab(888, Act.Activity_FestivalNationalDayGift, ['Dot_festivalUI_subNationalDayGift', 977], 978),
  tab(890, Act.Activity_FestivalUpCrit, undefined, 891),
  comp(892, [dot('Dot_wonderfulActivityUI_subLimitTargetUI_draw', Act.Activity_FestivalLimitTarget, 893)]),
  comp(894, [dot('Dot_wonderfulActivityUI_subGrowUpGiftUI_draw', Act.Activity_FestivalGrowUpGift, 895)]),
  tab(1181, Act.Activity_FestivalXiyouTreasure, ['Dot_xiyouTreasureUI_ticket', 1179], 1178),
  comp(932, [
    dot('Dot_wonderfulActivityUI_subLuckyCardUI_draw', 933, { funcId: Func_FestivalActivity, activityId: Act.Activity_FestivalLuckyCard }),
    festivalVisit(934, Act.Activity_FestivalLuckyCard),
  ]),
  comp(935, [
    dot('Dot_wonderfulActivityUI_subXilianCarnivalUI_draw', 936, { funcId: Func_FestivalActivity, activityId: Act.Activity_FestivalXilianCarnival }),
  ]),
  festivalVisit(937, Act.Activity_FestivalGodEquipDiscount),
  comp(868, [
    ...luxuryGift(940, Func_FestivalActivity, Act.Activity_FestivalRechargeLuxuryGift),
    festivalVisit(939, Act.Activity_FestivalRechargeLuxuryGift),
  ]),
  comp(979, [dot('Dot_subShopBaseUI_buy', ShopUtil.shopId2DotType(SHOP_THANKSGIVING), SHOP_THANKSGIVING)]),
  tab(1355, Act.Activity_FestivalRedPacket, ['Dot_festivalActivityUI_subFestivalRedPacketUI_rob', 1359], 1353),
  comp(869, 'reg_festivalActivityUI_subHefuLianyao'),
];
