/*
 * Prepares the dungeon panel: the role and the towers are played first, then one material
 * challenge and one beaten personal boss are pushed.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';
import { playTowers } from '../tower/panels';

export function playDungeons(): void {
  playRole();
  playTowers();
  server.push('MaterialDungeonInfoNty', { challenges: [{ ck: 2, cv: 1 }], totalCount: 1 });
  server.push('PersonalBossInfoNty', { passIds: [1], count: 1 });
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_FubenUI]: { prepare: playDungeons },
};
