import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { ArrayCollection, type ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { show } from '../item/cellParts';

const GAPS = { paddingLeft: 6, horizontalGap: 18, verticalGap: 12 };

/** Offers all things that fit one place, in columns; what is there now stands above them. */
export abstract class ChooserUI<Thing, Data = void> extends PanelUILayer<Data> {
  declare bgComp?: BgComp;
  declare itemScroller: Scroller;
  /** In place of an empty list. */
  declare noneLabel?: Label;

  protected abstract readonly cell: { ir: new () => ItemRenderer<Thing>; irsn: string; columns: number };
  private readonly offered = new ArrayCollection<Thing>();

  /** In the order of the list. */
  protected abstract things(): Thing[];
  protected abstract refreshWorn(): void;

  protected override initCommon(): void {
    const { ir, irsn, columns: requestedColumnCount } = this.cell;
    this.bindFrame(this.bgComp);
    this.bindList(this.itemScroller, { dp: this.offered, ir, irsn, layout: new TileLayout({ requestedColumnCount, ...GAPS }) });
  }
  protected override refresh(): void {
    this.refreshWorn();
    this.offered.source = this.things();
    show(!this.offered.length, this.noneLabel);
  }
}
