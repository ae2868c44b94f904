/*
 * Shows the rewards for recharging during the activity as rows that can be claimed. The tab mostly
 * supplies settings to RechargeTab: the accumulateCharge line gives ids, states and claims, and
 * WonderfulActivityMgr gives the amount recharged. That same amount decides the row states, so the
 * total and the rows agree.
 */
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { toCountDownTimeStr_Detail } from '../../../common/timeTexts';
import { Activity_WonderfulAccumulateCharge } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { RechargeTab } from '../../kaifu/RechargeTab';
import { WonderfulActivityMgr } from '../WonderfulActivityMgr';
import { accumulateCharge } from './rechargeLines';

export class AccumulateChargeItem_IR extends ClaimRow_IR {
  declare rechargeCountLabel: Label;
  declare descLabel?: undefined;
  /**
   * descLabel is declared as undefined for this row, so the goal text needs this other label to go
   * to.
   */
  protected override get goalLabel(): Label {
    return this.rechargeCountLabel;
  }
}

export class SubAccumulateChargeUI extends RechargeTab {
  protected readonly activityId = Activity_WonderfulAccumulateCharge;
  protected readonly line = accumulateCharge;
  /**
   * The first is the message that accumulateCharge claims with, so a claim redraws the tab just as
   * the two notices do.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_WONDERFUL_onAccuRechargeRwd,
    Net.NetMsg_WONDERFUL_onAccuRechargeNty,
    Net.NetMsg_RECHARGE_RechargeRmbNty,
  ];

  protected override getSkinName(): string {
    return 'subAccumulateChargeUISkin';
  }
  protected override getItemIR(): new () => AccumulateChargeItem_IR {
    return AccumulateChargeItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'accumulateCharge_item';
  }
  protected override getTimeText(seconds: number): string {
    return toCountDownTimeStr_Detail(Math.floor(seconds));
  }
  protected getRecharged(): number {
    return WonderfulActivityMgr.ins().getAccumulateRmb();
  }
}
