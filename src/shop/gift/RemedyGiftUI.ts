/*
 * Adapts the common gift panel to packs that are paid with money: the base keeps the selected
 * pack, and the overrides here supply the frame, the reward grid and the two price texts.
 */
import { CommonGiftUI } from '../../activity/base/CommonGiftUI';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { CommonRewardItem1_IR, type RewardEntry } from '../../common/item/rewardCells';
import { ArrayCollection, type Label } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import { CommonGiftCfg } from './CommonGiftCfg';

/** Packs for who has fallen behind, all for money. */
export class RemedyGiftUI extends CommonGiftUI {
  declare bgComp: BgComp;
  declare closeBtn: never;
  declare priceLabel: Label;
  declare oldPriceLabel: Label;
  private readonly rewards = new ArrayCollection<RewardEntry>();

  protected override initCommon(): void {
    // The base does its own setup first; the grid of three columns is added to it.
    super.initCommon();
    const layout = new TileLayout({ requestedColumnCount: 3, horizontalGap: 14, verticalGap: 12 });
    this.bindList(this.rewardScroller, { dp: this.rewards, ir: CommonRewardItem1_IR, irsn: 'reward_item15', layout });
  }
  /**
   * Stands in for the base's own way to bind leaving, since super is not called; the frame takes
   * over.
   */
  protected override bindLeaving(): void {
    this.bindFrame(this.bgComp);
  }
  protected override initShowGrp(): void {}

  protected override refreshRewardScroller(): void {
    // Copies the rewards, so the collection gets an array of its own and not the one that the
    // config returned.
    this.rewards.source = [...CommonGiftCfg.ins().getReward(this.gradeIdSel, this.activityId)];
  }
  protected override refreshDetailGrp(): void {
    const cfg = CommonGiftCfg.ins();
    const id = this.gradeIdSel;
    // A pack without a recharge id leaves both labels as they were.
    if (!cfg.getRechargeId(id, this.activityId)) return;
    const text = (key: string, price: number | string = ''): string => `${SN.GS(key)}:  ${price} ${SN.GS('yuan')}`;
    this.priceLabel.text = text('discount_shop_now_price', cfg.getPrice(id, this.activityId));
    this.oldPriceLabel.text = text('discount_shop_old_price', cfg.getOldPrice(id, this.activityId));
  }
}
