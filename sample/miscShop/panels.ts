/*
 * Prepares the client for the spending rank and the flash sale panels. Both use the same play
 * step, which loads a role, starts the two activities and pushes a sale that is under way.
 */
import { NetTimer } from '../../src/app/NetTimer';
import { HOUR } from '../../src/common/timeUnits';
import { Activity_KaifuConsumeRank, Activity_KaifuSeckillBuy } from '../../src/ids/activities';
import { Panel_ConsumeRankUI, Panel_SeckillBuyUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

function play(): void {
  playRole();
  runActivities(Activity_KaifuConsumeRank, Activity_KaifuSeckillBuy);
  server.push('KaifuTimeNty', { openServerDays: 3 });
  const now = NetTimer.ins().getServerTime();
  // The stage began an hour ago and ends in an hour, so the sale counts as open.
  server.push('LimitSpikeShopStartNty', { shopId: 62, startTime: now - HOUR, endTime: now + HOUR, stage: 2 });
  // Product 3 has 0 left and product 4 has 1, which shows both a sold-out and an available entry.
  server.push('LimitSpikeShopNty', { shopId: 62, productList: [3, 4].map((id) => ({ id, lave: id - 3, allLave: 30 })) });
}
export const samples: Record<number, Sample> = {
  [Panel_ConsumeRankUI]: { prepare: play },
  [Panel_SeckillBuyUI]: { prepare: play },
};
