/*
 * Lists rewards for the total amount recharged, as a page and as a panel that differs in the skin
 * alone. The goal line supplies the rows, and the base class writes the amount that getRecharged
 * returns. The text of the time left depends on the plan of the activity.
 */
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { toCountDownTimeStr_Kaifu } from '../../common/timeTexts';
import { Activity_KaifuTotalRecharge } from '../../ids/activities';
import * as Net from '../../ids/netMessages';
import type { Label } from '../../platform/ui/controls';
import { KaifuActivityMgr } from '../base/KaifuActivityMgr';
import { RechargeTab } from './RechargeTab';
import { PLAN_OF_TOWN, totalRecharge } from './totalRecharge';

/** An amount to recharge. */
export class TotalRechargeItem_IR extends ClaimRow_IR {
  declare rechargeCountLabel: Label;
  /**
   * These two exist for the compiler only: declare creates no field at run time, and the type
   * undefined says that this row has neither a description nor a button to go elsewhere.
   */
  declare descLabel?: undefined;
  declare goBtn?: undefined;
  /**
   * The row has no descLabel, so the text of the goal is directed to the label for the amount.
   */
  protected override get goalLabel(): Label {
    return this.rechargeCountLabel;
  }
}

export class SubTotalRechargeUI extends RechargeTab {
  protected readonly activityId = Activity_KaifuTotalRecharge;
  protected readonly line = totalRecharge;
  protected override readonly redrawsOn = [
    Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
    Net.NetMsg_KAIFUACTIVITY_onKaifuActivityGiftNty,
    Net.NetMsg_RECHARGE_RechargeRmbNty,
    Net.NetMsg_KAIFUACTIVITY_onTotalRechargeNty,
  ];

  protected override getSkinName(): string {
    return 'subTotalRechargeUISkin';
  }
  protected override getItemIR(): new () => TotalRechargeItem_IR {
    return TotalRechargeItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'totalrecharge_item02';
  }
  protected getRecharged(): number {
    return KaifuActivityMgr.ins().getMTotalRchgRmb();
  }
  /**
   * The plan of the town keeps the wording of the base class, and all other plans use the kaifu
   * countdown. The plan is asked on each call, so the choice follows the activity and is not fixed
   * at set-up.
   */
  protected override getTimeText(seconds: number): string {
    return this.activity.plan() === PLAN_OF_TOWN ? super.getTimeText(seconds) : toCountDownTimeStr_Kaifu(seconds);
  }
}

/** The same as a panel of its own. */
export class MTotalRechargeUI extends SubTotalRechargeUI {
  protected override getSkinName(): string {
    return 'mTotalRechargeUISkin';
  }
}
