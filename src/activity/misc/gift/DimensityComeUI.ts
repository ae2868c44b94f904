/*
 * Fills in the shared recharge tab for one activity, giving it the activity id, the claim line,
 * the skins, the row class and the amount recharged. The amount is read from DimensityComeMgr.
 */
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { Activity_BgDimensityCome } from '../../../ids/activities';
import { NetMsg_DIMENSITYCOME_onDimensityComeNty } from '../../../ids/netMessages';
import { RechargeTab } from '../../kaifu/RechargeTab';
import { DimensityComeMgr } from './DimensityComeMgr';
import { dimensityCome } from './giftLines';

/** An amount of money. */
export class DimensityComeItem_IR extends ClaimRow_IR {}

/** Rewards for recharging while the dimension comes down. */
export class DimensityComeUI extends RechargeTab {
  protected readonly activityId = Activity_BgDimensityCome;
  protected readonly line = dimensityCome;
  /**
   * The same push updates the total and the taken gifts, so one redraw brings both up to date.
   */
  protected override readonly redrawsOn = [NetMsg_DIMENSITYCOME_onDimensityComeNty];

  protected override getSkinName(): string {
    return 'dimensityComeUISkin';
  }
  /**
   * The row class adds nothing to ClaimRow_IR.
   */
  protected override getItemIR(): new () => DimensityComeItem_IR {
    return DimensityComeItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'dimensityCome_item01';
  }
  protected getRecharged(): number {
    return DimensityComeMgr.ins().getRmb();
  }
}
