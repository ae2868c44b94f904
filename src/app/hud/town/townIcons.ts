import { ActivityListCfg } from '../../../activity/base/ActivityListCfg';
import { ActivityListUtil } from '../../../activity/base/ActivityListUtil';
import { ActivityMgr } from '../../../activity/base/ActivityMgr';
import { tabOf } from '../../../activity/base/activityTabs';
import { timeOf } from '../../../activity/base/ActivityTimes';
import { HefuFandorGiftMgr } from '../../../activity/hefu/gift/HefuFandorGiftMgr';
import { HefuGiftUtil } from '../../../activity/hefu/gift/HefuGiftUtil';
import { isRefundOpen } from '../../../activity/hefu/gift/hefuRefund';
import { HefuActivityMgr } from '../../../activity/hefu/HefuActivityMgr';
import { hefuGrowthFund } from '../../../activity/hefu/lists/hefuLines';
import { FestivalActivityUtil } from '../../../activity/festival/FestivalActivityUtil';
import { GodEquipRankConfig } from '../../../activity/kaifu/godEquip/GodEquipRankConfig';
import { GodEquipRankUtil } from '../../../activity/kaifu/godEquip/GodEquipRankUtil';
import { KaifuActivityMgr } from '../../../activity/kaifu/KaifuActivityMgr';
import { HuiguiActivityUtil } from '../../../activity/hefu/huigui/HuiguiActivityUtil';
import { KaifuActivityUtil } from '../../../activity/kaifu/KaifuActivityUtil';
import { ChangeProConfig } from '../../../activity/kaifu/rank/changepro/ChangeProConfig';
import { FlyConfig } from '../../../activity/kaifu/rank/fly/FlyConfig';
import type { RankFamily } from '../../../activity/kaifu/rank/RankFamily';
import { ShenqiConfig } from '../../../activity/kaifu/rank/shenqi/ShenqiConfig';
import { TianxianConfig } from '../../../activity/kaifu/rank/tianxian/TianxianConfig';
import { XingjunConfig } from '../../../activity/kaifu/rank/xingjun/XingjunConfig';
import { MinggeConfig } from '../../../activity/kaifu/themes/MinggeConfig';
import { MinggeRankUtil } from '../../../activity/kaifu/themes/MinggeRankUtil';
import { XiantongConfig } from '../../../activity/kaifu/themes/XiantongConfig';
import { PLAN_OF_TOWN } from '../../../activity/kaifu/totalRecharge';
import { FootPrintTreasureCfg } from '../../../activity/misc/footprint/FootPrintTreasureCfg';
import { SingleRechargeUtil } from '../../../activity/misc/gift/SingleRechargeUtil';
import { LuckyBoxNewMgr } from '../../../activity/misc/luckyBox/LuckyBoxNewMgr';
import { QiShouTreasureMgr } from '../../../activity/misc/treasure/QiShouTreasureMgr';
import { NewPeopleTreasureMgr } from '../../../activity/misc/treasure/NewPeopleTreasureMgr';
import { AnimalsAwakeUtil } from '../../../activity/wonderful/animals/AnimalsAwakeUtil';
import { GrowUpUtil } from '../../../activity/wonderful/growUp/GrowUpUtil';
import { LimitActivityMgr } from '../../../activity/wonderful/limit/LimitActivityMgr';
import { WonderfulActivityUtil } from '../../../activity/wonderful/WonderfulActivityUtil';
import { Tab_GoldEggs, Tab_Xiyou } from '../../../activity/wonderful/wonderfulTabs';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import * as Act from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import * as Func from '../../../ids/functions';
import * as Panel from '../../../ids/panels';
import { CommonGiftCfg } from '../../../shop/gift/CommonGiftCfg';
import { ExclusiveGiftType, PetGiftMgr } from '../../../shop/gift/PetGiftMgr';
import { Tab_GrowthFund } from '../../../shop/firstRecharge/FirstRechargeUI';
import { stillPays } from '../../../shop/firstRecharge/growthFund';
import { ZeroYuanGiftMgr } from '../../../shop/gift/ZeroYuanGiftMgr';
import { DotUtil } from '../../dot/DotUtil';
import { FuncMgr } from '../../FuncMgr';

/** An icon of the town's upper rows. */
export interface TownEntry {
  /** Its name on the panel, by which the guide finds it. A skin may bring a group of this name; otherwise the icon is made. */
  part: string;
  /** What runs behind it; of several the first that does. None: it is always there. */
  activities: readonly number[];
  /** The panel and its open data; without one a tap follows the activity's own way. */
  target?: () => Target;
  /** In place of that of its activity. */
  func?: number;
  /** Of several any lights it. */
  dot?: number | readonly number[];
  /** A picture of its own. */
  icon?: string;
  hides?: () => boolean;
  /** The player still has something there when its activity has ended. */
  stays?: () => boolean;
  /** The icon stays, but without its countdown. */
  timeless?: () => boolean;
  /** Server time in seconds. */
  end?: () => number;
  format?: (seconds: number) => string;
  /** Under which a tap is remembered, in place of the activity. */
  setting?: number;
  /** A badge that only calls for a visit. */
  visitDot?: () => number;
}
type Target = readonly [panel: number, data?: object];
type More = Partial<Omit<TownEntry, 'part' | 'activities'>>;

const one = (part: string, activity: number | readonly number[], panel?: number, more: More = {}): TownEntry => ({
  part,
  activities: [activity].flat(),
  ...(panel && { target: () => [panel] }),
  ...more,
});
const range = (first: number, last: number): number[] => Array.from({ length: last - first + 1 }, (_, i) => first + i);
/** One icon, without a countdown, for all activities from `first` to `last`; some of them have no page in the hub. */
function hub(part: string, first: number, last: number, panel: number, func: number, dot: number, icon: string): TownEntry {
  const ids = range(first, last);
  const hides = (): boolean => !ids.some((id) => timeOf(id) && tabOf(panel, id));
  return one(part, ids, panel, { func, dot, icon, hides, end: () => 0 });
}
const gift = (part: string, activityId: number, panel = Panel.Panel_CommonGiftUI, more: More = {}): TownEntry =>
  one(part, activityId, panel, { target: () => [panel, { activityId }], ...more });
/** There while any activity of the family runs; its race lends it picture and countdown. */
const family = (part: string, { hub: panel, actIds, dots }: RankFamily, race: number, func: number, more: More = {}): TownEntry =>
  one(part, [race, ...actIds], panel, { func, dot: Object.values(dots), ...more });
/** Gone once everything is bought. */
const pack = (part: string, activityId: number, panel?: number, more: More = {}): TownEntry =>
  gift(part, activityId, panel, { hides: () => ActivityListUtil.isActivityGetAllGift(activityId), ...more });
/** The gold eggs of the server's first weeks, and the badge that asks for a visit to them. */
const GOLD_EGGS = 1085;
const Tab_LuckyDial = 226;
const Tab_GodEquipDial = 228;
const Tab_MysteryShop = 388;
/** Lower ids follow the days since the server opened. */
const FIRST_GENERAL_ACTIVITY = 4000;
const kaifu = (): KaifuActivityMgr => KaifuActivityMgr.ins();
/** Under these plans the rewards for recharging and spending have panels of their own, beside their tabs. */
const ofTown = (activityId: number, holds: (plan: number) => boolean, dot: number): More => ({
  func: Func.Func_MainTownRecharge,
  dot,
  hides: () => !holds(kaifu().getKaifuActivityPlanId(activityId)),
});
const afterFirst = (plan: number): boolean => plan > 1;

/** The sale of the growth fund ends on its closing day, and for who has bought both it and the investment plan. */
const growthFundOver = (): boolean =>
  kaifu().getOpenServerDays() > ActivityListCfg.ins().getActivityCloseDay(Act.Activity_KaifuGrowthFund) ||
  (kaifu().getIsInvested() && kaifu().getIsInvestPlan());
/** The dial of the god equipment is the player's first choice while it turns. */
const luckyDial = (): Target => {
  const godEquip = kaifu().isActivityOpen(Act.Activity_TreasureGodEquipDial) && FuncMgr.ins().isFuncOpen(Func.Func_GodEquipDial);
  return [Panel.Panel_GodTreasureUI, { tabType: godEquip ? Tab_GodEquipDial : Tab_LuckyDial }];
};
const goldEggs = (): Target =>
  ActivityMgr.ins().isActivityOpen(Act.Activity_BgBreakGoldEgg)
    ? [Panel.Panel_WonderfulActivityUI, { tabType: Tab_GoldEggs }]
    : [Panel.Panel_BreakGoldEggUI];
/** Only the server's opening gives it a panel of its own. */
const xiyou = (): Target =>
  kaifu().isActivityOpen(Act.Activity_KaifuXiyouTreasure) ? [Panel.Panel_XiyouTreasureUI] : [Panel.Panel_WonderfulActivityUI, { tabType: Tab_Xiyou }];
const luckyBoxEnd = (): number => {
  const box = LuckyBoxNewMgr.ins();
  return box.isRealOpen() ? kaifu().getActivityEndTime(Act.Activity_KaifuLuckyBoxNew) : box.getNoticeEndTime();
};

const hubs: readonly TownEntry[] = [
  one('fuliGrp', [], Panel.Panel_FuliUI, { func: Func.Func_FuliSignin, dot: Badge.Fuli, icon: '01fuli' }),
  one('kaifuActivityGrp', [], Panel.Panel_KaifuActivityUI, {
    func: Func.Func_KaifuActivity,
    dot: Badge.Kaifu,
    icon: '01kaifuhuodong',
    hides: () => !KaifuActivityUtil.checkKaifuActivityOpen(),
  }),
  one('wonderfulActivityGrp', [...range(4001, 4071), Act.Activity_KaifuDailyRechargeSelectReward], Panel.Panel_WonderfulActivityUI, {
    func: Func.Func_WonderfulActivity,
    dot: [Badge.Wonderful, Badge.BreakGoldEgg],
    icon: '01jingcaihuodong',
    hides: () => !WonderfulActivityUtil.checkWonderfulActivityOpen(),
    end: () => 0,
  }),
  hub('festivalActivityGrp', 5001, 5052, Panel.Panel_FestivalActivityUI, Func.Func_FestivalActivity, Badge.Festival, '01jierihuodong'),
  hub('hefuActivityGrp', 7001, 7026, Panel.Panel_HefuActivityUI, Func.Func_HefuActivity, Badge.Hefu, '01hefuhuodong'),
  one('huiguiActivityGrp', [], Panel.Panel_HuiguiActivityUI, {
    func: Func.Func_Huigui,
    dot: Badge.Huigui,
    icon: '01huiguihuodong',
    hides: () => !HuiguiActivityUtil.checkHuiguiActivityOpen(),
    end: () => HuiguiActivityUtil.getEndTime(),
  }),
  hub('tjhlActivityGrp', 6018, 6025, Panel.Panel_TjhlActivityUI, Func.Func_Tjhl, Badge.Tjhl, '01tianjianghaoli'),
  {
    ...hub('happyActivityGrp', 3001, 3016, Panel.Panel_HappyActivityUI, Func.Func_HappyActivity, Badge.Happy, '01huanlehuodong'),
    visitDot: () => Badge.HappyFirstVisit,
  },
  hub('limitActivityGrp', 11001, 11003, Panel.Panel_LimitActivityUI, Func.Func_LimitActivity, Badge.LimitActivity, '01xianshihuodong'),
];
const ranks: readonly TownEntry[] = [
  family('shenqiRankGrp', ShenqiConfig, Act.Activity_KaifuShenqiRank, Func.Func_KaifuShenqi),
  family('xiantongRankGrp', XiantongConfig, Act.Activity_KaifuXiantongRank, Func.Func_KaifuXiantong, { dot: Badge.XiantongRank }),
  family('minggeRankGrp', MinggeConfig, Act.Activity_KaifuMinggeRank, Func.Func_KaifuMingge, {
    dot: Badge.MinggeRank,
    end: () => MinggeRankUtil.getMinggeRankEndTime(),
  }),
  family('changeProRankGrp', ChangeProConfig, Act.Activity_KaifuChangeProRank, Func.Func_ChangeProRank, { dot: Badge.ChangeProRank }),
  family('xingjunRankGrp', XingjunConfig, Act.Activity_KaifuXingjunRank, Func.Func_XingjunRank, { dot: Badge.XingjunRank }),
  family('flyRankGrp', FlyConfig, Act.Activity_KaifuFlyRank, Func.Func_FlyRank, { dot: Badge.FlyRank }),
  family('tianxianRankGrp', TianxianConfig, Act.Activity_KaifuTianxianRank, Func.Func_TianxianRank, { dot: Badge.TianxianRank }),
  one('godEquipRankGrp', GodEquipRankConfig.actIds, Panel.Panel_GodEquipRankUI, {
    func: Func.Func_GodEquipRank,
    hides: () => !GodEquipRankUtil.checkGodEquipRankOpen(),
    dot: Object.values(GodEquipRankConfig.dots),
    end: () => GodEquipRankUtil.getGodEquipRankEndTime(),
  }),
  one('animalsAwakeGrp', range(Act.Activity_KaifuAnimalsAwake, Act.Activity_KaifuHuaKunTarget), Panel.Panel_AnimalsAwakeUI, {
    func: Func.Func_AnimalsAwake,
    hides: () => !AnimalsAwakeUtil.checkOpen(),
    dot: Badge.AnimalsAwake,
  }),
  one('godEquipDiscountGrp', Act.Activity_KaifuGodEquipDiscount_1111, Panel.Panel_GodEquipDiscountUI),
  one('consumeRankGrp', [Act.Activity_KaifuConsumeRank, Act.Activity_BgConsumeRank], Panel.Panel_ConsumeRankUI),
];
const gifts: readonly TownEntry[] = [
  pack('godEquipGiftGrp', Act.Activity_KaifuGodEquipGift),
  pack('shenqiGiftGrp', Act.Activity_KaifuShenqiGift),
  pack('tujianGiftGrp', Act.Activity_KaifuTujianGift),
  pack('tiannvSkinGiftGrp', Act.Activity_KaifuTiannvSkinGift, Panel.Panel_TiannvSkinGiftUI),
  pack('fabaoGiftGrp', Act.Activity_KaifuFabaoGift),
  pack('lingjieGiftGrp', Act.Activity_KaifuLingjieGift),
  pack('tianxianGiftGrp', Act.Activity_KaifuTianxianGift, undefined, { dot: Badge.KaifuTianxianGiftVisit }),
  pack('magicRingGiftGrp', Act.Activity_KaifuMagicRingGift, undefined, { dot: Badge.KaifuMagicRingGiftVisit }),
  pack('shengqiGiftGrp', Act.Activity_KaifuShengqiGift),
  pack('fengmoGiftGrp', Act.Activity_KaifuFengmoGift),
  pack('moqiGiftGrp', Act.Activity_KaifuMoqiGift),
  gift('tianshuGiftGrp', Act.Activity_KaifuTianshuGift),
  gift('shengpinGiftGrp', Act.Activity_Kaifu1189),
  gift('totemGiftGrp', Act.Activity_KaifuTotemGift, Panel.Panel_TotemGiftUI),
  gift('xiantongGiftGrp', Act.Activity_KaifuXiantongGift),
  gift('changeProGiftGrp', Act.Activity_KaifuChangeProGift),
  gift('xingjunGiftGrp', Act.Activity_KaifuXingjunGift),
  gift('fiveElementsGiftGrp', Act.Activity_KaifuFiveElementsGift),
  gift('minggeGiftGrp', Act.Activity_KaifuMinggeGift),
  gift('flyGiftGrp', Act.Activity_KaifuFlyGift),
  gift('mingkeGiftGrp', Act.Activity_KaifuMingkeGift),
  gift('huaKunGiftGrp', Act.Activity_KaifuHuaKunGift),
  gift('xiantongDailyGiftGrp', Act.Activity_KaifuXiantongDailyGift),
  gift('flyDiscountGiftGrp', Act.Activity_KaifuFlyDiscountGift, Panel.Panel_FlyDiscountGiftUI),
  gift('remedyGiftGrp', Act.Activity_KaifuRemedyGift, Panel.Panel_RemedyGiftUI),
  gift('exclusiveGiftGrp', Act.Activity_KaifuExclusiveGift, undefined, { dot: Badge.ExclusiveGift }),
  gift('qishouGiftGrp', Act.Activity_KaifuQishouGift),
  gift('hetiGiftGrp', Act.Activity_KaifuHetiGift),
  gift('petGiftGrp', Act.Activity_KaifuPetGift, undefined, {
    hides: () => !PetGiftMgr.ins().isPetGiftOpen(ExclusiveGiftType.PetGift),
    end: () => PetGiftMgr.ins().getEndTime(ExclusiveGiftType.PetGift),
  }),
  one('festivalGiftGrp', [Act.Activity_FestivalGift, Act.Activity_WonderfulFestivalGift_4060, Act.Activity_WonderfulFestivalGift_4042], undefined, {
    target: () => [Panel.Panel_CommonGiftUI, { activityId: FestivalActivityUtil.getOpenFestivalGiftActivityId() }],
    hides: () => !CommonGiftCfg.ins().getAllIds(FestivalActivityUtil.getOpenFestivalGiftActivityId()).length,
  }),
  one('directUpgradeGiftGrp', Act.Activity_KaifuDirectUpgrade, Panel.Panel_DirectUpgradeGiftUI, { dot: Badge.DirectUpgradeGiftDraw }),
  one('everydayBigGiftGrp', Act.Activity_EverydayBigGift, Panel.Panel_EverydayBigGiftUI, { dot: Badge.EverydayBigGiftDraw }),
  one('zeroYuanGiftGrp', [], Panel.Panel_ZeroYuanGiftUI, {
    func: Func.Func_ZeroYuanGift,
    dot: Badge.ZeroYuanGift,
    icon: '01lingyuanlibao',
    hides: () => ZeroYuanGiftMgr.ins().isGetAllGift(),
  }),
  one('oneYuanGiftGrp', Act.Activity_KaifuOneYuanGift, Panel.Panel_OneYuanGiftUI),
  one('rebateGiftGrp', Act.Activity_KaifuRebateGift, Panel.Panel_RebateGiftUI),
  one('qiguoGiftGrp', Act.Activity_KaifuQiguo, Panel.Panel_QiGuoTreeGiftUI),
  one('rainbowGiftGrp', [Act.Activity_KaifuRainbowGift, Act.Activity_BgRainbowGift], Panel.Panel_RainbowGiftUI),
  one('fireworksGiftGrp', [Act.Activity_KaifuFireworksGift, Act.Activity_BgFireworksGift], Panel.Panel_FireworksGiftUI, {
    func: Func.Func_FireworksGift,
    dot: Badge.FireworksGiftDraw,
  }),
  one('growUpGiftGrp', [Act.Activity_KaifuGrowUpGift, Act.Activity_KaifuSevenStarGift, Act.Activity_BgSevenStarGift], Panel.Panel_GrowUpUI, {
    dot: [Badge.GrowUpGift, Badge.SevenStarGift],
    stays: GrowUpUtil.checkGrowUpGiftOpen,
  }),
  one('phoenixGrp', Act.Activity_KaifuRedPhoenix, Panel.Panel_RedPhoenixUI, { dot: Badge.PhoenixRewardDraw }),
  one('hefuGiftGrp', Act.Activity_HefuGift, Panel.Panel_HefuGiftUI, { hides: () => !HefuGiftUtil.isOpen() }),
  gift('hefuFandorGiftGrp', Act.Activity_HefuFandorGift, Panel.Panel_HefuFandorGiftUI, { hides: () => HefuFandorGiftMgr.ins().isInTodayGift() }),
  one('hefuZeroYuanGiftGrp', Act.Activity_HefuZeroYuanGift, Panel.Panel_HefuZeroYuanGiftUI, { dot: Badge.HefuZeroYuanGift, stays: isRefundOpen }),
  one('weekendGiftGrp', Act.Activity_WeekendGiftReward, Panel.Panel_WeekActivityUI, { dot: Badge.WeekendGift }),
];
const recharges: readonly TownEntry[] = [
  one('growthFundGrp', Act.Activity_KaifuGrowthFund, undefined, {
    target: () => [Panel.Panel_FirstRecharge, { tabType: Tab_GrowthFund }],
    dot: Badge.GrowthFund,
    timeless: growthFundOver,
  }),
  one('hefuGrowthFundGrp', Act.Activity_HefuGrowthFund, Panel.Panel_HefuGrowthFundUI, {
    dot: Badge.HefuGrowthFundDraw,
    timeless: () => HefuActivityMgr.ins().getIsInvested(),
    stays: () => stillPays(hefuGrowthFund),
  }),
  one('dailyRechargeGrp', Act.Activity_KaifuDailyRecharge, Panel.Panel_DailyRechargeUI, { dot: Badge.DailyRecharge }),
  one('dailyBuyGrp', Act.Activity_KaifuDailyBuy, Panel.Panel_DailyBuyUI, { dot: Badge.DailyBuy }),
  one('singleRechargeGrp', [Act.Activity_KaifuSingleRecharge, Act.Activity_KaifuSingleRecharge_1074], undefined, {
    target: () => [Panel.Panel_SingleRechargeActivityUI, { activityId: SingleRechargeUtil.getRealActId() }],
    dot: Badge.SingleRechargeDraw,
  }),
  one('thanksGivingRechargeGrp', Act.Activity_FestivalThanksGivingRecharge, Panel.Panel_ThanksGivingRechargeUI, {
    dot: Badge.ThanksGivingRechargeDraw,
  }),
  one(
    'totalRechargeGrp',
    Act.Activity_KaifuTotalRecharge,
    Panel.Panel_MTotalRechargeUI,
    ofTown(Act.Activity_KaifuTotalRecharge, (plan) => plan === PLAN_OF_TOWN, 512),
  ),
  one(
    'continuousRechargeGrp',
    Act.Activity_KaifuContinuousRecharge,
    Panel.Panel_MContinuousRechargeUI,
    ofTown(Act.Activity_KaifuContinuousRecharge, afterFirst, 511),
  ),
  one(
    'continuousConsumeGrp',
    Act.Activity_KaifuContinuousConsume,
    Panel.Panel_MContinuousConsumeUI,
    ofTown(Act.Activity_KaifuContinuousConsume, afterFirst, 510),
  ),
  one('totalConsumeGrp', Act.Activity_KaifuTotalConsume, Panel.Panel_TotalConsumeUI, { dot: Badge.TotalConsume }),
  one('exclusiveRechargeGiftGrp', Act.Activity_KaifuExclusiveRechargeGift, Panel.Panel_ExclusiveRechargeGiftUI, {
    dot: Badge.ExclusiveRechargeGift,
  }),
  one('rebateHongbaoGrp', [Act.Activity_KaifuRebateHongbao, Act.Activity_BgRebateHongbao], Panel.Panel_RebateHongbaoUI),
  one('continueSignInGrp', Act.Activity_KaifuContinueSignIn, Panel.Panel_ContinueSignInUI, { dot: Badge.ContinueSignInDraw }),
  one('happyRebateGrp', [Act.Activity_KaifuHappyRebate, Act.Activity_BgHappyRebate], Panel.Panel_HappyRebateUI, { dot: Badge.HappyRebateDraw }),
  one('magicUnlockGrp', Act.Activity_KaifuMagicLimitTimeUnlock, Panel.Panel_MagicLimitTimeUnlockUI, { dot: Badge.MagicLimitTimeUnlockDraw }),
  one('intimacyTargetGrp', Act.Activity_KaifuIntimacyTarget, Panel.Panel_IntimacyTargetUI, { dot: Badge.IntimacyTargetDraw }),
  one('flyTargetGrp', Act.Activity_KaifuFlyTarget, Panel.Panel_FlyTargetUI, { dot: Badge.FlyTarget }),
  one('collectTaskGrp', Act.Activity_KaifuCollectTask, Panel.Panel_CollectTaskUI, { dot: Badge.CollectTaskDraw }),
  one('godPetComingGrp', [Act.Activity_KaifuGodPetComing, Act.Activity_BgGodPetComing], Panel.Panel_GodPetComingUI, { dot: Badge.GodPetComingDraw }),
];
const shops: readonly TownEntry[] = [
  one('mysteryShopGrp', [], undefined, {
    func: Func.Func_MysteryShop,
    target: () => [Panel.Panel_ResidentMysteryShopUI, { tabType: Tab_MysteryShop }],
    setting: 2008,
    visitDot: () => DotUtil.genLoginDotType(Func.Func_MysteryShop),
    dot: [Badge.MysteryShopFree, Badge.MysteryShopVisit],
    icon: '01shenmishangdian',
  }),
  one('minggeShopGrp', Act.Activity_KaifuMinggeDiscountShop, Panel.Panel_MinggeDiscountShopUI, { dot: Badge.KaifuMinggeDiscountShopVisit }),
  one('integralHappyGrp', [Act.Activity_KaifuIntegralHappy, Act.Activity_BgIntegralHappy], Panel.Panel_IntegralHappyUI),
];
const draws: readonly TownEntry[] = [
  one('treasureGrp', [], Panel.Panel_TreasureUI, { func: Func.Func_Treasure, dot: Badge.Treasure, icon: '01xunbao' }),
  one('xiantongZhaolingGrp', [], Panel.Panel_XiantongZhaolingUI, {
    func: Func.Func_XiantongZhaoling,
    dot: Badge.XiantongZhaolingCall,
    icon: '01xiantongzhaoling',
  }),
  one('luckyDialGrp', [], undefined, {
    func: Func.Func_LuckyDial,
    target: luckyDial,
    setting: 2007,
    dot: Badge.GodTreasure,
    icon: '01xingyunzhuanpan',
  }),
  one('goldEggGrp', [GOLD_EGGS, Act.Activity_BgBreakGoldEgg], undefined, {
    target: goldEggs,
    setting: GOLD_EGGS,
    visitDot: () => Badge.BreakGoldEggVisit,
  }),
  one('luckyBoxNewGrp', Act.Activity_KaifuLuckyBoxNew, Panel.Panel_LuckyBoxNewUI, {
    dot: Badge.LuckyBoxNewVisit,
    end: luckyBoxEnd,
    format: toCountDownTimeStr_Long,
  }),
  one('luckyPurchaseGrp', Act.Activity_KaifuLuckyPurchaseNew, Panel.Panel_LuckyPurchaseNewUI, { dot: Badge.LuckyPurchase }),
  one('zcjbGrp', [Act.Activity_KaifuZcjbActivity, Act.Activity_BgZcjbActivity], Panel.Panel_ZcjbActivityUI, { dot: Badge.ZcjbDraw }),
  gift('limitZcjbGrp', Act.Activity_LimitZcjbActivity, Panel.Panel_ZcjbActivityUI, {
    dot: Badge.ZcjbEntry,
    end: () => LimitActivityMgr.ins().getActivityEndTime(Act.Activity_LimitZcjbActivity),
  }),
  one('quanminLuckGrp', [Act.Activity_KaifuQuanminLuck, Act.Activity_BgQuanminLuck], Panel.Panel_QuanminLuckUI, { dot: Badge.QuanminLuckDraw }),
  one('chouJiangGiftGrp', [Act.Activity_KaifuChouJiangGift, Act.Activity_BgChouJiangGift], Panel.Panel_LotteryGiftUI),
  one('lianchongPicGrp', [Act.Activity_KaifuLianchongPic, Act.Activity_BgLianchongPic], Panel.Panel_LianchongPicUI, { dot: Badge.LianchongPicDraw }),
  one('xiyouTreasureGrp', [Act.Activity_KaifuXiyouTreasure, Act.Activity_BgXiyouTreasure], undefined, { target: xiyou }),
  one('turnTreasureGrp', Act.Activity_KaifuTurnTreasure, Panel.Panel_TurnTreasureUI, { dot: Badge.TurnTreasure }),
  one('peachPartyGrp', [Act.Activity_KaifuPeachParty, Act.Activity_BgPeachParty], Panel.Panel_PeachPartyUI, { dot: Badge.PeachPartyDraw }),
  one('relicExplorGrp', [Act.Activity_KaifuRelicExplor, Act.Activity_BgRelicExplor], Panel.Panel_RelicExplorUI, { dot: Badge.RelicExplor }),
  one('huanjingMonopolyGrp', Act.Activity_KaifuHuanjingMonopoly, Panel.Panel_HuanjingMonopolyUI),
  one('dgtbGrp', [], Panel.Panel_DGTBUI, { func: Func.Func_DGTB, dot: Badge.DGTBReward, icon: '01digongtanbao' }),
  one('footprintGrp', Act.Activity_KaifuQiguo, Panel.Panel_FootPrintTreasureUI, {
    icon: '01zujixunbao',
    setting: Panel.Panel_FootPrintTreasureUI,
    hides: () => !FootPrintTreasureCfg.ins().getAllIdsBayPlan().length,
  }),
  one('hjtxGrp', Act.Activity_KaifuHJTX, Panel.Panel_HJTXUI, { dot: Badge.HJTXLoops }),
  one('jigsawGrp', Act.Activity_KaifuJigsaw, Panel.Panel_JigsawUI, { dot: Badge.Jigsaw }),
  one('qixingGrp', [Act.Activity_KaifuQiXingLZ_1177, Act.Activity_KaifuQiXingRank], Panel.Panel_QiXingLZUI, {
    func: Func.Func_QiXingLZ,
    dot: Badge.QiXingLZ,
  }),
  one('newPeopleTreasureGrp', [], Panel.Panel_NewPeopleTreasureUI, {
    dot: Badge.NewPeopleTreasure,
    icon: '01xinshouxunbao',
    hides: () => !NewPeopleTreasureMgr.ins().isOpen(),
  }),
  one('queenComeGrp', Act.Activity_KaifuQueenCome, Panel.Panel_QueenComeUI),
  one('dimensityComeGrp', Act.Activity_BgDimensityCome, Panel.Panel_DimensityComeUI, { dot: Badge.DimensityCome }),
  one('starDiaGrp', Act.Activity_TreasureStarDia, Panel.Panel_StarDiaUI, { dot: Badge.StarDiaDraw }),
  one('zhanwenTreasureGrp', Act.Activity_TreasureZhanwenTreasure, Panel.Panel_ZhanwenTreasureUI, { dot: Badge.ZhanwenTreasure }),
  one('awakeTreasureGrp', Act.Activity_TreasureAwakeTreasure, Panel.Panel_AwakeTreasureUI, { dot: Badge.AwakeTreasure }),
  one('tianxianTreasureGrp', Act.Activity_TreasureXunbaoTreasure, Panel.Panel_TianxianTreasureUI, {
    func: Func.Func_TianxianTreasure,
    dot: Badge.TianxianTreasure,
  }),
  one('faxiangTreasureGrp', Act.Activity_TreasureFaxiangTreasure, Panel.Panel_FaxiangTreasureUI, {
    func: Func.Func_FaxiangTreasure,
    dot: Badge.FaxiangTreasureDraw,
  }),
  one('xingjunTreasureGrp', Act.Activity_TreasureXingjunTreasure, Panel.Panel_XingjunTreasureUI, { dot: Badge.XingjunTreasureFree }),
  one('flyTreasureGrp', [Act.Activity_WonderfulFlyTreasure, Act.Activity_TreasureFlyEquip], Panel.Panel_FlyTreasureUI),
  one('qishouDialGrp', Act.Activity_TreasureQiShouTreasure, Panel.Panel_QishouDialUI, { hides: () => !QiShouTreasureMgr.ins().isOpen() }),
  one('hetiTreasureGrp', Act.Activity_KaifuHeTiTreasure, Panel.Panel_HetiTreasureUI),
  one('magicRingTreasureGrp', Act.Activity_KaifuMagicRingTreasure, Panel.Panel_MagicRingTreasureUI),
  one('magicDeviceTreasureGrp', Act.Activity_KaifuMagicDeviceTreasure, Panel.Panel_MagicDeviceTreasureUI),
  one('shengqiTreasureGrp', Act.Activity_KaifuShengqiTreasure, Panel.Panel_ShengqiTreasureUI),
  one('fengmoTreasureGrp', Act.Activity_KaifuFengmoTreasure, Panel.Panel_FengmoTreasureUI),
  one('tianshuTreasureGrp', Act.Activity_KaifuTianshuTreasure, Panel.Panel_TianshuTreasureUI),
  one('shengpinTreasureGrp', Act.Activity_Kaifu1192),
  one('godEquipFeedBackGrp', Act.Activity_KaifuGodEquipFeedBack, Panel.Panel_GodEquipFeedBackUI, { dot: Badge.GodEquipFeedBackDraw }),
];

/** In their default order; the functions' table may set another. */
export const townIcons: readonly TownEntry[] = [...hubs, ...ranks, ...gifts, ...recharges, ...shops, ...draws];

/** Where nothing may be sold, these are missing. */
export const paidIcons: ReadonlySet<TownEntry> = new Set([...gifts, ...recharges]);

/** Server time in seconds, 0 for what has no end. */
export function endOf(activityId: number): number {
  if (!activityId) return 0;
  return (activityId < FIRST_GENERAL_ACTIVITY ? kaifu() : ActivityMgr.ins()).getActivityEndTime(activityId);
}
