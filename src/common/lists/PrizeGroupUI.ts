import { bindList, type Rows } from '../../platform/ui/bindList';
import { ArrayCollection, Component, Group, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';

const COLUMNS = 5;
const GAP = 5;

export interface PrizeGroup<Cell> {
  text: string;
  cells: readonly Cell[];
}
export interface PrizeGrid<Cell> extends Pick<Rows<Cell, Cell>, 'ir' | 'irsn'> {
  scroller: Scroller;
  /** Room between the cells of a row, and before them. */
  gaps: Partial<Pick<TileLayout, 'horizontalGap' | 'paddingLeft'>>;
}

/** Prizes under one heading, five in a row. Its skin has room for one row; the group grows with the others. */
export abstract class PrizeGroupUI<Cell> extends Component {
  /** The height of a group with one row, and of each further row. */
  static readonly GROUP_MIN_HEIGH = 180;
  static readonly ADD_HEIGH = 115;
  declare bgImg: Image;
  declare descLabel: Label;

  constructor(private readonly group: PrizeGroup<Cell>) {
    super();
  }
  /** How it shows its prizes. */
  protected abstract get grid(): PrizeGrid<Cell>;
  private get growth(): number {
    return (Math.ceil(this.group.cells.length / COLUMNS) - 1) * PrizeGroupUI.ADD_HEIGH;
  }
  get groupHeight(): number {
    return PrizeGroupUI.GROUP_MIN_HEIGH + this.growth;
  }

  protected override onUIComplete(): void {
    const { scroller, gaps, ir, irsn } = this.grid;
    const layout = new TileLayout({ requestedColumnCount: COLUMNS, verticalGap: GAP, rowHeight: PrizeGroupUI.ADD_HEIGH - GAP, ...gaps });
    bindList(scroller, { dp: new ArrayCollection([...this.group.cells]), ir, irsn, layout });
    scroller.scrollPolicyH = scroller.scrollPolicyV = 'off';
    this.descLabel.text = this.group.text;
    for (const part of [this.bgImg, scroller, this]) part.height += this.growth;
  }
}

/** One below the other; the former ones go. */
export function stackPrizeGroups(scroller: Scroller, groups: readonly (Component & { readonly groupHeight: number })[]): void {
  const stack = new Group();
  let y = 0;
  for (const group of groups) {
    group.y = y;
    y += group.groupHeight;
    stack.addChild(group);
  }
  scroller.viewport = stack;
  scroller.scrollPolicyH = 'off';
}
