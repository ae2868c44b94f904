/*
 * Runs a staged contest between the player's guild and one fixed rival, with its state kept per
 * player. Enrolling starts a chain of timers in which goTo walks COURSE step by step, changes the
 * shared contest object and pushes the new state to the client. Leaving a fighting state adds a
 * record, and reaching the ended state hands out prizes. Appointments and cheering write to the
 * same contest object, which is overwritten with fresh values after the last step. Records are
 * stored apart from it, so they outlive that reset.
 */
import { sameId } from '../../src/engine/ids';
import * as State from '../../src/guild/elite/eliteStates';
import { Activity_GuildElite } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { FightType_GuildElite } from '../../src/ids/fightTypes';
import type { Messages } from '../../src/ids/messages';
import { challenge } from '../battle/server/battle';
import { asPairs, gain, summed } from '../common/server';
import { type Guild, guildOf, guildsOf, memberIn, Title_Normal } from '../guild/server/guilds';
import { sharedPrizes } from '../play/server';
import { nameOf, personOf } from '../../sandbox/people';
import { changeAmount } from '../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';
import { makeRoleId, seconds } from '../../sandbox/server/state';
import { column, globals, tables } from '../../sandbox/server/tables';
import { friends, isInTeam } from '../team/server/teams';

/** Once a guild is enrolled, the contest goes through its states by itself: seconds for each. */
const COURSE: readonly (readonly [state: number, lasts: number])[] = [
  [State.State_Opening, 60],
  [State.State_Rounds, 60],
  [State.State_Truce, 60],
  [State.State_Final, 30],
  [State.State_Ended, 600],
  [0, 10],
];
/**
 * Seconds between enrolling and the first step of COURSE. The tick told to the client and the
 * timer both use it, so they have to stay in agreement.
 */
const STARTS_AFTER = 10;
/**
 * The posts a member can be appointed to. The same numbers serve as report ids in the battle list
 * and in the records.
 */
const TEAMS = [1, 2, 3];
const FIGHTS: readonly number[] = [State.State_Rounds, State.State_Final];
const rival = { guildId: makeRoleId(2, 21), guildName: '听雪楼' };
const rivals = [
  { name: '苏沐雪', career: 2 },
  { name: '一剑霜寒', career: 3 },
];

type Report = Fields<Messages['GuildEliteRecordRes']['reports'][number]>;
/**
 * A function and not a constant, so that each contest and each reset gets its own members map; a
 * shared map would carry appointments from one player to another.
 */
const fresh = () => ({
  state: State.State_Enroll,
  nextStateTick: 0,
  startTick: 0,
  isEnroll: false,
  /** The members of the elite: role ids by post. */
  members: new Map<number, readonly number[]>(),
  cheerType: 0,
});
const contests = perRole(fresh);
const records = perRole((): Report[] => []);

const own = (player: Player): Guild => guildOf(player) ?? refuse('unmet');
/**
 * Searches the lists of all posts and gives 0 for a role that is in none of them, which callers
 * read as not being a member.
 */
const postOf = (player: Player, roleId: number): number =>
  [...contests(player).members].find(([, ids]) => ids.some((id) => sameId(id, roleId)))?.[0] ?? 0;

function tellInfo(player: Player): void {
  const { state, nextStateTick } = contests(player);
  const guild = guildOf(player);
  // Ranks come from the position in this list, not from sorting, so the entry with the higher
  // score has to stand first: 6 for the own guild, then 3 for the rival. Without a guild the rival
  // moves up to rank 1.
  const ranks = [...(guild ? [{ guildId: guild.id, guildName: guild.name, score: 6 }] : []), { ...rival, score: 3 }];
  const known = state >= State.State_Rounds ? ranks.map((one, i) => ({ ...one, rank: i + 1 })) : [];
  player.push('GuildEliteInfoNty', { state, nextStateTick, ranks: known });
}
function tellOwn(player: Player): void {
  const { isEnroll, members, cheerType, state } = contests(player);
  player.push('GuildElitePersonalInfoNty', {
    isEnroll,
    cheerType,
    hasAppointMember: [...members.values()].some((ids) => ids.length > 0),
    memberType: postOf(player, player.role.roleId),
    ...(isEnroll && { nextGuildId: rival.guildId, nextGuildName: rival.guildName, isEnterFinal: state >= State.State_Truce }),
  });
}
function tell(player: Player): void {
  tellInfo(player);
  tellOwn(player);
}
/** Starts the contest anew after a time without the player. */
export const entered = (player: Player): void => {
  // A tick of 0 means that nothing is scheduled. One that has passed means the chain of timers has
  // stopped: with the next state due at 1010 and the player back at 1020, the contest is reset,
  // while a return at 1005 keeps it.
  const contest = contests(player);
  if (contest.nextStateTick > 0 && contest.nextStateTick < seconds()) Object.assign(contest, fresh());
  tell(player);
};

/**
 * For the own guild the posts are those appointed, and members without one are dropped. For
 * another guild they are dealt out by position: indexes 0, 1, 2, 3 get posts 1, 2, 3, 1. The
 * comparison is by object, not by id.
 */
function tellMembers(player: Player, guild: Guild): void {
  const isOwn = guild === guildOf(player);
  const members = guild.members
    .map(({ roleId }, i) => ({ roleId, memberType: isOwn ? postOf(player, roleId) : (i % TEAMS.length) + 1 }))
    .filter(({ memberType }) => memberType > 0)
    .map((member) => {
      const { name, lv, fighting: fc, career } = personOf(player, member.roleId) ?? {};
      return { ...member, name, lv, fc, career };
    });
  player.push('GuildEliteLookBattleNty', { lookType: State.Look_Members, guildId: guild.id, members });
}
function tellBattles(player: Player): void {
  const { state, startTick, members } = contests(player);
  const guild = own(player);
  // The filter looks at the state and not at the team, so the list holds all three battles during
  // a fighting state and is empty otherwise.
  const battles = TEAMS.filter(() => FIGHTS.includes(state)).map((memberType) => ({
    memberType,
    startTick,
    reportId: memberType,
    opponent: { ...rival, members: rivals },
    teammate: {
      guildId: guild.id,
      guildName: guild.name,
      members: (members.get(memberType) ?? []).map((id) => ({ name: nameOf(player, id), career: personOf(player, id)?.career })),
    },
  }));
  player.push('GuildEliteLookBattleNty', { lookType: State.Look_Battles, guildId: guild.id, battles });
}

/**
 * One step of the course, which schedules the next one itself. For example, step 1 sets the
 * rounds, step 2 first records them and then sets the truce, step 4 records the final and gives
 * the prizes. Step 6 lies past the table, so it resets the contest and sets no timer.
 */
function goTo(player: Player, step: number): void {
  // A player who has gone ends the chain here, and the outdated tick left behind lets entered
  // reset the contest later.
  if (!player.state.players.has(player)) return;
  const contest = contests(player);
  const next = COURSE[step];
  // Has to come before the assignment below, since it looks at the state that is being left.
  if (FIGHTS.includes(contest.state)) keepRecord(player, contest.state === State.State_Final);
  if (!next) Object.assign(contest, fresh());
  else Object.assign(contest, { state: next[0], startTick: seconds(), nextStateTick: seconds() + next[1] });
  if (next?.[0] === State.State_Ended) end(player);
  tell(player);
  // The contest object was changed in place, so this reads the state just entered, and a team
  // begins its fight at the start of the rounds or the final.
  if (FIGHTS.includes(contest.state) && isInTeam(player, FightType_GuildElite)) challenge(player, FightType_GuildElite, 0);
  // The delay equals the one in nextStateTick, so the client's countdown and the change of state
  // coincide. With unref a waiting timer does not keep the process alive.
  if (next) setTimeout(() => goTo(player, step + 1), next[1] * 1000).unref();
}
function keepRecord(player: Player, isFinal: boolean): void {
  const guild = guildOf(player);
  if (!guild) return;
  // Entries 1 and 3 carry the id of the own guild and entry 2 that of the rival, whatever happened
  // in the fights.
  const battleIds = TEAMS.map((reportId) => ({ ck: reportId, cv: reportId === 2 ? rival.guildId : guild.id }));
  records(player).push({ ...rival, battleType: isFinal ? 2 : 1, battleIds, timeTick: seconds() });
}
/**
 * Relies on the appointments still being in the contest, so it has to run before the reset. The
 * guild's and the shared prizes are summed into one list; the team's are added for a role with a
 * post and told separately.
 */
function end(player: Player): void {
  const guild = guildOf(player);
  const [forGuild, forTeam] = [1, 3].map((row): [number, number][] => tables.getConfig('guildelite_reward_display')![row][1]);
  const isMember = postOf(player, player.role.roleId) > 0;
  const all = summed([...forGuild!, ...sharedPrizes(Activity_GuildElite)]);
  gain(player, [...all, ...(isMember ? forTeam! : [])]);
  player.push('GuildEliteEndNty', {
    top1GuildId: guild?.id,
    top1GuildName: guild?.name,
    top2GuildId: rival.guildId,
    top2GuildName: rival.guildName,
    guildRewards: asPairs(all),
    teamRewards: isMember ? asPairs(forTeam!) : [],
  });
}

const leads = (player: Player, guild: Guild): boolean => memberIn(guild.members, player.role.roleId)?.title !== Title_Normal;

/**
 * Winning or losing leaves the contest as it is: the states and the records follow the timers
 * alone.
 */
export const fights: Record<number, FightHost> = {
  [FightType_GuildElite]: { foes: () => [101, 102, 103], friends, prizes: () => [], fought: () => {} },
};
export const handlers: Handlers = {
  // Battles are those of the player's own guild, so guildId matters only when members are asked
  // for; an id that no guild has is refused.
  GuildEliteMemDetailReq: ({ lookType, guildId }, player) => {
    if (lookType === State.Look_Battles) return tellBattles(player);
    tellMembers(player, guildsOf(player).find(({ id }) => sameId(id, guildId)) ?? refuse('unmet'));
  },
  GuildEliteAppointReq: ({ memberType, memberIds }, player) => {
    const guild = own(player);
    const { members } = contests(player);
    if (!leads(player, guild)) refuse('unmet');
    // Taking the ids out of all posts first keeps a role from holding two. With post 1 as [7, 8]
    // and post 2 as [9], appointing [8] to post 2 leaves [7] and [8], and 9 loses its post because
    // the new list replaces the old one.
    for (const [post, ids] of members)
      members.set(
        post,
        ids.filter((id) => !memberIds.some((one) => sameId(one, id))),
      );
    members.set(memberType, memberIds);
    tellMembers(player, guild);
    tellOwn(player);
  },
  GuildEliteEnrollReq: (_request, player) => {
    const contest = contests(player);
    // The state stays at enrolment until the first timer fires, so isEnroll is what stops a second
    // request from starting a second chain of timers.
    if (!leads(player, own(player)) || contest.state !== State.State_Enroll || contest.isEnroll) refuse('unmet');
    Object.assign(contest, { isEnroll: true, nextStateTick: seconds() + STARTS_AFTER });
    tell(player);
    setTimeout(() => goTo(player, 0), STARTS_AFTER * 1000).unref();
  },
  // The own guild is listed only once it is enrolled, the others at any time. The name shown
  // beside a guild is that of its first member, so a guild needs at least one.
  GuildEliteGuildListReq: (_request, player) => ({
    infos: guildsOf(player)
      .filter((guild) => guild !== guildOf(player) || contests(player).isEnroll)
      .map(({ id, name, lv, members }) => ({ guildId: id, guildName: name, lv, name: nameOf(player, members[0]!.roleId), size: members.length })),
  }),
  GuildEliteCheerReq: ({ memberType }, player) => {
    const contest = contests(player);
    // A cheerType of 0 means not cheered yet. It is cleared only by a reset, which allows one
    // cheer for each contest.
    if (contest.state !== State.State_Opening || contest.cheerType) refuse('unmet');
    changeAmount(player, AttrType_Gold, -globals.guild_elite_cheer_gold_cost!);
    contest.cheerType = memberType;
    gain(player, column('guildelite_reward_cheer', 1, 'reward_display')!);
    tellOwn(player);
  },
  GuildEliteRecordReq: (_request, player) => ({ reports: records(player) }),
};
