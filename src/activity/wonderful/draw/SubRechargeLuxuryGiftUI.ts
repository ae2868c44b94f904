/*
 * Adds a recharge activity to the shared wheel of WheelBaseUI. The base class gets its prizes from
 * places and its rules from openRules, while drawOnce decides whether a turn may begin and hands
 * it to turn. Notifications go to the playback, and refresh then reads the recharged amount and
 * the remaining draws again and rebuilds the reward rows. The countdown is started once at set-up
 * and is not part of refresh.
 */
import { SN } from '../../../boot/SN';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { type ClaimEntry, claimRows } from '../../../common/claim/GoalLine';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { DrawCost_Chance } from '../../../ids/drawCosts';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_ACTIVITY_onTreasureNty } from '../../../ids/netMessages';
import { Panel_SysDescUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { type Place, WheelBaseUI } from '../../base/draw/WheelBaseUI';
import { TreasureMgr } from '../../base/treasure/TreasureMgr';
import { luxuryDraws, luxuryRewards } from './luxuryGift';
import { SubRechargeLuxuryGiftCfg } from './SubRechargeLuxuryGiftCfg';

/** A wheel that recharging turns, and below it rewards for amounts, at a festival too. */
export class SubRechargeLuxuryGiftUI extends WheelBaseUI<TabData> {
  readonly pskinName = 'subRechargeLuxuryGiftUISkin';
  declare timeTickLabel: Label;
  declare treasureBtn: Button;
  declare goRechargeBtn: Button;
  declare leftCountLabel: Label;
  declare rechargeLabel: Label;
  /** The amount that earns the next draws. */
  declare nextLabel: Label;
  declare rewardScroller: Scroller;
  /**
   * Must stay above line: fields are initialised in the order in which they are written, and line
   * already needs the id.
   */
  readonly activityId = this.data.activityId;
  private readonly line = luxuryRewards(this.activityId);
  private readonly rows = new ArrayCollection<ClaimEntry>();

  private get plan(): number {
    return act(this.activityId).plan();
  }
  protected override get places(): Place[] {
    const slots = SubRechargeLuxuryGiftCfg.ins().getAllPreviewRewardInfo(this.plan);
    // Runs over the cells and not the slots, so each cell gets an entry. Slots come sorted by
    // position; with eight cells and seven slots the last cell gets an empty reward and no light,
    // and surplus slots are left out.
    return this.cells.map((_cell, i) => ({ reward: slots[i]?.data ?? [], light: slots[i]?.reward_effect ? 1 : 0 }));
  }
  protected override get asksFirst(): boolean {
    return true;
  }
  protected override openRules(): void {
    openPanel(Panel_SysDescUI, { key: SubRechargeLuxuryGiftCfg.ins().getDescKey(this.plan) });
  }

  protected override initCommon(): void {
    super.initCommon();
    const layout = new HorizontalLayout({ gap: 6 });
    this.bindList(this.rewardScroller, { dp: this.rows, ir: ClaimRow_IR, irsn: 'claimCardSkin', layout });
    this.bindTap(this.treasureBtn, () => this.drawOnce());
    // Handed over as a bare function, so it has to work without VipUtil as its receiver.
    this.bindTap(this.goRechargeBtn, VipUtil.openRechargeUI);
    this.countdown(
      this.timeTickLabel,
      () => act(this.activityId).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    // Both messages lead to a redraw through the playback and not straight to refresh, so that it
    // is the playback that decides when the new state is drawn.
    for (const id of [NetMsg_ACTIVITY_onTreasureNty, NetMsg_ACTIVITY_ActivityGet]) this.addNetMsgHdlr(id, () => this.playback.redraw());
  }
  protected override refresh(): void {
    const recharged = TreasureMgr.ins().getExtraParam(this.activityId);
    const next = SubRechargeLuxuryGiftCfg.ins().getNextRechargeRMB(this.plan, recharged);
    // A negative number of draws is shown as 0.
    this.leftCountLabel.text = String(Math.max(luxuryDraws(this.activityId), 0));
    this.rechargeLabel.text = recharged + SN.GS('yuan');
    // With steps at 100 and 300, a recharged 120 shows 300 as the next amount. At 300 no higher
    // step is left, the lookup gives 0 and the label stays empty.
    this.nextLabel.text = next ? next + SN.GS('yuan') : '';
    this.rows.replaceAll(claimRows(this.line));
  }
  private drawOnce(): void {
    // While the base class holds its lock a tap is dropped without a message, before the draws are
    // even counted.
    if (this.treasureLock) return;
    if (luxuryDraws(this.activityId) > 0) this.turn(DrawCost_Chance, 1);
    else SN.AMTK('at_count_not_enough');
  }
}
