/*
 * Draws one reward as an item cell without its name, and shows the item's tip when the icon is
 * tapped.
 */
import { PanelRow } from '../../../app/PanelRow';
import type { ItemCell } from '../../../common/item/ItemCell';
import type { TypedReward } from '../../../common/item/records';
import * as UIUtil from '../../../common/UIUtil';

/** Something that a box held. */
export class TSLXBoxGetReward_IR extends PanelRow<TypedReward> {
  declare rewardComp: ItemCell;

  protected override onUIComplete(): void {
    this.rewardComp.nameLabel.visible = false;
    this.bindTap(this.rewardComp.iconImg, () => UIUtil.loadCommonWinRewardItemTip(this.data), false);
  }
  override dataChanged(): void {
    const { count = 1 } = this.data.data;
    UIUtil.initWinRewardItem1(this.rewardComp, this.data);
    // Written after the common set-up, so that this text stands: a count of 1, or none, leaves it
    // empty.
    this.rewardComp.cntLabel.text = count > 1 ? UIUtil.getValueStr(count) : '';
  }
}
