/*
 * Keeps the destiny level, the guard level and the true bodies of each role, and turns them into
 * attributes. A request checks its conditions, takes the cost, changes the state kept in own and
 * ends in done, which pushes the new state and reports changed attributes. Costs, limits and
 * values come from the tables, while skill levels are derived from the guard and never stored.
 */
import { take } from '../common/server';
import { type Attr, pay } from '../../sandbox/growth';
import { attrsChanged } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';
import { Cost_AutoBuyGold, Cost_ItemOnly } from '../../src/ids/costs';

type Cost = [itemId: number, count: number];
interface Body {
  id: number;
  lv: number;
  used: number[];
}
const SLOTS = [1, 2, 3];
/**
 * Rates count in ten-thousandths, so 10,000 stands for a factor of one.
 */
const WHOLE = 10_000;

/** The true bodies of a role; the first one is active. */
const own = perRole(() => ({ lv: 1, guard: 1, bodies: [{ id: 1, lv: 0, used: [0, 0, 0] }] as Body[] }));

const skillIds = rowIds('tm_huyou_skill');
const skillRows = rowIds('tm_huyou_skill_level');
/** The level of a skill, which rises with the guard. */
const skillLv = (player: Player, id: number): number =>
  skillRows
    .filter((row) => number('tm_huyou_skill_level', row, 'skill_id') === id && number('tm_huyou_skill_level', row, 'huyou_lv') <= own(player).guard)
    .reduce((top, row) => Math.max(top, number('tm_huyou_skill_level', row, 'lv')), 0);

function changed(player: Player): void {
  const { lv, guard, bodies } = own(player);
  player.push('TianMing2Nty', { tmLv: lv, tyLv: guard, zhenShen: bodies, skillInfo: skillIds.map((id) => ({ id, lv: skillLv(player, id) })) });
}
export const entered = changed;

/**
 * The table has its own row for each pair of body and level, so the row is searched by both. A
 * pair without a row is refused.
 */
const bodyRow = ({ id, lv }: Body): number =>
  rowIds('tm_zhenshen_level').find((row) => number('tm_zhenshen_level', row, 'type') === id && number('tm_zhenshen_level', row, 'lv') === lv) ??
  refuse('unmet');
const countsOf = (body: Body): number[] => column<number[]>('tm_zhenshen_level', bodyRow(body), 'counts');
const bodyOf = (player: Player, id: number): Body => own(player).bodies.find((one) => one.id === id) ?? refuse('unmet');
/**
 * Gives a list of one or none, so that flatMap drops places without a proper pair.
 */
const attrOf = (table: string, row: number, place: number): Attr[] => {
  const attr = column<Attr | undefined>(table, row, `attr${place}`);
  return attr?.length === 2 ? [attr] : [];
};
const attrsOf = (table: string, row: number): Attr[] => [1, 2, 3, 4].flatMap((place) => attrOf(table, row, place));

/** What a body gives with all that it has eaten. */
function bodyAttrs(body: Body): Attr[] {
  // A body at level 2 yields levels 0, 1 and 2, since each level has its own row of values.
  const levels = Array.from({ length: body.lv + 1 }, (_, lv) => ({ ...body, lv }));
  const eaten = levels.flatMap((level) => {
    // A level below the current one was left only with all its counts filled, so it counts in
    // full; the current one counts what was eaten so far.
    const counts = level.lv < body.lv ? countsOf(level) : body.used;
    return SLOTS.flatMap((slot) =>
      attrOf('tm_zhenshen_level', bodyRow(level), slot).map(([type, value]): Attr => [type, value * (counts[slot - 1] ?? 0)]),
    );
  });
  // The rate covers the body's own attributes as well as the eaten ones. With an add of 500, a
  // value of 300 becomes floor(300 * 10,500 / 10,000) = 315.
  const rate = WHOLE + number('tm_zhenshen_level', bodyRow(body), 'add');
  return [...attrsOf('tm_zhenshen', body.id), ...eaten].map(([type, value]): Attr => [type, Math.floor((value * rate) / WHOLE)]);
}
/** What destiny, its guard and the true bodies give the role. */
export function roleAttrs(player: Player): Attr[] {
  const { lv, guard, bodies } = own(player);
  // Until every body is active the lowest level is -1, which no row asking for level 0 or more can
  // meet.
  const lowest = bodies.length < rowIds('tm_zhenshen').length ? -1 : Math.min(...bodies.map((one) => one.lv));
  const tempered = rowIds('tm_duanti').findLast((row) => number('tm_duanti', row, 'zhenshen_lv') <= lowest);
  // A skill's row id is 100 times the skill id plus its level: skill 2 at level 3 reads row 203.
  return [
    ...attrsOf('tm_level', lv),
    ...attrsOf('tm_huyou', guard),
    ...skillIds.flatMap((id) => attrsOf('tm_huyou_skill_level', 100 * id + skillLv(player, id))),
    ...bodies.flatMap(bodyAttrs),
    ...(tempered ? attrsOf('tm_duanti', tempered) : []),
  ];
}

/**
 * The cost stands in the row of the present level; a row without one marks the top. Payment comes
 * before the step up, so a refused payment leaves the level alone.
 */
function raise(player: Player, line: 'lv' | 'guard', table: string, autoCost: boolean): void {
  const [itemId, count] = column<Cost | undefined>(table, own(player)[line], 'cost') ?? refuse('top');
  pay(player, itemId, count, autoCost ? Cost_AutoBuyGold : Cost_ItemOnly);
  own(player)[line]++;
}
function done(player: Player): void {
  changed(player);
  attrsChanged(player);
}

export const handlers: Handlers = {
  UpgrateTianMingReq: ({ autoCost }, player) => {
    raise(player, 'lv', 'tm_level', autoCost);
    done(player);
  },
  UpgrateTianYuanReq: ({ autoCost }, player) => {
    raise(player, 'guard', 'tm_huyou', autoCost);
    done(player);
    return { gainLv: 1 };
  },
  ActivateZhenShenReq: ({ id }, player) => {
    const { bodies } = own(player);
    if (bodies.some((one) => one.id === id)) refuse('unmet');
    take(player, ...(column<Cost | undefined>('tm_zhenshen', id, 'act_cost') ?? refuse('unmet')));
    bodies.push({ id, lv: 0, used: [0, 0, 0] });
    done(player);
  },
  UpgrateZhenShenReq: ({ id, itemId }, player) => {
    const body = bodyOf(player, id);
    const slot = SLOTS.find((one) => number('tm_zhenshen_item', one, 'item_id') === itemId) ?? refuse('unmet');
    // Slots count from 1 and arrays from 0, hence the minus one. The limit belongs to the present
    // level of the body.
    if (body.used[slot - 1]! >= countsOf(body)[slot - 1]!) refuse('top');
    take(player, itemId, 1);
    body.used[slot - 1]!++;
    done(player);
  },
  ClickUpgradeZhenShenReq: ({ id }, player) => {
    const body = bodyOf(player, id);
    const counts = countsOf(body);
    // Counts that are all zero mean there is no level to rise to; otherwise each slot must be
    // full.
    if (!counts.some(Boolean) || counts.some((count, i) => body.used[i]! < count)) refuse('unmet');
    // Emptying the slots loses no attributes, because bodyAttrs counts the levels below in full.
    Object.assign(body, { lv: body.lv + 1, used: [0, 0, 0] });
    done(player);
  },
};
