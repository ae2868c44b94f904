import { KaifuActivityMgr } from '../activity/kaifu/KaifuActivityMgr';
import { SN } from '../boot/SN';

/** Durations as texts. All take seconds, of which only the whole ones count. */
const two = (n: number): string => String(n).padStart(2, '0');
const DAY = 86400;

/** Days, and the hours, minutes and seconds of the last one. */
function split(seconds: number): { d: number; h: number; m: number; s: number } {
  const t = Math.floor(seconds);
  return { d: Math.floor(t / DAY), h: Math.floor((t % DAY) / 3600), m: Math.floor((t % 3600) / 60), s: t % 60 };
}
const isOver = (seconds: number): boolean => !(Math.floor(seconds) > 0);
const noMinutes = (): string => `0${SN.GS('minute_s')}`;

/** 01:05 or 2:01:05; the hours go on past 24. */
export function toCountDownTimeStr(seconds = 0, withHours = false): string {
  if (isOver(seconds)) return '00:00';
  const { d, h, m, s } = split(seconds);
  const hours = d * 24 + h;
  const rest = `${two(m)}:${two(s)}`;
  if (withHours) return `${two(hours)}:${rest}`;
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
  const minutes = two(m) + SN.GS('minute_s');
  const hours = two(h) + SN.GS('hour_s');
  if (d > 0) return d + SN.GS('day') + hours + minutes;
  return h > 0 ? hours + minutes : minutes;
}
/** Days and hours in words from a day on, else a running clock. */
export const toCountDownTimeStr_DHMORHMS = (seconds: number): string => (seconds >= DAY ? toCountDownTimeStr_Long(seconds) : toTimeHMS(seconds));
/** Empty once the time is up. */
export const toDayTimeStr = (seconds: number): string => (isOver(seconds) ? '' : toCountDownTimeStr_Long(seconds));

function hms(h: number, m: number, s: number): string {
  const rest = `${m}${SN.GS('minute_s')}${s}${SN.GS('second')}`;
  return h > 0 ? `${h}${SN.GS('hour_s')}${rest}` : rest;
}
/** Hours, minutes and seconds of the last day in words. */
export function toCountDownTimeStr_Detail(seconds = 0): string {
  if (isOver(seconds)) return noMinutes();
  const { h, m, s } = split(seconds);
  return hms(h, m, s);
}
/** The same; on the day before the first one there is a day more. */
export function toCountDownTimeStr_Kaifu(seconds = 0): string {
  if (isOver(seconds)) return noMinutes();
  const { h, m, s } = split(seconds);
  return hms(KaifuActivityMgr.ins().isZeroDay() ? h + 24 : h, m, s);
}
export function toMinuteTimeStr(seconds: number): string {
  const t = Math.max(Math.floor(seconds) || 0, 0);
  return `${Math.floor(t / 60)}${SN.GS('minute_s')}${t % 60}${SN.GS('second')}`;
}
export const toSecondTimeStr = (seconds: number): string => String(Math.max(Math.floor(seconds) || 0, 0));

/** Under the icons of activities: days and hours, or hours and minutes as 01:05. */
export function toCountDownActivityIconTimeStr(seconds = 0): string {
  if (Number.isNaN(seconds)) return noMinutes();
  if (isOver(seconds)) return '00:00';
  const { d, h, m } = split(seconds);
  return d > 0 ? d + SN.GS('day') + two(h) + SN.GS('hour_s') : `${two(h)}:${two(m)}`;
}

const FIFTEEN_DAYS = 15 * DAY;
/** How long a player has been away, in the largest unit. */
export function toOfflineTimeStr(seconds: number): string {
  const t = Math.floor(seconds);
  if (t === 0) return SN.GS('online');
  if (t >= FIFTEEN_DAYS) return SN.GS('guild_offline_more_than_fifteen_days');
  if (t > DAY) return Math.floor(t / DAY) + SN.GS('day');
  if (t > 3600) return Math.floor(t / 3600) + SN.GS('hour');
  if (t > 60) return Math.floor(t / 60) + SN.GS('minute');
  return t + SN.GS('second');
}

export const toTimeStr = (hour: number, minute: number): string => `${two(hour)}:${two(minute)}`;
