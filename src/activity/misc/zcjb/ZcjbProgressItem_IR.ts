/*
 * Draws one group of steps along a recharge bar. The amount of the last id is the full length, so
 * the fill of the bar and the place of each cell are shares of that one number. Amounts and
 * rebates are looked up in ZcjbActivityCfg by activity and id, and a change of data redraws the
 * whole row.
 */
import { PanelRow } from '../../../app/PanelRow';
import { show } from '../../../common/item/cellParts';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { setRewardAuxItem } from '../../../common/item/uiAuxCell';
import { Item_Gold } from '../../../ids/moneyItems';
import { Component, type Image, type Label, type Parts, type ProgressBar } from '../../../platform/ui/controls';
import type { ItemCell } from '../../../common/item/ItemCell';
import { ZcjbActivityCfg } from './ZcjbActivityCfg';

/** Where a step without an amount would stand, and the length of the bar, in pixels. */
const START = -40;
const LENGTH = 446;
const FULL = 100;

/** What an amount brings. */
export class ZcjbStepCell extends Component {
  declare itemCell: ItemCell;
  declare rmbLabel: Label;
  declare selImg: Image;
}
export interface ZcjbGroup {
  ids: readonly number[];
  rwIds: readonly number[];
  selId: number;
  rechargeNum: number;
  activityId: number;
}

/** Four amounts on one bar. */
export class ZcjbProgressItem_IR extends PanelRow<ZcjbGroup> {
  declare rewardCompList: Parts<ZcjbStepCell>;
  declare progressBar: ProgressBar;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.rewardCompList.forEach((cell, i) => {
      cell.itemCell.nameLabel.visible = false;
      // The callback reads this.data when it runs, so it is bound once and still fits after the
      // row has been given another group.
      cell.itemCell.iconImg.aett(() => RewardItemUtil.showItemDetail([this.rewardOf(this.data.ids[i]!)], 0));
    });
  }
  private rewardOf(id: number): [itemId: number, count: number] {
    return [Item_Gold, ZcjbActivityCfg.ins().getRebateById(this.data.activityId, id)];
  }
  override dataChanged(): void {
    const { ids, activityId, rechargeNum, selId } = this.data;
    const cfg = ZcjbActivityCfg.ins();
    const full = cfg.getRmbById(activityId, ids.at(-1)!);
    // With 30 recharged of a full 40 the bar stands at 75, and beyond 40 it stays at 100. A full
    // amount of 0 cannot be divided by and leaves it empty.
    this.progressBar.value = full > 0 ? Math.min((rechargeNum / full) * FULL, FULL) : 0;
    this.rewardCompList.forEach((cell, i) => {
      const id = ids[i];
      show(id !== undefined, cell);
      // A group with fewer ids than there are cells hides the rest.
      if (id === undefined) return;
      const rmb = cfg.getRmbById(activityId, id);
      setRewardAuxItem(cell.itemCell, this.rewardOf(id));
      // For amounts of 10 to 40, the step of 10 stands at -40 + 446 * 10 / 40 = 71.5 and the last
      // at 406.
      cell.x = START + (full > 0 ? (LENGTH * rmb) / full : 0);
      cell.rmbLabel.text = String(rmb);
      show(id === selId, cell.selImg);
    });
  }
}
