import { DotUtil } from '../../app/dot/DotUtil';
import * as Activity from '../../ids/activities';
import { Func_WonderfulUpCrit } from '../../ids/functions';
import { Panel_WonderfulActivityUI } from '../../ids/panels';
import type { ActivityTab } from '../base/activityTabs';

export const Tab_UpCrit = 239;
export const Tab_GoldEggs = 242;
export const Tab_Xiyou = 243;
export const Tab_Boss = 255;
export const Tab_Explor = 260;
export const Tab_LuckyPurchase = 264;
/** The activity of the school's opening, which has no name among the ids. */
export const Activity_WonderfulSchoolOpenContinueRecharge = 4056;

type Dots = Pick<ActivityTab, 'dot' | 'visitDot'>;
interface Place extends Dots {
  tab: number;
}
/** `dot`: the badge of its icon, where it is not that of the activity; `visitDot`: one that only asks for a visit. */
const place = (tab: number, dot?: number, visitDot?: Dots['visitDot']): Place => ({
  tab,
  ...(dot && { dot }),
  ...(visitDot && { visitDot }),
});
const VISIT_UP_CRIT = (): number => DotUtil.genLoginDotType(Func_WonderfulUpCrit);

/** The place of each activity's page. */
export const places: Readonly<Record<number, Place>> = {
  [Activity.Activity_WonderfulMysteryShop]: place(231),
  [Activity.Activity_WonderfulFestivalRebate]: place(232),
  [Activity.Activity_WonderfulConsumeTreasure]: place(233),
  [Activity.Activity_WonderfulCrossServerConsumeRank]: place(234),
  [Activity.Activity_WonderfulAccumulateCharge]: place(235),
  [Activity.Activity_WonderfulCrossServerFcRank]: place(236, 540),
  [Activity.Activity_WonderfulTreasure]: place(237),
  [Activity.Activity_WonderfulLuckyDial]: place(238),
  [Activity.Activity_WonderfulUpCrit]: place(Tab_UpCrit, 541, VISIT_UP_CRIT),
  [Activity.Activity_WonderfulLimitTarget]: place(240),
  [Activity.Activity_WonderfulLoginReward]: place(241),
  [Activity.Activity_BgBreakGoldEgg]: place(Tab_GoldEggs, 774, 775),
  [Activity.Activity_BgXiyouTreasure]: place(Tab_Xiyou, 1180, 1177),
  [Activity.Activity_WonderfulTotalRecharge]: place(244),
  [Activity.Activity_WonderfulGrowUpGift]: place(245),
  [Activity.Activity_WonderfulContinueRecharge]: place(246),
  [Activity.Activity_WonderfulTreasureRank]: place(247),
  [Activity.Activity_WonderfulLuckyCard]: place(248, 547, 565),
  [Activity.Activity_WonderfulGodEquipDiscount]: place(249, 548, 566),
  [Activity.Activity_WonderfulPetSkillXilian]: place(250),
  [Activity.Activity_WonderfulLuckyDice]: place(251, 550, 569),
  [Activity.Activity_WonderfulOptionalTreasure]: place(252),
  [Activity.Activity_WonderfulActiveTreasure]: place(253, 552, 571),
  [Activity.Activity_WonderfulNationalDayHigh]: place(254),
  [Activity.Activity_WonderfulFestivalBoss]: place(Tab_Boss),
  [Activity.Activity_WonderfulConsumeRank]: place(257),
  [Activity.Activity_WonderfulFestivalShop]: place(258),
  [Activity.Activity_WonderfulFestivalConvert]: place(259, 907),
  [Activity.Activity_WonderfulFestivalExplor]: place(Tab_Explor, 914),
  [Activity.Activity_WonderfulBoxGreatGift]: place(261, 862, 918),
  [Activity.Activity_WonderfulThreeTimesRecharge]: place(262, 921, 921),
  [Activity.Activity_WonderfulNationalDayCarnival]: place(263, 947),
  [Activity.Activity_WonderfulLuckyPurchase]: place(Tab_LuckyPurchase, 949, 949),
  [Activity.Activity_WonderfulTotalRechargeTreasure]: place(265, 953),
  [Activity.Activity_WonderfulLoginToken]: place(266),
  [Activity.Activity_WonderfulWishTree]: place(269),
  [Activity.Activity_WonderfulAdventureDouble]: place(271, 971, 971),
  [Activity.Activity_WonderfulFubenDouble]: place(272, 981, 981),
  [Activity.Activity_WonderfulFestivalGift_4042]: place(274, 986, 986),
  [Activity.Activity_WonderfulContinueConsume]: place(275, 912),
  [Activity.Activity_WonderfulSingleRecharge]: place(276, 857, 905),
  [Activity.Activity_WonderfulFestivalConsume]: place(277, 898),
  [Activity.Activity_WonderfulFireworksCelebration]: place(278),
  [Activity.Activity_WonderfulLuckyGift]: place(283),
  [Activity_WonderfulSchoolOpenContinueRecharge]: place(284, 586, 588),
  [Activity.Activity_WonderfulPowerOfFate]: place(285, 942, 944),
  [Activity.Activity_WonderfulCruiseShop]: place(286, 987, 988),
  [Activity.Activity_WonderfulHefuConsumeTreasure]: place(287, 989, 990),
  [Activity.Activity_WonderfulStrongestFaXiang]: place(288, 996, 998),
  [Activity.Activity_WonderfulRechargeLuxuryGift]: place(290, 992, 993),
  [Activity.Activity_WonderfulStrongestFaxiangRank]: place(291),
  [Activity.Activity_WonderfulTotalRecharge_4066]: place(292),
  [Activity.Activity_WonderfulHefuLianyao]: place(293, 589, 590),
  [Activity.Activity_WonderfulDailyRechargeSelectReward]: place(294),
  [Activity.Activity_WonderfulMagicRingTreasure]: place(606, 573, 573),
  [Activity.Activity_WonderfulMagicDeviceTreasure]: place(607, 574, 574),
  [Activity.Activity_WonderfulHeTiTreasure]: place(608, 575, 575),
};

/** For a feature's `activityTabs`: the page of an activity in the hub of the wonderful activities. */
export const wonderfulTab = (activityId: number, page: ActivityTab['page']): ActivityTab => ({
  hub: Panel_WonderfulActivityUI,
  acts: [activityId],
  page,
  ...places[activityId]!,
});
