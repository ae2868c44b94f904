import { Ev_ItemTap } from '../events';
import type { ArrayCollection } from './ArrayCollection';
import type { ItemRenderer } from './ItemRenderer';
import { HorizontalLayout, type Layout } from './layouts';
import { List, Scroller } from './lists';

/** What a list shows: its records, and the class and skin of their rows. */
export interface Rows<Need, Item extends Need> {
  dp: ArrayCollection<Item>;
  ir: new () => ItemRenderer<Need>;
  irsn: string;
  /** Else as the skin has it, or one below the other. */
  layout?: Layout;
  /** At each tap on a row, also on the selected one. */
  picked?: (item: Item, index: number) => void;
}

/** Sets a list up, or makes one in a scroller that the skin leaves empty. */
export function bindList<Need, Item extends Need>(place: List<NoInfer<Item>> | Scroller, rows: Rows<Need, Item>): List<Item> {
  const { dp, ir, irsn, layout, picked } = rows;
  const list: List = place instanceof List ? place : new List();
  if (layout) list.layout = layout;
  list.ir = ir;
  list.irsn = irsn;
  list.dp = dp;
  if (picked) list.on(Ev_ItemTap, ({ data: index }) => picked(dp.source[index], index));
  if (place instanceof Scroller) fillScroller(place, list);
  return list;
}
/** It moves along the list only. */
function fillScroller(scroller: Scroller, list: List): void {
  scroller.viewport = list;
  if (list.layout instanceof HorizontalLayout) scroller.scrollPolicyV = 'off';
  else scroller.scrollPolicyH = 'off';
}
