import { CommonGiftUI } from '../../../activity/base/CommonGiftUI';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { CommonGiftCfg } from '../../../shop/gift/CommonGiftCfg';

/** Packs for who wants to ascend. */
export class FlyDiscountGiftUI extends CommonGiftUI {
  protected override initDetailGrp(): void {}

  protected override refreshDetailGrp(): void {
    if (this.priceImg) this.priceImg.source = CommonGiftCfg.ins().getWorthImage(this.gradeIdSel, this.activityId);
  }
  protected override refreshRewardScroller(): void {
    const rewards = CommonGiftCfg.ins().getReward(this.gradeIdSel, this.activityId);
    rewardStrip(this.rewardScroller, rewards, { irsn: 'reward_auxitem10', ir: RewardAuxItem_IR, gap: 15, centre: [6, 83, 15] });
  }
}
