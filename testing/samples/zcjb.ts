import { Activity_KaifuZcjbActivity } from '../../src/ids/activities';
import { Panel_ZcjbActivityUI } from '../../src/ids/panels';
import { runActivities } from '../activities';
import type { Sample } from '../samples';
import { server } from '../server';
import { playRole } from './role';

/** Two draws wait, for the first amounts. */
function playZcjb(): void {
  playRole();
  runActivities(Activity_KaifuZcjbActivity);
  server.push('KfZhaochaijinbaoNty', { ids: [1, 2], rmb: 120 });
}
export const samples: Record<number, Sample> = { [Panel_ZcjbActivityUI]: { prepare: playZcjb } };
