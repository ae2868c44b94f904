/*
 * Keeps the amounts of each role in `sheet`, sends them all when the role enters, and afterwards
 * sends single changes. `changeAmount` stores the new value and pushes it in the same step, so the
 * client's figures keep up with the sheet.
 */
import * as Attr from '../src/ids/attrTypes';
import { Status_Code9 } from '../src/ids/statuses';
import { type Handlers, refuse } from './server/handlers';
import { perRole, type Player } from './server/Player';
import { seconds } from './server/state';

const START_MAP = 1;
/** Attributes, experience and money by attribute type. */
const sheet = perRole(() => ({
  [Attr.AttrType_Hp]: 2400,
  [Attr.AttrType_Atk]: 320,
  [Attr.AttrType_Exp]: 0,
  [Attr.AttrType_Coin]: 88_000,
  [Attr.AttrType_Gold]: 1_200,
  [Attr.AttrType_GoldBind]: 600,
}));
const pairs = (record: Record<number, number>): { ck: number; cv: number }[] => Object.entries(record).map(([ck, cv]) => ({ ck: Number(ck), cv }));

/** Gives or, with less than 0, takes an amount by its attribute type; refuses what the role does not have. */
export function changeAmount(player: Player, attrType: number, by: number): void {
  // The same object under a wider type, so writing to it changes the sheet.
  const amounts: Record<number, number> = sheet(player);
  // A type that the sheet lacks counts as 0 and is added by the first gift. With 1200 gold, -1500
  // leaves -300 and is refused before anything is stored.
  const left = (amounts[attrType] ?? 0) + by;
  if (left < 0) refuse(Status_Code9);
  amounts[attrType] = left;
  player.push('RoleAttrChangedNty', { attrs: [{ ck: attrType, cv: left }] });
}

export const entered = (player: Player): void => {
  const { roleId, roleName, career, lv, loginout_time } = player.role;
  player.push('RoleInfoNty', {
    id: roleId,
    name: roleName,
    career,
    lv,
    createTime: loginout_time,
    lastLogoutTime: loginout_time,
    fighting: 1860,
    mapId: START_MAP,
    equipmentCapacity: 100,
    renameCount: 1,
    attrs: pairs(sheet(player)),
  });
  player.push('ChatServerInfoNty', { key: String(roleId), token: String(seconds()) });
};

export const handlers: Handlers = {
  // `void` keeps the assigned name from becoming the handler's result.
  RoleReNameReq: ({ newName }, { role }) => void (role.roleName = newName),
};
