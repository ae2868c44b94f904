import * as Act from '../../../ids/activities';
import * as Func from '../../../ids/functions';
import { Panel_ResidentMysteryShopUI } from '../../../ids/panels';
import { DotUtil } from '../DotUtil';
import { comp, dot, type DotRow, visit, visitIn } from '../rows';
import { townDots } from '../townDots';

/** Hubs that come and go, and buttons with one activity behind them. */
export const reg_mainTownUI_activities = [
  comp(townDots.kaifu, 'reg_kaifuActivityUI'),
  comp(townDots.hefu, 'reg_hefuActivityUI'),
  comp(townDots.wonderful, 'reg_mainTownUI_wonderfulActivityUI'),
  comp(townDots.festival, 'reg_festivalActivityUI'),
  comp(townDots.huigui, 'reg_mainTownUI_huiguiActivityUI'),
  comp(townDots.tjhl, 'reg_mainTownUI_tjhlActivityUI'),
  comp(townDots.happy, 'reg_mainTownUI_happyActivityUI'),
  comp(townDots.changeProRank, 'reg_mainTownUI_changeProRankActivityUI'),
  comp(townDots.xingjunRank, 'reg_mainTownUI_xingjunRankActivityUI'),
  comp(townDots.flyRank, 'reg_mainTownUI_flyRankActivityUI'),
  comp(townDots.tianxianRank, 'reg_mainTownUI_tianxianRankActivityUI'),
  comp(townDots.minggeRank, 'reg_mainTownUI_minggeRankUI'),
  comp(townDots.xiantongRank, 'reg_mainTownUI_xiantongRankUI'),
  comp(townDots.animalsAwake, 'reg_maintownUI_animalsAwake'),
  comp(townDots.limitActivity, 'reg_limitActivityUI'),
  comp(76, 'reg_mainTownUI_gifts'),
  comp(77, 'reg_mainTownUI_smallActivities'),
];

/** Asks for the first visit to a page of the merged server's hub. */
const hefuVisit = (type: number, act: number): DotRow => visit(type, Func.Func_HefuActivity, act, false);
export const reg_hefuActivityUI = [comp(1092, 'reg_hefuActivityUI_subActivityUI'), comp(1093, 'reg_hefuActivityUI_subTargetUI')];
export const reg_hefuActivityUI_subActivityUI = [
  comp(1098, [dot('Dot_hefuActivityUI_subHefuContinuousRechargeUI_draw'), hefuVisit(1120, Act.Activity_HefuContinuousRecharge)]),
  dot('Dot_ActOpen', 1104, Func.Func_HefuTreasure, Act.Activity_HefuTreasure),
  comp(1108, [dot('Dot_hefuActivityUI_subHefuRechargeHaoliUI_draw')]),
  comp(1109, [dot('Dot_hefuActivityUI_subHefuSingleRechargeUI_draw')]),
  comp(1105, [dot('Dot_hefuConsumeTreasureUI_treasure', 1125, Act.Activity_HefuConsumeTreasure), hefuVisit(1126, Act.Activity_HefuConsumeTreasure)]),
  comp(1106, 'reg_hefuActivityUI_subHefuBoss'),
  dot('Dot_ActOpen', 1128, Func.Func_HefuActivity, Act.Activity_HefuRewardCarnival),
  dot('Dot_HF_TotalRecharge_canGetAward'),
  comp(1111, 'reg_hefuActivityUI_subHefuLianyao'),
  comp(1112, [dot('Dot_hefuActivityUI_subHefuTotalLoginUI_draw', Act.Activity_HefuDailyLogin, 1132), hefuVisit(1133, Act.Activity_HefuDailyLogin)]),
  visit(1139, Func.Func_HefuActivity, Act.Activity_HefuChallengeBoss),
];
export const reg_hefuActivityUI_subTargetUI = [
  comp(1096, [dot('Dot_hefuActivityUI_subHefuArenaRankUI_draw'), hefuVisit(1115, Act.Activity_HefuArenaRank)]),
  comp(1095, [dot('Dot_hefuActivityUI_subHefuActiveTaskUI_draw')]),
  comp(1097, [
    dot('Dot_hefuActivityUI_subHefuTotalLoginUI_draw', Act.Activity_HefuTotalLogin, 1116),
    visit(1117, Func.Func_HefuActivity, Act.Activity_HefuTotalLogin),
  ]),
  comp(1102, [dot('Dot_hefuActivityUI_subHefuFightSprintUI_draw'), hefuVisit(1122, Act.Activity_HefuFightSprint)]),
  comp(1110, 'reg_hefuActivityUI_subHefuGuildFight'),
];

/** The same event in three hubs: its four rules from one number on, and the badge that a visit puts out. */
const lianyao = (act: number, first: number, login: number): DotRow[] => [
  dot('Dot_hefuActivityUI_hefuLianyaoFinalRewardUI_draw', first, act),
  dot('Dot_hefuActivityUI_hefuLianyaoMyRewardUI_draw', first + 1, act),
  dot('Dot_hefuActivityUI_subHefuLianyaoUI_targetReward_draw', first + 2, act),
  dot('Dot_hefuActivityUI_subHefuLianyaoUI_lianyao', first + 3, act),
  visit(login, Func.Func_HefuActivity, act, false),
];
export const reg_hefuActivityUI_subHefuLianyao = lianyao(Act.Activity_HefuLianyao, 1135, 1134);
export const reg_wonderfulActivityUI_subHefuLianyao = lianyao(Act.Activity_WonderfulHefuLianyao, 591, 590);
export const reg_festivalActivityUI_subHefuLianyao = lianyao(Act.Activity_FestivalHefuLianyao, 871, 870);

export const reg_mainTownUI_huiguiActivityUI = [
  comp(1001, [
    dot('Dot_huiguiActivityUI_subHuiguiLoginReward_draw', 1002, Act.Activity_HuiguiTotalLogin),
    visit(1003, Func.Func_Huigui, Act.Activity_HuiguiTotalLogin),
  ]),
  comp(1004, [
    dot('Dot_huiguiActivityUI_subFestivalRechargeUI_draw', 1005, Act.Activity_HuiguiFestivalRecharge),
    visit(1006, Func.Func_Huigui, Act.Activity_HuiguiFestivalRecharge),
  ]),
  comp(1007, [
    dot('Dot_huiguiActivityUI_subReturnInvestmentUI_draw', 1008, Act.Activity_HuiguiInvestment),
    visit(1009, Func.Func_Huigui, Act.Activity_HuiguiInvestment),
  ]),
  comp(1010, [dot('DT_huiguiActivityUI_subHuiguiActiveTaskUI_draw'), visit(1012, Func.Func_Huigui, Act.Activity_HuiguiNationalDouble)]),
];
export const reg_mainTownUI_tjhlActivityUI = [
  comp(1307, [dot('Dot_tjhlActivityUI_subExchangeUI_draw'), dot('Dot_tjhlActivityUI_subExchangeUI_login')]),
  comp(1310, [dot('Dot_tjhlActivityUI_subTotalRchgUI_draw')]),
  comp(1309, [dot('Dot_tjhlActivityUI_subTotalConsumeUI_draw')]),
  comp(1308, [dot('Dot_tjhlActivityUI_subSingleRchgUI_draw')]),
  comp(1311, [dot('Dot_tjhlActivityUI_subDiscountGiftUI_login', 1320, Act.Activity_BgTjhlFlyGift)]),
  comp(1312, [dot('Dot_tjhlActivityUI_subDiscountGiftUI_login', 1321, Act.Activity_BgTjhlXiantongGift)]),
  comp(1313, [dot('Dot_tjhlActivityUI_subDiscountGiftUI_login', 1322, Act.Activity_BgTjhlXingjunGift)]),
  comp(1314, [dot('Dot_tjhlActivityUI_subDiscountGiftUI_login', 1323, Act.Activity_BgTjhlMountGift)]),
];
/** Twelve growth systems, one tab each: composites from 613, rules from 626 on. */
const happyUps = Array.from({ length: 12 }, (_, i) =>
  comp(613 + i, [dot('Dot_happyActivityUI_subHappyUpUI_draw', 626 + i, Act.Activity_HappyShouhuUp + i)]),
);
export const reg_mainTownUI_happyActivityUI = [
  dot('Dot_mainTownUI_happyActivityBtnClick'),
  comp(611, [dot('Dot_happyActivityUI_subTotalRechargeUI_draw')]),
  comp(612, [dot('Dot_mainTownUI_happyChallengeBtn')]),
  ...happyUps,
];
export const reg_maintownUI_animalsAwake = [
  comp(1396, 'reg_animalsAwakeUI_subAnimalsAwakeUI'),
  comp(1401, [dot('Dot_AnimalsAwakeUI_HuaKunRechargeUI_draw'), dot('Dot_AnimalsAwakeUI_login', 1402, Act.Activity_KaifuHuaKunRecharge)]),
  comp(1404, [dot('Dot_AnimalsAwakeUI_login', 1405, Act.Activity_KaifuAnimalsShop)]),
  comp(1406, [dot('Dot_AnimalsAwakeUI_subHuaKunTargetUI_draw')]),
];
export const reg_limitActivityUI = [
  comp(1441, [
    dot('Dot_limitActivityUI_subTotalRechargeUI_draw', Act.Activity_LimitActivity_11001, 1443),
    dot('Dot_limitActivityUI_login', 1442, Act.Activity_LimitActivity_11001),
  ]),
  comp(1444, [
    dot('Dot_limitActivityUI_subTotalRechargeUI_draw', Act.Activity_LimitDailyRecharge, 1446),
    dot('Dot_limitActivityUI_login', 1445, Act.Activity_LimitDailyRecharge),
  ]),
];

/** Gifts and recharges that a button of their own opens. */
export const reg_mainTownUI_gifts = (): DotRow[] => [
  dot('Dot_mainTownUI_MTotalRechargeUI_draw'),
  dot('Dot_mainTownUI_MContinuousRechargeUI_draw'),
  dot('Dot_mainTownUI_MContinuousConsumeUI_draw'),
  comp(473, [dot('Dot_kaifuActivityUI_subTotalConsumeUI_draw')]),
  comp(townDots.dailyBuy, [comp(townDots.dailyRecharge, 'reg_dailyRechargeUI'), comp(1427, 'reg_oneGoldGiftUI')]),
  comp(535, 'reg_mainTownUI_zeroYuanGiftUI'),
  comp(536, 'reg_mainTownUI_hefuZeroYuanGiftUI'),
  dot('Dot_everydayBigGiftUI_draw'),
  dot('Dot_godPetComingUI_draw'),
  dot('Dot_directUpgradeGiftUI_draw'),
  dot('Dot_mainTownUI_hefuGrowthFundUI_draw'),
  comp(1200, [
    dot('Dot_SevenStarGiftUI_draw'),
    dot('Dot_kaifuActivityUI_subSevenStarGiftGiftUI_draw'),
    dot('Dot_kaifuActivityUI_subSevenStarGiftGiftUI_draws'),
  ]),
  comp(78, 'reg_growUpGiftUI'),
  dot('Dot_FireworksGift_draw'),
  dot('Dot_GodEquipFeedBackUI_draw'),
  dot('Dot_mainTownUI_ThanksGivingRechargeUI_draw'),
  dot('Dot_mainTownUI_MagicLimitTimeUnlock_draw'),
  visit(529, Func.Func_Mingge, Act.Activity_KaifuMinggeDiscountShop),
  visit(1235, Func.Func_KaifuActivity, Act.Activity_KaifuTianxianGift),
  visit(1299, Func.Func_KaifuActivity, Act.Activity_KaifuMagicRingGift),
  comp(townDots.exclusiveGift, [visit(1304, Func.Func_KaifuActivity, Act.Activity_KaifuExclusiveGift)]),
  visitIn(Panel_ResidentMysteryShopUI, DotUtil.genLoginDotType(Func.Func_MysteryShop), Func.Func_MysteryShop),
  visitIn(Panel_ResidentMysteryShopUI, 61, Func.Func_Lingmai),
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
  comp(townDots.weekendBoard, [dot('Dot_weekendMonopoly_loopAward')]),
  dot('Dot_fishRechUI_fishRech_draw'),
  comp(townDots.crossServerHall, [
    comp(1335, [dot('Dot_ZQZDUI_subTeamMemberInfoUI_draw')]),
    comp(394, [dot('Dot_BLCXUI_subBLCXRewardDefUI_drawBtn')]),
  ]),
  dot('Dot_CDLR_canGetAward'),
  dot('Dot_CDLR_canGetAward2'),
  comp(1357, [comp(1356, 'reg_godEquipLuxuryGiftUI'), visit(1358, Func.Func_KaifuActivity, Act.Activity_KaifuGodEquipLuxuryGift)]),
  comp(townDots.jigsaw, [comp(1390, [dot('Dot_JigsawUI_subJigsawPic_draw')]), comp(1392, [dot('Dot_JigsawUI_subJigsawTask_draw')])]),
  comp(1433, [
    dot('Dot_QiXingLZUI_SubQiXingLZUI_draw'),
    dot('Dot_QiXingLZUI_SubQiXingLZUI_lotteryRewardUI_draw'),
    visit(1435, Func.Func_QiXingLZ, Act.Activity_KaifuQiXingLZ_1177),
  ]),
  visit(1345, Func.Func_LuckyBoxNew, Act.Activity_KaifuLBNTerRecharge),
  comp(1354, 'reg_relicExplorUI'),
  dot('Dot_PeachPartyUI_draw'),
  comp(712, 'reg_zcjbUI'),
  dot('Dot_newPeopleTreasure_draw'),
  comp(1412, 'reg_mainTownUI_LPN'), // also a root of its own; only from here does it light the town's button
  comp(774, [visit(775, Func.Func_WonderfulActivity, Act.Activity_BgBreakGoldEgg, false)]),
];
export const reg_mainTownUI_LPN = [
  comp(1410, [dot('Dot_LPN_RechargeReward_canGetAward'), visit(1409, Func.Func_KaifuActivity, Act.Activity_KaifuLPNRechargeReward)]),
  dot('Dot_LPN_BuyReward_canGetAward'),
];
