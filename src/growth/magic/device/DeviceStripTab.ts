/*
 * Keeps a strip of icons and the rest of a tab in step with one chosen id. A subclass supplies the
 * ids and the look of an entry, while the strip itself holds the choice, so no second copy is kept
 * here. A tap goes through `select`, which stores the id and redraws the tab; a change of dots
 * redraws the strip alone.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { IconStrip } from '../../../common/lists/IconStrip';
import type { Button, ItemRenderer, Scroller } from '../../../platform/ui/controls';
import type { StripItem } from './MagicDeviceSlotItem_IR';

/** A tab with a row of parts or devices, of which one is raised. */
export abstract class DeviceStripTab extends PanelUILayer {
  declare equipScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  protected strip!: IconStrip<StripItem>;
  protected abstract readonly row: { ir: new () => ItemRenderer<StripItem>; lit: (id: number) => boolean };

  protected abstract ids(): readonly number[];

  protected override initCommon(): void {
    this.strip = new IconStrip(this, {
      scroller: this.equipScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      irsn: 'magicDeviceEquip_Item04',
      ...this.row,
      item: (id, sel) => ({ id, sel }),
      picked: (id) => this.select(id),
    });
    this.showStrip();
  }
  /** Shows the strip; if the chosen device is gone, the first one is chosen. */
  protected showStrip(): void {
    const ids = this.ids();
    const { selected } = this.strip;
    // With ids [7, 9] and 8 selected, 7 is passed on; with no ids at all it is 0.
    this.strip.show(ids, ids.includes(selected) ? selected : (ids[0] ?? 0));
  }
  protected select(id: number): void {
    // A tap on the raised icon ends here, so nothing is redrawn for it.
    if (id === this.strip.selected) return;
    this.strip.selected = id;
    this.refresh();
  }
  protected refreshAll(): void {
    // The strip goes first, because it may replace a choice that is gone, and `refresh` should
    // then see the new one.
    this.showStrip();
    this.refresh();
  }
  protected override onDotsChanged(): void {
    this.showStrip();
  }
}
