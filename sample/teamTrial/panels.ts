/*
 * Sample setups for the cycle and the trail, two modes played in teams. Each prepare step builds a
 * role, its progress and a team through pushed messages.
 */
import type { Sample } from '../../testing/samples';
import { FightType_FlyTrail, FightType_Liudaolunhui } from '../../src/ids/fightTypes';
import * as Panel from '../../src/ids/panels';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';
import { listTeams, playInTeam } from '../team/panels';

export function cycle(): void {
  playRole();
  // Path 2 is won but missing from chestGuanqiaIds, so the two panels opened with guanqia_id 2
  // meet a chest that is still closed.
  server.push('LiuDaoLunHuiNty', { guanqiaId: 9, guanqiaIds: [1, 2, 3, 7], assistTimes: 2, chestGuanqiaIds: [1] });
  listTeams(FightType_Liudaolunhui, 8);
}
function trail(): void {
  playInTeam(FightType_FlyTrail, 2);
  server.push('FeishengshilianInfoNty', {
    assisted: 1,
    bossHp: 400,
    bossMaxHp: 1000,
    guanqiaId: 2,
    guanqiaIds: [1],
    remainCreateTeamCount: 1,
    remainTime: 2,
  });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_FlyTrailUI]: { prepare: trail },
  [Panel.Panel_LDLHChestUI]: { data: { guanqia_id: 2 }, prepare: cycle },
  [Panel.Panel_LDLHRecordUI]: { data: { guanqia_id: 2 }, prepare: cycle },
  [Panel.Panel_LiudaolunhuiUI]: { data: { big_id: 3 }, prepare: cycle },
};
