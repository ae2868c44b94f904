/*
 * Keeps the souls and the bonds of a role's tianxian. Slots of a soul rise one after another;
 * after the last one upgradeId is 0, which blocks further slots until the stage is raised.
 * Requests find their row in the tables, pay, change the kept state and push it. Only the bonds
 * feed roleAttrs here, so activating one also reports changed attributes.
 */
import { UPGRADE_EXP } from '../../src/common/growth/values';
import { AuxType_tianxian } from '../../src/ids/auxTypes';
import type { Messages } from '../../src/ids/messages';
import { instanceOf } from '../aux2/server';
import { pay } from '../../sandbox/growth';
import { attrsChanged } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

type Soul = Messages['TianxianHuahun'];
const SLOTS = [1, 2, 3, 4, 5];

const kept = perRole(() => ({ souls: new Map<number, Soul>(), bonds: new Set<number>() }));
/**
 * Makes the soul on first use, at stage 0 with all five slots at level 1. The call to instanceOf
 * comes first, so nothing is stored if it throws.
 */
function soulOf(player: Player, tianxianId: number): Soul {
  instanceOf(player, AuxType_tianxian, tianxianId);
  const { souls } = kept(player);
  const soul = souls.get(tianxianId) ?? { tianxianId, stage: 0, upgradeId: 1, slots: SLOTS.map((huahunId) => ({ huahunId, lv: 1, exp: 0 })) };
  souls.set(tianxianId, soul);
  return soul;
}
/**
 * Returns the first row whose columns equal all wanted values, and refuses when there is none.
 */
const find = (table: string, wanted: Record<string, number>): number =>
  rowIds(table).find((id) => Object.entries(wanted).every(([key, value]) => number(table, id, key) === value)) ?? refuse('unmet');
function pushSouls(player: Player): void {
  player.push('TianxianHuahunNty', { infos: [...kept(player).souls.values()] });
}

/** What active bonds give the role. */
export const roleAttrs = (player: Player): [attrType: number, value: number][] =>
  [...kept(player).bonds].flatMap((id) => column<[number, number][]>('tianxian_xianyuan', id, 'role_attr'));

export const entered = (player: Player): void => {
  pushSouls(player);
  player.push('TianxianXianyuanNty', { xianyuanIds: [...kept(player).bonds] });
};

export const handlers: Handlers = {
  /** When all slots have risen by one, the stage is due. */
  TianxianHuahunReq: ({ tianxianId, costType }, player) => {
    const soul = soulOf(player, tianxianId);
    // An upgradeId of 0 matches no slot, so the request is refused while a stage is due.
    const slot = soul.slots.find(({ huahunId }) => huahunId === soul.upgradeId) ?? refuse('unmet');
    const row = find('tianxian_huahun', { type: tianxianId, slot: slot.huahunId, lv: slot.lv });
    // A cost of 0 marks the top. The payment precedes the change, so a refusal leaves the soul as
    // it was.
    pay(player, globals.tianxian_huahun_upgrade_item_id!, number('tianxian_huahun', row, 'item_cost') || refuse('top'), costType);
    slot.exp += UPGRADE_EXP;
    if (slot.exp >= number('tianxian_huahun', row, 'exp')) {
      // The exp starts again from 0; what exceeds the need is not carried over.
      Object.assign(slot, { lv: slot.lv + 1, exp: 0 });
      // Slot 2 hands over to 3, while slot 5 sets 0 and so makes the stage due.
      soul.upgradeId = slot.huahunId < SLOTS.length ? slot.huahunId + 1 : 0;
    }
    pushSouls(player);
    return { info: soul };
  },
  TianxianHuahunUpstageReq: ({ tianxianId, costType }, player) => {
    const soul = soulOf(player, tianxianId);
    if (soul.upgradeId) refuse('unmet');
    const row = find('tianxian_huahun_upstage', { type: tianxianId, lv: soul.stage });
    pay(player, globals.tianxian_huahun_upstage_item_id!, number('tianxian_huahun_upstage', row, 'item_cost') || refuse('top'), costType);
    // Back to slot 1 for the next round; the slots keep their levels.
    Object.assign(soul, { stage: soul.stage + 1, upgradeId: 1 });
    pushSouls(player);
  },
  Aux2TianxianXianyuanReq: ({ xianyuanId }, player) => {
    for (const id of column<number[]>('tianxian_xianyuan', xianyuanId, 'tianxian_ids')) instanceOf(player, AuxType_tianxian, id);
    // The set keeps each bond once, so a repeated request cannot add its attributes twice.
    kept(player).bonds.add(xianyuanId);
    player.push('TianxianXianyuanNty', { xianyuanIds: [...kept(player).bonds] });
    attrsChanged(player);
  },
};
