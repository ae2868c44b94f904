/*
 * Extends the plain row with cells for the reward of the way, filled after the base class has
 * drawn the rest.
 */
import type { Parts } from '../../platform/ui/controls';
import type { ItemCell } from '../../common/item/ItemCell';
import { RewardItemUtil } from '../../common/item/RewardItemUtil';
import { StrengthenCfg } from './StrengthenCfg';
import { StrengthenItem_IR } from './StrengthenItem_IR';

/** The same with what can be won there. */
export class StrengthenItem02_IR extends StrengthenItem_IR {
  declare rewardItemList: Parts<ItemCell>;

  protected override onUIComplete(): void {
    super.onUIComplete();
    // The reward is looked up at the tap, so a row that has been given another id shows the
    // details of that one.
    this.rewardItemList.forEach((cell, i) => cell.iconImg.aett(() => RewardItemUtil.showItemDetail(StrengthenCfg.ins().getReward(this.data), i)));
  }
  override dataChanged(): void {
    super.dataChanged();
    const cells = this.rewardItemList;
    RewardItemUtil.initRewardItem(StrengthenCfg.ins().getReward(this.data), cells);
    // Hidden after the cells are filled, so that filling them cannot bring the names back.
    for (const { nameLabel } of cells) nameLabel.visible = false;
  }
}
