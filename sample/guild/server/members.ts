/*
 * Answers a player's guild requests: founding, applying, joining, appointing, upgrading, renaming,
 * merging and dissolving. Guilds are shared mutable objects taken from the Guilds module, so a
 * handler edits the found object in place and then pushes the news to those playing. Most handlers
 * obtain their guild through own or led, which refuse before anything changes when the player has
 * no guild or too low a title. Both ways into a guild, direct entry and acceptance, run through
 * join, and welcome sends a new or returning member the opening state. Titles are kept so that a
 * guild has a chairman, because the summaries look one up without a fallback.
 */
import { sameId } from '../../../src/engine/ids';
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import type { Messages } from '../../../src/ids/messages';
import { TaskType_Guild } from '../../../src/task/main/taskTypes';
import { countOf, take } from '../../common/server';
import { nameOf, personOf, strangers } from '../../../sandbox/people';
import { progress } from '../../mainTask/server';
import { changeAmount } from '../../role/server/role';
import { checkName, type Handlers, refuse } from '../../../sandbox/server/handlers';
import type { Fields, Player } from '../../../sandbox/server/Player';
import { seconds } from '../../../sandbox/server/state';
import { globals, number } from '../../../sandbox/server/tables';
import * as Guilds from './guilds';
import { tellProgress } from './progress';

const Log_Create = 1;
const Log_Join = 2;
const Log_Quit = 3;
const Log_Appoint = 4;
const Log_LevelUp = 5;
const Log_Rename = 6;
const Log_Kick = 7;

/**
 * refuse does not return normally, so callers can use the result without a null check.
 */
const own = (player: Player): Guilds.Guild => Guilds.guildOf(player) ?? refuse('unmet');
/**
 * The assertion holds only while the player is in this guild's member list, so pass the player's
 * own guild and call it before leave.
 */
const selfIn = (guild: Guilds.Guild, player: Player) => Guilds.memberIn(guild.members, player.role.roleId)!;
/** The guild, if the player leads it. */
function led(player: Player, chairmanOnly = false): Guilds.Guild {
  const guild = own(player);
  const { title } = selfIn(guild, player);
  // A vice chairman passes only when chairmanOnly is false; a chairman passes either way, and
  // other titles are refused.
  return title === Guilds.Title_Chairman || (!chairmanOnly && title === Guilds.Title_ViceChairman) ? guild : refuse('unmet');
}
const capacityOf = ({ lv }: Guilds.Guild): number => number('guild_lv', lv, 'capacity');

/**
 * Needs the membership in place first, since own refuses a player without a guild. The guild's id
 * and name go out before the fuller state and the progress.
 */
function welcome(player: Player): void {
  progress(player, TaskType_Guild, 1);
  const { id, name } = own(player);
  player.push('GuildInitInfoNty', { guildId: id, guildName: name });
  Guilds.tell(player);
  tellProgress(player);
}
/**
 * roleId is the one who joins and need not be the player: on acceptance the player is the leader
 * who answers. The capacity check comes first, so a full guild leaves the applications as they
 * were.
 */
export function join(player: Player, guild: Guilds.Guild, roleId: number): void {
  if (guild.members.length >= capacityOf(guild)) refuse('unmet');
  // Joining one guild withdraws the role's applications everywhere in the list, so that no other
  // leader still sees them.
  for (const one of Guilds.guildsOf(player)) one.applicants = one.applicants.filter((id) => !sameId(id, roleId));
  guild.members.push({ roleId, title: Guilds.Title_Normal, contribute: 0 });
  Guilds.log(guild, Log_Join, nameOf(player, roleId));
  // The new member may not be playing at the moment; then the membership stands and only the
  // personal messages are skipped.
  const joined = Guilds.playing(player, guild).find(({ role }) => sameId(role.roleId, roleId));
  if (joined) {
    welcome(joined);
    joined.push('GuildJoinTipsNty', { allow: true });
  }
  Guilds.tellAll(player, guild);
}
/**
 * Puts a new array in place of the old one, so a members list read earlier keeps the departed
 * role. An id that isn't in the list changes nothing.
 */
function leave(guild: Guilds.Guild, roleId: number): void {
  guild.members = guild.members.filter((one) => !sameId(one.roleId, roleId));
}
/**
 * The guild must be in the list: indexOf would otherwise give -1, and splice would drop the last
 * guild instead.
 */
function remove(player: Player, guild: Guilds.Guild): void {
  const guilds = Guilds.guildsOf(player);
  guilds.splice(guilds.indexOf(guild), 1);
}

function summary(player: Player, guild: Guilds.Guild, rank: number): Fields<Messages['QueryGuildInfoRes']['guildInfos'][number]> {
  const { id, name, lv, members, minFc, applicants } = guild;
  // personOf may find nobody; such a member still counts in memberCount but adds 0 to the fighting
  // sum.
  const people = members.map(({ roleId }) => personOf(player, roleId));
  const chairman = members.find(({ title }) => title === Guilds.Title_Chairman)!;
  return {
    rank,
    guildId: id,
    name,
    lv,
    chairmanName: nameOf(player, chairman.roleId),
    memberCount: members.length,
    roleMinFc: minFc,
    fighting: people.reduce((sum, one) => sum + (one?.fighting ?? 0), 0),
    isApplied: applicants.some((one) => sameId(one, player.role.roleId)),
  };
}
function details(player: Player): Fields<Messages['GetGuildInfoRes']> {
  const { id, name, lv, fund, notice, members, autoEnter, minFc, lastRecruit, applicants } = own(player);
  // Relies on the guild having a chairman, which GuildExitReq protects by refusing to let one
  // leave.
  const chairman = members.find(({ title }) => title === Guilds.Title_Chairman)!;
  return {
    baseInfo: { guildId: id, name, lv, notice, guildFund: fund, chairmanId: chairman.roleId, chairmanName: nameOf(player, chairman.roleId) },
    members: members.map((member) => {
      const person = personOf(player, member.roleId);
      const { name: called, lv: level, fighting, career } = person ?? {};
      // 0 marks a member who is online. Anyone else, including a role for whom no person was
      // found, is shown as last seen 7200 seconds, or two hours, before the request.
      return { ...member, name: called, lv: level, fighting, career, lastOnlineDate: person?.online ? 0 : seconds() - 7200 };
    }),
    setting: { autoEnter, roleMinFc: minFc },
    lastRecruitTime: lastRecruit,
    applicantCount: applicants.length,
  };
}

/** A new guild is noticed: two strangers apply, and a small guild would like to join it. */
function notice(player: Player, guild: Guilds.Guild): void {
  const people = strangers(player);
  // Takes the third and second from the end: of five strangers, those at indexes 2 and 3.
  guild.applicants = people.slice(-3, -1).map(({ id }) => id);
  // Picks the second guild in the list, or none if there are fewer than two. The new guild must
  // not be in the list yet, or with a single older guild it would be offered a merger with itself.
  guild.mergers = Guilds.guildsOf(player).slice(1, 2);
}
/**
 * Sends the whole list of offers, so an empty one tells the client that none are left. Each
 * offering guild must have a member, as the first one's role id goes along.
 */
function tellMergers(player: Player, { mergers }: Guilds.Guild): void {
  player.push('GuildMergeInfoNty', { applies: mergers.map(({ id, name, members }) => ({ guildId: id, name, roleId: members[0]!.roleId })) });
}
export const entered = (player: Player): void => {
  const guild = Guilds.guildOf(player);
  if (!guild) return;
  welcome(player);
  tellMergers(player, guild);
};

const Merge_Confirm = 3;
const Merge_Refuse = 4;
const Merge_Accept = 5;
const DONE = 0;
const NOT_DONE = 1;

export const handlers: Handlers = {
  // The name and the lack of a guild are checked before the gold is charged. The level asked for
  // selects the price and also overrides the level that found gave the guild.
  CreateGuildReq: ({ name, lv }, player) => {
    if (Guilds.guildOf(player)) refuse('unmet');
    checkName(name, Guilds.namesOn(player));
    changeAmount(player, AttrType_Gold, -number('guild_create', lv, 'gold_cost'));
    const guild = { ...Guilds.found(player, name, [player.role.roleId], 10 + (seconds() % 1e6)), lv };
    notice(player, guild);
    // welcome looks the guild up through own, so the guild has to be in the list before that call.
    Guilds.guildsOf(player).push(guild);
    Guilds.log(guild, Log_Create, player.role.roleName);
    welcome(player);
    tellMergers(player, guild);
  },
  // The request's notice is renamed to text because notice is also a function here.
  RecruitSettingReq: ({ notice: text, autoEnter, roleMinFc }, player) => {
    const guild = led(player);
    guild.notice = text;
    guild.autoEnter = autoEnter;
    guild.minFc = roleMinFc;
    return { notice: text, autoEnter, roleMinFc };
  },
  // Ranks are given before the slice, so a page keeps its places in the full list: fromIndex 10
  // and toIndex 20 yield ranks 11 to 20.
  QueryGuildInfoReq: ({ fromIndex, toIndex }, player) => ({
    guildInfos: Guilds.guildsOf(player)
      .map((guild, i) => summary(player, guild, i + 1))
      .slice(fromIndex, toIndex),
  }),
  ApplyJoinGuildReq: ({ guildId }, player) => {
    const guild = Guilds.guildById(player, guildId);
    if (!guild || Guilds.guildOf(player)) refuse('unmet');
    // With autoEnter set nobody has to approve: the player joins at once and never enters the
    // applicants.
    if (guild.autoEnter) return join(player, guild, player.role.roleId);
    guild.applicants.push(player.role.roleId);
    Guilds.tellAll(player, guild);
  },
  CancelApplyJoinGuildReq: ({ guildId }, player) => {
    const guild = Guilds.guildById(player, guildId) ?? refuse('unmet');
    guild.applicants = guild.applicants.filter((one) => !sameId(one, player.role.roleId));
  },
  QueryApplicantInfoReq: (_request, player) => ({
    applicants: led(player).applicants.map((roleId) => {
      // An applicant without a known person is still listed, with the role id and no name,
      // fighting or career.
      const { name, fighting, career } = personOf(player, roleId) ?? {};
      return { roleId, name, fighting, career, contribute: 0 };
    }),
  }),
  AcceptGuildApplicantReq: ({ roleId }, player) => join(player, led(player), roleId),
  RefuseGuildApplicantReq: ({ roleId }, player) => {
    const guild = led(player);
    guild.applicants = guild.applicants.filter((one) => !sameId(one, roleId));
    // The applicant is no member, so the search goes through everyone rather than through the
    // guild's players. If absent, the refusal stands without a message.
    const refused = player.everyone.find(({ role }) => sameId(role.roleId, roleId));
    refused?.push('RefuseGuildApplicantNty', { guildId: guild.id, guildName: guild.name });
    Guilds.tellAll(player, guild);
  },
  KickOffGuildMemberReq: ({ roleId }, player) => {
    const guild = led(player);
    // Found before leave runs, while the role still counts as a member, so that the message below
    // has a receiver.
    const kicked = Guilds.playing(player, guild).find(({ role }) => sameId(role.roleId, roleId));
    leave(guild, roleId);
    Guilds.log(guild, Log_Kick, nameOf(player, roleId));
    kicked?.push('KickedOffGuildNty');
  },
  AppointMemberReq: ({ title, roleId }, player) => {
    const guild = led(player, true);
    const member = Guilds.memberIn(guild.members, roleId) ?? refuse('unmet');
    // Handing over the chair demotes the player first. The order matters when chairmen name
    // themselves: the title drops to normal and the next line restores it, whereas the reverse
    // order would leave the guild without a chairman.
    if (title === Guilds.Title_Chairman) selfIn(guild, player).title = Guilds.Title_Normal;
    member.title = title;
    Guilds.log(guild, Log_Appoint, nameOf(player, roleId), String(title));
    for (const one of Guilds.playing(player, guild)) {
      if (!sameId(one.role.roleId, roleId)) continue;
      one.push('AppointMemberNty', { title });
      tellMergers(one, guild);
    }
    // myTitle is read after the change, so a chairman who handed over the title gets the normal
    // one back.
    return { title, roleId, myTitle: selfIn(guild, player).title };
  },
  GetGuildInfoReq: (_request, player) => details(player),
  GetGuildLogReq: (_request, player) => ({ logTraces: own(player).logs }),
  DissolveGuildReq: (_request, player) => {
    const guild = led(player, true);
    for (const one of Guilds.playing(player, guild)) if (one !== player) one.push('DissolveGuildNty');
    remove(player, guild);
  },
  GuildExitReq: (_request, player) => {
    const guild = own(player);
    // A chairman has to appoint a successor or dissolve the guild before going.
    if (selfIn(guild, player).title === Guilds.Title_Chairman) refuse('unmet');
    leave(guild, player.role.roleId);
    Guilds.log(guild, Log_Quit, player.role.roleName);
    Guilds.tellAll(player, guild);
  },
  UpgradeGuildReq: (_request, player) => {
    const guild = led(player);
    const cost = number('guild_lv', guild.lv, 'up_cost');
    // A cost of 0 refuses too, so a level without a price can't be upgraded. With a fund of 500
    // and a cost of 300, the guild rises one level and keeps 200.
    if (!cost || guild.fund < cost) refuse('unmet');
    guild.fund -= cost;
    guild.lv++;
    Guilds.log(guild, Log_LevelUp, player.role.roleName, String(guild.lv));
    Guilds.tellAll(player, guild);
  },
  GuildRenameReq: ({ newName }, player) => {
    const guild = led(player, true);
    checkName(newName, Guilds.namesOn(player));
    const card = globals.guild_rename_card_item_id!;
    // One rename card is used if the player holds any; gold is charged only without one. The name
    // has already been checked, so a rejected name costs nothing.
    if (countOf(player, card)) take(player, card, 1);
    else changeAmount(player, AttrType_Gold, -globals.guild_rename_gold_cost!);
    guild.name = newName;
    Guilds.log(guild, Log_Rename, player.role.roleName, newName);
    Guilds.tellAll(player, guild);
  },
  GuildRecruitReq: (_request, player) => {
    led(player).lastRecruit = seconds();
  },
  GuildMergeReq: ({ guildId, opType }, player) => {
    const guild = led(player, true);
    const other = Guilds.guildById(player, guildId) ?? refuse('unmet');
    // The player's guild takes in the other, so its own capacity decides: with room for 30, 20 and
    // 10 members fit, while 20 and 11 do not.
    const fits = guild.members.length + other.members.length <= capacityOf(guild);
    // Accepting only reports in checkCode whether both guilds fit. Nothing is merged and the offer
    // stays until a confirm or a refusal.
    if (opType === Merge_Accept) return { acceptCode: NOT_DONE, checkCode: fits ? DONE : NOT_DONE };
    if (opType === Merge_Refuse || opType === Merge_Confirm) guild.mergers = guild.mergers.filter((one) => one !== other);
    if (opType !== Merge_Confirm) {
      tellMergers(player, guild);
      return { acceptCode: NOT_DONE, checkCode: NOT_DONE };
    }
    remove(player, other);
    // The newcomers keep their contribution but become normal members, so the merged guild still
    // has one chairman.
    guild.members.push(...other.members.map((member) => ({ ...member, title: Guilds.Title_Normal })));
    tellMergers(player, guild);
    Guilds.tellAll(player, guild);
    return { acceptCode: DONE, checkCode: DONE };
  },
};
