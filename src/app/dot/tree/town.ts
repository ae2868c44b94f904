import { FightType_GuildTeamFuben } from '../../../ids/fightTypes';
import * as Func from '../../../ids/functions';
import { Panel_AdventureUI, Panel_FubenUI } from '../../../ids/panels';
import { DotUtil } from '../DotUtil';
import { comp, dot, type DotRow, visitIn } from '../rows';
import { townDots } from '../townDots';

/** The town menu: its hubs, and the buttons that have a rule of their own. */
export const reg_mainTownUI = [
  comp(townDots.boss, 'reg_mainTownUI_bossUI'),
  comp(townDots.fuben, 'reg_mainTownUI_fubenUI'),
  comp(townDots.arena, 'reg_mainTownUI_arenaUI'),
  comp(townDots.adventure, 'reg_mainTownUI_adventureUI'),
  comp(townDots.guild, 'reg_mainTownUI_guildUI'),
  comp(townDots.xiuchan, 'reg_mainTownUI_xiuchanUI'),
  comp(townDots.fuli, 'reg_mainTownUI_fuliUI'),
  comp(townDots.shenyin, 'reg_mainTownUI_shenyinUI'),
  comp(townDots.mingge, [comp(1013, 'reg_minggeUI_subMinggeUI')]),
  comp(townDots.tujian, 'reg_tujianUI'),
  comp(townDots.treasure, 'reg_treasureUI'),
  comp(townDots.godTreasure, 'reg_godTreasureUI'),
  comp(townDots.marry, 'reg_marryUI'),
  comp(townDots.friend, [comp(1071, [dot('Dot_friendUI_myFollowerUI_receiveBtn')])]),
  dot('Dot_mainTownUI_mailBtn', townDots.mail),
  comp(townDots.achievement, [comp(1240, 'reg_achievementUI')]),
  comp(townDots.god, 'reg_godUI'),
  comp(townDots.exclusiveRechargeGift, [dot('Dot_exclusive_RechargeGift_draw'), dot('Dot_ExclusiveRechargeGift_login')]),
  dot('Dot_mainTownUI_xiantongZhaolingUI_call'),
  dot('Dot_mainTownUI_mysteryShopUI_free'),
  comp(73, 'reg_mainTownUI_activities'),
];

export const reg_mainTownUI_bossUI = [
  comp(314, [dot('Dot_bossUI_subDailyBossUI_challenge')]),
  comp(315, [dot('Dot_bossUI_subQuanMinBossUI_challenge')]),
  comp(316, [dot('Dot_bossUI_subTreasureLeaderUI_challenge')]),
  comp(317, [dot('Dot_bossUI_subLDLHUI_challenge')]),
];
export const reg_mainTownUI_fubenUI = [
  comp(322, [dot('Dot_fubenUI_subMaterialFubenUI_fubenScroller')]),
  comp(323, [visitIn(Panel_FubenUI, 329, Func.Func_LongWang), dot('Dot_fubenUI_subLongWangUI_draw')]),
  comp(324, [visitIn(Panel_FubenUI, 332, Func.Func_XiaoLeiYinSi)]),
  comp(325, [visitIn(Panel_FubenUI, 333, Func.Func_EightyOne), dot('Dot_fubenUI_subEightyOneUI_draw')]),
  comp(326, [visitIn(Panel_FubenUI, 336, Func.Func_Demon), dot('Dot_fubenUI_subDemonUI_draw')]),
  comp(327, [dot('Dot_fubenUI_subXingjunDazhenUI_reward'), dot('Dot_fubenUI_subXingjunDazhenUI_challenge')]),
];
export const reg_mainTownUI_arenaUI = [
  comp(374, 'reg_arenaUI_subArenaUI'),
  comp(375, [dot('Dot_arenaUI_subTXDYUI_enroll')]),
  comp(376, [dot('Dot_arenaUI_subKingFightUI_challenge'), dot('Dot_arenaUI_subKingFightUI_worshipBtn')]),
  comp(377, 'reg_arenaUI_mijiComposeUI'),
  comp(378, [dot('Dot_arenaUI_subFlyUpFightUI_challenge')]),
  comp(379, [dot('Dot_arenaUI_subKfbzUI')]),
];
export const reg_mainTownUI_adventureUI = (): DotRow[] => [
  comp(727, 'reg_adventure_subTSLXUI'),
  comp(728, [dot('Dot_adventure_subExpeditionUI_teamBtn'), dot('Dot_adventure_subExpeditionUI_draw')]),
  comp(735, [visitIn(Panel_AdventureUI, DotUtil.genLoginDotType(Func.Func_Lingmai), Func.Func_Lingmai)]),
  comp(738, 'reg_adventure_subYaowangtaUI'),
  comp(740, [dot('Dot_adventureUI_subMineFightUI_inUIBtn')]),
  comp(742, [visitIn(Panel_AdventureUI, DotUtil.genLoginDotType(Func.Func_JZWD), Func.Func_JZWD), dot('Dot_adventureUI_subJZWDUI_draw')]),
];

export const reg_mainTownUI_guildUI = [
  comp(439, 'reg_guildUI_subGuildHallUI'),
  comp(436, [dot('Dot_subTeamFubenUI_challenge', 440, FightType_GuildTeamFuben)]),
  comp(437, [dot('Dot_guildUI_subGuildSkillUI_upgrade'), dot('Dot_guildUI_subGuildSkillUI_AdvanceSkill_upgrade')]),
  comp(438, [dot('Dot_guildUI_subGuildIncenseUI_incense')]),
];
export const reg_guildUI_subGuildHallUI = [
  dot('Dot_guildUI_subGuildHallUI_viewApplyBtn'),
  dot('Dot_guildUI_subGuildHallUI_donateBtn'),
  dot('Dot_guildUI_subGuildHallUI_guildListBtn'),
  comp(447, [comp(454, [dot('Dot_guildActiveUI_subGuildActiveUI_upgradeBtn')]), comp(455, [dot('Dot_guildActiveUI_subGuildRewardUI_draw')])]),
  comp(449, [dot('Dot_guildUI_subGuildHallUI_mainGuildUI_buyBtn')]),
  comp(450, 'reg_guildBenefitUI'),
  comp(453, 'reg_guildEliteUI'),
];

export const reg_mainTownUI_xiuchanUI = (): DotRow[] => [
  comp(DotUtil.genXiuchanDotType(1), 'reg_mainTownUI_xiuchanUI_subXiuchanUI'),
  comp(1448, [dot('Dot_xiuchanUI_subFoqiUI_fofaBtn_draw'), dot('Dot_xiuchanUI_subFoqiUI_draw')]),
  comp(1451, [dot('Dot_xiuchanUI_subChuZhengUI_draw')]),
  comp(1453, [dot('Dot_xiuchanUI_subLingnengUI_add'), dot('Dot_xiuchanUI_subLingnengUI_upgrade')]),
  comp(1456, [comp(1457, 'reg_xiuchanUI_juningUI')]),
];
export const reg_mainTownUI_xiuchanUI_subXiuchanUI = (): DotRow[] => [
  dot('Dot_xiuchanUI_subXiuchanUI_xiuxingUI_upgrade', DotUtil.genXiuchanDotType(1, 1), 1),
  dot('Dot_xiuchanUI_subXiuchanUI_xiuxingUI_upgrade', DotUtil.genXiuchanDotType(1, 2), 2),
  comp(DotUtil.genXiuchanDotType(4), 'reg_mainTownUI_xiuchanUI_subXiuchanUI_tizhiUI'),
];
export const reg_xiuchanUI_juningUI = [
  comp(1458, 'reg_xiuchanUI_juningUI_subJuningUI'),
  comp(1459, 'reg_xiuchanUI_juningUI_subQiangzhouUI'),
  comp(1460, 'reg_xiuchanUI_juningUI_subZhouyinUI'),
  comp(1461, [dot('Dot_xiuchanUI_subFuzhouUI_fenjie')]),
];

export const reg_mainTownUI_fuliUI = [
  comp(396, 'reg_fuliUI_subFuliSigninUI'),
  comp(397, [dot('Dot_fuliUI_subFuliLvGiftUI_draw')]),
  comp(410, [dot('Dot_fuliUI_subFuliMillionGoldUI_draw')]),
  comp(405, [dot('Dot_fuliUI_subFuliLvLimitShopUI_draw'), dot('Dot_fuliUI_subFuliLvLimitShopUI_login')]),
  comp(402, [dot('Dot_fuliUI_subFuliCashTreeUI_draw')]),
  comp(398, 'reg_fuliUI_subFuliMoonCardUI'),
  comp(403, 'reg_fuliUI_subFuliLifeLongCardUI'),
  comp(399, 'reg_fuliUI_subFuliWeekCardUI'),
  comp(400, 'reg_fuliUI_subFuliWeiDuanWeekCardUI'),
  comp(401, [dot('Dot_fuliUI_subFuliWorldLvUI_drawBtn')]),
  comp(404, [dot('Dot_fuliUI_subFuliOnlineGiftUI_draw')]),
];
export const reg_fuliUI_subFuliSigninUI = [412, 413, 414, 415].map((type, i) => dot('Dot_fuliUI_subFuliSigninUI_signin', type, i + 1));

export const reg_mainTownUI_shenyinUI = [
  comp(641, [dot('Dot_shenyinUI_subShenyinUI_shenyinComp')]),
  comp(643, [dot('Dot_shenyinUI_subShenyinZhenlingUI_addBtn'), dot('Dot_shenyinUI_subShenyinZhenlingUI_shenyinComp')]),
  comp(646, [dot('Dot_shenyinUI_subZhenlingUI_shenyinComp')]),
  comp(648, [dot('Dot_shenyinUI_subZhenqiUI_shenyinComp')]),
];
export const reg_minggeUI_subMinggeUI = [
  comp(1014, [dot('Dot_minggeUI_subMinggeUI_minggeComp_upgradeBtn'), dot('Dot_minggeUI_subMinggeUI_minggeComp_equip')]),
  comp(1017, [
    comp(1018, [
      dot('Dot_minggeUI_subMinggeUI_goldenComp_equip'),
      dot('Dot_minggeUI_subMinggeUI_goldenComp_upgradeBtn'),
      dot('Dot_minggeUI_subMinggeUI_goldenComp_awakeBtn'),
    ]),
    comp(1024, [
      dot('Dot_minggeUI_subMinggeUI_secondGoldMingge_equip'),
      dot('Dot_minggeUI_subMinggeUI_secondGoldMingge_upgradeBtn'),
      dot('Dot_minggeUI_subMinggeUI_secondGoldMingge_awakeBtn'),
    ]),
  ]),
  comp(1022, [dot('Dot_minggeUI_subMinggeUI_fenjieBtn')]),
  comp(1023, [dot('Dot_minggeUI_subMinggeUI_composeBtn')]),
];
/** Jingling and shenbing, medicine and meridians. */
export const reg_godUI: DotRow[] = [
  comp(305, 'reg_godUI_jingling'),
  comp(306, 'reg_godUI_shenbing'),
  dot('Dot_godUI_danyao'),
  dot('Dot_godUI_jingmai'),
];

export const reg_marryUI = [
  dot('Dot_marryUI_subMarryHouseUI_upBtn'),
  comp(1075, [
    dot('Dot_marryUI_subTeacherUI_myTeacherBtn_receiveBtn'),
    dot('Dot_marryUI_subTeacherUI_myTeacherBtn_perfectOutBtn'),
    dot('Dot_marryUI_subTeacherUI_myTeacherBtn_draw'),
    dot('Dot_marryUI_subTeacherUI_myStudentBtn_transmit', 1080),
    dot('Dot_marryUI_subTeacherUI_myStudentBtn_transmit', 1081),
  ]),
  comp(1467, [dot('Dot_kuafuMarryUI_subKuafuMarryQueqiaoUI_draw')]),
];
/** Draws: the treasure hub, and those with a button of their own. */
export const reg_treasureUI = [
  dot('Dot_treasureUI_subTreasureUI_treasureBtn'),
  dot('Dot_treasureUI_subTreasureUI_treasureBtn2'),
  dot('Dot_zhanwenTreasureUI_treasureBtn'),
  dot('Dot_mainTownUI_tianxianTreasure'),
  dot('Dot_FaxiangTreasure_draw'),
  dot('Dot_mainTownUI_xingjunTreasureUI_free'),
  dot('Dot_turnTreasureUI_treasure'),
  dot('Dot_AwakeTreasure_Treasure'),
];
export const reg_godTreasureUI = [
  comp(601, [dot('Dot_godTreasureUI_subGodEquipDialUI_treasureBtn')]),
  comp(602, [dot('Dot_godTreasureUI_subLuckyDialUI_treasureBtn')]),
  comp(603, [dot('Dot_godTreasureUI_subGodPetDialUI_treasureBtn')]),
];
