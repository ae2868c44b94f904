/*
 * Puts the growth gift panel into a state with something bought, something taken and something
 * still open. The activities are started first, then the purchases are pushed.
 */
import { NetTimer } from '../../src/app/NetTimer';
import { Activity_KaifuGrowUpGift, Activity_KaifuSevenStarGift } from '../../src/ids/activities';
import { Panel_GrowUpUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/** The second growth gift is on sale; the first is bought, and part of it taken. */
function playGifts(): void {
  playRole();
  runActivities([Activity_KaifuGrowUpGift, 2], Activity_KaifuSevenStarGift);
  // A day has 86,400 seconds, so the purchase lies exactly one day back.
  server.push('GrowthGiftNty', { infos: [{ id: 1, isBought: true, buyTime: NetTimer.ins().getServerTime() - 86_400, giftIds: [1] }] });
  server.push('KaifuQixingGiftNty', { giftIds: [1, 2, 3, 5] });
}
export const samples: Record<number, Sample> = { [Panel_GrowUpUI]: { prepare: playGifts } };
