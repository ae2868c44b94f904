/*
 * Sets up two festival panels and exports the national day messages for other samples to push. One
 * panel relies wholly on the festival preparation; the other needs just a role and its activity,
 * and gets its id through data.
 */
import { Activity_FestivalBeautifulLand, Activity_FestivalNationalDayHigh as HIGH } from '../../src/ids/activities';
import { Panel_FestivalSunvoTipUI, Panel_NationalHighDescUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playFestival } from '../festival/panels';
import { playRole } from '../role/panels';

/** Points and blessings on the national day. */
export function tellNationalDay(): void {
  server.push('KaifuTimeNty', { openServerDays: 20 });
  server.push('GuoqingKuanhuanNty', { rmb: 98, receiveIds: [1] });
  // count is the sum of points and is given outright, not worked out from rmb and task as the
  // server sample does.
  server.push('GuoqingHaidianNty', { actId: HIGH, rmb: 98, receiveIds: [1], task: [{ ck: 1, cv: 1 }], count: 85 });
  server.push('GuoqingZhufuNty', { stateIdx: 2 });
}
export const samples: Record<number, Sample> = {
  [Panel_NationalHighDescUI]: { prepare: playFestival },
  [Panel_FestivalSunvoTipUI]: {
    data: { id: 2 },
    prepare: () => {
      playRole();
      runActivities(Activity_FestivalBeautifulLand);
    },
  },
};
