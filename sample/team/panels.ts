/*
 * Prepares the team panels with invented teams, pushed as the server would send them. Each sample
 * sets up the role first and then pushes either the role's own team or a list of teams. playInTeam
 * and listTeams are exported with the fight type as a parameter, so other samples can use them.
 */
import type { Sample } from '../../testing/samples';
import { FightType_FlyTrail, FightType_GuildWar3Team, FightType_KuafuTeamFuben } from '../../src/ids/fightTypes';
import * as Panel from '../../src/ids/panels';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/**
 * Derives the figures from the id: 8 gives career 1, level 38 and a fc of 960,000.
 */
const person = (id: number, name: string, leader = false) => ({
  id,
  name,
  career: 1 + (id % 4),
  lv: 30 + id,
  fc: 120_000 * id,
  hp: 70,
  hpLmt: 100,
  leader,
});
export const members = [person(7, '云中君', true), person(8, '苏沐雪'), person(9, '一剑霜寒')];

/** The role leads a full team. */
export function playInTeam(fightType: number, fubenId = 1): void {
  playRole();
  server.push('TeamMemberInfoNty', { fightType, teamId: 5, fubenId, needFc: 25_000, infos: members });
}
/**
 * Does not set up the role itself; the callers here run playRole before it.
 */
export function listTeams(fightType: number, fubenId = 1): void {
  const team = (teamId: number, leaderName: string, memberCnt: number) => ({
    teamId,
    fubenId,
    leaderName,
    leaderCareer: 2,
    leaderLv: 42,
    leaderFc: 305_000,
    memberCnt,
  });
  server.push('TeamBriefInfoNty', { fightType, infos: [team(11, '清风徐来', 1), team(12, '江湖夜雨', 2)] });
}
const dungeons = (): void => {
  playRole();
  server.push('TeamfubenInfoNty', { fightType: FightType_KuafuTeamFuben, currentAvaiableCount: 2, assistCnt: 1, passFubenIds: [1] });
  listTeams(FightType_KuafuTeamFuben, 3);
};
const event = { fight_type: FightType_GuildWar3Team };

export const samples: Record<number, Sample> = {
  [Panel.Panel_TeamFubenUI]: { prepare: dungeons },
  [Panel.Panel_TeamListUI]: {
    data: event,
    prepare: () => {
      playRole();
      // slice(1) drops the first member, the only one marked as leader, so this team shows two
      // people.
      server.push('TeamDetailedInfoNty', {
        fightType: event.fight_type,
        fubenId: -1,
        infos: [{ teamId: 3, needFc: 25_999, infos: members.slice(1) }],
      });
    },
  },
  [Panel.Panel_TeamUI]: { data: event, prepare: () => playInTeam(event.fight_type, -1) },
  [Panel.Panel_TeamLeaderChangeUI]: { data: event, prepare: () => playInTeam(event.fight_type, -1) },
  [Panel.Panel_FlyTrailTeamListUI]: { prepare: () => (playRole(), listTeams(FightType_FlyTrail)) },
};
