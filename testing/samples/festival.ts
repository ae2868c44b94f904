import { Activity_FestivalLogin } from '../../src/ids/activities';
import { Panel_FestivalActivityUI } from '../../src/ids/panels';
import { runActivities } from '../activities';
import type { Sample } from '../samples';
import { server } from '../server';
import { playRole } from './role';

function playFestival(): void {
  playRole();
  runActivities(Activity_FestivalLogin);
  server.push('HolidayTotalLoginNty', { days: 3 });
  server.push('HolidayGiftNty', { infos: [{ activityId: Activity_FestivalLogin, gift: [1] }] });
}

export const samples: Record<number, Sample> = { [Panel_FestivalActivityUI]: { prepare: playFestival } };
