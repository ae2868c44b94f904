/*
 * Shows one growth gift: the offer to buy it and the rows of its rewards. The plan is settled when
 * the page is built and then governs the line, the background and the test whether the gift is
 * bought. Tapping the buy button only starts a payment; the offer goes once GrowUpGiftMgr holds
 * the gift as bought and one of the listed messages redraws the page.
 */
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { setGrey } from '../../../common/uiTouch';
import { Activity_KaifuGrowUpGift } from '../../../ids/activities';
import { NetMsg_GROWUPGIFT_onGrowthGiftNty, NetMsg_KAIFUACTIVITY_KaifuActivityGet, NetMsg_RECHARGE_RechargeRmbNty } from '../../../ids/netMessages';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import { payRecharge } from '../../../shop/pay';
import { RechargeCfg } from '../../../shop/recharge/RechargeCfg';
import { ClaimTab } from '../../base/ClaimTab';
import { growthGift } from './growthGift';
import { GrowUpGiftMgr } from './GrowUpGiftMgr';
import { GrowUpUtil } from './GrowUpUtil';

/** The product that brings the gift on sale. */
const RECHARGEID = 1030;

export class GrowUpItem_IR extends ClaimRow_IR {
  declare gradingLabel: Label;
  declare descLabel?: undefined;
  declare goBtn?: undefined;
  declare notDrawBtn?: undefined;
  protected override readonly opensPacks = true;
  /**
   * Gives the base row gradingLabel as the label for its goal; descLabel is typed away above.
   */
  protected override get goalLabel(): Label {
    return this.gradingLabel;
  }
}

/** A gift that is bought once and then brings something day by day. */
export class SubGrowUpUI extends ClaimTab<{ plan: number } | void> {
  declare bgImg: Image;
  /** The offer with its price. */
  declare buyGrp: Group;
  declare buyBtn: Button;
  /** Yuan. */
  declare priceLabel?: Label;
  /** Takes the place of the offer once the gift is bought. */
  declare hasBuyBtn: Button;
  protected readonly activityId = Activity_KaifuGrowUpGift;
  /**
   * A plan of 0 or none falls back to the gift on sale. This must come before line, which is built
   * from it.
   */
  private readonly planId = this.data?.plan || GrowUpUtil.getGrowPlanId();
  protected readonly line = growthGift(this.planId);
  /** The payment can arrive before the gift does. */
  protected override readonly redrawsOn = [NetMsg_KAIFUACTIVITY_KaifuActivityGet, NetMsg_RECHARGE_RechargeRmbNty, NetMsg_GROWUPGIFT_onGrowthGiftNty];

  protected override getSkinName(): string {
    return 'subGrowUpUISkin';
  }
  protected override getItemIR(): new () => GrowUpItem_IR {
    return GrowUpItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'growupgift_item';
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.buyBtn, () => payRecharge(RECHARGEID));
    if (this.priceLabel) this.priceLabel.text = String(RechargeCfg.ins().getPrice(RECHARGEID));
    setGrey(this.hasBuyBtn, true);
    this.bgImg.source = GrowUpUtil.getGrowUpBg(this.planId);
  }
  protected override refresh(): void {
    // One flag drives both, so just one of offer and bought button shows. A gift of which the
    // server has told nothing counts as not bought.
    const isBought = GrowUpGiftMgr.ins().isBuyGift(this.planId);
    this.buyGrp.visible = !isBought;
    this.hasBuyBtn.visible = isBought;
    super.refresh();
  }
}
