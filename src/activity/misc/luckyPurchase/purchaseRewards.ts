/*
 * Builds the two reward pages, one for yuan recharged and one for the number of purchases. Each
 * page hands ClaimTab a goal line, a row class and skin names, and adds a total of its own read
 * from LuckyPurchaseNewMgr. Both use the same row skin, so the row classes differ in what they do
 * with its shortLabel. The messages in redrawsOn name the pushes that change the numbers shown.
 */
import { NetTimer } from '../../../app/NetTimer';
import { SN } from '../../../boot/SN';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import type { ClaimEntry } from '../../../common/claim/GoalLine';
import { show } from '../../../common/item/cellParts';
import { Activity_KaifuLuckyPurchaseNew } from '../../../ids/activities';
import {
  NetMsg_LUCKYPURCHASENEW_onBuyInfoNty,
  NetMsg_LUCKYPURCHASENEW_onInfoNty,
  NetMsg_LUCKYPURCHASENEW_onRechargeInfoNty,
} from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Button, ItemRenderer, Label } from '../../../platform/ui/controls';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { ClaimTab } from '../../base/ClaimTab';
import { LuckyPurchaseNewMgr } from './LuckyPurchaseNewMgr';
import { buyRewards, rechargeRewards } from './purchaseLines';

export class SubLPNRechargeItem_IR extends ClaimRow_IR<typeof rechargeRewards> {
  /** Tells what is still missing, in place of a button. */
  declare shortLabel: Label;
  /**
   * Typed as undefined because these rows have no such button; the same holds for notDrawBtn.
   */
  declare goBtn?: undefined;
  declare notDrawBtn?: undefined;
  protected override readonly notYetSounds = false;

  /**
   * Puts the label where a row would otherwise show a button for a goal that is not reached.
   */
  protected override get notYet(): SceneNode {
    return this.shortLabel;
  }
  protected override refresh(): void {
    super.refresh();
    // The text depends on the sum recharged so far, so it is set again at each refresh: a goal of
    // 98 with 36 recharged leaves 62.
    this.shortLabel.htmlText = this.data.line.shortDesc(this.data.id);
  }
}

/** Rewards for what is recharged on one day. */
export class SubLPNRechargeRewardUI extends ClaimTab {
  declare totalLabel: Label;
  declare rechargeBtn: Button;
  /**
   * Names the purchase activity, not the reward activity that the tab is registered under.
   */
  protected readonly activityId = Activity_KaifuLuckyPurchaseNew;
  protected readonly line = rechargeRewards;
  protected override readonly redrawsOn = [NetMsg_LUCKYPURCHASENEW_onRechargeInfoNty];

  protected override getSkinName(): string {
    return 'subLPNRechargeUISkin';
  }
  protected override getItemIR(): new () => ItemRenderer<ClaimEntry<typeof rechargeRewards>> {
    return SubLPNRechargeItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'lpn_rechargeitem';
  }
  protected override endTime(): number {
    // The countdown runs to the next day of the server's clock and not to the end of the activity,
    // since the recharged sum counts for one day.
    return NetTimer.ins().getNextDateServerTime();
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.rechargeBtn, VipUtil.openRechargeUI);
  }
  protected override refresh(): void {
    super.refresh();
    this.totalLabel.text = LuckyPurchaseNewMgr.ins().getRechargeNum() + SN.GS('yuan');
  }
}

/**
 * A row with the usual claim buttons.
 */
export class SubLPNBuyRewardItem_IR extends ClaimRow_IR {
  /** A part for the rewards for recharging, which share the skin. */
  declare shortLabel: Label;

  protected override refresh(): void {
    super.refresh();
    // The shared skin brings this label along, and nothing here fills it, so it is hidden after
    // the base class has drawn the row.
    show(false, this.shortLabel);
  }
}

/** Rewards for the number of purchases. */
export class SubLPNBuyRewardUI extends ClaimTab {
  declare totalLabel: Label;
  protected readonly activityId = Activity_KaifuLuckyPurchaseNew;
  protected readonly line = buyRewards;
  /**
   * Both pushes carry buyTimes. With only one of them listed, the total and the rows could stay
   * behind after the other had changed the count.
   */
  protected override readonly redrawsOn = [NetMsg_LUCKYPURCHASENEW_onBuyInfoNty, NetMsg_LUCKYPURCHASENEW_onInfoNty];

  protected override getSkinName(): string {
    return 'subLPNBuyRewardUISkin';
  }
  protected override getItemIR(): new () => SubLPNBuyRewardItem_IR {
    return SubLPNBuyRewardItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'lpn_rechargeitem';
  }
  protected override refresh(): void {
    super.refresh();
    // The number is turned into a string without a unit, unlike the recharge page, which adds the
    // word for yuan.
    this.totalLabel.text = String(LuckyPurchaseNewMgr.ins().getBuyTimes());
  }
}
