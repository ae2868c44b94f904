/*
 * Prepares both lucky purchase panels with the same scene: sixty purchases, a recharge of 36, and
 * the first reward of either kind already taken. The role and the activity are set up before the
 * three messages are pushed.
 */
import { Activity_KaifuLuckyPurchaseNew } from '../../src/ids/activities';
import { Panel_LuckyPurchaseNewLogUI, Panel_LuckyPurchaseNewUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/** A reward of each kind waits, and one is taken. */
function play(): void {
  playRole();
  runActivities(Activity_KaifuLuckyPurchaseNew);
  server.push('WonderfulLuckyBuyNty', { score: 70, buyTimes: 60 });
  server.push('WonderfulLuckyFeedbackNty', { buyTimes: 60, ids: [1] });
  server.push('WonderfulLuckyPrivilegeNty', { rmb: 36, ids: [1] });
}
export const samples: Record<number, Sample> = {
  [Panel_LuckyPurchaseNewUI]: { prepare: play },
  [Panel_LuckyPurchaseNewLogUI]: { prepare: play },
};
