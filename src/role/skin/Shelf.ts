/*
 * Joins a scroller, a list and two arrow buttons into one horizontal row to pick from. The
 * constructor wires the parts once, show() fills the row, and scrollTo() relies on the width of
 * what show() laid out. The arrows are judged again after each fill and each scroll.
 */
import { bindTap } from '../../boot/touch';
import { refreshPreAndNextBtnVisible, SCROLL_DIR_LEFT, SCROLL_DIR_RIGHT, scrollDirH } from '../../common/uiScroll';
import { Ev_ItemTap, Ev_Scroll } from '../../platform/events';
import { ArrayCollection, type Button, type ItemRenderer, type List, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout } from '../../platform/ui/layouts';

interface Parts<T> {
  scroller: Scroller;
  list: List<T>;
  preBtn: Button;
  nextBtn: Button;
  ir: new () => ItemRenderer<T>;
  irsn: string;
  pick: (item: T) => void;
}
const GAP = 6;

/** A row of things to choose from, with an arrow at each end that has more behind it. */
export class Shelf<T> {
  private readonly items = new ArrayCollection<T>();

  constructor(private readonly parts: Parts<T>) {
    const { scroller, list, preBtn, nextBtn, ir, irsn, pick } = parts;
    list.layout = new HorizontalLayout({ gap: GAP });
    list.ir = ir;
    list.irsn = irsn;
    list.dp = this.items;
    scroller.scrollPolicyV = 'off';
    scroller.viewport = list;
    // The event carries an index, which is looked up in the items shown at that moment.
    list.on(Ev_ItemTap, ({ data }) => pick(this.items.source[data]));
    list.on(Ev_Scroll, () => this.refreshArrows());
    bindTap(preBtn, () => scrollDirH(scroller, SCROLL_DIR_LEFT));
    bindTap(nextBtn, () => scrollDirH(scroller, SCROLL_DIR_RIGHT));
  }

  show(items: T[]): void {
    this.items.source = items;
    // Lays out the new items first, or the arrows would be judged by the old width.
    this.parts.scroller.validateNow();
    this.refreshArrows();
  }
  /** Brings the item as far to the left edge as the row can scroll. */
  scrollTo(index: number): void {
    const { list, scroller } = this.parts;
    // Three items of 100 are 312 wide with two gaps; one more gap gives 318 / 3 = 106 for each
    // step. In a scroller 200 wide, index 2 asks for 212 and gets 112.
    const step = (list.contentWidth + GAP) / this.items.length;
    if (index > 0) list.scrollH = Math.max(Math.min(index * step, list.contentWidth - scroller.width), 0);
  }

  private refreshArrows(): void {
    refreshPreAndNextBtnVisible(this.parts.scroller, this.parts.preBtn, this.parts.nextBtn);
  }
}
