import { PanelUILayer } from '../../../app/PanelUILayer';
import { ArrayCollection, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { TalismanCfg } from './TalismanCfg';
import { TujianItem_IR } from './TujianItem_IR';

/** The talismans of some qualities. */
export class TujianUI extends PanelUILayer<{ qualities: readonly number[] }> {
  readonly pskinName = 'tujianUISkin';
  declare itemScroller: Scroller;

  protected override initCommon(): void {
    const dp = new ArrayCollection(this.data.qualities.flatMap((quality) => TalismanCfg.ins().getFabaoIds(quality)));
    const layout = new TileLayout({ requestedColumnCount: 2, horizontalGap: 8, verticalGap: 8 });
    this.bindList(this.itemScroller, { dp, ir: TujianItem_IR, irsn: 'talisman_tujian_item', layout });
  }
}
