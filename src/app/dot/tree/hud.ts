/*
 * Declares the badge tree of the main screen: the bottom bar, the buttons over the map, and some
 * of the pages these open. A string in place of children names another list, so reg_mainBattleUI
 * reaches reg_lilianUI, reg_strengthenUI and reg_firstRechargeUI by their export names, and
 * renaming one means changing its string too. The plain arrays are built on import, so the ids and
 * row helpers must have loaded by then. reg_mainBattleUI is a function, which puts off its
 * genLoginDotType call until the rows are asked for. The town row is a literal object because it
 * also carries the isInTown check, passed as a function and not called here.
 */
import { Activity_WeekendGiftReward } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import * as Func from '../../../ids/functions';
import { isInTown } from '../../../hud/town/places';
import { DotUtil } from '../DotUtil';
import { alone, comp, dot, type DotRow, gated, visit } from '../rows';

/** The bottom bar: role, equipment, pet, partner, VIP, rank and town. */
export const reg_mainUI = [
  comp(Badge.RoleHub, 'reg_roleUI_Comp'),
  comp(Badge.Equip, 'reg_equipUI'),
  comp(Badge.Pet, 'reg_petUI'),
  comp(Badge.PartnerHub, 'reg_partnerUI_Comp'),
  comp(Badge.Vip, 'reg_vipUI'),
  comp(Badge.Rank, 'reg_rankUI'),
  { type: Badge.Town, children: 'reg_mainTownUI', args: [], func: Func.Func_TownBtn, isThere: isInTown },
];

/** The buttons over the map. */
export const reg_mainBattleUI = (): DotRow[] => [
  comp(Badge.Bag, [dot('Dot_bagUI_hasRoast'), dot('Dot_bagUI_partnerDecompose'), dot('Dot_bagUI_xingjunDecompose')]),
  gated(Func.Func_LilianZhuogui, Badge.Lilian, 'reg_lilianUI'),
  comp(Badge.FirstRecharge, 'reg_firstRechargeUI'),
  comp(Badge.RechargeDirectly, [dot('Dot_rechargeDirectlyUI_draw')]),
  comp(Badge.FiveTimesRecharge, 'reg_fiveTimesRechargeUI'),
  dot('Dot_firstRchgGiftUI_draw'),
  dot('Dot_mainBattleUI_mapImg'),
  alone('Dot_kuafuFisheryUI_recordBtn'),
  dot('Dot_mainBattleUI_kaifuRankBtn'),
  comp(Badge.AttendGift, [dot('Dot_attendGiftUI_drawBtn')]),
  dot('Dot_loginGiftUI_drawBtn'),
  comp(Badge.BangPhoneReward, [dot('Dot_bangPhoneRewardUI_drawBtn')]),
  comp(Badge.WeiduanReward, [dot('Dot_weiduanRewardUI_drawBtn')]),
  comp(Badge.FirstShareReward, [dot('Dot_firstShareRewardUI_drawBtn')]),
  comp(Badge.OptionalFashion, 'reg_mb_optionalFashion'),
  comp(Badge.Strengthen, 'reg_strengthenUI'),
  comp(Badge.WeekendGift, [
    dot('Dot_weekActivityUI_subWeekendGiftUI_draw', Badge.WeekendGiftDraw),
    visit(DotUtil.genLoginDotType(Func.Func_WeekendGift), Func.Func_WeekendGift, Activity_WeekendGiftReward, false),
  ]),
  comp(Badge.LuckyPurchase, 'reg_mainTownUI_LPN'),
];

/** On some hosts the lingbao panel takes the place of this page. */
export const reg_strengthenUI = [comp(Badge.Lingbao, 'reg_lingbaoUI')];

/** The daily routine. */
export const reg_lilianUI = [
  comp(Badge.LilianZhuogui, [dot('Dot_lilianUI_subLilianZhuoguiUI_challenge')]),
  comp(Badge.LilianTeam, [dot('Dot_lilianUI_subLilianTeamUI_drawBtn')]),
  comp(Badge.GuajiLilian, [dot('Dot_lilianUI_subGuajiLilianUI_drawBtn'), comp(Badge.LilianRetrieve, 'reg_lilianRetrieveUI')]),
  gated(Func.Func_LilianGuanzhi, Badge.LilianGuanzhi, [
    dot('Dot_lilianUI_subLilianGuanzhiUI_drawBtn'),
    dot('Dot_lilianUI_subLilianGuanzhiUI_upgradeBtn'),
  ]),
  comp(Badge.ActivityCalendar, [
    dot('Dot_lilianUI_subActivityCalendarUI_draw'),
    dot('Dot_lilianUI_subActivityCalendarUI_week'),
    dot('Dot_lilianUI_subActivityCalendarUI_share'),
  ]),
];

/**
 * Reached by name from the FirstRecharge button in reg_mainBattleUI. Two of its pages hand over to
 * lists of their own, while the growth fund has a single rule and keeps it inline. That rule is
 * given no badge or activity, unlike the weekend gift rule above.
 */
export const reg_firstRechargeUI = [
  comp(Badge.FirstRechargePage, 'reg_firstRechargeUI_subFirstRechargeUI'),
  comp(Badge.GrowthFund, [dot('Dot_firstRechargeUI_subGrowthFundUI_draw')]),
  comp(Badge.RechargeFeedback, 'reg_firstRechargeUI_subRechargeFeedbackUI'),
];
