/*
 * Draws the two kinds of rows in the retrieve lists and starts a purchase from their buttons. Taps
 * are bound once when the row is complete, while dataChanged fills in the entry. The tap handlers
 * read this.data when they run, so they act on the entry the row holds at that time.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { BagCfg } from '../../../common/item/BagCfg';
import type { ItemCell } from '../../../common/item/ItemCell';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { Panel_RetrieveTimesUI } from '../../../ids/panels';
import type { Button, Image, Label, Parts } from '../../../platform/ui/controls';
import { LilianGuanzhiCfg } from '../LilianGuanzhiCfg';
import { LilianRetrieveCfg } from './LilianRetrieveCfg';
import { retrievePractice } from './practicePurchase';
import { missedPoints, practiceCost, type SrcEntry } from './retrieveLists';

export interface PracticeEntry {
  id: number;
  count: number;
  order: number;
}

/** Practice points that were missed. */
export class LilianRetrieveItem_IR extends PanelRow<PracticeEntry> {
  declare bgImg: Image;
  declare nameLabel: Label;
  declare cntLabel: Label;
  declare expLabel: Label;
  declare costLabel: Label;
  declare retrieveBtn: Button;

  protected override onUIComplete(): void {
    // A list of one id leads to the panel for choosing times, not to the purchase of everything.
    this.bindTap(this.retrieveBtn, () => retrievePractice([this.data.id]));
  }
  override dataChanged(): void {
    const { id, order } = this.data;
    const exp = LilianGuanzhiCfg.ins().getHuodongExp(id);
    // Odd and even orders get different backgrounds, so neighbouring rows with consecutive orders
    // alternate.
    this.bgImg.source = order % 2 ? '86huangdi' : '86baidi';
    this.nameLabel.text = LilianGuanzhiCfg.ins().getHuodongName(id);
    // Shows points, not times: 3 missed times of 10 points each give 30.
    this.cntLabel.htmlText = SN.GS('lilian_guanzhi_retrieve_cnt').replace('CNT', String(missedPoints(id)));
    this.expLabel.text = `${exp}${SN.GS('dian')}/${SN.GS('ci')}`;
    // The cost is for one time, in line with the points per time above it, and not for all that
    // was missed. While the price is unknown the number stays blank.
    this.costLabel.text = `${practiceCost(exp) ?? ''}${SN.GS('gold')}`;
  }
}

/** An activity whose rewards can be bought back. */
export class SrcRetrieveItem_IR extends PanelRow<SrcEntry> {
  declare nameLabel: Label;
  declare priceLabel: Label;
  declare costImg: Image;
  declare rewardCompList: Parts<ItemCell>;
  declare retrieveBtn: Button;

  protected override onUIComplete(): void {
    // The entry's type is the currency of the tab, so the panel offers the same currency that the
    // row shows.
    this.bindTap(this.retrieveBtn, () => openPanel(Panel_RetrieveTimesUI, { id: this.data.id, costType: this.data.type }));
    this.rewardCompList.forEach((cell, i) => {
      // The rewards are looked up on the tap by the cell's place in the row. Cells without a
      // reward are hidden by dataChanged, so the index of a visible one has an entry.
      this.bindTap(cell.iconImg, () => UIUtil.loadCommonItemTip(LilianRetrieveCfg.ins().getRewards(this.data.id, this.data.type)[i][0]), false);
    });
  }
  override dataChanged(): void {
    const { id, count, type } = this.data;
    this.nameLabel.htmlText = `${LilianRetrieveCfg.ins().getHuodongName(id)}（${SN.GS('lilian_src_retrieve_times')}${count}${SN.GS('ci')}）`;
    this.priceLabel.text = String(LilianRetrieveCfg.ins().getPrice(id, type) ?? '');
    this.costImg.source = BagCfg.ins().getBuyItemCostTypeImg(type);
    const rewards = LilianRetrieveCfg.ins().getRewards(id, type);
    this.rewardCompList.forEach((cell, i) => {
      // The row has a fixed set of cells: with 2 rewards, the third and later ones are hidden.
      // Visibility is set both ways, because new data may bring more rewards than the last.
      cell.visible = i < rewards.length;
      if (!cell.visible) return;
      // Shows the amount for one time, not multiplied by the count in the name label.
      UIUtil.initRewardItem1(cell, rewards[i][0], rewards[i][1]);
      cell.nameLabel.visible = false;
    });
  }
}
