import { SimKind } from '../../../src/battle/unitKinds';
import type { SimActorData } from '../../../src/battle/sim/SimActorData';
import type { Messages } from '../../../src/ids/messages';
import { challenge } from '../../battle/server/battle';
import { FRIENDS } from '../../battle/server/messages';
import { attrsOf } from '../../role/server/role';
import { fightingOf } from '../../../sandbox/people';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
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
const LISTED_STAGES = [1, 2, 3];

const own = perRole(() => ({
  fightType: 0,
  fubenId: 0,
  teamId: 0,
  needFc: 0,
  infos: [] as Member[],
  timer: undefined as NodeJS.Timeout | undefined,
}));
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
const self = ({ role }: Player, leader: boolean): Member => {
  const { roleId: id, roleName: name, career, lv } = role;
  return { id, name, career, lv, fc: fightingOf(lv), hp: 100, hpLmt: 100, leader };
};

/** Two teams look for members in each stage; their numbers tell who leads. */
const open = (fubenId: number): { teamId: number; members: Stranger[] }[] => [
  { teamId: fubenId * 10 + 1, members: [strangers[0]!] },
  { teamId: fubenId * 10 + 2, members: [strangers[1]!, strangers[2]!] },
];

/** An event has one for each post of a guild's elite. */
const teamsOf = (fubenId: number): ReturnType<typeof open> =>
  fubenId === EVERY_STAGE ? [...open(1), { teamId: 13, members: [strangers[3]!] }] : open(fubenId);

function tell(player: Player): void {
  const { timer: _timer, ...team } = own(player);
  player.push('TeamMemberInfoNty', team);
}
function disband(player: Player, fightType: number): void {
  const team = own(player);
  clearTimeout(team.timer);
  Object.assign(team, { fightType, fubenId: 0, teamId: 0, infos: [] });
  tell(player);
}
/** Strangers come one by one. When one of them leads, he starts the fight as soon as the team is full. */
function fill(player: Player): void {
  const team = own(player);
  clearTimeout(team.timer);
  const full = team.infos.length === FULL;
  if (!team.teamId || (full && (leads(player) || team.fubenId === EVERY_STAGE))) return; // the team of an event stays together
  team.timer = setTimeout(() => {
    if (!player.state.players.has(player)) return;
    if (full) return challenge(player, team.fightType, team.fubenId);
    const next = strangers.find(({ id }) => !team.infos.some((one) => one.id === id));
    if (next) team.infos.push(asMember(next));
    tell(player);
    fill(player);
  }, NEXT);
  team.timer.unref();
}
const leads = (player: Player): boolean => own(player).infos[0]?.id === player.role.roleId;
function enter(player: Player, fightType: number, fubenId: number, teamId: number, infos: Member[]): void {
  if (own(player).teamId) refuse('unmet');
  Object.assign(own(player), { fightType, fubenId, teamId, needFc: 0, infos });
  tell(player);
  fill(player);
}

/** They fight as well as the role does. */
export const friends = (player: Player): SimActorData[] =>
  own(player)
    .infos.filter(({ id }) => id !== player.role.roleId)
    .map(({ name = '', career = 1, lv = 1 }, i) => {
      const attrs = attrsOf(player);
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
        skill_list: skillsOf(player),
      };
    });
/** The team of an event, which the event itself puts together; the leader first. */
export function assemble(player: Player, fightType: number, teamId: number, infos: Member[]): void {
  clearTimeout(own(player).timer);
  Object.assign(own(player), { fightType, fubenId: EVERY_STAGE, teamId, needFc: 0, infos });
  tell(player);
}
/** With others or alone. */
export const isInTeam = (player: Player, fightType: number): boolean => own(player).teamId > 0 && own(player).fightType === fightType;
/** After their fight all go their own ways. */
export const partWays = (player: Player, fightType: number): void => disband(player, fightType);
/** An event's team ends where its map does. */
export function leaveEvent(player: Player): void {
  const { fightType, fubenId } = own(player);
  if (fubenId === EVERY_STAGE) disband(player, fightType);
}
/** Whether somebody else leads: then it is he whom the role helps. */
export const helps = (player: Player): boolean => own(player).teamId > 0 && !leads(player);

export const handlers: Handlers = {
  TeamBriefInfoReq: ({ fightType, fubenId }, player) => {
    const stages = fubenId === EVERY_STAGE ? LISTED_STAGES : [fubenId];
    const infos = stages.flatMap((stage) =>
      open(stage).map(({ teamId, members: [leader, ...rest] }) => ({
        teamId,
        fubenId: stage,
        leaderName: leader!.name,
        leaderCareer: leader!.career,
        leaderLv: leader!.lv,
        leaderFc: fightingOf(leader!.lv),
        memberCnt: 1 + rest.length,
      })),
    );
    player.push('TeamBriefInfoNty', { fightType, infos });
  },
  TeamDetailedInfoReq: ({ fightType, fubenId }, player) => {
    const joined = own(player);
    const infos = teamsOf(fubenId).map(({ teamId, members }) => ({
      teamId,
      needFc: 10_000,
      infos: joined.fightType === fightType && joined.teamId === teamId ? joined.infos : members.map((one) => asMember(one)),
    }));
    player.push('TeamDetailedInfoNty', { fightType, fubenId, infos });
  },
  TeamfubenCreateTeamReq: ({ fightType, fubenId }, player) => enter(player, fightType, fubenId, player.role.roleId, [self(player, true)]),
  TeamfubenJoinTeamReq: ({ fightType, fubenId, teamId }, player) => {
    const team = teamsOf(fubenId).find((one) => !teamId || one.teamId === teamId) ?? refuse('unmet');
    enter(player, fightType, fubenId, team.teamId, [...team.members.map((one, i) => asMember(one, i === 0)), self(player, false)]);
  },
  TeamfubenExitTeamReq: ({ fightType }, player) => disband(player, fightType),
  TeamfubenKickMemberReq: ({ memberId }, player) => {
    const team = own(player);
    if (!leads(player)) refuse('unmet');
    team.infos = team.infos.filter(({ id }) => id !== memberId);
    tell(player);
  },
  TeamfubenCallPersonReq: (_request, player) => fill(player),
  TeamfubenNeedFcReq: ({ needFc }, player) => {
    own(player).needFc = needFc;
    tell(player);
  },
  TeamLeaderChangeReq: ({ roleId }, player) => {
    const team = own(player);
    team.infos = team.infos.map((one) => ({ ...one, leader: one.id === roleId })).sort((a, b) => Number(b.leader) - Number(a.leader));
    tell(player);
    fill(player);
  },
};
