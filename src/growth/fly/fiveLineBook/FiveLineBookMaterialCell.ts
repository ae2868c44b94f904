/*
 * Draws one material place in one of three states: empty with a plus sign, a chip, or a book with
 * its star. Each of the three methods sets the plus sign and the star label anew, so a cell can
 * pass from one state to another.
 */
import { draw, resetFrame, show } from '../../../common/item/cellParts';
import type { ItemParts } from '../../../common/item/records';
import { initBagItem2ById } from '../../../common/item/uiItemCell';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { showBook } from './bookCells';
import { FiveLineBookMgr } from './FiveLineBookMgr';

/** A place for a chip or a book that will be fed to the worn one. */
export class FiveLineBookMaterialCell extends Component implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare lvLabel: Label;
  declare addImg: Image;

  showEmpty(): void {
    resetFrame(this);
    draw(this, { icon: '', base: '65wupinzhidi', frame: '65baikuang' });
    show(false, this.lvLabel);
    show(true, this.addImg);
  }
  showChip(itemId: number): void {
    // Hides the star label that an earlier book may have left; the plus sign that this turns on is
    // hidden again below.
    this.showEmpty();
    initBagItem2ById(this, itemId);
    show(false, this.addImg);
  }
  showFedBook(bookId: number): void {
    const star = FiveLineBookMgr.ins().getItemStarById(bookId);
    showBook(this, bookId);
    this.lvLabel.text = `★${star}`;
    show(star > 0, this.lvLabel);
    show(false, this.addImg);
  }
}
