/*
 * Rows of badges and dots for the hub of the server's first weeks and for the rank hubs beside it.
 * A comp ties a badge to its children, given either in place as an array or by the name of another
 * exported list, so a renamed export needs its string changed too. The hub's two rows lead by name
 * to the activities and the targets further down. Two of the exports are functions, because what
 * they return depends on PlatformUtil.canShowRecharge at the time of the call; the others are
 * plain arrays built once on import.
 */
import { PlatformUtil } from '../../../boot/PlatformUtil';
import * as Act from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import * as Func from '../../../ids/functions';
import { DotUtil } from '../DotUtil';
import { comp, dot, type DotRow, visit } from '../rows';

/** The hub of the server's first weeks, and the rank hubs that follow its growth systems. */
export const reg_kaifuActivityUI = [
  comp(Badge.KaifuActivities, 'reg_kaifuActivityUI_subActivityUI'),
  comp(Badge.KaifuTargets, 'reg_kaifuActivityUI_subTargetUI'),
];

/**
 * Shared by the two functions that follow, which test canShowRecharge in opposite ways, so for a
 * given answer just one of them returns these three rows. If recharging is shown they end the
 * hub's activity list; if not, they make up the list of the separate icon. Keep the two conditions
 * opposite, or the same badges would hang in both places or in neither.
 */
const ofArtifacts = [
  comp(Badge.ShenqiUp, [dot('Dot_kaifuActivityUI_subShenqiUpUI_draw')]),
  comp(Badge.ShenqiRankShop, [dot('Dot_kaifuActivityUI_subShenqiShopUI_buy')]),
  comp(Badge.ShenqiRecharge, [dot('Dot_kaifuActivityUI_subShenqiRechargeUI_draw')]),
];
/** The race of the artifacts has an icon of its own too, and that alone where the host hides recharging. */
export const reg_mainTownUI_shenqiRankUI = (): DotRow[] => (PlatformUtil.canShowRecharge() ? [] : ofArtifacts);
/**
 * With recharging shown this gives twelve rows, the nine written out and the three of the
 * artifacts; without it, nine. The visit row stands directly in the list with no comp around it,
 * and its type is worked out from the same function id that it takes as second argument, so change
 * both together.
 */
export const reg_kaifuActivityUI_subActivityUI = (): DotRow[] => [
  comp(Badge.KaifuTotalRecharge, [dot('Dot_kaifuActivityUI_subTotalRechargeUI_draw')]),
  comp(Badge.PersonUp, [dot('Dot_kaifuActivityUI_subPersonUpUI_draw')]),
  comp(Badge.AllUp, [dot('Dot_kaifuActivityUI_subAllUpUI_draw')]),
  comp(Badge.GroupRecharge, 'reg_kaifuActivityUI_subGroupRechargeUI'),
  comp(Badge.PerfectPartner, 'reg_kaifuActivityUI_subPerfectPartnerUI'),
  comp(Badge.ContinuousRecharge, [dot('Dot_kaifuActivityUI_subContinuousRechargeUI_draw'), dot('Dot_kaifuActivityUI_subContinuousRechargeUI_login')]),
  comp(Badge.ContinuousConsume, [dot('Dot_kaifuActivityUI_subContinuousConsumeUI_draw'), dot('Dot_kaifuActivityUI_subContinuousConsumeUI_login')]),
  comp(Badge.GuildFightDraw, [dot('Dot_kaifuActivityUI_subGuildFightUI_draw')]),
  visit(DotUtil.genLoginDotType(Func.Func_KaifuActivity), Func.Func_KaifuActivity, Act.Activity_KaifuUpDiscount),
  ...(PlatformUtil.canShowRecharge() ? ofArtifacts : []),
];
export const reg_kaifuActivityUI_subTargetUI = [
  comp(Badge.ChallengeGuanqia, [dot('Dot_kaifuActivityUI_subChallengeGuanqiaUI_draw')]),
  comp(Badge.AllUpgrade, [dot('Dot_kaifuActivityUI_subAllUpgradeUI_draw')]),
  comp(Badge.EightDayTarget, [dot('Dot_kaifuActivityUI_subEightDayTargetUI_draw')]),
];

/**
 * Three of the badges have a pair of dots, one name with Dot_bt_ and one without. The recharge
 * badge has only the Dot_bt_ name and the hunt only the plain one, which makes eight dots under
 * five badges.
 */
export const reg_mainTownUI_changeProRankActivityUI = [
  comp(Badge.ChangeProUp, [dot('Dot_changeProRankUI_subChangeProUpUI_draw'), dot('Dot_bt_changeProRankUI_subChangeProUpUI_draw')]),
  comp(Badge.ChangeProShop, [dot('Dot_changeProRankUI_subChangeProShopUI_buy'), dot('Dot_bt_changeProRankUI_subChangeProShopUI_buy')]),
  comp(Badge.ChangeProRecharge, [dot('Dot_bt_changeProRankUI_subChangeProRechargeUI_draw')]),
  comp(Badge.ChangeProLimit, [dot('Dot_changeProRankUI_subChangeProLimit_draw'), dot('Dot_bt_changeProRankUI_subChangeProLimit_draw')]),
  comp(Badge.JindiHuntDraw, [dot('Dot_changeProRankUI_subJindiHunt_draw')]),
];
/**
 * One dot to a badge. The shop's name ends in _buy where the others end in _draw, and the limit's
 * has no UI before its ending; the two lists after this one keep the same pattern.
 */
export const reg_mainTownUI_xingjunRankActivityUI = [
  comp(Badge.XingjunUp, [dot('Dot_xingjunRankUI_subXingjunUpUI_draw')]),
  comp(Badge.XingjunShop, [dot('Dot_xingjunRankUI_subXingjunShopUI_buy')]),
  comp(Badge.XingjunRecharge, [dot('Dot_xingjunRankUI_subXingjunRechargeUI_draw')]),
  comp(Badge.XingjunLimit, [dot('Dot_xingjunRankUI_subXingjunLimit_draw')]),
];
export const reg_mainTownUI_flyRankActivityUI = [
  comp(Badge.FlyUp, [dot('Dot_flyRankUI_subFlyUpUI_draw')]),
  comp(Badge.FlyShop, [dot('Dot_flyRankUI_subFlyShopUI_buy')]),
  comp(Badge.FlyRecharge, [dot('Dot_flyRankUI_subFlyRechargeUI_draw')]),
  comp(Badge.FlyLimit, [dot('Dot_flyRankUI_subFlyLimit_draw')]),
];
export const reg_mainTownUI_tianxianRankActivityUI = [
  comp(Badge.TianxianUp, [dot('Dot_tianxianRankUI_subTianxianUpUI_draw')]),
  comp(Badge.TianxianShop, [dot('Dot_tianxianRankUI_subTianxianShopUI_buy')]),
  comp(Badge.TianxianRecharge, [dot('Dot_tianxianRankUI_subTianxianRechargeUI_draw')]),
  comp(Badge.TianxianLimit, [dot('Dot_tianxianRankUI_subTianxianLimit_draw')]),
];
/**
 * These dots, like those of the next list, bear the prefix Dot_kaifuActivityUI, yet they belong to
 * a list of their own and not to the rows of the hub above.
 */
export const reg_mainTownUI_minggeRankUI = [
  comp(Badge.MinggeSevenStar, [dot('Dot_kaifuActivityUI_subMinggeSevenStarUI_draw')]),
  comp(Badge.KaifuMinggeUp, [dot('Dot_kaifuActivityUI_subMinggeUpUI_draw')]),
  comp(Badge.KaifuMinggeShop, [dot('Dot_kaifuActivityUI_subMinggeShopUI_buy')]),
  comp(Badge.KaifuMinggeRecharge, [dot('Dot_kaifuActivityUI_subMinggeRechargeUI_draw')]),
  comp(Badge.GuaGuaLe, [dot('Dot_kaifuActivityUI_subGuaGuaLeUI_draw')]),
];
export const reg_mainTownUI_xiantongRankUI = [
  comp(Badge.KaifuXiantongUp, [dot('Dot_kaifuActivityUI_subXiantongUpUI_draw')]),
  comp(Badge.KaifuXiantongShop, [dot('Dot_kaifuActivityUI_subXiantongShopUI_buy')]),
  comp(Badge.KaifuXiantongRecharge, [dot('Dot_kaifuActivityUI_subXiantongRechargeUI_draw')]),
  comp(Badge.KaifuXianjun, [dot('Dot_kaifuActivityUI_subXianjun_draw')]),
];
