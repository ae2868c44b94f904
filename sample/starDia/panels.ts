/*
 * Prepares the samples of the star map's panels: the role comes first, then the activity, then one
 * message as the server would send it.
 */
import { NetTimer } from '../../src/app/NetTimer';
import { DAY } from '../../src/common/timeUnits';
import { Activity_TreasureStarDia } from '../../src/ids/activities';
import { Panel_StarDiaUI, Panel_StarRewardConfirmUI, Panel_StarRewardShowUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/** Nine stars are lit, two lines among them. */
function play(): void {
  playRole();
  runActivities(Activity_TreasureStarDia);
  // Tasks 1, 5 and 9 stand at 0, the others at 10.
  const task = Array.from({ length: 12 }, (_, i) => ({ ck: i + 1, cv: i % 4 ? 10 : 0 }));
  // Points 1 to 4 make a row, and 1, 6, 11 and 16 a diagonal.
  server.push('XingtubaozangNty', {
    ids: [],
    task,
    lit: [1, 2, 3, 4, 6, 11, 16, 9, 14],
    resetTime: NetTimer.ins().getServerTime() + 2 * DAY,
    relightCount: 1,
  });
}
export const samples: Record<number, Sample> = {
  [Panel_StarDiaUI]: { prepare: play },
  [Panel_StarRewardShowUI]: { prepare: play, data: { isGetReward: true } },
  [Panel_StarRewardConfirmUI]: { prepare: play, data: { ids: [1, 4, 7] } },
};
