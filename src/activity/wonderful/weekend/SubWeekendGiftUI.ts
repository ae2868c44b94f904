/*
 * Lists the weekend's gift packs and starts their purchase. The page chooses and orders the pack
 * ids, and each row turns its id into texts, rewards and prices from WeekendGiftCfg, with the
 * remaining count from ActivityMgr. A purchase goes through recharge or through gold, and free
 * packs take the gold way at a cost of 0.
 */
import { PlatformUtil } from '../../../boot/PlatformUtil';
import { sortBy } from '../../../common/lists/sortBy';
import { Activity_WeekendGiftReward } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import type { Image } from '../../../platform/ui/controls';
import { payGold, payRecharge } from '../../../shop/pay';
import { act } from '../../base/act';
import { ActivityMgr } from '../../base/ActivityMgr';
import type { TabData } from '../../base/activityTabs';
import { type Pack, PackPage, PackRow_IR } from './PackPage';
import { WeekendGiftCfg } from './WeekendGiftCfg';

/** How much wider than price and coin the line through them is. */
const LINE_MARGIN = 100;
/** Puts packs that are sold out behind the others. */
const SOLD_OUT = 100000;

const leftOf = (giftId: number): number => ActivityMgr.ins().getWeekendGiftLeaveConut(giftId);

export class WeekendGiftRewardItem_IR extends PackRow_IR<{ id: number }> {
  declare oldMoneyImg: Image;

  protected pack(): Pack {
    const { id } = this.data;
    const cfg = WeekendGiftCfg.ins();
    // Only a missing price becomes an empty text; a price of 0 is kept and reads "0".
    const [oldPrice, price] = [cfg.getOldPrice(id), cfg.getPrice(id)].map((gold) => String(gold ?? '')) as [string, string];
    return { name: cfg.getName(id), left: leftOf(id), reward: cfg.getReward(id), isFree: cfg.isFree(id), oldPrice, price };
  }
  protected lineWidth(): number {
    return LINE_MARGIN + this.oldPriceLabel.textWidth + this.oldMoneyImg.width;
  }
  /**
   * A recharge id above 0 decides first, so such a pack never reaches the gold branch. Otherwise
   * the claim request is the callback given to payGold, for free packs as well.
   */
  protected buy(): void {
    const { id } = this.data;
    const cfg = WeekendGiftCfg.ins();
    if (cfg.getRechargeId(id) > 0) return payRecharge(cfg.getRechargeId(id));
    payGold(cfg.isFree(id) ? 0 : cfg.getPrice(id), () =>
      this.requestOnce(Net.NetMsg_ACTIVITY_ActivityGet, { activityId: Activity_WeekendGiftReward, cfgId: id }),
    );
  }
}

/** The packs of the weekend. */
export class SubWeekendGiftUI extends PackPage<{ id: number }, TabData> {
  protected readonly row = WeekendGiftRewardItem_IR;
  protected readonly rowSkin = 'weekendGift_item01';
  protected override readonly redrawsOn = [
    Net.NetMsg_RECHARGE_RechargeRmbNty,
    Net.NetMsg_ACTIVITY_ActivityGet,
    Net.NetMsg_ACTIVITY_onActivitySegmentTimeNty,
    Net.NetMsg_ACTIVITY_onWeekendGiftNty,
  ];

  protected packs(): { id: number }[] {
    // Where recharging may not be shown, packs with a recharge id are left out, and gold and free
    // ones remain.
    const isOffered = (id: number): boolean => PlatformUtil.canShowRecharge() || !WeekendGiftCfg.ins().getRechargeId(id);
    const ids = ActivityMgr.ins().getGiftIds().filter(isOffered);
    // Ascending by id within each group: a sold-out pack 3 sorts as 100003 and so comes after an
    // available pack 12. This holds as long as ids stay below SOLD_OUT.
    return sortBy(ids, (id) => id + (leftOf(id) > 0 ? 0 : SOLD_OUT)).map((id) => ({ id }));
  }
  protected endTime(): number {
    return act(Activity_WeekendGiftReward).endTime();
  }
}
