import type { ItemCell } from '../common/item/ItemCell';
import type { RewardList } from '../common/item/records';
import { RewardItemUtil } from '../common/item/RewardItemUtil';
import { ItemRenderer } from '../platform/ui/controls';

/** A row with a few reward cells of its own; what they have no room for is not shown. */
export abstract class RewardCellsRow<T> extends ItemRenderer<T> {
  private rewards: RewardList = [];

  protected abstract get cells(): readonly ItemCell[];

  protected override onUIComplete(): void {
    this.cells.forEach((cell, i) => {
      cell.nameLabel.visible = false;
      cell.iconImg.aett(() => RewardItemUtil.showItemDetail(this.rewards, i));
    });
  }
  protected showRewards(rewards: RewardList): void {
    this.rewards = rewards;
    RewardItemUtil.initRewardItem(rewards, this.cells);
  }
}
