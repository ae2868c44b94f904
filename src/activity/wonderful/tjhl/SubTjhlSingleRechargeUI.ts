/*
 * Lists rewards for single payments. The page supplies the activity, the line, the skins and the
 * message that redraws it; ClaimTab and TjhlRow_IR bring the behaviour, and the row class adds
 * nothing to its base.
 */
import { Activity_BgTjhlSingleRchg } from '../../../ids/activities';
import { NetMsg_ACTIVITY_onSingleRechargeNty } from '../../../ids/netMessages';
import { ClaimTab } from '../../base/ClaimTab';
import { tjhlSingleRecharge } from './tjhlLines';
import { TjhlRow_IR } from './TjhlRow_IR';

export class TjhlSingleRchgItem_IR extends TjhlRow_IR {}

/** Rewards for each payment of an amount. */
export class SubTjhlSingleRechargeUI extends ClaimTab {
  protected readonly activityId = Activity_BgTjhlSingleRchg;
  protected readonly line = tjhlSingleRecharge;
  /**
   * No request of this page announces a payment, so the list relies on this notice to redraw.
   */
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_onSingleRechargeNty];

  protected override getSkinName(): string {
    return 'subTjhlSingleRechargeUISkin';
  }
  protected override getItemIR(): new () => TjhlSingleRchgItem_IR {
    return TjhlSingleRchgItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'tjhl_single_recharge_item01';
  }
}
