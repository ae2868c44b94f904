/*
 * Prepares a role with the three pack activities running and pushes four packs, of which only the
 * second has been bought. The three panels share this state, and the last one is also told which
 * activity it stands for.
 */
import { NetTimer } from '../../src/app/NetTimer';
import { DAY } from '../../src/common/timeUnits';
import * as Act from '../../src/ids/activities';
import { Panel_HefuFandorGiftUI, Panel_HefuGiftUI, Panel_HefuZeroYuanGiftUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

function playPacks(): void {
  playRole();
  runActivities(Act.Activity_HefuZeroYuanGift, Act.Activity_HefuGift, Act.Activity_HefuFandorGift);
  // A day before the server's present time, so that the second pack was bought yesterday and has
  // brought back gold for one day.
  const buyTime = NetTimer.ins().getServerTime() - DAY;
  server.push('HefuZeroYuanGiftInfoNty', { infos: [{ giftId: 1 }, { giftId: 2, buyTime, rcdGoldDays: 1 }, { giftId: 3 }, { giftId: 4 }] });
}
export const samples: Record<number, Sample> = {
  [Panel_HefuZeroYuanGiftUI]: { prepare: playPacks },
  [Panel_HefuGiftUI]: { prepare: playPacks },
  [Panel_HefuFandorGiftUI]: { data: { activityId: Act.Activity_HefuFandorGift }, prepare: playPacks },
};
