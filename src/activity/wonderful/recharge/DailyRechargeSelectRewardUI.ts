/*
 * Lets the player look at the reward lines of the daily recharge, up to four, and settle on one.
 * Ticking a box changes just the local rewardType and redraws the boxes and the list of rewards.
 * The choice goes to the server when the confirm button is tapped, and the callback of that
 * request closes the panel. Closing it in another way drops the local choice.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { ClaimEntry } from '../../../common/claim/GoalLine';
import { show } from '../../../common/item/cellParts';
import { Panel_SysDescScrollerUI } from '../../../ids/panels';
import { Sound_BtnTap } from '../../../ids/sounds';
import { NetMsg_Recharge_Dailrecharge_select } from '../../../ids/netMessages';
import { Ev_Change } from '../../../platform/events';
import { ArrayCollection, type Button, type CheckBox, type Parts, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { RechargeMgr } from '../../../shop/recharge/RechargeMgr';
import { act } from '../../base/act';
import { BaseRechargeItem_IR } from '../../base/BaseRechargeItem_IR';
import { leaveWith } from '../../base/leaveWith';
import { dailyRecharge, dailyRechargeActivity } from './rechargeLines';
import { SubDailyRechargeCfg } from './SubDailyRechargeCfg';
import { DAILY_RECHARGE_DESC } from './SubDailyRechargeUI';

/** A reward to look at. */
export class DailyRechargeSelectRewardItem_IR extends BaseRechargeItem_IR {
  protected override refresh(): void {
    super.refresh();
    // Has to follow super.refresh(), since the base row may show these parts for claiming, and
    // here the rewards are just for looking at.
    show(false, this.drawBtn, this.notDrawBtn, this.goBtn, this.hasDrawImg, this.dotImg);
  }
}

/** Which line of rewards today's recharges bring. */
export class DailyRechargeSelectRewardUI extends PanelUILayer {
  declare checkBoxList: Parts<CheckBox, 4>;
  declare rewardScroller: Scroller;
  declare closeBtn: Button;
  declare returnBtn?: Button;
  declare confirmBtn: Button;
  protected override readonly descKey = DAILY_RECHARGE_DESC;
  protected override readonly descPanel = Panel_SysDescScrollerUI;
  protected override readonly descSound = Sound_BtnTap;
  private readonly activityId = dailyRechargeActivity();
  private readonly rows = new ArrayCollection<ClaimEntry>();
  /**
   * Starts from the stored choice and then follows the ticks. It holds a reward type, not the id
   * of a row in the table of lines.
   */
  private rewardType = RechargeMgr.ins().getDailyRechargeRewardType();

  get pskinName(): string {
    return 'DailyRechargeSelectRewardUISkin';
  }
  protected override initCommon(): void {
    leaveWith(this, act(this.activityId));
    this.bindTap(this.closeBtn, () => this.close());
    this.bindTap(this.returnBtn, () => this.close());
    this.bindTap(this.confirmBtn, () =>
      this.requestOnce(NetMsg_Recharge_Dailrecharge_select, { rewardType: this.rewardType }, () => this.close(), 'choice'),
    );
    this.bindList(this.rewardScroller, {
      dp: this.rows,
      ir: DailyRechargeSelectRewardItem_IR,
      irsn: 'target_act_item',
      layout: new VerticalLayout({ gap: 6 }),
    });
    // Box i stands for the line at position i of `offered`, the same pairing that
    // refreshCheckBoxes() uses. Both must keep the same order, or a tick would choose another line
    // than its label says.
    this.checkBoxList.forEach((box, i) => {
      box.on(Ev_Change, () => {
        this.rewardType = SubDailyRechargeCfg.ins().getRewardType(this.offered[i]!);
        // The redraw sets `selected` on the shown boxes from rewardType. They thus act like radio
        // buttons: ticking one clears the others, and unticking the chosen one ticks it again.
        this.refresh();
      });
    });
  }
  /** The lines that can be chosen by now. */
  private get offered(): readonly number[] {
    return SubDailyRechargeCfg.ins().getAllRewradTypeIdByPlan(this.activityId);
  }
  protected override refresh(): void {
    this.refreshCheckBoxes();
    this.confirmBtn.enabled = this.rewardType > 0; // nothing is chosen for whoever sees this for the first time
    // A rewardType of 0 makes the config fall back to the stored choice; if that is 0 too, just
    // targets of type 0 are listed.
    const ids = SubDailyRechargeCfg.ins().getAllTargetIdsByPlan(this.activityId, this.rewardType);
    this.rows.replaceAll(ids.map((id) => ({ line: dailyRecharge, id })));
  }
  private refreshCheckBoxes(): void {
    const cfg = SubDailyRechargeCfg.ins();
    const { offered } = this;
    this.checkBoxList.forEach((box, i) => {
      // With two lines on offer, boxes 0 and 1 get a line, while 2 and 3 get undefined and are
      // hidden.
      const line = offered[i];
      show(line !== undefined, box);
      if (line === undefined) return;
      box.label = cfg.getRewardDesc(line);
      box.selected = cfg.getRewardType(line) === this.rewardType;
    });
  }
}
