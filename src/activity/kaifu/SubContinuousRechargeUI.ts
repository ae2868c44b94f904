/*
 * Lists rewards for recharging on several days in a row, as a page and as a panel. Both share the
 * goal line, the rows and the messages that call for a redraw; they differ in the skin and in the
 * amount they report. That amount goes through getRecharged to the base class, which writes it
 * with the word for yuan.
 */
import { Activity_KaifuContinuousRecharge } from '../../ids/activities';
import * as Net from '../../ids/netMessages';
import { RechargeMgr } from '../../shop/recharge/RechargeMgr';
import { KaifuActivityMgr } from '../base/KaifuActivityMgr';
import { continuousRecharge } from './continuousRecharge';
import { ContinuousRechargeItem_IR } from './ContinuousRechargeItem_IR';
import { RechargeTab } from './RechargeTab';

export class SubContinuousRechargeUI extends RechargeTab {
  protected readonly activityId = Activity_KaifuContinuousRecharge;
  protected readonly line = continuousRecharge;
  protected override readonly redrawsOn = [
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
  protected override getItemSkinName(): string {
    return 'continuousrecharge_item01';
  }
  protected getRecharged(): number {
    return KaifuActivityMgr.ins().getContinuousRmb();
  }
}

/** The same as a panel of its own; it shows what was recharged today. */
export class MContinuousRechargeUI extends SubContinuousRechargeUI {
  protected override getSkinName(): string {
    return 'mContinuousRechargeUISkin';
  }
  /**
   * Only the figure at the top changes here. The rows still follow the streak from
   * continuousRecharge, so this amount has no say in which rewards are reached.
   */
  protected override getRecharged(): number {
    return RechargeMgr.ins().getDailyRmb();
  }
}
