/*
 * Opens the exploration and its log on a role whose first area has all four quarters explored
 * three times. The area's gift is still marked as not received, so the panel shows it before the
 * claim.
 */
import { Activity_KaifuRelicExplor } from '../../src/ids/activities';
import { Panel_RelicExplorLogUI, Panel_RelicExplorUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/** The first area is complete. */
function play(): void {
  playRole();
  runActivities(Activity_KaifuRelicExplor);
  const smallGuanqia = [101, 102, 103, 104].map((ck) => ({ ck, cv: 3 }));
  server.push('RelicsGuanqiaInfoNty', { info: [{ bigGuanqia: 1, isRecGift: false, smallGuanqia }] });
}
export const samples: Record<number, Sample> = {
  [Panel_RelicExplorUI]: { prepare: play },
  [Panel_RelicExplorLogUI]: { prepare: play },
};
