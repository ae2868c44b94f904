/*
 * Shows the rewards for recharging during one activity. RechargeTab does the work and takes from
 * here the activity id, the claim line, the skins, the row class and the amount recharged. The tab
 * redraws when activities or taken gifts change and when news of the recharge total arrives.
 */
import { toCountDownTimeStr_Detail } from '../../../common/timeTexts';
import { Activity_HappyTotalRecharge } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import { ActivityMgr } from '../../base/ActivityMgr';
import { RechargeTab } from '../../kaifu/RechargeTab';
import { TotalRechargeItem_IR } from '../../kaifu/SubTotalRechargeUI';
import { happyRecharge } from './happyLines';

export class HappyTotalRechargeItem_IR extends TotalRechargeItem_IR {}

export class SubHappyTotalRechargeUI extends RechargeTab {
  protected readonly activityId = Activity_HappyTotalRecharge;
  protected readonly line = happyRecharge;
  protected override readonly redrawsOn = [
    Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
    Net.NetMsg_KAIFUACTIVITY_onKaifuActivityGiftNty,
    Net.NetMsg_ACTIVITY_onKuanghuanTotalRechargeInfoNty,
  ];

  protected override getSkinName(): string {
    return 'subTotalRechargeUISkin';
  }
  protected override getItemIR(): new () => HappyTotalRechargeItem_IR {
    return HappyTotalRechargeItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'totalrecharge_item02';
  }
  protected getRecharged(): number {
    return ActivityMgr.ins().getHappyTotalRechargeRmb();
  }
  protected override refresh(): void {
    super.refresh();
    // Set after the base has drawn, so the bare amount stands whatever the base wrote into the
    // label.
    this.totalRechargeLabel.text = String(this.getRecharged());
  }
  protected override getTimeText(seconds: number): string {
    // Fractions of a second are cut off before formatting: 59.9 counts as 59.
    return toCountDownTimeStr_Detail(Math.floor(seconds));
  }
}
