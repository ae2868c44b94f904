/*
 * Lists the recharge rewards of the fishing and the sum paid so far. ClaimTab draws the rows from
 * fishRecharge; this class adds the skins, the frame, the total and an end time taken from the
 * fishing itself.
 */
import type { BgComp } from '../../../boot/ui/BgComp';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { NetMsg_FISHACTIVITY_onFishingActivityPersonalNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { ClaimTab } from '../../base/ClaimTab';
import { FishMgr } from './FishMgr';
import { fishRecharge } from './fishRecharge';
import { FishUtil } from './FishUtil';

export class FishActivityRechItem_IR extends ClaimRow_IR {}

export class FishActivityRechUI extends ClaimTab<void> {
  declare bgComp: BgComp;
  declare totalLabel: Label;
  /** The fishing itself says whether it runs, not the list of activities. */
  protected readonly activityId = 0;
  protected readonly line = fishRecharge;
  /**
   * The player's own fishing data comes with this notice, so rows and total are redrawn together.
   */
  protected override readonly redrawsOn = [NetMsg_FISHACTIVITY_onFishingActivityPersonalNty];

  protected override getSkinName(): string {
    return 'fishActivityRechUISkin';
  }
  protected override getItemIR(): new () => FishActivityRechItem_IR {
    return FishActivityRechItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'fish_activity_rech_item';
  }
  /**
   * With activity id 0 there is no activity to take an end time from; the tab closes with the
   * ranking instead.
   */
  protected override endTime(): number {
    return FishUtil.getRankEndTime();
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
  }
  protected override refresh(): void {
    // The base class redraws the rows; the total is not part of them and has to be set on each
    // refresh as well.
    super.refresh();
    this.totalLabel.text = String(FishMgr.ins().getRmb());
  }
}
