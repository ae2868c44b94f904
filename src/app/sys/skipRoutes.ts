import * as Act from '../../ids/activities';
import * as Func from '../../ids/functions';
import * as Panel from '../../ids/panels';
import * as Skip from '../../ids/skips';
import { Tab_MoonCard } from '../../shop/fuli/tabIds';

/** A panel with its open data; the function is asked first and tells the player why not. */
export interface SkipRoute {
  panel: number;
  func?: number;
  /** The panel is of use only while this runs. */
  activity?: number;
  data?: Readonly<Record<string, number>>;
}

const to = (panel: number, func?: number, data?: SkipRoute['data']): SkipRoute => ({ panel, func, data });
const tab = (panel: number, tabType: number, func?: number): SkipRoute => to(panel, func, { tabType });
const shop = (shopId: number, func?: number): SkipRoute => to(Panel.Panel_ItemShop, func, { shopId });

const during = (activity: number, panel: number, func?: number): SkipRoute => ({ panel, func, activity });

const godTreasure = tab(Panel.Panel_GodTreasureUI, 228, Func.Func_GodEquipDial);
const fly = to(Panel.Panel_FlyUI, Func.Func_Fly);
const mingge = to(Panel.Panel_MinggeUI, Func.Func_Mingge);
const xiantong = to(Panel.Panel_XiantongUI, Func.Func_Xiantong);

/** Where each skip type leads. */
export const skipRoutes: Readonly<Record<number, SkipRoute | undefined>> = {
  // what the player raises
  [Skip.Skip_Pet]: to(Panel.Panel_PetUI, Func.Func_Pet),
  [Skip.Skip_Tongling]: tab(Panel.Panel_PetUI, 22, Func.Func_Tongling),
  [Skip.Skip_Shouhun]: tab(Panel.Panel_PetUI, 23, Func.Func_Shouhun),
  [Skip.Skip_Partner]: to(Panel.Panel_PartnerUI, Func.Func_Partner),
  [Skip.Skip_IntimacyUp]: to(Panel.Panel_PartnerIntimacyUI, Func.Func_PartnerIntimacy),
  [Skip.Skip_Tiannv]: tab(Panel.Panel_TiannvFamily, 32, Func.Func_Tiannv),
  [Skip.Skip_Xianqi]: tab(Panel.Panel_TiannvFamily, 33, Func.Func_Xianqi),
  [Skip.Skip_Huanian]: tab(Panel.Panel_TiannvFamily, 34, Func.Func_Huanian),
  [Skip.Skip_Lingqi]: tab(Panel.Panel_TiannvFamily, 35, Func.Func_Lingqi),
  [Skip.Skip_Xiantong]: xiantong,
  [Skip.Skip_XiantongUp]: xiantong,
  [Skip.Skip_ShenqiUp]: to(Panel.Panel_ShenqiUI, Func.Func_Shenqi),
  [Skip.Skip_MinggeUp]: mingge,
  [Skip.Skip_RankType36]: mingge,
  [Skip.Skip_FaxiangUp]: to(Panel.Panel_FaxiangUI, Func.Func_Faxiang),
  [Skip.Skip_XingjunUp]: to(Panel.Panel_XingjunUI, Func.Func_Xingjun),
  [Skip.Skip_TianxianUp]: to(Panel.Panel_TianxianUI, Func.Func_Tianxian),
  [Skip.Skip_FlyUp]: fly,
  [Skip.Skip_ChangeProUp]: tab(Panel.Panel_EquipShopUI, 103, Func.Func_AwakeEquipShop),
  [Skip.Skip_ChangeProRank]: to(Panel.Panel_ChangeProfessionUI, Func.Func_ChangeProfession),
  [Skip.Skip_RankType51]: to(Panel.Panel_MagicUI),
  [Skip.Skip_RankType52]: to(Panel.Panel_MagicDeviceUI, Func.Func_MagicDevice),
  [Skip.Skip_RankType53]: to(Panel.Panel_GodEquipUI, Func.Func_GodEquip),
  [Skip.Skip_RankType54]: to(Panel.Panel_LingjieMakeUI, Func.Func_LingjieMake),
  [Skip.Skip_RankType57]: to(Panel.Panel_StrangeFireUI, Func.Func_StrangeFire),

  // where things are drawn or dropped
  [Skip.Skip_GodTreasure]: godTreasure,
  [Skip.Skip_RankType44]: godTreasure,
  [Skip.Skip_GodEquipSrc]: to(Panel.Panel_TreasureUI, Func.Func_Treasure),
  [Skip.Skip_GodEquipFenjieSrc]: to(Panel.Panel_TreasureUI, Func.Func_Treasure),
  [Skip.Skip_FaxiangXunbao]: during(Act.Activity_TreasureXingjunTreasure, Panel.Panel_XingjunTreasureUI, Func.Func_FaxiangTreasure),
  [Skip.Skip_FlyEquipSrc]: during(Act.Activity_TreasureFlyEquip, Panel.Panel_FlyTreasureUI, Func.Func_Fly),
  [Skip.Skip_FiveLineBookGoto]: during(Act.Activity_KaifuTianshuTreasure, Panel.Panel_TianshuTreasureUI),
  [Skip.Skip_StrangeFireSrc]: to(Panel.Panel_AnimalsAwakeUI, Func.Func_AnimalsAwake),
  [Skip.Skip_ChangeProfessionSrc]: during(Act.Activity_TreasureAwakeTreasure, Panel.Panel_AwakeTreasureUI, Func.Func_AwakeTreasure),
  [Skip.Skip_JindiBoss]: to(Panel.Panel_JindiBossUI, Func.Func_JindiBoss),
  [Skip.Skip_LingjieBoss]: to(Panel.Panel_LingjieBossEnterUI, Func.Func_LingjieBoss),

  // dungeons and daily routines
  [Skip.Skip_Challenge1027]: tab(Panel.Panel_FubenUI, 55, Func.Func_LongWang),
  [Skip.Skip_Challenge1029]: tab(Panel.Panel_FubenUI, 56, Func.Func_XiaoLeiYinSi),
  [Skip.Skip_Challenge1032]: tab(Panel.Panel_FubenUI, 57, Func.Func_EightyOne),
  [Skip.Skip_TeacherTask2]: to(Panel.Panel_BossUI, Func.Func_DailyBoss),
  [Skip.Skip_TeacherTask3]: to(Panel.Panel_WildBossUI),
  [Skip.Skip_TeacherTask4]: to(Panel.Panel_TeamFubenUI, Func.Func_TeamFuben),
  [Skip.Skip_TeacherTask5]: to(Panel.Panel_LiudaolunhuiUI, Func.Func_LDLH),
  [Skip.Skip_TeacherTask6]: to(Panel.Panel_LilianUI),
  [Skip.Skip_TeacherTask7]: to(Panel.Panel_ArenaUI, Func.Func_Arena428),
  [Skip.Skip_TeacherTask8]: tab(Panel.Panel_FubenUI, 54, Func.Func_MaterialFuben),

  // timed events
  [Skip.Skip_Yabiao]: to(Panel.Panel_YabiaoUI, Func.Func_Yabiao),
  [Skip.Skip_PlayActivity30003]: to(Panel.Panel_AnswerTest),
  [Skip.Skip_PlayActivity30008]: to(Panel.Panel_FishActivityUI),
  [Skip.Skip_PlayActivity30009]: to(Panel.Panel_WeekendMonopolyUI, Func.Func_WeekendMonopoly),

  // shops and payments
  [Skip.Skip_YabiaoShop]: shop(9, Func.Func_Yabiao),
  [Skip.Skip_PlayActivity30003Shop]: shop(10, Func.Func_QuizShop),
  [Skip.Skip_PlayActivity30004Shop]: to(Panel.Panel_GuildBossShopUI, Func.Func_GuildBoss),
  [Skip.Skip_TeacherShop]: tab(Panel.Panel_JifenShopUI, 83, Func.Func_PrestigeShop),
  [Skip.Skip_Recharge]: to(Panel.Panel_Recharge),
  [Skip.Skip_FirstRecharge]: to(Panel.Panel_FirstRecharge),
  [Skip.Skip_Activity1163Recharge]: tab(Panel.Panel_AnimalsAwakeUI, 594, Func.Func_AnimalsAwake),
  [Skip.Skip_MonthCardRenew]: tab(Panel.Panel_FuliUI, Tab_MoonCard, Func.Func_FuliMoonCard),
  [Skip.Skip_DailyShare]: to(Panel.Panel_DailyShareUI, Func.Func_ShareEntry),
};
