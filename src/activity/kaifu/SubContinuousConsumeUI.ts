/*
 * Lists rewards for spending gold on several days in a row, as a page and as a panel that differs
 * from it in the skin alone. The claim tab takes its rows from the goal line, while this class
 * adds the gold figure on each refresh. The place of the help text is settled once, during set-up.
 */
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { Activity_KaifuContinuousConsume } from '../../ids/activities';
import * as Net from '../../ids/netMessages';
import type { Label } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import type { TabData } from '../base/activityTabs';
import { ClaimTab } from '../base/ClaimTab';
import { KaifuActivityMgr } from '../base/KaifuActivityMgr';
import { continuousConsume } from './continuousConsume';
import { StreakRow_IR } from './StreakRow_IR';

/** Where the line of help stands under all plans but the first. */
const TIP_OF_LATER_PLANS = { x: 73, y: 732, width: 450 };

/** A number of days in a row. */
export class ContinuousConsumeItem_IR extends StreakRow_IR {}

export class SubContinuousConsumeUI extends ClaimTab<TabData | void> {
  declare bgComp?: BgComp;
  declare tipLabel?: Label;
  /** Gold that was spent today. */
  declare consumeGoldLabel: Label;
  protected readonly activityId = Activity_KaifuContinuousConsume;
  protected readonly line = continuousConsume;
  protected override readonly redrawsOn = [Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet, Net.NetMsg_KAIFUACTIVITY_onKaifuContinConsumeNty];

  protected override getSkinName(): string {
    return 'subContinuousConsumeUISkin';
  }
  protected override getItemIR(): new () => ContinuousConsumeItem_IR {
    return ContinuousConsumeItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'continuousconsume_item01';
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    // The label is optional, so it is tested before the plan. Plan 1 leaves it where the skin put
    // it; plan 2, for instance, moves it to x 73, y 732 with a width of 450. The plan is not asked
    // again on a refresh.
    if (this.tipLabel && this.activity.plan() !== 1) withProps(this.tipLabel, TIP_OF_LATER_PLANS);
  }
  protected override refresh(): void {
    super.refresh();
    this.consumeGoldLabel.text = KaifuActivityMgr.ins().getConsumeGold() + SN.GS('gold');
  }
}

/** The same as a panel of its own. */
export class MContinuousConsumeUI extends SubContinuousConsumeUI {
  protected override getSkinName(): string {
    return 'mContinuousConsumeUISkin';
  }
}
