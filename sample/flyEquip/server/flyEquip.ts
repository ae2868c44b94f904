/*
 * Handles wearing, upgrading and breaking up the ascension equipment. The closet holds two maps:
 * pieces leads from a piece id to its item, and worn from a slot to a piece id. Requests check
 * these maps against the tables and the ascension level, then change them and inform the client.
 * The attributes are read from the worn pieces whenever they are asked for.
 */
import { AttrType_Coin, AttrType_DmgAdd, AttrType_DmgDel, AttrType_Hp } from '../../../src/ids/attrTypes';
import { EquipmentTypeList } from '../../../src/role/equip/slots';
import { gain, take } from '../../common/server';
import { flyLvOf } from '../../fly/server';
import { type Attr, pairs } from '../../../sandbox/growth';
import { attrsChanged, changeAmount } from '../../role/server/role';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import type { Player } from '../../../sandbox/server/Player';
import { globals, number, rowIds } from '../../../sandbox/server/tables';
import { closet, record } from './pieces';

const equip = (itemId: number, column: string): number => number('fly_equip', itemId, column);
const tell = (player: Player): void => player.push('FlyEquipInfoNty', { worn: pairs(closet(player).worn) });
function changed(player: Player): void {
  tell(player);
  attrsChanged(player);
}
export const entered = (player: Player): void => {
  // The pieces go out before the worn list, which refers to them by id.
  player.push('EquipmentBagNty', { equipments: Array.from(closet(player).pieces, ([id, itemId]) => record(id, itemId)) });
  tell(player);
};

/** What the worn pieces give, and all ten together. */
export function roleAttrs(player: Player): Attr[] {
  const { pieces, worn } = closet(player);
  // An empty slot counts as item 0 and still takes part in the search for the lowest level.
  const held = EquipmentTypeList.map((slot) => pieces.get(worn.get(slot) ?? 0) ?? 0);
  const lowest = Math.min(...held.map((itemId) => equip(itemId, 'lv')));
  // The weakest piece decides: with suit rows 1, 3 and 5 and a lowest level of 4, row 3 applies.
  // This relies on the rows being in rising order.
  const suit = rowIds('fly_equip_suit').findLast((lv) => lv <= lowest) ?? 0;
  return [
    ...held.flatMap((itemId) => [1, 2, 3].map((n): Attr => [equip(itemId, `attrtype${n}`), equip(itemId, `attrval${n}`)])),
    [AttrType_Hp, number('fly_equip_suit', suit, 'hp')],
    [AttrType_DmgAdd, number('fly_equip_suit', suit, 'dmg_add')],
    [AttrType_DmgDel, number('fly_equip_suit', suit, 'dmg_del')],
  ];
}

export const handlers: Handlers = {
  FlyEquipAllReq: ({ infos }, player) => {
    const { pieces, worn } = closet(player);
    // ck is the slot and cv the piece id. The whole list is checked before the second loop wears
    // anything, so one wrong entry leaves the worn pieces unchanged.
    for (const { ck, cv } of infos) {
      const itemId = pieces.get(cv) ?? refuse('unmet');
      if (equip(itemId, 'type') !== ck || flyLvOf(player) < equip(itemId, 'fly_lv')) refuse('unmet');
    }
    for (const { ck, cv } of infos) worn.set(ck, cv);
    changed(player);
  },
  FlyEquipUpgradeReq: ({ part }, player) => {
    const { pieces, worn } = closet(player);
    const id = worn.get(part) ?? refuse('unmet');
    const itemId = pieces.get(id)!;
    // An upgrade swaps the item for the one of the same type a level higher; finding none means
    // that the piece is at its top.
    const next = rowIds('fly_equip').find((row) => equip(row, 'type') === part && equip(row, 'lv') === equip(itemId, 'lv') + 1);
    if (!next || flyLvOf(player) < equip(next, 'fly_lv')) refuse('unmet');
    take(player, globals.fly_equip_upgrade_item_id!, equip(itemId, 'count'));
    changeAmount(player, AttrType_Coin, -equip(itemId, 'coin'));
    // The id stays the same, so the worn map needs no change.
    pieces.set(id, next);
    player.push('EquipmentCreateNty', { equipments: [record(id, next)] });
    changed(player);
  },
  FlyEquipRecoverReq: ({ id, isAll }, player) => {
    const { pieces, worn } = closet(player);
    // With isAll the id is ignored. Worn pieces are left out in both cases, and asking for one
    // alone is refused below.
    const spare = [...pieces].filter(([piece]) => (isAll || piece === id) && ![...worn.values()].includes(piece));
    if (!spare.length) refuse('unmet');
    for (const [piece] of spare) pieces.delete(piece);
    player.push('EquipmentDeleteNty', { ids: spare.map(([piece]) => piece) });
    // The pairs in spare outlive the deletion above, so their items can still be read. Pieces with
    // a frag of 5 and 8 give a single entry of 13.
    gain(player, [[globals.fly_equip_upgrade_item_id!, spare.reduce((sum, [, itemId]) => sum + equip(itemId, 'frag'), 0)]]);
  },
};
