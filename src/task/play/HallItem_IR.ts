/*
 * Draws one event of the hall as a row and carries out its taps. HallItem_IR does the shared part:
 * it binds the taps once, draws pictures, buttons and rewards when the row data changes, and can
 * redraw time and state alone. Where a tap leads is left to the two subclasses through enter,
 * enterShop, enterRank and hasRank. The own-server row uses skip tables and adds the guild boss
 * countdowns; the cross-server row relies on ActivityHallUtil and adds a separate rank button.
 */
import { FuncUtil } from '../../app/FuncUtil';
import { PanelRow } from '../../app/PanelRow';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import { SN } from '../../boot/SN';
import { Tab_Rank } from '../../activity/wonderful/weekend/values';
import { WeekendMonopolyMgr } from '../../activity/wonderful/weekend/WeekendMonopolyMgr';
import * as CommonUtil from '../../common/CommonUtil';
import type { ItemCell } from '../../common/item/ItemCell';
import { openPanel } from '../../common/openPanel';
import { lettering } from '../../common/picture';
import * as UIUtil from '../../common/UIUtil';
import * as Activity from '../../ids/activities';
import { Func_WeekendMonopoly } from '../../ids/functions';
import { Panel_GuildBossRank, Panel_SysDescUI, Panel_WeekendMonopolyUI } from '../../ids/panels';
import * as PlayState from '../../ids/playActStates';
import * as Skip from '../../ids/skips';
import type { Button, Group, Image, Label, Parts } from '../../platform/ui/controls';
import { ActivityHallUtil } from './ActivityHallUtil';
import { PlayActivityCfg } from './PlayActivityCfg';
import { PlayActivityUtil } from './PlayActivityUtil';

export interface HallRow {
  id: number;
}
/** Seconds until the guild boss's shop closes and until the boss is over or back; 0 for the other rows. */
export interface CommonHallRow extends HallRow {
  /**
   * Both are set by the page, which counts them down and replaces the row; the renderer only
   * displays them.
   */
  timeTick1: number;
  timeTick2: number;
}
/** The colour of a running event on the rows' dark ground. */
const RUNNING = 0x8dff7a;
const IDLE = 0xa9c9bd;
const SHOP_OPEN = 0x08fc02;
const SHOP_CLOSED = 0xff0000;
/**
 * Text keys by event state; showState turns them into words through SN.GS.
 */
const stateKeys: Readonly<Record<number, string>> = {
  [PlayState.PlayActState_Today]: 'playact_later',
  [PlayState.PlayActState_Running]: 'progressing',
  [PlayState.PlayActState_Closed]: 'playact_closed',
  [PlayState.PlayActState_Tomorrow]: 'tomorrow_open',
};

/** A daily event in the hall. */
export abstract class HallItem_IR<Row extends HallRow> extends PanelRow<Row> {
  declare bgImg: Image;
  declare titleImg: Image;
  declare timeLabel: Label;
  declare stateLabel: Label;
  declare enterGrp: Group;
  declare shopBtn: Button;
  declare rankGrp: Group;
  declare explainGrp: Group;
  declare rewardCompList: Parts<ItemCell>;

  protected override onUIComplete(): void {
    // The handlers read this.data when tapped, not when bound, so they stay right after the row
    // receives other data.
    this.bindTap(this.enterGrp, () => this.enter(this.data.id));
    this.bindTap(this.shopBtn, () => this.enterShop(this.data.id));
    this.bindTap(this.rankGrp, () => this.enterRank(this.data.id));
    this.bindTap(this.explainGrp, () => openPanel(Panel_SysDescUI, { key: PlayActivityUtil.activity2DescStr(this.data.id) }), false);
    this.rewardCompList.forEach((cell, i) => {
      // Cell i shows reward i, and showRewards hides the cells past the end of the list, so a
      // visible cell has an entry here. Element 0 of a reward is the item and element 1 is handed
      // on as the second value when the cell is filled.
      const showTip = (): void => UIUtil.loadCommonItemTip(PlayActivityCfg.ins().getReward(this.data.id)[i][0]);
      this.bindTap(cell.iconImg, showTip, false);
    });
  }
  /**
   * The four hooks for what differs between the pages. An id given to enterRank comes from a row
   * whose hasRank was true, because the rank group is hidden otherwise.
   */
  protected abstract enter(activityId: number): void;
  protected abstract enterShop(activityId: number): void;
  protected abstract enterRank(activityId: number): void;
  protected abstract hasRank(activityId: number): boolean;

  override dataChanged(): void {
    const { id } = this.data;
    const cfg = PlayActivityCfg.ins();
    this.bgImg.source = `resource/image/playActivity/${ActivityHallUtil.getBgImgStr(id)}.png`;
    this.titleImg.source = lettering(ActivityHallUtil.getTitleImgStr(id));
    // Called here for new data and by the page's one-second update for the passing of time, so
    // both draw the state in the same way.
    this.showState();
    this.shopBtn.visible = ActivityHallUtil.showShopBtn(id);
    this.shopBtn.icon = lettering(ActivityHallUtil.getShopImgStr(id));
    this.rankGrp.visible = this.hasRank(id);
    this.explainGrp.visible = ActivityHallUtil.showExplainGrp(id);
    this.showRewards(cfg.getReward(id));
  }
  /** Shows when the event runs and its state, which change while the hall is open. */
  showState(): void {
    const { id } = this.data;
    // Without a start time the && stops early, and the weekdays and hours are left out as well.
    this.timeLabel.text = PlayActivityCfg.ins().getStartTimeStr(id) && `${ActivityHallUtil.getWeekStr(id)} ${PlayActivityUtil.getHoursStr(id)}`;
    const state = PlayActivityUtil.getActivityState(id);
    this.stateLabel.text = SN.GS(stateKeys[state]);
    this.stateLabel.textColor = state === PlayState.PlayActState_Running ? RUNNING : IDLE;
  }
  private showRewards(rewards: readonly (readonly number[])[]): void {
    this.rewardCompList.forEach((cell, i) => {
      cell.visible = i < rewards.length;
      // Leaves before rewards[i] is read, which would be undefined here. With two rewards and four
      // cells, cells 0 and 1 are filled and cells 2 and 3 hidden; rewards beyond the number of
      // cells are not shown.
      if (!cell.visible) return;
      UIUtil.initRewardItem1(cell, rewards[i][0], rewards[i][1]);
      cell.nameLabel.visible = false;
    });
  }
}

/**
 * Events that are entered by a skip; those not listed, such as the guild boss, go through
 * PlayActivityUtil.enter instead.
 */
const enterSkips: Readonly<Record<number, number | undefined>> = {
  [Activity.Activity_PlayYabiao]: Skip.Skip_Yabiao,
  [Activity.Activity_PlayAnswerTest]: Skip.Skip_PlayActivity30003,
  [Activity.Activity_PlayFishing]: Skip.Skip_PlayActivity30008,
  [Activity.Activity_PlayWeekendMonopoly]: Skip.Skip_PlayActivity30009,
  [Activity.Activity_PlayGuildBarbecue]: Skip.Skip_PlayActivity30010,
};
/**
 * Has the same three own-server events as the looks with a shop picture. A shop button without an
 * entry here would do nothing when tapped.
 */
const shopSkips: Readonly<Record<number, number | undefined>> = {
  [Activity.Activity_PlayYabiao]: Skip.Skip_YabiaoShop,
  [Activity.Activity_PlayAnswerTest]: Skip.Skip_PlayActivity30003Shop,
  [Activity.Activity_PlayActivity30004]: Skip.Skip_PlayActivity30004Shop,
};
/** An event of the own server. */
export class CommonActivityItem_IR extends HallItem_IR<CommonHallRow> {
  declare timeTickLabel: Label;
  declare guildBossTimeTickLabel: Label;
  declare shopTickGrp: Group;
  declare bossTickGrp: Group;

  protected enter(activityId: number): void {
    const skip = enterSkips[activityId];
    if (skip) SysFuncSkipUtil.sysFuncSkipToUILayer(skip);
    else PlayActivityUtil.enter(activityId);
  }
  protected enterShop(activityId: number): void {
    const skip = shopSkips[activityId];
    if (skip) SysFuncSkipUtil.sysFuncSkipToUILayer(skip);
  }
  protected hasRank(activityId: number): boolean {
    // The own-server page names its ranked events here instead of using hasRank of the looks
    // table; enterRank must know the same two.
    return activityId === Activity.Activity_PlayActivity30004 || activityId === Activity.Activity_PlayWeekendMonopoly;
  }
  protected enterRank(activityId: number): void {
    // After this return only the weekend event is left, as hasRank shows the group for no third
    // one. Its function is checked first, then whether the event is open now.
    if (activityId === Activity.Activity_PlayActivity30004) return openPanel(Panel_GuildBossRank);
    if (!FuncUtil.checkFuncOpen(Func_WeekendMonopoly)) return;
    if (WeekendMonopolyMgr.ins().isActivityOpen()) openPanel(Panel_WeekendMonopolyUI, { tabType: Tab_Rank });
    else SN.AMTK('cqzd_activity_unopen');
  }
  override dataChanged(): void {
    // The shared part is drawn first; the countdowns come on top. This runs again each time the
    // page replaces the row, so the labels follow the ticks.
    super.dataChanged();
    const { id, timeTick1, timeTick2 } = this.data;
    const isBoss = id === Activity.Activity_PlayActivity30004;
    this.shopTickGrp.visible = isBoss;
    // The shop line stays visible for the boss event even at 0: a tick of 45 shows a countdown in
    // the open colour, a tick of 0 the no_open text in the closed colour.
    this.timeTickLabel.text = timeTick1 > 0 ? CommonUtil.toCountDownTimeStr(timeTick1) : SN.GS('no_open');
    this.timeTickLabel.textColor = timeTick1 > 0 ? SHOP_OPEN : SHOP_CLOSED;
    // Unlike the shop's, the boss countdown disappears at 0, so its label needs no text for that
    // case.
    this.bossTickGrp.visible = isBoss && timeTick2 > 0;
    if (timeTick2 > 0) this.guildBossTimeTickLabel.text = CommonUtil.toCountDownTimeStr(timeTick2);
  }
}

/** An event across servers. */
export class KuafuActivityItem_IR extends HallItem_IR<HallRow> {
  declare rankBtn: Button;

  protected override onUIComplete(): void {
    // Binds the shared taps; without this call only the rank button would respond.
    super.onUIComplete();
    this.bindTap(this.rankBtn, () => ActivityHallUtil.enterRankBtn(this.data.id));
  }
  protected enter(activityId: number): void {
    const func = PlayActivityUtil.getFuncIdByActivityId(activityId);
    // An activity without a function id skips this check. One that has an id must pass it before
    // the open state is looked at, so a locked function doesn't also bring up the message that the
    // event isn't open.
    if (func && !FuncUtil.checkFuncOpen(func)) return;
    if (PlayActivityUtil.checkActivityOpen(activityId)) PlayActivityUtil.enter(activityId);
    else SN.AMTK('cqzd_activity_unopen');
  }
  protected enterShop(activityId: number): void {
    ActivityHallUtil.enterShop(activityId);
  }
  protected hasRank(activityId: number): boolean {
    return ActivityHallUtil.showRankGrp(activityId);
  }
  protected enterRank(activityId: number): void {
    ActivityHallUtil.enterRankGrp(activityId);
  }
  override dataChanged(): void {
    super.dataChanged();
    // This button is separate from the rank group: it depends on a rank picture in the looks
    // table, the group on hasRank.
    this.rankBtn.visible = ActivityHallUtil.showRankBtn(this.data.id);
    this.rankBtn.icon = lettering(ActivityHallUtil.getRankImgStr(this.data.id));
  }
}
