/*
 * Lists the hunyu in the bag, lets the player tick some and sends the ticked ids to be taken
 * apart. The selection is the shared state: cells write to it, the select-all button adds to it,
 * and the request reads from it. Each refresh first prunes the selection and then rebuilds the
 * rows from it.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { Selection } from '../../../common/lists/Selection';
import { LocalMsg_FMSYSTEM_HunyuChange } from '../../../ids/localMessages';
import { NetMsg_FMSYSTEM_HunyuResolve } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { FmSystemMgr } from './FmSystemMgr';
import { FmSystemResolveItem_IR, type HunyuChoice } from './FmSystemResolveItem_IR';
import { resolvable } from './resolvable';

/**
 * The order here is the order of the list, since the bag is read one quality after another; a
 * quality left out would not be listed.
 */
const QUALITIES = [1, 2, 3, 4, 5, 6];

/** Takes spare hunyu apart. */
export class SubFmSystemResolveUI extends PanelUILayer {
  readonly pskinName = 'subFmSystemResolveUISkin';
  protected override readonly redrawsOn = ['FmSystemNty', 'FengmoBagNty'];
  protected override readonly redrawsOnLocal = [LocalMsg_FMSYSTEM_HunyuChange];
  declare itemScroller: Scroller;
  declare noneLabel: Label;
  declare selAllBtn: Button;
  declare resolveBtn: Button;
  private readonly spares = new ArrayCollection<HunyuChoice>();
  private readonly chosen = new Selection();

  protected override initCommon(): void {
    const layout = new TileLayout({ requestedColumnCount: 5, horizontalGap: 3, verticalGap: 12 });
    this.bindList(this.itemScroller, { dp: this.spares, ir: FmSystemResolveItem_IR, irsn: 'fmSystemResolve_item', layout });
    this.bindTap(this.selAllBtn, () => this.selectAll());
    this.bindTap(this.resolveBtn, () => this.resolve());
  }
  protected override refresh(): void {
    const mgr = FmSystemMgr.ins();
    const ids = QUALITIES.flatMap((quality) => mgr.getBagIdsByQuality(quality));
    // Pieces that have left the bag or been locked since they were ticked drop out here. This has
    // to come before the rows are built, because they copy their tick from the selection.
    this.chosen.keep((id) => ids.includes(id) && !mgr.isLockHunyu(id));
    this.spares.source = ids.map((id) => ({ id, chosen: this.chosen.has(id), choose: (on) => this.chosen.put(id, on) }));
    show(!ids.length, this.noneLabel);
  }
  /** Ticks all but the two best qualities, which the player picks by hand. */
  private selectAll(): void {
    // Adds to what was ticked by hand and clears nothing; the refresh after it makes the new ticks
    // visible.
    for (const id of resolvable()) this.chosen.put(id, true);
    this.refresh();
  }
  private resolve(): void {
    // An empty choice ends in a hint, without a request.
    if (!this.chosen.size) return SN.AMTK('fm_system_resolve_none');
    this.requestOnce(NetMsg_FMSYSTEM_HunyuResolve, { ids: this.chosen.ids }, () => this.refresh(), 'chosen');
  }
}
