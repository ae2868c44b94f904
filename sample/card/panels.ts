/*
 * Builds the state for the card panels out of pushed notices and a filled weekly shop. The
 * recharge state is laid first, and every time is counted from the server time read after it, so
 * the activity and the month card are current whenever a panel is prepared.
 */
import { NetTimer } from '../../src/app/NetTimer';
import { DAY } from '../../src/common/timeUnits';
import { Activity_FuliMillionGold } from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { Shop_WeeklyDiscount } from '../../src/ids/shops';
import { ShopMgr } from '../../src/shop/base/ShopMgr';
import { weiDuanWeekCardTipsUI } from '../../src/shop/card/weiDuanWeekCardTipsUI';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRecharge } from '../recharge/panels';

/** A role that holds the month card and has never bought another one. */
export function playCards(): void {
  playRecharge();
  const now = NetTimer.ins().getServerTime();
  // The run began a day ago and ends in a day, which puts now in its middle.
  server.push('KaifuActivityTimeNty', { infos: [{ activityId: Activity_FuliMillionGold, planId: 1, startTime: now - DAY, endTime: now + DAY }] });
  server.push('WelfareMonthCardNty', { expirationTime: now + 20 * DAY, buyCount: 1, leavActiReward: 1 });
  server.push('WelfareLifeLongCardNty', {});
  server.push('WelfareWeekCardNty', {});
  server.push('WelfareWeiduanWeekCardNty', {});
  server.push('BaiwanyuanbaoNty', { loginDay: 3, gifts: [1] });
  const products = ShopMgr.getCfg(Shop_WeeklyDiscount).getAllItemCnfIds();
  // Item 3 gets a lave of 0 and the others 1, so the list shows both cases.
  ShopMgr.getMgr(Shop_WeeklyDiscount).initShopList(products.map((id) => ({ id, lave: id === 3 ? 0 : 1 })));
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_MonthCardRenewUI]: { prepare: playCards },
  [Panel.Panel_weiDuanWeekCardTipsUI]: { data: weiDuanWeekCardTipsUI.toConfirmData(null, () => {}), prepare: playCards },
};
