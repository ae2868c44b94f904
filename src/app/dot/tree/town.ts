/*
 * Describes the town menu as a tree of badges with dots at its ends. The top list names a sublist
 * for a larger hub and writes a small one in place, and the sublists do the same one level further
 * down, so a path such as Guild, GuildHall, GuildActive, GuildReward ends at a single draw dot.
 * The links between lists are strings that repeat the export's name, and both must change
 * together. Lists that derive badge types through DotUtil are functions, so those calls wait until
 * the list is asked for; the rest are arrays built on import.
 */
import { Dot_Tizhi, Dot_Xiuchan } from '../../../growth/magic/xiuchan/dotKinds';
import { Track_Huasheng, Track_Xiuxing } from '../../../growth/magic/xiuchan/lists';
import { Activity_TreasureGodEquipDial, Activity_TreasureGodPetDial, Activity_TreasureLuckyDial } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { FightType_GuildTeamFuben } from '../../../ids/fightTypes';
import * as Func from '../../../ids/functions';
import { Panel_AdventureUI, Panel_FubenUI } from '../../../ids/panels';
import { DotUtil } from '../DotUtil';
import { comp, dot, type DotRow, visit, visitIn } from '../rows';

/** The town menu: its hubs, and the buttons that have a rule of their own. */
export const reg_mainTownUI = [
  comp(Badge.Boss, 'reg_mainTownUI_bossUI'),
  comp(Badge.Fuben, 'reg_mainTownUI_fubenUI'),
  comp(Badge.Arena, 'reg_mainTownUI_arenaUI'),
  comp(Badge.Adventure, 'reg_mainTownUI_adventureUI'),
  comp(Badge.Guild, 'reg_mainTownUI_guildUI'),
  comp(Badge.Xiuchan, 'reg_mainTownUI_xiuchanUI'),
  comp(Badge.Fuli, 'reg_mainTownUI_fuliUI'),
  comp(Badge.Shenyin, 'reg_mainTownUI_shenyinUI'),
  comp(Badge.Mingge, [comp(Badge.MinggePage, 'reg_minggeUI_subMinggeUI')]),
  comp(Badge.Tujian, 'reg_tujianUI'),
  comp(Badge.Treasure, 'reg_treasureUI'),
  comp(Badge.GodTreasure, 'reg_godTreasureUI'),
  comp(Badge.Marry, 'reg_marryUI'),
  comp(Badge.Friend, [comp(Badge.FriendFollowers, [dot('Dot_friendUI_myFollowerUI_receiveBtn')])]),
  dot('Dot_mainTownUI_mailBtn', Badge.Mail),
  comp(Badge.Achievement, [comp(Badge.AchievementReward, 'reg_achievementUI')]),
  comp(Badge.God, 'reg_godUI'),
  comp(Badge.ExclusiveRechargeGift, [dot('Dot_exclusive_RechargeGift_draw'), dot('Dot_ExclusiveRechargeGift_login')]),
  dot('Dot_mainTownUI_xiantongZhaolingUI_call'),
  dot('Dot_mainTownUI_mysteryShopUI_free'),
  comp(Badge.TownActivities, 'reg_mainTownUI_activities'),
];

/**
 * One dot to a tab, each named for the tab's challenge. There are no visit rows here, unlike in
 * the next list.
 */
export const reg_mainTownUI_bossUI = [
  comp(Badge.DailyBoss, [dot('Dot_bossUI_subDailyBossUI_challenge')]),
  comp(Badge.QuanMinBoss, [dot('Dot_bossUI_subQuanMinBossUI_challenge')]),
  comp(Badge.TreasureLeader, [dot('Dot_bossUI_subTreasureLeaderUI_challenge')]),
  comp(Badge.LDLH, [dot('Dot_bossUI_subLDLHUI_challenge')]),
];
/**
 * Four of the six tabs have a visitIn row, which takes the panel, a badge of its own and the id of
 * the function. Badge and function go in pairs: DemonVisit with Func_Demon, LongWangVisit with
 * Func_LongWang. For XiaoLeiYinSi that row is the only child, while the other three have a draw
 * dot as well.
 */
export const reg_mainTownUI_fubenUI = [
  comp(Badge.MaterialFuben, [dot('Dot_fubenUI_subMaterialFubenUI_fubenScroller')]),
  comp(Badge.LongWang, [visitIn(Panel_FubenUI, Badge.LongWangVisit, Func.Func_LongWang), dot('Dot_fubenUI_subLongWangUI_draw')]),
  comp(Badge.XiaoLeiYinSi, [visitIn(Panel_FubenUI, Badge.XiaoLeiYinSiVisit, Func.Func_XiaoLeiYinSi)]),
  comp(Badge.EightyOne, [visitIn(Panel_FubenUI, Badge.EightyOneVisit, Func.Func_EightyOne), dot('Dot_fubenUI_subEightyOneUI_draw')]),
  comp(Badge.Demon, [visitIn(Panel_FubenUI, Badge.DemonVisit, Func.Func_Demon), dot('Dot_fubenUI_subDemonUI_draw')]),
  comp(Badge.XingjunDazhen, [dot('Dot_fubenUI_subXingjunDazhenUI_reward'), dot('Dot_fubenUI_subXingjunDazhenUI_challenge')]),
];
/**
 * The arena page and the miji composing have lists of their own, reached by name; the other tabs
 * keep their dots here. The dot of KFBZ is named for the whole tab, with no button at the end of
 * its name.
 */
export const reg_mainTownUI_arenaUI = [
  comp(Badge.ArenaPage, 'reg_arenaUI_subArenaUI'),
  comp(Badge.TXDY, [dot('Dot_arenaUI_subTXDYUI_enroll')]),
  comp(Badge.KingFight, [dot('Dot_arenaUI_subKingFightUI_challenge'), dot('Dot_arenaUI_subKingFightUI_worshipBtn')]),
  comp(Badge.MijiCompose, 'reg_arenaUI_mijiComposeUI'),
  comp(Badge.FlyUpFight, [dot('Dot_arenaUI_subFlyUpFightUI_challenge')]),
  comp(Badge.KFBZ, [dot('Dot_arenaUI_subKfbzUI')]),
];
/**
 * A function because the visit badges of Lingmai and JZWD are not constants of Badge, as in the
 * dungeon list, but come from DotUtil.genLoginDotType. In both rows the function id occurs twice,
 * once to derive the badge and once as the row's function, and the two must stay the same. Some
 * dot names begin with Dot_adventure_ and others with Dot_adventureUI_, so copy them exactly.
 */
export const reg_mainTownUI_adventureUI = (): DotRow[] => [
  comp(Badge.AdventureTSLX, 'reg_adventure_subTSLXUI'),
  comp(Badge.AdventureExpedition, [dot('Dot_adventure_subExpeditionUI_teamBtn'), dot('Dot_adventure_subExpeditionUI_draw')]),
  comp(Badge.AdventureLingmai, [visitIn(Panel_AdventureUI, DotUtil.genLoginDotType(Func.Func_Lingmai), Func.Func_Lingmai)]),
  comp(Badge.AdventureYaowangta, 'reg_adventure_subYaowangtaUI'),
  comp(Badge.AdventureMineFight, [dot('Dot_adventureUI_subMineFightUI_inUIBtn')]),
  comp(Badge.AdventureJZWD, [
    visitIn(Panel_AdventureUI, DotUtil.genLoginDotType(Func.Func_JZWD), Func.Func_JZWD),
    dot('Dot_adventureUI_subJZWDUI_draw'),
  ]),
];

/**
 * The name of the team dungeon's dot says nothing of the guild. What ties it to the guild is the
 * badge GuildTeamFubenChallenge and the fight type passed after it, so neither can be dropped as a
 * repetition of the name.
 */
export const reg_mainTownUI_guildUI = [
  comp(Badge.GuildHall, 'reg_guildUI_subGuildHallUI'),
  comp(Badge.GuildTeamFuben, [dot('Dot_subTeamFubenUI_challenge', Badge.GuildTeamFubenChallenge, FightType_GuildTeamFuben)]),
  comp(Badge.GuildSkill, [dot('Dot_guildUI_subGuildSkillUI_upgrade'), dot('Dot_guildUI_subGuildSkillUI_AdvanceSkill_upgrade')]),
  comp(Badge.GuildIncense, [dot('Dot_guildUI_subGuildIncenseUI_incense')]),
];
/**
 * Reached by name from the GuildHall row above. Three buttons of the hall hang directly below it,
 * while the activity badge holds two tabs with a dot each and so lies one level deeper. The
 * benefit and elite hubs are again linked by name.
 */
export const reg_guildUI_subGuildHallUI = [
  dot('Dot_guildUI_subGuildHallUI_viewApplyBtn'),
  dot('Dot_guildUI_subGuildHallUI_donateBtn'),
  dot('Dot_guildUI_subGuildHallUI_guildListBtn'),
  comp(Badge.GuildActive, [
    comp(Badge.GuildActivePage, [dot('Dot_guildActiveUI_subGuildActiveUI_upgradeBtn')]),
    comp(Badge.GuildReward, [dot('Dot_guildActiveUI_subGuildRewardUI_draw')]),
  ]),
  comp(Badge.GuildMap, [dot('Dot_guildUI_subGuildHallUI_mainGuildUI_buyBtn')]),
  comp(Badge.GuildBenefit, 'reg_guildBenefitUI'),
  comp(Badge.GuildElite, 'reg_guildEliteUI'),
];

/**
 * The first badge is derived from the kind Dot_Xiuchan alone, without a track, and so stands above
 * the badges derived for single tracks in the list it names. Fuzhou passes through a second badge,
 * FuzhouHub, before its four tabs begin.
 */
export const reg_mainTownUI_xiuchanUI = (): DotRow[] => [
  comp(DotUtil.genXiuchanDotType(Dot_Xiuchan), 'reg_mainTownUI_xiuchanUI_subXiuchanUI'),
  comp(Badge.XiuchanFoqi, [dot('Dot_xiuchanUI_subFoqiUI_fofaBtn_draw'), dot('Dot_xiuchanUI_subFoqiUI_draw')]),
  comp(Badge.XiuchanChuzheng, [dot('Dot_xiuchanUI_subChuZhengUI_draw')]),
  comp(Badge.XiuchanLingneng, [dot('Dot_xiuchanUI_subLingnengUI_add'), dot('Dot_xiuchanUI_subLingnengUI_upgrade')]),
  comp(Badge.Fuzhou, [comp(Badge.FuzhouHub, 'reg_xiuchanUI_juningUI')]),
];
/**
 * The first two rows share one dot name and are told apart by their type and by the track in the
 * last argument. Each track is given twice, to genXiuchanDotType and to dot: Track_Xiuxing in both
 * places of the first row, Track_Huasheng in both of the second. Mixing them would pair the badge
 * of one track with the parameter of the other.
 */
export const reg_mainTownUI_xiuchanUI_subXiuchanUI = (): DotRow[] => [
  dot('Dot_xiuchanUI_subXiuchanUI_xiuxingUI_upgrade', DotUtil.genXiuchanDotType(Dot_Xiuchan, Track_Xiuxing), Track_Xiuxing),
  dot('Dot_xiuchanUI_subXiuchanUI_xiuxingUI_upgrade', DotUtil.genXiuchanDotType(Dot_Xiuchan, Track_Huasheng), Track_Huasheng),
  comp(DotUtil.genXiuchanDotType(Dot_Tizhi), 'reg_mainTownUI_xiuchanUI_subXiuchanUI_tizhiUI'),
];
/**
 * The children of FuzhouHub. Three tabs lead to further lists, and taking apart has just one dot,
 * whose name speaks of subFuzhouUI rather than of juningUI.
 */
export const reg_xiuchanUI_juningUI = [
  comp(Badge.FuzhouJuning, 'reg_xiuchanUI_juningUI_subJuningUI'),
  comp(Badge.FuzhouQiangzhou, 'reg_xiuchanUI_juningUI_subQiangzhouUI'),
  comp(Badge.FuzhouZhouyin, 'reg_xiuchanUI_juningUI_subZhouyinUI'),
  comp(Badge.FuzhouTakeApart, [dot('Dot_xiuchanUI_subFuzhouUI_fenjie')]),
];

/**
 * Sign-in and the four cards are linked by name; the other tabs hold their dots here. The
 * level-limited shop is the only one written here with two dots, one for drawing and one for
 * logging in.
 */
export const reg_mainTownUI_fuliUI = [
  comp(Badge.FuliSignin, 'reg_fuliUI_subFuliSigninUI'),
  comp(Badge.FuliLvGift, [dot('Dot_fuliUI_subFuliLvGiftUI_draw')]),
  comp(Badge.FuliMillionGold, [dot('Dot_fuliUI_subFuliMillionGoldUI_draw')]),
  comp(Badge.FuliLvLimitShop, [dot('Dot_fuliUI_subFuliLvLimitShopUI_draw'), dot('Dot_fuliUI_subFuliLvLimitShopUI_login')]),
  comp(Badge.FuliCashTree, [dot('Dot_fuliUI_subFuliCashTreeUI_draw')]),
  comp(Badge.FuliMoonCard, 'reg_fuliUI_subFuliMoonCardUI'),
  comp(Badge.FuliLifeLongCard, 'reg_fuliUI_subFuliLifeLongCardUI'),
  comp(Badge.FuliWeekCard, 'reg_fuliUI_subFuliWeekCardUI'),
  comp(Badge.FuliWeiDuanWeekCard, 'reg_fuliUI_subFuliWeiDuanWeekCardUI'),
  comp(Badge.FuliWorldLv, [dot('Dot_fuliUI_subFuliWorldLvUI_drawBtn')]),
  comp(Badge.FuliOnlineGift, [dot('Dot_fuliUI_subFuliOnlineGiftUI_draw')]),
];
/**
 * One dot name serves four badges, told apart by a number from 1 to 4. The index of map starts at
 * 0, hence i + 1: Signin1 has index 0 and gets 1, Signin4 has index 3 and gets 4. The order of the
 * badges therefore decides their numbers, and one inserted in the middle would shift those after
 * it.
 */
export const reg_fuliUI_subFuliSigninUI = [Badge.Signin1, Badge.Signin2, Badge.Signin3, Badge.Signin4].map((type, i) =>
  dot('Dot_fuliUI_subFuliSigninUI_signin', type, i + 1),
);

/**
 * Take care with the names: the badge ShenyinZhenwei holds the dots of subShenyinZhenlingUI, while
 * the badge ShenyinZhenling holds that of subZhenlingUI.
 */
export const reg_mainTownUI_shenyinUI = [
  comp(Badge.ShenyinPage, [dot('Dot_shenyinUI_subShenyinUI_shenyinComp')]),
  comp(Badge.ShenyinZhenwei, [dot('Dot_shenyinUI_subShenyinZhenlingUI_addBtn'), dot('Dot_shenyinUI_subShenyinZhenlingUI_shenyinComp')]),
  comp(Badge.ShenyinZhenling, [dot('Dot_shenyinUI_subZhenlingUI_shenyinComp')]),
  comp(Badge.ShenyinZhenqi, [dot('Dot_shenyinUI_subZhenqiUI_shenyinComp')]),
];
/**
 * Reached through Mingge and then MinggePage. The golden ones are split into two sets, each with
 * dots to equip, upgrade and awake; the first set uses the goldenComp names and the second those
 * of secondGoldMingge. The ordinary ones have no awake dot. With taking apart and composing that
 * makes ten dots.
 */
export const reg_minggeUI_subMinggeUI = [
  comp(Badge.MinggeOrdinary, [dot('Dot_minggeUI_subMinggeUI_minggeComp_upgradeBtn'), dot('Dot_minggeUI_subMinggeUI_minggeComp_equip')]),
  comp(Badge.MinggeGolden, [
    comp(Badge.MinggeFirstSet, [
      dot('Dot_minggeUI_subMinggeUI_goldenComp_equip'),
      dot('Dot_minggeUI_subMinggeUI_goldenComp_upgradeBtn'),
      dot('Dot_minggeUI_subMinggeUI_goldenComp_awakeBtn'),
    ]),
    comp(Badge.MinggeSecondSet, [
      dot('Dot_minggeUI_subMinggeUI_secondGoldMingge_equip'),
      dot('Dot_minggeUI_subMinggeUI_secondGoldMingge_upgradeBtn'),
      dot('Dot_minggeUI_subMinggeUI_secondGoldMingge_awakeBtn'),
    ]),
  ]),
  comp(Badge.MinggeTakeApart, [dot('Dot_minggeUI_subMinggeUI_fenjieBtn')]),
  comp(Badge.MinggeCompose, [dot('Dot_minggeUI_subMinggeUI_composeBtn')]),
];
/** Jingling and shenbing, medicine and meridians. */
export const reg_godUI: DotRow[] = [
  comp(Badge.Jingling, 'reg_godUI_jingling'),
  comp(Badge.Shenbing, 'reg_godUI_shenbing'),
  dot('Dot_godUI_danyao'),
  dot('Dot_godUI_jingmai'),
];

/**
 * The house button hangs directly below the marriage badge, while teacher and students have a
 * badge between. The two transmit dots have the same name and no parameter, so the badges
 * StudentTransmit1 and StudentTransmit2 are all that sets them apart.
 */
export const reg_marryUI = [
  dot('Dot_marryUI_subMarryHouseUI_upBtn'),
  comp(Badge.Teacher, [
    dot('Dot_marryUI_subTeacherUI_myTeacherBtn_receiveBtn'),
    dot('Dot_marryUI_subTeacherUI_myTeacherBtn_perfectOutBtn'),
    dot('Dot_marryUI_subTeacherUI_myTeacherBtn_draw'),
    dot('Dot_marryUI_subTeacherUI_myStudentBtn_transmit', Badge.StudentTransmit1),
    dot('Dot_marryUI_subTeacherUI_myStudentBtn_transmit', Badge.StudentTransmit2),
  ]),
  comp(Badge.KuafuMarry, [dot('Dot_kuafuMarryUI_subKuafuMarryQueqiaoUI_draw')]),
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
/**
 * The three dials are built alike: a visit row with a badge, a function and an activity, then the
 * dot of the draw button. The three ids of a visit row belong together, as GodPetDialVisit,
 * Func_GodPetDial and Activity_TreasureGodPetDial do. Here visit takes an activity as its last
 * argument, where visitIn in the lists above takes a panel as its first.
 */
export const reg_godTreasureUI = [
  comp(Badge.GodEquipDial, [
    visit(Badge.GodEquipDialVisit, Func.Func_GodEquipDial, Activity_TreasureGodEquipDial),
    dot('Dot_godTreasureUI_subGodEquipDialUI_treasureBtn'),
  ]),
  comp(Badge.LuckyDial, [
    visit(Badge.LuckyDialVisit, Func.Func_LuckyDial, Activity_TreasureLuckyDial),
    dot('Dot_godTreasureUI_subLuckyDialUI_treasureBtn'),
  ]),
  comp(Badge.GodPetDial, [
    visit(Badge.GodPetDialVisit, Func.Func_GodPetDial, Activity_TreasureGodPetDial),
    dot('Dot_godTreasureUI_subGodPetDialUI_treasureBtn'),
  ]),
];
