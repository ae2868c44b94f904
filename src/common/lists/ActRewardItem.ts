import { PanelRow } from '../../app/PanelRow';
import { bindTouchAction } from '../../boot/touch';
import type { Button, Parts } from '../../platform/ui/controls';
import type { ItemCell } from '../item/ItemCell';
import type { RewardList } from '../item/records';
import { RewardItemUtil } from '../item/RewardItemUtil';

/** A row of an activity: its rewards, four as a rule, and the button that draws them. */
export abstract class ActRewardItem<T = unknown> extends PanelRow<T> {
  declare rewardItemList: Parts<ItemCell, 0>;
  declare drawBtn: Button;
  /** The row's rewards, for their tips. */
  protected rewardDatas: RewardList = [];

  /** As many as the skin has. */
  protected override onUIComplete(): void {
    this.rewardItemList.forEach((cell, i) => {
      cell.nameLabel.visible = false;
      cell.iconImg.aett(() => RewardItemUtil.showItemDetail(this.rewardDatas, i));
    });
    this.drawBtn.aett(() => this.onDrawBtnTab());
    bindTouchAction(this.drawBtn);
  }
  override dataChanged(): void {
    this.refresh();
  }
  protected refresh(): void {}
  protected onDrawBtnTab(): void {}
}
