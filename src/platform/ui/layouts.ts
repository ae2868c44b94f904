import type { Group } from './Group';

interface Padding {
  paddingLeft?: number;
  paddingRight?: number;
  paddingTop?: number;
  paddingBottom?: number;
}
/** Places the children of a group; `measure` tells how much room they need. */
export interface Layout {
  arrange(group: Group): void;
}

/** By the constraints of each child; without any it stays where it is. */
export class BasicLayout implements Layout {
  arrange(_group: Group): void {}
}
export class HorizontalLayout implements Layout, Padding {
  gap = 6;
  paddingLeft = 0;
  paddingRight = 0;
  paddingTop = 0;
  paddingBottom = 0;
  horizontalAlign: 'left' | 'center' | 'right' = 'left';
  verticalAlign: 'top' | 'middle' | 'bottom' = 'top';
  constructor(set: Partial<HorizontalLayout> = {}) {
    Object.assign(this, set);
  }
  arrange(_group: Group): void {}
}
export class VerticalLayout implements Layout, Padding {
  gap = 6;
  paddingLeft = 0;
  paddingRight = 0;
  paddingTop = 0;
  paddingBottom = 0;
  horizontalAlign: 'left' | 'center' | 'right' = 'left';
  verticalAlign: 'top' | 'middle' | 'bottom' = 'top';
  constructor(set: Partial<VerticalLayout> = {}) {
    Object.assign(this, set);
  }
  arrange(_group: Group): void {}
}
export class TileLayout implements Layout, Padding {
  horizontalGap = 6;
  verticalGap = 6;
  paddingLeft = 0;
  paddingRight = 0;
  paddingTop = 0;
  paddingBottom = 0;
  /** 0: as many as fit. */
  requestedColumnCount = 0;
  requestedRowCount = 0;
  columnWidth = NaN;
  rowHeight = NaN;
  constructor(set: Partial<TileLayout> = {}) {
    Object.assign(this, set);
  }
  arrange(_group: Group): void {}
}
