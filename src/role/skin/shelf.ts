/*
 * Sets up a horizontal row of items with an arrow button at either end. Taps hand the chosen item
 * to pick, and scrolling decides which arrows are visible.
 */
import { SN } from '../../boot/SN';
import { bindTouchAction } from '../../boot/touch';
import { refreshPreAndNextBtnVisible, SCROLL_DIR_LEFT, SCROLL_DIR_RIGHT, scrollDirH } from '../../common/uiScroll';
import { Sound_BtnTap } from '../../ids/sounds';
import { Ev_ItemTap, Ev_Scroll } from '../../platform/events';
import { type ArrayCollection, type Button, type ItemRenderer, type List, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout } from '../../platform/ui/layouts';

interface Shelf<T> {
  scroller: Scroller;
  list: List<T>;
  preBtn: Button;
  nextBtn: Button;
  ir: new () => ItemRenderer<T>;
  irsn: string;
  items: ArrayCollection<T>;
  pick: (item: T) => void;
}

/** A row of things to choose from, with an arrow at each end. */
export function initShelf<T>({ scroller, list, preBtn, nextBtn, ir, irsn, items, pick }: Shelf<T>): void {
  Object.assign(list, { layout: new HorizontalLayout({ gap: 6 }), ir, irsn, dp: items });
  scroller.scrollPolicyV = 'off';
  scroller.viewport = list;
  // The event carries an index, which is resolved against the collection at the time of the tap,
  // so items may be replaced later.
  list.on(Ev_ItemTap, ({ data }) => pick(items.source[data]));
  list.on(Ev_Scroll, () => refreshPreAndNextBtnVisible(scroller, preBtn, nextBtn));
  // The row starts at its left end, where there is nothing to go back to; later scroll events take
  // over from here.
  preBtn.visible = false;
  for (const [button, dir] of [[preBtn, SCROLL_DIR_LEFT] as const, [nextBtn, SCROLL_DIR_RIGHT] as const]) {
    bindTouchAction(button);
    button.aett(() => {
      SN.playEffect(Sound_BtnTap);
      scrollDirH(scroller, dir);
    });
  }
}
