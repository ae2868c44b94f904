/*
 * Sells the opening of a gift that lies in the bag. The item id in the panel's data leads to the
 * name, rewards, prices and recharge, all set once on opening. A tap on the buy button starts the
 * payment, and the panel then waits for a bag change to show that the gift is gone.
 */
import { NetTimer } from '../../app/NetTimer';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { show } from '../../common/item/cellParts';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { giftTimes } from '../../common/item/giftTimes';
import { rewardStrip } from '../../common/item/rewardStrip';
import { toCountDownTimeStr_Long } from '../../common/timeTexts';
import { NetMsg_BAG_onItemChange } from '../../ids/netMessages';
import type { Button, Label, Scroller } from '../../platform/ui/controls';
import { payRecharge } from '../pay';
import { FirstRchgLoginGiftCfg } from '../recharge/FirstRchgLoginGiftCfg';

/**
 * Holds the accessor and not the instance, so the config is fetched at each cfg() call and not
 * while the module loads.
 */
const cfg = FirstRchgLoginGiftCfg.ins;

/** A gift in the bag that a small payment opens. */
export class FirstRechargeLoginGiftUI extends PanelUILayer<{ itemId: number }> {
  readonly pskinName = 'firstRechargeLoginGiftUISkin';
  declare closeBtn: Button;
  declare nameLabel: Label;
  /** Counts down until the gift is worth less. */
  declare timeTickLabel: Label;
  declare rewardScroller: Scroller;
  declare oldPriceLabel: Label;
  declare priceLabel: Label;
  declare buyBtn: Button;

  protected override initCommon(): void {
    const { itemId } = this.data;
    this.bindTap(this.closeBtn, () => this.close());
    this.bindTap(this.buyBtn, () => payRecharge(cfg().getRechargeId(itemId)));
    this.nameLabel.text = BagCfg.ins().getItemName(itemId);
    rewardStrip(this.rewardScroller, cfg().getReward(itemId), { irsn: 'reward_item04', gap: 6, centre: [5, 84, 6] });
    this.showPrices();
    const { endsIn } = giftTimes(itemId);
    show(endsIn !== undefined, this.timeTickLabel);
    // The end is fixed once on opening; computing it inside the callback would move it along with
    // the clock and the count would never fall. A gift without an end gets the present time, but
    // its label is hidden.
    const end = NetTimer.ins().getServerTime() + (endsIn ?? 0);
    this.countdown(
      this.timeTickLabel,
      () => end,
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  private showPrices(): void {
    const price = cfg().getPrice(this.data.itemId);
    const oldPrice = cfg().getOldPrice(this.data.itemId);
    // A missing price empties the label and hides the buy button below, so nothing without a price
    // can be bought. An old price of 0 hides just its own label.
    this.priceLabel.text = price === undefined ? '' : price + SN.GS('yuan');
    this.oldPriceLabel.text = oldPrice + SN.GS('yuan');
    show(price !== undefined, this.buyBtn, this.priceLabel);
    show(oldPrice > 0, this.oldPriceLabel);
  }
  /** Closes when the server takes the paid gift out of the bag. */
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_BAG_onItemChange, () => {
      // Any change in the bag arrives here, so the count of this item decides. With several of the
      // same gift, the panel stays open until the last one is gone.
      if (!BagMgr.ins().getItemCountByItemId(this.data.itemId)) this.close();
    });
  }
}
