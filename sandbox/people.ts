import * as Aux from '../src/ids/auxTypes';
import type { Messages } from '../src/ids/messages';
import { sameId } from '../src/engine/ids';
import { linesWorn } from '../sample/aux1/server/lines';
import { guildOf } from '../sample/guild/server/guilds';
import { mateOf } from '../sample/marry/server';
import { vipOf } from '../sample/recharge/server';
import { powerOf } from '../sample/role/server/role';
import { skinsWorn } from '../sample/role/server/skin';
import { pairs } from './growth';
import { type Fields, Player } from './server/Player';
import { makeRoleId, type Role } from './server/state';

type UserInfo = Fields<Messages['UserInfo']>;
/** Their role ids lie above those of the sandbox's players. */
const FIRST = 1000;
const stage = (lv: number): number => 200_000 + lv;

/** The fighting capacity of strangers: about what a role of the level has as it begins. */
export const fightingOf = (lv: number): number => 16_500 + 55 * lv;

/** Name, career, level, and the stages of mount and wings. */
const names: [name: string, career: number, lv: number, mount: number, wing: number][] = [
  ['云中鹤', 1, 62, 3, 0],
  ['苏小小', 2, 58, 0, 2],
  ['陆长庚', 3, 71, 4, 5],
  ['叶知秋', 4, 45, 1, 1],
  ['白玉京', 1, 39, 0, 0],
  ['柳如是', 2, 66, 4, 4],
  ['沈星河', 3, 52, 2, 2],
  ['花想容', 4, 60, 0, 3],
];

/**
 * The strangers who live on the player's server beside the players: they answer, so that one player alone can try everything. The last one
 * is away.
 */
export const strangers = ({ server }: Player): (UserInfo & { id: number; name: string; online: boolean })[] =>
  names.map(([name, career, lv, mount, wing], i) => ({
    id: makeRoleId(server.id, FIRST + i),
    name,
    career,
    lv,
    fighting: fightingOf(lv),
    vipLv: i,
    guildName: '青云盟',
    skins: [
      { ck: Aux.AuxType_mount, cv: stage(mount) },
      { ck: Aux.AuxType_wing, cv: stage(wing) },
    ].filter(({ cv }) => cv > stage(0)),
    online: i < names.length - 1,
  }));
export const strangerOf = (player: Player, roleId: number): ReturnType<typeof strangers>[number] | undefined =>
  strangers(player).find(({ id }) => sameId(id, roleId));

const isSelf = (player: Player, roleId: number): boolean => player.inWorld && sameId(player.role.roleId, roleId);
/** A role that somebody plays, or has played. */
export const roleOf = (player: Player, roleId: number): Role | undefined =>
  isSelf(player, roleId) ? player.role : player.state.roles.find((role) => sameId(role.roleId, roleId));
/** The connections of a role, one for the game and one for the chat. */
export const linesOf = (player: Player, roleId: number): Player[] =>
  [...player.state.players].filter((other) => other.inWorld && sameId(other.role.roleId, roleId));

/** The player who plays the role now. */
export const playerOf = (player: Player, roleId: number): Player | undefined =>
  player.line === 'game' && isSelf(player, roleId) ? player : linesOf(player, roleId).find(({ line }) => line === 'game');
/** Whoever plays the role, or, while nobody does, somebody to whom pushes are lost: what he has can be read and changed all the same. */
export function actorOf(player: Player, role: Role): Player {
  if (role === player.role) return player;
  const there = playerOf(player, role.roleId);
  if (there) return there;
  const absent = new Player(player.state, role.server, 'game');
  absent.wire = { send() {}, refuse() {}, cut() {} };
  absent.enterWorld(role);
  return absent;
}
/** Everybody who has a role on the player's server, also who is away. */
export function residents(player: Player): Player[] {
  const others = player.state.roles.filter((role) => role.server.id === player.server.id && role !== player.role);
  return [player, ...others.map((role) => actorOf(player, role))];
}
export const nameOf = (player: Player, roleId: number): string => roleOf(player, roleId)?.roleName ?? strangerOf(player, roleId)?.name ?? '';

/** Any role as others see it. */
export function personOf(player: Player, roleId: number): UserInfo | undefined {
  const role = roleOf(player, roleId);
  if (!role) return strangerOf(player, roleId);
  const actor = actorOf(player, role);
  const { roleName: name, career, lv } = role;
  const looks = Object.entries({ ...linesWorn(actor), ...skinsWorn(actor) }).map(([slot, skin]) => [Number(slot), skin] as const);
  return {
    id: roleId,
    name,
    career,
    lv,
    fighting: powerOf(actor),
    vipLv: vipOf(actor),
    guildName: guildOf(actor)?.name,
    mateName: nameOf(player, mateOf(actor)),
    skins: pairs(looks.filter(([, skin]) => skin)),
    online: playerOf(player, roleId) !== undefined,
  };
}
