/*
 * Pushes four days of recharges, keyed 1 to 4 so that the last agrees with day 4, and row 1 as
 * claimed.
 */
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

/** What was recharged since school began. */
export function tellSchoolOpening(): void {
  const continueRmb = [6, 30, 98, 30].map((cv, i) => ({ ck: i + 1, cv }));
  server.push('KaixueContinueRechargeNty', { continueRmb, receiveCfgIds: [1], day: 4 });
}
export const samples: Record<number, Sample> = {};
