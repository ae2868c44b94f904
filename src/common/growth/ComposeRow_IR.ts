/*
 * A list row for one item that can be made from chips. A subclass names the chips, their source
 * and the act of composing; `dataChanged` compares the bag with the need and shows either the
 * button with its badge or the link. The taps are bound once and read the row's data when they
 * happen, so they stay right when the row gets other data.
 */
import { PanelRow } from '../../app/PanelRow';
import { SysFuncSkipCfg } from '../../app/sys/SysFuncSkipCfg';
import { SysFuncSkipUtil } from '../../app/sys/SysFuncSkipUtil';
import type { Button, Image, Label } from '../../platform/ui/controls';
import { BagCfg } from '../item/BagCfg';
import { BagMgr } from '../item/BagMgr';
import { show } from '../item/cellParts';
import type { ItemCell } from '../item/ItemCell';
import * as UIUtil from '../UIUtil';
import { showHeld } from './showHeld';

/** Something that chips can become, by its item id: with enough of them a button makes it, else a link leads to more. */
export abstract class ComposeRow_IR<Data extends { id: number } = { id: number }> extends PanelRow<Data> {
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare composeBtn: Button;
  declare dotImg: Image;
  declare srcLabel: Label;

  /**
   * Read anew at each redraw and at a tap on the link, so it must follow the current `data`.
   */
  protected abstract get chips(): readonly [itemId: number, need: number];
  /** Where the chips come from, a row of the ways to things. */
  protected abstract get source(): number;
  protected abstract compose(): void;

  protected override onUIComplete(): void {
    this.itemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.data.id));
    this.bindTap(this.composeBtn, () => this.compose());
    this.bindTap(this.srcLabel, () => this.openSource(), false);
  }
  override dataChanged(): void {
    const { id } = this.data;
    const [chipId, need] = this.chips;
    const have = BagMgr.ins().getItemCountByItemId(chipId);
    // A need of 0 never counts as enough: 3 of 3 shows the button, 5 of 0 the link.
    const enough = need > 0 && have >= need;
    UIUtil.initBagItem2ById(this.itemComp, id);
    this.nameLabel.text = BagCfg.ins().getItemName(id);
    UIUtil.initColourItemName(this.nameLabel, BagCfg.ins().getItemQuality(id), true);
    showHeld(this.cntLabel, have, need);
    show(enough, this.composeBtn, this.dotImg);
    show(!enough, this.srcLabel);
    this.srcLabel.text = SysFuncSkipCfg.ins().getSysDesc(this.source);
    this.srcLabel.underline = SysFuncSkipCfg.ins().getIsSkip(this.source) !== 0;
  }
  private openSource(): void {
    // Leads to the chips, not to the item they become.
    SysFuncSkipUtil.skipBySource(this.source, this.chips[0]);
  }
}
