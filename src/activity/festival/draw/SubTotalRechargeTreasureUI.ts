/*
 * Fills a wheel whose draws are earned by recharging. The manager holds what the server last told
 * of the yuan recharged and the draws made; the table gives the steps that add draws. The total on
 * the label is read again with each refresh.
 */
import { SN } from '../../../boot/SN';
import { Activity_FestivalTotalRechargeTreasure } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { NetMsg_ACTIVITY_onGuoqingLeichongZhuanbanNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import type { DrawSource } from './ActiveTreasureItem_IR';
import { EarnedWheelUI } from './EarnedWheelUI';
import { TotalRechargeTreasureCfg } from './TotalRechargeTreasureCfg';
import { TotalRechargeTreasureMgr } from './TotalRechargeTreasureMgr';

/** A wheel that turns for those who recharge. */
export class SubTotalRechargeTreasureUI extends EarnedWheelUI {
  /** What was recharged in all. */
  declare rechargeLabel: Label;
  protected readonly push = NetMsg_ACTIVITY_onGuoqingLeichongZhuanbanNty;

  protected override get draws(): number {
    return TotalRechargeTreasureMgr.ins().getCount();
  }
  protected override get dotType(): number {
    return this.activityId === Activity_FestivalTotalRechargeTreasure
      ? Badge.FestivalTotalRechargeTreasureDraw
      : Badge.WonderfulTotalRechargeTreasure;
  }
  protected override get sources(): DrawSource[] {
    const recharged = TotalRechargeTreasureMgr.ins().getConsumption();
    // Pairs each step with whether it is reached. A sum equal to the step is enough, as in the
    // manager's count: a step at 98 yuan counts at 98 but not at 97.
    return TotalRechargeTreasureCfg.ins()
      .getRmbArray(act(this.activityId).plan())
      .map(([rmb, count]) => ({ text: SN.GS('total_recharge_treasure_tip').replace('PARAM1', String(rmb)), count, reached: recharged >= rmb }));
  }
  protected override refresh(): void {
    super.refresh();
    this.rechargeLabel.text = String(TotalRechargeTreasureMgr.ins().getConsumption());
  }
}
