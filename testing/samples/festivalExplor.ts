/*
 * Pushes the progress that playFestival includes, with 1 passed and 2 unlocked, and lists teams
 * for the same fight type.
 */
import type { Sample } from '../samples';
import { FightType_FestivalExplor } from '../../src/ids/fightTypes';
import { server } from '../server';
import { listTeams } from './team';

export function tellFestivalExplor(): void {
  server.push('HolidayAdventureNty', { info: { passGuanqia: [1], unlockGuanqia: [1, 2], assistTime: 3 } });
  listTeams(FightType_FestivalExplor, 2);
}
export const samples: Record<number, Sample> = {};
