/*
 * Keeps the avatars a role has raised, with their levels, experience and faqi stars, the one it
 * wears and the pills it has used. The requests first check and take the cost, then change this
 * state. Where the change bears on attributes, changed sends the state and reports to the role's
 * side; roleAttrs works the attributes out afresh from the same state whenever it is asked.
 */
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../src/ids/attrTypes';
import { Cost_ItemOnly } from '../../src/ids/costs';
import { gain, take } from '../common/server';
import { flyLvOf } from '../fly/server';
import { type Attr, pairs, pay } from '../../sandbox/growth';
import { attrsChanged } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

/** One upgrade brings this much of a level's experience. */
const STEP_EXP = 10;
/** Rows of levels and stars are keyed by what they belong to, times this. */
const KEY = 100;

/**
 * exp counts within the present level and goes back to 0 with the next. stars maps a faqi to its
 * star, 0 meaning none yet.
 */
interface Huashen {
  lv: number;
  exp: number;
  stars: Map<number, number>;
}
const own = perRole(() => ({ huashens: new Map<number, Huashen>(), dress: 0, pills: 0 }));
/**
 * Refuses an avatar that is not raised, so callers can rely on getting one.
 */
const find = (player: Player, type: number): Huashen => own(player).huashens.get(type) ?? refuse('unmet');

export const entered = (player: Player): void => {
  const { huashens, dress, pills } = own(player);
  const infos = Array.from(huashens, ([type, { lv, exp, stars }]) => ({ type, lv, exp, futi: true, xianqi: pairs(stars) }));
  player.push('FlyHuashenInfoNty', { infos, dress, pills });
};
function changed(player: Player): void {
  entered(player);
  attrsChanged(player);
}

/**
 * Reads up to four attributes of a row, leaves out empty places and rounds down after scaling. At
 * 115 percent a value of 50 gives 57.
 */
const given = (table: string, row: number, percent = 100): Attr[] =>
  [1, 2, 3, 4].flatMap((place): Attr[] => {
    const attr = column<Attr | undefined>(table, row, `attr${place}`);
    return attr ? [[attr[0], Math.floor((attr[1] * percent) / 100)]] : [];
  });
/** What the avatars, their faqi and the pills give the role. */
export function roleAttrs(player: Player): Attr[] {
  const { huashens, pills } = own(player);
  const perPill: Attr[] = [
    [AttrType_Hp, globals.fly_huashen_pill_hp!],
    [AttrType_Atk, globals.fly_huashen_pill_atk!],
    [AttrType_Defense, globals.fly_huashen_pill_def!],
  ];
  return [
    ...Array.from(huashens).flatMap(([type, { lv, stars }]) => [
      ...given('fly_huashen', type, 100 + number('fly_huashen_level', type * KEY + lv, 'rate')),
      ...Array.from(stars).flatMap(([faqi, star]) => given('fly_faqi_star', faqi * KEY + star)),
    ]),
    ...perPill.map(([type, value]): Attr => [type, value * pills]),
  ];
}

/**
 * Either fills the level or breaks through to the next, depending on exp. With 25 to fill, three
 * calls bring 10, 20 and 25, and the fourth raises the level and starts again from 0.
 */
function raise(player: Player, type: number, costType: number): void {
  const one = find(player, type);
  const row = type * KEY + one.lv;
  // A level whose row asks for no experience is the top one.
  const full = number('fly_huashen_level', row, 'exp') || refuse('top');
  if (one.exp < full) {
    pay(player, globals.fly_huashen_upgrade_item_id!, number('fly_huashen_level', row, 'count'), costType);
    one.exp = Math.min(one.exp + STEP_EXP, full);
  } else {
    // The breakthrough is paid with the item alone, whatever costType the client sent.
    pay(player, globals.fly_huashen_break_item_id!, number('fly_huashen_level', row, 'break_count'), Cost_ItemOnly);
    Object.assign(one, { lv: one.lv + 1, exp: 0 });
  }
}

export const handlers: Handlers = {
  HuashenActiveUpReq: ({ type }, player) => {
    // Refusing a type that is there already also keeps its level and stars from being overwritten
    // by the new entry below.
    if (own(player).huashens.has(type) || flyLvOf(player) < number('fly_huashen', type, 'fly_lv')) refuse('unmet');
    take(player, number('fly_huashen', type, 'act_item_id'), 1);
    // Each avatar has its own star for every faqi, beginning at 0.
    own(player).huashens.set(type, { lv: 1, exp: 0, stars: new Map(rowIds('fly_faqi').map((faqi) => [faqi, 0])) });
    changed(player);
  },
  FlyHuashenUpReq: ({ type, costType }, player) => {
    raise(player, type, costType);
    changed(player);
  },
  XianqiLvUpReq: ({ type, xianqiId }, player) => {
    const { lv, stars } = find(player, type);
    const star = stars.get(xianqiId) ?? 0;
    // A faqi without a star reads the cost from the row of star 1. A row without a cost means that
    // no further star can be had.
    const cost = column<[number, number] | undefined>('fly_faqi_star', xianqiId * KEY + Math.max(star, 1), 'cost');
    if (!cost || lv < number('fly_faqi', xianqiId, 'huashen_lv')) refuse('unmet');
    take(player, ...cost);
    stars.set(xianqiId, star + 1);
    changed(player);
  },
  FlyHuashenDressReq: ({ type }, player) => {
    // Type 0 takes the avatar off and needs no check. Since roleAttrs does not look at dress,
    // sending the state is enough and the attributes are left alone.
    if (type) find(player, type);
    own(player).dress = type;
    entered(player);
  },
  FlyHuashengCompositeReq: ({ itemId }, player) => {
    take(player, number('fly_huashen_compose', itemId, 'chip_id'), number('fly_huashen_compose', itemId, 'chip_num'));
    gain(player, [[itemId, 1]]);
  },
  HuashenUsePillReq: ({ count }, player) => {
    take(player, globals.fly_huashen_pill_item_id!, count);
    own(player).pills += count;
    changed(player);
  },
};
