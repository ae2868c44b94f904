/*
 * Shows one reward of the dice hunt as a row: the number of rolls, up to two items and the claim
 * button. The data is a config id. `dataChanged` redraws from it, while the tap handlers read
 * `this.data` at the moment of the tap, so they stay right when the row gets another id.
 */
import { PanelRow } from '../../../app/PanelRow';
import { showClaim } from '../../../common/claim/showClaim';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { initRewardItem1 } from '../../../common/item/uiItemCell';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { NetMsg_WONDERFULACTIVITY_onCsmTreasureHuntRwd } from '../../../ids/netMessages';
import type { Button, Image, Label, Parts } from '../../../platform/ui/controls';
import { ConsumeTreasureCfg } from './ConsumeTreasureCfg';
import { huntRewards } from './diceHunt';

/** What so many rolls of the dice hunt bring. */
export class CsmTreasureRewardItem_IR extends PanelRow<number> {
  declare timesLabel: Label;
  declare rewardCompList: Parts<ItemCell, 2>;
  declare drawBtn: Button;
  declare dotImg: Image;
  declare hasDrawImg: Image;

  protected override onUIComplete(): void {
    // Relies on `dataChanged` having hidden the cells without a reward: a tap on such a cell would
    // index undefined and throw.
    this.rewardCompList.forEach((cell, i) => cell.iconImg.aett(() => loadCommonItemTip(huntRewards.reward(this.data)[i]![0])));
    this.bindTap(this.drawBtn, () => this.requestOnce(NetMsg_WONDERFULACTIVITY_onCsmTreasureHuntRwd, { cfgId: this.data }), false);
  }
  override dataChanged(): void {
    const id = this.data;
    this.timesLabel.text = String(ConsumeTreasureCfg.ins().getTimes(id) ?? '');
    const rewards = huntRewards.reward(id);
    this.rewardCompList.forEach((cell, i) => {
      // With one reward, the second cell gets undefined for both values and is hidden.
      const [itemId, count] = rewards[i] ?? [];
      show(itemId !== undefined, cell);
      if (itemId !== undefined) initRewardItem1(cell, itemId, count!);
      show(false, cell.nameLabel);
    });
    const { drawBtn: draw, hasDrawImg: taken, dotImg: dot } = this;
    showClaim({ draw, taken, dot }, huntRewards.state(id), true); // the server tells whoever is too early
  }
}
