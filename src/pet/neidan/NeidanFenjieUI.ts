/*
 * Lists the neidans that no pet wears and sends the chosen ones to be taken apart. `refresh` is
 * the centre: it rebuilds the rows, prunes the selection and sets the button, and it runs after
 * each tick and around each request. The subclass supplies the config, the row class and the spare
 * items.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { show } from '../../common/item/cellParts';
import type { BagItem } from '../../common/item/records';
import { Selection } from '../../common/lists/Selection';
import { sortBy } from '../../common/lists/sortBy';
import * as Net from '../../ids/netMessages';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import type { NeidanBaseCfg } from './NeidanBaseCfg';
import type { FenjieChoice, NeidanFenjieItem_IR } from './NeidanFenjieItem_IR';
import { PetNeidanMgr } from './PetNeidanMgr';

const THREE_COLUMNS = { requestedColumnCount: 3, horizontalGap: 12, verticalGap: 12 };
/**
 * Quality outranks level as long as levels stay below this number: quality 2 at level 5 gives
 * 20,005 and comes after quality 1 at level 80 with 10,080.
 */
const BY_QUALITY = 10_000;

/** Takes spare neidans apart for what raises the others. Locked ones are spared. */
export abstract class NeidanFenjieUI extends PanelUILayer {
  readonly pskinName = 'petNeidanFenjieUISkin';
  /**
   * Each of these can change which neidans are spare, locked or still in the bag.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_PETNEIDAN_LockNeidan,
    Net.NetMsg_PETNEIDAN_PetNeidanResolve,
    Net.NetMsg_PETNEIDAN_onPetExcNeidanInsetNty,
    Net.NetMsg_BAG_onItemChange,
  ];
  declare bgComp?: BgComp;
  declare itemScroller: Scroller;
  declare noneLabel?: Label;
  declare fenjieBtn: Button;
  protected abstract readonly cfg: NeidanBaseCfg;
  protected abstract readonly ir: new () => NeidanFenjieItem_IR;
  /**
   * Kept by item id apart from the rows, so the choice outlives the rebuilding of the list.
   */
  private readonly chosen = new Selection();
  private readonly offered = new ArrayCollection<FenjieChoice>();

  /** The neidans that no pet wears. */
  protected abstract spares(): BagItem[];

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.fenjieBtn, () => this.fenjie());
    const layout = new TileLayout(THREE_COLUMNS);
    this.bindList(this.itemScroller, { dp: this.offered, ir: this.ir, irsn: 'pet_neidan_fenjieitem01', layout });
  }
  /** Lists the spare neidans, the plainest first. */
  protected override refresh(): void {
    const spares = sortBy(this.spares(), ({ itemId, lv }) => BY_QUALITY * this.cfg.getNeidanQuality(itemId) + lv);
    const free = new Set(spares.map(({ id }) => id).filter((id) => !PetNeidanMgr.ins().isInLockIds(id)));
    // Drops ids that have been locked, put on a pet or used up since they were chosen. This must
    // come before the rows and the button read the selection.
    this.chosen.keep((id) => free.has(id));
    this.offered.replaceAll(spares.map((item) => ({ item, chosen: this.chosen.has(item.id), choose: (on) => this.choose(item.id, on) })));
    show(!spares.length, this.noneLabel);
    this.fenjieBtn.enabled = this.chosen.size > 0;
  }
  /**
   * The redraw gives the rows their new `chosen` value and switches the button on with the first
   * tick and off when the last one goes.
   */
  private choose(id: number, on: boolean): void {
    this.chosen.put(id, on);
    this.refresh();
  }
  /** Takes the chosen neidans apart. They are no longer chosen, whatever the answer. */
  private fenjie(): void {
    this.refresh(); // some may have been locked meanwhile
    const petNeidanIds = this.chosen.ids;
    if (!petNeidanIds.length) return;
    // Cleared and redrawn before the request goes out, so the button is off at once and a second
    // call finds nothing chosen and returns.
    this.chosen.reset();
    this.refresh();
    this.requestMsg(Net.NetMsg_PETNEIDAN_PetNeidanResolve, { petNeidanIds });
  }
}
