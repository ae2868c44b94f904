/*
 * Shows the picture, texts, stars and attributes of one book, whether the player has it or only
 * its item is known. A book that is there is described from the manager, and `itemId` stands in
 * for one that is not. It is drawn once, on opening. If a wearer was handed in, the book can be
 * put on from here, after which the panel closes.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_FIVELINEBOOK_SlotTianShu } from '../../../ids/netMessages';
import type { Button, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { lightStars, showBook } from './bookCells';
import { FiveLineBookCfg } from './FiveLineBookCfg';
import { FiveLineBookMgr } from './FiveLineBookMgr';
import { FiveLineBookTypeList } from './FiveLineBookTypeList';
import { FiveLineBookUtil } from './FiveLineBookUtil';

interface BookTip {
  bookId: number;
  /** The item of a book that the player does not have yet. */
  itemId?: number;
  /** The wearer who can put it on. */
  type?: number;
}

/** Tells of one book. */
export class FiveLineBookTipUI extends PanelUILayer<BookTip> {
  readonly pskinName = 'fiveLineBookTipUISkin';
  declare bkImg?: Image;
  declare bookComp: ItemCell;
  declare nameLabel: Label;
  declare typeLabel: Label;
  declare descLabel: Label;
  declare fcComp: FcCell;
  declare attrLabelList: Parts<Label, 6>;
  declare starImgList: Parts<Image, 5>;
  declare dressBtn: Button;

  private get itemId(): number {
    // The manager gives 0 for a book that the player does not have, and `||` then falls back to
    // the item handed in, or to 0 if there is none.
    return FiveLineBookMgr.ins().getItemIdById(this.data.bookId) || (this.data.itemId ?? 0);
  }
  protected override initCommon(): void {
    const { type } = this.data;
    this.closesOnTap(this.bkImg);
    this.bindTap(this.dressBtn, () => this.wear());
    // Compared with undefined because 0 is a wearer's number too and must not count as missing.
    show(type !== undefined && FiveLineBookTypeList.includes(type), this.dressBtn);
    this.showTexts();
    this.showValues();
  }
  /**
   * A sky book takes its name and description from the settings of sky books instead of from its
   * item.
   */
  private showTexts(): void {
    const { data, itemId } = this;
    const cfg = FiveLineBookCfg.ins();
    const isSky = FiveLineBookMgr.ins().isSkyBookById(data.bookId);
    const line = cfg.getTypeByItemId(itemId);
    const colour = FiveLineBookUtil.getLineColor(line);
    showBook(this.bookComp, data.bookId, itemId);
    this.nameLabel.text = isSky ? cfg.getSkyBookName() : BagCfg.ins().getItemName(itemId);
    this.typeLabel.text = isSky ? SN.GS('day') : FiveLineBookUtil.getTypeName(line);
    this.descLabel.text = isSky ? cfg.getSkyBookDesc() : BagCfg.ins().getItemDesc(itemId);
    // Without a colour for the line, both labels keep the one they have.
    if (colour !== undefined) this.nameLabel.textColor = this.typeLabel.textColor = colour;
    // Comes after the line's colour, which would otherwise overwrite what this does to the name
    // label.
    if (isSky) cfg.getSkyBookQualityColor(this.nameLabel);
  }
  private showValues(): void {
    const mgr = FiveLineBookMgr.ins();
    const { bookId } = this.data;
    const attrs = mgr.getItemAttrsById(bookId);
    UIUtil.setFcComp(this.fcComp, mgr.getItemFcById(bookId));
    // A star of 0, as for a book that the player does not have, is replaced by the lowest star of
    // its item.
    lightStars(this.starImgList, mgr.getItemStarById(bookId) || FiveLineBookCfg.ins().getStarMinLv(this.itemId));
    // Goes through the labels rather than the attributes, so unused ones are emptied: with 2
    // attributes the last 4 of the 6 labels are blank. A seventh attribute would not be shown.
    this.attrLabelList.forEach((label, i) => {
      label.text = attrs[i] ? `${UIUtil.attrName(attrs[i].attrType)}+${attrs[i].attrVal}` : '';
    });
  }
  /**
   * The default of 0 hardly matters in use, since the button is hidden when no wearer was handed
   * in.
   */
  private wear(): void {
    const { bookId, type = 0 } = this.data;
    this.requestOnce(NetMsg_FIVELINEBOOK_SlotTianShu, { bookUid: bookId, auxType: type }, () => this.close());
  }
}
