/*
 * Shows a chosen book with its level, or an empty place with a plus sign, for a book that is to be
 * spent.
 */
import { show } from '../../../common/item/cellParts';
import type { ItemParts } from '../../../common/item/records';
import * as UIUtil from '../../../common/UIUtil';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { XianTongBagMgr } from '../XianTongBagMgr';

/** A place for a book that will be spent on another one. */
export class MijiMaterialCell extends Component implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare lvLabel: Label;
  declare addImg: Image;

  showBook(bookUId: number | undefined): void {
    // Both undefined and 0 mean that nothing is chosen; an id for which the bag yields no book is
    // drawn as empty too.
    const book = bookUId ? XianTongBagMgr.ins().getItemById(bookUId) : undefined;
    if (book) UIUtil.initXiantongMijiItem(this, book.itemId, book.lv);
    else UIUtil.initXiantongMijiItem1(this);
    show(!book, this.addImg);
  }
}
