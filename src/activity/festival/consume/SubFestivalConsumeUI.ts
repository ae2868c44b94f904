/*
 * Shows the rewards for gold spent during a festival, with the total above the rows. Goals,
 * progress and total all rest on the gold that `ActivityMgr` holds for the activity.
 */
import { SN } from '../../../boot/SN';
import { Activity_FestivalConsume } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_ACTIVITY_onHolidayTotalConsumeNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { ActivityMgr } from '../../base/ActivityMgr';
import { FestivalClaimTab, FestivalRow_IR } from '../FestivalClaimTab';
import { type ConsumeLine, festivalConsume } from './consumeLines';

/** An amount of gold to spend. */
export class FestivalConsumeItem_IR extends FestivalRow_IR<ConsumeLine> {
  declare progressLabel: Label;

  protected override refresh(): void {
    super.refresh();
    // Set as `htmlText` because `progress` returns markup, which `text` would show as raw tags.
    this.progressLabel.htmlText = this.data.line.progress(this.data.id);
  }
}

/** Rewards for all gold that is spent during a festival. */
export class SubFestivalConsumeUI extends FestivalClaimTab {
  declare totalConsumeLabel: Label;
  protected readonly festivalId = Activity_FestivalConsume;
  /**
   * Built once, from the `activityId` at construction. The line still reads ids and gold at each
   * call, so a redraw needs no new line.
   */
  protected readonly line = festivalConsume(this.activityId);
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_ActivityGet, NetMsg_ACTIVITY_onHolidayTotalConsumeNty];

  protected override getItemIR(): new () => FestivalConsumeItem_IR {
    return FestivalConsumeItem_IR;
  }
  protected override refresh(): void {
    super.refresh();
    this.totalConsumeLabel.text = ActivityMgr.ins().getFestivalGold(this.activityId) + SN.GS('gold');
  }
}
