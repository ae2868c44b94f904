/*
 * Lists the spare books as material for raising a worn one and shows how many are chosen. The
 * choice itself lives in XianTongMiJiMgr, not in this panel: a redraw asks the manager about every
 * book, and a message about a changed choice or a changed bag causes that redraw.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import { LocalMsg_XIANTONG_MijiUpgradeSelChange } from '../../../ids/localMessages';
import { NetMsg_BAG_onItemChange } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { XianTongMiJiMgr } from '../XianTongMiJiMgr';
import { spareBooks } from './books';
import { type MijiMaterial, MijiUpgradeItem_IR } from './MijiUpgradeItem_IR';

/** The books that can be spent on raising the worn one. */
export class XiantongMijiMaterialUI extends PanelUILayer<{ bookUId: number; places: number }> {
  readonly pskinName = 'xiantongMijiMaterialUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange];
  protected override readonly redrawsOnLocal = [LocalMsg_XIANTONG_MijiUpgradeSelChange];
  declare bgComp?: BgComp;
  declare itemScroller: Scroller;
  declare noneLabel?: Label;
  /** Chosen, of how many places. */
  declare countLabel: Label;
  declare confirmBtn: Button;
  private readonly materials = new ArrayCollection<MijiMaterial>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // Nothing has to be handed over here, since the manager already holds the choice; the panel
    // below reads it from there.
    this.bindTap(this.confirmBtn, () => this.close());
    const layout = new VerticalLayout({ gap: 8 });
    this.bindList(this.itemScroller, { dp: this.materials, ir: MijiUpgradeItem_IR, irsn: 'xiantong_miji_material_item', layout });
  }
  protected override refresh(): void {
    // A row gets the id of the book to raise and the number of places along with its item, so it
    // needs no way back to this panel. The records are new on each redraw, as `sel` is only a
    // snapshot of the choice.
    this.materials.source = spareBooks().map((item) => ({ ...this.data, item, sel: XianTongMiJiMgr.ins().isInUpgradeSelIds(item.id) }));
    show(!this.materials.length, this.noneLabel);
    this.countLabel.text = `${XianTongMiJiMgr.ins().getSelCount()} / ${this.data.places}`;
  }
}
