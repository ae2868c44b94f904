/*
 * Describes as plain rows which badges hang below the town's activity buttons. The first builder
 * lists the hubs; each composite there names its builder by string, that builder lists pages, and
 * the pages end in leaves that name a rule and its arguments. When a leaf lights, its page and hub
 * light with it. The strings are matched with the names of exports, so an export and every string
 * that names it must be renamed together. Lists written as arrays are made when the module loads,
 * those written as functions each time they are called.
 */
import * as Act from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import * as Func from '../../../ids/functions';
import { Panel_ResidentMysteryShopUI } from '../../../ids/panels';
import { isActivityHidden } from '../../../shop/paid';
import { DotUtil } from '../DotUtil';
import { comp, dot, type DotRow, gated, visit, visitIn } from '../rows';
import { reg_mainTownUI_shenqiRankUI } from './serverOpening';

/** Hubs that come and go, and buttons with one activity behind them. */
export const reg_mainTownUI_activities = (): DotRow[] => [
  comp(Badge.Kaifu, 'reg_kaifuActivityUI'),
  comp(Badge.Hefu, 'reg_hefuActivityUI'),
  comp(Badge.Wonderful, 'reg_mainTownUI_wonderfulActivityUI'),
  comp(Badge.Festival, 'reg_festivalActivityUI'),
  comp(Badge.Huigui, 'reg_mainTownUI_huiguiActivityUI'),
  comp(Badge.Tjhl, 'reg_mainTownUI_tjhlActivityUI'),
  comp(Badge.Happy, 'reg_mainTownUI_happyActivityUI'),
  comp(Badge.ChangeProRank, 'reg_mainTownUI_changeProRankActivityUI'),
  comp(Badge.XingjunRank, 'reg_mainTownUI_xingjunRankActivityUI'),
  comp(Badge.FlyRank, 'reg_mainTownUI_flyRankActivityUI'),
  comp(Badge.TianxianRank, 'reg_mainTownUI_tianxianRankActivityUI'),
  comp(Badge.MinggeRank, 'reg_mainTownUI_minggeRankUI'),
  comp(Badge.XiantongRank, 'reg_mainTownUI_xiantongRankUI'),
  comp(Badge.AnimalsAwake, 'reg_maintownUI_animalsAwake'),
  comp(Badge.LimitActivity, 'reg_limitActivityUI'),
  comp(Badge.TownGifts, 'reg_mainTownUI_gifts'),
  comp(Badge.TownSmallActivities, 'reg_mainTownUI_smallActivities'),
  ...reg_mainTownUI_shenqiRankUI(),
];

/** Asks for the first visit to a page of the merged server's hub. */
const hefuVisit = (type: number, act: number): DotRow => visit(type, Func.Func_HefuActivity, act, false);
/**
 * The hub's two pages, each leading by name to one of the lists below. A lit
 * `HefuContinuousRechargeVisit`, for example, lights `HefuContinuousRecharge`, then
 * `HefuActivities`, then `Hefu`. A new entry has to stand in one of those lists to reach the hub's
 * button.
 */
export const reg_hefuActivityUI = [
  comp(Badge.HefuActivities, 'reg_hefuActivityUI_subActivityUI'),
  comp(Badge.HefuTargets, 'reg_hefuActivityUI_subTargetUI'),
];
/**
 * Where a composite holds a reward rule and a visit, it stays lit until both are dark, so opening
 * the page does not hide a reward that still waits. Rows without a composite are single leaves
 * directly under the page. Arguments go to the rule by position and are typed `unknown`, so the
 * compiler does not notice a wrong order: `Dot_hefuConsumeTreasureUI_treasure` takes the badge
 * first, `Dot_hefuActivityUI_subHefuTotalLoginUI_draw` the activity.
 */
export const reg_hefuActivityUI_subActivityUI = [
  comp(Badge.HefuContinuousRecharge, [
    dot('Dot_hefuActivityUI_subHefuContinuousRechargeUI_draw'),
    hefuVisit(Badge.HefuContinuousRechargeVisit, Act.Activity_HefuContinuousRecharge),
  ]),
  dot('Dot_ActOpen', Badge.HefuTreasure, Func.Func_HefuTreasure, Act.Activity_HefuTreasure),
  comp(Badge.HefuRechargeHaoli, [dot('Dot_hefuActivityUI_subHefuRechargeHaoliUI_draw')]),
  comp(Badge.HefuSingleRecharge, [dot('Dot_hefuActivityUI_subHefuSingleRechargeUI_draw')]),
  comp(Badge.HefuConsumeTreasure, [
    dot('Dot_hefuConsumeTreasureUI_treasure', Badge.HefuConsumeTreasureDraw, Act.Activity_HefuConsumeTreasure),
    hefuVisit(Badge.HefuConsumeTreasureVisit, Act.Activity_HefuConsumeTreasure),
  ]),
  comp(Badge.HefuBoss, 'reg_hefuActivityUI_subHefuBoss'),
  dot('Dot_ActOpen', Badge.HefuRewardCarnival, Func.Func_HefuActivity, Act.Activity_HefuRewardCarnival),
  dot('Dot_HF_TotalRecharge_canGetAward'),
  comp(Badge.HefuLianyao, 'reg_hefuActivityUI_subHefuLianyao'),
  comp(Badge.HefuDailyLogin, [
    dot('Dot_hefuActivityUI_subHefuTotalLoginUI_draw', Act.Activity_HefuDailyLogin, Badge.HefuDailyLoginDraw),
    hefuVisit(Badge.HefuDailyLoginVisit, Act.Activity_HefuDailyLogin),
  ]),
  visit(Badge.HefuChallengeBossVisit, Func.Func_HefuActivity, Act.Activity_HefuChallengeBoss),
];
/**
 * `HefuTotalLogin` uses the same reward rule as `HefuDailyLogin` in the list above. The activity
 * and the badge number passed to it keep the two apart, so a copied row needs both of them
 * changed. Rules without arguments have their number fixed in their class and can stand for one
 * badge only.
 */
export const reg_hefuActivityUI_subTargetUI = [
  comp(Badge.HefuArenaRank, [dot('Dot_hefuActivityUI_subHefuArenaRankUI_draw'), hefuVisit(Badge.HefuArenaRankVisit, Act.Activity_HefuArenaRank)]),
  comp(Badge.HefuActiveTask, [dot('Dot_hefuActivityUI_subHefuActiveTaskUI_draw')]),
  comp(Badge.HefuTotalLogin, [
    dot('Dot_hefuActivityUI_subHefuTotalLoginUI_draw', Act.Activity_HefuTotalLogin, Badge.HefuTotalLoginDraw),
    visit(Badge.HefuTotalLoginVisit, Func.Func_HefuActivity, Act.Activity_HefuTotalLogin),
  ]),
  comp(Badge.HefuFightSprint, [
    dot('Dot_hefuActivityUI_subHefuFightSprintUI_draw'),
    hefuVisit(Badge.HefuFightSprintVisit, Act.Activity_HefuFightSprint),
  ]),
  comp(Badge.HefuGuildFight, 'reg_hefuActivityUI_subHefuGuildFight'),
];

/** The same event in three hubs: its four rules from one number on, and the badge that a visit puts out. */
const lianyao = (act: number, first: number, login: number): DotRow[] => [
  dot('Dot_hefuActivityUI_hefuLianyaoFinalRewardUI_draw', first, act),
  dot('Dot_hefuActivityUI_hefuLianyaoMyRewardUI_draw', first + 1, act),
  dot('Dot_hefuActivityUI_subHefuLianyaoUI_targetReward_draw', first + 2, act),
  dot('Dot_hefuActivityUI_subHefuLianyaoUI_lianyao', first + 3, act),
  visit(login, Func.Func_HefuActivity, act, false),
];
/**
 * The first number stands for four: `HefuLianyaoFinalReward` itself and the three that follow it,
 * one for each rule in the order of the rows. Those three must stay free of other badges, because
 * two rules with one number count as one badge. The visit has a number of its own, which need not
 * be next to them.
 */
export const reg_hefuActivityUI_subHefuLianyao = lianyao(Act.Activity_HefuLianyao, Badge.HefuLianyaoFinalReward, Badge.HefuLianyaoVisit);
/**
 * The same five rows under another hub, with their own activity and their own run of four badge
 * numbers. The visit still goes by `Func_HefuActivity`, since `lianyao` fixes that function for
 * all its callers.
 */
export const reg_wonderfulActivityUI_subHefuLianyao = lianyao(
  Act.Activity_WonderfulHefuLianyao,
  Badge.WonderfulLianyaoFinalReward,
  Badge.WonderfulLianyaoVisit,
);
/**
 * A separate call rather than a shared list: a node keeps its first parent, and a badge number
 * belongs to one place, so each hub needs rows with numbers of its own.
 */
export const reg_festivalActivityUI_subHefuLianyao = lianyao(
  Act.Activity_FestivalHefuLianyao,
  Badge.FestivalLianyaoFinalReward,
  Badge.FestivalLianyaoVisit,
);

/**
 * Each tab pairs a reward rule with a visit. In the first three both rows name the same activity,
 * and a copied tab must change it in both, or the visit would follow another activity than the
 * reward. The carnival's reward rule takes no arguments: its class fixes the number, and the
 * activity appears in the visit alone.
 */
export const reg_mainTownUI_huiguiActivityUI = [
  comp(Badge.HuiguiLogin, [
    dot('Dot_huiguiActivityUI_subHuiguiLoginReward_draw', Badge.HuiguiLoginDraw, Act.Activity_HuiguiTotalLogin),
    visit(Badge.HuiguiLoginVisit, Func.Func_Huigui, Act.Activity_HuiguiTotalLogin),
  ]),
  comp(Badge.HuiguiRecharge, [
    dot('Dot_huiguiActivityUI_subFestivalRechargeUI_draw', Badge.HuiguiRechargeDraw, Act.Activity_HuiguiFestivalRecharge),
    visit(Badge.HuiguiRechargeVisit, Func.Func_Huigui, Act.Activity_HuiguiFestivalRecharge),
  ]),
  comp(Badge.HuiguiInvestment, [
    dot('Dot_huiguiActivityUI_subReturnInvestmentUI_draw', Badge.HuiguiInvestmentDraw, Act.Activity_HuiguiInvestment),
    visit(Badge.HuiguiInvestmentVisit, Func.Func_Huigui, Act.Activity_HuiguiInvestment),
  ]),
  comp(Badge.HuiguiCarnival, [
    dot('DT_huiguiActivityUI_subHuiguiActiveTaskUI_draw'),
    visit(Badge.HuiguiCarnivalVisit, Func.Func_Huigui, Act.Activity_HuiguiNationalDouble),
  ]),
];
/**
 * The four gift tabs share one rule and differ only in the badge and the activity they pass. They
 * have no reward rule, so such a tab is lit only while its login badge is. Tab and leaf have
 * separate numbers: `TjhlFlyGiftVisit` lights `TjhlFlyGift`, and that lights `Tjhl`.
 */
export const reg_mainTownUI_tjhlActivityUI = [
  comp(Badge.TjhlExchange, [dot('Dot_tjhlActivityUI_subExchangeUI_draw'), dot('Dot_tjhlActivityUI_subExchangeUI_login')]),
  comp(Badge.TjhlTotalRecharge, [dot('Dot_tjhlActivityUI_subTotalRchgUI_draw')]),
  comp(Badge.TjhlTotalConsume, [dot('Dot_tjhlActivityUI_subTotalConsumeUI_draw')]),
  comp(Badge.TjhlSingleRecharge, [dot('Dot_tjhlActivityUI_subSingleRchgUI_draw')]),
  comp(Badge.TjhlFlyGift, [dot('Dot_tjhlActivityUI_subDiscountGiftUI_login', Badge.TjhlFlyGiftVisit, Act.Activity_BgTjhlFlyGift)]),
  comp(Badge.TjhlXiantongGift, [dot('Dot_tjhlActivityUI_subDiscountGiftUI_login', Badge.TjhlXiantongGiftVisit, Act.Activity_BgTjhlXiantongGift)]),
  comp(Badge.TjhlXingjunGift, [dot('Dot_tjhlActivityUI_subDiscountGiftUI_login', Badge.TjhlXingjunGiftVisit, Act.Activity_BgTjhlXingjunGift)]),
  comp(Badge.TjhlMountGift, [dot('Dot_tjhlActivityUI_subDiscountGiftUI_login', Badge.TjhlMountGiftVisit, Act.Activity_BgTjhlMountGift)]),
];
/** Twelve growth systems, one tab each; their activities and badges are numbered in the same order. */
const happyUps = Array.from({ length: 12 }, (_, i) =>
  comp(Badge.HappyShouhuUp + i, [dot('Dot_happyActivityUI_subHappyUpUI_draw', Badge.HappyShouhuUpDraw + i, Act.Activity_HappyShouhuUp + i)]),
);
/**
 * The first row hangs directly in the hub, so it lights the hub's button but no tab. The growth
 * tabs are counted from three starting numbers: for i = 3 the tab is `HappyShouhuUp + 3`, its leaf
 * `HappyShouhuUpDraw + 3` and its activity `Activity_HappyShouhuUp + 3`. All three runs need
 * twelve consecutive numbers in the same order; a gap in one would tie a tab to the wrong
 * activity, and nothing here would report it.
 */
export const reg_mainTownUI_happyActivityUI = [
  dot('Dot_mainTownUI_happyActivityBtnClick'),
  comp(Badge.HappyTotalRecharge, [dot('Dot_happyActivityUI_subTotalRechargeUI_draw')]),
  comp(Badge.HappyChallengePage, [dot('Dot_mainTownUI_happyChallengeBtn')]),
  ...happyUps,
];
/**
 * The small t in `maintown` belongs to the name: the row for `Badge.AnimalsAwake` uses the same
 * spelling, and a lookup by name needs an exact match. The login rule serves two tabs; in the shop
 * it is the only child, while in the recharge tab a waiting reward keeps the tab lit after the
 * login badge has gone dark.
 */
export const reg_maintownUI_animalsAwake = [
  comp(Badge.AnimalsAwakePage, 'reg_animalsAwakeUI_subAnimalsAwakeUI'),
  comp(Badge.HuaKunRecharge, [
    dot('Dot_AnimalsAwakeUI_HuaKunRechargeUI_draw'),
    dot('Dot_AnimalsAwakeUI_login', Badge.HuaKunRechargeVisit, Act.Activity_KaifuHuaKunRecharge),
  ]),
  comp(Badge.AnimalsShop, [dot('Dot_AnimalsAwakeUI_login', Badge.AnimalsShopVisit, Act.Activity_KaifuAnimalsShop)]),
  comp(Badge.HuaKunTarget, [dot('Dot_AnimalsAwakeUI_subHuaKunTargetUI_draw')]),
];
/**
 * Both tabs use the same two rules, but the rules take their arguments in opposite order: the
 * reward rule wants the activity first and then the badge, the login rule the badge first. Both
 * are plain numbers to the compiler, so a swap would go unnoticed and register the leaf under an
 * activity's number.
 */
export const reg_limitActivityUI = [
  comp(Badge.LimitRecharge, [
    dot('Dot_limitActivityUI_subTotalRechargeUI_draw', Act.Activity_LimitActivity_11001, Badge.LimitRechargeDraw),
    dot('Dot_limitActivityUI_login', Badge.LimitRechargeVisit, Act.Activity_LimitActivity_11001),
  ]),
  comp(Badge.LimitDailyRecharge, [
    dot('Dot_limitActivityUI_subTotalRechargeUI_draw', Act.Activity_LimitDailyRecharge, Badge.LimitDailyRechargeDraw),
    dot('Dot_limitActivityUI_login', Badge.LimitDailyRechargeVisit, Act.Activity_LimitDailyRecharge),
  ]),
];

/** Gifts and recharges that a button of their own opens. */
export const reg_mainTownUI_gifts = (): DotRow[] => [
  dot('Dot_mainTownUI_MTotalRechargeUI_draw'),
  dot('Dot_mainTownUI_MContinuousRechargeUI_draw'),
  dot('Dot_mainTownUI_MContinuousConsumeUI_draw'),
  comp(Badge.TotalConsume, [dot('Dot_kaifuActivityUI_subTotalConsumeUI_draw')]),
  comp(Badge.DailyBuy, [gated(Func.Func_DailyRecharge, Badge.DailyRecharge, 'reg_dailyRechargeUI'), comp(Badge.OneGoldGift, 'reg_oneGoldGiftUI')]),
  comp(Badge.ZeroYuanGift, 'reg_mainTownUI_zeroYuanGiftUI'),
  comp(Badge.HefuZeroYuanGift, 'reg_mainTownUI_hefuZeroYuanGiftUI'),
  dot('Dot_everydayBigGiftUI_draw'),
  dot('Dot_godPetComingUI_draw'),
  dot('Dot_directUpgradeGiftUI_draw'),
  dot('Dot_mainTownUI_hefuGrowthFundUI_draw'),
  comp(Badge.SevenStarGift, [
    dot('Dot_SevenStarGiftUI_draw'),
    dot('Dot_kaifuActivityUI_subSevenStarGiftGiftUI_draw'),
    dot('Dot_kaifuActivityUI_subSevenStarGiftGiftUI_draws'),
  ]),
  comp(Badge.GrowUpGift, 'reg_growUpGiftUI'),
  dot('Dot_FireworksGift_draw'),
  dot('Dot_GodEquipFeedBackUI_draw'),
  dot('Dot_mainTownUI_ThanksGivingRechargeUI_draw'),
  dot('Dot_mainTownUI_MagicLimitTimeUnlock_draw'),
  visit(Badge.KaifuMinggeDiscountShopVisit, Func.Func_Mingge, Act.Activity_KaifuMinggeDiscountShop),
  visit(Badge.KaifuTianxianGiftVisit, Func.Func_KaifuActivity, Act.Activity_KaifuTianxianGift),
  visit(Badge.KaifuMagicRingGiftVisit, Func.Func_KaifuActivity, Act.Activity_KaifuMagicRingGift),
  comp(Badge.ExclusiveGift, [visit(Badge.KaifuExclusiveGiftVisit, Func.Func_KaifuActivity, Act.Activity_KaifuExclusiveGift)]),
  visitIn(Panel_ResidentMysteryShopUI, DotUtil.genLoginDotType(Func.Func_MysteryShop), Func.Func_MysteryShop),
  visitIn(Panel_ResidentMysteryShopUI, Badge.MysteryShopVisit, Func.Func_Lingmai),
];
/** Small panels of one activity each. */
export const reg_mainTownUI_smallActivities = [
  dot('Dot_godPetComingUI_draw'),
  dot('Dot_IntimacyTargetUI_draw'),
  dot('Dot_StarDia_Draw'),
  dot('Dot_LianchongPicUI_draw'),
  dot('Dot_PhoenixReward_draw'),
  dot('Dot_continueSignInUI_draw'),
  dot('Dot_collectTaskUI_draw'),
  dot('Dot_QuanminLuckUI_Draw'),
  dot('Dot_HappyRebate_draw'),
  dot('Dot_SingleRecharge_draw'),
  dot('Dot_mainTownUI_DimensityComeUI_draw'),
  dot('Dot_DGTBUI_reward'),
  dot('Dot_HJTX_loopAward'),
  comp(Badge.WeekendMonopoly, [dot('Dot_weekendMonopoly_loopAward')]),
  dot('Dot_fishRechUI_fishRech_draw'),
  comp(Badge.CrossServerHall, [
    comp(Badge.StrongestTeamMembers, [dot('Dot_ZQZDUI_subTeamMemberInfoUI_draw')]),
    comp(Badge.BLCXRewardDef, [dot('Dot_BLCXUI_subBLCXRewardDefUI_drawBtn')]),
  ]),
  dot('Dot_CDLR_canGetAward'),
  dot('Dot_CDLR_canGetAward2'),
  comp(Badge.GodEquipLuxuryGiftPage, [
    comp(Badge.GodEquipLuxuryGift, 'reg_godEquipLuxuryGiftUI'),
    visit(Badge.GodEquipLuxuryGiftVisit, Func.Func_KaifuActivity, Act.Activity_KaifuGodEquipLuxuryGift),
  ]),
  comp(Badge.Jigsaw, [
    comp(Badge.JigsawPicture, [dot('Dot_JigsawUI_subJigsawPic_draw')]),
    comp(Badge.JigsawTask, [dot('Dot_JigsawUI_subJigsawTask_draw')]),
  ]),
  comp(Badge.QiXingLZ, [
    dot('Dot_QiXingLZUI_SubQiXingLZUI_draw'),
    dot('Dot_QiXingLZUI_SubQiXingLZUI_lotteryRewardUI_draw'),
    visit(Badge.QiXingLZVisit, Func.Func_QiXingLZ, Act.Activity_KaifuQiXingLZ_1177),
  ]),
  dot('Dot_luckyBoxNewUI_tripleRecharge'),
  comp(Badge.RelicExplor, 'reg_relicExplorUI'),
  dot('Dot_PeachPartyUI_draw'),
  comp(Badge.Zcjb, 'reg_zcjbUI'),
  dot('Dot_newPeopleTreasure_draw'),
  comp(Badge.LuckyPurchase, 'reg_mainTownUI_LPN'), // also a root of its own; only from here does it light the town's button
  comp(Badge.BreakGoldEgg, [visit(Badge.BreakGoldEggVisit, Func.Func_WonderfulActivity, Act.Activity_BgBreakGoldEgg, false)]),
];
/**
 * Not exported, so no row can name it; only the builder below uses it. The rows are descriptions
 * that hold neither a parent nor an answer, so one array serves every call of that builder.
 */
const ofLuckyRecharge = [
  dot('Dot_LPN_RechargeReward_canGetAward'),
  visit(Badge.LuckyPurchaseRechargeVisit, Func.Func_KaifuActivity, Act.Activity_KaifuLuckyPurchaseNew),
];
/**
 * A function, so that `isActivityHidden` is asked when the builder is called and not when the
 * module loads. A later change shows only once the builder runs again. If the activity is hidden,
 * the recharge composite still exists under its number but has no children and stays dark, its
 * visit included. The purchase reward stands outside it and lights `LuckyPurchase` either way.
 */
export const reg_mainTownUI_LPN = (): DotRow[] => [
  comp(Badge.LuckyPurchaseRecharge, isActivityHidden(Act.Activity_KaifuLPNRechargeReward) ? [] : ofLuckyRecharge),
  dot('Dot_LPN_BuyReward_canGetAward'),
];
