/*
 * Joins a strip of artifacts with the step-by-step raising of StepPanel. The strip holds the
 * chosen id, and lineId passes it on to the lines, prices and requests. Subclasses give the items
 * to watch and set isKenyin, which switches the strip's cells, their dots and the upgrade message
 * between artifacts and engravings.
 */
import { DotUtil } from '../../../app/dot/DotUtil';
import { StepPanel } from '../../../common/growth/StepPanel';
import { IconStrip } from '../../../common/lists/IconStrip';
import { sortBy } from '../../../common/lists/sortBy';
import * as Net from '../../../ids/netMessages';
import type { Button, Image, Label, Scroller } from '../../../platform/ui/controls';
import { Dot_Keyin, Dot_Shengqi } from './dotKinds';
import { ShengqiCfg } from './ShengqiCfg';
import { ShengqiItem_IR } from './ShengqiItem_IR';
import { ShengqiMgr } from './ShengqiMgr';

/** Chooses an artifact and raises one of its lines. */
export abstract class ShengqiStepPanel<Data = void> extends StepPanel<Data> {
  declare auxScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare upgradeCostLabel: Label;
  declare upgradeCostImg: Image;
  protected strip!: IconStrip<ShengqiItem_IR['data']>;
  /** The panel is about the engravings. */
  protected abstract readonly isKenyin: boolean;

  /** The items whose changes in the bag redraw the panel. */
  protected abstract items(): number[];
  /** Chosen when the panel opens; otherwise the first of the list. */
  protected get firstId(): number {
    // With no artifacts configured the id is 0, for which ShengqiMgr answers as for an inactive
    // artifact.
    return sortedShengqis()[0] ?? 0;
  }
  protected get lineId(): number {
    return this.strip.selected;
  }
  protected get costParts(): { label: Label; img: Image } {
    return { label: this.upgradeCostLabel, img: this.upgradeCostImg };
  }

  protected override initCommon(): void {
    super.initCommon();
    this.strip = new IconStrip(this, {
      scroller: this.auxScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: ShengqiItem_IR,
      irsn: 'magic_ring_item01',
      item: (id, sel) => ShengqiItem_IR.toAuxScrollerItemData(id, sel, this.isKenyin),
      picked: (id) => this.select(id),
      lit: (id) => DotUtil.isShengqiDotActive(id, this.isKenyin ? Dot_Keyin : Dot_Shengqi),
    });
    this.strip.show(sortedShengqis(), this.firstId);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_TIANMING_onShengqiInfoNty, () => {
      // The list is sorted anew because an activation changes the order.
      this.strip.show(sortedShengqis());
      this.refresh();
    });
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => this.items().includes(itemId) && this.refresh());
  }
  protected override onDotsChanged(): void {
    this.strip.show(sortedShengqis());
  }

  /** A run raises the artifact for which it was begun. */
  protected select(id: number): void {
    // A tap on the artifact already chosen must not end a run in progress.
    if (id === this.lineId) return;
    // The run stops before the selection moves, because send reads lineId at the time of each step
    // and would otherwise spend on the new artifact.
    this.steps.auto.stop();
    this.strip.selected = id;
    this.refresh();
  }
  protected send(_buysMissing: boolean, replied: (reply: { status?: unknown }) => void, refused: () => void): void {
    const msg = this.isKenyin ? Net.NetMsg_SHENGQI_KeyinUpgrade : Net.NetMsg_SHENGQI_ShengqiUpgrade;
    this.requestMsg(msg, { shengqiId: this.lineId, costType: this.steps.payment.kind }, replied, refused);
  }
}

/**
 * The order is negated to put the highest first: an active artifact of quality 3 has 103 and comes
 * before an inactive one of quality 5, which has 5.
 */
const sortedShengqis = (): number[] => sortBy(ShengqiCfg.ins().getShengqiIds(), (id) => -ShengqiMgr.ins().getShengqiOrder(id));
