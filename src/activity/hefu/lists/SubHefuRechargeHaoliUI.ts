/*
 * Shows the spending rewards as a goal page and adds the total spent so far, which the shared page
 * does not know. The total and the row states both come from HefuActivityMgr, so one redraw brings
 * them up to date together.
 */
import { SN } from '../../../boot/SN';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { Activity_HefuRechargeHaoli } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_HEFUACTIVITY_onHefuConsumeGiftNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { HefuActivityMgr } from '../HefuActivityMgr';
import { HefuGoalPage } from '../HefuGoalPage';
import { hefuRechargeHaoli } from './hefuLines';

export class HefuRechargeHaoliItem_IR extends ClaimRow_IR {}

/** Rewards for gold that is spent. */
export class SubHefuRechargeHaoliUI extends HefuGoalPage {
  declare consumeLabel: Label;
  protected readonly look = { skin: 'subHefuRechargeHaoliUISkin', row: HefuRechargeHaoliItem_IR, rowSkin: 'hefu_continuousrecharge_item01' };
  protected readonly activityId = Activity_HefuRechargeHaoli;
  protected readonly line = hefuRechargeHaoli;
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_ActivityGet, NetMsg_HEFUACTIVITY_onHefuConsumeGiftNty];

  protected override refresh(): void {
    super.refresh();
    // The number stands first and becomes text through the +, so 10 gold gives "10" followed by
    // the word for gold.
    this.consumeLabel.text = HefuActivityMgr.ins().getConsumeGiftGold() + SN.GS('gold');
  }
}
