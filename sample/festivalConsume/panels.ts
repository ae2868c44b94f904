/*
 * Pushes fixed spending for the test server: 620 gold in total, and 80 today in a streak of 2
 * days.
 */
import * as Activity from '../../src/ids/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

/** What the player has spent during a festival. */
export function tellFestivalConsume(): void {
  server.push('HolidayTotalConsumeNty', { infos: [{ ck: Activity.Activity_FestivalConsume, cv: 620 }] });
  server.push('HolidayContinuousConsumeNty', { actId: Activity.Activity_FestivalContinueConsume, gold: 80, day: 2, maxDay: 2 });
}

/**
 * No panel of its own; the festival sample calls the function above.
 */
export const samples: Record<number, Sample> = {};
