import { KaifuActivityMgr } from '../activity/base/KaifuActivityMgr';
import { SN } from '../boot/SN';
import { DAY, HOUR, MINUTE, twoDigits } from './timeUnits';

// Durations as texts. All take seconds, of which only the whole ones count.

/** Days, and the hours, minutes and seconds of the last one. */
function split(seconds: number): { d: number; h: number; m: number; s: number } {
  const t = Math.floor(seconds);
  return { d: Math.floor(t / DAY), h: Math.floor((t % DAY) / HOUR), m: Math.floor((t % HOUR) / MINUTE), s: t % MINUTE };
}
/** Also true for what is not a number. */
const isOver = (seconds: number): boolean => !(Math.floor(seconds) > 0);
const wholeSeconds = (seconds: number): number => (isOver(seconds) ? 0 : Math.floor(seconds));
const noMinutes = (): string => `0${SN.GS('minute_s')}`;

/** 01:05 or 2:01:05; the hours go on past 24. */
export function toCountDownTimeStr(seconds = 0, withHours = false): string {
  if (isOver(seconds)) return '00:00';
  const { d, h, m, s } = split(seconds);
  const hours = d * 24 + h;
  const rest = `${twoDigits(m)}:${twoDigits(s)}`;
  if (withHours) return `${twoDigits(hours)}:${rest}`;
  return hours > 0 ? `${hours}:${rest}` : rest;
}
/** Always 02:01:05. */
export const toTimeHMS = (seconds: number): string => (isOver(seconds) ? '00:00:00' : toCountDownTimeStr(seconds, true));
export const toCountDownTimeStrSpace = (seconds: number): string => toTimeHMS(seconds).replaceAll(':', ' : ');
export const toCountDownTimeStr_Short = (seconds: number): string => toCountDownTimeStr(seconds);

/** Days, hours and minutes in words. */
export function toCountDownTimeStr_Long(seconds = 0): string {
  if (isOver(seconds)) return noMinutes();
  const { d, h, m } = split(seconds);
  const minutes = twoDigits(m) + SN.GS('minute_s');
  const hours = twoDigits(h) + SN.GS('hour_s');
  if (d > 0) return d + SN.GS('day') + hours + minutes;
  return h > 0 ? hours + minutes : minutes;
}
/** In words while a day or more is left, else as a running clock. */
export const toCountDownTimeStr_DHMORHMS = (seconds: number): string => (seconds >= DAY ? toCountDownTimeStr_Long(seconds) : toTimeHMS(seconds));
/** Empty once the time is up. */
export const toDayTimeStr = (seconds: number): string => (isOver(seconds) ? '' : toCountDownTimeStr_Long(seconds));

function hms(h: number, m: number, s: number): string {
  const rest = `${m}${SN.GS('minute_s')}${s}${SN.GS('second')}`;
  return h > 0 ? `${h}${SN.GS('hour_s')}${rest}` : rest;
}
/** Hours, minutes and seconds in words; while a day or more is left, days, hours and minutes. */
export function toCountDownTimeStr_Detail(seconds = 0): string {
  if (isOver(seconds)) return noMinutes();
  if (seconds >= DAY) return toCountDownTimeStr_Long(seconds);
  const { h, m, s } = split(seconds);
  return hms(h, m, s);
}
/** The same; on the server's opening day zero the last day counts 24 hours more. */
export function toCountDownTimeStr_Kaifu(seconds = 0): string {
  if (isOver(seconds) || !KaifuActivityMgr.ins().isZeroDay()) return toCountDownTimeStr_Detail(seconds);
  const { h, m, s } = split(seconds);
  return hms(h + 24, m, s);
}
export function toMinuteTimeStr(seconds: number): string {
  const t = wholeSeconds(seconds);
  return `${Math.floor(t / MINUTE)}${SN.GS('minute_s')}${t % MINUTE}${SN.GS('second')}`;
}
export const toSecondTimeStr = (seconds: number): string => String(wholeSeconds(seconds));

/** Under the icons of activities: days and hours, or hours and minutes as 01:05. */
export function toCountDownActivityIconTimeStr(seconds = 0): string {
  if (Number.isNaN(seconds)) return noMinutes();
  if (isOver(seconds)) return '00:00';
  const { d, h, m } = split(seconds);
  return d > 0 ? d + SN.GS('day') + twoDigits(h) + SN.GS('hour_s') : `${twoDigits(h)}:${twoDigits(m)}`;
}

const FIFTEEN_DAYS = 15 * DAY;
/** How long a player has been away, in the largest unit. */
export function toOfflineTimeStr(seconds: number): string {
  const t = Math.floor(seconds);
  if (t === 0) return SN.GS('online');
  if (t >= FIFTEEN_DAYS) return SN.GS('guild_offline_more_than_fifteen_days');
  if (t > DAY) return Math.floor(t / DAY) + SN.GS('day');
  if (t > HOUR) return Math.floor(t / HOUR) + SN.GS('hour');
  if (t > MINUTE) return Math.floor(t / MINUTE) + SN.GS('minute');
  return t + SN.GS('second');
}

export const toTimeStr = (hour: number, minute: number): string => `${twoDigits(hour)}:${twoDigits(minute)}`;
