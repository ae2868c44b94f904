/*
 * Lists gifts that can be bought for gold and turns a wheel with the draws that they bring.
 * ChouJiangGiftCfg gives the gifts and prizes of the running plan, ChouJiangGiftMgr what is bought
 * and how many draws are left. A gift row sends its own purchase, while the turning itself is left
 * to WheelBaseUI, which this panel supplies with places and the look of a prize.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import type { ItemRecord } from '../../../common/item/records';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { openPanel } from '../../../common/openPanel';
import { Activity_BgChouJiangGift, Activity_KaifuChouJiangGift } from '../../../ids/activities';
import { DrawCost_Chance } from '../../../ids/drawCosts';
import { NetMsg_CHOUJIANGGIFT_ChouJiangBuyNty, NetMsg_CHOUJIANGGIFT_onLotteryGiftNty } from '../../../ids/netMessages';
import { Panel_SysDescUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { payGold } from '../../../shop/pay';
import { act } from '../../base/act';
import { type Place, WheelBaseUI } from '../../base/draw/WheelBaseUI';
import { leaveWith } from '../../base/leaveWith';
import { ChouJiangGiftCfg } from './ChouJiangGiftCfg';
import { ChouJiangGiftMgr } from './ChouJiangGiftMgr';

/** A gift, its price and the draws that come with it. */
export class LotteryGiftItem_IR extends PanelRow<{ id: number }> {
  declare rewardScroller: Scroller;
  declare countLabel: Label;
  declare priceLabel: Label;
  declare buyBtn: Button;
  declare hasBuyImg: Image;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.bindTap(this.buyBtn, () => this.buy(this.data.id));
  }
  override dataChanged(): void {
    // Without a row for this id in the running plan, the strip stays empty and the labels blank.
    const gift = ChouJiangGiftCfg.ins().getGiftCnfs()?.[this.data.id];
    const isBought = ChouJiangGiftMgr.ins().isInGifts(this.data.id);
    rewardStrip(this.rewardScroller, gift?.reward ?? [], { irsn: 'reward_auxitem08', ir: RewardAuxItem_IR, gap: 8 });
    this.countLabel.text = String(gift?.count ?? '');
    this.priceLabel.text = String(gift?.price ?? '');
    // A gift can be bought once: after that the mark takes the place of the button.
    show(!isBought, this.buyBtn);
    show(isBought, this.hasBuyImg);
  }
  private buy(giftId: number): void {
    const price = ChouJiangGiftCfg.ins().getGiftCnfs()?.[giftId]?.price;
    // The request is handed to payGold as a callback and not sent here directly.
    payGold(price, () => this.requestOnce(NetMsg_CHOUJIANGGIFT_ChouJiangBuyNty, { giftId }));
  }
}

/** Gifts that come with draws, and the wheel for these. */
export class LotteryGiftUI extends WheelBaseUI {
  readonly pskinName = 'lotteryGiftUISkin';
  declare timeTickLabel: Label;
  declare leftCountLabel: Label;
  declare treasureBtn: Button;
  declare giftScroller: Scroller;
  private readonly gifts = new ArrayCollection<{ id: number }>();

  get activityId(): number {
    return ChouJiangGiftMgr.ins().getActivityId();
  }
  protected override get places(): Place[] {
    // Cells count from 0 and table positions from 1, so the first cell shows position 1. A
    // position without a row gets item 0.
    return this.cells.map((_cell, i) => ({ reward: [ChouJiangGiftCfg.ins().getItemIdByPosition(i + 1) ?? 0, 1], light: 0 }));
  }
  protected override get asksFirst(): boolean {
    return true;
  }
  /**
   * Turns a won item into the one that stands for it on the dial, or leaves it as it is. The count
   * is 1, as in places, whatever amount was won.
   */
  protected override shownAs({ itemId }: ItemRecord): ItemRecord {
    return { itemId: ChouJiangGiftCfg.ins().getItemIdByFlyEquipId(itemId), count: 1 };
  }
  protected override openRules(): void {
    openPanel(Panel_SysDescUI, { key: 'lottery_gift_desc' });
  }

  protected override initCommon(): void {
    this.bindList(this.giftScroller, { dp: this.gifts, ir: LotteryGiftItem_IR, irsn: 'lottery_gift_item' });
    super.initCommon();
    this.bindTap(this.treasureBtn, () => {
      // Without a draw in hand there is only a tip, and the wheel does not turn.
      if (ChouJiangGiftMgr.ins().getLotteryTimes() > 0) this.turn(DrawCost_Chance, 1);
      else SN.AMTK('at_count_not_enough');
    });
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    leaveWith(this, act(Activity_BgChouJiangGift, Activity_KaifuChouJiangGift), { goesOver: true });
    this.addNetMsgHdlr(NetMsg_CHOUJIANGGIFT_onLotteryGiftNty, () => this.playback.redraw());
  }
  protected override refresh(): void {
    this.leftCountLabel.text = String(ChouJiangGiftMgr.ins().getLotteryTimes());
    // New records make the rows draw again, which is how a bought gift gets its mark. Object keys
    // are strings, hence the conversion; whole-number keys come in ascending order, so the gifts
    // are sorted by id.
    this.gifts.replaceAll(Object.keys(ChouJiangGiftCfg.ins().getGiftCnfs() ?? {}).map((id) => ({ id: Number(id) })));
    this.timeTickLabel.text = ChouJiangGiftMgr.ins().getOverTime();
  }
  /**
   * Renews only the remaining time; the gifts and the number of draws wait for refresh.
   */
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.timeTickLabel.text = ChouJiangGiftMgr.ins().getOverTime();
  }
}
