import { PanelRow } from '../../app/PanelRow';
import { bindTouchAction } from '../../boot/touch';
import type { Button } from '../../platform/ui/controls';
import type { ItemCell } from '../item/ItemCell';
import type { RewardList } from '../item/records';
import { RewardItemUtil } from '../item/RewardItemUtil';

/** A row of an activity: its rewards, four as a rule, and the button that draws them. */
export abstract class ActRewardItem<T = unknown> extends PanelRow<T> {
  declare rewardItem1?: ItemCell;
  declare rewardItem2?: ItemCell;
  declare rewardItem3?: ItemCell;
  declare rewardItem4?: ItemCell;
  declare drawBtn: Button;
  /** The row's rewards, for their tips. */
  protected rewardDatas: RewardList = [];

  /** As many as the skin has. */
  protected get rewardItems(): ItemCell[] {
    return this.numbered(this.rewardItem1);
  }
  protected override onUIComplete(): void {
    this.rewardItems.forEach((cell, i) => {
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
