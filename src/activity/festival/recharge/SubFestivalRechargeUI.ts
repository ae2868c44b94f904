import { SN } from '../../../boot/SN';
import type { GoalLine } from '../../../common/claim/GoalLine';
import { getActivityOpenDateStr } from '../../../common/dateTexts';
import * as Net from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import type { TabData } from '../../base/activityTabs';
import { BaseRechargeItem_IR } from '../../base/BaseRechargeItem_IR';
import { SubBaseRechargeUI } from '../../base/SubBaseRechargeUI';
import { totalRecharges } from './totalRecharges';

export class FestivalRechargeItem_IR extends BaseRechargeItem_IR {}

/** Rewards for all that is recharged during an activity, in several hubs. */
export class SubFestivalRechargeUI extends SubBaseRechargeUI<TabData> {
  /** Before the time. */
  declare timeNameLabel: Label;
  declare timeTickLabel: Label;
  protected override readonly redrawsOn: readonly number[] = [
    Net.NetMsg_ACTIVITY_ActivityGet,
    Net.NetMsg_ACTIVITY_onHolidayTotalRechargeNty,
    Net.NetMsg_HEFUACTIVITY_onTotalReChargeNty,
    Net.NetMsg_HEFUACTIVITY_GetHefuTotalChargeAward,
    Net.NetMsg_HEFUACTIVITY_onHefuTotalRechargeNty,
  ];

  protected get activityId(): number {
    return this.data.activityId;
  }
  protected get line(): GoalLine {
    return totalRecharges[this.activityId]!.line;
  }
  protected override getSkinName(): string {
    return 'subFestivalRechargeUISkin';
  }
  protected override getItemIR(): new () => FestivalRechargeItem_IR {
    return FestivalRechargeItem_IR;
  }
  protected override getTargetRMB(): number {
    return totalRecharges[this.activityId]!.rmb();
  }
  protected override refreshTimeTick(): void {
    const { showsDates } = totalRecharges[this.activityId]!;
    this.timeNameLabel.text = `${SN.GS(showsDates ? 'common_activity_time_tick' : 'common_end_time_tick')}：`;
    if (showsDates) this.timeTickLabel.text = getActivityOpenDateStr(this.activityId);
    else super.refreshTimeTick();
  }
}
