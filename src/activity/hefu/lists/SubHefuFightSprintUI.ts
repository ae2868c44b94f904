/*
 * Binds the shared goal page to the fight sprint: this class supplies the skin, the row class and
 * the messages that cause a redraw, while the hefuFightSprint line supplies ids, states, rewards
 * and texts.
 */
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { Activity_HefuFightSprint } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_HEFUACTIVITY_onHefuFightingSprintNty } from '../../../ids/netMessages';
import { HefuGoalPage } from '../HefuGoalPage';
import { hefuFightSprint } from './hefuLines';

export class HefuFightSprintItem_IR extends ClaimRow_IR {}

/** Rewards for fighting capacity that is gained. */
export class SubHefuFightSprintUI extends HefuGoalPage {
  protected readonly look = { skin: 'subHefuFightSprintUISkin', row: HefuFightSprintItem_IR, rowSkin: 'hefu_fightsprint_item01' };
  protected readonly activityId = Activity_HefuFightSprint;
  protected readonly line = hefuFightSprint;
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_ActivityGet, NetMsg_HEFUACTIVITY_onHefuFightingSprintNty];
}
