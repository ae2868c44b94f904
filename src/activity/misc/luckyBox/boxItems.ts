/*
 * Draws the reward cells of both lucky box panels. The base class turns a BoxReward into an icon,
 * a count and a mark, and each subclass tells how its row data becomes that reward.
 */
import { PanelRow } from '../../../app/PanelRow';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import type { Image } from '../../../platform/ui/controls';
import { LuckyBoxCfg } from './LuckyBoxCfg';
import { LuckyBoxMgr } from './LuckyBoxMgr';
import type { BoxReward } from './LuckyBoxNewCfg';

/** An item with a mark when the player has got it. */
abstract class MarkedItem_IR<T> extends PanelRow<T> {
  declare rewardItem: ItemCell;
  declare gotImg: Image;
  protected abstract get reward(): BoxReward;

  protected override onUIComplete(): void {
    // Reads the reward at the tap, so a row that was given other data shows the tip of its present
    // item.
    this.bindTap(this.rewardItem, () => loadCommonItemTip(this.reward.itemId), false);
  }
  override dataChanged(): void {
    // Read once, since the getter of the daily boxes builds a new object at each call.
    const { itemId, count, isReached } = this.reward;
    initRewardItem1(this.rewardItem, itemId, count);
    show(false, this.rewardItem.nameLabel);
    show(isReached, this.gotImg);
  }
}
/** Of the boxes of a day. */
export class LuckyBoxItem_IR extends MarkedItem_IR<number> {
  protected get reward(): BoxReward {
    // The mark means that the item is among the rewards of the boxes opened today: after two
    // boxes, those of rows 1 and 2.
    return { itemId: this.data, count: LuckyBoxCfg.ins().getDisPlayItemCount(this.data), isReached: LuckyBoxMgr.ins().hasItemGot(this.data) };
  }
}
/** For opening many boxes. */
export class LuckyBoxReward_IR extends MarkedItem_IR<BoxReward> {
  protected get reward(): BoxReward {
    return this.data;
  }
}
