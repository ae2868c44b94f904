/*
 * Draws one spare soul jade in the grid of those that fit a slot. Its data holds the xiantong and
 * the slot beside the item, because the tap has to pass all three on to the panel that compares.
 */
import { show } from '../../../common/item/cellParts';
import type { BagItem } from '../../../common/item/records';
import { openPanel } from '../../../common/openPanel';
import { getQualityColorLCBG } from '../../../common/uiQuality';
import { Panel_XiantongYuhunCompareUI } from '../../../ids/panels';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { showYuhunCell, yuhunName } from './yuhunTexts';

export interface YuhunChoice {
  item: BagItem;
  xiantongId: number;
  /** The slot. */
  type: number;
}

/** A soul jade that could be worn; a tap compares it with the worn one. */
export class XiantongYuhunBagItem_IR extends ItemRenderer<YuhunChoice> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare lvLabel: Label;
  declare dotImg: Image;

  protected override onUIComplete(): void {
    // The data is read at the tap and not when the listener is bound, so a cell that has since
    // been given another jade opens that one.
    this.iconImg.aett(() =>
      openPanel(Panel_XiantongYuhunCompareUI, { xiantongId: this.data.xiantongId, type: this.data.type, yuhunUId: this.data.item.id }),
    );
  }
  override dataChanged(): void {
    const { itemId, quality, count, lv } = this.data.item;
    showYuhunCell(this, itemId, quality);
    this.nameLabel.text = yuhunName(itemId, lv);
    this.nameLabel.textColor = getQualityColorLCBG(quality);
    this.cntLabel.text = String(count);
    // A jade at level 0 shows no number; at level 3 it shows +3.
    this.lvLabel.text = lv > 0 ? `+${lv}` : '';
    show(false, this.dotImg);
  }
}
