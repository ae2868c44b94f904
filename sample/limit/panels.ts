/*
 * Shows the limited activities after a small recharge: the three activities are started on top of
 * a played role, then their progress is pushed.
 */
import { Activity_LimitActivity_11001, Activity_LimitDailyRecharge, Activity_LimitGift } from '../../src/ids/activities';
import { Panel_LimitActivityUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

function playLimit(): void {
  playRole();
  runActivities(Activity_LimitActivity_11001, Activity_LimitDailyRecharge, Activity_LimitGift);
  // With 30 recharged the first reward is already claimed, here and for the daily total.
  server.push('ActivityLimitTotalRechargeNty', { rmb: 30, getList: [1] });
  server.push('ActivityLimitEveryDayTotalRechargeNty', { rmb: 30, getList: [1] });
  server.push('LimitActivityGiftNty', { giftIds: [3] });
}
export const samples: Record<number, Sample> = { [Panel_LimitActivityUI]: { prepare: playLimit } };
