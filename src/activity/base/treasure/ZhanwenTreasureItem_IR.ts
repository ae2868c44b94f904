/*
 * Shows one prize in a list, with nothing but an item id as its data.
 */
import { PanelRow } from '../../../app/PanelRow';
import type { ItemParts } from '../../../common/item/records';
import * as UIUtil from '../../../common/UIUtil';
import type { Image, Label } from '../../../platform/ui/controls';

/** A prize of the draw for the runes of war, by its item. */
export class ZhanwenTreasureItem_IR extends PanelRow<number> implements ItemParts {
  declare iconImg: Image;
  declare bgImg?: Image;
  declare baseImg?: Image;
  declare nameLabel: Label;

  protected override onUIComplete(): void {
    // The id is read at the tap, so a row that was given another prize opens the tip of the
    // current one.
    this.bindTap(this.iconImg, () => UIUtil.loadCommonItemTip(this.data), false);
  }
  override dataChanged(): void {
    UIUtil.initRewardItem1(this, this.data, 1);
    // Comes after the drawing, so that a name set there does not stay.
    this.nameLabel.text = '';
  }
}
