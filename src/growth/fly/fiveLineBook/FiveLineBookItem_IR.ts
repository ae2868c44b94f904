/*
 * Fills a list cell with a book's picture, name and star, which it looks up by the book id
 * whenever the row is given new data. A tap on the icon opens the tip with the row's whole data,
 * so the wearer's `type` travels along, and the tip needs it to offer its dress button.
 */
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { openPanel } from '../../../common/openPanel';
import { Panel_FiveLineBookTipUI } from '../../../ids/panels';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { showBook, showBookName } from './bookCells';
import { FiveLineBookMgr } from './FiveLineBookMgr';

export interface BookChoice {
  bookId: number;
  /** The wearer to whom the book is offered. */
  type: number;
}

/** A book that somebody could wear; its tip has the button for that. */
export class FiveLineBookItem_IR extends ItemRenderer<BookChoice> {
  declare bookComp: ItemCell;
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare starImg: Image;
  declare starLabel: Label;

  protected override onUIComplete(): void {
    // Reads `data` at the moment of the tap, so a row that has since been given another book opens
    // the right one.
    this.bookComp.iconImg.aett(() => openPanel(Panel_FiveLineBookTipUI, this.data));
  }
  override dataChanged(): void {
    const { bookId } = this.data;
    const star = FiveLineBookMgr.ins().getItemStarById(bookId);
    showBook(this.bookComp, bookId);
    showBookName(this.nameLabel, bookId);
    this.cntLabel.text = 'x1';
    this.starLabel.text = String(star);
    show(false, this.cntLabel);
    // A book without stars shows neither the star picture nor a 0.
    show(star > 0, this.starImg, this.starLabel);
  }
}
