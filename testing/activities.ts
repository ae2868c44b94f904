import { NetTimer } from '../src/app/NetTimer';
import { DAY } from '../src/common/timeUnits';
import { server } from './server';

/** These activities run from today on, and no others; a pair names another plan than the first. */
export function runActivities(...runs: (number | readonly [activityId: number, plan: number])[]): void {
  const startTime = NetTimer.ins().getTotayZeroPointServerTime();
  const infos = runs.map((run) => {
    const [activityId, planId] = typeof run === 'number' ? [run, 1] : run;
    return { activityId, planId, startTime, endTime: startTime + 7 * DAY };
  });
  const isKaifu = (id: number): boolean => (id >= 1000 && id < 4000) || (id >= 10000 && id < 11000);
  server.push('KaifuActivityTimeNty', { infos: infos.filter(({ activityId }) => isKaifu(activityId)) });
  server.push('ActivityTimeNty', { infos: infos.filter(({ activityId }) => !isKaifu(activityId)) });
}
