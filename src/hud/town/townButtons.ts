/*
 * Lists the buttons of the left column and the bottom row as data: which part of the skin, which
 * function it needs, what it opens and which badge it carries. `isShown` alone decides from such a
 * row whether its button is there, and `places` asks it again each time it has to know whether a
 * badge can be reached. Conditions are therefore functions, not values worked out once when the
 * tables are built.
 */
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { GuildUtil } from '../../guild/GuildUtil';
import { Activity_KaifuPersonUpJingling, Activity_KaifuPersonUpShenbing } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Func from '../../ids/functions';
import * as Panel from '../../ids/panels';
import type { SceneNode } from '../../platform/SceneNode';
import { ExGiftMgr } from '../../shop/fuli/ExGiftMgr';
import { MarketingActivityMgr } from '../../shop/marketing/MarketingActivityMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { FuncUtil } from '../../app/FuncUtil';
import type { PartName } from '../HudPanel';
import type { TownParts } from './TownParts';

interface TownButton {
  btn: PartName<TownParts, SceneNode>;
  /** 0: everybody has it. */
  funcId: number;
  panel: number;
  data?: object;
  /** In place of opening the panel. */
  open?: () => void;
  /**
   * Without one the button is left out of the badge lookup in `places`.
   */
  dot?: number;
  /** Besides its function. */
  also?: () => boolean;
}

/**
 * Covers only what comes on top of the function being open, which `isShown` checks through
 * `funcId`.
 */
const exGift = (): boolean => ExGiftMgr.ins().checkExGiftOpen() && !ExGiftMgr.ins().isShowed() && FuncUtil.canFuncShowInSdk(Func.Func_ExGift);
/** From the top down. */
export const leftSysBtnInfos: readonly TownButton[] = [
  { btn: 'friendBtn', funcId: 0, panel: Panel.Panel_FriendUI, dot: Badge.Friend },
  { btn: 'mailBtn', funcId: Func.Func_Mail, panel: Panel.Panel_MailListUI, dot: Badge.Mail },
  { btn: 'mapBtn', funcId: 0, panel: Panel.Panel_MapUI, dot: Badge.MapImg },
  {
    btn: 'achievementBtn',
    funcId: Func.Func_Achievement,
    panel: Panel.Panel_AchievementUI,
    dot: Badge.Achievement,
    // Can only hide the button; it does not show it while the function is closed.
    also: () => !PlatformUtil.isShenhe(),
  },
  {
    btn: 'inviteGiftBtn',
    funcId: Func.Func_InviteGift,
    panel: Panel.Panel_InviteGiftUI,
    // The button goes once every invitation reward has been drawn, though its function stays open.
    also: () => !MarketingActivityMgr.ins().hasDrawAllInviteReward(),
  },
  { btn: 'exGiftBtn', funcId: Func.Func_ExGift, panel: Panel.Panel_FuliExGiftUI, also: exGift },
  { btn: 'settingBtn', funcId: 0, panel: Panel.Panel_SysSetting },
  { btn: 'preventCheatBtn', funcId: 0, panel: Panel.Panel_PreventCheatUI },
];
/** From the left to the right. */
export const bottomSysBtnInfos: readonly TownButton[] = [
  { btn: 'guildBtn', funcId: Func.Func_Guild, panel: Panel.Panel_GuildUI, open: () => GuildUtil.openGuildUI(), dot: Badge.Guild },
  { btn: 'godBtn', funcId: 0, panel: Panel.Panel_GodUI, dot: Badge.God },
  { btn: 'tianxianBtn', funcId: 0, panel: Panel.Panel_TianxianUI },
  { btn: 'tujianBtn', funcId: 0, panel: Panel.Panel_TujianCardUI, dot: Badge.Tujian },
  { btn: 'shenyinBtn', funcId: Func.Func_Shenyin, panel: Panel.Panel_ShenyinUI, dot: Badge.Shenyin },
  { btn: 'marryBtn', funcId: Func.Func_Marry, panel: Panel.Panel_MarryUI, dot: Badge.Marry },
  { btn: 'minggeBtn', funcId: Func.Func_Mingge, panel: Panel.Panel_MinggeUI, dot: Badge.Mingge },
  { btn: 'xiuchanGrp', funcId: Func.Func_Xiuchan, panel: Panel.Panel_XiuchanUI, dot: Badge.Xiuchan },
];
/**
 * A `funcId` of 0 skips the function check and a missing `also` counts as true, so the friend
 * button always shows. The mail button depends on its function alone, the achievement button on
 * both. While the function is closed, `also` is not called at all.
 */
export const isShown = ({ funcId, also }: TownButton): boolean => (!funcId || FuncMgr.ins().isFuncOpen(funcId)) && (also?.() ?? true);
/** Today's advancement activity lies behind the tianxian button. */
export const isTianxianActive = (): boolean =>
  [Activity_KaifuPersonUpJingling, Activity_KaifuPersonUpShenbing].includes(KaifuActivityMgr.ins().getPersonUpId());
