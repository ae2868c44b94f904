/*
 * Lists goals for levels and their rewards, for the wonderful or a festival tab. The base class
 * draws the list; this one supplies the line, the skins and the messages.
 */
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { toCountDownTimeStr_Detail } from '../../../common/timeTexts';
import { Activity_WonderfulLimitTarget } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_AUX2_Upgrade, NetMsg_AUX_onUpgrade } from '../../../ids/netMessages';
import { ClaimTab } from '../../base/ClaimTab';
import { limitTarget } from './goalLines';

export class LimitTargetItem_IR extends ClaimRow_IR {}

/** Levels to be reached in time; whoever has not is led to the growth system. */
export class SubLimitTargetUI extends ClaimTab {
  /**
   * Built once, from the getter below, so data must be set by the base constructor.
   */
  protected readonly line = limitTarget(this.activityId);
  /**
   * Upgrades count too, since they can fulfil a goal while the page is open.
   */
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_ActivityGet, NetMsg_AUX_onUpgrade, NetMsg_AUX2_Upgrade];

  /**
   * A getter works during construction, when a field declared below line would still be undefined.
   */
  protected get activityId(): number {
    return this.data?.activityId || Activity_WonderfulLimitTarget;
  }
  protected override getSkinName(): string {
    return 'subLimitTargetUISkin';
  }
  protected override getItemIR(): new () => LimitTargetItem_IR {
    return LimitTargetItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'limit_target_item';
  }
  protected override getTimeText(seconds: number): string {
    return toCountDownTimeStr_Detail(Math.floor(seconds));
  }
}
