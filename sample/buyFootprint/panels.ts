/*
 * Puts both dig panels in front of the same state: a role first, then the running activity, then
 * one pushed notice with the digs.
 */
import { Activity_KaifuQiguo } from '../../src/ids/activities';
import { Panel_BuyFootPrintUI, Panel_FootPrintTreasureUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

function playDigs(): void {
  playRole();
  runActivities(Activity_KaifuQiguo);
  // Object.entries gives its keys as strings, so Number turns them back: the first pair becomes {
  // ck: 1, cv: 9 }.
  const reward = Object.entries({ 1: 9, 7: 1, 12: 14 }).map(([index, cv]) => ({ ck: Number(index), cv }));
  server.push('FootPrintTreasureNty', { buyCount: 12, totalCount: 5, usedCount: 3, reward });
}
export const samples: Record<number, Sample> = {
  [Panel_FootPrintTreasureUI]: { prepare: playDigs },
  [Panel_BuyFootPrintUI]: { prepare: playDigs },
};
