import { SN } from '../../boot/SN';
import type { GoalLine } from '../../common/claim/GoalLine';
import { underline } from '../../common/uiTouch';
import * as Net from '../../ids/netMessages';
import type { Label } from '../../platform/ui/controls';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { ClaimTab } from '../base/ClaimTab';
import { continuousRecharge } from './continuousRecharge';
import { ContinuousRechargeItem_IR } from './ContinuousRechargeItem_IR';
import { KaifuActivityMgr } from './KaifuActivityMgr';

export class SubContinuousRechargeUI extends ClaimTab {
  declare goRechargeLabel: Label;
  declare totalRechargeLabel: Label;
  protected readonly line: GoalLine = continuousRecharge;
  protected override readonly redrawsOn: readonly number[] = [
    Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
    Net.NetMsg_RECHARGE_RechargeRmbNty,
    Net.NetMsg_KAIFUACTIVITY_onKaifuActivityGiftNty,
  ];

  protected override getSkinName(): string {
    return 'subContinuousRechargeUISkin';
  }
  protected override getItemIR(): new () => ContinuousRechargeItem_IR {
    return ContinuousRechargeItem_IR;
  }
  protected get activityId(): number {
    return this.data.activityId;
  }
  protected override initCommon(): void {
    super.initCommon();
    underline(this.goRechargeLabel);
    this.bindTap(this.goRechargeLabel, VipUtil.openRechargeUI);
  }
  protected override refresh(): void {
    super.refresh();
    this.refreshRechargeLabel();
  }
  protected refreshRechargeLabel(): void {
    this.totalRechargeLabel.text = KaifuActivityMgr.ins().getContinuousRmb() + SN.GS('yuan');
  }
}
