/*
 * Keeps the rings of a role and everything that raises them: stages, reinforcing, refining,
 * enchanting, crafting levels and a resonance shared by all. The handlers look up the table row
 * for the present state, take the price, change the state and then tell the client. Changes that
 * affect strength also call `attrsChanged`, for which `roleAttrs` adds up the tables anew.
 * Enchanting takes two steps: `LingjieFumoReq` only offers a result, and `LingjieChangeReq` puts
 * it on the ring.
 */
import { UPGRADE_EXP } from '../../src/common/growth/values';
import { LINGJIE_ACTIVE_CNT, LINGJIE_FUMO_CNT } from '../../src/growth/magic/lingjie/values';
import { AttrType_Coin, AttrType_Gold, AttrType_HunCrit, AttrType_HunCritDef } from '../../src/ids/attrTypes';
import { Cost_ItemOnly } from '../../src/ids/costs';
import type { Messages } from '../../src/ids/messages';
import { countOf, gain, take } from '../common/server';
import { type Attr, basics, boundFirst, pay } from '../../sandbox/growth';
import { attrsChanged, changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

type Piece = Messages['LingjieStatusNty']['pieces'][number];
type Made = Messages['LingjieMingkeNty']['pieces'][number];
type Price = [itemId: number, count: number];
type Enchantment = Pick<Piece, 'attrs' | 'effectId'>;
/**
 * Rates in the tables are parts of this: a rate of 2500 succeeds in a quarter of the tries.
 */
const WHOLE = 10_000;
const EFFECT_CHANCE = 0.5;

const piece = (id: number): Piece => ({ id, stage: 1, lv: 0, cuilianLv: 0, attrs: [], effectId: 0, newAttrs: [], newEffectId: 0 });
/** The rings of a role; the first one is active. */
const own = perRole(() => ({ pieces: [piece(1)], made: [] as Made[], gongmingLv: 0, lookId: 0 }));
/**
 * Refuses a ring that the role doesn't own, so handlers that begin with this need no check of
 * their own.
 */
const pieceOf = (player: Player, id: number): Piece => own(player).pieces.find((one) => one.id === id) ?? refuse('unmet');
/**
 * The crafting record of a ring is made when it is first needed, at level 1. `pieceOf` runs before
 * the push takes place, so no record arises for a ring that isn't owned.
 */
function madeOf(player: Player, id: number): Made {
  const { made } = own(player);
  const known = made.find((one) => one.id === id);
  if (!known) made.push({ id: pieceOf(player, id).id, lv: 1, exp: 0 });
  return known ?? made.at(-1)!;
}

const tellPieces = (player: Player): void => player.push('LingjieStatusNty', { pieces: own(player).pieces });
const tellMade = (player: Player): void => player.push('LingjieMingkeNty', { pieces: own(player).made });
const tellGongming = (player: Player): void => player.push('LingjieMingkeGongmingNty', { lv: own(player).gongmingLv });
const tellLook = (player: Player): void => player.push('LingjieDouqiNty', { id: own(player).lookId });
export function entered(player: Player): void {
  tellPieces(player);
  tellMade(player);
  tellGongming(player);
  tellLook(player);
}
/**
 * For changes to a ring that count for the role's strength; an enchantment that is only offered
 * uses `tellPieces` alone.
 */
function raised(player: Player): void {
  tellPieces(player);
  attrsChanged(player);
}

/** The row of a ring's level; of a table for all rings without `type`. */
const rowOf = (table: string, lv: number, type?: number): number =>
  rowIds(table).find((row) => number(table, row, 'lv') === lv && (type === undefined || number(table, row, 'type') === type)) ?? refuse('unmet');
/**
 * An empty price cell is refused instead of being taken as free.
 */
const priceOf = (table: string, row: number, name = 'cost'): Price => column<Price | undefined>(table, row, name) ?? refuse('unmet');
const attrsIn = (table: string, row: number): Attr[] =>
  ['attr1', 'attr2', 'attr3', 'attr4'].flatMap((name) => {
    // A row may fill fewer than four columns. The attribute is wrapped once more because `flatMap`
    // would otherwise take its pair apart into two numbers.
    const attr = column<Attr | undefined>(table, row, name);
    return attr ? [attr] : [];
  });

/**
 * Adds up the levels from 1 to `lv`. Those already passed count with their full experience and the
 * current one with what it has so far: at level 3 with 20 experience, rows 1 and 2 are complete
 * and, if a step were 10, row 3 would count 2 steps.
 */
function makeAttrs({ id, lv, exp }: Made): Attr[] {
  return Array.from({ length: lv }, (_, i) => rowOf('lingjie_make', i + 1, id)).flatMap((row, i) =>
    basics('lingjie_make', row, Math.floor((i + 1 < lv ? number('lingjie_make', row, 'exp') : exp) / UPGRADE_EXP)),
  );
}
export function roleAttrs(player: Player): Attr[] {
  const { pieces, made, gongmingLv } = own(player);
  // Level 0 is looked up like the others, so the table needs a row for it.
  const resonance = rowOf('lingjie_gongming', gongmingLv);
  return [
    ...pieces.flatMap(({ id, stage, lv, cuilianLv, attrs }) => [
      ...(stage === 1 ? attrsIn('lingjie', id) : attrsIn('lingjie_stage', rowOf('lingjie_stage', stage, id))),
      ...attrsIn('lingjie_reinforce', rowOf('lingjie_reinforce', lv, id)),
      ...attrsIn('lingjie_cuilian', rowOf('lingjie_cuilian', cuilianLv)),
      ...attrs.map(({ ck, cv }): Attr => [ck, cv]),
    ]),
    ...made.flatMap(makeAttrs),
    [AttrType_HunCrit, number('lingjie_gongming', resonance, 'hun_crit')],
    [AttrType_HunCritDef, number('lingjie_gongming', resonance, 'hun_crit_def')],
  ];
}

/**
 * Needs a list with at least one entry; the `!` hides the undefined that an empty one would give.
 */
const oneOf = <T>(things: readonly T[]): T => things[Math.floor(Math.random() * things.length)]!;
/** The outcome of an enchanting: one or two attributes, and perhaps an effect. */
function roll({ id, stage }: Piece): Enchantment {
  const row = rowOf('lingjie_fumo', stage, id);
  const ranges = Array.from({ length: 7 }, (_, i) => column<[number, number, number]>('lingjie_fumo', row, `range${i + 1}`));
  // `Math.round(Math.random())` is 0 or 1, so one or two attributes are drawn.
  const rolled = Array.from({ length: 1 + Math.round(Math.random()) }, () => oneOf(ranges));
  return {
    attrs: rolled.map(([ck, min, max]) => ({ ck, cv: min + Math.floor(Math.random() * (max - min + 1)) })),
    effectId: Math.random() < EFFECT_CHANCE ? oneOf(rowIds('lingjie_passiveskill')) : 0,
  };
}
/**
 * The price goes by the number of locked attributes, not by adding one price for each: two locks
 * and the effect cost `cost2` plus `cost3`.
 */
const lockPrice = (attrs: number, effect: boolean): number =>
  (attrs ? globals[`lingjie_fumo_lock_cost${attrs}`]! : 0) + (effect ? globals.lingjie_fumo_lock_cost3! : 0);

function compose(player: Player, id: number, times: number): void {
  // Each run of materials goes from its lowest to its highest id. The upper end is excluded
  // because the result is `id + 1`, and the highest has nothing to become.
  const runs = ['up', 'fumo'].map((run) => [globals[`lingjie_${run}_min_item_id`]!, globals[`lingjie_${run}_max_item_id`]!] as const);
  if (!times || !runs.some(([min, max]) => id >= min && id < max)) refuse('tries');
  take(player, id, 2 * times);
  gain(player, [[id + 1, times]]);
}

export const handlers: Handlers = {
  LingjieUpgradeReq: ({ id }, player) => {
    const { pieces } = own(player);
    const known = pieces.find((one) => one.id === id);
    if (known) {
      // The price is read from the row of the stage to be reached, unlike reinforcing and
      // refining, which read the row of the present level.
      const row = rowOf('lingjie_stage', known.stage + 1, id);
      take(player, ...priceOf('lingjie_stage', row, 'cost1'));
      take(player, ...priceOf('lingjie_stage', row, 'cost2'));
      known.stage++;
    } else {
      // A ring that the role lacks is activated by the same request, for its own item instead of a
      // stage price.
      take(player, number('lingjie', id, 'active_id') || refuse('unmet'), LINGJIE_ACTIVE_CNT);
      pieces.push(piece(id));
    }
    raised(player);
  },
  /** Reinforces a ring; a blessing makes it certain. */
  LingjieReinforceReq: ({ id, useBless }, player) => {
    const one = pieceOf(player, id);
    const row = rowOf('lingjie_reinforce', one.lv, id);
    const price = priceOf('lingjie_reinforce', row);
    if (useBless) take(player, globals.lingjie_bless_item_id!, number('lingjie_reinforce', row, 'bless'));
    take(player, ...price);
    // The price is gone by now, whether the try succeeds or not; a failure leaves the level as it
    // was.
    if (useBless || Math.random() * WHOLE < number('lingjie_reinforce', row, 'rate')) one.lv++;
    else player.push('SysTipNty', { msg: '强化失败' });
    raised(player);
  },
  LingjieCuilianReq: ({ id }, player) => {
    const one = pieceOf(player, id);
    // No ring type is passed, as one table of refining levels serves all rings.
    take(player, ...priceOf('lingjie_cuilian', rowOf('lingjie_cuilian', one.cuilianLv)));
    one.cuilianLv++;
    raised(player);
  },
  /** Enchants a ring; what is locked stays as the ring has it. */
  LingjieFumoReq: ({ id, autoBuy, lockEffect, lockIndex }, player) => {
    const one = pieceOf(player, id);
    const itemId = number('lingjie_fumo', rowOf('lingjie_fumo', one.stage, id), 'item');
    // Without `autoBuy` only items are accepted as payment.
    pay(player, itemId, LINGJIE_FUMO_CNT, autoBuy ? boundFirst(player, itemId, LINGJIE_FUMO_CNT) : Cost_ItemOnly);
    changeAmount(player, AttrType_Gold, -lockPrice(lockIndex.length, lockEffect));
    const { attrs, effectId } = roll(one);
    // Locked attributes overwrite the rolled ones at the same place. If only one was rolled and
    // index 1 is locked, the list grows to two.
    for (const index of lockIndex) attrs[index] = one.attrs[index] ?? refuse('unmet');
    // The enchantment in use is left alone, so the player can ignore the offer and roll again.
    Object.assign(one, { newAttrs: attrs, newEffectId: lockEffect ? one.effectId : effectId });
    tellPieces(player);
  },
  LingjieChangeReq: ({ id }, player) => {
    const one = pieceOf(player, id);
    // Refused when nothing is on offer, as this would replace the present enchantment with an
    // empty one.
    if (!one.newAttrs.length && !one.newEffectId) refuse('unmet');
    Object.assign(one, { attrs: one.newAttrs, effectId: one.newEffectId, newAttrs: [], newEffectId: 0 });
    raised(player);
  },
  LingjieComposeReq: ({ id }, player) => compose(player, id, 1),
  // With 7 items this makes 3 and leaves one over. With fewer than 2 it comes to 0, which
  // `compose` refuses.
  LingjieOneComposeReq: ({ id }, player) => compose(player, id, Math.floor(countOf(player, id) / 2)),
  LingjieDouqiHuanhuaReq: ({ id }, player) => {
    // Going through `pieceOf` limits the look to rings that the role owns.
    own(player).lookId = pieceOf(player, id).id;
    tellLook(player);
  },
  LingjieMakeUpReq: ({ id, costType }, player) => {
    const made = madeOf(player, id);
    const row = rowOf('lingjie_make', made.lv, id);
    // A row without a cost marks the last level.
    const cost = number('lingjie_make', row, 'cost') || refuse('top');
    changeAmount(player, AttrType_Coin, -number('lingjie_make', row, 'coin'));
    pay(player, globals.lingjie_make_item_id!, cost, costType);
    made.exp += UPGRADE_EXP;
    // The next level starts at 0, and experience beyond the need isn't carried over.
    if (made.exp >= number('lingjie_make', row, 'exp')) Object.assign(made, { lv: made.lv + 1, exp: 0 });
    tellMade(player);
    attrsChanged(player);
  },
  LingjieMakeBreakReq: (_message, player) => {
    const { gongmingLv } = own(player);
    // The resonance belongs to the role and not to one ring, so the request names none and the row
    // is found by level alone.
    const cost = number('lingjie_gongming', rowOf('lingjie_gongming', gongmingLv), 'cost') || refuse('top');
    take(player, globals.lingjie_make_break_item_id!, cost);
    own(player).gongmingLv++;
    tellGongming(player);
    attrsChanged(player);
  },
};
