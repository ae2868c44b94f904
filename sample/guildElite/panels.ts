/*
 * Prepares sample data for the guild elite panels, with scenes that build on one another:
 * playElite sets up the guild and its appointed members, and playTeams and playBattles add teams
 * or battles to it. The shared people and the rival guild are exported together with the two scene
 * functions. Each scene takes effect through pushed server messages, while some panels also
 * receive data when opened.
 */
import { NetTimer } from '../../src/app/NetTimer';
import { Look_Battles, Look_Members, State_Enroll, State_Opening } from '../../src/guild/elite/eliteStates';
import { GuildMgr } from '../../src/guild/GuildMgr';
import { FightType_GuildElite } from '../../src/ids/fightTypes';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playGuild } from '../guild/panels';

/**
 * Level, strength and career follow from the id, so each person looks different yet stays the same
 * between runs: id 7 gives level 37, strength 840000 and career 1 + 3 = 4.
 */
const person = (roleId: number, name: string, memberType: number) => ({
  roleId,
  name,
  memberType,
  lv: 30 + roleId,
  fc: 120_000 * roleId,
  career: 1 + (roleId % 4),
});
export const elite = [person(7, '云中君', 3), person(8, '苏沐雪', 1), person(9, '一剑霜寒', 1)];
/**
 * The id is 8589934613, above the 32-bit range, so the panels also meet a guild id that bitwise
 * arithmetic would cut short.
 */
export const rival = { guildId: 2 * 2 ** 32 + 21, guildName: '听雪楼' };
/**
 * Counts from the game's server time rather than the local clock, rounded down to whole seconds.
 */
const inSeconds = (seconds: number): number => Math.floor(NetTimer.ins().getServerTime()) + seconds;

/** The role leads a guild that has appointed three of its members. */
export function playElite(state = State_Enroll): void {
  // Comes first because the member message below reads the guild's id from GuildMgr.
  playGuild();
  server.push('GuildEliteInfoNty', { state, nextStateTick: inSeconds(90) });
  server.push('GuildElitePersonalInfoNty', { hasAppointMember: true, memberType: 3 });
  server.push('GuildEliteLookBattleNty', { lookType: Look_Members, guildId: GuildMgr.ins().getGuildId(), members: elite });
}
/**
 * Team messages name the role's id differently from member messages and carry fewer fields.
 */
const member = ({ roleId: id, name, lv, career }: (typeof elite)[number]) => ({ id, name, lv, career });
export function playTeams(state = State_Opening): void {
  playElite(state);
  // Covers three sizes of team: one member in 12, two in 11 and none in 13.
  const infos = [
    { teamId: 12, infos: elite.slice(0, 1).map(member) },
    { teamId: 11, infos: elite.slice(1).map(member) },
    { teamId: 13, infos: [] },
  ];
  server.push('TeamDetailedInfoNty', { fightType: FightType_GuildElite, fubenId: -1, infos });
}
function playBattles(): void {
  playElite(State_Opening);
  const own = { guildId: 4, guildName: '青云盟', members: elite.slice(1) };
  const other = { ...rival, members: [elite[0]] };
  // The first battle began five seconds ago and has no winner yet; the second was won by guild 4,
  // the player's side here.
  const battles = [
    { memberType: 1, teammate: own, opponent: other, reportId: 5, startTick: inSeconds(-5) },
    { memberType: 2, teammate: own, opponent: other, winId: 4 },
  ];
  server.push('GuildEliteLookBattleNty', { lookType: Look_Battles, guildId: 4, battles });
}
const pair = (ck: number, cv: number) => ({ ck, cv });
/**
 * The result puts guild 4 first and the rival second, with separate rewards for guild and team.
 */
const end = {
  top1GuildName: '青云盟',
  top1GuildId: 4,
  top2GuildName: rival.guildName,
  top2GuildId: rival.guildId,
  guildRewards: [pair(1001, 20), pair(1002, 10)],
  teamRewards: [pair(1002, 5)],
};
/**
 * The wrapper takes no arguments, so nothing passed to prepare can end up as playElite's state.
 */
const prepare = (): void => playElite();

export const samples: Record<number, Sample> = {
  [Panel.Panel_GuildEliteUI]: { prepare },
  [Panel.Panel_GuildEliteTeamListUI]: { data: { fight_type: FightType_GuildElite }, prepare: () => playTeams() },
  [Panel.Panel_GuildEliteMemListUI]: { data: { memberType: 1 }, prepare },
  [Panel.Panel_GuildEliteRecordUI]: { prepare },
  [Panel.Panel_GuildEliteMemDetailUI]: { data: rival, prepare },
  [Panel.Panel_GuildEliteCheerUI]: { prepare: () => playTeams() },
  [Panel.Panel_GuildEliteViewBattleUI]: { prepare: playBattles },
  [Panel.Panel_GuildEliteAppointUI]: { prepare },
  [Panel.Panel_GuildEliteRewardUI]: { data: { act_end_nty: end }, prepare },
};
