/*
 * Shows the timed events in two tabs, one for the own server and one across servers, each a list
 * built on HallPage. A page binds its renderer in initCommon and fills rows in refresh; after
 * that, net messages and the one-second update replace single rows. State texts follow the clock
 * and are redrawn directly on the renderers, while the guild boss countdowns live in the row data,
 * start from server time and are then counted down locally.
 */
import { EXCLUSIVE_BESIDE, MARK_DOUBLE, MARK_EXCLUSIVE, RewardCarnivalUtil } from '../../activity/hefu/lists/RewardCarnivalUtil';
import { NetTimer } from '../../app/NetTimer';
import { PanelUILayer } from '../../app/PanelUILayer';
import { type Tab, TabHubUI } from '../../app/TabHubUI';
import { GuildBossMgr } from '../../guild/boss/GuildBossMgr';
import { GuildBossShopMgr } from '../../guild/boss/GuildBossShopMgr';
import { Activity_KuafuBLCX, Activity_KuafuLingjieBoss, Activity_PlayActivity30004 } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { NetMsg_BLCX_onBlcxUserInfoNty, NetMsg_GUILDBOSS_onGuildBossInfoNty, NetMsg_SHOP_GuildBossShopStartNty } from '../../ids/netMessages';
import { PlayActState_Running } from '../../ids/playActStates';
import { ArrayCollection, type Button, type List, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { CommonActivityItem_IR, type CommonHallRow, HallItem_IR, type HallRow, KuafuActivityItem_IR } from './HallItem_IR';
import { commonActivities, kuafuActivities } from './hallRows';
import { Tab_CrossServer, Tab_OwnServer } from './hallTabs';
import { PlayActivityUtil } from './PlayActivityUtil';

const ROW_GAP = 8;

/** Countdowns are seconds that are left, never less than none. */
const until = (end: number): number => Math.max(end - NetTimer.ins().getServerTime(), 0);
/**
 * Gives 0 before the shop opens as well as after it closes: with start 100 and end 160, time 90
 * gives 0, time 130 gives 30 and time 170 gives 0.
 */
function shopTick(): number {
  const shop = GuildBossShopMgr.ins();
  return NetTimer.ins().getServerTime() >= shop.getStartTime() ? until(shop.getEndTime()) : 0;
}
function bossTick(): number {
  // The same countdown has two meanings: time until the boss closes while the event runs,
  // otherwise time until it revives.
  const isRunning = PlayActivityUtil.getActivityState(Activity_PlayActivity30004) === PlayActState_Running;
  return until(isRunning ? GuildBossMgr.ins().getCloseTime() : GuildBossMgr.ins().getReviveTime());
}

/** Events, each with its state of the moment. */
abstract class HallPage<Row extends HallRow> extends PanelUILayer {
  /**
   * Both pages share this skin; they differ in the renderer and row skin that they hand to
   * bindRows.
   */
  readonly pskinName = 'subCommonActivityUISkin';
  declare itemScroller: Scroller;
  protected readonly rows = new ArrayCollection<Row>();
  private list?: List<Row>;

  protected bindRows(ir: new () => HallItem_IR<Row>, irsn: string): void {
    this.list = this.bindList(this.itemScroller, { dp: this.rows, ir, irsn, layout: new VerticalLayout({ gap: ROW_GAP }) });
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    for (let i = 0; i < this.rows.length; i++) {
      // The row data doesn't change when an event starts or ends, so the state is redrawn on the
      // renderer itself. Before bindRows, or for a row without a renderer, the instanceof test
      // fails and the row is skipped.
      const row = this.list?.getRendererAt(i);
      if (row instanceof HallItem_IR) row.showState();
    }
  }
}

/** The events of the own server. */
export class SubCommonActivityUI extends HallPage<CommonHallRow> {
  protected override initCommon(): void {
    this.bindRows(CommonActivityItem_IR, 'commonActivity_item');
  }
  protected override refresh(): void {
    const isBoss = (id: number): boolean => id === Activity_PlayActivity30004;
    this.rows.source = commonActivities().map((id) => ({ id, timeTick1: isBoss(id) ? shopTick() : 0, timeTick2: isBoss(id) ? bossTick() : 0 }));
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_GUILDBOSS_onGuildBossInfoNty, () => this.setTicks({ timeTick2: bossTick() }));
    this.addNetMsgHdlr(NetMsg_SHOP_GuildBossShopStartNty, () => this.setTicks({ timeTick1: shopTick() }));
  }
  private setTicks(ticks: Partial<CommonHallRow>): void {
    this.rows.source.forEach((row, i) => {
      // The ticks are spread last, so the countdown named by the message wins and the other one
      // keeps its value. The row is replaced by a copy instead of being altered, which hands its
      // renderer new data.
      if (row.id === Activity_PlayActivity30004) this.rows.replaceItemAt({ ...row, ...ticks }, i);
    });
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.rows.source.forEach((row, i) => {
      // Rows with nothing left to count are not replaced. This covers the rows of the other
      // events, whose ticks refresh sets to 0, and a boss row that has run out, which stays at 0
      // until a message or refresh sets it again.
      if (row.timeTick1 <= 0 && row.timeTick2 <= 0) return;
      // Each countdown stops at 0 by itself: with dt 1, ticks of 1 and 30 become 0 and 29. The
      // step to 0 still replaces the row, so the renderer can show the end.
      this.rows.replaceItemAt({ ...row, timeTick1: Math.max(row.timeTick1 - dt, 0), timeTick2: Math.max(row.timeTick2 - dt, 0) }, i);
    });
  }
}

/** The events across servers. */
export class SubKuafuActivityUI extends HallPage<HallRow> {
  protected override initCommon(): void {
    this.bindRows(KuafuActivityItem_IR, 'kuafuActivity_item');
  }
  protected override refresh(): void {
    this.rows.source = kuafuActivities().map((id) => ({ id }));
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_BLCX_onBlcxUserInfoNty, () => this.redraw(Activity_KuafuBLCX));
  }
  private redraw(activityId: number): void {
    const at = this.rows.source.findIndex(({ id }) => id === activityId);
    // An equal row in a new object is enough to make the renderer draw again; an event that isn't
    // listed has index -1 and is left out.
    if (at >= 0) this.rows.replaceItemAt({ id: activityId }, at);
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    if (PlayActivityUtil.checkActivityOpen(Activity_KuafuLingjieBoss)) this.redraw(Activity_KuafuLingjieBoss);
  }
}

/** All timed events: when they take place, what they bring, and the way there. */
export class ActivityHallUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'activityHallUISkin';
  declare commonActivityBtn: Button;
  declare kuafuActivityBtn: Button;
  protected override readonly tabSound = false;

  protected override get firstTab(): number {
    // A missing tabType, a tabType of 0 and a panel opened without data all lead to the own
    // server's tab.
    return this.data?.tabType || Tab_OwnServer;
  }
  protected override createTabs(): Tab[] {
    return [
      { id: Tab_OwnServer, button: this.commonActivityBtn, page: () => new SubCommonActivityUI() },
      { id: Tab_CrossServer, button: this.kuafuActivityBtn, dot: Badge.CrossServerHall, page: () => new SubKuafuActivityUI() },
    ];
  }
  protected override refresh(): void {
    const groups = [
      [this.commonActivityBtn, RewardCarnivalUtil.getCommonFuncIds()],
      [this.kuafuActivityBtn, RewardCarnivalUtil.getKuafuFuncIds()],
    ] as const;
    for (const [button, funcIds] of groups) {
      RewardCarnivalUtil.addMainFanbeiImg(button, funcIds, MARK_DOUBLE, 0, 0);
      RewardCarnivalUtil.addMainZhuanshuImg(button, funcIds, MARK_EXCLUSIVE, EXCLUSIVE_BESIDE, 0);
    }
  }
}
