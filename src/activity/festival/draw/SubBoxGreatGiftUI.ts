/*
 * Adds a row of boxes, a strip of their best prizes and a link to the full preview to the claim
 * list that ClaimTab provides. The list's entries come from boxRecharges, while the boxes and
 * prizes come from BoxGreatGiftCfg by the activity's plan. ClaimTab does its own part first in
 * both initCommon and refresh, so the overrides have to keep calling it.
 */
import type { ClaimEntry } from '../../../common/claim/GoalLine';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { sortBy } from '../../../common/lists/sortBy';
import { openPanel } from '../../../common/openPanel';
import { Activity_FestivalBoxGreatGift } from '../../../ids/activities';
import { NetMsg_BAG_onItemChange, NetMsg_FESTIVALBOXGREATGIFT_onHolidayBoxGiftNty } from '../../../ids/netMessages';
import { Panel_BoxGreatGiftRewardShowUI } from '../../../ids/panels';
import { ArrayCollection, type ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import type { TabData } from '../../base/activityTabs';
import { ClaimTab } from '../../base/ClaimTab';
import { BoxCell_IR } from './BoxCell_IR';
import { BoxGreatGiftCfg } from './BoxGreatGiftCfg';
import { BoxGreatGiftItem_IR } from './BoxGreatGiftItem_IR';
import { boxRecharges } from './boxRecharges';

/** Boxes that keys open, the best that they hold, and the recharges that bring the keys. */
export class SubBoxGreatGiftUI extends ClaimTab<TabData | void> {
  declare boxScroller: Scroller;
  declare bestScroller: Scroller;
  /** Leads to all that the boxes may hold. */
  declare previewLabel: Label;
  /**
   * The bag's message stands beside the activity's own push, so a change of items alone redraws
   * the tab too.
   */
  protected override readonly redrawsOn = [NetMsg_FESTIVALBOXGREATGIFT_onHolidayBoxGiftNty, NetMsg_BAG_onItemChange];
  private readonly boxes = new ArrayCollection<number>();

  protected override get activityId(): number {
    // An id of 0 falls back to the default activity as well, not only a missing one.
    return this.data?.activityId || Activity_FestivalBoxGreatGift;
  }
  /**
   * Built once with the panel, through the getter above, so the data must already be there at
   * construction; a later change of activity would not reach this line.
   */
  protected readonly line = boxRecharges(this.activityId);

  protected override getSkinName(): string {
    return 'subBoxGreatGiftUISkin';
  }
  protected override getItemIR(): new () => ItemRenderer<ClaimEntry> {
    return BoxGreatGiftItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'box_great_gift_item';
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindList(this.boxScroller, { dp: this.boxes, ir: BoxCell_IR, irsn: 'box_great_gift_box_item', layout: new HorizontalLayout({ gap: 8 }) });
    // The plan is read at the tap, not when the link is bound.
    this.bindLink(this.previewLabel, () =>
      openPanel(Panel_BoxGreatGiftRewardShowUI, { boxReward: BoxGreatGiftCfg.ins().getShowReward(this.activity.plan()) }),
    );
  }
  protected override refresh(): void {
    super.refresh();
    const cfg = BoxGreatGiftCfg.ins();
    const plan = this.activity.plan();
    // The order function is passed without its object, so getBoxOrder must not depend on how it is
    // called for its `this`.
    this.boxes.replaceAll(sortBy(cfg.getBoxIds(plan), cfg.getBoxOrder));
    rewardStrip(this.bestScroller, cfg.getJipinShowReward(plan), { irsn: 'reward_auxitem06', ir: RewardAuxItem_IR, gap: 8 });
  }
}
