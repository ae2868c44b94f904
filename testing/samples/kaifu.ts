/*
 * Opens the opening activities with only continuous recharge running. The push sets the current
 * and the longest streak both to 3 days, with gift 1 in the list.
 */
import type { Sample } from '../samples';
import { Activity_KaifuContinuousRecharge } from '../../src/ids/activities';
import { Panel_KaifuActivityUI } from '../../src/ids/panels';
import { server } from '../server';
import { runActivities } from '../activities';

function playOpening(): void {
  runActivities(Activity_KaifuContinuousRecharge);
  server.push('KaifuActivityGiftNty', { continuousGift: [1], curContinuousDay: 3, topContinuousDay: 3, rmbNotGift: 68 });
}
export const samples: Record<number, Sample> = {
  [Panel_KaifuActivityUI]: { prepare: playOpening },
};
