import type { SceneNode } from '../platform/SceneNode';
import { type BitmapLabel, Label, type Scroller } from '../platform/ui/controls';

export { setImageAndAnchor } from '../boot/ui/images';

/** Pixels of a text at a font size, without a label on the screen. */
export function calcTextWidth(text: string, fontSize: number): number {
  const label = new Label();
  label.size = fontSize;
  label.text = text;
  return label.textWidth;
}

/** Spreads a short word with blanks between its letters, until it is that many signs long; else one blank between each. */
export function addBlankSpaceToString(text: string, width = 2 * text.length - 1): string {
  const letters = Array.from(text);
  const gaps = letters.length - 1;
  const upTo = (gap: number): number => Math.floor((Math.max(width - letters.length, 0) * gap) / gaps);
  return letters.map((letter, i) => (i < gaps ? letter + ' '.repeat(upTo(i + 1) - upTo(i)) : letter)).join('');
}

/** How much room the text of a label takes. */
export const shownWidth = (label: Label | BitmapLabel): number => (label instanceof Label ? label.textWidth : label.measuredWidth);

/** Puts the next node right behind the text of a label. */
export function followLabel(label: Label | BitmapLabel, next: SceneNode, gap = 0): void {
  next.x = label.x + shownWidth(label) + gap;
}

/** A reward row that is shorter than its list stands in the middle of the place of the full one. */
export function centerHorzRewardScroller(
  scroller: Scroller,
  originalX: number,
  itemCount: number,
  visibleCount: number,
  itemWidth: number,
  gap = 0,
): void {
  const missing = Math.max(visibleCount - itemCount, 0);
  scroller.x = originalX + (missing * (itemWidth + gap)) / 2;
}
