/*
 * Draws one group of prizes as a grid of item cells. The group names its scroller, cell class and
 * spacing in grid; each cell gets a Prize, looks up its item id in the table and fills itself from
 * that id.
 */
import { show } from '../../../common/item/cellParts';
import type { ItemParts } from '../../../common/item/records';
import { type PrizeGrid, PrizeGroupUI } from '../../../common/lists/PrizeGroupUI';
import * as UIUtil from '../../../common/UIUtil';
import { type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import type { Prize } from './PrizeViewCfg';
import { TianxianTreasureCfg } from './TianxianTreasureCfg';

/** A prize of the draw for tianxian. */
export class TianxianGroupItem_IR extends ItemRenderer<Prize> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare cntLabel: Label;

  private get itemId(): number {
    return TianxianTreasureCfg.ins().itemIdOf(this.data);
  }
  protected override onUIComplete(): void {
    super.onUIComplete();
    // The id is read when the tap comes, so it fits the prize the cell holds then. An id of 0
    // means the table names no item, and no tip opens.
    this.iconImg.aett(() => {
      if (this.itemId) UIUtil.loadCommonItemTip(this.itemId);
    });
  }
  /**
   * The labels are hidden after the filling, so they end up hidden whatever it did to them.
   */
  override dataChanged(): void {
    UIUtil.initBagItem2ById(this, this.itemId);
    show(false, this.nameLabel, this.cntLabel);
  }
}

/** One group of prizes. */
export class TianxianGroupUI extends PrizeGroupUI<Prize> {
  declare tianxianScroller: Scroller;

  override get skinName(): string {
    return 'tianxianGroupUISkin';
  }
  protected get grid(): PrizeGrid<Prize> {
    const gaps = { paddingLeft: 6, horizontalGap: 25 };
    return { scroller: this.tianxianScroller, ir: TianxianGroupItem_IR, irsn: 'reward_item19', gaps };
  }
}
