/*
 * Pushes fixed figures for both kinds of draws, fills the bag before them, and then starts the
 * pot's activity. The three panels share this one preparation.
 */
import * as Activity from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';

/** A role that has drawn from the pot and has some draws left for the gold that it has spent. */
export function tellHefuDraws(): void {
  fillBag();
  server.push('HefuConsumeTreasumeNty', { count: 12, gold: 6200 });
  // The counts come from the position: 1, 6 and 11.
  const bag = [1001, 1003, 3106].map((ck, i) => ({ ck, cv: 5 * i + 1 }));
  // The schedule of 120 fits the server's rule of 2 for each of the 60 draws.
  server.push('LianYaoHuPersonalNty', { count: 60, schedule: 120, resetCnt: 2, goalReward: [1, 2], bigReward: [], bag });
  // This roleId is 2 to the power of 32 plus 1, so a bitwise operator would cut it down to 1.
  server.push('LianYaoHuLotteryNty', { count: 460, roleId: 4294967297, name: '苏沐雪' });
}
function playHefuDraws(): void {
  tellHefuDraws();
  runActivities(Activity.Activity_HefuLianyao);
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_HefuLianyaoKuafuUI]: { prepare: playHefuDraws },
  [Panel.Panel_HefuLianyaoMyRewardUI]: { prepare: playHefuDraws },
  [Panel.Panel_HefuLianyaoFinalRewardUI]: { prepare: playHefuDraws },
};
