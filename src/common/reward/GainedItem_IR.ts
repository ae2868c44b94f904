/*
 * Draws one gained item with its count and opens the item's tip when the icon is tapped.
 */
import { type Image, ItemRenderer, type Label } from '../../platform/ui/controls';
import { getValueStr } from '../uiFormat';
import type { ItemParts, ItemRecord } from '../item/records';
import { initRewardItem1ByInfo } from '../item/uiItemCell';
import { showItemBaseInfoTip } from '../item/uiItemTip';

/** Something gained, of any equipment source. */
export class GainedItem_IR extends ItemRenderer<ItemRecord> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare cntLabel: Label;

  protected override onUIComplete(): void {
    // Bound once, but the data is read at the tap, so a renderer that was given another record
    // shows the tip of the current one.
    this.iconImg.aett(() => showItemBaseInfoTip(this.data));
  }
  override dataChanged(): void {
    const { count = 1 } = this.data;
    initRewardItem1ByInfo(this, this.data);
    // A missing count is taken as 1 and a single item shows no number; from 2 on the formatted
    // count appears. Setting it last gives this line the final say over the label.
    this.cntLabel.text = count > 1 ? getValueStr(count) : '';
  }
}
