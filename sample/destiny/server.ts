/*
 * Plays the server for stars, their connections, soul fires and fates, which are kept per role in
 * one state. A request checks its limits, takes the payment, changes that state, pushes the
 * changed part to the player and reports new attributes. Stars come first: activating one creates
 * its connection and adds the energy that a breakthrough of the fates spends later. What all this
 * is worth is computed afresh from the stored levels whenever the attributes are asked for.
 */
import { UPGRADE_EXP } from '../../src/common/growth/values';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { AuxType_devilring80 } from '../../src/ids/auxTypes';
import type { Messages } from '../../src/ids/messages';
import { take } from '../common/server';
import { type Attr, pay } from '../../sandbox/growth';
import { attrsChanged, changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

interface Node {
  idx: number;
  lv: number;
  exp: number;
}
const auxType = AuxType_devilring80;
const FATES = 4;
const TOP_VALUE = 100;
const Op_Change = 1;
const Op_Save = 2;
/** The chance that a step counts twice. */
const DOUBLE = 0.2;

/**
 * The maps start empty, and a node is stored only once it has been paid for. The fates start at 10
 * each, with no new values waiting.
 */
const own = perRole(() => ({
  destinies: new Map<number, Node>(),
  connections: new Map<number, Node>(),
  fires: new Map<number, Node>(),
  /** The number of the soul fire whose turn it is. */
  point: 1,
  fate: { lv: 0, energy: 0, curFates: Array.from({ length: FATES }, () => 10), newFates: [] } as Messages['TmChangeFateInfo'],
}));

const pushDestinies = (player: Player): void => player.push('TmUpgradeInfoNty', { auxType, tmUpgradeInfos: [...own(player).destinies.values()] });
const pushConnections = (player: Player): void => player.push('TmGangedInfoNty', { auxType, tmGangedInfos: [...own(player).connections.values()] });
const pushFires = (player: Player): void =>
  player.push('TmHunhuoInfoNty', { auxType, tmHunhuoInfos: [...own(player).fires.values()], point: own(player).point });
const pushFate = (player: Player): void => player.push('TmChangeFateInfoNty', { auxType, tmChangeFateInfo: own(player).fate });

export const entered = (player: Player): void => {
  for (const push of [pushDestinies, pushConnections, pushFires, pushFate]) push(player);
};

/** A new star is connected at once, and adds its energy. */
function activate(player: Player, idx: number): void {
  // The code below counts on refuse not returning, here and in the handlers, so an idx without a
  // price never reaches the maps.
  const [itemId, count] = column<[number, number] | undefined>('pet_tm_active', idx, 'active_consume') ?? refuse('top');
  take(player, itemId, count);
  const { destinies, connections, fate } = own(player);
  destinies.set(idx, { idx, lv: 0, exp: 0 });
  connections.set(idx, { idx, lv: 0, exp: 0 });
  // This is where energy comes from; breakThrough is where it is used up.
  fate.energy += number('pet_tm_active', idx, 'energy');
  pushConnections(player);
  pushFate(player);
}
/**
 * Returns whether a level was gained. What exceeds the need is dropped: a node with 95 that gains
 * 10 towards 100 goes up one level and starts again at 0, not at 5.
 */
function addExp(node: Node, exp: number, need: number): boolean {
  node.exp += exp;
  if (node.exp < need) return false;
  Object.assign(node, { lv: node.lv + 1, exp: 0 });
  return true;
}
/**
 * Rows have ids of their own, so the row is searched by fire and level. A missing pair is refused,
 * which also makes this the check for the highest level.
 */
const fireRow = (id: number, lv: number): number =>
  rowIds('pet_tm_hunhuo_upgrade').find(
    (row) => number('pet_tm_hunhuo_upgrade', row, 'hunhuo_id') === id && number('pet_tm_hunhuo_upgrade', row, 'lv') === lv,
  ) ?? refuse('unmet');

/**
 * A row may fill fewer than four attribute columns; only complete pairs are kept.
 */
const given = (table: string, row: number): Attr[] =>
  [1, 2, 3, 4].map((i) => column<Attr>(table, row, `attr${i}`)).filter((attr) => attr?.length === 2);
/**
 * Takes the last row of this fate whose val is not above the value, so the rows of a fate must
 * stand in rising order. With rows for 10, 40 and 70, a value of 45 gets the row for 40. Below the
 * first row the fate gives nothing.
 */
function attrsOfFate(index: number, value: number): Attr[] {
  const table = 'pet_tm_fate_lv';
  const row = rowIds(table).findLast((id) => number(table, id, 'fate_id') === index + 1 && number(table, id, 'val') <= value);
  return row ? given(table, row) : [];
}
/** What stars with their connections, soul fires and fates give the role. */
export function roleAttrs(player: Player): Attr[] {
  // Only curFates count here; newFates give nothing until they are saved.
  const { destinies, connections, fires, fate } = own(player);
  return [
    ...[...destinies.values()].flatMap(({ idx, lv }) => [...column<Attr[]>('pet_tm_active', idx, 'active_attrs'), ...given('pet_tm_upgrade', lv)]),
    ...[...connections.values()].flatMap(({ idx, lv }) => column<Attr[]>('pet_tm_ganged', lv, `attr${idx}`)),
    ...[...fires.values()].flatMap(({ idx, lv }) => given('pet_tm_hunhuo_upgrade', fireRow(idx, lv))),
    ...fate.curFates.flatMap((value, index) => attrsOfFate(index, value)),
  ];
}

/** New values for all fates that are not locked. */
function change(player: Player, lockIds: readonly number[], costType: number): void {
  const { fate } = own(player);
  pay(player, globals.pet_tm_change_fate_item!, globals.pet_tm_change_fate_item_count!, costType);
  // The gold depends on how many fates are locked, not on which ones.
  const gold = number('pet_tm_fate_lock', lockIds.length, 'gold');
  if (gold) changeAmount(player, AttrType_Gold, -gold);
  // lockIds are indexes from 0, so [0, 2] keeps the first and third value. The others become whole
  // numbers from 1 to 100. curFates stay untouched, so the player can still decline the result by
  // not saving it.
  fate.newFates = fate.curFates.map((value, i) => (lockIds.includes(i) ? value : 1 + Math.floor(Math.random() * TOP_VALUE)));
}
function breakThrough(player: Player): void {
  const { fate } = own(player);
  const energy = number('pet_tm_change_fate', fate.lv, 'energy');
  const cond = number('pet_tm_change_fate', fate.lv, 'cond');
  // A level counts as the top when the one after it asks for no energy.
  const isTop = !number('pet_tm_change_fate', fate.lv + 1, 'energy');
  // Every current fate has to reach cond; one that is too low is enough to refuse. Energy beyond
  // the price stays: 120 with a price of 100 leaves 20.
  if (isTop || fate.energy < energy || fate.curFates.some((value) => value < cond)) refuse('top');
  Object.assign(fate, { lv: fate.lv + 1, energy: fate.energy - energy });
}

export const handlers: Handlers = {
  TmUpgradeReq: ({ idx, costType }, player) => {
    const node = own(player).destinies.get(idx);
    // Only a star that is already active can count twice; activating one is always a single step.
    const times = node && Math.random() < DOUBLE ? 2 : 1;
    if (node) {
      // The next level is looked up only to see whether it exists. Price and needed exp come from
      // the present level.
      if (!number('pet_tm_upgrade', node.lv + 1, 'count')) refuse('top');
      pay(player, globals.pet_tm_upgrade_item!, number('pet_tm_upgrade', node.lv, 'count'), costType);
      addExp(node, UPGRADE_EXP * times, number('pet_tm_upgrade', node.lv, 'exp'));
    } else activate(player, idx);
    pushDestinies(player);
    attrsChanged(player);
    return { times };
  },
  TmGangedReq: ({ idx, costType }, player) => {
    // A connection exists only after its star was activated, so asking earlier is refused.
    const node = own(player).connections.get(idx) ?? refuse('unmet');
    if (!number('pet_tm_ganged', node.lv + 1, 'count')) refuse('top');
    pay(player, globals.pet_tm_ganged_upgrade_item!, number('pet_tm_ganged', node.lv, 'count'), costType);
    node.lv++;
    pushConnections(player);
    attrsChanged(player);
  },
  /** A fire that has gained a level hands over to the next one. */
  TmHunhuoReq: ({ idx, costType }, player) => {
    const mine = own(player);
    if (idx !== mine.point) refuse('unmet');
    const node = mine.fires.get(idx) ?? { idx, lv: 0, exp: 0 };
    // The result is not needed: the call refuses a fire without a next level before anything is
    // paid.
    fireRow(idx, node.lv + 1);
    const row = fireRow(idx, node.lv);
    pay(player, globals.pet_tm_hunhuo_upgrade_item!, number('pet_tm_hunhuo_upgrade', row, 'count'), costType);
    mine.fires.set(idx, node);
    // The turn moves on only with a gained level, and wraps round: with four fires, 2 hands over
    // to 3, and 4 to 1.
    if (addExp(node, UPGRADE_EXP, number('pet_tm_hunhuo_upgrade', row, 'exp'))) mine.point = (idx % rowIds('pet_tm_hunhuo').length) + 1;
    pushFires(player);
    attrsChanged(player);
  },
  TmChangeFateReq: ({ opType, lockIds, costType }, player) => {
    const { fate } = own(player);
    // An opType that is neither Op_Change nor Op_Save means a breakthrough. Saving empties
    // newFates, so a second save changes nothing.
    if (opType === Op_Change) change(player, lockIds, costType);
    else if (opType !== Op_Save) breakThrough(player);
    else if (fate.newFates.length) Object.assign(fate, { curFates: fate.newFates, newFates: [] });
    pushFate(player);
    attrsChanged(player);
  },
};
