/*
 * Shows the carnival's rewards through ClaimTab, which gets the activity, the carnival line and
 * the skins from here. What this class adds is the player's points, redrawn after the base
 * refresh.
 */
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_ACTIVITY_onGuoqingKuanhuanNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import type { TabData } from '../../base/activityTabs';
import { ClaimTab } from '../../base/ClaimTab';
import { NationalDayCarnivalMgr } from './NationalDayCarnivalMgr';
import { carnival } from './nationalLines';

/** The carnival of the national day. */
export class SubNationalDayCarnivalUI extends ClaimTab<TabData | void> {
  declare pointLabel: Label;
  /**
   * Without an id in the data, or with 0, the manager's getActivityId picks among the carnivals.
   */
  protected readonly activityId = this.data?.activityId || NationalDayCarnivalMgr.ins().getActivityId();
  protected readonly line = carnival;
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_ActivityGet, NetMsg_ACTIVITY_onGuoqingKuanhuanNty];

  protected override getSkinName(): string {
    return 'subNationalDayCarnivalUISkin';
  }
  protected override getItemSkinName(): string {
    return 'nationalDayCarnival_item';
  }
  protected override refresh(): void {
    super.refresh();
    this.pointLabel.text = String(NationalDayCarnivalMgr.ins().getHighPoint());
  }
}
