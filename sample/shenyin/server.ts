import { AttrType_Coin } from '../../src/ids/attrTypes';
import { Cost_AutoBuyGold, Cost_ItemOnly } from '../../src/ids/costs';
import { take } from '../common/server';
import { type Attr, pairs, pay } from '../../sandbox/growth';
import { attrsChanged, changeAmount } from '../role/server/role';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

type Cost = [itemId: number, count: number];

/** Row ids of the sample tables: the seal comes before its level or stage. */
const sealRow = (type: number, lv: number): number => type * 100 + lv;
const altarRow = (type: number, stage: number, lv: number): number => type * 100 + stage * 10 + lv;
const spiritRow = (type: number, stage: number): number => type * 10 + stage;

const ALTAR_TOP = 9;
/** What a seal and its spirit need to stand in the formation. */
const NEED_LV = 30;
const NEED_STAGE = 1;
const EXP_OF_SPIRIT = 10;
/** The chances of one feeding: of the normal gain, and of the first lucky one. */
const CHANCES = [0.8, 0.95];

/** The seals of a new role: one can stand in the formation and another waits for a break. */
const FIRST_LVS: Record<number, number> = { 1: NEED_LV, 2: 4 };
const own = perRole(() => ({
  seals: rowIds('zhenfa_activate').map((type) => ({ type, lv: FIRST_LVS[type] ?? 0, exp: 0 })),
  altars: rowIds('zhenfa_activate').map((type) => ({ type, lv: 0, stage: 0 })),
  spirits: rowIds('zhenfa_activate').map((type) => ({ type, exp: 0, stage: type === 1 ? NEED_STAGE : 0 })),
  standing: new Map<number, number>(),
  positions: 1,
}));
const find = <Thing extends { type: number }>(things: readonly Thing[], type: number): Thing =>
  things.find((thing) => thing.type === type) ?? refuse('unmet');

const pushSeals = (player: Player): void => player.push('ZhenfaInfoNty', { libs: own(player).seals });
const pushAltars = (player: Player): void => player.push('ZhenqiInfoNty', { libs: own(player).altars });
const pushSpirits = (player: Player): void => player.push('ZhenlingInfoNty', { libs: own(player).spirits });
const pushPositions = (player: Player): void => player.push('ShenZhenInfoNty', { info: pairs(own(player).standing), count: own(player).positions });

export const entered = (player: Player): void => {
  for (const push of [pushSeals, pushAltars, pushSpirits, pushPositions]) push(player);
};

/** The seal on the first position that has one, 0 for none: the role shows it in fights. */
export const sealShown = (player: Player): number => [...own(player).standing].toSorted(([a], [b]) => a - b)[0]?.[1] ?? 0;

const rowAttrs = (table: string, row: number): Attr[] =>
  [1, 2, 3].map((i) => [number(table, row, `attrtype${i}`), number(table, row, `attrval${i}`)]);
/** What the seals, their altars and spirits give the role; their bonuses in per cent are left out. A seal counts once it is raised: with the first one a new role would win every fight. */
export function roleAttrs(player: Player): Attr[] {
  const { seals, altars, spirits } = own(player);
  return [
    ...seals
      .filter(({ type, lv }) => lv > (FIRST_LVS[type] ?? 0))
      .flatMap(({ type, lv }) => [...rowAttrs('zhenfa_activate', type), ...rowAttrs('zhenfa', sealRow(type, lv))]),
    ...altars.flatMap(({ type, lv, stage }) => rowAttrs('zhenfa_altar', altarRow(type, stage, lv))),
    ...spirits.flatMap(({ type, stage }) => rowAttrs('zhenfa_puppet', spiritRow(type, stage))),
  ];
}

/** Takes the price of a row so many times. */
function charge(player: Player, table: string, row: number, isAuto: boolean, times = 1): void {
  const [itemId, count] = column<Cost | undefined>(table, row, 'up_item') ?? [];
  if (!itemId || !count) refuse('top');
  else pay(player, itemId, count * times, isAuto ? Cost_AutoBuyGold : Cost_ItemOnly);
}
/** What so many feedings give: exp to how often. */
function feed(count: number): Map<number, number> {
  const gains = new Map<number, number>();
  for (let i = 0; i < count; i++) {
    const luck = Math.random();
    const exp = number('zhenfa_exp', 1 + CHANCES.filter((chance) => luck > chance).length, 'exp');
    gains.set(exp, (gains.get(exp) ?? 0) + 1);
  }
  return gains;
}
/** Raises a seal up to the next break; what is left over there is lost. */
function grow(seal: { type: number; lv: number; exp: number }, exp: number): void {
  seal.exp += exp;
  for (let need = needOf(seal); seal.exp >= need; need = needOf(seal)) {
    if (!need) return void (seal.exp = 0);
    seal.exp -= need;
    seal.lv++;
  }
}
const needOf = ({ type, lv }: { type: number; lv: number }): number => number('zhenfa', sealRow(type, lv), 'up_exp');

export const handlers: Handlers = {
  ZhenfaActivityReq: ({ type }, player) => {
    const seal = find(own(player).seals, type);
    if (seal.lv) refuse('unmet');
    take(player, ...column<Cost>('zhenfa_activate', type, 'activate_item'));
    seal.lv = 1;
    pushSeals(player);
    attrsChanged(player);
    return { lib: seal };
  },
  ZhenfaUpgradeReq: ({ type, count, isAuto }, player) => {
    const seal = find(own(player).seals, type);
    if (!needOf(seal)) refuse('top');
    charge(player, 'zhenfa', sealRow(type, seal.lv), isAuto, count);
    const gains = feed(count);
    grow(
      seal,
      [...gains].reduce((sum, [exp, times]) => sum + exp * times, 0),
    );
    pushSeals(player);
    attrsChanged(player);
    return { lib: seal, logs: pairs(gains) };
  },
  ZhenfaBreakReq: ({ type }, player) => {
    const seal = find(own(player).seals, type);
    if (!seal.lv || needOf(seal)) refuse('unmet');
    charge(player, 'zhenfa', sealRow(type, seal.lv), false);
    seal.lv++;
    pushSeals(player);
    attrsChanged(player);
    return { lib: seal };
  },
  ZhenqiUpgradeReq: ({ type, isAuto }, player) => {
    const altar = find(own(player).altars, type);
    charge(player, 'zhenfa_altar', altarRow(type, altar.stage, altar.lv), isAuto);
    Object.assign(altar, altar.lv < ALTAR_TOP ? { lv: altar.lv + 1 } : { lv: 0, stage: altar.stage + 1 });
    pushAltars(player);
    attrsChanged(player);
    return altar;
  },
  ZhenlingUpgradeReq: ({ type, isAuto }, player) => {
    const spirit = find(own(player).spirits, type);
    const row = spiritRow(type, spirit.stage);
    if (!find(own(player).seals, type).lv) refuse('unmet');
    changeAmount(player, AttrType_Coin, -number('zhenfa_puppet', row, 'up_coin'));
    charge(player, 'zhenfa_puppet', row, isAuto);
    spirit.exp += EXP_OF_SPIRIT;
    if (spirit.exp >= number('zhenfa_puppet', row, 'up_exp')) Object.assign(spirit, { exp: 0, stage: spirit.stage + 1 });
    pushSpirits(player);
    attrsChanged(player);
    return spirit;
  },
  ShenZhenChangeReq: ({ index, type }, player) => {
    const { seals, spirits, standing, positions } = own(player);
    if (find(seals, type).lv < NEED_LV || find(spirits, type).stage < NEED_STAGE) refuse('unmet');
    for (const [position, there] of standing) if (there === type) standing.delete(position);
    if (!standing.has(index) && standing.size >= positions) refuse('unmet');
    standing.set(index, type);
    pushPositions(player);
  },
  ShenZhenActiveReq: (_message, player) => {
    const state = own(player);
    const next = state.positions + 1;
    take(player, number('zhenfa_godarray_cost', next, 'item_id'), number('zhenfa_godarray_cost', next, 'item_count'));
    state.positions = next;
    pushPositions(player);
  },
};
