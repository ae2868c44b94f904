import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { NetTimer } from '../../app/NetTimer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { Activity_KaifuFirstRechargeLoginGift } from '../../ids/activities';
import { NetMsg_KAIFUACTIVITY_KaifuGiftBuy } from '../../ids/netMessages';
import { Panel_FirstRechargeLoginGiftUI } from '../../ids/panels';
import { FirstRchgLoginGiftCfg } from '../../shop/recharge/FirstRchgLoginGiftCfg';
import { toCalcCurDayTime } from '../dateTexts';
import { openPanel } from '../openPanel';
import { DAY } from '../timeUnits';
import { BagCfg } from './BagCfg';
import { BagMgr } from './BagMgr';
import { ItemType_FirstRechargeGift, ItemType_FirstRechargeGift2, ItemType_TimedGift } from './itemTypes';

/** Seconds until a gift can be used, and until it ends; below 0 it has ended. */
export interface GiftTimes {
  unlocksIn?: number;
  endsIn?: number;
}

/** Of the oldest stack; nothing for gifts without times, and for those that the player does not have. */
export function giftTimes(itemId: number): GiftTimes {
  const [stack] = BagMgr.ins().getItemListByItemId(itemId);
  const itemType = BagCfg.ins().getItemType(itemId);
  if (!stack) return {};
  const now = NetTimer.ins().getServerTime();
  if (itemType === ItemType_TimedGift) return { endsIn: BagMgr.ins().getItemEndTime(stack) - now };
  if (itemType !== ItemType_FirstRechargeGift && itemType !== ItemType_FirstRechargeGift2) return {};
  const lasts = FirstRchgLoginGiftCfg.ins().getExpireTime(itemId);
  return { unlocksIn: unlocksIn(itemId), endsIn: lasts ? lasts - (now - BagMgr.ins().getItemCreateTime(stack)) : undefined };
}

/** Tells the player from which day on a login gift can be opened, if that day has not come. */
export function refuseLockedGift(itemId: number): boolean {
  if (unlocksIn(itemId) === undefined) return false;
  SN.AMT(SN.GS('open_day_unlock_tip').replace('DAY', String(FirstRchgLoginGiftCfg.ins().getUnLockDay(itemId))));
  return true;
}

/** One that has expired is claimed through its activity. */
export function openLoginGift(itemId: number): void {
  if (refuseLockedGift(itemId)) return;
  const { endsIn = 0 } = giftTimes(itemId);
  if (endsIn >= 0) openPanel(Panel_FirstRechargeLoginGiftUI, { itemId });
  else NetMsgHdlr.ins().requestMsg(NetMsg_KAIFUACTIVITY_KaifuGiftBuy, { activityId: Activity_KaifuFirstRechargeLoginGift, cfgId: itemId });
}

function unlocksIn(itemId: number): number | undefined {
  const days = FirstRchgLoginGiftCfg.ins().getUnLockDay(itemId) - KaifuActivityMgr.ins().getOpenServerDays();
  return days > 0 ? DAY - toCalcCurDayTime() + (days - 1) * DAY : undefined;
}
