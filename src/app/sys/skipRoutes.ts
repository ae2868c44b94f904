import { act } from '../../activity/base/act';
import { Tab_GodEquipDial } from '../../activity/base/treasure/treasureTabs';
import { Tab_AnimalsShop } from '../../activity/wonderful/animals/animalsTabs';
import { WeekendMonopolyMgr } from '../../activity/wonderful/weekend/WeekendMonopolyMgr';
import { Tab_Huanian, Tab_Lingqi, Tab_Tiannv, Tab_Xianqi } from '../../growth/aux1/tiannv/tabs';
import { Tab_TheKun } from '../../growth/god/shenqi/shenqiTabs';
import * as Act from '../../ids/activities';
import * as Func from '../../ids/functions';
import * as Panel from '../../ids/panels';
import { Shop_Escort, Shop_Quiz } from '../../ids/shops';
import * as Skip from '../../ids/skips';
import { Tab_Shouhun, Tab_Tongling } from '../../pet/tabs';
import { Tab_DailyBoss, Tab_Liudaolunhui, Tab_WildBoss } from '../../pve/boss/bossTabs';
import { Tab_EightyOne, Tab_LongWang, Tab_Material, Tab_XiaoLeiYinSi } from '../../pve/dungeon/fubenTabs';
import { Tab_AwakeEquip, Tab_Prestige } from '../../shop/base/shopTabs';
import { Tab_MoonCard } from '../../shop/fuli/tabIds';
import { Tab_Zhuogui } from '../../task/lilian/lilianTabs';
import type { OpenArgs } from '../contracts';

/** A panel with its open data; the function is asked first and tells the player why not. */
export interface SkipRoute {
  panel: number;
  func: number | undefined;
  data: object | undefined;
  /** The panel is of use only while this holds. */
  runs?: () => boolean;
}

/** The panel fixes the data, as it does for the panel manager. */
const to = <Id extends number>(panel: Id, func?: number, ...[data]: OpenArgs<Id>): SkipRoute => ({ panel, func, data: data as object | undefined });
const during = (runs: () => boolean, route: SkipRoute): SkipRoute => ({ ...route, runs });
const running =
  (...activities: Parameters<typeof act>) =>
  (): boolean =>
    act(...activities).isOpen();

const godTreasure = to(Panel.Panel_GodTreasureUI, Func.Func_GodEquipDial, { tabType: Tab_GodEquipDial });
const treasure = to(Panel.Panel_TreasureUI, Func.Func_Treasure);
const fly = to(Panel.Panel_FlyUI, Func.Func_Fly);
const mingge = to(Panel.Panel_MinggeUI, Func.Func_Mingge);
const xiantong = to(Panel.Panel_XiantongUI, Func.Func_Xiantong);

/** Where each skip type leads. */
export const skipRoutes: Readonly<Record<number, SkipRoute | undefined>> = {
  // what the player raises
  [Skip.Skip_Pet]: to(Panel.Panel_PetUI, Func.Func_Pet),
  [Skip.Skip_Tongling]: to(Panel.Panel_PetUI, Func.Func_Tongling, { tabType: Tab_Tongling }),
  [Skip.Skip_Shouhun]: to(Panel.Panel_PetUI, Func.Func_Shouhun, { tabType: Tab_Shouhun }),
  [Skip.Skip_Partner]: to(Panel.Panel_PartnerUI, Func.Func_Partner),
  [Skip.Skip_IntimacyUp]: to(Panel.Panel_PartnerIntimacyUI, Func.Func_PartnerIntimacy),
  [Skip.Skip_Tiannv]: to(Panel.Panel_TiannvFamily, Func.Func_Tiannv, { tabType: Tab_Tiannv }),
  [Skip.Skip_Xianqi]: to(Panel.Panel_TiannvFamily, Func.Func_Xianqi, { tabType: Tab_Xianqi }),
  [Skip.Skip_Huanian]: to(Panel.Panel_TiannvFamily, Func.Func_Huanian, { tabType: Tab_Huanian }),
  [Skip.Skip_Lingqi]: to(Panel.Panel_TiannvFamily, Func.Func_Lingqi, { tabType: Tab_Lingqi }),
  [Skip.Skip_Xiantong]: xiantong,
  [Skip.Skip_XiantongUp]: xiantong,
  [Skip.Skip_ShenqiUp]: to(Panel.Panel_ShenqiUI, Func.Func_Shenqi),
  [Skip.Skip_Activity1163Recharge]: to(Panel.Panel_ShenqiUI, Func.Func_Shenqi344, { tabType: Tab_TheKun }),
  [Skip.Skip_MinggeUp]: mingge,
  [Skip.Skip_RankType36]: mingge,
  [Skip.Skip_FaxiangUp]: to(Panel.Panel_FaxiangUI, Func.Func_Faxiang),
  [Skip.Skip_XingjunUp]: to(Panel.Panel_XingjunUI, Func.Func_Xingjun),
  [Skip.Skip_TianxianUp]: to(Panel.Panel_TianxianUI, Func.Func_Tianxian),
  [Skip.Skip_FlyUp]: fly,
  [Skip.Skip_ChangeProUp]: to(Panel.Panel_EquipShopUI, Func.Func_AwakeEquipShop, { tabType: Tab_AwakeEquip }),
  [Skip.Skip_ChangeProRank]: to(Panel.Panel_ChangeProfessionUI, Func.Func_ChangeProfession),
  [Skip.Skip_RankType51]: to(Panel.Panel_MagicUI, Func.Func_Devilring),
  [Skip.Skip_RankType52]: to(Panel.Panel_MagicDeviceUI, Func.Func_MagicDevice),
  [Skip.Skip_RankType53]: to(Panel.Panel_GodEquipUI, Func.Func_GodEquip),
  [Skip.Skip_RankType54]: to(Panel.Panel_LingjieUI, Func.Func_Lingjie),
  [Skip.Skip_RankType57]: to(Panel.Panel_StrangeFireUI, Func.Func_StrangeFire),

  // where things are drawn or dropped
  [Skip.Skip_GodTreasure]: godTreasure,
  [Skip.Skip_RankType44]: godTreasure,
  [Skip.Skip_GodEquipSrc]: treasure,
  [Skip.Skip_GodEquipFenjieSrc]: treasure,
  [Skip.Skip_FaxiangXunbao]: during(running(Act.Activity_TreasureFaxiangTreasure), to(Panel.Panel_FaxiangTreasureUI, Func.Func_FaxiangTreasure)),
  [Skip.Skip_FlyEquipSrc]: during(
    running(Act.Activity_WonderfulFlyTreasure, Act.Activity_TreasureFlyEquip),
    to(Panel.Panel_FlyTreasureUI, Func.Func_Fly),
  ),
  [Skip.Skip_FiveLineBookGoto]: during(running(Act.Activity_KaifuTianshuTreasure), to(Panel.Panel_TianshuTreasureUI)),
  [Skip.Skip_StrangeFireSrc]: during(
    running(Act.Activity_KaifuAnimalsShop),
    to(Panel.Panel_AnimalsAwakeUI, Func.Func_AnimalsAwake, { tabType: Tab_AnimalsShop }),
  ),
  [Skip.Skip_ChangeProfessionSrc]: during(running(Act.Activity_TreasureAwakeTreasure), to(Panel.Panel_AwakeTreasureUI, Func.Func_AwakeTreasure)),
  [Skip.Skip_JindiBoss]: to(Panel.Panel_JindiBossUI, Func.Func_JindiBoss),
  [Skip.Skip_LingjieBoss]: to(Panel.Panel_LingjieBossEnterUI, Func.Func_LingjieBoss),

  // dungeons and daily routines
  [Skip.Skip_Challenge1027]: to(Panel.Panel_FubenUI, Func.Func_LongWang, { tabType: Tab_LongWang }),
  [Skip.Skip_Challenge1029]: to(Panel.Panel_FubenUI, Func.Func_XiaoLeiYinSi, { tabType: Tab_XiaoLeiYinSi }),
  [Skip.Skip_Challenge1032]: to(Panel.Panel_FubenUI, Func.Func_EightyOne, { tabType: Tab_EightyOne }),
  [Skip.Skip_TeacherTask2]: to(Panel.Panel_BossUI, Func.Func_DailyBoss, { tabType: Tab_DailyBoss }),
  [Skip.Skip_TeacherTask3]: to(Panel.Panel_BossUI, Func.Func_Boss73, { tabType: Tab_WildBoss }),
  [Skip.Skip_TeacherTask4]: to(Panel.Panel_TeamFubenUI, Func.Func_TeamFuben),
  [Skip.Skip_TeacherTask5]: to(Panel.Panel_BossUI, Func.Func_LDLH, { tabType: Tab_Liudaolunhui }),
  [Skip.Skip_TeacherTask6]: to(Panel.Panel_LilianUI, Func.Func_LilianZhuogui, { tabType: Tab_Zhuogui }),
  [Skip.Skip_TeacherTask7]: to(Panel.Panel_ArenaUI),
  [Skip.Skip_TeacherTask8]: to(Panel.Panel_FubenUI, Func.Func_MaterialFuben, { tabType: Tab_Material }),

  // timed events
  [Skip.Skip_Yabiao]: to(Panel.Panel_YabiaoUI, Func.Func_Yabiao),
  [Skip.Skip_PlayActivity30003]: to(Panel.Panel_AnswerTest),
  [Skip.Skip_PlayActivity30008]: to(Panel.Panel_FishActivityUI),
  [Skip.Skip_PlayActivity30009]: during(
    () => WeekendMonopolyMgr.ins().isActivityOpen(),
    to(Panel.Panel_WeekendMonopolyUI, Func.Func_WeekendMonopoly),
  ),

  // shops and payments
  [Skip.Skip_YabiaoShop]: to(Panel.Panel_ItemShop, Func.Func_Yabiao, { shopId: Shop_Escort }),
  [Skip.Skip_PlayActivity30003Shop]: to(Panel.Panel_ItemShop, Func.Func_QuizShop, { shopId: Shop_Quiz }),
  [Skip.Skip_PlayActivity30004Shop]: to(Panel.Panel_GuildBossShopUI, Func.Func_GuildBoss),
  [Skip.Skip_TeacherShop]: to(Panel.Panel_JifenShopUI, Func.Func_PrestigeShop, { tabType: Tab_Prestige }),
  [Skip.Skip_Recharge]: to(Panel.Panel_Recharge),
  [Skip.Skip_FirstRecharge]: to(Panel.Panel_FirstRecharge),
  [Skip.Skip_MonthCardRenew]: to(Panel.Panel_FuliUI, Func.Func_FuliMoonCard, { tabType: Tab_MoonCard }),
  [Skip.Skip_DailyShare]: to(Panel.Panel_DailyShareUI, Func.Func_ShareEntry),
};
