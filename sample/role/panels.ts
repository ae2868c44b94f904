/*
 * Builds the role that many other samples start from, by pushing its attributes, equipment, skills
 * and skins in the way a server does. `wearEverything` adds the visible growth lines on top of it.
 * The client's state comes from these messages alone, so a sample that needs a role must call one
 * of these functions before it pushes its own data.
 */
import type { Sample } from '../../testing/samples';
import { Look_Stage } from '../../src/growth/aux1/auxTypes';
import * as Attr from '../../src/ids/attrTypes';
import * as Aux from '../../src/ids/auxTypes';
import { Panel_RoleDetailUI, Panel_RoleTipUI, Panel_RoleUI, Panel_SkillSetting, Panel_SkinFashionTitleUI } from '../../src/ids/panels';
import { EquipSrc_Role } from '../../src/role/equip/slots';
import type { UserInfo } from '../../src/role/UserInfo';
import { server } from '../../testing/server';
import { playLines } from '../aux1/panels';

/**
 * Object keys are strings, so they are turned back into numbers: `{ 1001: 8 }` becomes `[{ ck:
 * 1001, cv: 8 }]`.
 */
const pairs = (record: Record<number, number>): { ck: number; cv: number }[] => Object.entries(record).map(([ck, cv]) => ({ ck: Number(ck), cv }));

/** A role in the middle of its way: equipped, with skills and a few skins. */
export function playRole(): void {
  const attrs = {
    [Attr.AttrType_Hp]: 24000,
    [Attr.AttrType_Atk]: 3200,
    [Attr.AttrType_Exp]: 4_500,
    [Attr.AttrType_Coin]: 88_000,
    [Attr.AttrType_Gold]: 1200,
  };
  server.push('RoleInfoNty', {
    id: 7,
    name: '云中君',
    career: 1,
    lv: 30,
    vip: 3,
    fighting: 186_000,
    equipmentCapacity: 100,
    renameCount: 1,
    attrs: pairs(attrs),
  });
  // Ids run from 1 to 9. Qualities run from 1 to 6 and start again, so the seventh piece has
  // quality 1.
  const pieces = [101, 202, 203, 304, 205, 106, 207, 208, 301].map((itemId, i) => ({
    id: i + 1,
    itemId,
    quality: 1 + (i % 6),
    count: 1,
    equipSrc: EquipSrc_Role,
  }));
  server.push('EquipmentBagNty', { equipments: pieces });
  // The first eight pieces are worn, each in the slot with the number of its id; the ninth stays
  // in the bag. The bag is pushed first because these entries refer to its ids.
  server.push('EquipmentInfoNty', { worn: pieces.slice(0, 8).map(({ id }) => ({ ck: id, cv: id })), godWorn: [] });
  server.push('SkillInfoNty', { skills: pairs({ 1001: 8, 1002: 5, 1003: 3 }) });
  // The order differs from that of the ids, so a panel that sorts by id instead would be noticed.
  server.push('SkillOrderInfoNty', { skillOrders: [1003, 1001, 1002].map((skillId, i) => ({ skillId, skillOrder: i + 1 })) });
  server.push('SkinInfoNty', { firstType: 17, info: { skinId: 1, skins: pairs({ 1: 2 }) } });
}

const WORN = [
  Aux.AuxType_mount,
  Aux.AuxType_wing,
  Aux.AuxType_tongling,
  Aux.AuxType_shouhun,
  Aux.AuxType_fazhen,
  Aux.AuxType_xianwei,
  Aux.AuxType_jingling,
  Aux.AuxType_shenbing,
];
/** With a mount, wings, a title and all else that a figure can show, so that a panel is seen with the largest one. */
export function wearEverything(): void {
  // The base role comes first, so that its own skin message cannot replace what follows.
  playRole();
  for (const auxType of WORN) server.push('AuxInfoNty', { auxType, info: { lv: 4, skinType: Look_Stage, skinId: 2 } });
  for (const firstType of [Aux.AuxType_title, Aux.AuxType_footprint])
    server.push('SkinInfoNty', { firstType, info: { skinId: 1, skins: pairs({ 1: 1 }) } });
  server.push('KunIllusionNty', { skinId: 101 });
}

/**
 * Another role than the prepared one, with id 8 instead of 7. The cast allows it to carry only
 * some of the fields of `UserInfo`.
 */
const info = { id: 8, name: '青衣', career: 2, lv: 42, fighting: 305_000, vipLv: 2, guildName: '流云', skins: [] as UserInfo['skins'] } as UserInfo;

export const samples: Record<number, Sample> = {
  [Panel_RoleDetailUI]: { data: { info }, prepare: playRole },
  [Panel_RoleTipUI]: { prepare: playRole },
  [Panel_RoleUI]: { prepare: () => playLines() },
  [Panel_SkillSetting]: { prepare: playRole },
  [Panel_SkinFashionTitleUI]: { data: { type: 50 }, prepare: playRole },
};
