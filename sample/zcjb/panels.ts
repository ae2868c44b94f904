/*
 * Shows the zcjb panel with its activity running and steps 1 and 2 open to be drawn after a
 * recharge of 120.
 */
import { Activity_KaifuZcjbActivity } from '../../src/ids/activities';
import { Panel_ZcjbActivityUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/** Two draws wait, for the first amounts. */
function playZcjb(): void {
  playRole();
  runActivities(Activity_KaifuZcjbActivity);
  server.push('KfZhaochaijinbaoNty', { ids: [1, 2], rmb: 120 });
}
export const samples: Record<number, Sample> = { [Panel_ZcjbActivityUI]: { prepare: playZcjb } };
