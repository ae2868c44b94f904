/*
 * Pushes recharge messages that fit together: the total of 98 is the same in the first two.
 */
import * as Activity from '../../src/ids/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

/** What the player has recharged and claimed during a festival. */
export function tellFestivalRecharge(): void {
  server.push('RechargeRmbNty', { rechargeInfo: { totalRmb: 98, dailyRmb: 30, dailyGold: 300, fiveTimes: true } });
  server.push('HolidayTotalRechargeNty', { rmb: 98 });
  server.push('HolidayContinuousRechargeNty', { curContinuousDay: 2, maxContinuousDay: 3 });
  // Entry 1 has all three of its recharges rewarded, while entry 2 has one of two still open.
  server.push('HolidaySingleRechargeNty', {
    activityId: Activity.Activity_FestivalSingleRecharge,
    infos: [
      { id: 1, rechargeTime: 3, rewardTime: 3 },
      { id: 2, rechargeTime: 2, rewardTime: 1 },
    ],
  });
}

export const samples: Record<number, Sample> = {};
