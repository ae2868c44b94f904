/*
 * Runs the beasts, their spirits and the soul fires on the sandbox server. All of it sits in one
 * per-role store, and costs and limits come from tables looked up by type and level. An upgrade
 * request picks its step from a table of functions; the step charges and changes the store, and
 * the handler then pushes fires and beasts and reports changed attributes. An empty cost or a
 * missing exp in a table marks the top.
 */
import { UPGRADE_EXP } from '../../src/common/growth/values';
import { Active_Best, Raise_Hunhuo, Raise_Levels, Raise_Shouling, Raise_Stage } from '../../src/growth/tianming/tianming/steps';
import { Cost_AutoBuyGold, Cost_AutoBuyGoldBind, Cost_ItemOnly } from '../../src/ids/costs';
import type { Messages } from '../../src/ids/messages';
import { serverDay } from '../activity/server/calendar';
import { take } from '../common/server';
import { type Attr, pairs, pay } from '../../sandbox/growth';
import { attrsChanged } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

type Beast = Messages['TmQishouNty']['info'][number];
type Cost = [itemId: number, count: number];
/**
 * Used to wrap round from the last fire to the first, so the table's ids must run from 1 without
 * gaps.
 */
const FIRES = rowIds('tm_hunhuo').length;

const newBeast = (id: number, lv: number): Beast => ({ id, lv, exp: 0, stage: 0, stageExp: 0, shoulingLv: 0 });
const A_DAY = 100;
/**
 * A role starts with beast 1 at level 1, one day's age to spend and all fires at level 1.
 */
const own = perRole(() => ({
  beasts: [newBeast(1, 1)],
  /** The age of the beasts; every day brings some. */
  shouyuan: A_DAY,
  today: A_DAY,
  fire: { id: 1, exp: 0 },
  fireLvs: new Map(rowIds('tm_hunhuo').map((id) => [id, 1])),
}));

/** The row of a table that has this type and level. */
const rowOf = (table: string, type: number, lv: number): number =>
  rowIds(table).find((row) => number(table, row, 'type') === type && number(table, row, 'lv') === lv) ?? refuse('unmet');
const expOf = (table: string, type: number, lv: number): number => number(table, rowOf(table, type, lv), 'exp');
const costOf = (table: string, type: number, lv: number): Cost => {
  const cost = column<Cost | []>(table, rowOf(table, type, lv), 'cost');
  // The top row has an empty cost, so this refuses before a caller gets to charge.
  return cost.length ? cost : refuse('unmet');
};
const beastOf = (player: Player, id: number): Beast => own(player).beasts.find((one) => one.id === id) ?? refuse('unmet');

const pushBeasts = (player: Player): void => {
  const { beasts, shouyuan, today } = own(player);
  player.push('TmQishouNty', { info: beasts, curExp: shouyuan, dailyExp: today });
};
const pushFires = (player: Player): void => player.push('TmHunhuoNty', { info: { ...own(player).fire, lvs: pairs(own(player).fireLvs) } });
/** Every day brings some age. */
export const dawned = (player: Player): void => void Object.assign(own(player), { shouyuan: own(player).shouyuan + A_DAY, today: A_DAY });
export const entered = (player: Player): void => {
  pushBeasts(player);
  pushFires(player);
};

/** Spends years until none are left or all beasts are at the top; the lowest beast comes first. */
function grow(player: Player): void {
  const mine = own(player);
  if (!mine.shouyuan) refuse('unmet');
  while (mine.shouyuan) {
    // Beasts whose level asks for no exp are at the top and drop out. filter makes a new array, so
    // the sort leaves the stored order alone; on equal levels the beast gained earlier goes first.
    const young = mine.beasts.filter(({ id, lv }) => expOf('tm_qishou_level', id, lv)).sort((a, b) => a.lv - b.lv)[0];
    // Age that no beast can use stays in the store.
    if (!young) break;
    const missing = expOf('tm_qishou_level', young.id, young.lv) - young.exp;
    // With 30 of 100 exp and 80 years to spend, 70 are missing: the beast gains a level and the
    // remaining 10 go to whichever is lowest on the next round.
    const spent = Math.min(missing, mine.shouyuan);
    mine.shouyuan -= spent;
    Object.assign(young, spent === missing ? { lv: young.lv + 1, exp: 0 } : { exp: young.exp + spent });
    wake(young);
  }
}
/** The spirit wakes with a certain level. */
function wake(beast: Beast): void {
  // Math.max keeps a spirit that was raised further from falling back to 1.
  if (beast.lv >= number('tm_qishou', beast.id, 'shouling_lv')) beast.shoulingLv = Math.max(beast.shoulingLv, 1);
}
function raiseStage(player: Player, id: number): void {
  const beast = beastOf(player, id);
  take(player, ...costOf('tm_qishou_gongming_upgrade', id, beast.stage));
  const exp = beast.stageExp + UPGRADE_EXP;
  const isFull = exp >= expOf('tm_qishou_gongming_upgrade', id, beast.stage);
  // One stage at most per request, and exp beyond the need is dropped.
  Object.assign(beast, isFull ? { stage: beast.stage + 1, stageExp: 0 } : { stageExp: exp });
}
/** Bound gold goes first when missing items are bought. */
function charge(player: Player, itemId: number, count: number, buysMissing: boolean): void {
  if (!buysMissing) return pay(player, itemId, count, Cost_ItemOnly);
  // Relies on pay throwing before it takes anything, or the second attempt would charge twice. If
  // that one throws too, the error reaches the caller and the step ends.
  try {
    pay(player, itemId, count, Cost_AutoBuyGoldBind);
  } catch {
    pay(player, itemId, count, Cost_AutoBuyGold);
  }
}
/** A fire that has gained a level hands over to the next one. */
function raiseFire(player: Player, isAuto: boolean): void {
  const { fire, fireLvs } = own(player);
  const lv = fireLvs.get(fire.id)!;
  const row = rowOf('tm_hunhuo_level', fire.id, lv);
  // The top level has no exp, so it is refused before the charge.
  const need = number('tm_hunhuo_level', row, 'exp') || refuse('top');
  charge(player, globals.tm_hunhuo_upgrade_item_id!, number('tm_hunhuo_level', row, 'count'), isAuto);
  fire.exp += UPGRADE_EXP;
  if (fire.exp < need) return;
  // Must come before the next line, which changes fire.id.
  fireLvs.set(fire.id, lv + 1);
  // With six fires, 2 leads to 3 and 6 back to 1, since 6 % 6 + 1 is 1. Surplus exp is not handed
  // on.
  Object.assign(fire, { id: (fire.id % FIRES) + 1, exp: 0 });
}
const steps: Record<number, (player: Player, id: number, isAuto: boolean) => void> = {
  [Raise_Levels]: grow,
  [Raise_Shouling]: (player, id, isAuto) => {
    const beast = beastOf(player, id);
    charge(player, ...costOf('tm_shouling', id, beast.shoulingLv), isAuto);
    beast.shoulingLv++;
  },
  [Raise_Hunhuo]: (player, _id, isAuto) => raiseFire(player, isAuto),
  [Raise_Stage]: raiseStage,
};

const attrsOf = (table: string, row: number): Attr[] =>
  [1, 2, 3].flatMap((place) => {
    // Places that are empty or missing in the table are skipped; a valid one is a pair.
    const attr = column<Attr | undefined>(table, row, `attr${place}`);
    return attr?.length === 2 ? [attr] : [];
  });
/** What the levels and stages of the beasts, their spirits and the soul fires give the role; steps inside a level are left out. */
export function roleAttrs(player: Player): Attr[] {
  // rowOf refuses on a missing row, so the tables need rows for the starting values too, such as
  // stage 0. A sleeping spirit, level 0, is left out instead.
  const { beasts, fireLvs } = own(player);
  return [
    ...beasts.flatMap(({ id, lv, stage, shoulingLv }) => [
      ...attrsOf('tm_qishou_level', rowOf('tm_qishou_level', id, lv)),
      ...attrsOf('tm_qishou_gongming_upgrade', rowOf('tm_qishou_gongming_upgrade', id, stage)),
      ...(shoulingLv ? attrsOf('tm_shouling', rowOf('tm_shouling', id, shoulingLv)) : []),
    ]),
    ...[...fireLvs].flatMap(([id, lv]) => attrsOf('tm_hunhuo_level', rowOf('tm_hunhuo_level', id, lv))),
  ];
}
function done(player: Player): void {
  pushBeasts(player);
  attrsChanged(player);
}

export const handlers: Handlers = {
  TmQishouActiveReq: ({ id, type }, player) => {
    const { beasts } = own(player);
    if (beasts.some((one) => one.id === id)) refuse('unmet');
    // The best way in costs items and does not wait for the opening day; any other type is free
    // but needs the day to have come.
    if (type === Active_Best) take(player, ...column<Cost>('tm_qishou', id, 'act_cost'));
    else if (serverDay(player) < number('tm_qishou', id, 'open_day')) refuse('unmet');
    // If the global were 5, the best way would start the beast at level 6 instead of 1.
    const beast = newBeast(id, type === Active_Best ? 1 + globals.tm_qishou_best_active_lv! : 1);
    // The starting level may already be enough for the spirit, and no level-up would come to wake
    // it.
    wake(beast);
    beasts.push(beast);
    done(player);
  },
  TmQishouUpgradeReq: ({ type, id, isAuto }, player) => {
    // A type without a step is refused before anything changes.
    (steps[type] ?? refuse('unmet'))(player, id, isAuto);
    pushFires(player);
    done(player);
  },
  TmQishouUseItemReq: ({ itemId }, player) => {
    // An item without points in the table is refused before it is taken.
    const points = number('tm_shouyuan_dan', itemId, 'count') || refuse('unmet');
    take(player, itemId, 1);
    own(player).shouyuan += points;
    // Counts towards today's age as well, the figure pushed as dailyExp.
    own(player).today += points;
    done(player);
  },
};
