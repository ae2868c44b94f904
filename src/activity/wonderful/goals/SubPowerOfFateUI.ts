/*
 * Lists goals of fighting capacity with their rewards. The rows come from the shared line
 * powerOfFate, and the arrival of the mingge power message redraws them.
 */
import { Activity_WonderfulPowerOfFate } from '../../../ids/activities';
import { NetMsg_POWEROFFATE_onMinggePowerNty } from '../../../ids/netMessages';
import { ClaimTab } from '../../base/ClaimTab';
import { UpRow_IR } from '../../kaifu/rank/GoalPages';
import { powerOfFate } from './goalLines';

export class PowerOfFateItem_IR extends UpRow_IR {}

/** For what the mingge gains in fighting capacity. */
export class SubPowerOfFateUI extends ClaimTab {
  protected readonly line = powerOfFate;
  protected override readonly redrawsOn = [NetMsg_POWEROFFATE_onMinggePowerNty];

  protected get activityId(): number {
    // An id in the tab's data goes first. With || an id of 0 falls back to the constant as well.
    return this.data?.activityId || Activity_WonderfulPowerOfFate;
  }
  protected override getSkinName(): string {
    return 'subPowerOfFateUISkin';
  }
  protected override getItemIR(): new () => PowerOfFateItem_IR {
    return PowerOfFateItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'common_reward_item';
  }
}
