/*
 * Keeps the kuns, pills, fires and worn illusion of each role and answers the requests that change
 * them. KunUpgradeReq picks a step by its opType; the steps for pieces, levels and abilities
 * charge through press and write the result back into the stored kun. After a change the whole
 * list concerned is pushed again, and attrsChanged follows where roleAttrs may give something
 * else. The fires are not part of roleAttrs, so their handlers only push. Checks rely on refuse
 * not returning.
 */
import { UPGRADE_EXP } from '../../src/common/growth/values';
import { TheKunUpgradeType } from '../../src/growth/god/kun/TheKunUpgradeType';
import { AttrType_Coin } from '../../src/ids/attrTypes';
import type { Messages } from '../../src/ids/messages';
import { countOf, gain, take } from '../common/server';
import { type Attr, basics, pay } from '../../sandbox/growth';
import { attrsChanged, changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

type Kun = Messages['KunRecord'];
type Cost = [itemId: number, count: number];
interface Fire {
  site: number;
  lv: number;
  /** The item in the site. */
  idx: number;
}
const FIRES_FOR_ONE = 3;

/**
 * puzzleIndex is the piece now being filled, so the finished pieces are those below it.
 */
const newKun = (kunId: number): Kun => ({
  kunId,
  active: false,
  puzzleIndex: 1,
  puzzleExp: 0,
  lv: 1,
  exp: 0,
  abilityLv: 1,
  abilityExp: 0,
  skins: [],
});
/**
 * The kuns stand in the order of their table, which fillPiece needs to find the one before. An idx
 * of 0 marks an empty site, and a look of 0 means that no illusion is worn.
 */
const own = perRole(() => ({
  kuns: rowIds('the_kun').map(newKun),
  pills: new Map<number, number>(),
  fires: rowIds('the_kun').map((kunId) => ({ kunId, fires: [1, 2, 3].map((site): Fire => ({ site, lv: 1, idx: 0 })) })),
  look: 0,
}));
const pushKuns = (player: Player): void => player.push('KunInfoNty', { kuns: own(player).kuns });
const pushPills = (player: Player): void =>
  player.push('KunPillNty', { KunPills: [...own(player).pills].map(([kunId, count]) => ({ kunId, count })) });
const pushFires = (player: Player): void => player.push('StrangeFireNty', { strangeFires: own(player).fires });
const pushLook = (player: Player): void => player.push('KunIllusionNty', { skinId: own(player).look });
export const entered = (player: Player): void => {
  for (const push of [pushKuns, pushPills, pushFires, pushLook]) push(player);
};

export const activeKuns = (player: Player): number[] =>
  own(player)
    .kuns.filter(({ active }) => active)
    .map(({ kunId }) => kunId);
/** Awakens a kun without its puzzle. */
export function awakenKun(player: Player, kunId: number): void {
  const kun = own(player).kuns.find((one) => one.kunId === kunId) ?? refuse('unmet');
  // The puzzleIndex stays where it was, so pieces that were never filled give no attributes in
  // roleAttrs.
  kun.active = true;
  pushKuns(player);
  attrsChanged(player);
}

/**
 * Gives the first row in which all the named columns have the wanted values, or 0 if there is
 * none. fillPiece takes that 0 as the sign that no piece is left.
 */
const rowOf = (table: string, keys: Record<string, number>): number =>
  rowIds(table).find((row) => Object.entries(keys).every(([name, value]) => number(table, row, name) === value)) ?? 0;

/** One press on a level; what is full goes on to the next. */
function press(player: Player, table: string, keys: Record<string, number>, exp: number, [itemId, costType]: Cost): { exp: number; isFull: boolean } {
  const row = rowOf(table, keys);
  // A level without a cost counts as the top. It is refused while the arguments are worked out, so
  // nothing has been paid by then.
  pay(player, itemId, number(table, row, 'cost') || refuse('top'), costType);
  // What goes beyond the needed exp is dropped, not carried over. If a press gave 10 and the row
  // asked for 25, exp would go to 10, to 20 and then to 0 with isFull set.
  const isFull = exp + UPGRADE_EXP >= number(table, row, 'exp');
  return { exp: isFull ? 0 : exp + UPGRADE_EXP, isFull };
}
function fillPiece(player: Player, kun: Kun, costType: number): void {
  // Kuns are put together in order, each only after the one before it is active. The first has
  // nothing at index -1, so before is undefined and does not stop it.
  const before = own(player).kuns[own(player).kuns.indexOf(kun) - 1];
  if (kun.active || before?.active === false) refuse('unmet');
  const payment: Cost = [globals.the_kun_puzzle_exp_up_consume_item!, costType];
  const { exp, isFull } = press(player, 'the_kun_puzzle', { kun_id: kun.kunId, piece: kun.puzzleIndex }, kun.puzzleExp, payment);
  kun.puzzleExp = exp;
  if (isFull) kun.puzzleIndex++;
  // Must come after the index has moved on. If the pieces are numbered 1 to 8, filling the eighth
  // sets the index to 9, no row is found, and the kun becomes active.
  kun.active = !rowOf('the_kun_puzzle', { kun_id: kun.kunId, piece: kun.puzzleIndex });
}
function raise(player: Player, kun: Kun, costType: number): void {
  if (!kun.active) refuse('unmet');
  const payment: Cost = [globals.the_kun_lv_up_consume_item!, costType];
  const { exp, isFull } = press(player, 'the_kun_lv_up', { kun_id: kun.kunId, lv: kun.lv }, kun.exp, payment);
  // A full level adds 1 and any other press adds 0; press has already set exp back to 0 in the
  // first case.
  Object.assign(kun, { exp, lv: kun.lv + Number(isFull) });
}
function raiseAbility(player: Player, kun: Kun, costType: number): void {
  if (!kun.active) refuse('unmet');
  const payment: Cost = [globals.the_kun_ability_up_consume_item!, costType];
  const { exp, isFull } = press(player, 'the_kun_ability_up', { kun_id: kun.kunId, lv: kun.abilityLv }, kun.abilityExp, payment);
  Object.assign(kun, { abilityExp: exp, abilityLv: kun.abilityLv + Number(isFull) });
}
function raiseSkin(player: Player, kun: Kun, skinId: number): void {
  if (!kun.active) refuse('unmet');
  const skin = kun.skins.find((one) => one.skinId === skinId);
  // A skin the kun already has is priced by its present level, a new one by its act_cost. If there
  // is no price the call is refused before the skins are touched.
  const price = skin
    ? column<Cost>('the_kun_skin_up', rowOf('the_kun_skin_up', { skin_id: skinId, lv: skin.lv }), 'cost')
    : column<Cost | undefined>('the_kun_skin', skinId, 'act_cost');
  take(player, ...(price ?? refuse('unmet')));
  if (skin) skin.lv++;
  else kun.skins.push({ skinId, lv: 1 });
}
function wear(player: Player, look: number): void {
  own(player).look = look;
  pushLook(player);
}
const steps: Record<number, (player: Player, kun: Kun, costType: number, skinId: number) => void> = {
  [TheKunUpgradeType.puzzle]: fillPiece,
  [TheKunUpgradeType.kunLv]: raise,
  [TheKunUpgradeType.ability]: raiseAbility,
  // The steps share one signature with the skin id in fourth place; these three pass on only the
  // arguments their functions use.
  [TheKunUpgradeType.skinLv]: (player, kun, _costType, skinId) => raiseSkin(player, kun, skinId),
  [TheKunUpgradeType.illus]: (player, _kun, _costType, skinId) => wear(player, skinId),
  [TheKunUpgradeType.noIllus]: (player) => wear(player, 0),
};

/**
 * Returns the stored record itself, so what the callers change in it is kept. An unknown kun or
 * site is refused.
 */
const siteOf = (player: Player, kunId: number, site: number): Fire =>
  own(player)
    .fires.find((one) => one.kunId === kunId)
    ?.fires.find((one) => one.site === site) ?? refuse('unmet');

/** What pieces, pills, illusions and the skill give the role, and the levels that are full; exp inside a level is left out. */
export function roleAttrs(player: Player): Attr[] {
  // Finished pieces count even while the kun is not active, whereas skins, skill and levels need
  // an active one. A kun at piece 3 gives the attributes of pieces 1 and 2. The skill gives only
  // the row of the present ability level, while the levels add up all rows below the present one.
  const { kuns, pills } = own(player);
  const active = kuns.filter(({ active }) => active);
  return [
    ...kuns.flatMap(({ kunId, puzzleIndex }) =>
      rowIds('the_kun_puzzle')
        .filter((row) => number('the_kun_puzzle', row, 'kun_id') === kunId && number('the_kun_puzzle', row, 'piece') < puzzleIndex)
        .flatMap((row) => column<Attr[]>('the_kun_puzzle', row, 'attrs')),
    ),
    ...[...pills].flatMap(([kunId, count]) => basics('the_kun', kunId, count, ['pill_hp', 'pill_atk', 'pill_defense'])),
    ...active.flatMap(({ skins }) => skins.flatMap(({ skinId }) => column<Attr[]>('the_kun_skin', skinId, 'act_attrs'))),
    ...active.map(({ kunId, abilityLv }) =>
      column<Attr>('the_kun_ability_up', rowOf('the_kun_ability_up', { kun_id: kunId, lv: abilityLv }), 'skill_attr'),
    ),
    ...active.flatMap(({ kunId, lv }) =>
      rowIds('the_kun_lv_up')
        .filter((row) => number('the_kun_lv_up', row, 'kun_id') === kunId && number('the_kun_lv_up', row, 'lv') < lv)
        .flatMap((row) => {
          // The table holds what a single press gives, so a full level is worth that times its
          // presses. With 100 exp in the row and 10 for a press, a value of 5 becomes 50.
          const presses = number('the_kun_lv_up', row, 'exp') / UPGRADE_EXP;
          return column<Attr[]>('the_kun_lv_up', row, 'attrs').map(([attrType, value]): Attr => [attrType, value * presses]);
        }),
    ),
  ];
}

export const handlers: Handlers = {
  KunUpgradeReq: ({ kunId, opType, skinId, costType }, player) => {
    // Both an unknown kun and an unknown opType are refused before a step runs, so the pushes
    // below follow only a step that went through.
    const kun = own(player).kuns.find((one) => one.kunId === kunId) ?? refuse('unmet');
    (steps[opType] ?? refuse('unmet'))(player, kun, costType, skinId);
    pushKuns(player);
    attrsChanged(player);
    return { kun };
  },
  KunPillReq: ({ kunId, count }, player) => {
    const { kuns, pills } = own(player);
    // Pills are for active kuns only, and this is checked before the items are taken.
    if (!kuns.some((kun) => kun.kunId === kunId && kun.active)) refuse('unmet');
    take(player, number('the_kun', kunId, 'pill_item_id'), count);
    // The map starts empty, so the first pills count from 0: 4 and then 3 make 7. The total is
    // what roleAttrs hands to basics.
    pills.set(kunId, (pills.get(kunId) ?? 0) + count);
    pushPills(player);
    attrsChanged(player);
  },
  StrangeFireInsetReq: ({ kunId, site, idx }, player) => {
    const place = siteOf(player, kunId, site);
    // A fire fits only the site named in its own row; the check comes first so that a wrong fire
    // is not used up.
    if (number('the_kun_strangefire', idx, 'site') !== site) refuse('unmet');
    take(player, idx, 1);
    // The fire that was in the site goes back to the role. This has to happen before idx is
    // overwritten, or its id would be lost; an empty site gives nothing back.
    if (place.idx) gain(player, [[place.idx, 1]]);
    place.idx = idx;
    pushFires(player);
  },
  StrangeFireSlotUpgradeReq: ({ kunId, site, costType }, player) => {
    const place = siteOf(player, kunId, site);
    // The row ids are the levels, so the highest id is the last level. Below it, the cost is read
    // from the row of the present level, before lv grows.
    if (place.lv >= Math.max(...rowIds('the_kun_strangefire_slot_upgrade'))) refuse('top');
    pay(player, globals.the_kun_fire_upgrade_item_id!, number('the_kun_strangefire_slot_upgrade', place.lv, 'cost_num'), costType);
    place.lv++;
    pushFires(player);
  },
  StrangeFireUnionReq: ({ cfgId }, player) => {
    // A fire without a material cannot be made from others and is refused.
    const material = number('the_kun_strangefire', cfgId, 'material_id') || refuse('unmet');
    // Checked before the coins are taken, so that a role short of material pays nothing.
    if (countOf(player, material) < FIRES_FOR_ONE) refuse('items');
    changeAmount(player, AttrType_Coin, -number('the_kun_strangefire', cfgId, 'coin_cost'));
    take(player, material, FIRES_FOR_ONE);
    gain(player, [[cfgId, 1]]);
  },
};
