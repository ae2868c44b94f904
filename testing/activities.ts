import { NetTimer } from '../src/app/NetTimer';
import { SN } from '../src/boot/SN';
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
  const isLimit = (id: number): boolean => id >= 11000 && id < 12000;
  server.push('ActivityTimeNty', { infos: infos.filter(({ activityId }) => !isKaifu(activityId) && !isLimit(activityId)) });
  const limits = infos.filter(({ activityId }) => isLimit(activityId));
  const rows = (activityId: number): string => JSON.stringify(SN.CNF(`limitactivity_${activityId}`) ?? {});
  server.push('ActivityLimitTimeNty', { info: limits.map((info) => ({ ...info, config: rows(info.activityId) })) });
}
