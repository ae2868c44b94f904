import { sameId } from '../../../src/engine/ids';
import { FightType_GuildTeamFuben } from '../../../src/ids/fightTypes';
import { SimKind } from '../../../src/battle/unitKinds';
import type { SimActorData } from '../../../src/battle/sim/SimActorData';
import type { Messages } from '../../../src/ids/messages';
import { challenge } from '../../battle/server/battle';
import { FRIENDS } from '../../battle/server/messages';
import { attrsOf, powerOf } from '../../role/server/role';
import { guildOf } from '../../guild/server/guilds';
import { fightingOf, playerOf } from '../../../sandbox/people';
import { attempt, type Handlers, refuse } from '../../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../../sandbox/server/Player';
import { skillsOf } from '../../role/server/skill';
import { COMBAT_ATTRS } from '../../../src/role/combatAttrs';
import { strangers } from '../../world/server';

type Member = Fields<Messages['TeamMemberInfo']>;
type Stranger = (typeof strangers)[number];
const FULL = 3;
const EVERY_STAGE = -1;
/** Milliseconds until the next stranger comes, and until one who leads starts a full team. */
const NEXT = 1500;
/** Milliseconds until strangers fill a team while other players are there, who may want to join. */
const PLAYERS_FIRST = 20_000;
const LISTED_STAGES = [1, 2, 3];
/** How often a day strangers take along a player who looks for any team: the client looks by itself while a panel is open. */
const TAKEN_ALONG = 3;
const STATUS_NO_TEAM = 16100;

/** A team: one record for all who are in it. */
interface Team {
  fightType: number;
  fubenId: number;
  /** Of a player's team: his role id. */
  teamId: number;
  needFc: number;
  /** The leader first. */
  infos: Member[];
  timer?: NodeJS.Timeout;
}
const kept = perRole(() => ({ team: undefined as Team | undefined, taken: new Map<number, number>() }));
const teamOf = (player: Player): Team => kept(player).team ?? refuse('unmet');
const asMember = ({ id, name, career, lv }: Stranger, leader = false): Member => ({
  id,
  name,
  career,
  lv,
  fc: fightingOf(lv),
  hp: 80,
  hpLmt: 100,
  leader,
});
const self = (player: Player, leader: boolean): Member => {
  const { roleId: id, roleName: name, career, lv } = player.role;
  return { id, name, career, lv, fc: powerOf(player), hp: 100, hpLmt: 100, leader };
};

/** Two teams look for members in each stage; their numbers tell who leads. */
const open = (fubenId: number): { teamId: number; members: Stranger[] }[] => [
  { teamId: fubenId * 10 + 1, members: [strangers[0]!] },
  { teamId: fubenId * 10 + 2, members: [strangers[1]!, strangers[2]!] },
];

/** An event has one for each post of a guild's elite. */
const teamsOf = (fubenId: number): ReturnType<typeof open> =>
  fubenId === EVERY_STAGE ? [...open(1), { teamId: 13, members: [strangers[3]!] }] : open(fubenId);

/** The members whom somebody plays. */
const playersIn = (player: Player, { infos }: Team): Player[] => infos.flatMap(({ id = 0 }) => playerOf(player, id) ?? []);
/** Teams of players that look for others; a guild's dungeon takes its own people. */
const openTeams = (player: Player, fightType: number, fubenId: number): Team[] => {
  const others = player.everyone.filter((other) => fightType !== FightType_GuildTeamFuben || guildOf(other) === guildOf(player));
  const teams = new Set(others.flatMap((other) => kept(other).team ?? []));
  return [...teams].filter((team) => team.fightType === fightType && [team.fubenId, EVERY_STAGE].includes(fubenId) && team.infos.length < FULL);
};

function push(player: Player, fightType: number): void {
  const { timer: _timer, ...team } = kept(player).team ?? { fightType, fubenId: 0, teamId: 0, needFc: 0, infos: [] };
  player.push('TeamMemberInfoNty', team);
}
function tell(player: Player, team: Team): void {
  for (const one of playersIn(player, team)) push(one, team.fightType);
}
/** Takes a player out of the team. When the leader goes it ends, unless another player can lead on. */
function leave(player: Player, fightType: number): void {
  const { team } = kept(player);
  kept(player).team = undefined;
  push(player, fightType);
  if (!team) return;
  team.infos = team.infos.filter(({ id }) => !sameId(id, player.role.roleId));
  const [next] = playersIn(player, team);
  if (!next) return clearTimeout(team.timer);
  if (!team.infos.some(({ leader }) => leader)) lead(team, next.role.roleId);
  tell(next, team);
}
function lead(team: Team, roleId: number): void {
  team.infos = team.infos.map((one) => ({ ...one, leader: sameId(one.id, roleId) })).toSorted((a, b) => Number(b.leader) - Number(a.leader));
}
/** Strangers come one by one. When one of them leads, he starts the fight as soon as the team is full. */
function fill(player: Player, wait = NEXT): void {
  const { team } = kept(player);
  if (!team) return;
  clearTimeout(team.timer);
  const full = team.infos.length === FULL;
  const isLed = playersIn(player, team).some(leads);
  if (full && (isLed || team.fubenId === EVERY_STAGE)) return; // the team of an event stays together
  team.timer = setTimeout(() => {
    if (!player.state.players.has(player) || kept(player).team !== team) return;
    if (full) return challenge(player, team.fightType, team.fubenId);
    const next = strangers.find(({ id }) => !team.infos.some((one) => one.id === id));
    if (next && team.infos.length < FULL) team.infos.push(asMember(next));
    tell(player, team);
    fill(player, wait);
  }, wait);
  team.timer.unref();
}
const leads = (player: Player): boolean => sameId(kept(player).team?.infos[0]?.id, player.role.roleId);
function enter(player: Player, team: Team): void {
  if (kept(player).team) refuse('unmet');
  kept(player).team = team;
  tell(player, team);
}
function join(player: Player, team: Team): void {
  if (kept(player).team || team.infos.length >= FULL) refuse('unmet');
  team.infos.push(self(player, false));
  enter(player, team);
}

/** Players with what they have, strangers as well as the role does. */
export const friends = (player: Player): SimActorData[] =>
  (kept(player).team?.infos ?? [])
    .filter(({ id }) => !sameId(id, player.role.roleId))
    .map(({ id: roleId = 0, name = '', career = 1, lv = 1 }, i) => {
      const attrs = attrsOf(playerOf(player, roleId) ?? player);
      const base_val_data = Object.fromEntries(COMBAT_ATTRS.map(([attrType, word]) => [word, attrs[attrType] ?? 0]));
      return {
        id: FRIENDS + i,
        type: SimKind.Player,
        group: 1,
        position: 3 + i,
        protoId: career,
        name,
        lv,
        base_val_data,
        skill_list: skillsOf(playerOf(player, roleId) ?? player),
      };
    });
/** The team of an event, which the event itself puts together; the leader first. */
export function assemble(player: Player, fightType: number, teamId: number, infos: Member[]): void {
  clearTimeout(kept(player).team?.timer);
  kept(player).team = { fightType, fubenId: EVERY_STAGE, teamId, needFc: 0, infos };
  push(player, fightType);
}
/** The player is in a team, with others or alone. */
export const isInTeam = (player: Player, fightType: number): boolean => kept(player).team?.fightType === fightType;
/** The other players of a leader's team have fought with him. After that all go their own ways. */
export function partWays(player: Player, fightType: number, stage = 0): void {
  const { team } = kept(player);
  const others = team && stage && leads(player) ? playersIn(player, team).filter((one) => one !== player) : [];
  for (const other of others) attempt(() => challenge(other, fightType, stage, player));
  leave(player, fightType);
}
/** An event's team ends where its map does. */
export function leaveEvent(player: Player): void {
  const { team } = kept(player);
  if (team?.fubenId === EVERY_STAGE) leave(player, team.fightType);
}
/** Whether somebody else leads: then it is he whom the role helps. */
export const helps = (player: Player): boolean => !!kept(player).team && !leads(player);

const brief = ({ teamId, fubenId, infos: [leader, ...rest] }: Omit<Team, 'needFc' | 'fightType'>): Fields<Messages['TeamBriefInfo']> => ({
  teamId,
  fubenId,
  leaderName: leader!.name,
  leaderCareer: leader!.career,
  leaderLv: leader!.lv,
  leaderFc: leader!.fc,
  memberCnt: 1 + rest.length,
});
/** Into the team of that number, or into any: a player's before those of strangers, who take the same role along a few times a day. */
function joinAny(player: Player, fightType: number, fubenId: number, teamId: number): void {
  const ofPlayer = openTeams(player, fightType, fubenId).find((team) => !teamId || sameId(team.teamId, teamId));
  if (ofPlayer) return join(player, ofPlayer);
  const { taken } = kept(player);
  const found = taken.get(fightType) ?? 0;
  if (!teamId && fubenId !== EVERY_STAGE && found >= TAKEN_ALONG) refuse(STATUS_NO_TEAM);
  const team = teamsOf(fubenId).find((one) => !teamId || one.teamId === teamId) ?? refuse(STATUS_NO_TEAM);
  if (!teamId) taken.set(fightType, found + 1);
  const infos = [...team.members.map((one, i) => asMember(one, i === 0)), self(player, false)];
  enter(player, { fightType, fubenId, teamId: team.teamId, needFc: 0, infos });
  fill(player);
}

export const handlers: Handlers = {
  TeamBriefInfoReq: ({ fightType, fubenId }, player) => {
    const stages = fubenId === EVERY_STAGE ? LISTED_STAGES : [fubenId];
    const ofStrangers = stages.flatMap((stage) =>
      open(stage).map(({ teamId, members }) => ({ teamId, fubenId: stage, infos: members.map((one, i) => asMember(one, i === 0)) })),
    );
    player.push('TeamBriefInfoNty', { fightType, infos: [...openTeams(player, fightType, fubenId), ...ofStrangers].map(brief) });
  },
  TeamDetailedInfoReq: ({ fightType, fubenId }, player) => {
    const { team } = kept(player);
    const ofPlayers = openTeams(player, fightType, fubenId);
    const ofStrangers = teamsOf(fubenId).map(({ teamId, members }) => {
      const isOwn = team?.fightType === fightType && team.teamId === teamId;
      return { teamId, needFc: 10_000, infos: isOwn ? team.infos : members.map((one) => asMember(one)) };
    });
    player.push('TeamDetailedInfoNty', { fightType, fubenId, infos: [...ofPlayers, ...ofStrangers] });
  },
  TeamfubenCreateTeamReq: ({ fightType, fubenId }, player) => {
    enter(player, { fightType, fubenId, teamId: player.role.roleId, needFc: 0, infos: [self(player, true)] });
    fill(player, player.everyone.length > 1 ? PLAYERS_FIRST : NEXT);
  },
  TeamfubenJoinTeamReq: ({ fightType, fubenId, teamId }, player) => joinAny(player, fightType, fubenId, teamId),
  TeamfubenExitTeamReq: ({ fightType }, player) => leave(player, fightType),
  TeamfubenKickMemberReq: ({ memberId }, player) => {
    const team = teamOf(player);
    if (!leads(player)) refuse('unmet');
    const other = playerOf(player, memberId);
    if (other) return leave(other, team.fightType);
    team.infos = team.infos.filter(({ id }) => !sameId(id, memberId));
    tell(player, team);
  },
  /** Strangers come at once, players when they see the team in their list. */
  TeamfubenCallPersonReq: (_request, player) => fill(player),
  TeamfubenNeedFcReq: ({ needFc }, player) => {
    const team = teamOf(player);
    team.needFc = needFc;
    tell(player, team);
  },
  TeamLeaderChangeReq: ({ roleId }, player) => {
    const team = teamOf(player);
    lead(team, roleId);
    tell(player, team);
    fill(player);
  },
};
export const left = (player: Player): void => {
  const { team } = kept(player);
  if (team) leave(player, team.fightType);
};
