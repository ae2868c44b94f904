/*
 * Draws a row for one book and wires its taps. The tap handlers are bound once and read this.data
 * when they run, so they follow whichever book the row holds by then. dataChanged fills the row
 * from chipsOf and canCompose, and composing itself is left to the request.
 */
import { PanelRow } from '../../../app/PanelRow';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_FIVELINEBOOK_ComposeTianShuNty } from '../../../ids/netMessages';
import { Panel_ItemSource } from '../../../ids/panels';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { SOURCES_OF_GROWTH_ITEMS } from '../../../shop/base/ShopUtil';
import { canCompose, chipsOf } from './bookSteps';

/** A book that chips can become: with enough of them a button makes it, else a link leads to more. */
export class FiveLineBookComposeItem_IR extends PanelRow<{ id: number }> {
  /**
   * Declared without emitting a field, since a real one could reset to undefined what the base
   * class has already assigned.
   */
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare countLabel: Label;
  declare composeBtn: Button;
  declare dotImg: Image;
  declare srcLabel: Label;

  protected override onUIComplete(): void {
    UIUtil.underline(this.srcLabel);
    this.itemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.data.id));
    this.bindTap(this.composeBtn, () => this.requestMsg(NetMsg_FIVELINEBOOK_ComposeTianShuNty, { bookId: this.data.id }));
    // The panel is opened for the chip, not for the book, because chips are what the player lacks.
    this.bindTap(
      this.srcLabel,
      () => openPanel(Panel_ItemSource, { itemId: chipsOf(this.data.id).chipId, itemSrcType: SOURCES_OF_GROWTH_ITEMS }),
      false,
    );
  }
  override dataChanged(): void {
    const { id } = this.data;
    const { need, have } = chipsOf(id);
    UIUtil.initBagItem2ById(this.itemComp, id);
    this.nameLabel.text = BagCfg.ins().getItemName(id);
    UIUtil.initColourItemName(this.nameLabel, BagCfg.ins().getItemQuality(id), true);
    showHeld(this.countLabel, have, need);
    // The link below takes the opposite condition, so a row offers either the button or the link.
    show(canCompose(id), this.composeBtn, this.dotImg);
    show(!canCompose(id), this.srcLabel);
  }
}
