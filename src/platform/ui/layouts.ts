import type { Rect, SceneNode } from '../SceneNode';
import { withProps } from '../withProps';
import type { Group } from './Group';
import { Widget } from './Widget';

export interface Size {
  width: number;
  height: number;
}
/** Places the children of a group. */
export interface Layout {
  /** The room that they take in a group of this size; NaN: as large as they need. */
  measure(group: Group, width: number, height: number): Size;
  arrange(group: Group): void;
}

/** The horizontal or the vertical axis, so that each rule is written once. */
const across = {
  at: 'x',
  size: 'width',
  own: 'ownWidth',
  percent: 'percentWidth',
  scale: 'scaleX',
  anchor: 'anchorOffsetX',
  before: 'left',
  after: 'right',
  center: 'horizontalCenter',
  padBefore: 'paddingLeft',
  padAfter: 'paddingRight',
  align: 'horizontalAlign',
} as const;
const down = {
  at: 'y',
  size: 'height',
  own: 'ownHeight',
  percent: 'percentHeight',
  scale: 'scaleY',
  anchor: 'anchorOffsetY',
  before: 'top',
  after: 'bottom',
  center: 'verticalCenter',
  padBefore: 'paddingTop',
  padAfter: 'paddingBottom',
  align: 'verticalAlign',
} as const;
type Axis = typeof across | typeof down;

const given = (value: number): boolean => !Number.isNaN(value);
/** From the node's place to where it begins: its anchor, and all of it when it is mirrored. */
function toBegin(node: SceneNode, axis: Axis): number {
  const scale = node[axis.scale];
  return -node[axis.anchor] * scale + (scale < 0 ? node[axis.size] * scale : 0);
}
const taken = (node: SceneNode, axis: Axis): number => node[axis.size] * Math.abs(node[axis.scale]);
const wanted = (node: Widget, axis: Axis): number => node[axis.own] * Math.abs(node[axis.scale]);
/** On whole pixels, or text looks blurred. */
const moveTo = (node: SceneNode, axis: Axis, at: number): void => void (node[axis.at] = Math.round(at - toBegin(node, axis)));

/** By the constraints of each child; without any it stays where it is. */
export class BasicLayout implements Layout {
  measure(group: Group): Size {
    const size = { width: 0, height: 0 };
    for (const child of group.children) {
      if (!child.visible || (child instanceof Widget && !child.includeInLayout)) continue;
      size.width = Math.max(size.width, this.#needs(child, across));
      size.height = Math.max(size.height, this.#needs(child, down));
    }
    return size;
  }
  arrange(group: Group): void {
    let room: Size | undefined;
    for (const child of group.children) {
      if (!(child instanceof Widget) || !child.includeInLayout) continue;
      if (!this.#isBound(child, across) && !this.#isBound(child, down)) {
        child.giveSize(NaN, NaN);
        continue;
      }
      room ??= { width: group.width, height: group.height };
      child.giveSize(this.#sizeFor(child, across, room.width), this.#sizeFor(child, down, room.height));
      this.#place(child, across, room.width);
      this.#place(child, down, room.height);
    }
  }

  #isBound(child: Widget, axis: Axis): boolean {
    return given(child[axis.before]) || given(child[axis.after]) || given(child[axis.center]) || given(child[axis.percent]);
  }
  #needs(child: SceneNode, axis: Axis): number {
    if (!(child instanceof Widget) || !this.#isBound(child, axis)) return child[axis.at] + toBegin(child, axis) + taken(child, axis);
    return wanted(child, axis) + (child[axis.before] || 0) + (child[axis.after] || 0) + 2 * Math.abs(child[axis.center] || 0);
  }
  #sizeFor(child: Widget, axis: Axis, room: number): number {
    const scale = Math.abs(child[axis.scale]) || 1;
    const free = room - (child[axis.before] || 0) - (child[axis.after] || 0);
    if (given(child[axis.before]) && given(child[axis.after])) return Math.max(free / scale, 0);
    return given(child[axis.percent]) ? Math.max((free * child[axis.percent]) / 100 / scale, 0) : NaN;
  }
  #place(child: Widget, axis: Axis, room: number): void {
    if (given(child[axis.before])) moveTo(child, axis, child[axis.before]);
    else if (given(child[axis.after])) moveTo(child, axis, room - child[axis.after] - taken(child, axis));
    else if (given(child[axis.center])) moveTo(child, axis, (room - taken(child, axis)) / 2 + child[axis.center]);
  }
}
export const basicLayout = new BasicLayout();

/** A child, or a row of a list that has none yet. */
export interface Cell extends Size {
  percentWidth?: number;
  percentHeight?: number;
}

/** Layouts that give each child a place of its own, one after the other. */
export abstract class FlowLayout implements Layout {
  paddingLeft = 0;
  paddingRight = 0;
  paddingTop = 0;
  paddingBottom = 0;

  /** Where the cells go in a room of this size; NaN is as much as they need. */
  abstract place(cells: readonly Cell[], width: number, height: number): Rect[];

  measure(group: Group, width: number, height: number): Size {
    return this.extent(this.place(this.#cells(group), width, height));
  }
  extent(rects: readonly Rect[]): Size {
    return {
      width: rects.reduce((far, rect) => Math.max(far, rect.x + rect.width), this.paddingLeft) + this.paddingRight,
      height: rects.reduce((far, rect) => Math.max(far, rect.y + rect.height), this.paddingTop) + this.paddingBottom,
    };
  }
  arrange(group: Group): void {
    const cells = this.#cells(group);
    const rects = this.place(cells, group.width, group.height);
    cells.forEach(({ child }, i) => {
      const { x, y, width, height } = rects[i];
      child.giveSize(
        width === cells[i].width ? NaN : width / (Math.abs(child.scaleX) || 1),
        height === cells[i].height ? NaN : height / (Math.abs(child.scaleY) || 1),
      );
      moveTo(child, across, x);
      moveTo(child, down, y);
    });
  }
  #cells(group: Group): (Cell & { child: Widget })[] {
    return group.children
      .filter((child): child is Widget => child instanceof Widget && child.includeInLayout && child.visible)
      .map((child) => ({
        child,
        width: wanted(child, across),
        height: wanted(child, down),
        percentWidth: child.percentWidth,
        percentHeight: child.percentHeight,
      }));
  }
}

type HorizontalAlign = 'left' | 'center' | 'right' | 'justify';
type VerticalAlign = 'top' | 'middle' | 'bottom' | 'justify';
const shares: Record<string, number> = { center: 0.5, middle: 0.5, right: 1, bottom: 1 };

/** Side by side, or one below the other. */
abstract class LineLayout extends FlowLayout {
  gap = 6;
  horizontalAlign: HorizontalAlign = 'left';
  verticalAlign: VerticalAlign = 'top';
  protected abstract readonly along: Axis;
  protected abstract readonly beside: Axis;

  place(cells: readonly Cell[], width: number, height: number): Rect[] {
    const { along, beside } = this;
    const room = { width: width - this.paddingLeft - this.paddingRight, height: height - this.paddingTop - this.paddingBottom };
    const rects = cells.map((cell) => ({ x: 0, y: 0, width: cell.width, height: cell.height }));
    this.#stretch(cells, rects, room[along.size]);
    const length = rects.reduce((sum, rect) => sum + rect[along.size] + this.gap, -this.gap);
    const free = room[along.size] - length;
    let at = this[along.padBefore] + (free > 0 ? free * (shares[this[along.align]] ?? 0) : 0);
    const widest = given(room[beside.size]) ? room[beside.size] : rects.reduce((far, rect) => Math.max(far, rect[beside.size]), 0);
    rects.forEach((rect, i) => {
      const share = cells[i][beside.percent];
      if (this[beside.align] === 'justify') rect[beside.size] = widest;
      else if (share !== undefined && given(share)) rect[beside.size] = (widest * share) / 100;
      rect[along.at] = at;
      rect[beside.at] = this[beside.padBefore] + (widest - rect[beside.size]) * (shares[this[beside.align]] ?? 0);
      at += rect[along.size] + this.gap;
    });
    return rects;
  }

  /** Cells with a share take what the others leave. */
  #stretch(cells: readonly Cell[], rects: Rect[], room: number): void {
    const { size, percent } = this.along;
    const share = (cell: Cell): number => cell[percent] || 0;
    const all = cells.reduce((sum, cell) => sum + share(cell), 0);
    if (!all || Number.isNaN(room)) return;
    const fixed = cells.reduce((sum, cell) => sum + (share(cell) ? 0 : cell[size]) + this.gap, -this.gap);
    cells.forEach((cell, i) => {
      if (share(cell)) rects[i][size] = (Math.max(room - fixed, 0) * share(cell)) / Math.max(all, 100);
    });
  }
}

export class HorizontalLayout extends LineLayout {
  protected readonly along = across;
  protected readonly beside = down;
  constructor(set: Partial<HorizontalLayout> = {}) {
    super();
    withProps<HorizontalLayout>(this, set);
  }
}
export class VerticalLayout extends LineLayout {
  protected readonly along = down;
  protected readonly beside = across;
  constructor(set: Partial<VerticalLayout> = {}) {
    super();
    withProps<VerticalLayout>(this, set);
  }
}

/** Rows of equal cells. */
export class TileLayout extends FlowLayout {
  horizontalGap = 6;
  verticalGap = 6;
  /** 0: as many as fit. */
  requestedColumnCount = 0;
  requestedRowCount = 0;
  /** NaN: that of the widest child. */
  columnWidth = NaN;
  rowHeight = NaN;
  /** Which way the next cell goes. */
  orientation: 'rows' | 'columns' = 'rows';

  constructor(set: Partial<TileLayout> = {}) {
    super();
    withProps<TileLayout>(this, set);
  }

  place(cells: readonly Cell[], width: number, height: number): Rect[] {
    const cellWidth = given(this.columnWidth) ? this.columnWidth : cells.reduce((far, cell) => Math.max(far, cell.width), 0);
    const cellHeight = given(this.rowHeight) ? this.rowHeight : cells.reduce((far, cell) => Math.max(far, cell.height), 0);
    const stepX = cellWidth + this.horizontalGap;
    const stepY = cellHeight + this.verticalGap;
    const fitting = (room: number, gap: number, step: number): number =>
      given(room) ? Math.max(Math.floor((room + gap) / step) || 1, 1) : cells.length;
    const columns = this.requestedColumnCount || fitting(width - this.paddingLeft - this.paddingRight, this.horizontalGap, stepX);
    const rows = this.requestedRowCount || fitting(height - this.paddingTop - this.paddingBottom, this.verticalGap, stepY);
    const byRows = this.orientation === 'rows' && !(this.requestedRowCount && !this.requestedColumnCount);
    return cells.map((cell, i) => ({
      x: this.paddingLeft + stepX * (byRows ? i % columns : Math.floor(i / rows)),
      y: this.paddingTop + stepY * (byRows ? Math.floor(i / columns) : i % rows),
      width: cell.width,
      height: cell.height,
    }));
  }
}
