/*
 * Draws one row of the investment plan: its number, its rewards and whether they are taken. The
 * row's id is the data itself and serves as the key for both the reward table and the taken list.
 */
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import type { ItemCell } from '../../common/item/ItemCell';
import { RewardItemUtil } from '../../common/item/RewardItemUtil';
import { type Image, ItemRenderer, type Label, type Parts } from '../../platform/ui/controls';
import { InvestmentPlanCfg } from './InvestmentPlanCfg';

/** What the plan pays on one of its days. */
export class InvestmentPlanItem_IR extends ItemRenderer<number> {
  declare dayLabel: Label;
  declare hasDrawImg: Image;
  declare rewardItemList: Parts<ItemCell>;

  protected override onUIComplete(): void {
    this.rewardItemList.forEach((cell, i) => {
      cell.nameLabel.visible = false;
      // Bound once when the skin is ready, but the row is read at the tap, so a renderer given new
      // data opens the right item.
      cell.iconImg.aett(() => RewardItemUtil.showItemDetail(InvestmentPlanCfg.ins().getReward(this.data), i));
    });
  }
  override dataChanged(): void {
    this.dayLabel.text = String(this.data);
    this.hasDrawImg.visible = KaifuActivityMgr.ins().isInInvestmentPlanGift(this.data);
    RewardItemUtil.initRewardItem(InvestmentPlanCfg.ins().getReward(this.data), this.rewardItemList);
  }
}
