/*
 * Keeps the role's own team, its applications and those who want to join it, and makes up teams of
 * strangers around it. The requests check who leads and whether there is room, change the state
 * and send it through changed. Answers of others come after a delay through later, which looks at
 * the state again before it acts. The event takes its team from teamOf and its opponent from
 * opponentOf, and the ranking sets the role's team among the strangers'.
 */
import { sameId } from '../../../src/engine/ids';
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import type { Messages } from '../../../src/ids/messages';
import { ZQZDDataChangeType as Change } from '../../../src/pvp/arena/strongestTeam/ZQZDDataChangeType';
import { strangers } from '../../../sandbox/people';
import { mailTo } from '../../mail/server';
import { changeAmount, powerOf } from '../../role/server/role';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../../sandbox/server/tables';

/**
 * Fields that the handlers rely on are made certain here on top of those of the message.
 */
type Member = Fields<Messages['StrongestTeamMemberRecord']> & { id: number; name: string; career: number; lv: number; fc: number };
interface Team {
  /**
   * Numbers 1 to 4 are the teams of strangers; a team founded by the role gets 5.
   */
  teamId: number;
  name: string;
  chairmanId: number;
  members: Member[];
  fightNum: number;
  winNum: number;
  score: number;
}
type Stranger = ReturnType<typeof strangers>[number];

const FULL = 3;
/** Milliseconds until others answer, or would like to join. */
const ANSWERED = 5000;
const Withdraw = 1;
const Agree = 1;
/** The grade of a team that was there in the last season already. */
const LAST_GRADE = 3;

/**
 * applied holds the numbers of teams the role has asked to join, applicants the people asking to
 * join its own.
 */
const state = perRole(() => ({ team: undefined as Team | undefined, applied: new Set<number>(), applicants: [] as Stranger[] }));
export const teamOf = (player: Player): Team | undefined => state(player).team;

const asMember = ({ id, name, career = 1, lv = 1, fighting: fc = 0 }: Stranger): Member => ({ id, name, career, lv, fc });
const self = (player: Player): Member => {
  const { roleId: id, roleName: name, career, lv } = player.role;
  return { id, name, career, lv, fc: powerOf(player) };
};

/** Teams of strangers, by the number of the team. */
const names = ['听雪楼', '凌霄阁', '青云宗', '问剑堂'];
/**
 * Goes with names by index. Together they need 8 strangers, and no size may be 0, as the first
 * member leads.
 */
const sizes = [2, 3, 1, 2];
/**
 * The teams are built anew at each call, so a change to one of them is not kept unless join stores
 * it.
 */
function others(player: Player): Team[] {
  const people = strangers(player).map(asMember);
  return names.map((name, i) => {
    // The sizes before it give the start: the third team begins at 2 + 3 = 5 and takes one person.
    const from = sizes.slice(0, i).reduce((sum, size) => sum + size, 0);
    const members = people.slice(from, from + sizes[i]!);
    return { teamId: i + 1, name, chairmanId: members[0]!.id, members, fightNum: 20 + i, winNum: 12 - i, score: 2900 - 800 * i };
  });
}
const might = ({ members }: Team): number => members.reduce((sum, { fc }) => sum + fc, 0);

export function tellOwn(player: Player): void {
  const { team } = state(player);
  // A role without a team gets 0 as the number. The grade of last season goes only to teams with a
  // number up to 4, not to a founded one.
  player.push('StrongestTeamPersonalInfoNty', {
    team,
    teamId: team?.teamId ?? 0,
    lastSeasonDan: team && team.teamId <= names.length ? LAST_GRADE : 0,
    isShowDan: true,
  });
}
function changed(player: Player, ...changes: Change[]): void {
  // The new data goes first, so it is there when the kinds of change are announced.
  tellOwn(player);
  for (const dataChangeType of changes) player.push('StrongestTeamDataChangeNty', { dataChangeType });
}
function later(player: Player, what: () => void): void {
  // Here the time is in milliseconds. Nothing happens if the player has gone by then, and the
  // timer does not keep the process running.
  setTimeout(() => player.state.players.has(player) && what(), ANSWERED).unref();
}

function join(player: Player, team: Team): void {
  // Emptying applied also ends the other applications: their timers still fire, but find their
  // team no longer in the set.
  Object.assign(state(player), { team, applied: new Set(), applicants: [] });
  changed(player, Change.TeamId);
}
function leave(player: Player): void {
  // applied is empty already, since join cleared it and nobody in a team may apply.
  Object.assign(state(player), { team: undefined, applicants: [] });
  changed(player, Change.TeamId);
}
/** Two strangers without a team of their own would like to join whoever founds one. */
function apply(player: Player): void {
  const { team } = state(player);
  // The team may have been given up while the timer ran.
  if (!team) return;
  state(player).applicants = strangers(player)
    .slice(-3)
    .filter(({ id }) => !team.members.some((one) => one.id === id));
  changed(player, Change.TeamApplyFor);
}
/**
 * Gives the team only to its leader and refuses all others, so a handler that starts with it needs
 * no further check of rights.
 */
const led = (player: Player): Team => {
  const { team } = state(player);
  return team && sameId(team.chairmanId, player.role.roleId) ? team : refuse('unmet');
};
/** In gold. */
const pay = (player: Player, what: string): void => changeAmount(player, AttrType_Gold, -globals[`strongest_team_${what}_cost`]!);

function ranking(player: Player) {
  const { team } = state(player);
  // A founded team is added to the list. A team that was joined is in it already, so the next step
  // puts the role's own copy there, with the score won since: 2160 instead of 2100 after one win
  // in team 2.
  return [...others(player), ...(team && team.teamId > names.length ? [team] : [])]
    .map((one) => (one.teamId === team?.teamId ? team : one))
    .sort((a, b) => b.score - a.score)
    .map((one, i) => ({ teamId: one.teamId, rank: i + 1, score: one.score, teamName: one.name, fc: might(one) }));
}
/**
 * The first team that is not the role's own: team 2 for a member of team 1, team 1 for everyone
 * else. As there are four, one is always found.
 */
export const opponentOf = (player: Player): Team => others(player).find(({ teamId }) => teamId !== teamOf(player)?.teamId)!;

const DANS = 'strongest_team_dan_rules';
/** Members of a team have something of its rank each day. */
export function dayEnded(player: Player): void {
  const { team } = state(player);
  // The last row whose score is reached counts, so the rows have to rise. Without a team or below
  // the first row there is no mail.
  const dan = team && rowIds(DANS).findLast((id) => number(DANS, id, 'score') <= team.score);
  if (dan)
    mailTo(
      player,
      column(DANS, dan, 'day_reward'),
      '最强战队段位奖励',
      `道友：<br>战队昨日段位为「${column<string>(DANS, dan, 'dan')}」，奖励随信送到。`,
    );
}
export const handlers: Handlers = {
  ViewStrongestTeamBriefInfoReq: (_message, player) => {
    const infos = others(player).map((team) => ({
      teamId: team.teamId,
      teamName: team.name,
      chairmanName: team.members[0]!.name,
      career: team.members[0]!.career,
      memberNum: team.members.length,
      fc: might(team),
      isApply: state(player).applied.has(team.teamId),
    }));
    player.push('StrongestTeamBriefInfoNty', { infos });
  },
  ApplyStrongestTeamReq: ({ teamId, applyType }, player) => {
    const { applied } = state(player);
    const team = others(player).find((one) => one.teamId === teamId);
    // The team of three is full from the start and can never be joined.
    if (state(player).team || !team || team.members.length >= FULL) refuse('unmet');
    if (applyType === Withdraw) return void applied.delete(teamId);
    applied.add(teamId);
    later(player, () => {
      // An application withdrawn within the five seconds is no longer in the set and leads
      // nowhere. The team is copied with the role as its last member, so the stranger stays
      // leader.
      if (state(player).applied.has(teamId)) join(player, { ...team, members: [...team.members, self(player)] });
    });
  },
  CreateStrongestTeamReq: ({ name }, player) => {
    // Checked before paying, so a role in a team loses no gold.
    if (state(player).team) refuse('unmet');
    pay(player, 'create_team');
    const own = self(player);
    join(player, { teamId: names.length + 1, name, chairmanId: own.id, members: [own], fightNum: 0, winNum: 0, score: 0 });
    // Those who want to join show up only some time after the founding.
    later(player, () => apply(player));
  },
  ViewStrongestTeamReq: (_message, player) => ({
    team: state(player).team,
    applicants: state(player).applicants.map(({ id, name, lv, fighting, career }) => ({ roleId: id, name, lv, flyLv: 1, fighting, career })),
  }),
  DealStrongestTeamApplyReq: ({ roleId, state: answer }, player) => {
    const team = led(player);
    const mine = state(player);
    // An answer other than Agree accepts nobody, and neither does an id that is not among the
    // applicants.
    const accepted = answer === Agree ? mine.applicants.find(({ id }) => sameId(id, roleId)) : undefined;
    // Comes before any change, so with a full team the applicant stays on the list.
    if (accepted && team.members.length >= FULL) refuse('unmet');
    if (accepted) team.members.push(asMember(accepted));
    // An answer of 0 clears the whole list; any other takes off just the one it names.
    mine.applicants = answer ? mine.applicants.filter(({ id }) => !sameId(id, roleId)) : [];
    changed(player, ...(accepted ? [Change.TeamMember] : []), Change.TeamApplyFor);
  },
  ModifyStrongestTeamNameReq: ({ name }, player) => {
    const team = led(player);
    pay(player, 'change_team_name');
    team.name = name;
    changed(player, Change.TeamName);
  },
  ModifyStrongestTeamLeaderReq: ({ roleId }, player) => {
    // From here on led refuses the role, as the team has another leader.
    led(player).chairmanId = roleId;
    changed(player, Change.TeamLeader);
  },
  KickOffStrongestTeamReq: ({ memberId }, player) => {
    const team = led(player);
    team.members = team.members.filter(({ id }) => !sameId(id, memberId));
    changed(player, Change.TeamMember);
  },
  ExitStrongestTeamReq: (_message, player) => leave(player),
  DissolveStrongestTeamReq: (_message, player) => {
    // The leader has to be alone in the team before it can be dissolved.
    if (led(player).members.length > 1) refuse('unmet');
    leave(player);
  },
  ViewStrongestTeamRankReq: (_message, player) => {
    const ranks = ranking(player);
    // Without a team nothing matches, and rank and score stay undefined.
    const own = ranks.find(({ teamId }) => teamId === teamOf(player)?.teamId);
    return { myRank: own?.rank, myScore: own?.score, ranks };
  },
};
