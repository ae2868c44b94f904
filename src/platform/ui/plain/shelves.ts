import { clamp } from '../../math';
import { withProps } from '../../withProps';
import { Button } from '../buttons';
import { Component } from '../Component';
import { Group } from '../Group';
import { Image } from '../Image';
import { Label } from '../Label';
import { VerticalLayout } from '../layouts';
import { List, Scroller } from '../lists';
import { ProgressBar } from '../ranges';
import { TextInput } from '../TextInput';
import type { Widget } from '../Widget';
import { Shelf } from './Shelf';
import { spell, spellAll } from './words';

export type Parts = Record<string, Widget>;
export const colors = { title: 0xf7dc96, caption: 0xc8bfa6 };

const LARGEST = 200;

export const fill = { left: 0, right: 0, top: 0, bottom: 0 };
/** What lies behind the parts; the theme may have a skin of this name. */
export const ground = (name: string): Component => withProps(new Component(), { ...fill, skinName: name });

/** As high as its content, within limits. */
export class ListScroller extends Scroller {
  override get measuredWidth(): number {
    return 560;
  }
  override get measuredHeight(): number {
    return clamp(super.measuredHeight, this.viewport ? 0 : 100, 320);
  }
}

/** Large pictures become small ones. */
export class Thumbnail extends Image {
  get #scale(): number {
    return Math.min(1, LARGEST / Math.max(super.measuredWidth, super.measuredHeight, 1));
  }
  override get measuredWidth(): number {
    return super.measuredWidth * this.#scale;
  }
  override get measuredHeight(): number {
    return super.measuredHeight * this.#scale;
  }
}

/** Puts a caption before a label while the label has text. */
class Field extends Group {
  readonly #caption: Label;
  constructor(
    name: string,
    private readonly value: Label,
  ) {
    super();
    this.#caption = this.addChild(withProps(new Label(), { text: spellAll(name), size: 14, textColor: colors.caption, y: 4 }));
    this.addChild(withProps(value, { right: 0, lineSpacing: 4 }));
    this.#follow();
  }
  protected override childSizeChanged(child: Widget): void {
    if (child === this.value) this.#follow();
    super.childSizeChanged(child);
  }
  #follow(): void {
    const caption = this.#caption;
    caption.visible = !!caption.text && this.value.visible && !!this.value.text;
    this.value.left = caption.visible ? caption.width + 6 : 0;
  }
}

function inputBox(input: TextInput): Group {
  const box = withProps(new Group(), { width: 270, height: 40 });
  box.addChild(ground('plainInput'));
  box.addChild(withProps(input, { left: 10, right: 10, top: 8, bottom: 8 }));
  return box;
}
/** Groups that are tapped have nothing to tap until code fills them, and figures stand in the middle of theirs. */
function labelled(name: string, group: Group): Group {
  if (/^(mc|model|figure|pos)/i.test(name)) return withProps(group, { width: 200, height: 240 });
  if (!/btn|tab/i.test(name)) return group;
  group.addChild(ground('plainRow'));
  group.addChild(withProps(new Label(), { text: spell(name), size: 18, left: 12, right: 12, top: 8, bottom: 8 }));
  return group;
}

/** What a part looks like on a shelf, and on which: pictures first, buttons last. */
function dress(name: string, part: Widget): { shelf: number; item: Widget } {
  if (part instanceof Button) {
    part.label = spell(name);
    return { shelf: 'selected' in part && part.constructor !== Button ? 3 : 5, item: part };
  }
  if (part instanceof TextInput) return { shelf: 3, item: inputBox(withProps(part, { prompt: spell(name) })) };
  if (part instanceof Label) return { shelf: 2, item: new Field(name, part) };
  if (part instanceof List) return { shelf: 4, item: withProps(new ListScroller(), { viewport: part }) };
  if (part instanceof Scroller) return { shelf: 4, item: part };
  if (part instanceof ProgressBar) return { shelf: 3, item: part };
  if (part instanceof Component || !(part instanceof Group)) return { shelf: 0, item: part };
  return { shelf: 1, item: labelled(name, part) };
}

function byKind(parts: Parts): Widget[][] {
  const items: Widget[][] = [[], [], [], [], [], []];
  for (const [name, part] of Object.entries(parts)) {
    const { shelf, item } = dress(name, part);
    items[shelf].push(item);
  }
  return items;
}
/** Parts side by side, as in the row of a list. */
export const oneShelf = (parts: Parts, maxWidth: number): Group => new Shelf(byKind(parts).flat(), { maxWidth, gap: 14 });
/** Parts in tidy rows, one kind after the other. */
export function shelves(parts: Parts, width: number): Group {
  const items = byKind(parts);
  const column = withProps(new Group(), { layout: new VerticalLayout({ gap: 12 }) });
  items.forEach((row, i) => {
    const options = { maxWidth: width, column: i === 2 ? (width + 10) / 4 : 0, centred: i === 5 };
    if (row.length) column.addChild(withProps(new Shelf(row, options), { width }));
  });
  return column;
}

/** Pictures behind everything else. */
export const isBack = (name: string, part: Widget): boolean => part instanceof Image && /^(bg|bk|back)|(Bg|Bk)(Img)?\d*$/.test(name);
