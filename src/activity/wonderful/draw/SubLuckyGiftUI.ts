/*
 * Presents one pack at a time and sells it for money. The pack is worked out from the plan's list
 * and the purchases on record, so nothing has to be advanced by hand: when the message in
 * redrawsOn arrives after a purchase, refresh finds the next pack and redraws picture, rewards,
 * price and button from it. Tapping the button looks the pack up once more and starts the payment.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import { show } from '../../../common/item/cellParts';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { showcase } from '../../../common/model/showcase';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { setImageAndAnchor } from '../../../common/uiLayout';
import { Activity_WonderfulLuckyGift } from '../../../ids/activities';
import { NetMsg_KAIFUACTIVITY_onActivityGiftNty } from '../../../ids/netMessages';
import { Panel_LuckyShiLianChouUI } from '../../../ids/panels';
import type { Button, Group, Image, Label, Scroller } from '../../../platform/ui/controls';
import { CommonGiftMgr } from '../../../shop/gift/CommonGiftMgr';
import { payRecharge } from '../../../shop/pay';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { LuckyGiftCfg } from './LuckyGiftCfg';

/** Packs for money, one after the other, and the way to the lucky boxes. */
export class SubLuckyGiftUI extends PanelUILayer<TabData | void> {
  readonly pskinName = 'subLuckyGiftUISkin';
  protected override readonly redrawsOn = [NetMsg_KAIFUACTIVITY_onActivityGiftNty];
  declare worthImg: Image;
  declare showImg: Image;
  declare mcGrp: Group;
  declare rewardScroller: Scroller;
  declare priceLabel: Label;
  declare buyBtn: Button;
  declare hasBuyImg: Image;
  declare boxBtn: Button;
  declare timeTickLabel: Label;
  /**
   * Read once while the panel is being built, so the base class must have set data by then.
   * Without an id in it the wonderful activity is used.
   */
  private readonly activityId = this.data?.activityId || Activity_WonderfulLuckyGift;

  private isBought = (id: number): boolean => CommonGiftMgr.ins().isInCommonGift(this.activityId, id);
  /** The first that is not bought, else the last. */
  private get giftId(): number | undefined {
    const ids = LuckyGiftCfg.ins().getAllIds(this.activityId, act(this.activityId).plan());
    // With ids 11, 12 and 13 and only 11 bought, this gives 12; with all three bought it gives 13,
    // which then shows as bought. An empty list gives undefined.
    return ids.find((id) => !this.isBought(id)) ?? ids.at(-1);
  }

  protected override initCommon(): void {
    this.bindTap(this.buyBtn, () => this.buy());
    this.bindPanel(this.boxBtn, Panel_LuckyShiLianChouUI);
  }
  protected override refresh(): void {
    const cfg = LuckyGiftCfg.ins();
    const id = this.giftId;
    const { activityId } = this;
    // True while the pack is still for sale. Together with the test below, either the button or
    // the bought mark is shown, and neither when the plan has no pack.
    const isSold = id !== undefined && !this.isBought(id);
    tapMeans(this.buyBtn, id);
    show(isSold, this.buyBtn);
    show(id !== undefined && !isSold, this.hasBuyImg);
    // Without a pack the lookups run with id 0, so the display is still refreshed.
    this.showGift(id ?? 0);
    const price = cfg.getPrice(activityId, id ?? 0);
    // An undefined price leaves the label empty, without a lone currency word.
    this.priceLabel.text = price === undefined ? '' : price + SN.GS('yuan');
    this.countdown(
      this.timeTickLabel,
      () => act(activityId).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  private showGift(id: number): void {
    const cfg = LuckyGiftCfg.ins();
    const { activityId } = this;
    setImageAndAnchor(this.worthImg, cfg.getGiftWorthUrl(activityId, id), 0.5, 0.5);
    const exhibit = { image: cfg.getShowImageUrl(activityId, id), model: cfg.getModel(activityId, id) };
    showcase({ image: this.showImg, model: this.mcGrp }, exhibit, { y: cfg.getYOffset(activityId, id) });
    // The assertion on centre keeps it a tuple of three numbers; a plain literal would widen to
    // number[].
    const look = { irsn: 'reward_auxitem10', ir: RewardAuxItem_IR, gap: 12, centre: [5, 84, 12] as const };
    rewardStrip(this.rewardScroller, cfg.getReward(activityId, id), look);
  }
  private buy(): void {
    // Worked out anew at the tap, so it is the pack that is due at that moment; with none nothing
    // is paid.
    if (this.giftId !== undefined) payRecharge(LuckyGiftCfg.ins().getRechargeId(this.activityId, this.giftId));
  }
}
