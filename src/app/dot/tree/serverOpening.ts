import * as Act from '../../../ids/activities';
import * as Func from '../../../ids/functions';
import { DotUtil } from '../DotUtil';
import { comp, dot, type DotRow, visit } from '../rows';

/** The hub of the server's first weeks, and the rank hubs that follow its growth systems. */
export const reg_kaifuActivityUI = [comp(468, 'reg_kaifuActivityUI_subActivityUI'), comp(469, 'reg_kaifuActivityUI_subTargetUI')];

export const reg_kaifuActivityUI_subActivityUI = (): DotRow[] => [
  comp(472, [dot('Dot_kaifuActivityUI_subTotalRechargeUI_draw')]),
  comp(476, [dot('Dot_kaifuActivityUI_subPersonUpUI_draw')]),
  comp(477, [dot('Dot_kaifuActivityUI_subAllUpUI_draw')]),
  comp(479, 'reg_kaifuActivityUI_subGroupRechargeUI'),
  comp(487, 'reg_kaifuActivityUI_subPerfectPartnerUI'),
  comp(488, [dot('Dot_kaifuActivityUI_subContinuousRechargeUI_draw'), dot('Dot_kaifuActivityUI_subContinuousRechargeUI_login')]),
  comp(489, [dot('Dot_kaifuActivityUI_subContinuousConsumeUI_draw'), dot('Dot_kaifuActivityUI_subContinuousConsumeUI_login')]),
  comp(678, [dot('Dot_kaifuActivityUI_subGuildFightUI_draw')]),
  visit(DotUtil.genLoginDotType(Func.Func_KaifuActivity), Func.Func_KaifuActivity, Act.Activity_KaifuUpDiscount),
  comp(670, [dot('Dot_kaifuActivityUI_subShenqiUpUI_draw')]),
  comp(672, [dot('Dot_kaifuActivityUI_subShenqiShopUI_buy')]),
  comp(673, [dot('Dot_kaifuActivityUI_subShenqiRechargeUI_draw')]),
];
export const reg_kaifuActivityUI_subTargetUI = [
  comp(474, [dot('Dot_kaifuActivityUI_subChallengeGuanqiaUI_draw')]),
  comp(475, [dot('Dot_kaifuActivityUI_subAllUpgradeUI_draw')]),
  comp(478, [dot('Dot_kaifuActivityUI_subEightDayTargetUI_draw')]),
];

export const reg_mainTownUI_changeProRankActivityUI = [
  comp(748, [dot('Dot_changeProRankUI_subChangeProUpUI_draw'), dot('Dot_bt_changeProRankUI_subChangeProUpUI_draw')]),
  comp(750, [dot('Dot_changeProRankUI_subChangeProShopUI_buy'), dot('Dot_bt_changeProRankUI_subChangeProShopUI_buy')]),
  comp(751, [dot('Dot_bt_changeProRankUI_subChangeProRechargeUI_draw')]),
  comp(752, [dot('Dot_changeProRankUI_subChangeProLimit_draw'), dot('Dot_bt_changeProRankUI_subChangeProLimit_draw')]),
  comp(758, [dot('Dot_changeProRankUI_subJindiHunt_draw')]),
];
export const reg_mainTownUI_xingjunRankActivityUI = [
  comp(798, [dot('Dot_xingjunRankUI_subXingjunUpUI_draw')]),
  comp(800, [dot('Dot_xingjunRankUI_subXingjunShopUI_buy')]),
  comp(801, [dot('Dot_xingjunRankUI_subXingjunRechargeUI_draw')]),
  comp(802, [dot('Dot_xingjunRankUI_subXingjunLimit_draw')]),
];
export const reg_mainTownUI_flyRankActivityUI = [
  comp(820, [dot('Dot_flyRankUI_subFlyUpUI_draw')]),
  comp(822, [dot('Dot_flyRankUI_subFlyShopUI_buy')]),
  comp(823, [dot('Dot_flyRankUI_subFlyRechargeUI_draw')]),
  comp(824, [dot('Dot_flyRankUI_subFlyLimit_draw')]),
];
export const reg_mainTownUI_tianxianRankActivityUI = [
  comp(842, [dot('Dot_tianxianRankUI_subTianxianUpUI_draw')]),
  comp(844, [dot('Dot_tianxianRankUI_subTianxianShopUI_buy')]),
  comp(845, [dot('Dot_tianxianRankUI_subTianxianRechargeUI_draw')]),
  comp(846, [dot('Dot_tianxianRankUI_subTianxianLimit_draw')]),
];
export const reg_mainTownUI_minggeRankUI = [
  comp(699, [dot('Dot_kaifuActivityUI_subMinggeSevenStarUI_draw')]),
  comp(691, [dot('Dot_kaifuActivityUI_subMinggeUpUI_draw')]),
  comp(693, [dot('Dot_kaifuActivityUI_subMinggeShopUI_buy')]),
  comp(694, [dot('Dot_kaifuActivityUI_subMinggeRechargeUI_draw')]),
  comp(701, [dot('Dot_kaifuActivityUI_subGuaGuaLeUI_draw')]),
];
export const reg_mainTownUI_xiantongRankUI = [
  comp(680, [dot('Dot_kaifuActivityUI_subXiantongUpUI_draw')]),
  comp(682, [dot('Dot_kaifuActivityUI_subXiantongShopUI_buy')]),
  comp(683, [dot('Dot_kaifuActivityUI_subXiantongRechargeUI_draw')]),
  comp(684, [dot('Dot_kaifuActivityUI_subXianjun_draw')]),
];
