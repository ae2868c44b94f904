/*
 * Pushes an adventure with stage 1 won and stages 1 and 2 open, then has listTeams add teams for
 * the same fight type.
 */
import type { Sample } from '../../testing/samples';
import { FightType_FestivalExplor } from '../../src/ids/fightTypes';
import { server } from '../../testing/server';
import { listTeams } from '../team/panels';

export function tellFestivalExplor(): void {
  server.push('HolidayAdventureNty', { info: { passGuanqia: [1], unlockGuanqia: [1, 2], assistTime: 3 } });
  listTeams(FightType_FestivalExplor, 2);
}
export const samples: Record<number, Sample> = {};
