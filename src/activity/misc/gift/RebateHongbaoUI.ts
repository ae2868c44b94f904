/*
 * Shows the red packets as a list, with today's recharge and spending beside it. RebateHongbaoUI
 * asks the manager for the gear ids of the current plan and opening day, and each row reads its
 * own gear from the config. A row's button either claims yesterday's rebate or leads to the
 * recharge panel. The state push redraws the tab, so the labels follow what the server reports.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { Activity_BgRebateHongbao, Activity_KaifuRebateHongbao } from '../../../ids/activities';
import { NetMsg_REBATEHONGBAO_onRebateHongbaoNty, NetMsg_REBATEHONGBAO_RebateHongbao } from '../../../ids/netMessages';
import type { Button, Label } from '../../../platform/ui/controls';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { act, type ActivityHandle } from '../../base/act';
import { ActivityListTab } from '../../base/ActivityListTab';
import { planOf } from '../../base/ActivityTimes';
import { RebateHongbaoCfg } from './RebateHongbaoCfg';
import { RebateHongbaoMgr } from './RebateHongbaoMgr';
import { RebateHongbaoUtil } from './RebateHongbaoUtil';

interface Gear {
  id: number;
  /** The place of the packet in the list, from 1. */
  term: number;
}
/** Gold is written in ten thousands. */
const TEN_THOUSAND = 10_000;

export class RebateHongbaoItem_IR extends PanelRow<Gear> {
  declare gearLabel: Label;
  declare descLabel: Label;
  declare costLabel: Label;
  declare rechargeLabel: Label;
  declare totalRechargeLabel: Label;
  declare rebateLabel: Label;
  declare getBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.getBtn, () => this.onGetBtnTab());
  }
  override dataChanged(): void {
    const { id, term } = this.data;
    // An id without a config row yields an empty text and zeros, so the row still draws.
    const { desc = '', cost = 0, recharge = 0, rebate = 0 } = RebateHongbaoCfg.ins().getCnf(id) ?? {};
    // The title made from the place is used only when the config has no description.
    this.gearLabel.text = desc || RebateHongbaoUtil.getGearTitle(term);
    // A cost of 50000 is written as 5, and 15000 as 1.5; costLabel below shows the full number.
    this.descLabel.text = SN.GS('gold_to_cost_to_rebate').replace('NUM', String(cost / TEN_THOUSAND));
    this.costLabel.text = String(cost);
    this.rechargeLabel.text = recharge + SN.GS('yuan');
    this.totalRechargeLabel.text = SN.GS('total_recharge_to_num_rmb').replace('NUM', String(recharge));
    this.rebateLabel.text = rebate + SN.GS('gold');
    // The label and the tap handler ask the same question, so what the button says matches what it
    // does.
    this.getBtn.label = SN.GS(RebateHongbaoMgr.ins().isCanGetReward(id) ? '领取' : '前往充值');
  }
  private onGetBtnTab(): void {
    const { id } = this.data;
    const mgr = RebateHongbaoMgr.ins();
    // Checked again at the tap, because the state may have changed since the row was drawn.
    if (!mgr.isCanGetReward(id)) return VipUtil.openRechargeUI();
    // The day sent is yesterday, the same one that isCanGetReward has just tested.
    this.requestOnce(NetMsg_REBATEHONGBAO_RebateHongbao, { day: mgr.getDay() - 1, cfgId: id });
  }
}

/** Gold that comes back for what was spent and recharged yesterday. */
export class RebateHongbaoUI extends ActivityListTab<Gear, void> {
  declare bgComp?: BgComp;
  /** What was recharged today. */
  declare rechargeLabel: Label;
  declare costLabel: Label;
  protected override readonly redrawsOn = [NetMsg_REBATEHONGBAO_onRebateHongbaoNty];

  /**
   * Derived from the handle, so the plan in getRows belongs to the activity that the handle stands
   * for.
   */
  protected get activityId(): number {
    return this.activity.id;
  }
  protected override get activity(): ActivityHandle {
    return act(Activity_BgRebateHongbao, Activity_KaifuRebateHongbao);
  }
  protected override getSkinName(): string {
    return 'rebateHongbaoUISkin';
  }
  protected getItemIR(): new () => RebateHongbaoItem_IR {
    return RebateHongbaoItem_IR;
  }
  protected getItemSkinName(): string {
    return 'rebateHongBao_item';
  }
  /**
   * The place counts from 1 within the filtered list, so the third id shown gets term 3 whatever
   * its number.
   */
  protected getRows(): Gear[] {
    return RebateHongbaoMgr.ins()
      .getIds(planOf(this.activityId))
      .map((id, i) => ({ id, term: i + 1 }));
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
  }
  protected override refresh(): void {
    super.refresh();
    // These totals are today's and count towards tomorrow's claim, whereas the rows test
    // yesterday's.
    this.rechargeLabel.text = RebateHongbaoMgr.ins().getTotalRechargeVal() + SN.GS('yuan');
    this.costLabel.text = String(RebateHongbaoMgr.ins().getTodayCostVal());
  }
}
