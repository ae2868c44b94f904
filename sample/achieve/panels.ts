import type { Sample } from '../../testing/samples';
import { Panel_AchievementUI } from '../../src/ids/panels';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/** Achievements of all kinds: one is shared, one drawn, others are ready or on their way. */
export function playAchievements(): void {
  playRole();
  const infos = Object.entries({ 101: 36, 102: 36, 103: 36, 201: 3, 202: 3, 301: 12345, 901: 326, 902: 326 }).map(([ck, cv]) => ({
    ck: Number(ck),
    cv,
  }));
  server.push('AchievementNty', { infos, gifts: [101], shareIds: [102] });
  server.push('ColProgramInfoNty', { isQuick: true });
}
export const samples: Record<number, Sample> = { [Panel_AchievementUI]: { prepare: playAchievements } };
