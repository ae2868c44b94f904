import { SN } from '../boot/SN';

/** Countdowns, durations and dates as texts. All take seconds; only the whole part counts. */
const two = (n: number): string => String(n).padStart(2, '0');
const DAY = 86400;

/** Days, and the hours, minutes and seconds of the last one. */
function split(seconds: number): { d: number; h: number; m: number; s: number } {
  const t = Math.floor(seconds);
  return { d: Math.floor(t / DAY), h: Math.floor((t % DAY) / 3600), m: Math.floor((t % 3600) / 60), s: t % 60 };
}
const isOver = (seconds: number): boolean => !(Math.floor(seconds) > 0);
const noMinutes = (): string => `0${SN.GS('minute_s')}`;

/** 01:05, or 2:01:05; the hours go on past 24. */
export function toCountDownTimeStr(seconds = 0, withHours = false): string {
  if (isOver(seconds)) return '00:00';
  const { d, h, m, s } = split(seconds);
  const hours = d * 24 + h;
  const rest = `${two(m)}:${two(s)}`;
  if (withHours) return `${two(hours)}:${rest}`;
  return hours > 0 ? `${hours}:${rest}` : rest;
}

/** Days, hours and minutes in words; the seconds are left out. */
export function toCountDownTimeStr_Long(seconds = 0): string {
  if (isOver(seconds)) return noMinutes();
  const { d, h, m } = split(seconds);
  const minutes = two(m) + SN.GS('minute_s');
  const hours = two(h) + SN.GS('hour_s');
  if (d > 0) return d + SN.GS('day') + hours + minutes;
  return h > 0 ? hours + minutes : minutes;
}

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
