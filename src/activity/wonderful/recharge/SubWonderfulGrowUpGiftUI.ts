/*
 * Offers a gift for money and lists the rewards that it brings day by day. The plan of the
 * activity serves as the gift's id, and the product, the background and the bought flag are all
 * found through it. Until WonderfulGrowUpGiftMgr reports the gift as bought, the offer is visible;
 * afterwards a grey button stands in its place.
 */
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import type { GoalLine } from '../../../common/claim/GoalLine';
import { setGrey } from '../../../common/uiTouch';
import { Activity_WonderfulGrowUpGift } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import { payRecharge } from '../../../shop/pay';
import { RechargeCfg } from '../../../shop/recharge/RechargeCfg';
import { SubWonderfulActUI } from '../../base/SubWonderfulActUI';
import { growUpGift } from './rechargeLines';
import { WonderfulGrowUpGiftCfg } from './WonderfulGrowUpGiftCfg';
import { WonderfulGrowUpGiftMgr } from './WonderfulGrowUpGiftMgr';

export class WonderfulGrowUpItem_IR extends ClaimRow_IR {
  declare goBtn?: undefined;
}

/** A gift that is bought once and then brings something each day. */
export class SubWonderfulGrowUpGiftUI extends SubWonderfulActUI {
  declare bgImg: Image;
  /** The offer with its price. */
  declare buyGrp: Group;
  declare buyBtn: Button;
  /** Yuan. */
  declare priceLabel?: Label;
  /** Takes the place of the offer once the gift is bought. */
  declare hasBuyBtn: Button;
  protected readonly line: GoalLine = growUpGift(this.activityId);
  /** The payment can arrive before the gift does. */
  protected override readonly redrawsOn = [
    Net.NetMsg_RECHARGE_RechargeRmbNty,
    Net.NetMsg_WONDERFULACTIVITY_onWonderfulGrowthGiftNty,
    Net.NetMsg_ACTIVITY_ActivityGet,
  ];

  protected override get activityId(): number {
    // `||` sends both missing data and an id of 0 to the default activity.
    return this.data?.activityId || Activity_WonderfulGrowUpGift;
  }
  private get rechargeId(): number | undefined {
    return WonderfulGrowUpGiftCfg.ins().getRechargeId(this.activity.plan());
  }
  /**
   * Asked of the manager at each use and not stored, so the redraw after a notice sees the new
   * value without further steps.
   */
  private get isBuyGift(): boolean {
    return WonderfulGrowUpGiftMgr.ins().isBuyGift(this.activity.plan());
  }
  protected override getSkinName(): string {
    return 'resource/custom_skins/subWonderfulGrowUpGiftUISkin.exml';
  }
  protected override getItemIR(): new () => WonderfulGrowUpItem_IR {
    return WonderfulGrowUpItem_IR;
  }
  protected override initCommon(): void {
    super.initCommon();
    // The product is looked up at the tap and not while binding, so it follows the plan of that
    // moment.
    this.bindTap(this.buyBtn, () => payRecharge(this.rechargeId));
    // The price needs a number to look up, so a missing product is looked up as 0. The text is set
    // once here; refresh() leaves it alone.
    if (this.priceLabel) this.priceLabel.text = String(RechargeCfg.ins().getPrice(this.rechargeId ?? 0));
    setGrey(this.hasBuyBtn, true);
    this.bgImg.source = WonderfulGrowUpGiftCfg.ins().getBgUrl(this.activity.plan());
  }
  protected override refresh(): void {
    // The two flags are opposites, so one of the offer and the grey button is visible at a time.
    this.buyGrp.visible = !this.isBuyGift;
    this.hasBuyBtn.visible = this.isBuyGift;
    super.refresh();
  }
}
