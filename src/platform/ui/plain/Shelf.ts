import type { Rect, SceneNode } from '../../SceneNode';
import { Group } from '../Group';
import { type Cell, FlowLayout } from '../layouts';
import { Widget } from '../Widget';

/** Side by side in rows as wide as the room; in columns, so that rows below each other look tidy. */
class WrapLayout extends FlowLayout {
  constructor(
    private readonly maxWidth: number,
    private readonly gap: number,
    private readonly column: number,
    private readonly centred: boolean,
  ) {
    super();
  }

  place(cells: readonly Cell[], width: number): Rect[] {
    const room = Number.isNaN(width) ? this.maxWidth : width;
    const rects: Rect[] = [];
    let row: Rect[] = [];
    let x = 0;
    let y = 0;
    const endRow = (): void => {
      const height = Math.max(0, ...row.map((rect) => rect.height));
      const spare = this.centred && row.length ? (room - row.at(-1)!.x - row.at(-1)!.width) / 2 : 0;
      for (const rect of row) {
        rect.x = rect.x + spare;
        rect.y = y + (height - rect.height) / 2;
      }
      if (height) y += height + this.gap;
      row = [];
      x = 0;
    };
    for (const cell of cells) {
      const size = { width: cell.percentWidth ? room : Math.min(cell.width, room), height: cell.height };
      if (x && size.width && x + size.width > room + 0.5) endRow();
      const rect = { x, y, ...size };
      rects.push(rect);
      if (!size.width || !size.height) continue;
      row.push(rect);
      x = this.column ? Math.ceil((x + size.width + this.gap) / this.column) * this.column : x + size.width + this.gap;
    }
    endRow();
    return rects;
  }
}

/** Holds parts in rows. What code adds beside a part later, such as a badge, moves with that part. */
export class Shelf extends Group {
  readonly #items: readonly Widget[];

  constructor(items: readonly Widget[], { maxWidth = 560, gap = 10, column = 0, centred = false } = {}) {
    super();
    this.layout = new WrapLayout(maxWidth, gap, column, centred);
    for (const item of items) this.addChild(item);
    this.#items = items;
  }

  override addChildAt<Node extends SceneNode>(child: Node, index: number): Node {
    if (this.#items && child instanceof Widget && !this.#items.includes(child)) child.includeInLayout = false;
    return super.addChildAt(child, index);
  }
  protected override arrange(): void {
    const before = this.#items.map(({ x, y, width, height }) => ({ x, y, width, height }));
    super.arrange();
    const guests = this.children.filter((child) => !this.#items.includes(child as Widget));
    for (const guest of guests) this.#takeAlong(guest, before);
  }
  #takeAlong(guest: SceneNode, before: Rect[]): void {
    const near = ({ x, y, width, height }: Rect): boolean =>
      guest.x >= x - 30 && guest.x <= x + width + 30 && guest.y >= y - 30 && guest.y <= y + height + 30;
    const at = before.findIndex((place) => place.width && near(place));
    if (at < 0) return;
    guest.x += this.#items[at].x - before[at].x;
    guest.y += this.#items[at].y - before[at].y;
  }
}
