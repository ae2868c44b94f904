import { ActivityMgr } from '../activity/base/ActivityMgr';
import { NetTimer } from '../app/NetTimer';
import { SN } from '../boot/SN';
import { DAY, HOUR, MINUTE, twoDigits } from './timeUnits';

/** Seconds: no date lies behind it. */
const LAST_DATE = 8.64e12;
/** Moments are seconds since 1970. What is shown of them stands in the device's time zone; what days and hours decide goes by the server's. */
const at = (seconds: number): Date => new Date(Math.min(seconds, LAST_DATE) * 1000);
const monthDay = (date: Date): string => `${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
const hourMinute = (date: Date): string => `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;

export const timestampStrDate = (seconds: number): string => `${at(seconds).getFullYear()}-${monthDay(at(seconds))}`;
export const timestampStrDateHM = (seconds: number): string => hourMinute(at(seconds));
export const timestampStr = (seconds: number): string =>
  `${timestampStrDate(seconds)} ${hourMinute(at(seconds))}:${twoDigits(at(seconds).getSeconds())}`;
/** Without the year. */
export const timestampStrShort = (seconds: number): string => `${monthDay(at(seconds))} ${hourMinute(at(seconds))}`;
export const GuildTimestampStr = timestampStrShort;
export const toCountDownTimeStr_MDHM = timestampStrShort;

/** "3月12日". */
export const monthDayWords = (seconds: number): string => `${at(seconds).getMonth() + 1}${SN.GS('yue')}${at(seconds).getDate()}${SN.GS('ri')}`;
/** With the year before it. */
export const dateWords = (seconds: number): string => at(seconds).getFullYear() + SN.GS('nian') + monthDayWords(seconds);

export function flyUpFightTimestampStr(seconds: number): string {
  const date = at(seconds);
  return SN.GS('flyupfight_detail_date')
    .replace('YEAR', String(date.getFullYear()))
    .replace('MONTH', twoDigits(date.getMonth() + 1))
    .replace('DAY', twoDigits(date.getDate()))
    .replace('HOUR', twoDigits(date.getHours()))
    .replace('MINUTE', twoDigits(date.getMinutes()))
    .replace('SECOND', twoDigits(date.getSeconds()));
}

/** Whole seconds since the server's midnight. */
export function toCalcCurDayTime(): number {
  return Math.floor(NetTimer.ins().getServerTime() - NetTimer.ins().getTotayZeroPointServerTime());
}
/** Whether the clock stands between two full hours. Hours of which the first is the later one reach over midnight. */
export function isInHours(begin: number, end: number): boolean {
  const now = toCalcCurDayTime();
  const from = begin * HOUR;
  const to = end * HOUR;
  return from <= to ? now >= from && now <= to : now >= from || now <= to;
}
/** Seconds since midnight of a time of day in a table: "20:30" or "20:30:00". */
export function toCalcCurDayTimeStamp2(timeOfDay: string): number {
  const [hours, minutes = 0, seconds = 0] = timeOfDay.split(':').map(Number);
  return hours * HOUR + minutes * MINUTE + seconds;
}

/** Whether a time of day, in seconds, lies between two others. A close that is earlier than the start belongs to the next day. */
export function isInTimes(time: number, start: number, close: number, closeToo = false): boolean {
  const started = time >= start;
  const notOver = closeToo ? time <= close : time < close;
  return start <= close ? started && notOver : started || notOver;
}

/** Days of the server's calendar between two moments; 0 on the same day. */
export function getDiffDays(time1: number, time2: number): number {
  const midnight = (time: number): number => NetTimer.ins().calcNextDateServerTime(time);
  return Math.abs(midnight(time1) - midnight(time2)) / DAY;
}
/** The day of an activity: 1 on its first. */
export const getOpenDay = (activityId: number): number => ActivityMgr.ins().getActivityOpenDay(activityId);
/** The same for those of the server's opening. */
export const getKaifuOpenDay = getOpenDay;
export function getActivityOpenDateStr(activityId: number): string {
  const mgr = ActivityMgr.ins();
  return `${timestampStrShort(mgr.getActivityStartTime(activityId))} — ${timestampStrShort(mgr.getActivityEndTime(activityId))}`;
}

/** The key of a weekday's name; 1 is Monday, 7 Sunday. */
export const toWeekStr = (weekday: number): string => `weekday_${weekday}`;
/** The names of some weekdays, to be joined: "周一", "三", "五". What all seven names begin with stands only before the first. */
export function weekdayNames(weekdays: readonly number[]): string[] {
  const names = [1, 2, 3, 4, 5, 6, 7].map((day) => SN.GS(toWeekStr(day)));
  let common = 0;
  while (names.every((name) => name[common] && name[common] === names[0][common])) common++;
  return weekdays.map((day, i) => names[day - 1].slice(i && common));
}
