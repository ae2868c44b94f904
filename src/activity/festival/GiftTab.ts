/*
 * Offers one pack at a time and sells it for money or for gold. Subclasses supply the activity,
 * the pack and the drawing of its rewards. Both `refresh` and `buy` call `getGift` afresh, so no
 * pack is kept between a redraw and a tap. A pack with a `rechargeId` goes to `payRecharge`;
 * another goes to `payGold`, whose callback requests the pack by activity and id.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { tapMeans } from '../../boot/tapMeans';
import { show } from '../../common/item/cellParts';
import type { RewardList } from '../../common/item/records';
import { toCountDownTimeStr_Long } from '../../common/timeTexts';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_KAIFUACTIVITY_onActivityGiftNty, NetMsg_RECHARGE_RechargeRmbNty } from '../../ids/netMessages';
import type { Button, Group, Image, Label } from '../../platform/ui/controls';
import { payGold, payRecharge } from '../../shop/pay';
import { RechargeCfg } from '../../shop/recharge/RechargeCfg';
import { act } from '../base/act';
import type { TabData } from '../base/activityTabs';

/** A pack that is sold once. */
export interface Gift {
  id: number;
  isBought: boolean;
  reward: RewardList;
  desc: string;
  oldPrice: string;
  /** Gold; without a row nobody can pay it. */
  price: number | undefined;
  /** The product that one pays for; 0 for a pack that costs gold. */
  rechargeId: number;
}

/** A festival's page with one pack at a time. */
export abstract class GiftTab extends PanelUILayer<TabData | void> {
  protected override readonly redrawsOn = [NetMsg_RECHARGE_RechargeRmbNty, NetMsg_ACTIVITY_ActivityGet, NetMsg_KAIFUACTIVITY_onActivityGiftNty];
  declare timeTickLabel: Label;
  declare desc: Label;
  /** The prices with their captions. */
  declare oldGrp: Group;
  declare newGrp: Group;
  declare oldPriceLabel: Label;
  declare newPriceLabel: Label;
  declare goldImg: Image;
  /** The currency's icon before the old price. */
  declare oldGoldImg?: Image;
  declare upgradeBtn: Button;
  declare gotImg: Image;
  abstract readonly activityId: number;
  /** Today's pack; nothing on a day without one. */
  protected abstract getGift(): Gift | undefined;
  protected abstract showRewards(reward: RewardList): void;

  protected override initCommon(): void {
    this.bindTap(this.upgradeBtn, () => this.buy());
  }
  private buy(): void {
    const gift = this.getGift();
    // The pack is looked up again at the tap, so a day without one, or a pack bought since the
    // last redraw, ends here before anything is paid.
    if (!gift || gift.isBought) return;
    if (gift.rechargeId) return payRecharge(gift.rechargeId);
    // The callback keeps the `gift` of the tap, so the id it requests belongs to the price handed
    // over here, even if `getGift` has moved on by then.
    payGold(gift.price, () => this.requestOnce(NetMsg_ACTIVITY_ActivityGet, { activityId: this.activityId, cfgId: gift.id }));
  }

  protected override refresh(): void {
    const gift = this.getGift();
    const forMoney = !!gift?.rechargeId;
    this.desc.text = gift?.desc ?? SN.GS('festival_no_gift_today');
    this.oldPriceLabel.text = gift?.oldPrice ?? '';
    this.newPriceLabel.text = gift ? priceOf(gift) : '';
    tapMeans(this.upgradeBtn, gift?.id);
    show(!!gift, this.oldGrp, this.newGrp);
    show(!forMoney, this.goldImg, this.oldGoldImg);
    show(!!gift && !gift.isBought, this.upgradeBtn);
    show(!!gift?.isBought, this.gotImg);
    // Called without a pack too, with an empty list, so that a subclass can drop the rewards it
    // drew before.
    this.showRewards(gift?.reward ?? []);
    this.countdown(
      this.timeTickLabel,
      () => act(this.activityId).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
}

/**
 * With a `rechargeId` of 0 and a price of 30 this gives "30"; with another `rechargeId` the gold
 * price is ignored. A missing price gives an empty text instead of "undefined".
 */
const priceOf = ({ price, rechargeId }: Gift): string => (rechargeId ? RechargeCfg.ins().getPrice(rechargeId) + SN.GS('yuan') : String(price ?? ''));
