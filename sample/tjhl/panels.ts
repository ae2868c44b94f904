/*
 * Sample setup for a panel that gathers several activities. The role and the running activities
 * come first, then the pushed progress of each.
 */
import { Panel_TjhlActivityUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/**
 * Keys count from 1: counts(3, 1) gives 3 under key 1 and 1 under key 2.
 */
const counts = (...values: number[]): { ck: number; cv: number }[] => values.map((cv, i) => ({ ck: i + 1, cv }));

function playTjhl(): void {
  playRole();
  // Runs the eight activities from 6018 to 6025, among them 6022, whose gift is pushed last.
  runActivities(...Array.from({ length: 8 }, (_, i) => 6018 + i));
  server.push('TianjianghaoliExchangeNty', { infos: counts(1) });
  server.push('TianjianghaoliSingleRechargeNty', { recharges: counts(3, 1), draws: counts(3) });
  server.push('TianjianghaoliConsumeNty', { gold: 520, gift: [1] });
  server.push('TianjianghaoliRechargeNty', { rmb: 98, gift: [1] });
  server.push('ActivityGiftNty', { activityId: 6022, gift: [1] });
}
export const samples: Record<number, Sample> = { [Panel_TjhlActivityUI]: { prepare: playTjhl } };
