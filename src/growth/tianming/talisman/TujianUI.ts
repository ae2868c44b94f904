/*
 * Fills a page of the album with the talismans of the qualities that belong to it, two in a row.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { ArrayCollection, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { Quality_Legend, Quality_Perfect } from './tabs';
import { TalismanCfg } from './TalismanCfg';
import { TujianItem_IR } from './TujianItem_IR';

/** The pages of the album. */
export const Album_Legend = 1;
export const Album_Perfect = 2;
export const Album_Other = 3;
/**
 * The last page gathers all qualities below the two that have a page of their own.
 */
const QUALITIES: Readonly<Record<number, readonly number[]>> = {
  [Album_Legend]: [Quality_Legend],
  [Album_Perfect]: [Quality_Perfect],
  [Album_Other]: [1, 2, 3, 4],
};

/** A page of the album: the talismans of its qualities. */
export class TujianUI extends PanelUILayer<{ qualityType: number }> {
  readonly pskinName = 'tujianUISkin';
  declare itemScroller: Scroller;

  protected override initCommon(): void {
    // Keeps the order of the qualities, so the last page begins with quality 1 and ends with
    // quality 4. A page number without an entry gives an empty list.
    const dp = new ArrayCollection((QUALITIES[this.data.qualityType] ?? []).flatMap((quality) => TalismanCfg.ins().getFabaoIds(quality)));
    const layout = new TileLayout({ requestedColumnCount: 2, horizontalGap: 8, verticalGap: 8 });
    this.bindList(this.itemScroller, { dp, ir: TujianItem_IR, irsn: 'talisman_tujian_item', layout });
  }
}
