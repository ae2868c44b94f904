/*
 * Draws one reward cell of the trail from an item and a month card mark. The shared item code
 * fills the parts, then this cell adjusts the name and the mark.
 */
import { show } from '../../../common/item/cellParts';
import type { ItemParts } from '../../../common/item/records';
import type { RewardEntry } from '../../../common/item/rewardCells';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';

export interface TrailReward {
  item: RewardEntry;
  isMonthCard: boolean;
}

/** An item, perhaps one that only holders of a month card get. */
export class FlyTrailBossRewardItem_IR extends ItemRenderer<TrailReward> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare monthCardImg: Image;

  protected override onUIComplete(): void {
    // The item is looked up when the function runs, so a cell given new data shows the right tip.
    this.iconImg.aett(() => loadCommonItemTip(this.data.item[0]));
  }
  override dataChanged(): void {
    const { item, isMonthCard } = this.data;
    initRewardItem1(this, item[0], item[1]);
    show(false, this.nameLabel);
    // Set for both values, so a reused cell loses an old mark.
    show(isMonthCard, this.monthCardImg);
  }
}
