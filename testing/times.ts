import { vi } from 'vitest';
import { SERVER_ZONE } from '../src/app/values';

/** A moment of the server's calendar in seconds since 1970; months from 0. */
export const serverMoment = (year: number, month: number, day: number, hour = 0): number => Date.UTC(year, month, day, hour) / 1000 - SERVER_ZONE;

/** Lets the device live so many hours east of Greenwich until the test ends. */
export function liveInZone(hours: number): void {
  const there = (date: Date): Date => new Date(date.getTime() + hours * 3_600_000);
  for (const part of ['FullYear', 'Month', 'Date', 'Day', 'Hours', 'Minutes', 'Seconds'] as const)
    vi.spyOn(Date.prototype, `get${part}`).mockImplementation(function (this: Date) {
      return there(this)[`getUTC${part}`]();
    });
}
