import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { SeckillBuyCfg } from '../../activity/misc/shop/SeckillBuyCfg';
import { Seckill_Running, Seckill_Soon, SeckillBuyMgr } from '../../activity/misc/shop/SeckillBuyMgr';
import { SN } from '../../boot/SN';
import { bindArrows } from '../../common/lists/PreAndNextBtn';
import { openPanel } from '../../common/openPanel';
import * as Activity from '../../ids/activities';
import * as Func from '../../ids/functions';
import { LocalMsg_PLAYACTIVITY_Open } from '../../ids/localMessages';
import { NetMsg_SECKILLBUY_onLimitSpikeShopStartNty } from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import { PlayActState_Running, PlayActState_Today, PlayActState_Tomorrow } from '../../ids/playActStates';
import type { Group, Label } from '../../platform/ui/controls';
import { KfbzUtil } from '../../pvp/crossserver/kfbz/KfbzUtil';
import { TXDYUtil } from '../../pvp/crossserver/txdy/TXDYUtil';
import { FuliLvLimitShopMgr } from '../../shop/fuli/FuliLvLimitShopMgr';
import { Tab_LvLimitShop } from '../../shop/fuli/tabIds';
import { MarketingActivityMgr } from '../../shop/marketing/MarketingActivityMgr';
import { AchievementMgr } from '../../task/achieve/AchievementMgr';
import { Tab_Share } from '../../task/achieve/achievementTabs';
import { PlayActivityCfg } from '../../task/play/PlayActivityCfg';
import { PlayActivityUtil } from '../../task/play/PlayActivityUtil';
import { FuncMgr } from '../../app/FuncMgr';
import { FuncUtil } from '../../app/FuncUtil';
import { NetTimer } from '../../app/NetTimer';
import { addAttention, type Attention, endAttention } from '../attention';
import type { PartName } from '../HudPanel';
import { inRow, layoutVisible } from '../layoutVisible';
import { ARENA_KFBZ, ARENA_TXDY, HALL_CROSS_SERVER, HALL_OWN_SERVER, ICON_EFFECT_Y } from '../values';
import type { HudParts } from './HudParts';
import { HudSection } from './HudSection';
import { ACTIVITY_STEP } from './values';

interface ActEntry {
  btn: Group | undefined;
  timeLabel?: Label | undefined;
  /** A play activity, 0 for what is none. */
  activity_id: number;
  func_id: number;
  /** Where a tap leads. Without one: into the play activity while it runs, else to the activity hall. */
  panel?: number;
  data?: object;
}
/** Shown with this text; without one the label stays as it is. */
interface Shown {
  text?: string;
  /** The icon shines. */
  soon?: true;
}
/** Play activities from this id on are fought across servers. */
const FIRST_CROSS_SERVER = 40000;
/** The two daily sessions of the fly trail share one icon. */
const { Activity_PlayFlyTrail, Activity_PlayFlyTrail2 } = Activity;

/** The session setting of each activity, and its group. */
const attentions: Readonly<Record<number, readonly [setting: number, group: PartName<HudParts>]>> = {
  [Activity.Activity_KuafuCQZD]: [16, 'CQZDGrp'],
  [Activity.Activity_KuafuBoss]: [17, 'kuafuBossGrp'],
  [Activity.Activity_StrongestTeam]: [27, 'ZQZDGrp'],
  [Activity.Activity_GuildWar]: [18, 'guildWarGrp'],
  [Activity.Activity_KuafuFight]: [20, 'kuafuFightGrp'],
  [Activity.Activity_KuafuXLSL]: [22, 'XLSLGrp'],
  [Activity.Activity_KuafuFishery]: [21, 'kuafuFisheryGrp'],
  [Activity.Activity_KuafuHJXB]: [23, 'HJXBGrp'],
  [Activity.Activity_KuafuTTBZ]: [34, 'TTBZGrp'],
  [Activity.Activity_GuildElite]: [70, 'guildEliteGrp'],
  [Activity.Activity_KuafuKFBZ]: [71, 'KFBZGrp'],
  [Activity.Activity_KuafuBLCX]: [72, 'BLCXGrp'],
  [Activity_PlayFlyTrail]: [35, 'flyTrailActGrp'],
  [Activity.Activity_PlayGuildBarbecue]: [74, 'guildBarbecueGrp'],
};

/** The daily events, and gifts that are there once. */
export class PlayActivities extends HudSection {
  private activityBtnInfos: readonly ActEntry[] = [];

  initActivityGrp(): void {
    this.activityBtnInfos = this.createEntries();
    for (const entry of this.activityBtnInfos) this.hud.bindTap(entry.btn, () => this.open(entry));
    const { activityScroller, activityPreBtn, activityNextBtn } = this.hud;
    if (activityScroller && activityPreBtn && activityNextBtn) bindArrows(this.hud, activityPreBtn, activityNextBtn, activityScroller);
  }
  private createEntries(): ActEntry[] {
    const { hud } = this;
    const play = (btn: Group | undefined, timeLabel: Label | undefined, activity_id: number, func_id: number): ActEntry => ({
      btn,
      timeLabel,
      activity_id,
      func_id,
    });
    const gift = (btn: Group | undefined, func_id: number, panel: number, more: Partial<ActEntry> = {}): ActEntry => ({
      btn,
      activity_id: 0,
      func_id,
      panel,
      ...more,
    });
    return [
      play(hud.CQZDGrp, hud.CQZDLabel, Activity.Activity_KuafuCQZD, Func.Func_CQZD),
      play(hud.kuafuBossGrp, hud.kuafuBossLabel, Activity.Activity_KuafuBoss, Func.Func_PlayActivityOpenNotice),
      play(hud.ZQZDGrp, hud.ZQZDLabel, Activity.Activity_StrongestTeam, Func.Func_StrongestTeam),
      play(hud.guildWarGrp, hud.guildWarLabel, Activity.Activity_GuildWar, Func.Func_GuildWar),
      play(hud.kuafuFightGrp, hud.kuafuFightLabel, Activity.Activity_KuafuFight, Func.Func_KuafuFight),
      play(hud.XLSLGrp, hud.XLSLLabel, Activity.Activity_KuafuXLSL, Func.Func_ActivityHall157),
      play(hud.kuafuFisheryGrp, hud.kuafuFisheryLabel, Activity.Activity_KuafuFishery, Func.Func_KuafuFishery),
      play(hud.HJXBGrp, hud.HJXBLabel, Activity.Activity_KuafuHJXB, Func.Func_HJXB),
      play(hud.TTBZGrp, hud.TTBZLabel, Activity.Activity_KuafuTTBZ, Func.Func_TTBZ),
      play(hud.guildEliteGrp, hud.guildEliteLabel, Activity.Activity_GuildElite, Func.Func_GuildElite),
      { ...play(hud.KFBZGrp, hud.KFBZLabel, Activity.Activity_KuafuKFBZ, Func.Func_KFBZ), panel: Panel.Panel_ArenaUI, data: ARENA_KFBZ },
      play(hud.BLCXGrp, hud.BLCXLabel, Activity.Activity_KuafuBLCX, Func.Func_BLCX),
      play(hud.flyTrailActGrp, hud.flyTrailActLabel, Activity_PlayFlyTrail, Func.Func_FlyTrail),
      play(hud.guildBarbecueGrp, hud.guildBarbecueLabel, Activity.Activity_PlayGuildBarbecue, Func.Func_GuildBarbecue),
      gift(hud.TXDYGrp, Func.Func_TXDY, Panel.Panel_ArenaUI, { timeLabel: hud.TXDYLabel, data: ARENA_TXDY }),
      gift(hud.seckillBuyGrp, Func.Func_SeckillBuy, Panel.Panel_SeckillBuyUI, { timeLabel: hud.seckillBuyLabel }),
      gift(hud.fuliLvLimitShopGrp, Func.Func_FuliLvLimitShop, Panel.Panel_FuliUI, { data: { tabType: Tab_LvLimitShop } }),
      gift(hud.attendGiftGrp, Func.Func_AttendGift, Panel.Panel_AttendGiftUI),
      gift(hud.collectionGiftGrp, Func.Func_CollectionGift, Panel.Panel_ClickCollectionUI),
      gift(hud.achievementGrp, Func.Func_AchievementQuickReward, Panel.Panel_AchievementUI, { data: { tabType: Tab_Share } }),
      gift(hud.bangPhoneGrp, Func.Func_BangPhone, Panel.Panel_BangPhoneRewardUI),
      gift(hud.weiduanGrp, Func.Func_Weiduan, Panel.Panel_WeiduanRewardUI),
    ];
  }

  refreshActivityGrp(): void {
    const entries = this.activityBtnInfos.map((entry) => ({ btn: entry.btn, shows: () => this.refreshEntry(entry) }));
    layoutVisible(entries, inRow(ACTIVITY_STEP));
  }
  private refreshEntry({ activity_id, func_id, timeLabel }: ActEntry): boolean {
    const opensTomorrow = this.opensTomorrow(activity_id);
    if (!opensTomorrow && !FuncMgr.ins().isFuncOpen(func_id)) return false;
    const shown = specialRules[func_id] ? specialRules[func_id](this.hud) : playActivity(activity_id, opensTomorrow);
    if (shown?.text !== undefined && timeLabel) timeLabel.text = shown.text;
    if (shown?.soon) this.addParticleToActivityGrp(current(activity_id));
    return !!shown;
  }
  /** Some events have a fixed day after the server's opening. */
  private opensTomorrow(activityId: number): boolean {
    const day = PlayActivityUtil.getActivityOpenServerDay(activityId);
    return day !== 0 && day === KaifuActivityMgr.ins().getOpenServerDays() + 1;
  }

  addParticleToActivityGrp(activityId: number): void {
    addAttention(this.attentionOf(activityId));
  }
  private attentionOf(activityId: number): Attention | undefined {
    const row = attentions[activityId];
    return row && { setting: row[0], group: this.hud[row[1]], dx: 2, dy: ICON_EFFECT_Y };
  }
  private open({ activity_id, panel, data }: ActEntry): void {
    endAttention(this.attentionOf(activity_id));
    if (panel) return openPanel(panel, data);
    const running = PlayActivityUtil.getActivityState(activity_id) === PlayActState_Running;
    if (running) PlayActivityUtil.enter(activity_id);
    else openPanel(Panel.Panel_ActivityHallUI, activity_id < FIRST_CROSS_SERVER ? HALL_OWN_SERVER : HALL_CROSS_SERVER);
  }

  override listen(): void {
    this.hud.addLocalMsgListener(LocalMsg_PLAYACTIVITY_Open, () => this.refreshActivityGrp());
    this.hud.addNetMsgHdlr(NetMsg_SECKILLBUY_onLimitSpikeShopStartNty, () => this.refreshActivityGrp());
  }
}

/** Once today's first session of the fly trail is over, the second one counts. */
function current(activityId: number): number {
  const over = activityId === Activity_PlayFlyTrail && NetTimer.ins().getServerTime() > PlayActivityUtil.getTodayCloseTime(activityId);
  return over ? Activity_PlayFlyTrail2 : activityId;
}
function playActivity(activityId: number, opensTomorrow: boolean): Shown | undefined {
  const state = PlayActivityUtil.getActivityState(activityId);
  if (state === PlayActState_Running) return { text: SN.GS('progressing') };
  if (state === PlayActState_Today) return { text: PlayActivityCfg.ins().getStartTimeStr(current(activityId)) + SN.GS('open') };
  return state === PlayActState_Tomorrow || opensTomorrow ? { text: SN.GS('tomorrow_open'), soon: true } : undefined;
}

const shownIf = (shows: boolean, text?: string): Shown | undefined => (shows ? { text } : undefined);
const untaken = (func: number, taken: () => boolean) => (): Shown | undefined => shownIf(FuncUtil.canFuncShowInSdk(func) && !taken());
const marketing = (): MarketingActivityMgr => MarketingActivityMgr.ins();

/** By function: entries that do not follow the state of a play activity. */
const specialRules: Readonly<Record<number, (hud: HudParts) => Shown | undefined>> = {
  [Func.Func_TXDY]: () => shownIf(TXDYUtil.isInEnrollState(), SN.GS('enrolling')),
  [Func.Func_FuliLvLimitShop]: () => shownIf(FuliLvLimitShopMgr.ins().isShopListValid()),
  [Func.Func_AttendGift]: untaken(Func.Func_AttendGift, () => marketing().isDrawFollowGift()),
  [Func.Func_SeckillBuy]: seckill,
  [Func.Func_CollectionGift]: untaken(Func.Func_CollectionGift, () => marketing().isDrawCollectionGift()),
  [Func.Func_AchievementQuickReward]: untaken(Func.Func_AchievementQuickReward, () => AchievementMgr.ins().hasDrawQuickReward(1)),
  [Func.Func_BangPhone]: untaken(Func.Func_BangPhone, () => marketing().isDrawBangPhoneGift()),
  [Func.Func_Weiduan]: untaken(Func.Func_Weiduan, () => marketing().isDrawWeiduanGift()),
  [Func.Func_KFBZ]: () => {
    const enrolls = KfbzUtil.isInEnrollState();
    return shownIf(enrolls || KfbzUtil.isInSeaBattleState() || KfbzUtil.isInEliminationGame(), SN.GS(enrolls ? 'enrolling' : 'progressing'));
  },
};

/** Before a stage its time, during it that it runs. */
function seckill({ seckillBuyTickImg }: HudParts): Shown | undefined {
  const sale = SeckillBuyMgr.ins();
  if (!sale.isOpen()) return undefined;
  const status = sale.getSeckillStatus();
  seckillBuyTickImg.visible = status === Seckill_Soon || status === Seckill_Running;
  if (status === Seckill_Soon) return { text: SeckillBuyCfg.ins().getStartTimeStrByPlan(sale.getPlanId(), sale.getCurStage()) + SN.GS('open') };
  return { text: status === Seckill_Running ? SN.GS('progressing') : '' };
}
