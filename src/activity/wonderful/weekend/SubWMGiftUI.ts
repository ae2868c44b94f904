import { SN } from '../../../boot/SN';
import { NetMsg_RECHARGE_RechargeRmbNty, NetMsg_WEEKENDMONOPOLY_onWeekendZilGiftRewardNty } from '../../../ids/netMessages';
import { payRecharge } from '../../../shop/pay';
import { type Pack, PackPage, PackRow_IR } from './PackPage';
import { type MonopolyGift, WeekendMonopolyCfg } from './WeekendMonopolyCfg';
import { WeekendMonopolyMgr } from './WeekendMonopolyMgr';

/** How much wider than the price the line through it is. */
const LINE_MARGIN = 70;

export class SubWMGiftItem extends PackRow_IR<MonopolyGift> {
  protected override readonly countsSoldOut = true;

  protected pack(): Pack {
    const { id, name, old_price, price, reward } = this.data;
    const yuan = SN.GS('yuan');
    const left = WeekendMonopolyMgr.ins().getLeftBuyTimes(id);
    return { name, left, reward, isFree: false, oldPrice: `${old_price}${yuan}`, price: `${price}${yuan}` };
  }
  protected lineWidth(): number {
    return LINE_MARGIN + this.oldPriceLabel.textWidth;
  }
  /** Money pays for it, so the role's gold does not matter. */
  protected buy(): void {
    if (this.data.recharge_id > 0) payRecharge(this.data.recharge_id);
  }
}

/** The packs that are sold beside the weekend's board. */
export class SubWMGiftUI extends PackPage<MonopolyGift> {
  protected readonly row = SubWMGiftItem;
  protected readonly rowSkin = 'subwmgift_item';
  protected override readonly redrawsOn = [NetMsg_RECHARGE_RechargeRmbNty, NetMsg_WEEKENDMONOPOLY_onWeekendZilGiftRewardNty];

  protected packs(): MonopolyGift[] {
    return WeekendMonopolyCfg.ins().getGiftCnfs();
  }
  protected endTime(): number {
    return WeekendMonopolyMgr.ins().getActivityEndTime();
  }
}
