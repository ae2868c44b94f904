/*
 * Lists the rewards for days of login. The activity is fixed, so the line is a shared one instead
 * of being built for each page as for the level goals.
 */
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { Activity_WonderfulLoginReward } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_WONDERFULACTIVITY_onWonderfulLoginRewardNty } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button } from '../../../platform/ui/controls';
import { ClaimTab } from '../../base/ClaimTab';
import { loginReward } from './goalLines';

export class LoginRewardItem_IR extends ClaimRow_IR {
  declare notBtn: Button;
  /**
   * Typed as undefined because this row has no button that leads elsewhere.
   */
  declare goBtn?: undefined;
  /**
   * Gives the base row this row's own button for its notYet state; being a getter, it reads notBtn
   * at the time of use.
   */
  protected override get notYet(): SceneNode {
    return this.notBtn;
  }
}

/** For logging in on several days. */
export class SubLoginRewardUI extends ClaimTab {
  protected readonly activityId = Activity_WonderfulLoginReward;
  protected readonly line = loginReward;
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_ActivityGet, NetMsg_WONDERFULACTIVITY_onWonderfulLoginRewardNty];

  protected override getSkinName(): string {
    return 'subLoginRewardUISkin';
  }
  protected override getItemIR(): new () => LoginRewardItem_IR {
    return LoginRewardItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'login_reward_item';
  }
}
