/*
 * Prepares the weekend panels with fixed messages, one state for the board and one for the gift
 * packs. Both begin with the role, since the rest is told to a player already logged in.
 */
import { NetTimer } from '../../src/app/NetTimer';
import { DAY } from '../../src/common/timeUnits';
import { Activity_WeekendGiftReward } from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/**
 * The 24 cells repeat the rows 1 to 6 four times: cell 7 gives 1 + 7 % 6 = 2.
 */
const cfgIds = Array.from({ length: 24 }, (_, cell) => 1 + (cell % 6));
/** The weekend's board in its second round, in a stretch of double rewards; the first reward for rounds waits. */
function playMonopoly(): void {
  playRole();
  const now = NetTimer.ins().getServerTime();
  // Open a day either side of the server's time, so the board is running whenever the panel is
  // opened.
  server.push('WeekendZilActivityInfoNty', { startTime: now - DAY, endTime: now + DAY });
  const specials = [
    { ck: 9, cv: 1 },
    { ck: 16, cv: 2 },
  ];
  server.push('WeekendZilNty', { site: 4, step: 22, loop: 1, freeCount: 2, cfgIds, specials });
  server.push('WeekendZilGiftRewardNty', { rewardIds: [], gifts: [{ ck: 1, cv: 2 }] });
}
function playPacks(): void {
  playRole();
  runActivities(Activity_WeekendGiftReward);
  // The counts are 0, 1 and 2, so the first pack has none left.
  const infos = [1, 2, 3].map((ck) => ({ ck, cv: ck - 1 }));
  server.push('WeekendGiftNty', { infos });
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_WeekActivityUI]: { prepare: playPacks },
  [Panel.Panel_WeekendMonopolyUI]: { prepare: playMonopoly },
  [Panel.Panel_WMMonopolyCircleRewardUI]: { prepare: playMonopoly },
};
