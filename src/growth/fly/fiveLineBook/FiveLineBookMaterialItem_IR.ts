/*
 * Shows one book that may be eaten, with its star, the exp it would give and a tick box. The row
 * keeps no choice of its own: a tick goes out through `choose`, and the owner hands the result
 * back as `chosen` with the next data.
 */
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { Ev_Change } from '../../../platform/events';
import { type CheckBox, type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { showBook, showBookName } from './bookCells';
import { FiveLineBookMgr } from './FiveLineBookMgr';

export interface BookMaterial {
  bookId: number;
  chosen: boolean;
  choose: (on: boolean) => void;
}

/** A book that can be fed to the worn one. */
export class FiveLineBookMaterialItem_IR extends ItemRenderer<BookMaterial> {
  declare bookComp: ItemCell;
  declare nameLabel: Label;
  declare starImg: Image;
  declare starLabel: Label;
  declare expLabel: Label;
  declare selBtn: CheckBox;

  protected override onUIComplete(): void {
    // Looks up `data` when the box changes, so the call goes to the book that the row shows by
    // then.
    this.selBtn.on(Ev_Change, () => this.data.choose(this.selBtn.selected));
  }
  override dataChanged(): void {
    const { bookId, chosen } = this.data;
    const star = FiveLineBookMgr.ins().getItemStarById(bookId);
    showBook(this.bookComp, bookId);
    showBookName(this.nameLabel, bookId, true);
    this.starLabel.text = String(star);
    show(star > 0, this.starImg, this.starLabel);
    this.expLabel.text = String(FiveLineBookMgr.ins().getMaterialExpByBookId(bookId));
    this.selBtn.selected = chosen;
  }
}
