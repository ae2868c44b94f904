/*
 * Keeps the guilds in memory and answers which one a player belongs to. guildsOf holds the list,
 * and guildOf and guildById search it anew on each call. Membership stands only in the members
 * lists, so a role joins or leaves by a change to those. tell sends a player the state of the
 * guild, and tellAll does so for the members who are playing.
 */
import { sameId } from '../../../src/engine/ids';
import type { Messages } from '../../../src/ids/messages';
import { tellGuildFight } from '../../kaifuTargets/server';
import { strangers } from '../../../sandbox/people';
import { type Fields, perServer, type Player } from '../../../sandbox/server/Player';
import { makeRoleId, seconds } from '../../../sandbox/server/state';

export const Title_Normal = 1;
export const Title_Chairman = 2;
export const Title_ViceChairman = 3;

interface Member {
  roleId: number;
  title: number;
  contribute: number;
}
export interface Guild {
  id: number;
  name: string;
  lv: number;
  fund: number;
  notice: string;
  autoEnter: boolean;
  minFc: number;
  lastRecruit: number;
  members: Member[];
  applicants: number[];
  logs: Fields<Messages['GuildLogTrace']>[];
  activeLv: number;
  activeExp: number;
  incense: number;
  /** Guilds that would join this one. */
  mergers: Guild[];
}

/** Two guilds of strangers: the first takes everybody, the second never answers. */
export const guildsOf = perServer((player): Guild[] => {
  // The first three strangers go to the first guild, the next two to the second, whose place 2
  // goes into its id. Fields written after the spread replace the defaults from found, so the
  // first guild has level 2 instead of 1.
  const people = strangers(player).map(({ id }) => id);
  return [
    { ...found(player, '青云盟', people.slice(0, 3)), lv: 2, autoEnter: true, notice: '广招仙友，共游三界。' },
    { ...found(player, '凌霄阁', people.slice(3, 5), 2), minFc: 100_000 },
  ];
});
export function found(player: Player, name: string, roleIds: number[], place = 1): Guild {
  // The role at index 0 becomes chairman and those after it normal members, so the founder must
  // come first. An empty list gives a guild without members.
  const members = roleIds.map((roleId, i) => ({ roleId, title: i ? Title_Normal : Title_Chairman, contribute: 0 }));
  const id = makeRoleId(player.server.id, place);
  const empty = { lv: 1, fund: 100, notice: '', autoEnter: false, minFc: 0, lastRecruit: 0, activeLv: 0, activeExp: 0, incense: 0 };
  return { id, name, members, ...empty, applicants: [], logs: [], mergers: [] };
}
export const namesOn = (player: Player): string[] => guildsOf(player).map(({ name }) => name);
export const guildById = (player: Player, guildId: number): Guild | undefined => guildsOf(player).find(({ id }) => sameId(id, guildId));
export const guildOf = (player: Player): Guild | undefined => guildsOf(player).find(({ members }) => memberIn(members, player.role.roleId));
export const memberIn = (members: Member[], roleId: number): Member | undefined => members.find((one) => sameId(one.roleId, roleId));

export function log(guild: Guild, logType: number, param1: string, param2 = '', param3 = ''): void {
  // Added at the end, so the list runs from the oldest entry to the newest.
  guild.logs.push({ logTimeUtc: seconds(), logType, param1, param2, param3 });
}

/** The members of a guild who play just now. */
export const playing = (player: Player, { members }: Guild): Player[] =>
  [...player.state.players].filter((other) => other.line === 'game' && other.inWorld && memberIn(members, other.role.roleId));

export function tell(player: Player): void {
  const guild = guildOf(player);
  // Nothing is sent to a player without a guild, so callers need not check for one.
  if (!guild) return;
  const { lv, fund, name, applicants, members } = guild;
  // The member is sure to be found, because guildOf chose the guild by this very membership. The
  // contribution is the player's own, while level and fund are the guild's.
  player.push('GuildAttrNty', { lv, fund, contribute: memberIn(members, player.role.roleId)!.contribute });
  player.push('GuildDataChangeNty', { name, applicantCount: applicants.length });
  tellGuildFight(player);
}
/**
 * Members who are not in the world just now are left out by playing and get no message.
 */
export const tellAll = (player: Player, guild: Guild): void => playing(player, guild).forEach(tell);
