import { NetTimer } from '../../src/app/NetTimer';
import { DAY } from '../../src/common/timeUnits';
import * as Activity from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRecharge } from '../recharge/panels';

/** The third day of a server on which these activities run. */
function playGifts(...runs: Parameters<typeof runActivities>): void {
  playRecharge();
  runActivities(...runs);
  server.push('KaifuTimeNty', { openServerDays: 3 });
}
const pack = (activityId: number, plan = 1): Sample => ({
  data: { activityId },
  prepare: () => {
    playGifts([activityId, plan]);
    server.push('ActivityGiftNty', { activityId, gift: [1] });
  },
});
function playZeroYuan(): void {
  playGifts();
  const yesterday = NetTimer.ins().getServerTime() - DAY;
  server.push('ZeroYuanGiftInfoNty', { infos: [1, 2, 3].map((giftId) => ({ giftId, buyTime: giftId === 1 ? yesterday : 0 })) });
}
function playDailyBuy(): void {
  playGifts(Activity.Activity_KaifuDailyBuy, Activity.Activity_KaifuOneGoldGift, Activity.Activity_KaifuDailyRecharge);
  server.push('ActivityGiftNty', { activityId: Activity.Activity_KaifuDailyBuy, gift: [2] });
  server.push('OneGoldNty', { gifts: [], rmb: 98 });
}
function playExclusive(): void {
  playGifts(Activity.Activity_KaifuExclusiveRechargeGift);
  server.push('RechargeRmbNty', { rechargeInfo: { totalRmb: 198, dailyRmb: 198, exclusiveCounts: [{ ck: 5, cv: 1 }] } });
}
function playFirstDays(): void {
  playGifts();
  server.push('CreateTimeNty', { createDays: 2, loginDays: 2 });
  server.push('CreateActivityInfoNty', { dailyPurchase: [1] });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_CommonGiftUI]: pack(Activity.Activity_KaifuXiantongGift),
  [Panel.Panel_TotemGiftUI]: pack(Activity.Activity_KaifuTotemGift),
  [Panel.Panel_TiannvSkinGiftUI]: pack(Activity.Activity_KaifuTiannvSkinGift),
  [Panel.Panel_FlyDiscountGiftUI]: pack(Activity.Activity_KaifuFlyDiscountGift),
  [Panel.Panel_RemedyGiftUI]: pack(Activity.Activity_KaifuRemedyGift),
  [Panel.Panel_ExclusivePetGiftUI]: pack(Activity.Activity_KaifuLimitTimePushGift, 102),
  [Panel.Panel_ExclusiveRechargeGiftUI]: { prepare: playExclusive },
  [Panel.Panel_EverydayBigGiftUI]: { prepare: () => playGifts(Activity.Activity_EverydayBigGift) },
  [Panel.Panel_DirectUpgradeGiftUI]: { prepare: () => playGifts(Activity.Activity_KaifuDirectUpgrade) },
  [Panel.Panel_CreateRoleGiftUI]: { prepare: playRecharge },
  [Panel.Panel_DailyBuyUI]: { prepare: playDailyBuy },
  [Panel.Panel_DailyRechargeUI]: { prepare: playDailyBuy },
  [Panel.Panel_RechargeDirectlyUI]: { prepare: playFirstDays },
  [Panel.Panel_ZeroYuanGiftUI]: { prepare: playZeroYuan },
  [Panel.Panel_OneYuanGiftUI]: { prepare: () => playGifts(Activity.Activity_KaifuOneYuanGift) },
};
