/*
 * Sells packs one at a time, for gold or for money, with tabs, rewards, prices and a countdown for
 * the one that is shown. Each `refresh` asks HefuGiftUtil anew what is on offer, fits the index to
 * that list and leaves when it is empty. Taps on tabs, server messages, the end of the countdown
 * and the reply to a gold purchase all lead back to it. A purchase first passes through a question
 * that is worked out from the state of the sale at that moment.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import { CommonRewardItem1_IR } from '../../../common/item/rewardCells';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { IconStrip } from '../../../common/lists/IconStrip';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { askWhile, type Question } from '../../../common/tip/confirm';
import { fontTag } from '../../../common/uiRichText';
import { Activity_HefuGift } from '../../../ids/activities';
import { LocalMsg_HEFUGITF_REFRESH_MAINTOWNUI_ICON } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { type Button, type Group, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { payGold, payRecharge } from '../../../shop/pay';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { HefuGiftCfg, type HefuGiftRow, HefuGiftType } from './HefuGiftCfg';
import { HefuGiftUtil } from './HefuGiftUtil';

interface Tab {
  id: number;
  sel: boolean;
}
/** The colours of the countdown's caption and of the countdown. */
const YELLOW = 'fff600';
const GREEN = '06ff00';
/** Pixels by which the strike is wider than the former price. */
const STRIKE_WIDER = 10;

export class HefuTitleItem_IR extends ItemRenderer<Tab> {
  declare dotImg: Image;
  declare bgImg: Image;
  declare iconImg: Image;

  override dataChanged(): void {
    this.dotImg.visible = false;
    this.bgImg.visible = this.data.sel;
    // A `type_id` of 3 gives '268hefugift_3' for the tab, while the panel's large picture of the
    // same pack is '268hefugift_0_3'.
    this.iconImg.source = `268hefugift_${HefuGiftCfg.ins().cell(this.data.id, 'type_id') ?? ''}`;
  }
}
export class HefuGiftReward_IR extends CommonRewardItem1_IR {}

/** Packs after a merge of servers: one at a time, until all that are on sale are bought. */
export class HefuGiftUI extends PanelUILayer {
  readonly pskinName = 'hefuGiftUISkin';
  /**
   * A purchase with money has no callback in this class, so the panel learns of it through these
   * messages.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_ACTIVITY_onActivityTimeChangeNty,
    Net.NetMsg_ACTIVITY_onHolidayGiftNty,
    Net.NetMsg_RECHARGE_RechargeRmbNty,
  ];
  declare bgComp: BgComp;
  declare titleScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare rewardScroller: Scroller;
  declare iconImg: Image;
  declare oldPriceGrp: Group;
  declare oldPriceLabel: Label;
  declare oldGoldImg: Image;
  declare oldPriceLine: Image;
  declare priceLabel: Label;
  declare goldImg: Image;
  declare timeTickLabel: Label;
  declare purchaseBtn: Button;
  private strip!: IconStrip<Tab>;
  /** The place of the pack that is shown; when that is bought the next one takes it. */
  private index = 0;
  /**
   * Stands where countdown() wants a label. The visible label gets its text as html in the
   * callback instead, because caption and time have different colours.
   */
  private readonly countdownText = { text: '' };

  /**
   * Undefined when the selected id has no row in the current plan. `refresh` may rely on a row,
   * since it has just selected an id that came from the same map.
   */
  private get gift(): HefuGiftRow | undefined {
    return HefuGiftCfg.ins().getCnfsByPlanId().get(this.strip.selected);
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_HefuGift));
    const { titleScroller: scroller, preBtn, nextBtn } = this;
    // The place is kept, not the id, because `refresh` selects by place: with ids 1, 2, 3 a tap on
    // 2 stores 1.
    const picked = (id: number): void => {
      this.index = this.strip.ids.indexOf(id);
      this.refresh();
    };
    this.strip = new IconStrip(this, {
      scroller,
      preBtn,
      nextBtn,
      ir: HefuTitleItem_IR,
      irsn: 'hefu_gift_item',
      item: (id, sel) => ({ id, sel }),
      picked,
    });
    this.bindTap(this.purchaseBtn, () => this.onPurchaseBtnTab());
  }

  /**
   * The empty list has to be handled first: without ids the index would become -1 and there would
   * be no row to draw.
   */
  protected override refresh(): void {
    const ids = HefuGiftUtil.getOfferedIds();
    if (!ids.length) return this.leave();
    // The list may have shrunk. With ids 1, 2 and index 1, buying 2 leaves one id and the index
    // drops to 0; buying 1 at index 0 keeps the index, and 2 moves up.
    this.index = Math.min(this.index, ids.length - 1);
    // This has to come before `gift` is read, which goes by the strip's selection.
    this.strip.show(ids, ids[this.index]);
    const { type_id, close_days, display_reward } = this.gift!;
    this.iconImg.source = `268hefugift_0_${type_id}`;
    rewardStrip(this.rewardScroller, display_reward, { ir: HefuGiftReward_IR, irsn: 'bag_item01', columns: 3, gap: 8, centre: [3, 84, 8] });
    this.refreshPrices(this.gift!);
    const caption = fontTag(YELLOW, `${SN.GS('xlsl_limit_time')}:`);
    const text = (seconds: number): string => caption + fontTag(GREEN, toCountDownTimeStr_Long(Math.floor(seconds)));
    // With `close_days` 2 the end is two full days after the activity's start. When it is reached,
    // the refresh drops the pack from the offer.
    this.countdown(
      this.countdownText,
      () => HefuGiftUtil.endOfDay(close_days),
      (seconds) => (this.timeTickLabel.htmlText = text(seconds)),
      () => this.refresh(),
    );
  }
  /**
   * By now nothing is offered, so HefuGiftUtil.isOpen is false for whoever rechecks the town icon
   * on this message.
   */
  private leave(): void {
    SN.DLM(LocalMsg_HEFUGITF_REFRESH_MAINTOWNUI_ICON);
    this.after(0, () => this.close()); // it may be opening just now
  }
  private refreshPrices({ type, old_price, price }: HefuGiftRow): void {
    const forGold = type === HefuGiftType.Gold;
    const unit = forGold ? '' : SN.GS('yuan');
    this.oldPriceLabel.text = old_price + unit;
    this.priceLabel.text = price + unit;
    show(forGold, this.oldGoldImg, this.goldImg);
    // The group's width depends on the label set above, so the layout is brought up to date before
    // it is measured; the strike would otherwise fit the former price. A group 90 wide gets a
    // strike of 100.
    this.oldPriceGrp.validateNow();
    this.oldPriceLine.width = this.oldPriceGrp.width + STRIKE_WIDER;
  }

  /**
   * The id is fixed at the tap, so the question stays about that pack even if another one is
   * selected meanwhile.
   */
  private onPurchaseBtnTab(): void {
    const id = this.strip.selected;
    askWhile(this, () => this.questionFor(id));
  }
  /** The question before a purchase; nothing once the pack is bought or no longer sold. */
  private questionFor(id: number): Question | void {
    // Looked up again on each call, because a sale can end or a plan can change while the question
    // is open.
    const gift = HefuGiftCfg.ins().getCnfsByPlanId().get(id);
    if (!gift || !HefuGiftUtil.getOfferedIds().includes(id)) return;
    const chip = gift.reward.find(([itemId]) => RewardItemUtil.isShowBuyPartnerTip(itemId));
    const msg = chip ? RewardItemUtil.getPartnerChipConfirmStr(chip[0]) : SN.GS('hefu_gitf_buy_confirm_tip');
    const forGold = gift.type === HefuGiftType.Gold;
    const confirmFunc = (): void => (forGold ? payGold(gift.price, () => this.buyWithGold(id)) : payRecharge(gift.recharge_id));
    // Without a text there is nothing to ask, so the payment starts at once and no question is
    // returned.
    return msg ? { msg, confirmFunc } : confirmFunc();
  }
  /**
   * Two confirmed purchases of one pack before the reply send a single request. The refresh after
   * it moves on to the next pack or leaves.
   */
  private buyWithGold(cfgId: number): void {
    this.requestOnce(Net.NetMsg_ACTIVITY_ActivityGet, { activityId: Activity_HefuGift, cfgId }, () => this.refresh());
  }
}
