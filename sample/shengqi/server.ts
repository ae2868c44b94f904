/*
 * Runs the artifacts of a role with their skills, cores, engravings and pearls, and works out the
 * attributes they give. Requests find the artifact or pearl, refuse what is not allowed, take the
 * price and change the stored record in place. Then the whole state is pushed, which also
 * refreshes skill levels and wakes pearls, and the attributes are announced as changed if the step
 * affects them. Rolled attributes wait beside the kept ones until a request swaps them in. The end
 * of the code sets the rules of the treasure draw.
 */
import { UPGRADE_EXP } from '../../src/common/growth/values';
import { Compose_Make, Shenghe_Break, Xilian_Gold } from '../../src/growth/tianming/shengqi/steps';
import { Activity_KaifuShengqiTreasure } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import type { Messages } from '../../src/ids/messages';
import { gain, take } from '../common/server';
import { type Attr, pay } from '../../sandbox/growth';
import { attrsChanged, changeAmount } from '../role/server/role';
import { type DrawRules, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

type Shengqi = Messages['ShengqiInfoNty']['infos'][number];
type Pearl = Messages['ShengqiInfoNty']['lingzhu'][number];
type Cost = [itemId: number, count: number];
/** Rows of one roll. */
const ROLLED = 4;
/**
 * Ratios in the tables are parts of this whole, so 500 means 5 per cent.
 */
const WHOLE = 10_000;
/** One step before they wake their neighbour. */
const FIRST_PEARLS: Record<number, number> = { 1: 29, 2: 30 };

/**
 * Builds new arrays at each call, so that no two artifacts share their skills or attributes.
 */
const asleep = (id: number): Shengqi => ({
  id,
  active: false,
  lv: 0,
  exp: 0,
  skills: [],
  shengheLv: 0,
  shengheExp: 0,
  keyinLv: 0,
  xilianAttrs: [],
  updateAttrs: [],
});
/** The artifacts of a role; the first one is active. */
const own = perRole(() => ({
  infos: rowIds('tm_shengqi').map((id): Shengqi => ({ ...asleep(id), ...(id === 1 ? { active: true, lv: 1 } : {}) })),
  lingzhu: rowIds('tm_lingzhu').map((index): Pearl => {
    // A pearl with an active_lv of 0 needs no neighbour and is awake from the beginning.
    const active = !number('tm_lingzhu', index, 'active_lv');
    return { index, active, lv: active ? (FIRST_PEARLS[index] ?? 1) : 0 };
  }),
}));

/**
 * Finds the first row in which all the given columns match, and refuses the request if there is
 * none. Tables must therefore have a row for each level that the code below looks up, level 0
 * included where counting starts there.
 */
const rowOf = (table: string, keys: Record<string, number>): number =>
  rowIds(table).find((row) => Object.entries(keys).every(([name, value]) => number(table, row, name) === value)) ?? refuse('unmet');
const activeOne = (player: Player, id: number): Shengqi => own(player).infos.find((one) => one.id === id && one.active) ?? refuse('unmet');

/** Skills follow the level of their artifact. */
const skillsOf = ({ id, lv }: Shengqi): Shengqi['skills'] =>
  column<number[]>('tm_shengqi', id, 'skills').map((ck) => {
    const rows = rowIds('tm_shengqi_skill_level').filter((row) => number('tm_shengqi_skill_level', row, 'skill_id') === ck);
    // The level is the number of steps reached: with need_lv 1, 5 and 10, an artifact of level 7
    // has the skill at 2. Nothing reached gives 0, which attrsOfOne leaves out.
    return { ck, cv: rows.filter((row) => number('tm_shengqi_skill_level', row, 'need_lv') <= lv).length };
  });
/** A pearl wakes as soon as all that touch it from below are high enough. */
function wakePearls(lingzhu: readonly Pearl[]): void {
  for (const pearl of lingzhu) {
    const need = number('tm_lingzhu', pearl.index, 'active_lv');
    const below = column<number[]>('tm_lingzhu', pearl.index, 'dots');
    // A sleeping neighbour has level 0 and so holds a pearl back if any level is needed. With a
    // need of 30, a neighbour at 29 blocks and one at 30 does not.
    if (pearl.active || lingzhu.some(({ index, lv }) => below.includes(index) && lv < need)) continue;
    // Changed in place during the walk, so pearls later in the list already see this level in the
    // same pass.
    Object.assign(pearl, { active: true, lv: 1 });
  }
}
function tell(player: Player): void {
  const { infos, lingzhu } = own(player);
  // Skill levels are derived, not raised by requests; they are set here so that both the message
  // and attrsOfOne find them up to date.
  for (const one of infos) one.skills = skillsOf(one);
  wakePearls(lingzhu);
  player.push('ShengqiInfoNty', { infos, lingzhu });
}
export const entered = tell;
function changed(player: Player): void {
  // Comes first because roleAttrs reads the skills and pearl levels that tell refreshes.
  tell(player);
  attrsChanged(player);
}

const attrsOf = (table: string, row: number): Attr[] =>
  [1, 2, 3, 4].flatMap((place) => {
    const attr = column<Attr | undefined>(table, row, `attr${place}`);
    // Places that do not hold exactly a type and a value are left out.
    return attr?.length === 2 ? [attr] : [];
  });
/** What an artifact gives with its skills, core and engraving; steps inside a level are left out. */
function attrsOfOne({ id, lv, skills, shengheLv, keyinLv, xilianAttrs }: Shengqi): Attr[] {
  const core = rowOf('tm_shenghe', { type: id, lv: shengheLv });
  // Levels add up: an artifact of level 3 gets the rows of levels 1, 2 and 3 together.
  const levels = Array.from({ length: lv }, (_, i) => rowOf('tm_shengqi_upgrade', { type: id, lv: i + 1 }));
  // The two ratios are added before they are applied: 500 and 300 make a factor of 1.08, which
  // turns 1000 into 1080. Only the base is multiplied; skills, the core's own attributes and the
  // engraving are added as they are.
  const factor = 1 + (number('tm_shenghe', core, 'ratio') + number('tm_keyin', rowOf('tm_keyin', { lv: keyinLv }), 'ratio')) / WHOLE;
  const base = [...attrsOf('tm_shengqi', id), ...levels.flatMap((row) => attrsOf('tm_shengqi_upgrade', row))];
  return [
    ...base.map(([type, value]): Attr => [type, Math.round(value * factor)]),
    ...skills.flatMap(({ ck, cv }) => (cv ? attrsOf('tm_shengqi_skill_level', rowOf('tm_shengqi_skill_level', { skill_id: ck, lv: cv })) : [])),
    ...attrsOf('tm_shenghe', core),
    ...xilianAttrs.map(({ ck, cv }): Attr => [ck, cv]),
  ];
}
/**
 * Only the types are taken from the pearl's row; the value is its level times per_lv. A sleeping
 * pearl has level 0 and adds 0, so roleAttrs need not filter pearls.
 */
const attrsOfPearl = ({ index, lv }: Pearl): Attr[] =>
  column<Attr[]>('tm_lingzhu', index, 'attr').map(([type]) => [type, lv * number('tm_lingzhu_attr', type, 'per_lv')]);
export function roleAttrs(player: Player): Attr[] {
  const { infos, lingzhu } = own(player);
  return [...infos.filter(({ active }) => active).flatMap(attrsOfOne), ...lingzhu.flatMap(attrsOfPearl)];
}

function raise(player: Player, one: Shengqi, costType: number): void {
  const row = rowOf('tm_shengqi_upgrade', { type: one.id, lv: one.lv });
  // A cost of 0 marks the last level. The refusal is worked out as an argument, so it comes before
  // pay is called.
  pay(player, globals.shengqi_upgrade_item_id!, number('tm_shengqi_upgrade', row, 'cost') || refuse('top'), costType);
  one.exp += UPGRADE_EXP;
  // Experience starts again at 0, and whatever went beyond the need is dropped.
  if (one.exp >= number('tm_shengqi_upgrade', row, 'exp')) Object.assign(one, { lv: one.lv + 1, exp: 0 });
}
function raiseCore(player: Player, one: Shengqi, breaks: boolean): void {
  const row = rowOf('tm_shenghe', { type: one.id, lv: one.shengheLv });
  // Full means exactly equal. Experience grows from 0 in steps of UPGRADE_EXP, so the exp of a row
  // has to be a multiple of it.
  const isFull = one.shengheExp === number('tm_shenghe', row, 'exp');
  // The request must fit the state: a full core can only be broken through, and one that is not
  // full can only be fed. Breaking also needs a high enough artifact.
  if (breaks !== isFull || (breaks && one.lv < number('tm_shenghe', row, 'need_lv'))) refuse('unmet');
  take(player, ...(column<Cost | undefined>('tm_shenghe', row, breaks ? 'break_cost' : 'cost') ?? refuse('top')));
  Object.assign(one, breaks ? { shengheLv: one.shengheLv + 1, shengheExp: 0 } : { shengheExp: one.shengheExp + UPGRADE_EXP });
}
/** Levels from which on pearls are dearer, or can rise higher. */
const reached = (table: string, name: string, value: number): number =>
  rowIds(table).findLast((row) => number(table, row, name) <= value) ?? refuse('unmet');
function raisePearl(player: Player, index: number): void {
  const { infos, lingzhu } = own(player);
  const pearl = lingzhu.find((one) => one.index === index && one.active) ?? refuse('unmet');
  // Artifacts that are not active have level 0 and add nothing.
  const total = infos.reduce((sum, { lv }) => sum + lv, 0);
  // The limit is that of the last row reached, which relies on rows in rising order: with needs of
  // 0, 10 and 20, a total of 15 uses the second.
  if (pearl.lv >= number('tm_lingzhu_limit', reached('tm_lingzhu_limit', 'need_lv', total), 'max_lv')) refuse('top');
  // The row follows the pearl's present level and the price its quality; a quality without a price
  // is refused.
  const costs = column<Record<number, number> | undefined>('tm_lingzhu_upgrade', reached('tm_lingzhu_upgrade', 'lv', pearl.lv), 'costs');
  take(player, globals.lingzhu_upgrade_item_id!, costs?.[number('tm_lingzhu', index, 'quality')] ?? refuse('unmet'));
  pearl.lv++;
}
/**
 * Rolls new attributes into updateAttrs and leaves the kept ones alone, so a roll can be ignored.
 * The numbers in locked are places from 0 to 3, not attribute types.
 */
function roll(player: Player, one: Shengqi, locked: readonly number[], xilianType: number): void {
  const types = rowIds('tm_keyin_xilian');
  // Looked up even when nothing is locked, so the table needs a row with count 0.
  const gold = number('tm_keyin_xilian_lock', rowOf('tm_keyin_xilian_lock', { count: locked.length }), 'gold');
  // Locks cost gold in both kinds of roll; the roll itself costs gold or, in the other kind, one
  // item.
  changeAmount(player, AttrType_Gold, -gold - (xilianType === Xilian_Gold ? globals.keyin_xilian_gold! : 0));
  if (xilianType !== Xilian_Gold) take(player, globals.keyin_xilian_item_id!, 1);
  one.updateAttrs = Array.from({ length: ROLLED }, (_, row) => {
    // Drawn anew for each place, so the same type can come up more than once.
    const ck = types[Math.floor(Math.random() * types.length)]!;
    // Rounding up gives whole values from 1 to max; 0 needs a random number of exactly 0.
    const fresh = { ck, cv: Math.ceil(Math.random() * number('tm_keyin_xilian', ck, 'max')) };
    // A locked place that holds no kept attribute yet gets a fresh one.
    return (locked.includes(row) && one.xilianAttrs[row]) || fresh;
  });
}

export const handlers: Handlers = {
  ShengqiActiveReq: ({ shengqiId }, player) => {
    // Looks for one that is not active yet, so an artifact cannot be paid for twice.
    const one = own(player).infos.find(({ id, active }) => id === shengqiId && !active) ?? refuse('unmet');
    take(player, number('tm_shengqi', shengqiId, 'act_item_id'), 1);
    Object.assign(one, { active: true, lv: 1 });
    changed(player);
  },
  ShengqiUpgradeReq: ({ shengqiId, costType }, player) => {
    raise(player, activeOne(player, shengqiId), costType);
    changed(player);
    return { gainExp: UPGRADE_EXP };
  },
  // Here shengqiId carries the number of an item, not of an artifact. Making turns count pieces of
  // the source into one item; the other way takes one item and returns back pieces.
  ShengqiHandlerReq: ({ shengqiId: itemId, type }, player) => {
    const source = number('tm_shengqi_compose', itemId, 'item_id') || refuse('unmet');
    const makes = type === Compose_Make;
    take(player, makes ? source : itemId, makes ? number('tm_shengqi_compose', itemId, 'count') : 1);
    gain(player, [makes ? [itemId, 1] : [source, number('tm_shengqi_compose', itemId, 'back')]]);
  },
  ShengheHandlerReq: ({ shengqiId, type }, player) => {
    raiseCore(player, activeOne(player, shengqiId), type === Shenghe_Break);
    changed(player);
  },
  LingzhuUpgradeReq: ({ index }, player) => {
    raisePearl(player, index);
    changed(player);
  },
  KeyinXilianReq: ({ shengqiId, lockType, xilianType }, player) => {
    roll(player, activeOne(player, shengqiId), lockType, xilianType);
    // A plain tell is enough, since a roll changes no attributes until it replaces the kept ones.
    tell(player);
  },
  KeyinReplaceReq: ({ shengqiId }, player) => {
    const one = activeOne(player, shengqiId);
    if (!one.updateAttrs.length) refuse('unmet');
    // Emptying updateAttrs makes the check above refuse a second replacement with the same roll.
    Object.assign(one, { xilianAttrs: one.updateAttrs, updateAttrs: [] });
    changed(player);
  },
  KeyinUpgradeReq: ({ shengqiId, costType }, player) => {
    const one = activeOne(player, shengqiId);
    // The row of the present level holds the price of the next one, and 0 marks the top.
    const cost = number('tm_keyin', rowOf('tm_keyin', { lv: one.keyinLv }), 'cost') || refuse('top');
    pay(player, globals.keyin_upgrade_item_id!, cost, costType);
    one.keyinLv++;
    changed(player);
  },
};

export const runs = { opening: [Activity_KaifuShengqiTreasure] };
export const draws: Record<number, DrawRules> = {
  [Activity_KaifuShengqiTreasure]: {
    table: 'shengqi_xunbao',
    ticket: 'shengqi_xunbao_ticket_id',
    // The number of draws is itself the row: ten draws read the cost of row 10.
    gold: (count) => number('shengqi_xunbao_consume', count, 'cost'),
  },
};
