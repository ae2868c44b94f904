/*
 * Lets the player tick unworn talismans and sends the ticked ids off to be taken apart. The
 * selection lives in `chosen`, by id, and outlasts the rebuilding of the list. Each refresh first
 * prunes it against the bag and the locks, then makes new entries whose `choose` callback leads
 * from the cell back to the panel. The gain line is worked out from the same selection, so it
 * follows both single ticks and full redraws.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { sumAttrs } from '../../../common/growth/fcSums';
import { show } from '../../../common/item/cellParts';
import type { BagItem } from '../../../common/item/records';
import { Selection } from '../../../common/lists/Selection';
import { sortBy } from '../../../common/lists/sortBy';
import * as Net from '../../../ids/netMessages';
import { Ev_Change } from '../../../platform/events';
import { ArrayCollection, type Button, type CheckBox, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { Fuzhou_Fenjie } from '../xiuchan/lists';
import { XiuchanCfg } from '../xiuchan/XiuchanCfg';
import { isSpare } from './lines';
import { XiuchanFuzhouBagMgr } from './XiuchanFuzhouBagMgr';
import { XiuchanFuzhouItem04_IR } from './XiuchanFuzhouItem04_IR';

interface Choice {
  item: BagItem;
  chosen: boolean;
  /**
   * Hands the tick back to the panel, so the cell needn't know the selection.
   */
  choose: (on: boolean) => void;
}
const COLUMNS = { requestedColumnCount: 5, horizontalGap: 8, verticalGap: 8 };

/** A talisman that may be taken apart. While it is locked it can't be chosen. */
export class FuzhouFenjieItem_IR extends XiuchanFuzhouItem04_IR<Choice> {
  declare selBtn: CheckBox;

  protected override onUIComplete(): void {
    super.onUIComplete();
    // Looks up `this.data` at the time of the tap, so a cell that has been given another entry
    // acts for that one.
    this.selBtn.on(Ev_Change, () => this.data.choose(this.selBtn.selected));
  }
  override dataChanged(): void {
    super.dataChanged();
    // Both states are set on each change of data; otherwise a cell would keep the tick or the lock
    // of the entry it showed before.
    this.selBtn.selected = this.data.chosen;
    this.selBtn.enabled = !XiuchanFuzhouBagMgr.ins().isInLockIds(this.data.item.id);
  }
}

/** Takes spare talismans apart, for energies. */
export class SubXcjnFenjieUI extends PanelUILayer {
  readonly pskinName = 'subXcjnFenjieUISkin';
  /**
   * The unlock message is listed because a lock decides whether a cell can be ticked and whether
   * its id may stay chosen.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_XIUCHAN_onXiuchanFuzhouInfoNty,
    Net.NetMsg_XIUCHAN_onXiuchanFuzhouBagNty,
    Net.NetMsg_XIUCHAN_FuzhouUnlock,
    Net.NetMsg_BAG_onItemChange,
  ];
  declare itemScroller: Scroller;
  declare noneLabel: Label;
  declare gainLabel: Label;
  declare selAllBtn: Button;
  declare fenjieBtn: Button;
  private readonly spares = new ArrayCollection<Choice>();
  private readonly chosen = new Selection();

  protected override initCommon(): void {
    const layout = new TileLayout(COLUMNS);
    this.bindList(this.itemScroller, { dp: this.spares, ir: FuzhouFenjieItem_IR, irsn: 'xiuchan_fuzhou_fenjie_item', layout });
    this.bindTap(this.selAllBtn, () => this.selectAll());
    this.bindTap(this.fenjieBtn, () => this.takeApart());
  }
  protected override refresh(): void {
    const items = sortBy(XiuchanFuzhouBagMgr.ins().getUnEquipedItems(), ({ itemId }) => XiuchanCfg.ins().getFuzhouQuality(itemId));
    // Drops ids that have left the bag, are worn or have been locked. It has to run before the
    // entries are built, which copy the chosen state. With 7, 8 and 9 chosen, 8 gone and 9 locked,
    // only 7 stays.
    this.chosen.keep((id) => items.some((item) => item.id === id) && !XiuchanFuzhouBagMgr.ins().isInLockIds(id));
    this.spares.source = items.map((item) => ({
      item,
      chosen: this.chosen.has(item.id),
      choose: (on) => this.choose(item.id, on),
    }));
    show(!items.length, this.noneLabel);
    this.refreshGain();
  }
  private refreshGain(): void {
    // The selection holds bag ids, while the yield is configured by item id, hence the lookup for
    // each one.
    const gains = this.chosen.ids.flatMap((id) => [...XiuchanCfg.ins().getFuzhouFenjie(XiuchanFuzhouBagMgr.ins().getItemId(id))]);
    const text = sumAttrs(gains).map(([energy, count]) => `${XiuchanCfg.ins().getLingnengName(energy)}+${count}`);
    // With nothing chosen the joined text is empty, and a plain 0 is shown instead.
    this.gainLabel.text = text.join('  ') || '0';
  }
  private choose(id: number, on: boolean): void {
    this.chosen.put(id, on);
    this.refreshGain();
  }
  /** The best are left to the player. */
  private selectAll(): void {
    // Only adds ticks, so what the player chose by hand stays chosen, even if `isSpare` would pass
    // it over.
    for (const item of XiuchanFuzhouBagMgr.ins().getUnEquipedItems()) if (isSpare(item)) this.chosen.put(item.id, true);
    // Redraws the ticks and also prunes the selection, which takes out any locked talisman just
    // added.
    this.refresh();
  }
  private takeApart(): void {
    if (!this.chosen.size) return SN.AMTK('fuzhou_fenjie_none');
    // The targets travel in `ids`, so `id` is 0. The selection isn't emptied here: ids drop out in
    // `refresh` once the bag no longer holds them.
    this.requestOnce(Net.NetMsg_XIUCHAN_Fuzhou, { id: 0, type: Fuzhou_Fenjie, ids: [...this.chosen.ids] }, undefined, 'chosen');
  }
}
