/*
 * Shows the rewards for spending on several days in a row, with today's gold beside them. Both the
 * label and the rows' progress come from `FestivalContinueConsumeMgr`.
 */
import { fillMarkup } from '../../../common/fillMarkup';
import { SN } from '../../../boot/SN';
import { Activity_FestivalContinueConsume } from '../../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_Festival_ContinueConsume } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { FestivalClaimTab, FestivalRow_IR } from '../FestivalClaimTab';
import { festivalContinueConsume } from './consumeLines';
import { FestivalContinueConsumeMgr } from './FestivalContinueConsumeMgr';

/**
 * Needs no progress label of its own, since `festivalContinueConsume` appends the progress to the
 * row's text.
 */
export class FestivalContinueConsumeItem_IR extends FestivalRow_IR {}

/** Rewards for spending gold on several days of a festival in a row. */
export class SubFestivalContinueConsumeUI extends FestivalClaimTab {
  /** Gold that was spent today. */
  declare goldLabel: Label;
  protected readonly festivalId = Activity_FestivalContinueConsume;
  protected readonly line = festivalContinueConsume(this.activityId);
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_ActivityGet, NetMsg_Festival_ContinueConsume];

  protected override getItemIR(): new () => FestivalContinueConsumeItem_IR {
    return FestivalContinueConsumeItem_IR;
  }
  protected override refresh(): void {
    super.refresh();
    // This is today's gold, whereas the rows count the longest run of days, so the label can
    // change while the rows' progress stays the same.
    const gold = FestivalContinueConsumeMgr.ins().getTodayGold(this.activityId);
    this.goldLabel.htmlText = fillMarkup(SN.GS('festival_continueconsume_gold'), [gold]);
  }
}
