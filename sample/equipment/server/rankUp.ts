/*
 * Raises the slots that wear gold pieces by stars and breaks, and works out the attributes this
 * gives. The ranks lie in the closet of equip and belong to the slot, not the piece, so they
 * remain when another piece is put on. Stars fill up a level, a break then leads to the next one,
 * and both end in changed, which has the attributes worked out again.
 */
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../../src/ids/attrTypes';
import { EquipmentTypeList, SHENGPIN_STAR_NUM } from '../../../src/role/equip/slots';
import { take } from '../../common/server';
import { baseAttrs, changed, closet, goldIn, SLOT_KEY } from './equip';
import { type Attr, pay } from '../../../sandbox/growth';
import { type Handlers, refuse } from '../../../sandbox/server/handlers';
import type { Player } from '../../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../../sandbox/server/tables';

const RANKS = 'equipment_shengpin';
const MASTER = 'equipment_goldequip_master';
/** The words of the columns by attribute. */
const words: readonly [attrType: number, word: string][] = [
  [AttrType_Hp, 'hp'],
  [AttrType_Atk, 'atk'],
  [AttrType_Defense, 'def'],
];
/**
 * Levels are the remainders of the row ids, as in the other growth tables.
 */
const highest = (): number => Math.max(...rowIds(RANKS).map((id) => id % SLOT_KEY));
/**
 * A slot never raised has no entry and counts as level 0 without stars. The handlers store a new
 * object instead of changing this one.
 */
const rankOf = (player: Player, slot: number): { lv: number; star: number } => closet(player).ranks.get(slot) ?? { lv: 0, star: 0 };
const row = (slot: number, lv: number): number => slot * SLOT_KEY + lv;

/** What a slot's stars and levels give while it wears a gold piece. */
export function rankAttrs(player: Player, slot: number): Attr[] {
  const piece = goldIn(player, slot);
  // The ranks are kept but give nothing while the slot is empty or wears a plain piece.
  if (!piece) return [];
  const { lv, star } = rankOf(player, slot);
  const levels = Array.from({ length: lv + 1 }, (_, level) => row(slot, level));
  // Levels add up: at level 1 with one star, level 0 counts with its fixed value and its full
  // stars, level 1 with its fixed value and first star.
  const own = words.flatMap(([attrType, word]) =>
    levels.flatMap((id, level): Attr[] => [
      [attrType, number(RANKS, id, `fix_${word}`)],
      ...column<number[]>(RANKS, id, `star_${word}`)
        .slice(0, level < lv ? SHENGPIN_STAR_NUM : star)
        .map((value): Attr => [attrType, value]),
    ]),
  );
  // The share is taken in ten-thousandths of the piece's own value and from the present level
  // only: 500 with a break value of 2000 gives 100. An attribute without a word gives 0.
  const shares = baseAttrs(piece).map(([attrType, value]): Attr => {
    const word = words.find(([type]) => type === attrType)?.[1];
    return [attrType, word ? Math.floor((value * number(RANKS, row(slot, lv), `break_${word}`)) / 10000) : 0];
  });
  return [...own, ...shares];
}
/** For many gold pieces of a level. */
export function goldMasterAttrs(player: Player): Attr[] {
  const lvs = EquipmentTypeList.flatMap((slot) => goldIn(player, slot) ?? []).map(({ itemId }) => number('equipment', itemId, 'lv'));
  // The last row counts for which enough worn gold pieces have the level asked for. A piece of a
  // higher level also counts for lower rows.
  const reached = rowIds(MASTER).findLast((id) => lvs.filter((lv) => lv >= number(MASTER, id, 'level')).length >= number(MASTER, id, 'num'));
  if (!reached) return [];
  return ['1', '2'].map((i) => [number(MASTER, reached, `attrtype${i}`), number(MASTER, reached, `attrval${i}`)]);
}

export const handlers: Handlers = {
  EquipShengpinUpstarReq: ({ type }, player) => {
    const { lv, star } = rankOf(player, type);
    // Full stars need a break first, and the highest level takes no more stars because it came
    // with them.
    if (!goldIn(player, type) || star === SHENGPIN_STAR_NUM || lv === highest()) refuse('top');
    take(player, globals.equip_shengpin_upgrade_item_id!, number(RANKS, row(type, lv), 'star_cost'));
    closet(player).ranks.set(type, { lv, star: star + 1 });
    changed(player);
  },
  /** The highest level comes with all its stars. */
  EquipShengpinBreakReq: ({ type, costType }, player) => {
    const { lv, star } = rankOf(player, type);
    // Without a gold piece this looks up item 0 instead of failing on undefined.
    const pieceLv = number('equipment', goldIn(player, type)?.itemId ?? 0, 'lv');
    if (star !== SHENGPIN_STAR_NUM || lv === highest() || pieceLv < number(RANKS, row(type, lv), 'break_lv')) refuse('unmet');
    pay(player, globals.equip_shengpin_break_item_id!, number(RANKS, row(type, lv), 'break_cost'), costType);
    // A break starts the next level without stars, except for the highest, which gets them at once
    // since no star can be bought there.
    closet(player).ranks.set(type, { lv: lv + 1, star: lv + 1 === highest() ? SHENGPIN_STAR_NUM : 0 });
    changed(player);
  },
};
