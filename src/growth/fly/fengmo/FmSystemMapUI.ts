/*
 * Lists the whole catalogue of hunyu in two columns. The ids come straight from the table and each
 * row looks up the rest, so the panel needs nothing from the bag. The list is filled once, when
 * the panel is set up.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { ArrayCollection, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { FmSystemCfg } from './FmSystemCfg';
import { FmSystemMapItem_IR } from './FmSystemMapItem_IR';

const PADDING = { paddingLeft: 1, paddingRight: 1, paddingTop: 1, paddingBottom: 1 };

/** The catalogue of all hunyu. */
export class FmSystemMapUI extends PanelUILayer {
  readonly pskinName = 'fmSystemMapUISkin';
  declare bgComp?: BgComp;
  declare itemScroller: Scroller;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new TileLayout({ requestedColumnCount: 2, horizontalGap: 7, verticalGap: 8, ...PADDING });
    // The collection holds plain ids, which is the data that the row class expects.
    const dp = new ArrayCollection(FmSystemCfg.ins().getMapIds());
    this.bindList(this.itemScroller, { dp, ir: FmSystemMapItem_IR, irsn: 'fmsystemMap_item01', layout });
  }
}
