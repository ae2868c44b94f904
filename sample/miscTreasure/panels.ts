/*
 * Puts the treasure panels into a state worth looking at: the bag is filled, both activities run,
 * and messages shaped like the server's are pushed. The panels listed at the end share that one
 * preparation.
 */
import { NetTimer } from '../../src/app/NetTimer';
import * as Activity from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';

/** Two of the prizes for new players are won, and one gift with draws is bought. */
function playTreasures(): void {
  fillBag();
  runActivities(Activity.Activity_KaifuQueenCome, Activity.Activity_KaifuChouJiangGift);
  // gotIds holds one id for each draw in totalCount, here two of each, as the server sample raises
  // both in the same request.
  server.push('NewcomerLottryNty', { clientStarTime: NetTimer.ins().getServerTime(), onlineTime: 2000, totalCount: 2, gotIds: [1, 2] });
  server.push('LotteryGiftNty', { gifts: [2], lotteryTimes: 2 });
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_QueenComeUI]: { prepare: playTreasures },
  [Panel.Panel_LotteryGiftUI]: { prepare: playTreasures },
  [Panel.Panel_NewPeopleTreasureUI]: { prepare: playTreasures },
};
