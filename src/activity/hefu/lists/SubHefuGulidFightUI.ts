/*
 * Shows the guild war rewards as a goal page whose rows word their button and count by the state
 * of the line. A redraw follows either a claim's answer or a new guild war notice.
 */
import { SN } from '../../../boot/SN';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { Activity_HefuGuildFight } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_HEFUACTIVITY_onHefuGuildWarNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { HefuGoalPage } from '../HefuGoalPage';
import { hefuGuildFight } from './hefuLines';

/** The button says what is missing as long as the reward is not earned. */
export class HefuGuildFightItem_IR extends ClaimRow_IR {
  declare canRewardLabel: Label;

  /**
   * The shared drawing runs first, so that the texts set here are the ones that stay.
   */
  protected override refresh(): void {
    super.refresh();
    const isReady = this.data.line.state(this.data.id) === 'ready';
    this.drawBtn.label = SN.GS(isReady ? 'n_btntxt_lingqu' : 'flyup_not_reach');
    // Number turns the flag into the count: 1 for a reward that is ready, 0 for one that is locked
    // or taken.
    this.canRewardLabel.text = SN.GS('can_get_reward_times') + Number(isReady);
  }
}

/** Rewards for the guild war. */
export class SubHefuGulidFightUI extends HefuGoalPage {
  protected readonly look = { skin: 'subHefuGuildFightUISkin', row: HefuGuildFightItem_IR, rowSkin: 'hefuGuildFight_item' };
  protected readonly activityId = this.data?.activityId || Activity_HefuGuildFight;
  protected readonly line = hefuGuildFight;
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_ActivityGet, NetMsg_HEFUACTIVITY_onHefuGuildWarNty];
}
