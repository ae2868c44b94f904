/*
 * Describes the small tip buttons of the battle HUD as two lists of plain records: which node,
 * when it shows, what a tap does and, for some, what its label says. Building the lists opens and
 * places nothing. The conditions, texts and taps are closures that ask the managers anew when they
 * are called, so a list can be built once and refreshed often. `layoutVisible` numbers the visible
 * entries in list order, so the order of the records decides the order on screen. The small
 * helpers at the top make the recurring shapes of those closures.
 */
import { FestivalBossMgr } from '../../activity/festival/boss/FestivalBossMgr';
import { HefuBossMgr } from '../../activity/hefu/boss/HefuBossMgr';
import { Tab_HefuBoss } from '../../activity/hefu/hefuTabs';
import { SeckillBuyMgr } from '../../activity/misc/shop/SeckillBuyMgr';
import { SN } from '../../boot/SN';
import { openPanel } from '../../common/openPanel';
import { toCountDownTimeStr } from '../../common/timeTexts';
import { GuildBarbecueMgr } from '../../guild/barbecue/GuildBarbecueMgr';
import { GuildBossShopMgr } from '../../guild/boss/GuildBossShopMgr';
import { GuildEliteMgr } from '../../guild/elite/GuildEliteMgr';
import { GuildMgr } from '../../guild/GuildMgr';
import { Activity_PlayActivity30004 } from '../../ids/activities';
import * as Fight from '../../ids/fightTypes';
import * as Func from '../../ids/functions';
import * as Panel from '../../ids/panels';
import { PlayActState_Running } from '../../ids/playActStates';
import * as Skip from '../../ids/skips';
import type { Label } from '../../platform/ui/controls';
import { Tab_Yaowangta } from '../../pve/adventure/adventureTabs';
import { LingjieBossMgr } from '../../pve/mapBoss/LingjieBossMgr';
import { FlyTrailMgr } from '../../pve/team/trial/FlyTrailMgr';
import { TeamFubenMgr } from '../../pve/team/TeamFubenMgr';
import { YabiaoMgr } from '../../pvp/arena/escort/YabiaoMgr';
import { StrongestTeamMgr } from '../../pvp/arena/strongestTeam/StrongestTeamMgr';
import { openStrongestTeam } from '../../pvp/arena/strongestTeam/teamPanels';
import { KfbzMgr } from '../../pvp/crossserver/kfbz/KfbzMgr';
import { TXDYMgr } from '../../pvp/crossserver/txdy/TXDYMgr';
import { PaimaiMgr } from '../../shop/auction/PaimaiMgr';
import { JieBaiMgr } from '../../social/jiebai/JieBaiMgr';
import { Tab_Hall } from '../../social/kuafuMarry/kuafuMarryTabs';
import { MarryMgr } from '../../social/marry/MarryMgr';
import { PlayActivityUtil } from '../../task/play/PlayActivityUtil';
import { FuncMgr } from '../../app/FuncMgr';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import type { Entry } from '../layoutVisible';
import { ARENA_KFBZ, ARENA_TXDY, HALL_OWN_SERVER } from '../values';
import type { HudParts } from './HudParts';

/** A small button that is there while something waits for the player. */
export interface TipBtn extends Entry {
  /**
   * Called without arguments, so what it needs is either bound when the list is built or looked up
   * at the moment of the tap.
   */
  tap: () => void;
  /**
   * Goes together with `text`; `counted` and `opensIn` supply the two as a pair.
   */
  label?: Label;
  /** Written on each refresh, whether the button shows or not. */
  text?: () => string;
}

/**
 * Asked again at each call, so a function that opens during play counts from the next refresh on.
 */
const isOpen = (funcId: number): boolean => FuncMgr.ins().isFuncOpen(funcId);
/**
 * Two steps: the first call only remembers panel and data, the second opens. The data object is
 * made once with the list, so each tap hands over the same object.
 */
const open = (panel: number, data?: object) => (): void => openPanel(panel, data);
/**
 * Like `open`, but leaves it to the skip route of that type to decide where the tap leads.
 */
const skip = (type: number) => (): void => SysFuncSkipUtil.sysFuncSkipToUILayer(type);
/** Waiting things, told by their number. */
const counted = (label: Label, count: () => number): Pick<TipBtn, 'shows' | 'label' | 'text'> => ({
  label,
  // The same count decides about button and text: 3 shows the button with "3", 0 hides it. An
  // entry with a further condition has to put its own `shows` after the spread.
  shows: () => count() > 0,
  text: () => String(count()),
});
/** An event that opens in so many seconds. */
const opensIn = (label: Label, seconds: () => number): Pick<TipBtn, 'label' | 'text'> => ({
  label,
  // Gives no `shows`, so an entry that spreads this in must bring its own. The text does not hide
  // the button when the seconds run out.
  text: () => toCountDownTimeStr(seconds()) + SN.GS('open'),
});

/** The dungeons whose team the HUD leads back to. */
const teamWays: readonly (readonly [fightType: number, go: () => void])[] = [
  [Fight.FightType_KuafuTeamFuben, skip(Skip.Skip_TeacherTask4)],
  [Fight.FightType_GuildTeamFuben, skip(Skip.Skip_KaifuGuildFightTask)],
  [Fight.FightType_Liudaolunhui, skip(Skip.Skip_TeacherTask5)],
  [Fight.FightType_Yaowangta, open(Panel.Panel_AdventureUI, { tabType: Tab_Yaowangta })],
  [Fight.FightType_FlyTrail, open(Panel.Panel_FlyTrailUI)],
  [Fight.FightType_Yaoshendian, open(Panel.Panel_YaoshendianUI, {})],
];
/**
 * The first row whose manager exists and reports a team wins, so the order of `teamWays` decides
 * if there should be two. A fight type without a manager is passed over. The result is the way
 * back itself, not yet called, or undefined when the player is in no team.
 */
const team = (): (() => void) | undefined => teamWays.find(([fightType]) => TeamFubenMgr.ins().getMgr(fightType)?.isInTeam())?.[1];

/** What lies ready to be taken. `pet`: the one that has shown itself. */
export function createTipBtns1(hud: HudParts, pet: { canCapture(): boolean; capture(): void }): TipBtn[] {
  // Only the manager is kept here, not its state; the closures below question it at each refresh.
  const escort = YabiaoMgr.ins();
  // The team entry searches twice, once to show and once at the tap. The team may have changed or
  // broken up since the last refresh; then the tap follows the present team, or does nothing when
  // there is none.
  return [
    { btn: hud.houseUpDrawBtn, shows: () => MarryMgr.ins().getHouseUpLogTotalExp() > 0, tap: open(Panel.Panel_HouseUpDrawUI) },
    { btn: hud.jieBaiHouseUpDrawBtn, shows: () => JieBaiMgr.ins().getTotalExp() > 0, tap: open(Panel.Panel_JieBaiHouseUpDrawUI) },
    {
      btn: hud.recvFlowerTipGrp,
      ...counted(hud.recvFlowerTipCntLabel, () => MarryMgr.ins().getRecvFlowerLogCnt()),
      tap: open(Panel.Panel_RecvFlowerUI),
    },
    {
      btn: hud.guildBossShopBtn,
      // The shop being open is not enough: without the second test a player whose guild function
      // is still closed would get the button too.
      shows: () => GuildBossShopMgr.ins().isGuildBossShopOpen() && isOpen(Func.Func_Guild),
      tap: open(Panel.Panel_GuildBossShopUI),
    },
    {
      btn: hud.guildEliteShopGrp,
      // The same pair of conditions as for the boss shop, but with the function of the guild elite
      // and not that of the guild.
      shows: () => GuildEliteMgr.ins().isShopOpen() && isOpen(Func.Func_GuildElite),
      tap: skip(Skip.Skip_GuildEliteShop),
    },
    { btn: hud.paimaiGrp, shows: () => isOpen(Func.Func_Paimai) && PaimaiMgr.ins().isOnOpenTime(), tap: open(Panel.Panel_PaimaiUI) },
    { btn: hud.teamGrp, shows: () => !!team(), tap: () => team()?.() },
    { btn: hud.convoyRewardGrp, shows: () => escort.getIsAward() === 0 && escort.getCanDrawReward(), tap: open(Panel.Panel_YabiaoRewardUI) },
    { btn: hud.convoyLanjieGrp, shows: () => escort.getIsShowBeiLanjieBtn() && escort.getIsBeiLanjie(), tap: open(Panel.Panel_YabiaoRecordUI) },
    { btn: hud.petCaptureBtn, shows: () => pet.canCapture(), tap: () => pet.capture() },
  ];
}

/**
 * What opens soon, and who has written or invites. Whoever comes and goes stands behind what stays longer, which would jump aside under the finger.
 * `formal`: the ceremony; `guildBoss`: into its fight.
 */
export function createTipBtns2(hud: HudParts, formal: () => void, guildBoss: { wanted: () => boolean; enter: () => void }): TipBtn[] {
  // A new entry shifts the places of those behind it, so it belongs in the group that matches how
  // long it stays. Hidden entries take no number: with mail closed, the first running event gets
  // place 0. Set out by `inRow` with `TIP_STEP`, the third visible button stands 2 * 59 = 118 from
  // the first.
  return [
    { btn: hud.mailBtn, shows: () => isOpen(Func.Func_Mail), tap: open(Panel.Panel_MailListUI) },
    ...dayBtns(hud),
    ...hourBtns(hud, guildBoss),
    ...inviteBtns(hud, formal),
  ];
}
/**
 * The festival boss and the hefu boss have no function test here; their managers' `isBossLive`
 * decides alone. The others need an open function as well.
 */
function dayBtns(hud: HudParts): TipBtn[] {
  return [
    { btn: hud.lingjieBossGrp, shows: () => isOpen(Func.Func_LingjieBoss) && LingjieBossMgr.ins().isOpen(), tap: skip(Skip.Skip_LingjieBoss) },
    { btn: hud.festivalBossGrp, shows: () => FestivalBossMgr.ins().isBossLive(), tap: () => FestivalBossMgr.ins().openUI() },
    { btn: hud.hefuBossGrp, shows: () => HefuBossMgr.ins().isBossLive(), tap: open(Panel.Panel_HefuActivityUI, { tabType: Tab_HefuBoss }) },
    {
      btn: hud.strongestTeamGrp,
      // The function is tested first, so the manager is not asked about the entrance while the
      // function is closed.
      shows: () => isOpen(Func.Func_StrongestTeam) && StrongestTeamMgr.ins().isEntranceOpen(),
      tap: openStrongestTeam,
    },
    { btn: hud.KFBZActGrp, shows: () => isOpen(Func.Func_KFBZ) && KfbzMgr.ins().isKfbzTipVisible(), tap: open(Panel.Panel_ArenaUI, ARENA_KFBZ) },
  ];
}
/**
 * Mixes buttons for something that is going on now with three that count down to an opening. The
 * latter take label and text from `opensIn` and their visibility from the manager's own tip test.
 */
function hourBtns(hud: HudParts, guildBoss: { wanted: () => boolean; enter: () => void }): TipBtn[] {
  const escort = YabiaoMgr.ins();
  const guild = GuildMgr.ins();
  const trail = FlyTrailMgr.ins();
  const barbecue = GuildBarbecueMgr.ins();
  const cup = TXDYMgr.ins();
  // Only the running state counts; any other state of the activity keeps the guild boss button
  // away.
  const bossRuns = (): boolean => PlayActivityUtil.getActivityState(Activity_PlayActivity30004) === PlayActState_Running;
  // Three separate conditions: the double time is on, the player can still convoy, and the button
  // is wanted. If one fails, the button goes.
  const doubleConvoy = (): boolean => escort.getIsDoubleTime() && escort.getCanConvoy() && escort.getIsShowDoubleConvoyBtn();
  // Membership is tested before the call button's own flags, so those are not asked for a player
  // without a guild.
  const guildCall = (): boolean => isOpen(Func.Func_Guild) && guild.hasGuild() && guild.getIsShowCallBtn() && guild.isInDoubleCallTime();
  // `guildBoss.enter` is handed over detached from its object, so it must not rely on `this`.
  // `wanted` is called on the object and has no such limit.
  return [
    { btn: hud.guildBossBtn, shows: () => isOpen(Func.Func_Guild) && bossRuns() && guildBoss.wanted(), tap: guildBoss.enter },
    { btn: hud.doubleConvoyGrp, shows: doubleConvoy, tap: skip(Skip.Skip_Yabiao) },
    { btn: hud.guildCallGrp, shows: guildCall, tap: open(Panel.Panel_GuildCallUI) },
    { btn: hud.miniSeckillBuyGrp, shows: () => SeckillBuyMgr.ins().isHasSeckill(), tap: open(Panel.Panel_SeckillBuyUI) },
    {
      btn: hud.flyTrailGrp,
      // The tip test and the remaining time are two questions to the same manager; the countdown
      // alone neither shows nor hides the button.
      shows: () => isOpen(Func.Func_FlyTrail) && trail.isFlyTrailTipVisible(),
      ...opensIn(hud.flyTrailTimeLabel, () => trail.getOpenRemainTime()),
      tap: open(Panel.Panel_FlyTrailUI),
    },
    {
      btn: hud.smallGuildBarbecueGrp,
      shows: () => isOpen(Func.Func_GuildBarbecue) && barbecue.isGuildBarbecueTipVisible(),
      ...opensIn(hud.smallGuildBarbecueLab, () => barbecue.getOpenRemainTime()),
      tap: open(Panel.Panel_ActivityHallUI, HALL_OWN_SERVER),
    },
    {
      btn: hud.TXDYTipGrp,
      shows: () => isOpen(Func.Func_TXDY) && cup.isTXDYTipVisible(),
      ...opensIn(hud.TXDYTipTimeLabel, () => cup.getOpenRemainTime()),
      tap: open(Panel.Panel_ArenaUI, ARENA_TXDY),
    },
  ];
}
function inviteBtns(hud: HudParts, formal: () => void): TipBtn[] {
  // Kept in a constant because the entry below needs the count's own `shows` as one part of a
  // stricter one.
  const invites = counted(hud.jiebaiInviteLabel, () => JieBaiMgr.ins().getInviteInfoList().length);
  return [
    { btn: hud.proposalTipGrp, ...counted(hud.proposalTipCntLabel, () => MarryMgr.ins().getProposalInfoCnt()), tap: open(Panel.Panel_ProposalUI) },
    {
      btn: hud.jiebaiInviteGrp,
      ...invites,
      // Has to stand after the spread: a later property wins, and in front of it this one would be
      // replaced by the bare count test, showing invitations while the function is closed.
      shows: () => invites.shows() && isOpen(Func.Func_JieBai),
      // The list is read at the tap and only its first invitation goes to the panel; the number on
      // the label counts them all.
      tap: () => openPanel(Panel.Panel_JieBaiBeInviteUI, { data: JieBaiMgr.ins().getInviteInfoList()[0] }),
    },
    { btn: hud.jiebaiFormalGrp, shows: () => !!JieBaiMgr.ins().getFormalJieBaiInfo() && isOpen(Func.Func_JieBai), tap: formal },
    {
      btn: hud.marryCardTipGrp,
      ...counted(hud.marryCardTipCntLabel, () => MarryMgr.ins().getMarryCardCnt()),
      tap: open(Panel.Panel_KuafuMarryUI, { tabType: Tab_Hall }),
    },
  ];
}
