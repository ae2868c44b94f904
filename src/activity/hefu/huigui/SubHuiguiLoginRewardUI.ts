import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import type { GoalLine } from '../../../common/claim/GoalLine';
import { NetMsg_HUIGUIACTIVITY_onHuiguiTotalLoginNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { ClaimTab } from '../../base/ClaimTab';
import { huiguiLogin } from './huiguiLines';

/** A reward of the player's return: what it asks for, up to four items, and its button. */
export class HuiguiRewardRow_IR extends ClaimRow_IR {
  declare gradingLabel: Label;
  declare descLabel?: undefined;
  declare goBtn?: undefined;
  declare rewardScroller?: undefined;
  protected override get goalLabel(): Label {
    return this.gradingLabel;
  }
}
export class HuiguiLoginRewardItem_IR extends HuiguiRewardRow_IR {}

/** Rewards for the days on which the player logs in again. */
export class SubHuiguiLoginRewardUI extends ClaimTab {
  protected readonly line: GoalLine = huiguiLogin;
  protected override readonly redrawsOn: readonly number[] = [NetMsg_HUIGUIACTIVITY_onHuiguiTotalLoginNty];

  protected get activityId(): number {
    return this.data.activityId;
  }
  protected override getSkinName(): string {
    return 'subHuiguiLoginRewardUISkin';
  }
  protected override getItemIR(): new () => HuiguiRewardRow_IR {
    return HuiguiLoginRewardItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'common_reward_item';
  }
}
