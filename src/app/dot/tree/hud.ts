import { Activity_WeekendGiftReward } from '../../../ids/activities';
import * as Func from '../../../ids/functions';
import { DotUtil } from '../DotUtil';
import { alone, comp, dot, type DotRow, gated, visit } from '../rows';

/** The bottom bar: role, equipment, pet, partner, VIP, rank and town. */
export const reg_mainUI = [
  comp(10, 'reg_roleUI_Comp'),
  comp(2, 'reg_equipUI'),
  comp(3, 'reg_petUI'),
  comp(8, 'reg_partnerUI_Comp'),
  comp(6, 'reg_vipUI'),
  comp(7, 'reg_rankUI'),
  gated(Func.Func_TownBtn, 5, 'reg_mainTownUI'),
];

/** The buttons over the map. */
export const reg_mainBattleUI = (): DotRow[] => [
  comp(79, [dot('Dot_bagUI_hasRoast'), dot('Dot_bagUI_partnerDecompose'), dot('Dot_bagUI_xingjunDecompose')]),
  gated(Func.Func_LilianZhuogui, 80, 'reg_lilianUI'),
  comp(82, 'reg_firstRechargeUI'),
  comp(83, [dot('Dot_rechargeDirectlyUI_draw')]),
  comp(84, 'reg_fiveTimesRechargeUI'),
  dot('Dot_firstRchgGiftUI_draw'),
  dot('Dot_mainBattleUI_mapImg'),
  alone('Dot_kuafuFisheryUI_recordBtn'),
  dot('Dot_mainBattleUI_kaifuRankBtn'),
  comp(86, [dot('Dot_attendGiftUI_drawBtn')]),
  dot('Dot_loginGiftUI_drawBtn'),
  comp(88, [dot('Dot_bangPhoneRewardUI_drawBtn')]),
  comp(89, [dot('Dot_weiduanRewardUI_drawBtn')]),
  comp(90, [dot('Dot_firstShareRewardUI_drawBtn')]),
  comp(1170, 'reg_mb_optionalFashion'),
  comp(91, 'reg_strengthenUI'),
  comp(92, [
    dot('Dot_weekActivityUI_subWeekendGiftUI_draw', 1329),
    visit(DotUtil.genLoginDotType(Func.Func_WeekendGift), Func.Func_WeekendGift, Activity_WeekendGiftReward, false),
  ]),
  comp(1412, 'reg_mainTownUI_LPN'),
];

/** On some hosts the lingbao panel takes the place of this page. */
export const reg_strengthenUI = [comp(50, 'reg_lingbaoUI')];

/** The daily routine. */
export const reg_lilianUI = [
  comp(355, [dot('Dot_lilianUI_subLilianZhuoguiUI_challenge')]),
  comp(357, [dot('Dot_lilianUI_subLilianTeamUI_drawBtn')]),
  comp(356, [dot('Dot_lilianUI_subGuajiLilianUI_drawBtn'), comp(360, 'reg_lilianRetrieveUI')]),
  gated(Func.Func_LilianGuanzhi, 358, [dot('Dot_lilianUI_subLilianGuanzhiUI_drawBtn'), dot('Dot_lilianUI_subLilianGuanzhiUI_upgradeBtn')]),
  comp(359, [
    dot('Dot_lilianUI_subActivityCalendarUI_draw'),
    dot('Dot_lilianUI_subActivityCalendarUI_week'),
    dot('Dot_lilianUI_subActivityCalendarUI_share'),
  ]),
];

export const reg_firstRechargeUI = [
  comp(460, 'reg_firstRechargeUI_subFirstRechargeUI'),
  comp(464, [dot('Dot_firstRechargeUI_subGrowthFundUI_draw')]),
  comp(463, 'reg_firstRechargeUI_subRechargeFeedbackUI'),
];
