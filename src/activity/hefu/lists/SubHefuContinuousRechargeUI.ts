/*
 * Shows the rewards for recharging on successive days, with today's amount and a link to the
 * recharge page. HefuScorePage runs the list from the fields set here, and the overrides add the
 * link, the amount and the wording of the time left. Each of them that extends a step of the base
 * calls it first.
 */
import { SN } from '../../../boot/SN';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { toCountDownTimeStr_Detail } from '../../../common/timeTexts';
import { Activity_HefuContinuousRecharge } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { RechargeMgr } from '../../../shop/recharge/RechargeMgr';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { HefuScorePage } from '../HefuGoalPage';
import { hefuContinuousRecharge } from './hefuLines';

export class HefuContinuousRechargeItem_IR extends ClaimRow_IR {}

/** Rewards for days in a row with a recharge. */
export class SubHefuContinuousRechargeUI extends HefuScorePage {
  declare goRechargeLabel: Label;
  /** What was recharged today. */
  declare rmbLabel: Label;
  protected readonly look = {
    skin: 'subHefuContinuousRechargeUISkin',
    row: HefuContinuousRechargeItem_IR,
    rowSkin: 'hefu_continuousrecharge_item01',
  };
  protected readonly activityId = Activity_HefuContinuousRecharge;
  protected readonly line = hefuContinuousRecharge;
  protected readonly rulesKey = 'hefu_continuous_recharge_desc';
  /**
   * The recharge message is listed for the sake of today's amount, which would otherwise stay at
   * its old value while the page is open.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_ACTIVITY_ActivityGet,
    Net.NetMsg_HEFUACTIVITY_onHefuContinuousRechargeNty,
    Net.NetMsg_RECHARGE_RechargeRmbNty,
  ];

  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.goRechargeLabel, VipUtil.openRechargeUI, false);
  }
  protected override refresh(): void {
    super.refresh();
    // The amount is a number and joins the unit as text, so 68 is followed directly by the word
    // for yuan.
    this.rmbLabel.text = RechargeMgr.ins().getDailyRmb() + SN.GS('yuan');
  }
  protected override getTimeText(seconds: number): string {
    // Fractions are cut off before formatting: 59.9 seconds count as 59.
    return toCountDownTimeStr_Detail(Math.floor(seconds));
  }
}
