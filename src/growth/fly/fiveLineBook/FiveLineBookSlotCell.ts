/*
 * Draws one wearer with head picture, book or empty place, selection mark and dot. `showWearer`
 * sets the whole cell and remembers the wearer, so that `refreshDot` can later be called alone.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { draw, resetFrame, show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { Component, type Image } from '../../../platform/ui/controls';
import { showBook } from './bookCells';
import { Dot_Dress, Dot_Upgrade, Dot_Upstar } from './dotKinds';
import { FiveLineBookMgr } from './FiveLineBookMgr';

/**
 * Keyed by the same numbers under which the manager keeps the worn books; a wearer not listed here
 * gets no head picture.
 */
const heads: Readonly<Record<number, string>> = {
  0: '369iconjuese',
  2: '369iconchongwu',
  11: '369iconhuoban',
  13: '369iconshouhu',
  15: '369iconxiantong',
  9: '369iconxingjun',
  4: '369icontianxian',
  12: '369iconshenmo',
};

/** Somebody who can wear a book, and the place for it. */
export class FiveLineBookSlotCell extends Component {
  /** The ground of the cell; a tap on it only selects the wearer. */
  declare blackImg: Image;
  declare selImg: Image;
  declare headImg: Image;
  /** The ground behind the book. */
  declare bgImg: Image;
  declare bookComp: ItemCell;
  declare addImg: Image;
  declare dotImg: Image;
  /**
   * No wearer until `showWearer` has run.
   */
  wearer = -1;

  showWearer(wearer: number, isSelected: boolean): void {
    const worn = FiveLineBookMgr.ins().getWearInfoByType(wearer);
    // Has to be set before `refreshDot`, which reads it.
    this.wearer = wearer;
    this.headImg.source = heads[wearer] ?? '';
    show(isSelected, this.selImg);
    show(!worn, this.addImg);
    if (worn) showBook(this.bookComp, worn.bookId);
    else this.showEmpty();
    this.refreshDot();
  }
  private showEmpty(): void {
    resetFrame(this.bookComp);
    draw(this.bookComp, { icon: '', base: '357daojukuang02', frame: '357daojukuang01' });
  }
  /**
   * Somebody with a book is checked for two kinds of dot, somebody without one only for Dot_Dress;
   * a single active kind is enough to show it.
   */
  refreshDot(): void {
    const kinds = FiveLineBookMgr.ins().getWearInfoByType(this.wearer) ? [Dot_Upgrade, Dot_Upstar] : [Dot_Dress];
    show(
      kinds.some((kind) => DotUtil.isWxtsDotActive(this.wearer, kind)),
      this.dotImg,
    );
  }
}
