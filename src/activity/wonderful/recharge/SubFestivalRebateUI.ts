/*
 * Lists gifts for gold that is spent and shows the total spent so far. ClaimTab works from the
 * festivalRebate line, while this tab adds skins, the messages that redraw it and the total. The
 * total is the same WonderfulActivityMgr value that decides whether a gift is reached.
 */
import { SN } from '../../../boot/SN';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { toCountDownTimeStr_Detail } from '../../../common/timeTexts';
import { Activity_WonderfulFestivalRebate } from '../../../ids/activities';
import { NetMsg_WONDERFUL_onFestivalRebate, NetMsg_WONDERFUL_onFestivalRebateNty } from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import { ClaimTab } from '../../base/ClaimTab';
import { WonderfulActivityMgr } from '../WonderfulActivityMgr';
import { festivalRebate } from './rechargeLines';

export class FestivalRebateItem_IR extends ClaimRow_IR {
  declare rechargeCountLabel: Label;
  declare descLabel?: undefined;
  /**
   * These rows have no separate button for a goal that is not reached yet; the `below` step of
   * festivalRebate sends the same request as a claim.
   */
  declare goBtn?: undefined;
  protected override readonly opensPacks = true;
  protected override get goalLabel(): Label {
    return this.rechargeCountLabel;
  }
}

/** Gifts for spending gold. */
export class SubFestivalRebateUI extends ClaimTab {
  declare totalConsumeLabel: Label;
  protected readonly activityId = Activity_WonderfulFestivalRebate;
  protected readonly line = festivalRebate;
  protected override readonly redrawsOn = [NetMsg_WONDERFUL_onFestivalRebate, NetMsg_WONDERFUL_onFestivalRebateNty];

  protected override getSkinName(): string {
    return 'subFestivalRebateUISkin';
  }
  protected override getItemIR(): new () => FestivalRebateItem_IR {
    return FestivalRebateItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'festivalRebate_item';
  }
  protected override getTimeText(seconds: number): string {
    return toCountDownTimeStr_Detail(Math.floor(seconds));
  }
  protected override refresh(): void {
    super.refresh();
    // Written on each redraw along with the rows, so that the total does not lag behind their
    // states after a notice.
    this.totalConsumeLabel.text = WonderfulActivityMgr.ins().getFestivalCsmGold() + SN.GS('gold');
  }
}
