/*
 * Shows the daily recharge in one of two forms: the group for choosing a line, or the list of
 * rewards with the showcase of the chosen line. RechargeMgr holds the choice and today's amount,
 * dailyRecharge gives the rows, and CommonShowGrpUtil runs the showcase. That helper gets its
 * scroller and buttons in initCommon(), before refresh() fills it and update() drives it.
 */
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Detail } from '../../../common/timeTexts';
import { Badge } from '../../../ids/badges';
import * as Net from '../../../ids/netMessages';
import { Panel_DailyRechargeSelectRewardUI, Panel_SysDescScrollerUI } from '../../../ids/panels';
import type { Button, Group, Image, Label, Scroller } from '../../../platform/ui/controls';
import { RechargeMgr } from '../../../shop/recharge/RechargeMgr';
import { BaseRechargeItem_IR } from '../../base/BaseRechargeItem_IR';
import { CommonShowGrpUtil } from '../../base/CommonShowGrpUtil';
import { SubBaseRechargeUI } from '../../base/SubBaseRechargeUI';
import { dailyRecharge, dailyRechargeActivity } from './rechargeLines';
import { SubDailyRechargeCfg } from './SubDailyRechargeCfg';

/**
 * The choice panel uses the same key, so both places open the same description.
 */
export const DAILY_RECHARGE_DESC = 'daily_recharge_freedom_desc';

export class DailyRechargeItem_IR extends BaseRechargeItem_IR {}

/** For today's recharges: the player chooses a line of rewards, then takes them as they are reached. */
export class SubDailyRechargeUI extends SubBaseRechargeUI<unknown> {
  declare timeTickLabel: Label;
  declare descLabel: Label;
  /** Shown until a line is chosen. */
  declare selectGrp: Group;
  declare selectRewardBtn: Button;
  /** What the chosen line has on show, with its stand. */
  declare showGrp: Group;
  declare showScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare dizuoImg: Image;
  /**
   * Read once, when the tab is constructed; it is 0 if neither daily recharge activity is open.
   */
  protected readonly activityId = dailyRechargeActivity();
  protected readonly line = dailyRecharge;
  /**
   * The second message is the one with which the choice panel sends its pick, so confirming there
   * switches this tab over to the rewards.
   */
  protected override readonly redrawsOn = [Net.NetMsg_Recharge_onDailyRechargeNty, Net.NetMsg_Recharge_Dailrecharge_select];

  protected override getSkinName(): string {
    return 'subDailyRechargeFreedomAccuUISkin';
  }
  protected override getItemIR(): new () => DailyRechargeItem_IR {
    return DailyRechargeItem_IR;
  }
  protected override getTargetRMB(): number {
    return RechargeMgr.ins().getTodayRechargeRMB();
  }
  protected override getTimeText(seconds: number): string {
    return toCountDownTimeStr_Detail(Math.floor(seconds));
  }
  /**
   * The helper is looked up by activity id at each use, so setting up, filling and updating must
   * go by the same id to reach the same showcase.
   */
  private get showcases(): CommonShowGrpUtil {
    return CommonShowGrpUtil.ins(this.activityId);
  }

  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.descLabel, () => openPanel(Panel_SysDescScrollerUI, { key: DAILY_RECHARGE_DESC }));
    this.bindPanel(this.selectRewardBtn, Panel_DailyRechargeSelectRewardUI);
    this.showcases.initShowGrp(this.showScroller, this.preBtn, this.nextBtn);
  }
  protected override regDots(): void {
    this.regDot(Badge.DailyRechargeSelectDraw, this.selectRewardBtn);
  }
  override update(dt: number): void {
    super.update(dt);
    // Exhibits are shown just for a chosen line, so before the choice there is nothing to advance.
    if (RechargeMgr.ins().isConfire()) this.showcases.delayUpdate(dt);
  }
  protected override refresh(): void {
    super.refresh();
    const chosen = RechargeMgr.ins().isConfire();
    this.rewardScroller.visible = chosen;
    this.selectGrp.visible = !chosen;
    // The stored choice is a reward type, while the showcase goes by the row id of the line.
    // getTypeIdByType() translates between them and gives 0 if no line on offer has that type.
    const exhibits = chosen ? this.showcases.getShowListDatas(SubDailyRechargeCfg.ins().getTypeIdByType(this.activityId)) : [];
    // A chosen line without exhibits hides the group and its stand together, while the list of
    // rewards stays visible.
    this.showGrp.visible = this.dizuoImg.visible = exhibits.length > 0;
    if (exhibits.length > 0) this.showcases.refreshShowScroller(exhibits);
  }
}
