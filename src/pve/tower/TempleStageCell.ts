import type { Parts } from '../../platform/ui/controls';
import { bindTap } from '../../boot/touch';
import type { ItemCell } from '../../common/item/ItemCell';
import type { RewardList } from '../../common/item/records';
import * as UIUtil from '../../common/UIUtil';
import { StageCell } from '../towerCells';

/** A layer of the temple, with its two rewards. */
export class TempleStageCell extends StageCell {
  declare passImg?: undefined;
  declare rewardItemList: Parts<ItemCell, 2>;
  private rewards: RewardList = [];

  protected override onUIComplete(): void {
    this.rewardItemList.forEach(({ iconImg }, i) => bindTap(iconImg, () => this.onRewardItemTab(i), false));
  }
  private onRewardItemTab(index: number): void {
    const [itemId] = this.rewards[index] ?? [];
    if (itemId) UIUtil.loadCommonItemTip(itemId);
  }
  showRewards(rewards: RewardList): void {
    this.rewards = rewards;
    this.rewardItemList.forEach((cell, i) => {
      const reward = rewards[i];
      cell.visible = !!reward;
      if (!reward) return;
      UIUtil.initRewardItem1(cell, reward[0], reward[1]);
      cell.nameLabel.visible = false;
    });
  }
}
