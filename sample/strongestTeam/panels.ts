/*
 * Prepares the samples of the team panels by pushing the messages a server would send. playTeam
 * lays the ground for most of them: the role, the state of the event, the role's own team and
 * those who want to join. playList, playWinners and playFight add the list of teams, past winners
 * and the members in a fight. Times are reckoned from now, so the panels look alike whenever they
 * are opened.
 */
import { NetTimer } from '../../src/app/NetTimer';
import { DAY } from '../../src/common/timeUnits';
import { FightType_ZQZD } from '../../src/ids/fightTypes';
import * as Panel from '../../src/ids/panels';
import { StrongestTeamMgr } from '../../src/pvp/arena/strongestTeam/StrongestTeamMgr';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/**
 * The server time is cut to whole seconds, as the ticks in the messages are whole numbers.
 */
const now = (): number => Math.floor(NetTimer.ins().getServerTime());
/** The role itself comes first. */
export const members = ['云中君', '苏沐雪', '一剑霜寒'].map((name, i) => ({ id: 7 + i, name, career: i + 1, lv: 60 + i, fc: 250_000 * (i + 1) }));
/**
 * They get ids 800 and 801, apart from those of the members, which start at 7.
 */
const applicants = ['柳如是', '叶知秋'].map((name, i) => ({
  roleId: 800 + i,
  name,
  lv: 58 + i,
  flyLv: 2,
  fighting: 180_000 + 40_000 * i,
  career: 2 + i,
}));

/** `place` in the team of the one who leads it; 0 is the role itself. */
export function playTeam({ place = 0, size = 3, isOpen = true, applies = applicants } = {}): void {
  playRole();
  // The leader is looked up among all members, not among those kept by size, so place must be
  // below size for the leader to be in the team. With size 2, place may be 0 or 1.
  const team = { name: '凌云', chairmanId: members[place].id, members: members.slice(0, size), fightNum: 12, winNum: 7, score: 640 };
  // The event closes 25 minutes from now, in the third day of its season.
  server.push('StrongestTeamInfoNty', { isOpen, isEntranceOpen: true, closeTime: now() + 1500, seasonStartTime: now() - 3 * DAY });
  server.push('StrongestTeamPersonalInfoNty', { team, teamId: 12, lastSeasonDan: 4, isShowDan: true });
  // The applicants go straight to the manager, without a message.
  StrongestTeamMgr.ins().setStApplicantInfo(applies);
}
export const teams = [
  { teamId: 21, teamName: '听雪楼', chairmanName: '沈星河', career: 3, memberNum: 2, fc: 620_000, isApply: false },
  { teamId: 22, teamName: '凌霄阁', chairmanName: '花想容', career: 4, memberNum: 3, fc: 980_000, isApply: false },
  { teamId: 23, teamName: '青云宗', chairmanName: '陆长庚', career: 1, memberNum: 1, fc: 210_000, isApply: true },
];
export const playList = (): void => server.push('StrongestTeamBriefInfoNty', { infos: teams });

/**
 * Careers follow the order of the names, from 1 up.
 */
const faces = (...names: string[]) => names.map((name, i) => ({ name, career: i + 1 }));
function playWinners(): void {
  const winner = (winTick: number, teamName: string, ...names: string[]) => ({
    winTick,
    teamName,
    score: 3900,
    fc: 2_600_000,
    members: faces(...names),
  });
  // The older win comes first, 40 days ago, then the one of 12 days ago.
  server.push('StrongestTeamWinnerInfoNty', {
    infos: [winner(now() - 40 * DAY, '听雪楼', '沈星河', '花想容'), winner(now() - 12 * DAY, '凌霄阁', '云中鹤', '苏小小', '白玉京')],
  });
}
function playFight(): void {
  playTeam();
  // The first member is the leader, whatever place playTeam was given.
  const infos = members.map((one, i) => ({ ...one, leader: !i }));
  server.push('TeamMemberInfoNty', { fightType: FightType_ZQZD, teamId: 5, fubenId: -1, infos });
}
/**
 * Calls playTeam without options, so whatever a caller of prepare may pass does not reach it.
 */
const prepare = (): void => playTeam();

export const samples: Record<number, Sample> = {
  [Panel.Panel_StrongestTeamUI]: { prepare },
  [Panel.Panel_StrongestTeamRankRewardUI]: { prepare },
  [Panel.Panel_StrongestTeamListUI]: { prepare: playList },
  [Panel.Panel_StrongestTeamCreateTeamUI]: {},
  [Panel.Panel_StrongestTeamChangeNameUI]: { prepare },
  [Panel.Panel_StrongestTeamJoinTeamApplyForUI]: { prepare },
  [Panel.Panel_StrongestTeamLeaderChangeUI]: { prepare },
  [Panel.Panel_StrongestTeamOnceMarsUI]: { prepare: playWinners },
  [Panel.Panel_StrongestTeamVsUI]: {
    data: { data: { teamName: '听雪楼', leaderId: 901, isMaster: true, infos: faces('沈星河', '花想容', '柳如是') } },
    prepare: playFight,
  },
};
