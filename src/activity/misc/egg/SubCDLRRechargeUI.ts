/*
 * Supplies the activity-specific parts of a SingleRechargeTab: the activity id, the reward line,
 * the redraw messages and the two skins. The base class does the drawing and takes the ids, prices
 * and counts of the rows from eggRecharges.
 */
import { SN } from '../../../boot/SN';
import { Activity_KaifuCDLRRecharge } from '../../../ids/activities';
import { NetMsg_CDLR_onCDLRRechargeNty, NetMsg_RECHARGE_RechargeRmbNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { SingleRechargeRow_IR, SingleRechargeTab } from '../../base/SingleRechargeTab';
import { eggRecharges } from './eggLines';

export class SubCDLRRechargeItem_IR extends SingleRechargeRow_IR {}

/** Rewards for single payments: here come the hammers from. */
export class SubCDLRRechargeUI extends SingleRechargeTab {
  declare bottomLabel: Label;
  protected readonly activityId = Activity_KaifuCDLRRecharge;
  protected readonly line = eggRecharges;
  /**
   * Both a payment and the activity's own notice can change the counts in a row, so either one
   * redraws the tab.
   */
  protected override readonly redrawsOn = [NetMsg_RECHARGE_RechargeRmbNty, NetMsg_CDLR_onCDLRRechargeNty];

  protected override getSkinName(): string {
    return 'subCDLRRechargeUISkin';
  }
  protected override getItemIR(): new () => SubCDLRRechargeItem_IR {
    return SubCDLRRechargeItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'qixi_singlerecharge_item';
  }
  protected override initCommon(): void {
    super.initCommon();
    // Set once at setup, as the text depends on no server data.
    this.bottomLabel.htmlText = SN.GS('festival_singlerecharge_intro');
  }
}
