/*
 * Lists the spare books of one kind for a xiantong, so that the player can pick one to put on. The
 * panel wraps each bag record into a choice that carries the id of the xiantong along, and the
 * cell hands both ids to the tip panel when its icon is tapped. Nothing is put on here: the list
 * and the worn book are drawn again when one of the messages in `redrawsOn` arrives.
 */
import { ChooserUI } from '../../../common/growth/ChooserUI';
import type { ItemCell } from '../../../common/item/ItemCell';
import { show } from '../../../common/item/cellParts';
import type { BagItem, ItemParts } from '../../../common/item/records';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_BAG_onItemChange, NetMsg_XIANTONG_BookPutOn } from '../../../ids/netMessages';
import { Panel_XiantongMijiTipUI } from '../../../ids/panels';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { openPlunder, showWornBook, spareBooks, wornBook } from './books';
import { XiantongMijiCfg } from './XiantongMijiCfg';

interface BookChoice {
  /** Of the book in the bag. */
  id: number;
  item: BagItem;
  xiantongId: number;
}

/** A book that a xiantong could wear. */
export class XiantongMijiBagItem_IR extends ItemRenderer<BookChoice> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare dotImg: Image;

  protected override onUIComplete(): void {
    // The data is read at the time of the tap, not of the binding, so a cell that has been given
    // another book opens that one.
    this.iconImg.aett(() => openPanel(Panel_XiantongMijiTipUI, { bookUId: this.data.item.id, xiantongId: this.data.xiantongId }));
  }
  override dataChanged(): void {
    const { itemId, lv } = this.data.item;
    UIUtil.initBagXiantongMijiItem(this, itemId);
    this.lvLabel.text = `+${lv}`;
    this.nameLabel.textColor = UIUtil.getQualityColorLCBG(XiantongMijiCfg.ins().getMijiQuality(itemId));
    // A book at 0 shows no "+0"; the label comes back as soon as the cell gets a higher one.
    show(lv !== 0, this.lvLabel);
    show(false, this.dotImg);
  }
}

/** The books of one kind that a xiantong could wear in place of its own. */
export class XiantongMijiBagUI extends ChooserUI<BookChoice, { mijiType: number; xiantongId: number }> {
  readonly pskinName = 'xiantongMijiBagUISkin';
  protected override readonly redrawsOn = [NetMsg_XIANTONG_BookPutOn, NetMsg_BAG_onItemChange];
  declare mijiComp: ItemCell;
  declare nameLabel: Label;
  declare fcComp: FcCell;
  /** Leads to where books come from. */
  declare srcLabel: Label;
  protected readonly cell = { ir: XiantongMijiBagItem_IR, irsn: 'miji_item02', columns: 5 };

  protected override initCommon(): void {
    super.initCommon();
    this.bindLink(this.srcLabel, () => openPlunder(), false);
  }
  /** The best ones first. */
  protected things(): BookChoice[] {
    const { mijiType, xiantongId } = this.data;
    const books = spareBooks().filter(({ itemId }) => XiantongMijiCfg.ins().getMijiType(itemId) === mijiType);
    // Nothing is sorted here. The order is that of `spareBooks` turned round, so the best come
    // first only as long as that list ends with them.
    return books.toReversed().map((item) => ({ id: item.id, item, xiantongId }));
  }
  protected refreshWorn(): void {
    showWornBook(this, wornBook(this.data.xiantongId, this.data.mijiType));
  }
}
