/*
 * Shows one composable book with the chips held and needed, and sends the request to compose it.
 * The taps are bound once the row's parts exist, while `dataChanged` redraws it for the book in
 * `data`. Button and source link exclude each other through the same check.
 */
import { PanelRow } from '../../../app/PanelRow';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { linkToSources } from '../../../common/source/sources';
import * as UIUtil from '../../../common/UIUtil';
import { NetMsg_FIVELINEBOOK_ComposeTianShuNty } from '../../../ids/netMessages';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { canCompose, chipsOf } from './bookSteps';

/** A book that chips can become: with enough of them a button makes it, else a link leads to more. */
export class FiveLineBookComposeItem_IR extends PanelRow<{ id: number }> {
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare composeBtn: Button;
  declare dotImg: Image;
  declare srcLabel: Label;

  protected override onUIComplete(): void {
    // The callbacks read `this.data` when they run, not when they are bound, so they follow the
    // row if it is given another book.
    this.itemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.data.id));
    this.bindTap(this.composeBtn, () => this.requestOnce(NetMsg_FIVELINEBOOK_ComposeTianShuNty, { bookId: this.data.id }));
    linkToSources(this.srcLabel, () => chipsOf(this.data.id).chipId);
  }
  override dataChanged(): void {
    const { id } = this.data;
    const { need, have } = chipsOf(id);
    UIUtil.initBagItem2ById(this.itemComp, id);
    this.nameLabel.text = BagCfg.ins().getItemName(id);
    UIUtil.initColourItemName(this.nameLabel, BagCfg.ins().getItemQuality(id), true);
    showHeld(this.cntLabel, have, need);
    // The dot goes with the button: whenever the book can be made, both are shown.
    show(canCompose(id), this.composeBtn, this.dotImg);
    show(!canCompose(id), this.srcLabel);
  }
}
