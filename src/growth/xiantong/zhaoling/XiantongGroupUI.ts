/*
 * Shows a group of prizes in a grid, where a prize is either an item or a xiantong.
 * XiantongZhaolingCfg tells which: a row asks for the item id first and turns to the xiantong id
 * when that is 0. Drawing and tapping follow the same order, so the tip fits the picture.
 */
import { show } from '../../../common/item/cellParts';
import type { ItemParts } from '../../../common/item/records';
import { type PrizeGrid, PrizeGroupUI } from '../../../common/lists/PrizeGroupUI';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { AuxType_xiantong } from '../../../ids/auxTypes';
import { Panel_XiantongDetailTipUI } from '../../../ids/panels';
import { type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { Aux2Mgr } from '../../aux2/Aux2Mgr';
import type { Prize, PrizeKind } from '../../aux2/treasure/PrizeViewCfg';
import { XiantongDetailTipUI } from './XiantongDetailTipUI';
import { XiantongZhaolingCfg } from './XiantongZhaolingCfg';

/** A prize of the calls: an item, or else a xiantong. */
export class XiantongGroupItem_IR extends ItemRenderer<Prize> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare cntLabel: Label;

  /**
   * Worked out from the current data at every use, so nothing has to be reset when the row gets
   * another prize.
   */
  private get itemId(): number {
    return XiantongZhaolingCfg.ins().itemIdOf(this.data);
  }
  private get xiantongId(): number {
    return XiantongZhaolingCfg.ins().xiantongIdOf(this.data);
  }
  protected override onUIComplete(): void {
    this.iconImg.aett(() => {
      // A prize with neither id opens nothing.
      if (this.itemId) UIUtil.loadCommonItemTip(this.itemId);
      else if (this.xiantongId) openPanel(Panel_XiantongDetailTipUI, XiantongDetailTipUI.getXiantongCfgDetailTipData(this.xiantongId));
    });
  }
  override dataChanged(): void {
    const { itemId, xiantongId } = this;
    show(false, this.nameLabel, this.cntLabel);
    // Ends here for an item; the images below are looked up by a xiantong id, which such a prize
    // does not need.
    if (itemId) return UIUtil.initBagItem2ById(this, itemId);
    const cfg = Aux2Mgr.ins().getCfg(AuxType_xiantong);
    this.bgImg.source = cfg.getQualityImg(xiantongId);
    this.iconImg.source = cfg.getIconUrl(xiantongId);
    this.baseImg.source = cfg.getQualityBaseImg(xiantongId);
  }
}

/** One group of prizes. */
export class XiantongGroupUI extends PrizeGroupUI<Prize> {
  declare xiantongScroller: Scroller;

  constructor({ xiantongType, xiantongZhaolingType }: { xiantongType: number; xiantongZhaolingType: PrizeKind }) {
    // The kind goes first here, ordinary or advanced, and then the type within it.
    super(XiantongZhaolingCfg.ins().prizeGroup(xiantongZhaolingType, xiantongType));
  }
  /**
   * A getter on the class can be read while the base constructor is still running; a field set
   * here would get its value after that.
   */
  override get skinName(): string {
    return 'xiantongGroupUISkin';
  }
  /**
   * Built on reading, so it takes the scroller as it is at that moment.
   */
  protected get grid(): PrizeGrid<Prize> {
    const gaps = { paddingLeft: 6, horizontalGap: 25 };
    return { scroller: this.xiantongScroller, ir: XiantongGroupItem_IR, irsn: 'reward_item19', gaps };
  }
}
